import { g_DataMgr } from '#core/g_DataMgr';
import { g_prefabPath } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab, host } from '#engine';
import { Divider, Letter, Line, Note, Prose, Row, Scroll, Spring } from '#kit';

declare module '#core/screens/popups' {
  interface Popups {
    'prefab/hall/gameGG': gameGG;
  }
}

const HOUR = 3600_000;

const prefab = definePrefab(g_prefabPath.gameGG, ['title', 'upTime', 'time', 'upTxt'], () => (
  <Letter title="公告">
    <Line name="title" size="headline" tone="strong" align="center" lines={2} mayCut />
    <Row>
      <Note name="upTime" />
      <Spring />
      <Note name="time" />
    </Row>
    <Divider />
    <Scroll upTo={560}>
      <Prose name="upTxt" tone="ink" />
    </Scroll>
  </Letter>
));

export function ageText(milliseconds: number): string {
  const hours = Math.floor(milliseconds / HOUR);
  if (hours >= 24) return `${Math.floor(hours / 24)}天前`;
  return hours > 0 ? `${hours}小时前` : '今天';
}

/** The first notice, which counts as read from then on. */
export class gameGG extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const [notice] = g_DataMgr.noticeData;
    if (!notice) return this.hide();
    const { title, upTime, time, upTxt } = this.nodes;
    const created = new Date(notice.createdAt * 1000);
    title.setString(notice.title);
    upTime.setString(`${created.getFullYear()}年${created.getMonth() + 1}月${created.getDate()}日`);
    time.setString(ageText(host.now() - created.getTime()));
    upTxt.setString(notice.content);
    g_DataMgr.saveNoticeData(notice.id);
  }
}

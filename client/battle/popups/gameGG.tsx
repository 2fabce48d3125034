/*
 * Lays out the notice window and fills it from the first entry of g_DataMgr.noticeData. The prefab
 * names four nodes, and onCreated writes the title, date, age and text into them before it saves
 * the notice's id.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { g_prefabPath } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { ageText } from '#core/util/timeText';
import { X } from '#core/X';
import { definePrefab } from '#engine';
import { Divider, Letter, Line, Note, Prose, Row, Scroll, Spring } from '#kit';

declare module '#core/screens/popups' {
  interface Popups {
    'prefab/hall/gameGG': gameGG;
  }
}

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

/** Shows the first notice, which counts as read from then on. */
export class gameGG extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const [notice] = g_DataMgr.noticeData;
    // With no notice there is nothing to show, so the window closes itself before any node is
    // touched.
    if (!notice) return this.hide();
    const { title, upTime, time, upTxt } = this.nodes;
    title.setString(notice.title);
    upTime.setString(X.timeToStr(notice.createdAt, 'y年m月d日'));
    // The age is the time passed since the notice was created, counted once on opening; it doesn't
    // move on while the window stays open.
    time.setString(ageText(X.time() - notice.createdAt));
    upTxt.setString(notice.content);
    g_DataMgr.saveNoticeData(notice.id);
  }
}

import { BaseUI } from '#core/screens/BaseUI';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Bubble, emphasised, Figure, Note, Page, Showcase, Tab, Tabs } from '#kit';
import { request } from '#net/request';
import { g_platformConfig } from '#platform/glue';
import { inviteTypes } from '#rules/welfare';
import { setTasksInOrder, showReplyAward, TaskList } from '#shared/activity/index';
import { splb } from '#shared/welfare/splb';

/** 刘备, who called three times at one door. */
const CALLER = 8;

const tabs = [
  { name: 'btn_jblb', caption: '邀请达标', type: inviteTypes.stage100 },
  { name: 'btn_hblb', caption: '关卡达标', type: inviteTypes.stage1000 },
  { name: 'btn_qhlb', caption: '充值达标', type: inviteTypes.paid },
] as const;

const prefab = definePrefab('prefab/ui/hallUI/UIsharelb', ['tasks', ...tabs.map(({ name }) => name)], () => (
  <Page title="免费领取代金券" height="fit">
    <Showcase colour="blue" picture="image/welfare/cottage" height={280}>
      <Figure general={CALLER} x={-200} y={-24} width={190} height={190} />
      <Bubble width={300} x={30} y={72}>{emphasised('当年请人要跑三趟，\n如今*发个链接*就行。')}</Bubble>
    </Showcase>
    <Tabs>{tabs.map(({ name, caption }) => <Tab name={name} red="red">{caption}</Tab>)}</Tabs>
    <TaskList name="tasks" height={450} />
    <Note align="center">只算通过你的分享初次进入游戏的玩家</Note>
  </Page>
));

/** The tasks that invited players fulfil. */
export class UI_sharelb extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
  private type: number = tabs[0].type;

  protected override onCreated(): void {
    const showType = (type: number) => () => {
      this.type = type;
      this.draw();
    };
    const [btn_jblb, btn_hblb, btn_qhlb] = tabs.map(({ type }) => showType(type));
    this.onTabs({ btn_jblb, btn_hblb, btn_qhlb });
    this.follow(['splb_change'], this.draw);
  }

  private draw(): void {
    for (const { name, type } of tabs) this.nodes[name].nameMap().red.active = splb.getShareRed(type);
    const rows = vv.gameMgr.inviteGamer.filter(({ type }) => type === this.type);
    setTasksInOrder(
      this.nodes.tasks,
      rows.map(({ id, name, frequency, reward }) => ({
        text: name,
        progress: splb.inviteTask[id]?.num ?? 0,
        target: frequency,
        taken: splb.inviteTask[id]?.hasTaken ?? false,
        reward: [reward],
        claim: () => request('InviteAward', { taskId: id }, showReplyAward),
        go: () => g_platformConfig.inviteFriends(),
      })),
    );
  }
}

import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { definePrefab } from '#engine';
import { Page, Poster } from '#kit';
import { setTasksInOrder, TaskList } from '#shared/activity/index';

const prefab = definePrefab('prefab/ui/hallUI/UIvideoLadder', ['gifts'], () => (
  <Page title="看戏有礼" height="fit">
    <Poster colour="amber" title="老戏迷" words={'戏看得越多，赏得越多。\n瓜子请自备。'}>
      <sprite frame="gifts/hero" width={190} height={180} sizing="contain" y={-10} />
    </Poster>
    <TaskList name="gifts" height={760} />
  </Page>
));

const takenKey = (id: number) => `videoLadder${id}`;

/** Gifts by the number of videos watched. Only the device knows of a claim, so nothing is paid, and no button leads here. */
export class UIsplb extends BaseUI {
  readonly prefab = prefab;

  protected override onCreated(): void {
    this.draw();
  }

  private draw(): void {
    setTasksInOrder(
      this.nodes.gifts,
      vv.gameMgr.splbList.map(({ id, Time, Reward }) => ({
        text: `累计观看${Time}次视频`,
        progress: g_DataMgr.starSaverData.videoCount,
        target: Time,
        taken: !!X.getServerData(takenKey(id)),
        reward: [Reward],
        claim: () => {
          X.setServerData(takenKey(id), 1);
          Tool.showAward([Reward]);
          this.draw();
        },
      })),
    );
  }
}

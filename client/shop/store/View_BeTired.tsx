import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Column, Keeper, Poster } from '#kit';
import { rewardState } from '#rules/store';
import { setTasksInOrder, TaskList } from '#shared/activity/index';
import { shops } from './record.ts';
import { ShopPage } from './ShopPage.ts';

const prefab = definePrefab('prefab/ui/shop/ViewBeTired', ['reset', 'days'], () => (
  <Column width={608} gap="small" stretch>
    <Poster colour="rose" title="累充豪礼" words="单日累充6元以上，根据累充天数领取豪华奖励" timer="reset">
      <Keeper frame="store/porter" y={-100} />
    </Poster>
    <TaskList name="days" />
  </Column>
));

/** The rewards for the days of a month on which the player has paid. */
export class View_BeTired extends ShopPage {
  readonly prefab = prefab;

  protected override onCreated(): void {
    this.nodes.reset.setString('次月刷新');
    this.follow(
      ['CumulativeChange'],
      () =>
        setTasksInOrder(
          this.nodes.days,
          Object.values(vv.gameMgr.accumulate).map(({ id, days, reward }) => ({
            text: `累计充值${days}天`,
            progress: 0,
            target: 0,
            reward: [reward],
            taken: shops.dailyPayList[id - 1] === rewardState.taken,
            locked: shops.dailyPayList[id - 1] !== rewardState.due,
            waiting: '未完成',
            dotted: true,
            claim: () => shops.toGetDailyPayAward(id, ({ award }) => Tool.showAward(award)),
          })),
        ),
    );
  }
}

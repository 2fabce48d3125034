/** The seven-day ranking's rewards and packs. */
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Note, Page, Poster, Tab, Tabs } from '#kit';
import { activityPlans } from '#rules/activities';
import { sevenRaces } from '#rules/sevenRank';
import { closeWithFirstWeek, firstWeek } from '#shared/activity/firstWeek';
import { packsOf, packWindow, rankRewardsOf } from '#shared/activity/index';
import { RankRewards, setRankRewards } from '#shared/ranks/index';
import { splb } from '#shared/welfare/index';

/**
 * `time` names the timer inside the poster, which the screen hands to the first week's countdown.
 */
const awardPrefab = definePrefab('prefab/ui/sevenRank/UISevenRankAward', [
  'time',
  'btn_power',
  'btn_stage',
  'rewards',
  'btn_back',
], () => (
  <Page title="冲榜奖励" height={1340} gap="small">
    <Poster
      colour="amber"
      general={54}
      title="金榜题名"
      words={'三日五百，六日一千，\n跑得快的先挑。'}
      timer="time"
    />
    <Tabs>
      <Tab name="btn_power">战力</Tab>
      <Tab name="btn_stage">关卡</Tab>
    </Tabs>
    <RankRewards name="rewards" />
    <Note align="center">两榜分别结算，奖励在活动结束后通过邮件发放</Note>
  </Page>
));

/**
 * The rewards are filled in by the tabs, one race at a time; the page shares its closing time with
 * the ranking itself.
 */
export class UI_SevenRankAward extends UIController {
  readonly prefab = awardPrefab;

  protected override onCreated(): void {
    // The names are matched to `sevenRaces` by position, power first and stage second, so a new
    // order there would put the rewards under the wrong tab. Each handler looks up its rewards
    // when its tab is chosen.
    const [btn_power, btn_stage] = sevenRaces.map(({ rewards }) => () =>
      setRankRewards(this.nodes.rewards, rankRewardsOf(rewards))
    );
    this.onTabs({ btn_power, btn_stage });
    closeWithFirstWeek(this, this.nodes.time);
  }
}

export const UI_SevenRankPack = packWindow({
  path: 'prefab/ui/sevenRank/UISevenRankPack',
  title: '冲榜礼包',
  poster: { colour: 'red', general: 55, title: '粮草先行', words: '想跑在别人前头，\n先得让马吃饱。' },
  countdown: { until: () => firstWeek.endTime, text: '活动倒计时：{1}', closes: true },
  // The plan gives the packs and `splb.openServerRank` the player's side of them. That part
  // changes with a purchase, hence `splb_change` as the event to listen for.
  facts: () => packsOf(activityPlans.sevenRank.packs, splb.openServerRank),
  events: ['splb_change'],
});

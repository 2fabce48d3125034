/*
 * Shows the arena's pass: its level and experience, the next big prize, both reward lanes and the
 * days left. `draw` reads the state from `g_DataMgr.zhugData` and hands `setPass` the callbacks
 * for buying and claiming. Neither callback redraws; the window follows `arena_change` for that.
 * The season's end is kept apart in `data.endTime`, which a refresh overwrites and the countdown
 * reads.
 */
import type { PassRow } from '#content/tables/rows';
import { g_DataMgr } from '#core/g_DataMgr';
import { showPurchase } from '#core/rewards/showPurchase';
import { BaseUI } from '#core/screens/BaseUI';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Awards, Board, Dialog, Line, moneyText, Page, points, Poster, Prose, setAwards } from '#kit';
import { refresh, request } from '#net/request';
import { purchase } from '#platform/purchase';
import { arenaPass, passLane } from '#rules/arena';
import { claimState } from '#rules/claims';
import { Pass, setPass, showReplyAward, statedClaims } from '#shared/activity/index';
import { daysUntil } from './seasons.ts';

const help = '1：每日前10场战斗可获得天子令经验值\n2：胜场可获得经验值翻倍。\n3：段位奖励可以领取大量经验值';

const names = ['btn_add', 'time', 'nextLevel', 'nextFree', 'nextPaid', 'pass', 'help', 'btn_cancel'] as const;

const prefab = definePrefab('prefab/pk/UItzl', names, () => (
  <node>
    <Page title="天子令" help="btn_add" gap="small">
      <Poster colour="amber" title="奉天子以令擂台" words="打得越勤，赏得越多。" timer="time">
        <sprite frame="duel/tier_6" width={200} height={200} />
      </Poster>
      <Board kind="deep" padding={[8, 16]}>
        <Line name="nextLevel" tone="strong" grow={1} />
        <Awards name="nextFree" size="tiny" />
        <Line tone="soft">+</Line>
        <Awards name="nextPaid" size="small" />
      </Board>
      <Pass name="pass" />
      <Prose align="center" lineHeight={1.2}>
        Ps：购买天子令可额外获得3000天子令经验，解锁后达到30级可领取强力神兵大奖
      </Prose>
    </Page>
    <Dialog name="help" title="天子令说明" close="btn_cancel" active={false}>{points(help)}</Dialog>
  </node>
));

/**
 * `Normal` is a single reward, whereas `setAwards` is given a list of them, as `Luxury` is. An
 * empty `Normal` becomes an empty list, not a list with an empty reward in it.
 */
const freeRewardOf = ({ Normal }: PassRow) => Normal.length ? [Normal] : [];

/** The arena's pass. */
export class UItzl extends BaseUI<{ endTime: number }> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes } = this;
    this.follow(['arena_change'], this.draw);
    // A login brings neither the pass's level nor its experience, and a midnight may begin a new season.
    for (const event of ['loggedIn', 'PushDailyUpdate'] as const)
      this.on(event, () => refresh('GetBattlePassInfo', {}, ({ endTime }) => this.data.endTime = endTime));
    // Drawn at once, as the schedule would leave the first second blank. A refresh merely writes
    // `endTime`, which the next tick then shows.
    this.drawCountdown();
    this.schedule(this.drawCountdown, 1);
    this.onButtons({ btn_add: () => nodes.help.active = true, btn_cancel: () => nodes.help.active = false });
  }

  private drawCountdown(): void {
    this.nodes.time.setString(`倒计时：${daysUntil(this.data.endTime)}天`);
  }

  private draw(): void {
    const { nodes } = this;
    const levels = vv.gameMgr.tzlAward;
    const { battlePassOne, battlePassTwo, battlePassLv, battlePassExp } = g_DataMgr.zhugData;
    // Keeps the level within the table: 0 becomes 1, and a level past the end becomes the last. So
    // `levels[grade - 1]` exists as long as the table isn't empty.
    const grade = Math.min(Math.max(1, battlePassLv), levels.length);
    // Finds the first level, from the current one on, whose paid lane holds more than two rewards.
    // Where none is left, the current level stands in, so `next` is defined to the end of the
    // pass.
    const next = levels.slice(grade - 1).find(({ Luxury }) => Luxury.length > 2) ?? levels[grade - 1];
    nodes.nextLevel.setString(`${next.id}级大奖`);
    setAwards(nodes.nextFree, freeRewardOf(next));
    setAwards(nodes.nextPaid, next.Luxury);
    // `opensAt` is the first free reward ready to be claimed: states 2, 1, 1, 1, 0 give index 1
    // and so level 2. If none is ready, `indexOf` gives -1, and `Math.max` turns the resulting 0
    // into 1.
    setPass(nodes.pass, {
      grade,
      points: battlePassExp,
      from: 0,
      opensAt: Math.max(1, battlePassOne.indexOf(claimState.ready) + 1),
      goal: levels[grade - 1].ex,
      rewards: levels.map((level) => ({ simpleReward: freeRewardOf(level), seniorReward: level.Luxury })),
      ...statedClaims(battlePassOne, battlePassTwo),
      price: moneyText(arenaPass.price),
      // No price is passed, so `purchase` doesn't treat the pass as free. The callback just shows
      // the purchase once it is confirmed.
      buy: () => purchase(arenaPass.goodsType, arenaPass.goodsId, () => showPurchase('天子令')),
      // The server is told the lane by number and the level by `lv`, so each claim concerns one
      // reward of one lane.
      claim: (lv, lane) =>
        request(
          'GetBattlePassAward',
          { id: lane === 'simpleReward' ? passLane.free : passLane.paid, lv },
          showReplyAward,
        ),
    });
  }
}

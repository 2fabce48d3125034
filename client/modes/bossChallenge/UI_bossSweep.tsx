/*
 * Shows a window that prices the sweep of one boss and sends it once the player confirms. Drawing
 * and sending both take the number of tries from `sweepCount`, so the offer and the request follow
 * one rule. A change of the boss record or of the player's data draws the window again, and it
 * hides itself when no tries are left.
 */
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Awards, Board, Button, Buttons, Dialog, Line, Prose, setAwards, setPrice } from '#kit';
import { request } from '#net/request';
import { type BossRow, SWEEP_PRICE, sweepCost } from '#rules/bossChallenge';
import { itemType } from '#rules/items';
import { bosses, sweepCount, triesLeft } from './record.ts';

const names = ['content', 'award', 'pricelb', 'btn_true', 'btn_close'] as const;

const sweepPrefab = definePrefab('prefab/ui/public/UIbossSweep', names, () => (
  <Dialog title="提示" close="btn_close">
    <Prose name="content" rich tone="ink" align="center" />
    <Board column>
      <Awards name="award" />
      <Line name="pricelb" align="center" />
    </Board>
    <Buttons>
      <Button name="btn_true" price="free">扫荡</Button>
    </Buttons>
  </Dialog>
));

const red = (number: number) => `<color=#b51500>${number}</color>`;

/** Offers to spend a beaten boss's tries at once, without a battle. */
export class UI_bossSweep extends UIController<BossRow> {
  readonly prefab = sweepPrefab;

  protected override onCreated(): void {
    this.follow(['bossChallenge_change', 'PinfoChange'], this.draw);
    this.onButtons({ btn_true: this.sweep, btn_close: this.hide });
  }

  /** Draws the price and the awards of the sweep. A player who can afford none is shown those of one try. */
  private draw(): void {
    const { content, award, pricelb, btn_true } = this.nodes;
    // The tries may be gone although the sweep's reply was lost.
    if (triesLeft(this.data) <= 0) return this.hide();
    const free = bosses.bossSweepNum;
    // `sweepCount` is 0 when neither the free sweeps nor the jade cover a try. With no free sweep
    // and 19 jade at a price of 20, the window still shows one try for 20.
    const count = Math.max(1, sweepCount(this.data));
    const amount = sweepCost(count, free);
    content.setString(`<b>每扫荡1次花费${red(SWEEP_PRICE)}妖鸡玉\n今日剩余免费次数${red(free)}</b>`);
    setAwards(award, this.data.reward.map(([type, each]) => [type, each * count]));
    pricelb.setString(amount ? `是否花费${amount}妖鸡玉进行${count}次扫荡` : '当前可以免费扫荡');
    setPrice(btn_true, { of: itemType.yxCoin, amount, text: `x${amount}` });
  }

  private sweep(): void {
    // Counted anew, without the minimum of 1 that `draw` applies, so that 0 still means the player
    // can't pay.
    const count = sweepCount(this.data);
    if (count === 0) return vv.configMgr.addTips('妖鸡玉不足');
    // The handler in record.ts reads these pairs of boss id and count back from the request to
    // lower the tries.
    request('SweepBoss', { bossId: [[this.data.id, count]] }, ({ award }) => {
      this.hide();
      vv.gameMgr.playEffect('sound/bossSweep');
      Tool.showAward(award);
    });
  }
}

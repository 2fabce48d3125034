/** What happens on an event cell: a light runs over nine prizes, and stops on the one that the server drew. */
import type { RoadRow } from '#content/tables/events/dice';
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { arrayShuffle } from '#core/util/collections';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Column, Dialog, Grid, Heading, ItemCell, Note, Prose, setCellState, setChildren } from '#kit';
import { LooseDialog } from '#shared/activity/index';

const FLASH_SECONDS = 0.1;

const oddsPrefab = definePrefab('prefab/ui/zillionaire/UIEventExplian', ['odds', 'btn_back'], () => (
  <Dialog title="玩法规则">
    <Heading>随机事件</Heading>
    <Prose lines={2}>到达随机事件后, 会随机触发以下事件, 触发内容与概率如下</Prose>
    <Column name="odds" gap="small" />
  </Dialog>
));

class UI_EventExplian extends UIController<RoadRow> {
  readonly prefab = oddsPrefab;

  protected override onCreated(): void {
    const { goodsGroup, probability } = this.data;
    // The weights need not add up to 100; each is shown as its share of their sum.
    const total = probability.reduce((sum, weight) => sum + weight, 0);
    setChildren(
      this.nodes.odds,
      goodsGroup.map(([type, count], index) => {
        // Rounds to two places, and `Number` drops trailing zeros: a weight of 1 in 3 gives 33.33,
        // and 1 in 4 gives 25 instead of 25.00.
        const percent = Number((100 * probability[index] / total).toFixed(2));
        return <Note>{`事件${index + 1}: 获得${G.gc.Item[type].Name}×${count}, 概率为${percent}%`}</Note>;
      }),
    );
  }
}

const prefab = definePrefab('prefab/ui/zillionaire/UIRandomEvent', ['lay_event', 'block'], () => (
  <LooseDialog title="随机事件" ribbon="gold">
    <Grid name="lay_event" across={3} gap="medium" justify="center" />
    <Note align="center">点击奖品可查看概率</Note>
  </LooseDialog>
));

interface Landing {
  cell: RoadRow;
  /** The number, from 1, of the cell's prize that the server drew. */
  randomEvent: number;
  /** What follows in the automatic mode, without a tap. */
  next?: () => void;
}

/**
 * Plays a draw that is already decided: the light is mere show, and the prize is known from the
 * start. `flash` calls itself until its list is used up, then `finish` announces the prize or, in
 * the automatic mode, closes the window.
 */
export class UI_RandomEvent extends UIController<Landing> {
  readonly prefab = prefab;
  private isRolling = true;

  /**
   * A list of one, as the award displays take it. `randomEvent` counts from 1, hence the
   * subtraction.
   */
  private get prize() {
    return [this.data.cell.goodsGroup[this.data.randomEvent - 1]];
  }

  protected override onCreated(): void {
    const { cell, randomEvent } = this.data;
    for (const item of cell.goodsGroup) {
      const entry = <ItemCell name="entry" size="large" item={item} clickable={false} />;
      this.onButtonEvent(
        this.nodes.lay_event.addChild(<node name="btn_event" width={140} height={140} button>{entry}</node>),
        () => UI_EventExplian.show(cell),
      );
    }
    // Taps on the blank area do nothing while the light runs.
    this.onButtons({ block: () => this.isRolling || this.hide() });
    // Lights each prize once in random order and then the drawn one: nine prizes make ten flashes,
    // about a second. If the shuffle happens to end on the drawn prize, it stays lit for two
    // beats.
    this.flash([...arrayShuffle([...cell.goodsGroup.keys()]), randomEvent - 1]);
  }

  protected override onDispose(): void {
    // Covers the cases in which `finish` has not shown the award: the window went away during the
    // run, or the automatic mode closed it. After a normal run the award has been displayed
    // already, and a tip would repeat it.
    if (this.isRolling || this.data.next) Tool.showAwardTips(this.prize);
    // Runs however the window was closed, so that the automatic mode goes on even if the run was
    // cut short.
    this.data.next?.();
  }

  private flash([lit, ...later]: number[]): void {
    // Positions here match those in `goodsGroup`, because the buttons were added in its order.
    // Setting `undefined` on the others puts out the previous light.
    this.nodes.lay_event.children.forEach(({ children: [entry] }, index) =>
      setCellState(entry, index === lit ? 'chosen' : undefined)
    );
    vv.gameMgr.playEffect('sound/eventTick');
    // With nothing left, the last cell keeps its light for one more beat before the result
    // appears.
    this.scheduleOnce(() => later.length > 0 ? this.flash(later) : this.finish(), FLASH_SECONDS);
  }

  private finish(): void {
    // Has to come first: from here on, the blank area closes the window.
    this.isRolling = false;
    if (this.data.next) this.hide();
    else Tool.showAward(this.prize);
  }
}

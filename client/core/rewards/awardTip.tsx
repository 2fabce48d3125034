/*
 * Shows a small board of possible rewards beside a box, over a clear layer that closes it at a
 * touch. The public methods turn their input into pairs of item and count and pass them to `show`,
 * which fills the board and places it.
 */
import { clamp, definePrefab, type Node, VIEW } from '#engine';
import { Awards, Board, Line, Note, setAwards, Veil } from '#kit';
import { type AwardPair, itemType } from '#rules/items';
import type { AwardEntry } from '../awards/entry.ts';
import { BaseUI } from '../screens/BaseUI.ts';

const { coin, yxCoin, zmCoin } = itemType;
const WIDTH = 360;

const previewPrefab = definePrefab('prefab/hall/awardTip', ['bg', 'content', 'tiaojLb', 'block'], () => (
  <Veil shade={0}>
    <node name="block" stretch button={1} />
    <Board name="bg" kind="glass" column width={WIDTH} padding={20}>
      <Line tone="gold" align="center">可获得奖励</Line>
      <Awards name="content" most={3} />
      <Note name="tiaojLb" tone="cream" align="center" active={false} />
    </Board>
  </Veil>
));

/** A bubble at a box that tells what it holds. */
export class awardTip extends BaseUI {
  readonly prefab = previewPrefab;

  protected override onCreated(): void {
    this.onButtons({ block: this.hide });
  }

  /**
   * The condition line starts hidden and only this method shows it: chapter 3 and `gk` 5 read
   * `通关3-5`.
   */
  initTips(box: Node, { chapter, gk }: { chapter: number; gk: number }, entries: AwardEntry[]): void {
    this.nodes.tiaojLb.active = true;
    this.nodes.tiaojLb.setString(`领取条件：通关${chapter}-${gk}`);
    this.show(entries.map(({ propType, getNum }) => [propType, getNum]), box, 100);
  }

  /** Tells what a boss's box holds. No screen uses it. */
  initBossBox(box: Node, counts: { ljNum: number; hjNum: number; jheNum: number }, thirdType: number): void {
    this.show([[coin, counts.ljNum], [yxCoin, counts.hjNum], [thirdType, counts.jheNum]], box, -100);
  }

  /** Tells what the tasks' activity earns. No screen uses it. */
  initTaskActive(): void {
    this.show([[coin, 3000], [yxCoin, 200], [zmCoin, 10]]);
  }

  /**
   * Without a box the board goes to a fixed spot; `above` shifts it up, or down if negative.
   */
  private show(items: AwardPair[], box?: Node, above = 0): void {
    const { bg, content, block } = this.nodes;
    // The furthest the board's centre may go sideways with its edges still in view: 180 for a view
    // 720 wide, so a box at 300 gets its board at 180.
    const reach = (VIEW.width - WIDTH) / 2;
    // The box may have any parent, so its position passes through world space into that of
    // `block`.
    const { x, y } = box ? block.toLocal(box.toWorld()) : { x: -280, y: 63 };
    setAwards(content, items, { clickable: false });
    bg.setPosition(clamp(x, -reach, reach), y + above);
  }
}

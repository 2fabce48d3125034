/*
 * Shows a boss's health, which may be many times what one bar holds, with two sprites laid over
 * each other: the front one drains while the back one already wears the next colour. `show`
 * settles how much health one bar stands for, and `draw` turns each later health value into a
 * count of bars and a fill.
 */
import type { SharedBoss } from '#core/battleModes';
import type { Node, NodeProps } from '#engine';
import { Art, Line, Note, picture } from '#kit';

const MOST_HEALTH_OF_A_BAR = 100_000_000;
const colours = ['hp_hong', 'hp_huang', 'hp_lv', 'hp_zi'].map((name) => `image/yjrq/${name}`);

const BAR = { x: 36, y: 10, width: 500, height: 30 };

export const BossBoard = (props: NodeProps) => (
  <Art name="bossHp" of="woodPlate" width={620} height={88} active={false} {...props}>
    <Art of="bar" {...BAR} width={BAR.width + 8} height={BAR.height + 8} />
    <sprite name="twoHp" {...BAR} />
    <sprite name="oneHp" {...BAR} fill="left" />
    <Line name="bossname" size="body" tone="cream" x={-20} y={BAR.y} width={360} />
    <Line name="hpNum" size="body" tone="cream" align="right" x={222} y={BAR.y} width={100} />
    <Note name="attNum" tone="gold" align="center" x={BAR.x} y={-22} width={BAR.width} />
    <Art of="sidePlate" x={-262} />
    <sprite name="icon" x={-262} width={72} height={72} sizing="contain" />
  </Art>
);

/** A shared boss's health, as a stack of bars in changing colours. */
export class BossBars {
  private readonly nodes: Record<string, Node>;
  /**
   * No real count equals -1, so the first draw gets past the early return and sets the colours.
   */
  private bars = -1;
  private healthOfABar = MOST_HEALTH_OF_A_BAR;

  constructor(board: Node) {
    this.nodes = board.nameMap();
  }

  show(boss: SharedBoss): void {
    const { bossname, icon } = this.nodes;
    bossname.active = boss.name !== undefined;
    bossname.setString(boss.name ?? '');
    icon.setSpriteFrame(boss.icon ?? picture('icon_crown'));
    // A boss with less health than a bar usually holds would seem half dead, so his own health fills it.
    this.healthOfABar = Math.min(MOST_HEALTH_OF_A_BAR, Math.max(boss.bossHp, boss.bossMaxHp));
    this.draw(boss.bossHp, boss.bossHp);
  }

  draw(health: number, atStart: number): void {
    const { hpNum, attNum, oneHp, twoHp } = this.nodes;
    const left = Math.max(0, health);
    const bars = Math.ceil(left / this.healthOfABar);
    attNum.setString(`当前伤害:${Math.round(Math.max(0, atStart - left))}`);
    // With 100 million a bar, 250 million left makes 3 bars and a fill of 2.5 - 2 = 0.5. At zero
    // health `bars &&` gives 0, where the subtraction alone would give 1, a full bar.
    oneHp.setProgress(bars && left / this.healthOfABar - (bars - 1));
    if (bars === this.bars) return;
    this.bars = bars;
    hpNum.setString(`x${bars}`);
    twoHp.active = bars > 1;
    // Going from 3 bars to 2, the front changes from colour 0 to 3, which the back bar showed
    // before.
    twoHp.setSpriteFrame(colours[bars % colours.length]);
    oneHp.setSpriteFrame(colours[(bars + 1) % colours.length]);
  }
}

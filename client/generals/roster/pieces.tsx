/** What several windows of a general show alike. */
import type { GeneralPicture } from '#content/art/generals/windows';
import { g_skinAtlas } from '#core/resPath';
import { type Node, type NodeProps, tween } from '#engine';
import { Board, type BoxProps, Column, Fact, Grid, Row, setTone, Stars } from '#kit';

export const generalArt = (name: GeneralPicture) => `general/${name}`;

const WIDTH = 280;
const BORDER = 7;
/** The room for buttons at the left of a portrait. */
const LANE = 72;

/** The living figure on the plate of its quality, with a `lane` for buttons. Binds "plate", "likeness" and "stars". */
export const Portrait = ({ lane, children, ...props }: NodeProps & { lane?: boolean }) => (
  <node width={lane ? WIDTH - 2 * BORDER + LANE : WIDTH} height={376} {...props}>
    <sprite name="plate" stretch />
    <node stretch={{ left: BORDER, right: BORDER, top: BORDER, bottom: BORDER }} clips>
      <node x={lane ? LANE / 2 : 0}>
        <puppet name="likeness" y={-128} />
      </node>
    </node>
    <Stars name="stars" height={38} y={-180} />
    {children}
  </node>
);

/** The room of the figure on a `Portrait`. */
export const portraitRoom = { width: 262, height: 310 };

export const Badge = (props: NodeProps) => <sprite width={48} height={48} sizing="contain" {...props} />;

export const showBadge = (node: Node, frame: string) => node.setSpriteFrame(g_skinAtlas.pzk, frame);

const statLabels = {
  base: '基础攻击',
  bonus: '攻击加成',
  added: '附加攻击',
  penetrate: '破甲',
  critdmg: '暴击伤害',
  crit: '暴击率',
  aspd: '攻速',
  range: '射程',
};
export type StatName = keyof typeof statLabels;
const statNames = Object.keys(statLabels) as StatName[];

/** The eight attributes of a general. */
export const StatBoard = (props: NodeProps) => (
  <Board {...props}>
    <Grid across={2} gap="large" lineGap={6}>
      {statNames.map((stat) => (
        <Row width={268} height={52} gap="hair">
          <sprite frame={generalArt(`stat_${stat}`)} width={42} height={42} />
          <Fact name={`sx_${stat}`} of={statLabels[stat]} grow={1} />
        </Row>
      ))}
    </Grid>
  </Board>
);

export function setStats(board: Node, values: Record<StatName, string>): void {
  const nodes = board.nameMap();
  for (const stat of statNames) setFigure(nodes[`sx_${stat}`], values[stat]);
}

/** Writes a value, and lets it flash when it is another than before. */
export function setFigure(node: Node, text: string): void {
  const before = node.getString();
  const label = node.getChildByName('label') ?? node;
  node.setString(text);
  if (before === '' || before === text) return;
  label.stopAllActions();
  setTone(label, 'good');
  tween(label).to(0.1, { scale: 1.15 }).to(0.25, { scale: 1 }, 'backOut').delay(1.2)
    .call(() => setTone(label, 'strong')).start();
}

/** One tab's page: it fills the room below the tabs. */
export const TabPage = (props: BoxProps) => <Column grow={1} active={false} {...props} />;

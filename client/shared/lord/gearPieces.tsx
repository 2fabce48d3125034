/** What the tabs and panels of skins, weapons and mounts are made of. Their qualities count from 3 to 8. */
import { g_skinAtlas } from '#core/resPath';
import { type Children, definePrefab, type Node, type NodeProps, type NodesOf, tween } from '#engine';
import {
  Art,
  Board,
  Button,
  Flag,
  Grid,
  Line,
  night,
  picture,
  Prose,
  RedDot,
  Row,
  setChildren,
  setStars,
  Showcase,
  SideButton,
  Stars,
  tones,
} from '#kit';
import type { LordStat } from '#rules/lord/sheet';
import { LordIcon } from './lordArt.tsx';

const FINEST = 8;

// ---- The cards of a tab

/**
 * The card of a skin, a weapon or a mount; three fill a line. The hidden button `btn_dh` is for a piece that can be
 * bought on the spot.
 */
export const gearCard = definePrefab(
  'prefab/ui/zhugong/gearCard',
  ['picture', 'kapinzhi', 'shade', 'lock', 'condition', 'caption', 'level', 'rank', 'worn', 'red', 'btn_dh'],
  () => (
    <sprite width={194} height={252} button={0.96}>
      <sprite name="picture" width={164} height={190} y={18} sizing="contain" />
      <sprite name="kapinzhi" frame={`${g_skinAtlas.pzk}/kapinzhi`} stretch />
      <Art
        name="shade"
        of="rounded"
        color={night}
        opacity={100}
        stretch={{ left: 6, right: 6, top: 6, bottom: 6 }}
      />
      <Art name="lock" of="lock" size={44} stretch={{ right: 12, top: 12 }} />
      <Prose name="condition" tone="cream" align="center" width={150} lines={2} lineHeight={1.2} y={-38} />
      <Art of="rounded" color={tones.ink} height={46} stretch={{ left: 9, right: 9, bottom: 9 }} />
      <Line name="caption" size="body" tone="cream" align="center" width={170} y={-94} />
      <Line name="level" size="note" tone="cream" align="right" stretch={{ right: 14, top: 10 }} />
      <Stars name="rank" height={25} y={-60} />
      <Flag name="worn" colour="jade" />
      <Button name="btn_dh" size="small" width={168} y={-82} price="free" active={false} />
      <RedDot name="red" quiet />
    </sprite>
  ),
);

export type GearCardNodes = NodesOf<typeof gearCard> & { cell: Node };

export interface GearFacts {
  quality: number;
  /** The path of its picture. */
  picture: string;
  name: string;
  level?: string;
  stars?: [lit: number, of: number];
  /** The word on the piece that is worn. */
  worn?: string;
  /** How to get a piece that is locked. */
  locked?: string;
  red?: boolean;
}

export function setGearCard(nodes: GearCardNodes, facts: GearFacts): void {
  const { quality, locked, worn, stars = [0, 0] } = facts;
  nodes.cell.setSpriteFrame(g_skinAtlas.pzk, `god_${quality}`);
  nodes.picture.setSpriteFrame(facts.picture);
  nodes.kapinzhi.active = quality >= FINEST;
  nodes.shade.active = nodes.lock.active = nodes.condition.active = locked !== undefined;
  nodes.lock.color = quality >= FINEST ? '#ff9d8a' : '#ffffff';
  nodes.condition.setString(locked ?? '');
  nodes.caption.setString(facts.name);
  nodes.level.setString(facts.level ?? '');
  setStars(nodes.rank, ...stars);
  nodes.worn.active = worn !== undefined;
  nodes.worn.setString(worn ?? '');
  nodes.red.active = facts.red === true;
}

// ---- The panel of one piece

const plates = ['jade', 'blue', 'plum', 'amber', 'red', 'rose'] as const;

/** The head of a panel, "stage", with the buttons "btn_cz" to reset the piece and "btn_suit" to see its suit. */
export const GearStage = ({ children }: { children?: Children }) => (
  <Showcase name="stage" width={536} height={380} caption="">
    {children}
    <SideButton name="btn_cz" icon="hourglass" stretch={{ left: 16, top: 14 }}>重置</SideButton>
    <SideButton name="btn_suit" icon="armour" stretch={{ right: 16, top: 14 }}>套装</SideButton>
  </Showcase>
);

export function setGearStage(stage: Node, quality: number, caption: string): void {
  stage.setSpriteFrame(picture(`plate_${plates[quality - 3]}`));
  stage.setString(caption);
}

/** The stats of a piece, two in a line. `setStatLines` fills it. */
export const StatLines = (props: Omit<NodeProps, 'children'>) => (
  <Board {...props}>
    <Grid across={2} gap="hair" grow={1} />
  </Board>
);

export function setStatLines(board: Node, lines: readonly (readonly [stat: LordStat, text: string])[]): void {
  const [grid] = board.children;
  const width = (board.width - 48) / 2;
  board.active = lines.length > 0;
  setChildren(
    grid,
    lines.map(([stat, text]) => (
      <Row gap="hair" width={width} height={40}>
        <LordIcon of={`stat_${stat}`} size={34} />
        <Line size="body" grow={1}>{text}</Line>
      </Row>
    )),
  );
}

/** The little jump of a piece that has been put on or raised. It comes to rest at `scale`. */
export function bounce(node: Node, scale = 1): void {
  node.stopAllActions();
  tween(node).to(0.1, { scale: scale * 1.16 }).to(0.35, { scale }, 'backOut').start();
}

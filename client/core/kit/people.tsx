/** Generals and players. */
import type { Node, NodeProps } from '#engine';
import { G } from '../G.ts';
import { g_skinAtlas } from '../resPath.ts';
import { Art, Row } from './boxes.tsx';
import { type CellState, setCellState } from './items.tsx';
import { setStars, Stars } from './meters.tsx';
import { Bubble, Line, type Words } from './texts.tsx';
import { tones, type Variant } from './theme.ts';
import { levelText } from './wording.ts';

type Leaf = Omit<NodeProps, 'children'>;

/**
 * The widths and heights of generals' cards. Five small, four medium or three large ones fill a line of a page; the
 * huge one stands alone.
 */
const cardSizes = { small: [112, 148], medium: [142, 188], large: [192, 254], huge: [400, 528] } as const;

export interface CardFacts {
  /** The general's id. */
  id: number;
  level?: number;
  stars?: number;
  /** Shows the badge of his nation. */
  nation?: boolean;
  /** Shows the sign of his class. */
  job?: boolean;
  /** Shown in place of his name. */
  caption?: string;
  /** Shown in place of his level. */
  corner?: string;
  state?: CellState;
}

/** A general in the frame of his quality. Fill it with `of` or `setCard`. */
export function GeneralCard(
  { size = 'medium', of, ...props }: Leaf & { size?: keyof typeof cardSizes; of?: CardFacts },
) {
  const [width, height] = cardSizes[size];
  const type = ({ small: 'note', medium: 'note', large: 'label', huge: 'title' } as const)[size];
  const inset = Math.round(width * 0.045);
  const enlarged = size === 'huge' ? 1.4 : 1;
  const card = (
    <sprite width={width} height={height} {...props}>
      <sprite stretch={{ left: inset, right: inset, top: inset, bottom: 2 * inset }} />
      <Art
        of="rounded"
        color={tones.ink}
        opacity={215}
        height={height * 0.22}
        stretch={{ left: inset, right: inset, bottom: inset }}
      />
      <Line
        size={type}
        tone="cream"
        align="center"
        width={(width - 12) / enlarged}
        scale={enlarged}
        y={inset - height * 0.37}
      />
      <Line size={type} tone="cream" stretch={{ left: 10, top: 6 }} />
      <sprite frame={`${g_skinAtlas.pzk}/kapinzhi`} stretch active={false} />
      <sprite
        width={width / 4.4}
        height={width / 4.4}
        stretch={{ right: inset, top: inset }}
        active={false}
      />
      <sprite
        width={width / 4.4}
        height={width / 4.4}
        stretch={{ right: inset, top: inset + width / 4.4 }}
        active={false}
      />
      <Stars height={width / 6} y={3 - height / 2} name="stars" zIndex={1} />
    </sprite>
  );
  if (of) setCard(card, of);
  return card;
}

export function setCard(card: Node, { id, level, stars = 0, state, ...facts }: CardFacts): void {
  const { name, quality, nation, job } = G.gc.hero[id];
  const [portrait, , nameLine, levelLine, setting, badge, sign] = card.children;
  card.setSpriteFrame(g_skinAtlas.pzk, `tj${quality}`);
  portrait.setSpriteFrame(g_skinAtlas.head, `head_${id}`);
  nameLine.setString(facts.caption ?? name);
  levelLine.setString(facts.corner ?? (level ? levelText(level) : ''));
  setting.active = quality >= 7;
  badge.active = facts.nation === true;
  badge.setSpriteFrame(g_skinAtlas.pzk, `g${nation}`);
  sign.active = facts.job === true;
  sign.setSpriteFrame(g_skinAtlas.pzk, `job_${job}`);
  setStars(card.nameMap().stars, stars);
  setCellState(card, state);
}

export interface AvatarProps extends Leaf {
  /** The name of the face's node, which `Tool.setHeadIcon` fills. */
  name?: string;
  size?: number;
  rim?: Variant<'avatar'>;
  /** Shows this general instead of the lord. */
  general?: number;
}

export const Avatar = ({ name, size = 88, rim = 'wood', general, ...props }: AvatarProps) => (
  <node width={size} height={size} {...props}>
    <Art of="rounded" color="#8fc4cf" width={size * 0.86} height={size * 0.86} />
    <sprite
      name={name}
      frame={`${g_skinAtlas.hIcon}/${general ? `head_${general}` : 'player'}`}
      width={size * 0.84}
      height={size * 0.84}
    />
    <Art of={`avatar_${rim}`} size={size} />
  </node>
);

/** A general who says something. `setString` changes his words. */
export const Speech = ({ general, children, ...props }: Leaf & { general?: number; children?: Words }) => (
  <Row gap="large" align="start" {...props}>
    <Avatar general={general} rim="gold" />
    <Bubble name="label" grow={1}>{children}</Bubble>
  </Row>
);

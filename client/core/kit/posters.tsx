/** The picture at the head of a window, which tells it from its neighbours. */
import type { Children, Node, NodeProps } from '#engine';
import { generalType } from '#rules/items';
import { setMonsterSpain, setWjSpain } from '../display/figures.ts';
import { Art, Centre, Column } from './boxes.tsx';
import { Rays } from './lights.tsx';
import { Timer } from './meters.tsx';
import { Line, Prose, type Words } from './texts.tsx';
import { gaps, night, type Variant } from './theme.ts';

interface Who {
  /** A general's id. */
  general?: number;
  /** The id of an enemy's row. */
  monster?: number;
}

/** A living general or enemy, with his feet at the node's origin; a general is some 150 high. */
export function Figure({ general, monster, ...props }: NodeProps & Who): Node {
  const figure = <puppet {...props} />;
  if (general) setWjSpain(figure, generalType(general));
  else if (monster) setMonsterSpain(figure, monster);
  return figure;
}

interface PlateProps extends NodeProps {
  colour?: Variant<'plate'>;
}

const INSIDE = { left: 8, right: 8, top: 8, bottom: 8 };

/** What stands before a plate's rays, cut off at its border. */
const Lit = ({ x, children }: { x: number; children: Children }) => (
  <node stretch={INSIDE} clips>
    <Rays x={x} size={1100} color="#fff1c4" opacity={150} />
    {children}
  </node>
);

export interface PosterProps extends PlateProps, Who {
  title: string;
  /** What its keeper says, in two lines at most. `setString` changes it. */
  words?: string;
  /** The name of a `Timer` at its foot. */
  timer?: string;
  /** In place of a figure: a picture of some 200 square, around its middle. */
  children?: Children;
}

/** The head of an event or a shop: its keeper at the left, a title and his words at the right. */
export const Poster = (
  { colour = 'red', general, monster, title, words, timer, children, ...props }: PosterProps,
) => (
  <Art of={`plate_${colour}`} width={608} height={timer === undefined ? 184 : 212} {...props}>
    <Lit x={-185}>
      <node width={220} stretch={{ left: 0 }}>
        {children ?? <Figure general={general} monster={monster} y={-112} scale={1.35} />}
      </node>
    </Lit>
    <Column
      name="label"
      gap="none"
      justify="center"
      stretch={{ left: 236, right: gaps.medium, top: gaps.small, bottom: timer === undefined ? 16 : 56 }}
    >
      <Line size="title" tone="gold">{title}</Line>
      <Prose name="label" tone="cream" lines={2} lineHeight={1.3}>{words}</Prose>
    </Column>
    {timer !== undefined && <Timer name={timer} stretch={{ right: 16, bottom: 14 }} />}
  </Art>
);

export interface ShowcaseProps extends PlateProps, Who {
  /** On a band at its foot. `setString` changes it. */
  caption?: Words;
  /** The name of its figure, for `setWjSkin`, `setMonsterSpain` or `setLordSpain`. */
  figure?: string;
  figureScale?: number;
  /** What else stands on it, around its middle. */
  children?: Children;
}

/** One large thing on show: a boss, a skin, the prize of an offer. */
export const Showcase = (
  { colour = 'plum', general, monster, caption, figure, figureScale = 1.6, children, ...props }:
    ShowcaseProps,
) => (
  <Art of={`plate_${colour}`} width={608} height={400} {...props}>
    <Lit x={0}>
      <node stretch={{ bottom: caption === undefined ? 28 : 76 }}>
        <Figure name={figure} general={general} monster={monster} scale={figureScale} />
      </node>
    </Lit>
    {children}
    {caption !== undefined && (
      <Centre name="label" height={56} stretch={{ ...INSIDE, top: undefined }}>
        <Art of="rounded" color={night} opacity={130} stretch />
        <Line name="label" size="headline" tone="gold" align="center" grow={1}>{caption}</Line>
      </Centre>
    )}
  </Art>
);

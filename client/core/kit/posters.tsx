/** The picture at the head of a window, which tells it from its neighbours. */
import { type Children, Component, type Node, type NodeProps, Puppet, tween } from '#engine';
import { generalType } from '#rules/items';
import { fitInto, setMonsterSpain, setWjSpain } from '../display/figures.ts';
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

/**
 * Makes its node's puppet as large as the parent allows, whichever figure it shows, and stands it on the parent's lower
 * edge.
 */
class Fitted extends Component {
  override onEnable(): void {
    this.update();
  }

  override update(): void {
    const { node } = this;
    const room = node.parent;
    const { data } = node.require(Puppet);
    if (!room || !data) return;
    fitInto(room, node, data);
    node.y = -room.height / 2;
  }
}

/** A living general or enemy who fills the box. `name` is his puppet's, for `setWjSkin` or `setLordSpain`. */
export function Figure({ name, general, monster, ...props }: Omit<NodeProps, 'children'> & Who): Node {
  const puppet = <puppet name={name} use={new Fitted()} />;
  if (general) setWjSpain(puppet, generalType(general));
  else if (monster) setMonsterSpain(puppet, monster);
  return <node width={240} height={240} {...props}>{puppet}</node>;
}

/** A keeper who is one picture, and breathes. His feet are at his node's place. */
export function Keeper(props: NodeProps & { frame?: string }): Node {
  const keeper = <sprite anchor={[0.5, 0]} {...props} />;
  tween(keeper).to(1.1, { scaleY: 1.04 }, 'sineInOut').to(1.1, { scaleY: 1 }, 'sineInOut').repeatForever()
    .start();
  return keeper;
}

interface PlateProps extends NodeProps {
  colour?: Variant<'plate'>;
  /** The path of a picture of the plate's size, in place of its rays. */
  picture?: string;
}

const INSIDE = { left: 8, right: 8, top: 8, bottom: 8 };

/** What stands before a plate's rays, cut off at its border. */
const Lit = ({ x, picture, children }: PlateProps) => (
  <node stretch={INSIDE} clips>
    {picture ? <sprite frame={picture} stretch /> : <Rays x={x} size={1100} color="#fff1c4" opacity={150} />}
    {children}
  </node>
);

export interface PosterProps extends PlateProps, Who {
  title: string;
  /** What the poster's keeper says, in two lines at most. `setString` changes it. */
  words?: string;
  /** The name of a `Timer` at the poster's foot. */
  timer?: string;
  /** What stands in place of a figure: a picture of some 200 square, around its middle. */
  children?: Children;
}

/** The head of an event or a shop: its keeper at the left, a title and his words at the right. */
export const Poster = (
  { colour = 'red', picture, general, monster, title, words, timer, children, ...props }: PosterProps,
) => (
  <Art of={`plate_${colour}`} width={608} height={timer === undefined ? 184 : 212} {...props}>
    <Lit x={-185} picture={picture}>
      <node name="posterKeeper" width={220} stretch={{ left: 0 }}>
        {children ?? <Figure general={general} monster={monster} width={216} height={216} y={-18} />}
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

/** Lets the keeper of the poster in this window come up from behind its lower edge. */
export function raiseKeeper(window: Node | undefined): void {
  const keeper = window?.nameMap().posterKeeper;
  if (!keeper) return;
  keeper.y = -220;
  tween(keeper).delay(0.15).to(0.45, { y: 0 }, 'backOut').start();
}

export interface ShowcaseProps extends PlateProps, Who {
  /** Words on a band at the showcase's foot. `setString` changes them. */
  caption?: Words;
  /** The name of the figure's node, for `setWjSkin`, `setMonsterSpain` or `setLordSpain`. */
  figure?: string;
  /** What else stands on the showcase, around its middle. */
  children?: Children;
}

/** One large thing on show: a boss, a skin, the prize of an offer. */
export const Showcase = (
  { colour = 'plum', picture, general, monster, caption, figure, children, ...props }: ShowcaseProps,
) => (
  <Art of={`plate_${colour}`} width={608} height={400} {...props}>
    <Lit picture={picture}>
      <Figure
        name={figure}
        general={general}
        monster={monster}
        stretch={{ left: 32, right: 32, top: 20, bottom: caption === undefined ? 28 : 72 }}
      />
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

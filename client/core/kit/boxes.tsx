/** What places other pieces. A piece with `grow={1}` takes the spare room of its row or column. */
import { type LayoutProps, type Node, type NodeProps, Sprite, type SpriteProps } from '#engine';
import { type Gap, gaps, type KitPicture, picture, type Variant } from './theme.ts';

export interface BoxProps extends Omit<LayoutProps, 'gap'> {
  gap?: Gap;
}

/** Places pieces side by side, each in the middle of the row's height. */
export const Row = ({ gap = 'small', ...props }: BoxProps) => <row gap={gaps[gap]} {...props} />;

/** Places pieces one below the other, each as wide as the column. */
export const Column = ({ gap = 'medium', ...props }: BoxProps) => (
  <column gap={gaps[gap]} align="stretch" {...props} />
);

/** Places pieces side by side in the middle of a column, and keeps them from being stretched. */
export const Centre = (props: BoxProps) => <Row justify="center" {...props} />;

/** Places `across` pieces in each line. For more than a screenful, take a `List`. */
export const Grid = ({ across, ...props }: BoxProps & { across: number }) => <Row wrap={across} {...props} />;

/** Takes the spare room, and so pushes its neighbours apart. */
export const Spring = () => <node grow={1} />;

/** A picture of the kit; with a `size`, fitted into a square. */
export const Art = ({ of, size, ...props }: SpriteProps & { of: KitPicture; size?: number }) => (
  <sprite frame={picture(of)} {...size ? { width: size, height: size, sizing: 'contain' } : {}} {...props} />
);

export type IconName = Variant<'icon'>;
export const Icon = ({ of, size = 56, ...props }: NodeProps & { of: IconName; size?: number }) => (
  <Art of={`icon_${of}`} size={size} {...props} />
);

/** A picture of the kit that stretches behind a row or column, given to it as `use`. */
export const backing = (name: KitPicture) => new Sprite(picture(name), 'stretch');

/**
 * The kinds of boards: `chosen` is yours or ready now, `done` is over, `deep` holds other things, `glass` lies on the
 * game.
 */
export type BoardKind = Variant<'board'> | 'glass';
const boardPicture = (kind: BoardKind): KitPicture => kind === 'glass' ? kind : `board_${kind}`;

export interface BoardProps extends BoxProps {
  kind?: BoardKind;
  /** Whether the board's children stand in a column instead of a row. */
  column?: boolean;
}

/** A field around a group, as high as what it holds. */
export function Board({ kind = 'plain', column, ...props }: BoardProps): Node {
  const Box = column ? Column : Row;
  return <Box gap="small" padding={[gaps.small, gaps.medium]} use={backing(boardPicture(kind))} {...props} />;
}

export function setBoard(board: Node, kind: BoardKind): void {
  board.setSpriteFrame(picture(boardPicture(kind)));
}

/** Replaces what a row, column or grid holds. */
export function setChildren(box: Node, children: readonly Node[]): void {
  box.destroyAllChildren();
  for (const child of children) box.addChild(child);
}

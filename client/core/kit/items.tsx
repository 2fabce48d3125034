/** The things of the game: item cells, rows of awards, purses. */
import { Component, type Node, type NodeProps } from '#engine';
import { type AwardPair, counterOf, generalOfType, isGeneral, isStarSoul } from '#rules/items';
import { concealedOf } from '../awards/concealed.ts';
import { setItem, setItemIcon, setMingwenIcon } from '../display/items.ts';
import { tipIdOf } from '../display/itemLook.ts';
import { G } from '../G.ts';
import { g_DataMgr } from '../g_DataMgr.ts';
import { g_getBigNumAbb } from '../util/text.ts';
import { Art, backing, type BoxProps, Row } from './boxes.tsx';
import { Line } from './texts.tsx';
import { CONTROL, gaps, night, rim, type Tone, tones } from './theme.ts';

type Leaf = Omit<NodeProps, 'children'>;
type Pair = Readonly<AwardPair>;

export function nameOfItem(type: number): string {
  const general = isGeneral(type) ? G.gc.hero[generalOfType(type)] : undefined;
  return general?.name ?? G.gc.tips[tipIdOf(type)]?.name ?? G.gc.Item[type]?.Name ?? '';
}

/** How many of a counted item the player holds. */
export function heldOf(type: number): number {
  const key = counterOf(type);
  return (key && g_DataMgr.pinfo[key]) ?? 0;
}

// ---- Cells

const cellSizes = { tiny: 72, small: 96, medium: 112, large: 140 } as const;
export type CellSize = keyof typeof cellSizes;

const Shade = (props: NodeProps) => <Art of="rounded" color={night} opacity={130} stretch {...props} />;

/** What lies on a cell in each of its states; `size` is the cell's width. */
const overlays = {
  chosen: () => [<Art of="halo" stretch />],
  taken: (size: number) => [<Shade />, <Art of="tick" size={size * 0.44} />],
  locked: (size: number) => [<Shade />, <Art of="lock" size={size * 0.46} />],
};
export type CellState = keyof typeof overlays;

export interface CellLook {
  state?: CellState;
  /** A tap opens the item's tooltip, unless this is false. */
  clickable?: boolean;
}

/** An item in the frame of its quality. Fill it with `item`, `setCell` or `Tool.setItem`. */
export function ItemCell(
  { size = 'medium', item, state, clickable, ...props }: Leaf & CellLook & { size?: CellSize; item?: Pair },
): Node {
  const side = cellSizes[size];
  const type = Math.max(18, Math.round(side * 0.21));
  // The count sits on the lower edge of the frame, below the icon.
  const countY = -0.33 * side - 0.4 * type;
  const cell = (
    <sprite width={side} height={side} {...props}>
      <sprite name="icon" sizing="contain" />
      <label
        name="num"
        font="display"
        size={type}
        colour={tones.cream}
        outline={{ colour: rim, width: type / 8 }}
        maxWidth={side + 2}
        y={countY}
        align="right"
        stretch={{ right: size !== 'tiny' ? 4 : 0 }}
      />
    </sprite>
  );
  if (item) setCell(cell, item, { state, clickable });
  return cell;
}

/**
 * Fills a cell: with `Tool.setItem`, and with what lies on top, which is a star soul's level and the state. A count of
 * 0 is not shown.
 */
export function setCell(cell: Node, item: Pair, { state, clickable = true }: CellLook = {}): void {
  const [type, count] = item;
  const [icon, num] = cell.children;
  setItem(cell, item, clickable);
  num.active = count > 0;
  icon.destroyAllChildren();
  if (isStarSoul(type)) {
    icon.addChild(<sprite name="image_lv" width={32} height={32} stretch={{ left: -8, top: -4 }} />);
    setMingwenIcon(icon, type);
  }
  setCellState(cell, state);
}

/** Shows the state of an item's cell or a general's card. */
export function setCellState(cell: Node, state: CellState | undefined): void {
  const former = cell.getChildByName('state');
  former?.destroy();
  former?.removeFromParent();
  if (state) cell.addChild(<node name="state" stretch>{overlays[state](cell.width)}</node>);
}

/** A cell with the item's name below it. Fill it with `item` or `setNamedCell`. */
export function NamedCell(
  { size, item, tone, ...props }: Leaf & { size?: CellSize; item?: Pair; tone?: Tone },
): Node {
  const cell = <ItemCell size={size} />;
  const named = (
    <column gap={gaps.hair} {...props}>
      {cell}
      <Line
        size="note"
        tone={tone}
        align="center"
        width={Math.max(props.width ?? 0, cell.width + gaps.large)}
      />
    </column>
  );
  if (item) setNamedCell(named, item);
  return named;
}

export function setNamedCell(named: Node, item: Pair, look?: CellLook): void {
  const [cell, name] = named.children;
  setCell(cell, item, look);
  name.setString(nameOfItem(item[0]));
}

// ---- Awards

class AwardCells extends Component {
  constructor(private readonly size: CellSize, private readonly most: number) {
    super();
  }

  /** Fills the cells that are there before it makes new ones, because the rows of a list do this on every scroll. */
  show(items: readonly Pair[], look: CellLook): void {
    const { node, size, most } = this;
    const [rest] = node.children.slice(-1);
    const shown = items.slice(0, items.length > most ? most - 1 : most);
    while (node.children.length <= shown.length) node.addChild(<ItemCell size={size} />);
    node.children.slice(0, -1).forEach((cell, index) => {
      cell.active = index < shown.length;
      if (cell.active) setCell(cell, shown[index], look);
    });
    rest.active = shown.length < items.length;
    rest.setString(`+${items.length - shown.length}`);
  }
}

export interface AwardsProps extends Omit<BoxProps, 'children'>, CellLook {
  items?: readonly Pair[];
  size?: CellSize;
  /** How many cells stand in a line; all of them by default. */
  across?: number;
  /** With more items than this, the last place says how many are left out. */
  most?: number;
}

/** A row of cells that shows what the player gets. Fill it with `items` or `setAwards`. */
export function Awards(
  { items, size = 'small', across, most = Infinity, state, clickable, ...props }: AwardsProps,
) {
  const side = cellSizes[size];
  const row = (
    <Row
      gap={size === 'tiny' ? 'hair' : 'small'}
      wrap={across}
      justify="center"
      use={new AwardCells(size, most)}
      {...props}
    >
      <Art of="board_deep" width={side} height={side} zIndex={1} active={false}>
        <Line name="label" tone="soft" />
      </Art>
    </Row>
  );
  if (items) setAwards(row, items, { state, clickable });
  return row;
}

export function setAwards(awards: Node, items: readonly Pair[], look: CellLook = {}): void {
  awards.require(AwardCells).show(items, look);
}

/** Like `setAwards`, for sums that may be nothing: a count of 0 is shown too. */
export function setRefund(awards: Node, items: readonly Pair[]): void {
  setAwards(awards, items);
  for (const cell of awards.children.slice(0, items.length)) cell.nameMap().num.active = true;
}

// ---- Purses

class Holdings extends Component {
  constructor(private readonly type: number) {
    super();
  }

  override onEnable(): void {
    G.event.on('PinfoChange', this.draw, this);
    G.event.on('concealed_change', this.draw, this);
    this.draw();
  }

  override onDisable(): void {
    G.event.offOwner(this);
  }

  private draw(): void {
    this.node.setString(g_getBigNumAbb(Math.max(0, heldOf(this.type) - concealedOf(this.type))));
  }
}

type PurseProps = Leaf & {
  /** The name of a plus button, which leads to where the player gets more. */
  plus?: string;
};

/** How much the player has of an item type, always up to date, but for what an animation has yet to show. */
export function Currency({ of, ...props }: PurseProps & { of: number }): Node {
  const purse = <Purse {...props} />;
  setPurseIcon(purse, of);
  purse.addComponent(new Holdings(of));
  return purse;
}

export const setPurseIcon = (purse: Node, type: number): void => setItemIcon(purse.children[1], type, false);

/** An icon and an amount that is no counter; `setPurseIcon` and `setString` fill it. */
export function Purse({ plus, ...props }: PurseProps): Node {
  return (
    <Row
      width={200}
      height={40}
      padding={[0, plus ? 36 : gaps.hair, 0, 44]}
      use={backing('pill')}
      {...props}
    >
      <Line name="label" size="note" tone="cream" align="center" grow={1} />
      <sprite width={52} height={52} sizing="contain" stretch={{ left: -6 }} />
      {plus !== undefined && (
        <node name={plus} width={CONTROL} height={CONTROL} stretch={{ right: -18 }} button>
          <Art of="round_jade" scale={0.52}>
            <Art of="sign_plus" y={2} scale={1.1} />
          </Art>
        </node>
      )}
    </Row>
  );
}

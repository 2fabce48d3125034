/*
 * Draws a general's four pieces of equipment and sends the requests to raise, forge or reset them.
 * The chosen slot decides what stands below the pieces: the weapon's tiers and the suits, or one
 * piece with its button. Pieces are built from the records whenever they are needed, so a draw
 * after a reply shows the new levels. What a piece needs next is asked in two ways: `stepOf` takes
 * the general's level into account, while a bare `equipStep` looks at the piece alone.
 */
import { G } from '#core/G';
import { tables } from '#shared/generals/generalRoster';
import { UI_UpdateSuccess } from '#core/growth/UI_UpdateSuccess';
import { g_audios, g_skinAtlas } from '#core/resPath';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { chooseTab, Column, heldOf, Line, Note, setBoard, setChildren, setLocked, setPrice } from '#kit';
import {
  equipPrice,
  equipStep,
  forgeCost,
  type Step,
  wearsEquipment,
  type WornPiece,
  wornPieces,
} from '#rules/generals/growth';
import { generalArt, showBadge } from '../pieces.tsx';
import { raisedOf, recordOf } from '../facts.ts';
import { forgePiece, raiseAllPieces, raisePiece, resetPieces } from '../requests.ts';
import { Piece, slotNames } from './equipment.prefab.tsx';
import { forgingDeltas, statLines, type Suit, suitOf } from './equipmentTexts.ts';
import type { DetailTab, DetailWindow } from './DetailTab.ts';

const piecesOf = (id: number) => wornPieces(tables, id, raisedOf(id));

/**
 * Can answer `locked` when the general's level holds the piece back. Callers that want to know
 * just the kind of step use `equipStep` without that level.
 */
const stepOf = (id: number, level: number): Step => equipStep(tables, level, recordOf(id).level);

function canRise(id: number, { level }: WornPiece): boolean {
  const step = stepOf(id, level);
  // A locked piece cannot rise even if its cost could be paid, and one at the top has no next
  // step.
  return (step.kind === 'level' || step.kind === 'break') && Tool.isEnough(step.cost);
}

/** Whether the equipment's tab has a red dot. */
export const equipRed = (id: number): boolean =>
  wearsEquipment(recordOf(id)) && piecesOf(id).some((piece) => canRise(id, piece));

function showPiece(frame: Node, { row }: WornPiece): void {
  showBadge(frame, `equip_${row.quality}`);
  // The first child of the frame has to be the sprite for the piece's picture.
  frame.children[0].setSpriteFrame(g_skinAtlas.wjequip, row.id);
}

const SuitTitle = ({ suit }: { suit: Suit }) => (
  <Line size="headline" colour={suit.colour} align="center">{suit.title}</Line>
);

/** The weapon in all its tiers: those that are still to come are grey. */
function ladderOf(weapon: WornPiece): Node[] {
  const { job, quality } = weapon.row;
  // Swaps the row in a copy of the worn weapon, so that `showPiece` can draw tiers that nobody
  // wears. With a weapon of quality 4, the rows of quality 5 and above are grey.
  return vv.gameMgr.wjequip.filter((row) => row.job === job).map((row) => {
    const frame = <Piece size={64} gray={row.quality > quality} />;
    showPiece(frame, { ...weapon, row });
    return frame;
  });
}

const SuitLines = ({ suit }: { suit: Suit }) => (
  <Column gap="hair">{suit.lines.map((line) => <Note size="body" tone="good">{line}</Note>)}</Column>
);

/** The four pieces; below them their suits, or the chosen piece with its button. */
export class EquipmentTab implements DetailTab {
  readonly page: Node;
  /** The chosen slot, from 0. */
  private _selectEquip: number | undefined = undefined;
  /** The levels that one tap asks for. */
  private _equipYjLv = 1;

  constructor(private readonly ui: DetailWindow) {
    const { nodes } = ui;
    const choose = (button: Node, levels: number) => () => {
      this._equipYjLv = levels;
      chooseTab(button);
      this.draw();
    };
    // Looks the piece up at the moment of the tap, and does nothing if no slot is chosen. The
    // methods are handed over unbound, hence the `call`.
    const onChosen = (callback: (piece: WornPiece) => void) => () =>
      this.chosen && callback.call(this, this.chosen);
    this.page = nodes.equipmentPage;
    // The place of a name in `slotNames` is the slot's number, which `drawSlot` relies on as well.
    slotNames.forEach((name, slot) => ui.onButtonEvent(nodes[name], () => this.select(slot)));
    ui.onButtons({
      btn_equiptips: () => this.select(undefined),
      // Two of these buttons ask for more levels than their names say.
      btn_equipyj_1: choose(nodes.btn_equipyj_1, 1),
      btn_equipyj_5: choose(nodes.btn_equipyj_5, 10),
      btn_equipyj_10: choose(nodes.btn_equipyj_10, 50),
      btn_equipsj: onChosen(this.raise),
      btn_equipjj: onChosen(this.raise),
      btn_equipsz: onChosen(this.forge),
      btn_equipyjsj: () => this.raiseAll(),
      btn_equipyjcz: () => resetPieces(ui._wjID),
    });
  }

  private get chosen(): WornPiece | undefined {
    // With no slot chosen nothing matches, and the result is `undefined`.
    return piecesOf(this.ui._wjID).find(({ slot }) => slot === this._selectEquip);
  }

  private select(slot: number | undefined): void {
    this._selectEquip = slot;
    this.draw();
  }

  draw(): void {
    const { nodes, _wjID: id } = this.ui;
    const { chosen } = this;
    const pieces = piecesOf(id);
    const suit = ({ row }: WornPiece) => suitOf(row, pieces, G.gc.hero[id].job);
    for (const piece of pieces) this.drawSlot(piece);
    nodes.overview.active = !chosen;
    nodes.details.active = chosen !== undefined;
    // The ladder and the suits are hidden now, so they are not built.
    if (chosen) return this.drawDetails(chosen, suit(chosen));

    setChildren(nodes.ladder, ladderOf(pieces[0]));
    // Keeps one piece for each quality, so that a suit is listed once however many of its pieces
    // are worn. Qualities 4, 4, 5 and 5 leave two entries, and those without a suit drop out in
    // the next step.
    const oneOfEachTier = new Map(pieces.map((piece) => [piece.row.quality, piece]));
    const suits = [...oneOfEachTier.values()].flatMap((piece) => suit(piece) ?? []).map((worn) => (
      <Column gap="small">
        <SuitTitle suit={worn} />
        <SuitLines suit={worn} />
      </Column>
    ));
    // A function, so that these nodes are made only when there is no suit to show.
    const none = () => (
      <Column gap="small">
        <Line tone="soft" align="center">无套装效果</Line>
        <Note size="body">突破之后，两件同品质的装备即成套装</Note>
      </Column>
    );
    setChildren(nodes.suits, suits.length ? suits : [none()]);
  }

  private drawSlot(piece: WornPiece): void {
    const { nodes, _wjID: id } = this.ui;
    const { slot, row, level, forged } = piece;
    const board = nodes[slotNames[slot]];
    // The four boards use the same names inside, so the nodes are looked up per board and not in
    // the window.
    const { slotPiece, slotName, slotLevel, slotRed, sx_A, sx, gems } = board.nameMap();
    const [first = '', second = ''] = statLines(piece);
    setBoard(board, slot === this._selectEquip ? 'chosen' : 'plain');
    showPiece(slotPiece, piece);
    slotName.setString(row.name);
    slotLevel.setString(`Lv:${level}`);
    sx_A.setString(first);
    sx.setString(second);
    sx.active = second !== '';
    slotRed.active = canRise(id, piece);
    gems.active = stepOf(id, level).kind === 'top';
    const gem = (_: unknown, step: number) => (
      <sprite frame={generalArt(step < forged ? 'gem_lit' : 'gem_dull')} width={22} height={22} />
    );
    // Below the top level the row is emptied, lest gems of an earlier drawing remain.
    setChildren(gems, gems.active ? row.foundryDeplete.map(gem) : []);
  }

  private drawDetails(piece: WornPiece, suit: Suit | undefined): void {
    const { nodes } = this.ui;
    const { row, level } = piece;
    showPiece(nodes.piece, piece);
    nodes.pieceName.setString(row.name);
    nodes.pieceFacts.setString([`部位:${row.type}    等级:${level}`, ...statLines(piece, 2)].join('\n'));
    setChildren(
      nodes.pieceSuit,
      suit ? [<SuitTitle suit={suit} />, <SuitLines suit={suit} />] : [<Note size="body">无套装效果</Note>],
    );
    const isTop = equipStep(tables, level).kind === 'top';
    // The bar changes its meaning at the top level. Before that, level 30 of a row that ends at 40
    // gives 30/40; afterwards, two of five forgings give 2/5.
    const [done, of] = isTop ? [piece.forged, row.foundryDeplete.length] : [level, row.level];
    nodes.pieceBar.setProgress(done / of);
    nodes.pieceBar.setString(`${isTop ? '神铸' : '本阶等级'} ${done}/${of}`);
    this.updataEquipBtn(piece);
  }

  /** Shows the one button that the piece needs next: level, breakthrough or forging. */
  private updataEquipBtn(piece: WornPiece): void {
    const { nodes, _wjID: id } = this.ui;
    // The general's level is left out on purpose of the choice of button: a piece that is held
    // back shows the button for its step, and the lock is added at the end.
    const step = equipStep(tables, piece.level);
    nodes.btn_equipsz.active = step.kind === 'top';
    nodes.btn_equipjj.active = step.kind === 'break';
    nodes.btn_equipsj.active = nodes.equipOptions.active = step.kind === 'level';
    if (step.kind === 'top') return this.setSzBtn(piece);
    const [type, single] = step.cost;
    // A breakthrough is a single step, so the chosen number of levels affects neither its price
    // nor its options, which are hidden.
    const [button, price] = step.kind === 'break'
      ? [nodes.btn_equipjj, single]
      : [nodes.btn_equipsj, equipPrice(tables, piece.level, this._equipYjLv)];
    // Red means that not even one step can be paid: of several levels the server gives as many as it can.
    setPrice(button, { of: type, amount: single, text: `x${g_getBigNumAbb(price)}` });
    setLocked(button, !canRise(id, piece));
  }

  private setSzBtn(piece: WornPiece): void {
    const cost = forgeCost(piece);
    // A fully forged piece has no next cost. The cost of its last forging then tells which
    // material to show, with an amount of 0 and the text `x0`.
    const shown = cost ?? forgeCost({ ...piece, forged: piece.forged - 1 });
    const text = cost ? `x${cost[1]}/${g_getBigNumAbb(heldOf(cost[0]))}` : 'x0';
    setPrice(this.ui.nodes.btn_equipsz, shown && { of: shown[0], amount: cost?.[1] ?? 0, text });
  }

  private raise({ slot, level }: WornPiece): void {
    const { _wjID: id } = this.ui;
    const step = equipStep(tables, level);
    const isBreak = step.kind === 'break';
    if (step.kind === 'top') return vv.configMgr.addTips('装备已满级');
    if (!Tool.isEnough(step.cost)) return vv.configMgr.addTips('升级材料不足');
    // Comes after the check of the materials, so a player who lacks both is told of the materials
    // first. `step` cannot show the lock, as it was found without the general's level.
    if (stepOf(id, level).kind === 'locked') {
      return vv.configMgr.addTips(isBreak ? '武将装备等级不能超过武将等级' : '请提升武将等级');
    }
    raisePiece(
      id,
      slot,
      this._equipYjLv,
      this.ui.whileOpen(() => this.showEquipLvup(isBreak ? 2 : 1, slot)),
    );
  }

  /** Raises all pieces as far as the player can pay. The banner tells of the first one that rose. */
  private raiseAll(): void {
    const { ui } = this;
    // Has to be taken before the request, to compare with the levels after it. The comparison
    // finds a piece by its slot, so the list must be in the order of the slots.
    const before = piecesOf(ui._wjID);
    const rose = ({ slot, level }: WornPiece) => level > before[slot].level;
    raiseAllPieces(
      ui._wjID,
      ui.whileOpen(() => this.showEquipLvup(1, piecesOf(ui._wjID).find(rose)?.slot ?? 0)),
      () => vv.configMgr.addTips('升级材料不足'),
    );
  }

  private showEquipLvup(kind: 1 | 2, slot: number): void {
    vv.gameMgr.playEffect(g_audios.datie);
    // The banner counts slots from 1, so slot 0 is passed as 1. Without a banner the sound and the
    // cheer still come.
    this.ui.banner?.showEquip(kind, this.ui.record.equipList, slot + 1);
    this.ui.cheer();
  }

  /**
   * The piece is the one read at the tap, so `forgingDeltas` starts from its state before the
   * forging.
   */
  private forge(piece: WornPiece): void {
    const { ui } = this;
    const cost = forgeCost(piece);
    if (!cost) return vv.configMgr.addTips('神铸已满级');
    if (!Tool.isEnough(cost)) return vv.configMgr.addTips('神铸材料不足');
    forgePiece(
      ui._wjID,
      piece.slot,
      ui.whileOpen(() => UI_UpdateSuccess.show({ type: 8, deltaArr: forgingDeltas(piece) })),
    );
  }
}

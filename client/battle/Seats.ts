import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_skinAtlas } from '#core/resPath';
import type { Node } from '#engine';
import type { CurSZData } from '#protocol/messages/generals/roster';
import { connection } from '#net/connection';
import { request } from '#net/request';
import { rearmFences } from '../units/defenders/index.ts';
import type { Field } from '../units/field.ts';
import { aimHeight } from '../units/geometry.ts';
import type { Cell, General } from '../units/unit.ts';
import type { GameNodes } from './Game.prefab.tsx';
import type { Grid } from './grid/Grid.ts';

const MOST_GENERALS = 10;
/** Lies around the finger, so that a drop meets a seat whether the finger is at its foot or where a head would be. */
const DRAGGED_BOX = { width: 100, height: 220 };

/** The generals on their seats, and the layer on which the player moves them. The server owns the seat list. */
export class Seats {
  /** The seated generals, in the order of their coming. */
  readonly generals: General[] = [];

  constructor(
    private readonly field: Field,
    private readonly grid: Grid,
    private readonly nodes: GameNodes,
  ) {}

  find(id: number): General | undefined {
    return this.generals.find((general) => general._ID === id);
  }

  /** Makes the field agree with the seat list: who is new comes, who is missing goes, the others take their places. */
  follow(): void {
    const list = g_DataMgr.pinfo.curSZArr;
    for (const general of this.generals.filter(({ _ID }) => !list.some(({ id }) => id === _ID))) {
      this.generals.splice(this.generals.indexOf(general), 1);
      general.node.destroy();
    }
    for (const seat of this.grid.seats) seat.showSZWJ(undefined);
    for (const entry of list) this.seat(entry);
    rearmFences(this.field);
    controllers.g_UIControl?.updataRed();
  }

  private seat({ id, posx, posy }: CurSZData): void {
    const seat = this.grid.seats.find(({ _row, _col }) => _row === posx && _col === posy);
    const general = seat && (this.find(id) ?? this.createGenneral(id, seat));
    if (!general) return;
    general._roadTarget = seat;
    if (!general._isTouched) general.node.position = seat.node.position;
    seat.showSZWJ(general);
  }

  private createGenneral(id: number, seat: Cell): General | undefined {
    const general = this.generals.length < MOST_GENERALS
      ? this.field.make.general(this.field, id, seat)
      : undefined;
    if (general) this.generals.push(general);
    return general;
  }

  showRange(id: number): void {
    this.grid.seats.find((seat) => seat._wjObj?._ID === id)?.showSelectAni();
  }

  /** Asks the server for the seat. The general stays where it was dropped until that has answered, or cannot. */
  drop(general: General, seat: Cell): boolean {
    if (!connection.loadOpen) return false;
    request('GeneralIntoBattle', { id: general._ID, posx: seat._row, posy: seat._col }, () => {
      controllers.g_gameContol?.setWjPos(general._ID);
    }, () => controllers.g_gameContol?.setWjPos());
    return true;
  }

  /** Opens or closes the layer on which the generals stand alone, over the darkened field. */
  showSwapLayer(on: boolean): void {
    const { changeNode, shade, behindNode, monsterNode, gameNode, groundNode, numberNode, zt, uiControl } =
      this.nodes;
    changeNode.active = monsterNode.active = true;
    for (const general of this.generals) {
      general.showOnSwapLayer(on);
      general.node.parent = on ? changeNode : monsterNode;
    }
    changeNode.active = shade.active = on;
    behindNode.active =
      monsterNode.active =
      numberNode.active =
      uiControl.active =
        !on;
    // These layers only turn invisible: shots must go on running, to see the pause and take themselves away.
    gameNode.opacity = groundNode.opacity = zt.opacity = on ? 0 : 255;
    this.showDropTarget(undefined, 0);
  }

  dropTarget({ node }: General): Cell | General | undefined {
    const isUnder = ({ x, y }: Node, up = 0) =>
      Math.abs(x - node.x) <= DRAGGED_BOX.width / 2 && Math.abs(y + up - node.y) <= DRAGGED_BOX.height / 2;
    return this.grid.seats.find((seat) => !seat._wjObj && isUnder(seat.node))
      ?? this.generals.find((other) => !other._isTouched && isUnder(other.node, aimHeight));
  }

  /** The banner says what a drop would do. */
  showDropTarget(target: Cell | General | undefined, draggedId: number): void {
    const { title, hw, licon, ricon, jiant, jiant1 } = this.nodes;
    title.active = !target;
    hw.active = !!target;
    if (!target) return;
    licon.setSpriteFrame(g_skinAtlas.hIcon, `head_${draggedId}`);
    jiant.active = target.side === 'cell';
    jiant1.active = !jiant.active;
    if (target.side === 'cell') ricon.setSpriteFrame(g_skinAtlas.pzk, 'r0');
    else ricon.setSpriteFrame(g_skinAtlas.hIcon, `head_${target._ID}`);
  }
}

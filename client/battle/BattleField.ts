import { GameMode, modeFeatures } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { G_onSendMessage } from '#net/G_onSendMessage';
import { connection } from '#net/connection';
import { rearmFences } from '../units/defenders/index.ts';
import type { Field } from '../units/field.ts';
import { hero } from '../units/lord/hero.ts';
import { type HarmSource, NumberKind } from '../units/records.ts';
import type { Cell, Enemy, General } from '../units/unit.ts';
import type { GameNodes } from './Game.prefab.tsx';
import { Grid } from './grid/Grid.ts';
import { Ground } from './Ground.ts';
import { armourConstant } from './rules/damage.ts';
import { Seats } from './Seats.ts';

/** The shadow lord's double: what it takes does not count as damage to the world boss. */
const DECOY = 498;
const AURA_GIVER = 46;

/** The real battle's field, with the lord, the player's seats and the tallies. How battles begin and end is in `game`. */
export abstract class BattleField extends Ground implements Field {
  readonly grid: Grid;
  readonly seats: Seats;
  readonly _zgHero: hero;

  /** Enemies killed since the idle battle. */
  g_skillNum = 0;

  constructor(node: Node, readonly nodes: GameNodes) {
    super(node, nodes);
    this.grid = new Grid(this, nodes.roadNode);
    this.seats = new Seats(this, this.grid, nodes);
    this._zgHero = new hero(this, nodes.zt, () => this.lordFell());
  }

  protected abstract lordFell(): void;

  get mode(): number {
    return vv.gameMgr.gameModel;
  }

  /** Clears away the earlier battle and lays the terrain anew. */
  protected prepareField(terrain: number, fenceHealth?: number): void {
    this.clearAllMonster();
    this.grid.lay(terrain, fenceHealth);
    rearmFences(this);
    this.armourConstant = armourConstant(this.mode, g_DataMgr.pinfo.gkNum, Object.values(G.gc.formula));
  }

  clearAllMonster(): void {
    for (const general of this._szwjArr) general._target = undefined;
    for (const enemy of this._monsterArr.splice(0)) enemy.node.destroy();
    this.groundNode.destroyAllChildren();
    this.gameNode.destroyAllChildren();
    this._fireNode = undefined;
  }

  // ---- Bookkeeping

  countKill(enemy: Enemy): void {
    if (this.mode !== GameMode.idle) this.g_skillNum++;
    if (this.mode === GameMode.war) modeFeatures.war?.killMonster(enemy._curHero.kind);
    const boss = this.sharedBoss;
    if (boss && boss.kind !== 'world' && enemy._bossCSHp > 0) boss.attBossNum = boss.bossHp;
  }

  harmUpdate(value: number, kind: NumberKind, enemyId: number, source?: HarmSource): void {
    if (kind === NumberKind.heal) return;
    if (this.sharedBoss?.kind === 'world' && enemyId !== DECOY) this.sharedBoss.attBossNum += value;
    if (value <= connection.DamageMax || this.mode === GameMode.idle) return;
    connection.DamageMax = value;
    if (source) G_onSendMessage.HarmUpdate(source.harmType, source.harmIndex, value);
  }

  showBossHealth(enemy: Enemy): void {
    controllers.g_UIControl?.updataBossHp(enemy._curHP, enemy._bossCSHp);
  }

  // ---- Seats

  get _szwjArr(): readonly General[] {
    return this.seats.generals;
  }

  get swapLayerOpen(): boolean {
    return this.nodes.changeNode.active;
  }

  /** Brings every general to where the seat list has it, and shows the range of the one named. */
  setWjPos(id = 0): void {
    this.seats.follow();
    this.updataWJJban();
    this.seats.showRange(id);
  }

  /** Renews a seated general's stats from his record; those of all without an id, or for the giver of the aura. */
  updateSZwj(id?: number): void {
    if (!id || id === AURA_GIVER) this.updataWJJban();
    else this.seats.find(id)?.updateSX();
    if (id) this.seats.find(id)?.setWjSkin();
  }

  updataWJJban(): void {
    for (const general of this._szwjArr) general.updateSX();
  }

  setSjSkill(): void {
    for (const general of this._szwjArr) general.setAuraBuff();
  }

  setChangeNode(on: boolean): void {
    this.setPause(on);
    this.seats.showSwapLayer(on);
  }

  checkTDcollior(dragged: General): Cell | General | undefined {
    return this.seats.dropTarget(dragged);
  }

  updateTDchange(target: Cell | General | undefined, id: number): void {
    this.seats.showDropTarget(target, id);
  }

  dropGeneral(general: General, seat: Cell): boolean {
    return this.seats.drop(general, seat);
  }
}

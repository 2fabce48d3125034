import { GameMode, modeFeatures, type SharedBoss } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { G_onSendMessage } from '#net/G_onSendMessage';
import { line } from '#net/line';
import { defenderMakers, rearmFences } from '../units/defenders/index.ts';
import { enemyMakers } from '../units/enemies/index.ts';
import type { AreaHitOptions, Field } from '../units/field.ts';
import { hero } from '../units/lord/hero.ts';
import {
  type AttackStats,
  type DefenceStats,
  type HarmSource,
  type HitResult,
  NumberKind,
  type StrikingSkill,
} from '../units/records.ts';
import type { Attacker, Cell, Enemy, General } from '../units/unit.ts';
import type { GameNodes } from './Game.prefab.tsx';
import { Grid } from './grid/Grid.ts';
import { buffUnits, findMinlen, hitEnemies, hitGenerals, splash } from './rules/areas.ts';
import { armourConstant, getAttackNum } from './rules/damage.ts';
import { Seats } from './Seats.ts';

/** The shadow lord's double: what it takes does not count as damage to the world boss. */
const DECOY = 498;
const AURA_GIVER = 46;
/** Units take their drawing order below this, so that shots and effects lie above all of them. */
const UNITS_BELOW = -1000;

/** The field and what stands on it: all that units ask of the controller. How battles begin and end is in `game`. */
export abstract class BattleField implements Field {
  readonly groundNode: Node;
  readonly monsterNode: Node;
  readonly gameNode: Node;
  readonly numberNode: Node;
  readonly make = { ...enemyMakers, ...defenderMakers };
  readonly grid: Grid;
  readonly seats: Seats;
  readonly _zgHero: hero;
  readonly _monsterArr: Enemy[] = [];
  readonly findMinlen = findMinlen;

  progress = 0;
  sharedBoss: SharedBoss | undefined = undefined;
  _isOver = false;
  _isGamePause = true;
  speedRate = 1;
  _fpsNot = false;
  _fireNode: Node | undefined = undefined;
  moveGenneral = false;
  /** Enemies killed since the idle battle. */
  g_skillNum = 0;
  private armourConstant = 0;

  constructor(readonly node: Node, readonly nodes: GameNodes) {
    this.groundNode = nodes.groundNode;
    this.monsterNode = nodes.monsterNode;
    this.gameNode = nodes.gameNode;
    this.numberNode = nodes.numberNode;
    this.grid = new Grid(this, nodes.roadNode);
    this.seats = new Seats(this, this.grid, nodes);
    this._zgHero = new hero(this, nodes.zt, () => this.lordFell());
  }

  protected abstract lordFell(): void;
  /** An enemy has left the field. */
  protected abstract checkField(): void;

  get mode(): number {
    return vv.gameMgr.gameModel;
  }

  get running(): boolean {
    return !this._isOver && !this._isGamePause;
  }

  get showsNumbers(): boolean {
    return PDA.genneralSkill.piaozi;
  }

  setPause(on: boolean): void {
    this._isGamePause = on;
  }

  /** Nothing of an earlier battle stays, and the terrain lies whole. */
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

  /** Who stands lower is drawn on top. The engine sorts when it draws. */
  protected G_refreshZindex(): void {
    for (const { node } of this._monsterArr) node.zIndex = UNITS_BELOW - Math.round(node.y);
    for (const { node } of this._szwjArr) node.zIndex = UNITS_BELOW - Math.round(node.y);
  }

  // ---- The grid

  get _roadObjArr(): readonly (readonly Cell[])[] {
    return this.grid.cells;
  }

  get _ztArr(): readonly Cell[] {
    return this.grid.seats;
  }

  get _lzArr(): readonly Cell[] {
    return this.grid.fences;
  }

  findBossPath(row: number, col: number): Cell[] {
    return this.grid.findBossPath({ row, col });
  }

  findZL(row: number, col: number): Cell[] | undefined {
    return this.grid.findZL({ row, col });
  }

  findByzl(row: number, col: number): Cell[] {
    return this.grid.findByzl({ row, col });
  }

  // ---- Hits

  getAttackNum(
    attacker: AttackStats,
    defender: DefenceStats,
    skill: StrikingSkill,
    followUp: boolean,
  ): HitResult {
    return getAttackNum(attacker, defender, skill, followUp, this.armourConstant);
  }

  checkAttack(attacker: Attacker, skillId: number, options?: AreaHitOptions): void {
    hitEnemies(this._monsterArr, attacker, skillId, options);
  }

  checkAttackGenerals(caster: Enemy, skillId: number): void {
    hitGenerals(this._szwjArr, caster, skillId);
  }

  checkAddBuff(caster: General | Enemy, skillId: number, side: 'general' | 'enemy'): void {
    buffUnits(side === 'general' ? this._szwjArr : this._monsterArr, caster, skillId);
  }

  checkJians(struck: Enemy, skillId: number, damage: number): void {
    splash(this._monsterArr, struck, skillId, damage);
  }

  // ---- Bookkeeping

  countKill(enemy: Enemy): void {
    if (this.mode !== GameMode.idle) this.g_skillNum++;
    if (this.mode === GameMode.war) modeFeatures.war?.killMonster(enemy._curHero.kind);
  }

  checkMonster(enemy: Enemy): void {
    const index = this._monsterArr.indexOf(enemy);
    enemy.node.destroy();
    if (index < 0) return;
    this._monsterArr.splice(index, 1);
    this.checkField();
  }

  harmUpdate(value: number, kind: NumberKind, enemyId: number, source?: HarmSource): void {
    if (kind === NumberKind.heal) return;
    if (this.sharedBoss?.kind === 'world' && enemyId !== DECOY) this.sharedBoss.attBossNum += value;
    if (value <= line.DamageMax || this.mode === GameMode.idle) return;
    line.DamageMax = value;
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

  /** After a change of one general's record. Without an id, and for the one whose aura lifts others: of all. */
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

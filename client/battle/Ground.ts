import type { SharedBoss } from '#core/battleModes';
import { PDA } from '#core/PDA';
import type { Node } from '#engine';
import { defenderMakers } from '../units/defenders/index.ts';
import { showWave } from '../units/effects/index.ts';
import { enemyMakers } from '../units/enemies/index.ts';
import type { AreaHitOptions } from '../units/field.ts';
import type { AttackStats, DefenceStats, HitResult, StrikingSkill } from '../units/records.ts';
import { skillRules } from '../units/registry.ts';
import type { Attacker, Cell, Enemy, General } from '../units/unit.ts';
import type { Grid } from './grid/Grid.ts';
import { buffUnits, findMinlen, hitEnemies, hitGenerals, splash } from './rules/areas.ts';
import { getAttackNum } from './rules/damage.ts';

/** Units take their drawing order below this, so that the effects in their layer lie above all of them. */
const UNITS_BELOW = -1000;

export type Layers = Record<'groundNode' | 'monsterNode' | 'gameNode' | 'numberNode', Node>;

/** What the battle and the practice field have in common: the layers, the grid, the enemies, and how hits land. */
export abstract class Ground {
  readonly groundNode: Node;
  readonly monsterNode: Node;
  readonly gameNode: Node;
  readonly numberNode: Node;
  readonly make = { ...enemyMakers, ...defenderMakers };
  abstract readonly grid: Grid;
  abstract readonly _szwjArr: readonly General[];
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
  protected armourConstant = 0;

  constructor(readonly node: Node, layers: Layers) {
    this.groundNode = layers.groundNode;
    this.monsterNode = layers.monsterNode;
    this.gameNode = layers.gameNode;
    this.numberNode = layers.numberNode;
  }

  /** Runs when an enemy has left the field. The battle sees here whether it is won. */
  protected checkField(): void {}

  get running(): boolean {
    return !this._isOver && !this._isGamePause;
  }

  get showsNumbers(): boolean {
    return PDA.genneralSkill.piaozi;
  }

  setPause(on: boolean): void {
    this._isGamePause = on;
  }

  checkMonster(enemy: Enemy): void {
    const index = this._monsterArr.indexOf(enemy);
    enemy.node.destroy();
    if (index < 0) return;
    this._monsterArr.splice(index, 1);
    this.checkField();
  }

  /**
   * Orders the units so that lower ones are drawn on top, but no general hides a chicken. The engine sorts when the
   * layer's children are next asked for.
   */
  protected G_refreshZindex(): void {
    for (const { node, depth } of this._monsterArr) node.zIndex = UNITS_BELOW - Math.round(depth);
    for (const general of this._szwjArr) {
      general.node.zIndex = UNITS_BELOW - Math.round(general.node.y);
      general.shineThrough(this._monsterArr);
    }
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
    const reach = hitEnemies(this._monsterArr, attacker, skillId, options);
    const hue = skillRules.of(skillId).area?.wave;
    if (hue) showWave(this.groundNode, options?.centre ?? attacker.node, reach, hue);
  }

  checkAttackGenerals(caster: Enemy, skillId: number): void {
    hitGenerals(this._szwjArr, caster, skillId);
  }

  checkAddBuff(caster: General | Enemy, skillId: number, side: 'general' | 'enemy'): void {
    buffUnits(side === 'general' ? this._szwjArr : this._monsterArr, caster, skillId);
  }

  checkJians(struck: Enemy, skillId: number, damage: number, by?: General): void {
    splash(this._monsterArr, struck, skillId, damage, by);
  }
}

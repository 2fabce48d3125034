/** An enemy's way down the field, cell by cell. It is never snapped to a cell: what it overshoots stays. */
import { chance } from '#engine';
import type { Field } from '../field.ts';
import { laneEnd, laneStarts } from '../geometry.ts';
import { type Cell, CellCode } from '../unit.ts';
import type { EnemyUnit } from './EnemyUnit.ts';
import { makeRoom, STEPS_A_LOOK } from './makeRoom.ts';

/** How an enemy comes down the field: the values of its row's `attackType`. */
const Movement = { lane: 0, breaksFences: 1, crossesFences: 2, boss: 3 } as const;

const BOSS_COLUMN = 5;
const BOSS_PAUSE_SECONDS = 1;
/** A fence breaker stops where it steps into the fence's cell. */
const HALF_A_CELL = 58;

/** The path that an enemy starts on; too short to walk when there is no way. */
export function firstPath(
  field: Field,
  movement: number,
  lanePath: readonly Cell[],
  lane: number,
): readonly Cell[] {
  const start = laneStarts[lane === 1 ? 1 : 0];
  if (movement === Movement.breaksFences) return field.findZL(0, start) ?? [];
  if (movement === Movement.crossesFences) return field.findByzl(0, start);
  if (movement === Movement.boss)
    return [field._roadObjArr[0][BOSS_COLUMN], field._roadObjArr[1][BOSS_COLUMN]];
  return lanePath;
}

export class Walker {
  /** Pixels a step, before buffs and the battle's speed. */
  _speed: number;
  _roadArr: readonly Cell[] = [];
  /** The place in the path of the cell last reached. */
  _roadIndex = 0;
  _target: Cell | undefined = undefined;
  /** The cell that a fence breaker is bound for. */
  _targetObj: Cell | undefined = undefined;
  _isMove = false;
  /** The enemy walks backwards. */
  _isCF = false;
  /** The name of the clip that the enemy walks with. */
  gait = 'run';
  /** How far beyond a cell the enemy goes before it turns, so that a crowd does not walk in single file. */
  private readonly beyond = { right: 0, left: 0, up: 0, down: 0 };
  private setOut = false;
  private steps = 0;

  constructor(private readonly unit: EnemyUnit) {
    this._speed = unit._heroSxData.movespeed / 100;
  }

  get cell(): Cell {
    return this._roadArr[this._roadIndex];
  }

  follow(path: readonly Cell[], index = 0): void {
    this._roadArr = path;
    if (this.unit._curHero.attackType === Movement.breaksFences) this._targetObj = path.at(-1);
    this.standOn(index);
  }

  standOn(index: number): void {
    this._roadIndex = index;
    this._target = this._roadArr[index + 1];
    this.unit.node.setPosition(this.cell.node.x, this.cell.node.y);
  }

  /** Draws by lot how far this enemy departs from the path. */
  scatter(lane: number): void {
    const { beyond, unit } = this;
    beyond.right = chance.int(0, 10);
    beyond.left = chance.int(-10, 0);
    beyond.up = chance.int(0, 5);
    beyond.down = chance.int(-50, 0);
    if (unit._curHero.attackType !== Movement.boss) unit.node.x += chance.int(0, 1) * (lane === 0 ? 30 : -30);
  }

  turnBack(backwards: boolean): void {
    this._isCF = backwards;
    this._target = this._roadArr[this._roadIndex + (backwards ? -1 : 1)];
  }

  /** Walks for one step, and casts a skill if one is ready. */
  setMove(): void {
    const { unit, _target: target } = this;
    if (!this._isMove || !target || unit.caster._isAttack) return;
    const { speedRate } = unit.field;
    unit.figure.setChangeAnimate(this.gait, true);
    unit.figure.puppet.timeScale = speedRate;
    const stride = Math.max(0, this._speed + unit.buffs.moveSpeed) * speedRate;
    if (this.stepTowards(target, stride)) this.checkChangeTarget();
    if (!unit.onField) return;
    if (++this.steps % STEPS_A_LOOK === 0) makeRoom(unit, target.node.x === this.cell.node.x ? 'x' : 'y');
    if (this.isAtFence()) this._isMove = false;
    unit.caster.checkSkill();
  }

  /** A fence breaker that stands beats its fence, and walks on when that is down. */
  checkAttack(): void {
    const { unit, _targetObj: fence } = this;
    if (this._isCF) this._isMove = true;
    if (this._isMove || !fence || !unit.onField) return;
    if (fence._roadType === CellCode.fence) {
      unit.figure.face(fence.node.x > unit.node.x);
      if (!unit.caster._isAttack) unit.figure.setChangeAnimate('idle', true);
      return unit.caster.setAttack(0);
    }
    const onward = unit.field.findZL(fence._row + 1, fence._col)
      ?? unit.field.findBossPath(fence._row + 1, fence._col);
    this._roadArr = [...this._roadArr, ...onward];
    this._targetObj = onward.at(-1);
    this._target = this._roadArr[this._roadIndex + 1];
    this._isMove = true;
  }

  /** Moves the enemy by one stride; true when it has reached the target. */
  private stepTowards(target: Cell, stride: number): boolean {
    const { node, figure } = this.unit;
    const from = this.cell.node;
    const to = target.node;
    if (to.x === from.x) {
      figure.face(target._col === 0);
      return to.y >= from.y
        ? (node.y += stride) >= to.y + this.beyond.up
        : (node.y -= stride) <= to.y + this.beyond.down;
    }
    if (to.y !== from.y) return false;
    figure.face(to.x > from.x);
    return to.x > from.x
      ? (node.x += stride) >= to.x + this.beyond.right
      : (node.x -= stride) <= to.x + this.beyond.left;
  }

  private isAtFence(): boolean {
    const fence = this._target;
    return fence !== undefined && fence === this._targetObj && fence._roadType === CellCode.fence
      && this.unit.node.y <= fence.node.y + HALF_A_CELL;
  }

  private checkChangeTarget(): void {
    this._roadIndex = Math.max(0, this._roadIndex + (this._isCF ? -1 : 1));
    if (this._roadIndex === this._roadArr.length - 1) return this.reachLastCell();
    this.turnBack(this._isCF && this._roadIndex > 0);
    if (this.setOut || this._roadIndex === 0) return;
    this.setOut = true;
    this.unit.scheduleOnce(() => this.unit.caster._isCanSkill = true, 0.1);
  }

  private reachLastCell(): void {
    const { unit, cell } = this;
    if (cell._row >= laneEnd.row && cell._col === laneEnd.column) return unit.reachLord();
    this._target = undefined;
    this._isMove = false;
    if (unit._curHero.attackType === Movement.boss) this.pauseAtGate();
  }

  /** A boss shows itself for a moment, and then takes the shortest way, which begins straight down. */
  private pauseAtGate(): void {
    const { unit, cell } = this;
    unit.figure.setChangeAnimate('idle', true);
    const way = unit.field.findBossPath(cell._row, cell._col);
    if (way.length < 2) return;
    this._target = way[1] = unit.field._roadObjArr[cell._row + 1][cell._col];
    this._roadArr = way;
    this._roadIndex = 0;
    unit.scheduleOnce(() => this._isMove = unit.caster._isCanSkill = true, BOSS_PAUSE_SECONDS);
  }
}

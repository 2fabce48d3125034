/** The battle controller as the units see it. Every unit is handed its field when it is made. */
import type { SharedBoss } from '#core/battleModes';
import type { Node } from '#engine';
import type {
  AttackStats,
  DefenceStats,
  HarmSource,
  HitResult,
  NumberKind,
  StrikingSkill,
} from './records.ts';
import type { Attacker, Blade, Cell, Enemy, General, Lord, Target } from './unit.ts';

/** What the enemies' side makes for the others. A new enemy is in its layer already; the caller lists it. */
export interface EnemyMakers {
  /** Makes an enemy. Logs and returns nothing when the id has no row, figure or path. */
  enemy(field: Field, id: number, level: number, path: readonly Cell[], lane: number): Enemy | undefined;
}

/** What the defenders' side makes for the others. */
export interface DefenderMakers {
  /** Makes a general on its seat, in `monsterNode`. Returns nothing when the id has no row. */
  general(field: Field, id: number, seat: Cell): General | undefined;
  /** Fires an enemy's shot, which flies by the skill's `shot` rules. */
  enemyShot(shooter: Enemy, skillId: number, target: Target): void;
  /** Hangs one blade of an armed fence into `holder`. `direction` is 1, or -1 for the mirrored one. */
  blade(holder: Node, general: General, direction: number): Blade;
}

export interface AreaHitOptions {
  groupStun?: boolean;
  /** Each enemy first takes the skill's extra buffs. */
  extras?: boolean;
  /** The reach is measured from this node instead of from the attacker. */
  centre?: Node;
}

export interface Field {
  readonly node: Node;
  /** Layer of what lies on the ground, beneath the units. */
  readonly groundNode: Node;
  /** Layer of enemies and generals, sorted by depth, and of effects at their places, above them. */
  readonly monsterNode: Node;
  /** Layer of shots and of whatever a skill sets up, above the units. */
  readonly gameNode: Node;
  /** Layer of the floating numbers, above all else on the field. */
  readonly numberNode: Node;
  /** The player has not switched the floating numbers off. */
  readonly showsNumbers: boolean;
  readonly make: EnemyMakers & DefenderMakers;

  /** A `GameMode`. */
  readonly mode: number;
  /** How far the player has come in this mode: picks the enemies' difficulty add-ons. */
  readonly progress: number;
  /** In the invasions and against the alliance's boss: the boss whose health the server keeps. */
  readonly sharedBoss: SharedBoss | undefined;
  readonly _isOver: boolean;
  readonly _isGamePause: boolean;
  /** The battle is neither over nor paused. */
  readonly running: boolean;
  /** The battle's speed: 1, 1.5, 2 or 2.5. */
  readonly speedRate: number;
  /** The last frame was very slow. */
  readonly _fpsNot: boolean;

  /** The enemies in the order of their coming, the dying included. Summons and clones are pushed onto the list. */
  readonly _monsterArr: Enemy[];
  /** The seated generals. */
  readonly _szwjArr: readonly General[];
  readonly _zgHero: Lord;
  /** The mark that was last put up on an enemy. That of the generals' common target takes its place. */
  _fireNode: Node | undefined;

  /** Cells by row and column. */
  readonly _roadObjArr: readonly (readonly Cell[])[];
  /** The seats. */
  readonly _ztArr: readonly Cell[];
  /** The fences of this terrain, broken ones too. */
  readonly _lzArr: readonly Cell[];
  /** The shortest way from a cell to the lanes' end; empty when there is none. */
  findBossPath(row: number, column: number): Cell[];
  /** A fence breaker's way to its next fence, or to the lanes' end. */
  findZL(row: number, column: number): Cell[] | undefined;
  /** A way through a fence of every fence row to the lanes' end. */
  findByzl(row: number, column: number): Cell[];

  /** The damage formula, with the armour constant of the running mode. */
  getAttackNum(
    attacker: AttackStats,
    defender: DefenceStats,
    skill: StrikingSkill,
    followUp: boolean,
  ): HitResult;
  /** Hits every enemy in the skill's reach, by its `area` rules. */
  checkAttack(attacker: Attacker, skillId: number, options?: AreaHitOptions): void;
  /** Hits every general in the skill's reach, by its `area` rules. */
  checkAttackGenerals(caster: Enemy, skillId: number): void;
  /** Gives the skill's buffs to every unit of that side in its reach. */
  checkAddBuff(caster: General | Enemy, skillId: number, side: 'general' | 'enemy'): void;
  /** Deals splash damage around the struck enemy, for skills whose `area` rules have it. */
  checkJians(struck: Enemy, skillId: number, damage: number, by?: General): void;
  /** The nearest of the list, leaving out the dead and the broken; of two equally near, the earlier. */
  findMinlen<T extends Target>(list: readonly T[], from: Node): T | undefined;

  /** Counts an enemy whose death has played to its end. `checkMonster` follows. */
  countKill(enemy: Enemy): void;
  /** Takes an enemy off the list that has left the field (`onField` is false). The last one's end ends the battle. */
  checkMonster(enemy: Enemy): void;
  /** Books a number, shown or not: the highest hit with its report, and the damage to the world boss. */
  harmUpdate(value: number, kind: NumberKind, enemyId: number, source?: HarmSource): void;
  /** Draws the main screen's boss bar. */
  showBossHealth(enemy: Enemy): void;

  /** True while a general is pressed. Meanwhile no other can be. */
  moveGenneral: boolean;
  readonly swapLayerOpen: boolean;
  /** Opens or closes the swap layer, on which a general is dragged to another seat. The battle pauses meanwhile. */
  setChangeNode(on: boolean): void;
  /** The free seat or other general under a dragged general. */
  checkTDcollior(dragged: General): Cell | General | undefined;
  /** Shows in the swap layer's banner what dropping the general `id` on the target would do. */
  updateTDchange(target: Cell | General | undefined, id: number): void;
  /** Asks the server to move or swap the general; its reply re-seats everyone. False while the line is down. */
  dropGeneral(general: General, seat: Cell): boolean;
  /** Every general shows anew whether an aura reaches it. */
  setSjSkill(): void;
  setPause(on: boolean): void;
}

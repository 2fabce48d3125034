/** A battle without waves, for tests and pictures of single enemies. */
import { Genneral } from '#client/units/defenders/genneral';
import { EnemyUnit } from '#client/units/enemies/EnemyUnit';
import { type AttackStats, HitFlag } from '#client/units/records';
import type { Attacker, Enemy } from '#client/units/unit';
import { GameMode, type SharedBoss } from '#core/battleModes';
import { G } from '#core/G';
import { vv } from '#core/vv';
import { assets, Node } from '#engine';
import { rolePath } from '#rules/roles';
import { Battle, battle, type BattleOptions } from './battle.ts';

/** Nine generals whose hits stun and slow nobody. */
export const bystanders = { 0: 1, 1: 2, 2: 14, 3: 12, 4: 15, 5: 21, 6: 43, 7: 41, 8: 45 };

/** The id of a skill whose hit does the whole attack as damage, and nothing else. */
const PLAIN_BLOW = 1001;

/** Someone who strikes with exactly this attack, and never critically. */
export const striker = (attack: number, more?: Partial<AttackStats>): Attacker => ({
  node: new Node(),
  general: undefined,
  _heroSxData: { attack, crit: 0, critdmg: 150, _buffArr: [], _sLevel: 0, ...more },
});

/** Returns the health that the hit cost. */
export function strike(
  enemy: Enemy,
  attack: number,
  more?: Partial<AttackStats>,
  flag: HitFlag = HitFlag.plain,
) {
  const before = enemy._curHP;
  enemy.byAttack(striker(attack, more), PLAIN_BLOW, flag);
  return before - enemy._curHP;
}

export class Arena extends Battle {
  get units(): EnemyUnit[] {
    return this.enemies.filter((enemy) => enemy instanceof EnemyUnit);
  }

  get generals(): Genneral[] {
    return this.field._szwjArr.filter((general) => general instanceof Genneral);
  }

  /** Spawns an enemy, with its figure loaded first so that it walks at once. */
  override spawn(id: number, level?: number, lane?: number): EnemyUnit {
    let loaded = false;
    assets.load('puppet', 'roleBundle', rolePath(G.gc.monster[id].skin), () => loaded = true);
    this.player.until(() => loaded);
    return super.spawn(id, level, lane).node.require(EnemyUnit);
  }

  /** Spawns an enemy that stands still between the first two rows of seats, and casts only what it is told to. */
  place(id: number, level = 1, column = 2): EnemyUnit {
    const unit = this.spawn(id, level);
    unit.walker.follow(this.field._roadObjArr[4].slice(column));
    unit.walker._isMove = false;
    unit.caster._skillCd = true;
    return unit;
  }

  /** From now on enemies come as in an invasion. */
  invade(boss: Partial<SharedBoss> = {}): SharedBoss {
    vv.gameMgr.setGameModel(GameMode.invasion);
    return this.field.sharedBoss = { kind: 'daily', bossHp: 8e8, bossMaxHp: 1e9, attBossNum: 0, ...boss };
  }
}

/** A battle for tests of single units. Its only spawn is never due, so it is never won. */
export const arena = (options?: BattleOptions) =>
  new Arena(battle({ wave: [[1, 1, 9999, 0]], ...options }).player);

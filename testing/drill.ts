/** Generals against chickens that stand still and don't fall, with a log of every hit. */
import { Genneral } from '#client/units/defenders/genneral';
import type { Enemy } from '#client/units/unit';
import { type Battle, battle, type BattleOptions, nextBattle } from './battle.ts';
import type { Player } from './Player.ts';

export interface LoggedHit {
  skill: number;
  /** The dummy that was hit, by its place in the list. */
  on: number;
  at: number;
}

export interface DrillOptions extends BattleOptions {
  /** Where the dummies stand, measured from the middle seat. */
  dummies?: [x: number, y: number][];
  /** A client that runs already: quicker than a new one. */
  player?: Player;
}

const STURDY = 10_000_000;
const NEVER = 100_000;

export class Drill {
  readonly hits: LoggedHit[] = [];
  readonly battle: Battle;
  readonly dummies: Enemy[];
  /** The general on the middle seat. */
  readonly general: Genneral;

  constructor({ dummies = [[0, -116]], player, ...options }: DrillOptions) {
    const calm: BattleOptions = { wave: [[1, 1, NEVER, 0]], ...options };
    this.battle = player ? nextBattle(player, calm) : battle(calm);
    this.general = this.seated(this.battle.field._ztArr[4]._wjObj?._ID ?? 0);
    this.dummies = dummies.map((place, index) => this.addDummy(place, index));
  }

  seated(id: number): Genneral {
    return this.battle.general(id).node.require(Genneral);
  }

  run(seconds: number): this {
    this.battle.run(seconds);
    return this;
  }

  /** Plays until the general begins its big skill, and forgets the hits before it. */
  untilBigSkill(): this {
    const casting = () => this.general.body.getCurrent()?.name === 'skill';
    this.battle.until(() => {
      if (!casting()) this.hits.length = 0;
      return casting();
    }, 90);
    if (!casting()) throw new Error('The big skill never came.');
    return this;
  }

  hitsOf(skill: number): LoggedHit[] {
    return this.hits.filter((hit) => hit.skill === skill);
  }

  get damage(): number {
    return this.dummies.reduce((sum, dummy) => sum + dummy._maxHP - dummy._curHP, 0);
  }

  private addDummy([x, y]: [number, number], on: number): Enemy {
    const dummy = this.battle.spawn(1, STURDY);
    const seat = this.general.node;
    dummy._heroSxData.armor = 0;
    dummy.hold('root', NEVER);
    dummy.node.setPosition(seat.x + x, seat.y + y);
    const byAttack = dummy.byAttack.bind(dummy);
    dummy.byAttack = (attacker, skill, ...rest) => {
      this.hits.push({ skill, on, at: this.battle.seconds });
      byAttack(attacker, skill, ...rest);
    };
    return dummy;
  }
}

/** One general on the middle seat; `seats` adds others. */
export const drill = (id: number, options: DrillOptions = {}) =>
  new Drill({ ...options, seats: { 4: id, ...options.seats } });

/** One lord during a fight: his health, his states, and what they make of his stats. */
import {
  type DuelPassive,
  duelPassives,
  type DuelState,
  type WeaponSkill,
  weaponSkills,
} from '#content/tables/lord/duelSkills';
import { mount } from '#content/tables/lord/mounts';
import { zgsuit } from '#content/tables/lord/suits';
import type { ZgBuff } from '#protocol/messages/combatLog';
import { buffKind, endedWhenNamed } from '#rules/duels';
import { type LordSheet, sumOfAttribute } from '#rules/lord/sheet';
import { suitSkillIds } from '#rules/lord/suits';
import type { Player } from '../players.ts';

/** Whoever can fight: a `Player`, or a lord who is none, such as a guard. */
export type Contender = Pick<Player, 'globalId' | 'name' | 'headIcon' | 'lord' | 'sheet' | 'lordPower'>;

type Buff = DuelState['buff'];

/**
 * The attributes beyond the lord's stats, by their numbers in the table `enumeration`: here those that are amounts, and
 * in `shareAttributes` those that are shares.
 */
const flatAttributes = { thorns: 9, skillGuard: 12, skillBonus: 13, plainGuard: 14 };
const shareAttributes = {
  drain: 8,
  accuracy: 10,
  dodge: 11,
  criticalGuard: 15,
  skillGuard: 20,
  plainGuard: 21,
  thorns: 22,
  skillBonus: 23,
  finalBonus: 26,
  criticalResistance: 27,
};

/** Which buffs raise a stat by their percent, and which lower it. */
const modifiers = {
  atk: { up: ['strengthened', 'openingStrength'], down: ['crushed', 'frostbitten', 'cowed'] },
  armor: { up: [], down: ['armourBroken', 'crushed', 'burning'] },
  aspd: { up: ['hastened', 'openingHaste'], down: ['chilled', 'frostbitten'] },
} satisfies Record<string, Record<'up' | 'down', Buff[]>>;

const shields: Buff[] = ['shielded', 'warded'];
const controls: Buff[] = ['stunned', 'frozen'];

interface State {
  turns: number;
  /** By how many percent the state changes a stat; of a shield, the health that it still absorbs. */
  strength: number;
}

export class Fighter {
  readonly id: number;
  readonly sheet: LordSheet;
  readonly fullHealth: number;
  readonly skill: WeaponSkill | undefined;
  /** The skills of his mount and his suits, each with the `uid` by which the log names it. */
  readonly passives: (DuelPassive & { uid: number })[];
  health: number;
  cooldown = 0;
  /** The part of the way to his next turn that is left, from 1 to 0. The faster he is, the sooner it is covered. */
  wait = 0;
  turnsTaken = 0;
  hasOpened = false;
  wasInDanger = false;
  kills = 0;
  private readonly states = new Map<Buff, State>();

  /** `team` is 1 or 2, `position` 1 to 6. */
  constructor(readonly contender: Contender, readonly team: number, readonly position: number) {
    const { look, weaponRank = 1 } = contender.lord;
    const mountSkill = mount.find(({ id }) => id === look.horseId)?.skillid ?? 0;
    this.id = contender.globalId;
    this.sheet = contender.sheet;
    this.health = this.fullHealth = Math.floor(this.sheet.hp);
    this.skill = weaponSkills[look.weaponryId + weaponRank - 1];
    this.passives = [mountSkill, ...suitSkillIds(zgsuit, look)].map((uid) => ({ uid, ...duelPassives[uid] }));
  }

  get isAlive(): boolean {
    return this.health > 0;
  }

  stat(name: keyof typeof modifiers): number {
    const sum = (buffs: Buff[]) =>
      buffs.reduce((total, buff) => total + (this.states.get(buff)?.strength ?? 0), 0);
    const { up, down } = modifiers[name];
    return this.sheet[name] * Math.max(0, 1 + (sum(up) - sum(down)) / 100);
  }

  flat(attribute: keyof typeof flatAttributes): number {
    return sumOfAttribute(this.contender.lord.bonuses, flatAttributes[attribute]);
  }

  /** One of his attributes that are shares, as a fraction. */
  share(attribute: keyof typeof shareAttributes): number {
    return sumOfAttribute(this.contender.lord.bonuses, shareAttributes[attribute]) / 10_000;
  }

  /** What all his passive skills together give of a trait, as a fraction. */
  passiveShare(trait: 'drain' | 'regain' | 'followUp' | 'dodge' | 'guard'): number {
    return this.passives.reduce((sum, passive) => sum + (passive[trait] ?? 0), 0) / 100;
  }

  has(buff: Buff): boolean {
    return this.states.has(buff);
  }

  /** Lays a state on him, which renews one that he has already. Returns false when he is immune to it. */
  gain({ buff, turns, percent = 0 }: DuelState): boolean {
    if (controls.includes(buff) && this.has('immune')) return false;
    const strength = shields.includes(buff) ? Math.ceil(this.fullHealth * percent / 100) : percent;
    this.states.set(buff, { turns, strength });
    return true;
  }

  /** Takes damage off his shields and his health, and returns what got through the shields. */
  suffer(damage: number): number {
    for (const shield of shields.flatMap((buff) => this.states.get(buff) ?? [])) {
      const absorbed = Math.min(shield.strength, damage);
      shield.strength -= absorbed;
      damage -= absorbed;
      if (shield.strength === 0) shield.turns = 0;
    }
    this.health = Math.max(0, this.health - damage);
    return damage;
  }

  /** Heals him, and returns the health that he really gained: a replay caps no heal. */
  heal(amount: number): number {
    const gained = Math.min(Math.round(amount), this.fullHealth - this.health);
    this.health += gained;
    return gained;
  }

  /**
   * Counts his states down, and reports them for the log. A replay takes a state off only at the end of its bearer's
   * turn.
   */
  endTurn(): ZgBuff[] {
    this.turnsTaken++;
    return [...this.states].flatMap(([buff, state]) => {
      state.turns = Math.max(0, state.turns - 1);
      if (state.turns === 0) this.states.delete(buff);
      else if (endedWhenNamed.includes(buffKind[buff])) return [];
      return { touchId: buffKind[buff], value: state.turns };
    });
  }
}

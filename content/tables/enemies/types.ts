/** Health at level 1, and what each further level adds. */
export type Bulk = readonly [base: number, perLevel: number];

/** One enemy. Ids below 100 are plain chickens, 100 to 499 mid bosses and summons, from 500 big bosses. */
export interface EnemyRow {
  id: number;
  /** The figure, by its id in the role catalogue. */
  skin: number;
  name: string;
  /** 1 plain, 2 elite or mid boss, 3 plain but booked as elite, 4 flyer, 5 drawn as a general. */
  kind: number;
  /** How the enemy moves: 0 along its lane, 1 breaks fences, 2 crosses fences, 3 the bosses' way. */
  attackType: number;
  /** How far the enemy's shots fly, in pixels. */
  range: number;
  /** Armour for each level. */
  armor: number;
  /** The speed, in hundredths of a pixel a frame. */
  movespeed: number;
  /** Attacks in a hundred seconds. */
  aspd: number;
  /** Damage to the lord at the lanes' end. */
  lordatk: number;
  /** Health that a fence loses to one blow. */
  roadatk: number;
  /** Damage reduction in percent. */
  ampA: number;
  /** 1 marks the bosses of the daily and the weekly invasion. */
  type?: number;
  /** The nation that hits an invasion boss harder. */
  zyys?: number;
  /** The job that hits an invasion boss harder; -1: big skills do. */
  ysBuff?: number;
  /** The plain attack, then its skills; -1 is an empty slot. */
  Skill: readonly number[];
  hp: Bulk;
  /** Skills whose buffs the enemy carries for life. */
  buffid?: readonly number[];
  /** Skills, of which the first is an aura that the enemy renews every second. */
  AuraSkill?: readonly number[];
}

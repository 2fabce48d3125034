/** Rows of the document "hero", and of the lists that other documents hold about generals. */

export type Nation = 1 | 2 | 3 | 4;
/** 1 warrior, 2 archer, 3 strategist. */
export type Job = 1 | 2 | 3;
export type Quality = 3 | 4 | 5 | 6 | 7;

/** An item and its count; empty where nothing is asked. */
export type Cost = [item: number, count: number] | [];
/** A stat that grows with a level. */
export type Growth = [base: number, perLevel: number];

export interface GeneralRow {
  id: number;
  name: string;
  quality: Quality;
  nation: Nation;
  job: Job;
  /** The id of the stat row of rank 0; rank n has the id `jsArr + n`. */
  jsArr: number;
  /** The row of `talents` that describes what rank 1 adds; 0 for none. */
  talent: number;
  /** The big skill is -1 for a general without one. */
  Skill: [attack: number, big: number];
  /** Soul coins for one spare card. */
  dhnum: number;
}

/** A general's stats at one rank. */
export interface GeneralSxRow {
  id: number;
  name: string;
  job: Job;
  nation: Nation;
  atk: Growth;
  /** Additional attack; the formulas compute it, so the table holds 0. */
  atkA: number;
  /** Attack bonus, percent. */
  atkB: number;
  crit: number;
  critdmg: number;
  range: number;
  /** Attacks in a hundred seconds. */
  aspd: number;
  penetrate: number;
  /** Power at level 0, and for each level. */
  fight: number;
  fightA: number;
  /** The general's own cards for the next rank; empty at the last. */
  classcost: Cost;
}

/** What it takes to leave the level `id - 10000`, counted from 1. */
export interface LevelLimitRow {
  id: number;
  levelcost: Cost;
  breakcost: Cost;
  /** The rank needed. */
  class: number;
  isbreak: 0 | 1;
}

export interface GeneralSkinRow {
  id: number;
  name: string;
  /** 100 + the general's id. */
  base: number;
  /** Quality, 2 to 5. */
  sopt: number;
  /** This and the next four are bonuses in percent. */
  atk: number;
  aspd: number;
  critdmg: number;
  crit: number;
  penetrate: number;
  icon: string;
  source: string;
  fight: number;
  /** The card's icon is "wjskin_" and this number. */
  skin: number;
  /** The skin of the general's puppet. */
  skinName: string;
  /** The badge of the preview; 0 for none. */
  max: number;
  /** The suit; 0 for none. */
  type: number;
}

export interface SkinSuitRow {
  id: number;
  name: string;
  type: number;
  /** The skins that make up the suit. */
  base: number[];
  /** The bonus for two owned skins. */
  critA: number;
  /** The bonus for four owned skins. */
  penetrateA: number;
  illustrate: string[];
  illustrateColor: string[];
}

export interface HeroDocument {
  generalNpc: GeneralRow[];
  sxList: GeneralSxRow[];
  levelLimit: LevelLimitRow[];
  generalSkin: GeneralSkinRow[];
  SkinSuit: SkinSuitRow[];
}

/** A bond between seated generals of one nation or one job. Its lists have one entry a tier. */
export interface BondRow {
  id: number;
  nation: Nation | 0;
  job: Job | 0;
  require: number[];
  buff: number[];
  /** The nation or job that profits; 0 for every general. */
  type: number[];
  Introduction: string[];
  sIntroduction: string[];
}

/** One tier of one piece of equipment. */
export interface EquipRow {
  id: number;
  name: string;
  /** The job of a weapon; 0 for what all wear. */
  job: Job | 0;
  quality: number;
  /** The highest level of the tier. */
  level: number;
  /** The name of the slot. */
  type: string;
  atk: Growth | [];
  critdmg: Growth | [];
  aspd: Growth | [];
  crit: Growth | [];
  /** Attack in percent for two pieces of one quality. */
  atkA: number;
  /** The bonus for four pieces: a warrior's speed, an archer's range, a strategist's penetration. */
  aspdB: number;
  rangeB: number;
  penetrateB: number;
  /** These five have one entry for each step of forging, on the last tier only. */
  foundryAtk: number[];
  foundryAspd: number[];
  foundryCrit: number[];
  foundryCritdmg: number[];
  foundryDeplete: Cost[];
}

/** What it takes to raise a piece from the level `id`. */
export interface EquipLevelRow {
  id: number;
  levelcost: Cost;
  breakcost: Cost;
}

/** The text and the icon of what each rank unlocks: `order3` and `icon3` belong to rank 3. */
export interface SkillTextRow {
  id: number;
  [order: `order${number}`]: string | undefined;
  [icon: `icon${number}`]: string | undefined;
}

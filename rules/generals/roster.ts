/**
 * What the formulas for generals read: the tables, and the player's generals. Client and server each bring their own.
 */
import type { BuffRow, SkillRow } from '#content/tables/generals/skillTypes';
import type {
  BondRow,
  EquipRow,
  GeneralRow,
  GeneralSkinRow,
  GeneralSxRow,
  SkinSuitRow,
} from '#content/tables/generals/types';

export interface GeneralTables {
  general(id: number): GeneralRow | undefined;
  statRow(id: number): GeneralSxRow | undefined;
  skill(id: number): SkillRow | undefined;
  buff(id: number): BuffRow | undefined;
  skin(id: number): GeneralSkinRow | undefined;
  suit(id: number): SkinSuitRow | undefined;
  equip(id: number): EquipRow | undefined;
  bonds(): readonly BondRow[];
}

/** How far one general has been raised. */
export interface Raised {
  /** The level, counted from 0. */
  level: number;
  /** The rank. */
  jjLevel: number;
  /** 1 when the player owns the general. */
  getType: number;
  /** Levels of weapon, helmet, clothes and boots; 0 counts as 1. */
  equipList: readonly number[];
  /** The steps of forging of these four pieces. */
  foundryDeplete?: readonly number[];
  curSkinId: number;
  skinList: readonly number[];
}

export interface Seat {
  id: number;
  /** The row. */
  posx: number;
  /** The column. */
  posy: number;
}

export interface Roster {
  tables: GeneralTables;
  seats: readonly Seat[];
  raised(id: number): Raised | undefined;
}

export const unraised: Raised = {
  level: 0,
  jjLevel: 0,
  getType: 0,
  equipList: [],
  curSkinId: 1,
  skinList: [],
};

export const baseAttack = ({ atk }: GeneralSxRow, level: number) => atk[0] + atk[1] * level;

export const isClassicSkin = (skinId: number) => skinId % 10 === 1;

/** The slots for a general's star souls, with none worn. */
export const emptySlots = (): number[][] =>
  Array.from({ length: 3 }, () => Array.from({ length: 9 }, () => 0));

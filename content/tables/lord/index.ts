import type { AwardPair } from '#rules/items';
import { type Growth, noRows } from '../rows.ts';
import { attributeNames } from './attributes.ts';
import { lordLevels, mylord } from './levels.ts';
import { mountTables } from './mounts.ts';
import { nameGroup } from './names.ts';
import { zgSkill, zgSSXList } from './skills.ts';
import { lordSkins } from './skins.ts';
import { weaponry, zgEquipList } from './weapons.ts';

/** A skin (`baseA`), a weapon (`baseB`) and a mount (`baseC`) that belong together. */
export interface SuitRow {
  id: number;
  baseA: number;
  baseB: number;
  baseC: number;
  /** Text and row of `zqskill` for two pieces (A) and for three (B). */
  describeA: string;
  describeB: string;
  skillA: number;
  skillB: number;
}

type AssistStat = 'hp' | 'atk' | 'armor' | 'crit' | 'critdmg' | 'penetrate' | 'aspd';

/** What an assisting general of one kind gives the lord. */
export interface AssistRow extends Record<AssistStat, Growth> {
  id: number;
  job: number;
  star: number;
  nation: number;
}

export interface TitleRow {
  id: number;
  name: string;
  type: number;
  skin: string;
  Content: string;
  jdNum: number[];
  /** The text of the bonus. */
  price: string;
  Reward: AwardPair[];
  /** Who gets a bonus, joined by "&", and the bonuses in the same order. */
  value_type: string;
  bonutype: string;
}

/** One step of one of the five elements. */
export interface ElementRow {
  id: number;
  /** The element, 1 to 5, and the skill within it, 1 to 3. */
  type: number;
  sType: number;
  /** The level within its tier; 0 is the tier's free start. */
  order: number;
  wxName: string;
  /** The next row, and the next that costs something; 0 for none. */
  nextOrder: number;
  nextOrder1: number;
  /** The frame of its icon, 1 to 3. */
  bgId: number;
  des: string;
  /** The gold and the stones that reach this row. */
  costNum: [gold: AwardPair, stones: AwardPair];
  /** The key is one of the table `enumeration`. */
  attribute: [key: number, value: number];
}

export const lordTables = {
  ...mountTables,
  nameGroup,
  weaponry,
  title: noRows<TitleRow>(),
  wxTray: noRows<ElementRow>(),
  enumeration: attributeNames,
};

export const lordDocument = {
  zgList: lordLevels,
  zgSkill,
  zgSSXList,
  skinList: lordSkins,
  zgEquipList,
  mylord,
  zgsuit: noRows<SuitRow>(),
  assistboost: noRows<AssistRow>(),
  /** `chains` is the level that opens the slot. */
  assistRestrict: noRows<{ id: number; chains: number }>(),
};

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
  type: number;
  attribute: [key: string, value: number];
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

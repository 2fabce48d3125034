import type { HorseData, Knapsack, Weaponry } from '#protocol/messages/common';
import { FIRST_SKIN } from '#rules/lord/skins';

export interface LordSlice {
  level: number;
  /** Unspent skill points. */
  talent: number;
  talentResetNum: number;
  /** The three skill slots: a skill id, 0 for an empty slot, -1 for one that is not open yet. */
  szSkill: number[];
  skillLevels: Record<number, number>;
  skinID: number;
  knapsack: Knapsack[];
  /** The prime id of the divine weapon that is worn, or 0. */
  relicId: number;
  /** The owned divine weapons, under their prime ids. */
  weaponry: Weaponry[];
  horses: HorseData[];
  /** The mount that is ridden, or 0. */
  equipHorse: number;
  /** The assist slots: a general id, 0 for an empty slot, -1 for one that is not open yet. */
  generalCheer: number[];
}

declare module '../../core/account.ts' {
  interface Account {
    lord: LordSlice;
  }
}

export const newLord = (): LordSlice => ({
  level: 1,
  talent: 0,
  talentResetNum: 0,
  szSkill: [1, -1, -1],
  skillLevels: { 1: 1 },
  skinID: FIRST_SKIN,
  knapsack: [{ gID: FIRST_SKIN, glv: 1, gNum: 0 }],
  relicId: 0,
  weaponry: [],
  horses: [],
  equipHorse: 0,
  generalCheer: [-1, -1, -1, -1, -1, -1],
});

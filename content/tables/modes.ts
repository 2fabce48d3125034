import type { AwardPair } from '#rules/items';
import { type RowList, treasureDocumentNames } from '#rules/tables';
import { noRows, type RankReward, rowList } from './rows.ts';

/** A step of the reward road. Only the first row of a section carries its price. */
export interface RoadRow {
  id: number;
  /** The stage to reach. */
  levelid: number;
  price?: number;
  PriceShows: string;
  Normal: AwardPair;
  Luxury: AwardPair[];
}

/** A box for `damageB` damage to a boss, with one reward for each boss. */
export interface DamageBoxRow extends Record<`reward${number}`, AwardPair[]> {
  id: number;
  damageA: string;
  damageB: number;
  icon: number;
}

export interface LimitedOfferRow {
  id: number;
  propType: number;
  intro: string;
  getNum: number;
  price: number;
  quota: number;
}

export interface CampPassRow {
  id: number;
  price: number;
  campValue: AwardPair;
  campAward: AwardPair;
  buyAward: AwardPair[];
}

export interface CavernRow {
  id: number;
  /** Its name, which is also the ending of its map picture. */
  chapter: string;
  roadhp: number;
  /** Its terrain. */
  mapArr: number;
  difficulty: number;
  /** Tries a day. */
  order: number;
  /** Main stages that open it. */
  lock: number;
  boss: number;
  lvArr1: number[][];
  reward: AwardPair[];
}

export const fbleve = noRows<CavernRow>();

export const modeTables = {
  dragonTreasure: noRows<
    { id: number; boxGroup: number; boxQuality: number; boxName: string; appearOdds: number }
  >(),
};

export const modeLists = { campBattle: noRows<CampPassRow>() };

const roads = Object.fromEntries(treasureDocumentNames.map((name) => [name, rowList<RoadRow>()]));

export const modeDocuments = {
  ...roads as Record<(typeof treasureDocumentNames)[number], RowList<RoadRow>>,
  BOSSreward: {
    /** The boxes of the daily boss, and of the weekly one. */
    ListConfigModel: noRows<DamageBoxRow>(),
    sjboss: noRows<DamageBoxRow>(),
    /** For the last hit. */
    sjbossZs: noRows<{ id: number; reward: AwardPair[] }>(),
    rankAward: noRows<RankReward>(),
    shenShop: noRows<LimitedOfferRow>(),
    quickkill: noRows<{ id: number; reward: AwardPair[] }>(),
  },
};

/** The boss invasion. */
import type { AwardPair } from '#rules/items';
import { type LimitedOfferRow, noRows, type PassRow, type RankReward } from '../rows.ts';

/** A box for `damageB` damage to a boss, with one reward for each boss. */
export interface DamageBoxRow extends Record<`reward${number}`, AwardPair[]> {
  id: number;
  damageA: string;
  damageB: number;
  icon: number;
}

export const BOSSreward = {
  /** The boxes of the daily boss, and of the weekly one. */
  ListConfigModel: noRows<DamageBoxRow>(),
  sjboss: noRows<DamageBoxRow>(),
  /** For the last hit. */
  sjbossZs: noRows<{ id: number; reward: AwardPair[] }>(),
  rankAward: noRows<RankReward>(),
  shenShop: noRows<LimitedOfferRow>(),
  quickkill: noRows<{ id: number; reward: AwardPair[] }>(),
};

/** The levels of the bounty pass. */
export const xslAward = noRows<PassRow>();

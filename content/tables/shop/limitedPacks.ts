/** The limited-time packs. */
import type { AwardPair } from '#rules/items';
import { noRows, type Priced, rowList } from '../rows.ts';

/** A limited-time offer; `kim` is what it holds. */
export interface LimitedPackRow extends Priced {
  describe: string;
  kim: AwardPair[];
}

/** The limited-time offers of generals. */
export const period = rowList<LimitedPackRow>();

// Beast skins, three resources, three mounts, three weapons.
export const ssskin = noRows<LimitedPackRow>();

export const hhspecies = noRows<LimitedPackRow>();

export const hhjihun = noRows<LimitedPackRow>();

export const hhequip = noRows<LimitedPackRow>();

export const jzmb = noRows<LimitedPackRow>();

export const wdlb = noRows<LimitedPackRow>();

export const lylb = noRows<LimitedPackRow>();

export const tslb = noRows<LimitedPackRow>();

export const bslz = noRows<LimitedPackRow>();

export const elqs = noRows<LimitedPackRow>();

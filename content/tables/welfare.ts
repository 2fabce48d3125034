import type { AwardPair } from '#rules/items';
import { noRows, numbered, type Priced, rowList } from './rows.ts';
import type { PackRow } from './shop.ts';

export interface CustomPackRow {
  id: number;
  name: string;
  price: number;
  showPrice: string;
  buyNum: number;
  fixedReward: AwardPair;
  /** The offers of the first and of the second slot. */
  RewardSet1: AwardPair[];
  RewardSet2: AwardPair[];
}

/** One of the six or so packs that a new player is offered, one day of it a row. */
export interface FirstChargeRow extends Priced {
  propType: number;
  describe: string;
  lvArr1: AwardPair[];
}

/** A task or a pack of the events of a new server; `iocnname` is the event's caption. */
export type NewServerRow =
  & { id: number; iocnname: string }
  & ({ jdNum: number; content: string; reward: AwardPair[]; round?: number } | PackRow);

/** A limited-time offer; `kim` is what it holds. */
export interface LimitedPackRow extends Priced {
  describe: string;
  kim: AwardPair[];
}

interface Prize {
  id: number;
  propType: number;
  icon: number;
  intro: string;
  getNum: number;
}

export const welfareTables = {
  mxGiftPack: noRows<PackRow>(),
  /** The seventh day of type 1 lists the generals to choose from. */
  sevendays: noRows<{ id: number; type: number; reward: number[] }>(),
  /** `level` is the stage that earns the box. */
  Blindbox: [30, 60, 90, 120, 180, 240, 300, ...numbered(27, (step) => 300 + 200 * step)].map((
    level,
    index,
  ) => ({ id: index + 1, level, number: 3 })),
  customizePacks: noRows<CustomPackRow>(),
  // The limited-time offers: beast skins, three resources, three mounts, three weapons.
  ssskin: noRows<LimitedPackRow>(),
  hhspecies: noRows<LimitedPackRow>(),
  hhjihun: noRows<LimitedPackRow>(),
  hhequip: noRows<LimitedPackRow>(),
  jzmb: noRows<LimitedPackRow>(),
  wdlb: noRows<LimitedPackRow>(),
  lylb: noRows<LimitedPackRow>(),
  tslb: noRows<LimitedPackRow>(),
  bslz: noRows<LimitedPackRow>(),
  elqs: noRows<LimitedPackRow>(),
};

export const welfareLists = {
  signList: noRows<Prize & { neme: string }>(),
  /** The lucky wheel; `glv` is in tenths of a percent. */
  xyzpList: noRows<Prize & { name: string; glv: number }>(),
  /** The prizes in the wheel's centre; `hreo` is an item type. */
  xyzpGeneral: noRows<{ id: number; name: string; hreo: number; term: number }>(),
  /** Gifts for watching `Time` videos. */
  splbArr: noRows<{ id: number; Time: number; reward: AwardPair[] }>(),
  dailytv: noRows<
    { id: number; type: number; name: string; price: number; showPrice: string; reward: AwardPair[] }
  >(),
  videoReward: noRows<{ id: number; time: number; reward: AwardPair[] }>(),
  inviteGamer: noRows<
    { id: number; type: number; name: string; number: number; frequency: number; reward: AwardPair }
  >(),
  purposeWeek: noRows<{ id: number; content: string; value: number; reward: AwardPair[] }>(),
};

/** Keyed by "activity" and the event's number. */
const noEvents = (): Record<string, NewServerRow[]> => ({});

export const welfareDocuments = {
  /** The limited-time offers of generals. */
  period: rowList<LimitedPackRow>(),
  novice: rowList<FirstChargeRow>(),
  uiActivity: { newServerWeekEvent: noEvents(), newServerMonthEvent: noEvents() },
};

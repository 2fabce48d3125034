/** `PDA.ranch`: the day's field, the ranch's level, and its shop, packs and tasks. */
import type { RanchLevelRow } from '#content/tables/lord/ranch';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly, defineFeature } from '#core/PDA';
import { session } from '#core/session';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, request } from '#net/request';
import { onPurchase } from '#platform/purchase';
import type { CommonAward } from '#protocol/messages/common';
import type { RacecourseTaskData } from '#protocol/messages/lord/mounts';
import type { RanchHorse } from '#protocol/messages/lord/ranch';
import { FIELD_RENEWAL_PRICE, RANCH_PACK_GOODS, shopRenewalPrice } from '#rules/lord/ranch';
import { unlocks } from '#rules/unlocks';
import { isTaskReady, showReplyAward, type TaskFacts } from '#shared/activity/index';

declare module '#core/PDA' {
  interface Features {
    ranch: RanchData;
  }
}

declare module '#core/events' {
  interface GameEvents {
    /** Anything in the ranch's record has changed. */
    studfarm_red: void;
    /** The server has renewed field, shop and tasks. */
    ranchDay_change: void;
  }
}

/** A place of the dealer's stall; `slot` counts from 1. */
export interface Stall extends RanchHorse {
  slot: number;
}

/** Whether a horse can still be caught. One that only a newer client knows is not on the field. */
export const isFree = ({ id, num }: RanchHorse): boolean => num > 0 && id in G.gc.lassohorse;

class RanchData {
  /** The field. A horse that was caught keeps its place, with no health. */
  racecourseBuyStata: RanchHorse[] = [];
  racecourseLv = 1;
  racecourseExp = 0;
  /** Renewals of the field that are left today. */
  racecourseUpdateNum = 0;
  horseTask: RacecourseTaskData[] = [];
  /** For each pack, 1 until it is bought. */
  horseBox: number[] = [];

  horseShopBuyStata: RanchHorse[] = [];
  /** Renewals of the shop: those left today, and those of a day. */
  horseUpdateNum = 0;
  shopmaxUpdateNum = 0;
  /** Rope purchases that are left today. */
  ropeBuyNum = 0;
  leatherRopeBuyNum = 0;
  goldRopeBuyNum = 0;

  get level(): RanchLevelRow {
    const levels = Object.values(G.gc.racetrack);
    return levels[Math.min(this.racecourseLv, levels.length) - 1];
  }

  /** The place of the pack on offer, or -1. */
  get nextPack(): number {
    return this.horseBox.findIndex(Boolean);
  }

  /** Some servers leave places empty, or sell what this client's table lacks. */
  get stalls(): Stall[] {
    return this.horseShopBuyStata.map((horse, index) => ({ ...horse, slot: index + 1 })).filter(({ id }) =>
      id in G.gc.zqstore
    );
  }

  /** How many horses still run free. */
  getHouseNum(): number {
    return this.racecourseBuyStata.filter(isFree).length;
  }

  tasks(): TaskFacts[] {
    return this.horseTask.filter(({ id }) => id in G.gc.mctask).map(({ id, num, finish }) => {
      const { Content, jdNum, Reward } = G.gc.mctask[id];
      const claim = () => request('ClaimRanchTask', { id }, showReplyAward);
      return {
        text: Content,
        progress: num,
        target: jdNum,
        taken: finish,
        reward: Reward,
        waiting: '未完成',
        claim,
      };
    });
  }

  zuoqiTaskRed(): boolean {
    return this.tasks().some(isTaskReady);
  }
}

export const ranch = defineFeature('ranch', () => new RanchData());

// The ranch and its shop fetch the whole record whenever they open. Until then, only the fields that the red dot
// needs are kept up to date.
clientOnly(
  ranch,
  ...Object.keys(new RanchData()).filter((field) => !['horseTask', 'horseUpdateNum'].includes(field)),
);

/** Copies those fields of a reply that the record has. */
function take(fields: Partial<RanchData>): void {
  Object.assign(ranch, Object.fromEntries(Object.entries(fields).filter(([name]) => name in ranch)));
  G.event.emit('studfarm_red');
}

/**
 * Fetches the ranch and the player's counters: the day's free ropes come with the first visit, and only the counters
 * tell of them.
 */
export function fetchRanch(done?: () => void): void {
  refresh('RanchData', {}, () => {
    refresh('GetCoin');
    done?.();
  });
}

/** Fetches all that the horse dealer shows. The limits of his ropes come with the ranch. */
export function fetchDealer(done?: () => void): void {
  fetchRanch();
  refresh('RanchShop', {}, done);
}

const oneLess = (left: number) => Math.max(0, left - 1);

onLogin(({ saddleHorseData: own }) => take({ ...own, horseUpdateNum: own.horseShopUpdateNum }));

G_onMessage.on('DailyUpdate', () => {
  take({ horseTask: ranch.horseTask.map(({ id }) => ({ id, num: 0, finish: false })) });
  // Only the shop tells how many renewals a day brings.
  if (g_DataMgr.pinfo.gkNum >= unlocks.studfarm.gkNum) refresh('RanchShop');
  G.event.emit('ranchDay_change');
});

book('RanchData', ({ horseSoul }) => ({ balance: { horseSoul } }));
book('RenewRanch', () => ({ cost: { yxCoin: FIELD_RENEWAL_PRICE } }));

/** The award without its mounts, which the record of the mounts takes from the same reply. */
const withoutMounts = (award: CommonAward): CommonAward => ({ ...award, horseData: [] });

book('Lasso', ({ award }, { ropeId }) => ({ gain: withoutMounts(award), cost: [[ropeId, 1]] }));
book('BuyRopes', ({ yxCoin, num }, { id }) => ({ cost: { yxCoin }, gain: [[id, num]] }));
book('RenewRanchShop', () => ({ cost: { yxCoin: shopRenewalPrice(session.platformName) } }));
book('BuyAtRanchShop', ({ award, copperHorseBrand, silverHorseBrand, goldHorseBrand }) => ({
  gain: withoutMounts(award),
  cost: { copperHorseBrand, silverHorseBrand, goldHorseBrand },
}));

for (const call of ['RanchData', 'BuyRopes', 'ClaimRanchTask'] as const) G_onMessage.on(call, take);

G_onMessage.on('Lasso', (reply) => {
  const racecourseBuyStata = reply.horseId ? reply.racecourseBuyStata : ranch.racecourseBuyStata;
  take({ ...reply, racecourseBuyStata });
});
G_onMessage.on(
  'RenewRanch',
  (reply) => take({ ...reply, racecourseUpdateNum: oneLess(ranch.racecourseUpdateNum) }),
);
G_onMessage.on('RanchShop', (reply) => take({ ...reply, shopmaxUpdateNum: reply.maxUpdateNum }));
G_onMessage.on(
  'RenewRanchShop',
  (reply) => take({ ...reply, horseUpdateNum: oneLess(ranch.horseUpdateNum) }),
);
G_onMessage.on('BuyAtRanchShop', ({ id, racecourseExp }) =>
  take({
    racecourseExp,
    horseShopBuyStata: ranch.horseShopBuyStata.map((slot, index) =>
      index === id - 1 ? { ...slot, num: 0 } : slot
    ),
  }));
onPurchase(
  RANCH_PACK_GOODS,
  ({ goodsId }) => take({ horseBox: ranch.horseBox.map((flag, index) => index === goodsId - 1 ? 0 : flag) }),
);

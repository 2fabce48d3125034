/*
 * Keeps the client's record of astrology and its traffic with the server. The methods only send
 * requests; replies come back through the listeners at the end, which write the record through
 * `take` and announce the change. The `book` entries state separately what each reply adds to and
 * takes from the player's holdings.
 */
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { hooks } from '#core/services';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { RecruitType } from '#rules/recruiting';
import { unlocks } from '#rules/unlocks';

declare module '#core/PDA' {
  interface Features {
    Astrology: Data_Astrology;
  }
}

declare module '#core/events' {
  interface GameEvents {
    /** The free draws or the count of draws have changed. */
    starSoulDailyFree_Change: void;
  }
}

class Data_Astrology {
  /** The draws that count towards the next reward. */
  starSoulCount = 0;
  starSoulDailyFree = 0;

  get hasFreeDraw(): boolean {
    return this.starSoulDailyFree > 0;
  }

  getAstrologyData(done?: () => void): void {
    refresh('Astrology', {}, done);
  }

  getAstrologyAward(done: (reply: ReplyOf<'ClaimAstrologyReward'>) => void): void {
    request('ClaimAstrologyReward', {}, done);
  }

  astrologyStarSoul(astrologyType: RecruitType, done: (reply: ReplyOf<'DrawStarSouls'>) => void): void {
    request('DrawStarSouls', { astrologyType }, done);
  }

  buyAstrology(num: number, done: (reply: ReplyOf<'BuyAstrologyTokens'>) => void): void {
    request('BuyAstrologyTokens', { num }, done);
  }
}

export const Astrology = defineFeature('Astrology', () => new Data_Astrology());

/**
 * Fields missing from `change` keep their values, so a reply with only the count leaves the free
 * draws alone. The event goes out after the record is written, so listeners read the new state.
 */
function take(change: Partial<ReplyOf<'Astrology'>>): void {
  Object.assign(Astrology, change);
  G.event.emit('starSoulDailyFree_Change');
}

onLogin(({ gkNum }) => {
  // Fetched at login as well as on the page, because the hall's red mark needs the free draws
  // before the page is opened.
  if (gkNum >= unlocks.zhanxing.gkNum) Astrology.getAstrologyData();
});
hooks.on('dailyUpdate', ({ starSoulDailyFree }) => take({ starSoulDailyFree }));

/**
 * Judges by the current record, so it must be asked before the draw is taken off. With one free
 * draw left it says true; after `take` has lowered that to 0, the same draw would count as paid.
 */
const isFree = (type: number): boolean => type === RecruitType.one && Astrology.hasFreeDraw;

book('DrawStarSouls', ({ starSoulData, astrologyCoin }, { astrologyType }) => ({
  gain: { starSoulData },
  cost: { astrologyCoin: isFree(astrologyType) ? 0 : astrologyCoin },
}));
book('ClaimAstrologyReward', ({ astrologyCoin }) => ({ gain: { astrologyCoin } }));
book('BuyAstrologyTokens', ({ num, yxCoin }) => ({ gain: { astrologyCoin: num }, cost: { yxCoin } }));

G_onMessage.on('Astrology', take);
G_onMessage.on('ClaimAstrologyReward', ({ starSoulCount }) => take({ starSoulCount }));
// The reply brings the new count but not the free draws, so these are reckoned here: a free single
// draw turns 1 into 0, while a draw of ten subtracts 0.
G_onMessage.on('DrawStarSouls', ({ starSoulCount }, { astrologyType }) => {
  take({ starSoulCount, starSoulDailyFree: Astrology.starSoulDailyFree - Number(isFree(astrologyType)) });
});

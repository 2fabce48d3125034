/*
 * Holds the client's state of the ladder and works out when its weekly season runs. Login data,
 * replies and the daily message all pass through `update`, which writes into the one shared
 * `ladder` object and then announces `ladder_change`. Separately, the booked calls state what each
 * one gains and costs in tickets and coins.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly, defineFeature } from '#core/PDA';
import { X } from '#core/X';
import { book, nothing } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import type { LadderRow } from '#protocol/messages/pvp/ladder';
import { globalIdOf } from '#rules/globalIds';
import { DAILY_LIKES, DAILY_TICKETS, ladderShops, TRUCE_SECONDS } from '#rules/ladder';
import { secondsAWeek } from '#rules/time';
import { isOwnId } from '#shared/duels/index';

declare module '#core/PDA' {
  interface Features {
    Crosssuit: LadderRecord;
  }
}

declare module '#core/events' {
  interface GameEvents {
    ladder_change: void;
  }
}

export const seasonStart = (): number => X.getMondayZeroTime() + TRUCE_SECONDS;
export const seasonEnd = (): number => X.getMondayZeroTime() + secondsAWeek;
export const isInSeason = (): boolean => G.time >= seasonStart();
/**
 * In the truce this is the present week's start; once the season runs, it is the start a week
 * later.
 */
export const nextSeasonStart = (): number => seasonStart() + (isInSeason() ? secondsAWeek : 0);

/**
 * A user id alone isn't enough to tell players apart, since ids count by server.
 */
export const isOwnRow = ({ userID, serverId }: LadderRow): boolean =>
  isOwnId(globalIdOf({ id: userID, serverIndex: serverId }));

class LadderRecord {
  /** The purchases that are left in the glory shop, by row. */
  pkShop: number[] = [];
  /** The likes that are left today. */
  likeNum = 0;
  /** The challenge list: the top three first. */
  gameZgPkTopBasicData: LadderRow[] = [];

  /** The player's rank, or 0 for none. */
  get selfRanking(): number {
    return this.gameZgPkTopBasicData.find(isOwnRow)?.ranking ?? 0;
  }
}

export const ladder = defineFeature('Crosssuit', () => new LadderRecord());

function update(fields: Partial<LadderRecord>): void {
  Object.assign(ladder, fields);
  G.event.emit('ladder_change');
}

// The windows ask for the challenge list and the shop's record as they open.
clientOnly(ladder, 'gameZgPkTopBasicData', 'pkShop');

book('LadderChallenge', ({ zgPkCombat }) => ({ gain: zgPkCombat.award, cost: { ascensionCoin: 1 } }));
book('BuyLadderTickets', ({ num, yxCoin }) => ({ gain: { ascensionCoin: num }, cost: { yxCoin } }));
book('LadderExchange', ({ gloryCoin, universalFragment }) => ({ cost: { gloryCoin, universalFragment } }));
book('LadderReplay', nothing);

onLogin(({ moreServerPkData: { pkShop, likeNum } }) => update({ pkShop, likeNum }));
// The reply's fields are copied in as they are, so their names must be those of `LadderRecord`.
G_onMessage.on('LadderShop', update);
G_onMessage.on('LadderOpponents', update);

G_onMessage.on('DailyUpdate', () => {
  // Bought tickets outlast the refill: 9 become 10, but 11 stay 11.
  g_DataMgr.setPinfoTo({ ascensionCoin: Math.max(DAILY_TICKETS, g_DataMgr.pinfo.ascensionCoin) });
  update({ likeNum: DAILY_LIKES });
});

G_onMessage.on('LadderLike', ({ likeNum }, { targetServerIndex, targetUserId }) => {
  // The rows are changed in place, so this must come before `update` sends the event.
  for (const row of ladder.gameZgPkTopBasicData)
    if (row.serverId === targetServerIndex && row.userID === targetUserId) row.likeNum = likeNum;
  update({ likeNum: ladder.likeNum - 1 });
});

G_onMessage.on('LadderExchange', (_reply, { type, id }) => {
  // Shop ids start at 1 and `pkShop` at 0: buying id 1 with 10 left turns `pkShop[0]` into 9.
  // `with` returns a new array, and throws a RangeError for an index past the end.
  if (type === ladderShops.glory) update({ pkShop: ladder.pkShop.with(id - 1, ladder.pkShop[id - 1] - 1) });
});

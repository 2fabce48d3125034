/** Asking for a draw, and what it costs. */
import { UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { getAward } from '#core/GameConst';
import { type AwardEntry, Tool } from '#core/Tool';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import type { GeneralCopies } from '#protocol/messages/common';
import { generalOfType } from '#rules/items';
import { cardsOf, RECRUIT_TOKEN, RecruitType } from '#rules/recruiting';

declare module '#core/events' {
  interface SceneEvents {
    RecruitOnce: ReplyOf<'Recruit'>;
    RecruitTen: ReplyOf<'Recruit'>;
  }
  interface GameEvents {
    /** A draw was paid for, with tokens or with the free draw of the day. */
    recruit_change: void;
  }
}

export const hasFreeDraw = (): boolean => g_DataMgr.signData.dailyFree > 0;
export const canDrawOne = (): boolean => hasFreeDraw() || g_DataMgr.pinfo.zmCoin > 0;

export const generalOf = ({ propType }: AwardEntry) => G.gc.hero[generalOfType(propType)];

/** Offers the player the tokens that he lacks for a draw, and returns whether he has them all. */
export function requireTokens(type: RecruitType): boolean {
  const missing = cardsOf(type) - g_DataMgr.pinfo.zmCoin;
  if (missing > 0) UI_BuyAlert.show({ propId: RECRUIT_TOKEN, targetNum: missing });
  return missing <= 0;
}

/** The cards of a draw, and the generals among them who are new to the player. */
export interface Hand {
  cards: AwardEntry[];
  newGenerals: number[];
}

/** Asks the server for a draw. Exactly one of the two callbacks runs. */
export function draw(recruitType: RecruitType, drawn: (hand: Hand) => void, failed: () => void): void {
  request('Recruit', { recruitType }, ({ generalList }, { newGenerals }) => {
    drawn({ cards: Tool.fmtAwardData(getAward({ generalList })), newGenerals });
  }, failed);
}

/**
 * Splits the entries into single cards, since the store keeps no spare cards of an entry that brings a new general.
 */
const cardsIn = (generalList: GeneralCopies[]): GeneralCopies[] =>
  generalList.flatMap(({ wjId, chipNum }) =>
    Array.from({ length: Math.max(1, chipNum) }, () => ({ wjId, chipNum: 1 }))
  );

book('Recruit', ({ generalList, zmCoin, yxCoin }) => ({
  gain: { generalList: cardsIn(generalList) },
  cost: { zmCoin, yxCoin },
}));
book('BuyRecruit', ({ num, yxCoin }) => ({ gain: { zmCoin: num }, cost: { yxCoin } }));

G_onMessage.on('Recruit', (reply, { recruitType }) => {
  const { generalList: { length: drawn }, maxPeak, minPeak } = reply;
  Object.assign(g_DataMgr.signData, { maxPeak, minPeak });
  if (recruitType === RecruitType.one) g_DataMgr.signData.dailyFree = 0;
  G.event.emit('recruit_change');
  if (drawn > 0) G_gameEvent.emit(drawn > 1 ? 'RecruitTen' : 'RecruitOnce', reply);
});

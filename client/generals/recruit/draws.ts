/** Asking for a draw, and what it costs. Its cards are credited by whoever shows them. */
import { UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { getAward } from '#core/GameConst';
import { type AwardEntry, Tool } from '#core/Tool';
import { requestChange } from '#net/catchUp';
import { generalOfType } from '#rules/items';
import { cardsOf, RECRUIT_TOKEN, RecruitType } from '#rules/recruiting';

declare module '#core/events' {
  interface GameEvents {
    /** A draw was paid for, with tokens or with the free draw of the day. */
    recruit_change: void;
  }
}

export const hasFreeDraw = (): boolean => g_DataMgr.signData.dailyFree > 0;
export const canDrawOne = (): boolean => hasFreeDraw() || g_DataMgr.pinfo.zmCoin > 0;

export const generalOf = ({ propType }: AwardEntry) => G.gc.hero[generalOfType(propType)];

/** Whether the tokens are there; if not, it offers the missing ones. */
export function hasTokensFor(type: RecruitType): boolean {
  const missing = cardsOf(type) - g_DataMgr.pinfo.zmCoin;
  if (missing > 0) UI_BuyAlert.show({ propId: RECRUIT_TOKEN, targetNum: missing });
  return missing <= 0;
}

/** Exactly one of the two callbacks runs. */
export function draw(
  recruitType: RecruitType,
  drawn: (cards: AwardEntry[]) => void,
  failed: () => void,
): void {
  requestChange('Recruit', { recruitType }, ({ generalList, zmCoin, yxCoin, maxPeak, minPeak }) => {
    Object.assign(g_DataMgr.signData, { maxPeak, minPeak });
    if (recruitType === RecruitType.one) g_DataMgr.signData.dailyFree = 0;
    g_DataMgr.setPinfoBy({ zmCoin: -zmCoin, yxCoin: -yxCoin });
    G.event.emit('recruit_change');
    drawn(Tool.fmtAwardData(getAward({ generalList })));
  }, failed);
}

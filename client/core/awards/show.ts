/** The ways to hand an award to the player. Each award goes exactly one of them. */
import type { AwardEntry } from './entry.ts';
import { escapeMarkup } from '#engine';
import { generalOfType, isGeneral } from '#rules/items';
import { controllers } from '../controllers.ts';
import { G } from '../G.ts';
import { tipQueue } from '../managers/TipQueue.ts';
import { services } from '../services.ts';
import { gotAward } from './credit.ts';
import { type Award, fmtAwardData, listAward } from './format.ts';

/** Credits an award and shows it in the reward popup. */
export function showAward(award: Award, generalId?: number, banner?: string, onClose?: () => void): void {
  services.showReward?.({ entries: fmtAwardData(award, generalId), banner, onClose });
}

/** The same for the end of a battle: the popup closes by itself. */
export function gameOverAward(award: Award, generalId?: number): void {
  services.showReward?.({ entries: fmtAwardData(award, generalId), autoClose: true });
}

/** Only shows: for an award that a reply with the new values has already brought into the store. */
export function showCreditedAward(
  award: Award,
  generalId?: number,
  banner?: string,
  onClose?: () => void,
): void {
  services.showReward?.({ entries: listAward(award, generalId), banner, onClose, credited: true });
}

/** Only credits: for an award whose window was closed while the reply was on its way. */
export function creditAward(award: Award, generalId?: number): AwardEntry[] {
  const entries = fmtAwardData(award, generalId);
  gotAward(entries);
  controllers.g_gameContol?._zgHero?.resetHP();
  return entries;
}

const tipColours: Record<number, string> = {
  2: '#44fd48',
  3: '#25e0fc',
  4: '#fd44e9',
  5: '#ffb400',
  6: '#ff0000',
};

function nameAndQuality(type: number): { name: string; quality: number } | undefined {
  const tip = G.gc.tips[type];
  if (tip) return { name: tip.name, quality: Number(tip.icon.split('_')[1]) };
  return isGeneral(type) ? G.gc.hero[generalOfType(type)] : undefined;
}

/** Credits an award and names each of its items in a floating tip. */
export function showAwardTips(award: Award): void {
  for (const { propType, getNum } of creditAward(award)) {
    const item = nameAndQuality(propType);
    if (!item) continue;
    const colour = tipColours[item.quality] ?? '#ffffff';
    tipQueue.addTips(`恭喜获得：<color=${colour}>${escapeMarkup(item.name)}×${getNum}</color>`);
  }
}

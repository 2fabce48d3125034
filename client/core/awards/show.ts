/** The ways to show an award. None of them changes the store: the award was booked when its reply arrived. */
import { escapeMarkup } from '#engine';
import { generalOfType, isGeneral } from '#rules/items';
import { G } from '../G.ts';
import { services } from '../services.ts';
import { generalRecord } from '../store/generals.ts';
import { type Award, fmtAwardData, pairsOf } from './format.ts';
import { vv } from '../vv.ts';

/** Shows an award in the reward popup. */
export function showAward(award: Award, generalId?: number, banner?: string, onClose?: () => void): void {
  services.showReward?.({ entries: fmtAwardData(award, generalId), award, banner, onClose });
}

/** Shows an award in the reward popup after a battle: the popup closes by itself. */
export function gameOverAward(award: Award, generalId?: number): void {
  services.showReward?.({ entries: fmtAwardData(award, generalId), award, autoClose: true });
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

/**
 * Names the soul coins that an award's cards have become at once, where their generals' switches say so. The cards of a
 * reset (`wjNum`) stay cards.
 */
export function tellExchange(award: Award): void {
  const coins = pairsOf(award).reduce((sum, [type, count]) => {
    const id = generalOfType(type);
    return generalRecord(id)?.isDuiHuan ? sum + count * G.gc.hero[id].dhnum : sum;
  }, 0);
  if (coins) vv.configMgr.addTips(`武将卡已自动兑换成鸡魂币×${coins}`);
}

/** Names each item of an award in a floating tip. */
export function showAwardTips(award: Award): void {
  for (const { propType, getNum } of fmtAwardData(award)) {
    const item = nameAndQuality(propType);
    if (!item) continue;
    const colour = tipColours[item.quality] ?? '#ffffff';
    vv.configMgr.addTips(`恭喜获得：<color=${colour}>${escapeMarkup(item.name)}×${getNum}</color>`);
  }
  tellExchange(award);
}

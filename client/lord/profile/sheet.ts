import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { lordWindow } from '#shared/lord/lordWindow';
import { vv } from '#core/vv';
import { guarded } from '#engine';
import {
  baseSheet,
  isPercent,
  type LordBonus,
  type LordSheet,
  lordSheet,
  lordStats,
  shareAttributes,
  sumOfAttribute,
} from '#rules/lord/sheet';

/** Every lord dodges five blows in a hundred. */
const inborn: LordBonus = { attributes: { 11: 500 } };

const base = () => baseSheet(vv.gameMgr.mylord[0], g_DataMgr.zhugData.level);

/** What each feature gives. One that fails gives nothing, and the others still count. */
function bonuses(): LordBonus[] {
  const given = [inborn];
  for (const source of lordWindow.sources) guarded(() => given.push(source(base()) ?? {}));
  return given;
}

/** `PDA.zhug`: the lord's stats for duels. They are for show; the battle never reads them. */
export class LordData {
  getSheet(): LordSheet {
    return lordSheet(base(), bonuses());
  }

  /** The sheet and the attributes beyond it, each as its name and value: "闪避:5%". */
  getAllSx(sheet: LordSheet): string[] {
    const given = bonuses();
    return Object.values(G.gc.enumeration).flatMap(({ enumeration, remark, valueType }) => {
      const attribute = Number(enumeration);
      const stat = lordStats.at(attribute - 1);
      if (stat) return `${remark}${Math.trunc(sheet[stat])}${isPercent(stat) ? '%' : ''}`;
      if (Object.values(shareAttributes).includes(attribute)) return [];
      const value = Math.trunc(sumOfAttribute(given, attribute));
      return remark + (valueType === '万分比' ? `${value / 100}%` : value);
    });
  }
}

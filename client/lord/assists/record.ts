/** The assist slots lie in the store: `zhugData.generalCheer`. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly } from '#core/PDA';
import { generalRecord } from '#core/store/generals';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';
import { type Assistant, type AssistLine, assistLines, assistStats } from '#rules/lord/assists';
import { isPercent, type LordSheet, type LordStat } from '#rules/lord/sheet';
import { announceGear } from '#shared/lord/gear';

const labels: Record<LordStat, string> = {
  hp: '生命+',
  atk: '攻击+',
  armor: '护甲+',
  crit: '暴击+',
  critdmg: '爆伤+',
  penetrate: '破甲+',
  aspd: '速度+',
};

const assistantOf = (id: number): Assistant => ({
  ...G.gc.hero[id],
  jjLevel: generalRecord(id)?.jjLevel ?? 0,
});

/**
 * An assist's line in words. A value halfway between two tenths goes up, even where its binary form lies a hair
 * below.
 */
export const lineText = ([stat, value]: AssistLine): string =>
  labels[stat]
  + (isPercent(stat) ? `${(Math.round(value * 10 + 1e-9) / 10).toFixed(1)}%` : Math.trunc(value + 1e-9));

export const linesOf = (id: number): string[] =>
  assistLines(vv.gameMgr.zgList.assistboost, assistantOf(id)).map(lineText);

export const assistTotals = (): LordSheet =>
  assistStats(
    vv.gameMgr.zgList.assistboost,
    g_DataMgr.zhugData.generalCheer.filter((id) => id > 0).map(assistantOf),
  );

// No message says that an assist slot has opened. The window shows it, since it fetches the lord's record.
clientOnly(g_DataMgr, 'zhugData.generalCheer');

for (const name of ['GeneralCheer', 'DownGeneralCheer'] as const) {
  G_onMessage.on(name, ({ generalCheer }) => {
    g_DataMgr.zhugData.generalCheer = generalCheer;
    announceGear();
  });
}

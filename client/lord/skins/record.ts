/** The lord's skins lie in the store: `pinfo.knapsack`, and the worn one in `zhugData`. */
import type { LordSkinRow } from '#content/tables/lord/skins';
import { pairsOf } from '#core/awards/format';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import type { Knapsack } from '#protocol/messages/common';
import { FIRST_SKIN, skinCost } from '#rules/lord/skins';
import { announceGear } from '#shared/lord/gear';

/** The level of a skin, or 0 for one that is not owned. */
export const levelOfSkin = (id: number): number =>
  g_DataMgr.pinfo.knapsack.find(({ gID }) => gID === id)?.glv ?? 0;

export const isWorn = ({ id }: LordSkinRow): boolean => g_DataMgr.zhugData.skinID === id;

/** The step from the skin's level to the next. One that is not owned stands at the first level. */
export function nextStepOf(row: LordSkinRow) {
  const step = vv.gameMgr.skinUpExpend.at(Math.max(1, levelOfSkin(row.id)) - 1);
  return { cost: skinCost(step, row), lock: step?.lock ?? 0 };
}

/** Whether the red dot asks to raise a skin. Only the worn one has it. */
export function wantsRaising(row: LordSkinRow): boolean {
  const { cost, lock } = nextStepOf(row);
  return row.id !== FIRST_SKIN && isWorn(row) && cost > 0 && g_DataMgr.pinfo.skinCoin >= cost
    && g_DataMgr.zhugData.level >= lock;
}

export const hasSkinRed = (): boolean =>
  g_DataMgr.zhugData.skinID === FIRST_SKIN
    ? g_DataMgr.pinfo.knapsack.length > 1
    : vv.gameMgr.zSkinList.some(wantsRaising);

function replaceSkin(skin: Knapsack): void {
  const { pinfo, zhugData } = g_DataMgr;
  pinfo.knapsack = pinfo.knapsack.map((held) => held.gID === skin.gID ? skin : held);
  zhugData.skinHasMap[skin.gID] = skin.glv;
  announceGear();
}

G_onMessage.on('PutOnSkin', ({ id, isPutOn }) => {
  g_DataMgr.zhugData.skinID = isPutOn ? id : FIRST_SKIN;
  announceGear({ looks: true, generals: true });
});

book(['ExchangeSkin', 'UpSkin'], ({ skinCoin }) => ({ cost: { skinCoin } }));
G_onMessage.on('ExchangeSkin', () => announceGear());
G_onMessage.on('UpSkin', ({ knapsack }) => replaceSkin(knapsack));

book('ResetSkin', ({ skinCoin, award }) => ({ gain: [...pairsOf({ skinCoin }), ...pairsOf(award)] }));
G_onMessage.on('ResetSkin', ({ skin }) => replaceSkin(skin));

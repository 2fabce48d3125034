/** How generals grow: levels, ranks, the reset, spare cards and skins. */
import {
  CAP_A_BREAKTHROUGH,
  climb,
  COIN,
  FIRST_CAP,
  generalRefund,
  isGrown,
  levelStep,
  nextRank,
  rankCost,
  SOUL_COIN,
} from '#rules/generals/growth';
import { emptySlots } from '#rules/generals/roster';
import { generalType } from '#rules/items';
import { type Handlers, refuse, zeros } from '../../core/index.ts';
import { takeOffAll } from '../starSouls/bag.ts';
import { generalRecord, type OwnedGeneral, ownedGeneral, powerOf, raisedOf, rowOf } from './roster.ts';
import { tables } from './tables.ts';

declare module '../../core/account.ts' {
  interface Actions {
    /** Counted once for each level, breakthroughs included. */
    generalLevelUp: true;
    generalRankUp: true;
    /** Counted once for each card. */
    cardResolved: true;
  }
}

/**
 * Refuses before it subtracts, so `chipNum` can't fall below zero. A negative count would add
 * cards, so callers must rule that out first.
 */
function takeCards(general: OwnedGeneral, count: number): void {
  if (general.chipNum < count) refuse('当前拥有武将卡片不足');
  general.chipNum -= count;
}

export const growthHandlers: Handlers = {
  /** Raises a general by up to `lv` levels, as far as the coins reach. A breakthrough is a request of its own. */
  UpLevel(context, { id, lv }) {
    const general = ownedGeneral(context.account, id);
    const stepAt = (level: number) => levelStep(tables, level, general.jjLevel);
    const step = stepAt(general.level);
    if (lv < 1) refuse('升级次数有误');
    if (step.kind === 'top') return refuse('武将已满级');
    if (step.kind === 'locked') refuse('已达等级上限，请先升阶');
    if (step.kind === 'break' && lv > 1) refuse('已达等级上限，请先突破');

    const isBreak = step.kind === 'break';
    // `climb` tries the steps ahead without changing the general. From level 0, 95 coins give 3
    // levels at a price of 90; 19 coins give 0 levels, which the next line turns into a refusal.
    const climbed = climb(stepAt, general.level, lv, context.count(COIN));
    const levels = isBreak ? 1 : climbed.levels || refuse('金币不足');
    const coin = climbed.price;
    const jjCoin = isBreak ? step.cost[1] : 0;
    // Paid before the level changes, so a lack of either coin refuses while the general is still
    // as he was.
    context.spend([[COIN, coin], [SOUL_COIN, jjCoin]]);
    general.level += levels;
    if (isBreak) general.limitLv += CAP_A_BREAKTHROUGH;
    context.bump('generalLevelUp', levels);
    return { general: generalRecord(context.account, general), coin, jjCoin };
  },

  UpQuality(context, { id }) {
    const general = ownedGeneral(context.account, id);
    const num = rankCost(tables, id, general.jjLevel) || refuse('武将已满阶');
    takeCards(general, num);
    Object.assign(general, nextRank(general));
    context.bump('generalRankUp');
    return { id, num, power: powerOf(general) };
  },

  ResetGeneral(context, { id }) {
    const general = ownedGeneral(context.account, id);
    if (!isGrown(general)) refuse('已最低养成，无法重置');
    // Must precede the lines that clear the level, rank and equipment, since the refund is
    // reckoned from them.
    const refund = new Map(generalRefund(tables, id, raisedOf(general)));
    // The cards come back without `grant`, so that they stay cards even while new ones are exchanged for coins.
    const wjNum = refund.get(generalType(id)) ?? 0;
    // Without this, `grant` below would hand out the same cards a second time.
    refund.delete(generalType(id));
    general.chipNum += wjNum;
    general.level = general.jjLevel = 0;
    general.limitLv = FIRST_CAP;
    general.equipList = zeros(4);
    general.foundryDeplete = zeros(4);
    const starSoulData = emptySlots().map((value) => ({ value }));
    // The order of these properties matters: `takeOffAll` removes the star souls before
    // `generalRecord` reckons the power. The record then has no `starSoulData`, so the empty slots
    // are added by hand.
    return {
      ...context.grant([...refund]),
      wjNum,
      changeStarSoulData: takeOffAll(context.account, general),
      general: { ...generalRecord(context.account, general), starSoulData },
    };
  },

  ResolveGeneral(context, { generalList }) {
    // Checked for every entry before any card is taken: a number of -1 would otherwise add a card
    // and cost coins.
    if (!generalList.length || generalList.some(({ num }) => num < 1)) refuse('请选择要分解的武将卡片');
    let jjCoin = 0;
    // An id may occur twice. Each entry draws on what the former left: of 3 cards, 2 and 2 refuses
    // at the second.
    for (const { id, num } of generalList) {
      takeCards(ownedGeneral(context.account, id), num);
      jjCoin += num * rowOf(id).dhnum;
      context.bump('cardResolved', num);
    }
    context.grant([[SOUL_COIN, jjCoin]]);
    return { generalList, jjCoin };
  },

  SetAutoResolve({ account }, { id, isAuto }) {
    // Kept as 0 or 1. It affects cards granted from now on; spare cards already held stay.
    ownedGeneral(account, id).isDuiHuan = Number(isAuto);
    return { id, isAuto };
  },

  UseGeneralSkin({ account }, { generalId, skinId }) {
    const general = ownedGeneral(account, generalId);
    if (!general.skinList.includes(skinId)) refuse('尚未拥有该皮肤');
    general.curSkinId = skinId;
    return { generalId, skinId, power: powerOf(general) };
  },
};

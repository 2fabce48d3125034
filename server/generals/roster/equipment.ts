/** The four pieces of a general: levels, breakthroughs, forging and their reset. */
import {
  climb,
  EQUIP_COIN,
  equipRefund,
  equipStep,
  forgeCost,
  SOUL_COIN,
  wearsEquipment,
  wornPieces,
} from '#rules/generals/growth';
import { type Context, type Handlers, refuse, zeros } from '../../core/index.ts';
import { type OwnedGeneral, ownedGeneral, powerOf, raisedOf } from './roster.ts';
import { tables } from './tables.ts';

declare module '../../core/account.ts' {
  interface Actions {
    /** Counted once for each level of a piece. */
    equipLevel: true;
    equipForged: true;
  }
}

const SLOTS = [0, 1, 2, 3];

function wearer({ account }: Context, id: number): OwnedGeneral {
  const general = ownedGeneral(account, id);
  return wearsEquipment(general) ? general : refuse('武将等级到达200级开启');
}

const levelOf = (general: OwnedGeneral, slot: number) => general.equipList[slot] || 1;
const stepOf = (general: OwnedGeneral, slot: number) =>
  equipStep(tables, levelOf(general, slot), general.level);

/** The reasons why a piece stays as it is; the first is the easiest to mend. */
const hindrances = ['升级材料不足', '请提升武将等级', '装备已满级'];

function hindrance(context: Context, general: OwnedGeneral, slot: number): string | undefined {
  const step = stepOf(general, slot);
  const [poor, locked, top] = hindrances;
  if (step.kind === 'top') return top;
  if (step.kind === 'locked') return locked;
  return context.count(step.cost[0]) < step.cost[1] ? poor : undefined;
}

/** Raises a piece by one breakthrough, or by up to `wanted` plain levels. Nothing may hinder the first step. */
function raise(context: Context, general: OwnedGeneral, slot: number, wanted: number): void {
  const from = levelOf(general, slot);
  const step = stepOf(general, slot);
  const stepAt = (level: number) => equipStep(tables, level, general.level);
  const { levels, price } = climb(stepAt, from, wanted, context.count(EQUIP_COIN));
  context.spend([step.kind === 'break' ? step.cost : [EQUIP_COIN, price]]);
  general.equipList[slot] = from + (step.kind === 'break' ? 1 : levels);
}

/** Lets `work` raise the general's equipment, counts the levels gained, and returns a reply with the cost. */
function billed(context: Context, general: OwnedGeneral, work: () => void) {
  const allLevels = () => SLOTS.reduce((sum, slot) => sum + levelOf(general, slot), 0);
  const levels = allLevels();
  const material = context.count(EQUIP_COIN);
  const souls = context.count(SOUL_COIN);
  work();
  const cost = { zbCoin: material - context.count(EQUIP_COIN), jjCoin: souls - context.count(SOUL_COIN) };
  context.bump('equipLevel', allLevels() - levels);
  return { power: powerOf(general), equipList: general.equipList, ...cost };
}

export const equipmentHandlers: Handlers = {
  UpGeneralEquip(context, { id, index, lv }) {
    const general = wearer(context, id);
    const slot = index - 1;
    if (!SLOTS.includes(slot) || lv < 1) refuse('装备不存在');
    const why = hindrance(context, general, slot);
    return why ? refuse(why) : billed(context, general, () => raise(context, general, slot, lv));
  },

  /**
   * Raises all four pieces by up to `lv` levels. The lowest is always the next, so that they reach each suit together.
   */
  AllUpGeneralEquip(context, { id, lv }) {
    const general = wearer(context, id);
    if (lv < 1) refuse('升级次数有误');
    const whys = SLOTS.map((slot) => hindrance(context, general, slot));
    const [poor, ...others] = hindrances;
    // A player who only lacks material isn't refused: he sees it by levels that stay as they were.
    if (whys.every(Boolean) && !whys.includes(poor)) refuse(others.find((why) => whys.includes(why)) ?? '');
    const goals = SLOTS.map((slot) => levelOf(general, slot) + lv);
    const lowest = () =>
      SLOTS.filter((slot) => levelOf(general, slot) < goals[slot] && !hindrance(context, general, slot))
        .sort((one, other) => levelOf(general, one) - levelOf(general, other)).at(0);
    return billed(context, general, () => {
      for (let slot = lowest(); slot !== undefined; slot = lowest()) raise(context, general, slot, 1);
    });
  },

  AllResetGeneralEquip(context, { id }) {
    const general = ownedGeneral(context.account, id);
    const refund = equipRefund(tables, id, raisedOf(general));
    if (!refund.length) refuse('装备尚未升级，无需重置');
    general.equipList = zeros(4);
    general.foundryDeplete = zeros(4);
    return { ...context.grant(refund), power: powerOf(general), equipList: general.equipList };
  },

  ForgeEquip(context, { generalId, equipIndex }) {
    const general = wearer(context, generalId);
    const pieces = wornPieces(tables, generalId, raisedOf(general));
    const piece = pieces[equipIndex] ?? refuse('装备不存在');
    if (stepOf(general, equipIndex).kind !== 'top') refuse('装备满级之后可开启装备神铸');
    const [material, count] = forgeCost(piece) ?? refuse('神铸已满级');
    if (context.count(material) < count) refuse('神铸材料不足');
    context.spend([[material, count]]);
    const foundryDeplete = pieces.map(({ slot, forged }) => forged + Number(slot === equipIndex));
    general.foundryDeplete = foundryDeplete;
    context.bump('equipForged');
    return { foundryDeplete, cost: { [material]: count }, power: powerOf(general) };
  },
};

import { zgSkill, zgSSXList } from '#content/tables/lord/skills';
import { isCast, slotStates, spentPoints } from '#rules/lord/skills';
import { skillResetPrice } from '#rules/scriptTables';
import { type Handlers, itemType, refuse, toPairs } from '../../core/index.ts';
import type { LordSlice } from './slice.ts';

declare module '../../core/account.ts' {
  interface Actions {
    lordSkillUp: true;
  }
}

const costs = new Map(zgSSXList.map(({ id, sjCost }) => [id, sjCost]));

function learntSkill(lord: LordSlice, id: number) {
  const row = zgSkill.find((skill) => skill.id === id);
  const level = lord.skillLevels[id];
  if (!row || !level) refuse('技能尚未解锁');
  return { row, level };
}

/** The points that the next level of a learnt skill takes; none at its last level. */
export function nextCost(lord: LordSlice, id: number): number | undefined {
  const { row, level } = learntSkill(lord, id);
  return level < row.limitLevel ? costs.get(row.sx + level) : undefined;
}

export const skillHandlers: Handlers = {
  UpSkill(context, { id }) {
    const { lord } = context.account;
    const cost = nextCost(lord, id) ?? refuse('技能已达最高等级');
    if (lord.skillLevels[id] >= lord.level) refuse('技能等级不得大于主公等级!');
    if (lord.talent < cost) refuse('技能点不足，无法升级!');
    lord.talent -= cost;
    lord.skillLevels[id]++;
    context.bump('lordSkillUp');
    return { skillLvMap: toPairs(lord.skillLevels), talent: cost };
  },

  /**
   * Puts a skill into a slot or takes it out. Asking for what is so already changes nothing, and the reply puts right a
   * client that missed the last one.
   */
  PutOnSkill({ account: { lord } }, { id, isPutOn }) {
    if (!isCast(learntSkill(lord, id).row)) refuse('被动技能无需装备');
    const { szSkill } = lord;
    if (isPutOn === szSkill.includes(id)) return { szSkill };
    const slot = szSkill.indexOf(isPutOn ? slotStates.empty : id);
    if (slot < 0) refuse('技能槽已满，无法装备！');
    szSkill[slot] = isPutOn ? id : slotStates.empty;
    return { szSkill };
  },

  ResetSkill(context) {
    const { lord } = context.account;
    const talent = spentPoints(zgSkill, zgSSXList, lord.skillLevels);
    if (talent === 0) refuse('还没有升级过技能，无需重置');
    context.spend([[itemType.yxCoin, skillResetPrice(lord.talentResetNum++)]]);
    lord.talent += talent;
    for (const { id } of zgSkill) if (lord.skillLevels[id]) lord.skillLevels[id] = 1;
    return { skillLvMap: toPairs(lord.skillLevels), talent };
  },
};

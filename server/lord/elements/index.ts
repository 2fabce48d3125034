/** The five elements: five chains of upgrades, paid with gold and stones. */
import { wxTray } from '#content/tables/lord/elements';
import { attributesOf, elementTypes, nextStep, reachedRows, stonesOf } from '#rules/lord/elements';
import { unlocks } from '#rules/unlocks';
import { checkUnlocked, type Feature, itemType, refuse } from '../../core/index.ts';
import { lordGear } from '../gear.ts';

/** The row that each raised element has reached. */
type Reached = Record<number, number>;

declare module '../../core/account.ts' {
  interface Account {
    elements: { reached: Reached };
  }
}

const chains = new Map<number, typeof wxTray>(
  elementTypes.map((type) => [type, wxTray.filter((row) => row.type === type)]),
);
const chainOf = (type: number) => chains.get(type) ?? refuse('五行属性不存在');

/** What is usual at a stage: one step for every twenty stages, the elements by turns. */
function usual(stage: number): Reached {
  const steps = Math.floor((stage - unlocks.elements.gkNum) / 20);
  return Object.fromEntries(elementTypes.flatMap((type) => {
    const taken = Math.max(0, Math.ceil((steps - type + 1) / elementTypes.length));
    const row = chainOf(type).filter(({ order }) => order > 0).slice(0, taken).at(-1);
    return row ? [[type, row.id]] : [];
  }));
}

export const elements: Feature = {
  start: () => ({ elements: { reached: {} } }),

  ...lordGear<Reached>({
    name: 'elements',
    ofAccount: (account) => account.elements.reached,
    usual,
    bonus: (reached) => ({
      attributes: attributesOf(
        Object.entries(reached).flatMap(([type, id]) => reachedRows(chainOf(Number(type)), id)),
      ),
    }),
  }),

  prepare(context, stage) {
    if (stage < unlocks.elements.gkNum) return;
    context.account.elements.reached = usual(stage);
    context.grant([[itemType.wxStone, Math.floor(stage / 5)]]);
  },

  handlers: {
    FiveElements: (context) => ({
      typeIdMap: context.account.elements.reached,
      stone: context.count(itemType.wxStone),
    }),

    RaiseElement(context, { type }) {
      checkUnlocked(context.account, 'elements');
      const { reached } = context.account.elements;
      const { id, costNum } = nextStep(chainOf(type), reached[type] ?? 0) ?? refuse('已满级');
      const [[, gold], [, stone]] = costNum;
      context.spend(costNum);
      reached[type] = id;
      return { type, nextId: id, stone, yxCoin: gold };
    },

    ResetElement(context, { type }) {
      const { reached } = context.account.elements;
      const stones = stonesOf(reachedRows(chainOf(type), reached[type] ?? 0)) || refuse('还未升级，无法重置');
      delete reached[type];
      return { type, award: context.grant([[itemType.wxStone, stones]]) };
    },
  },
};

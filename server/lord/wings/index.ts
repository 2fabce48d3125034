/** The lord's wings: one pair of each kind, which grows by devouring spare copies and other wings. */
import { wingCodex, wingLev } from '#content/tables/lord/wings';
import type { WingEntry } from '#protocol/messages/lord/wings';
import { afterDevouring, foodValue, LAST_WING_LEVEL } from '#rules/lord/wings';
import { unlocks } from '#rules/unlocks';
import {
  type Account,
  checkUnlocked,
  type Feature,
  type ItemKind,
  itemType,
  listCounter,
  refuse,
} from '../../core/index.ts';
import { lordGear, usualRows } from '../gear.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The kinds of wings that the player owns, and in `worn` the id of those he wears, or 0. */
    wings: { owned: Record<number, WingEntry>; worn: number };
  }
}

const levelsOf = (id: number) => wingLev.filter(({ wingId }) => wingId === id);
const ownedWings = ({ wings }: Account, id: number) => wings.owned[id] ?? refuse('尚未拥有该神翼');
const fresh = (cfgId: number, chip: number): WingEntry => ({ cfgId, chip, exp: 0, level: 1 });

/** Wings as items. The client only shows the award, and fetches the wings on the push. */
const wingKind: ItemKind = {
  matches: (type) => wingCodex.some(({ id }) => id === type),
  grant(context, type, count, award) {
    const { owned } = context.account.wings;
    if (type in owned) owned[type].chip += count;
    else owned[type] = fresh(type, count - 1);
    listCounter(award, type, count);
    context.push('Wings', {});
  },
};

/** Takes spare copies away, and returns the experience that they give. */
function devourSpares(account: Account, id: number, count: number): number {
  const wings = ownedWings(account, id);
  if (count < 0 || count > wings.chip) refuse('神翼数量不足');
  wings.chip -= count;
  return count * foodValue(levelsOf(id), fresh(id, 0));
}

/**
 * Takes raised wings away, and returns the experience that they give. The kind starts again from a spare copy, or else
 * it is gone and taken off.
 */
function devourRaised(account: Account, id: number): number {
  const wings = ownedWings(account, id);
  const slice = account.wings;
  if (wings.level === 1) refuse('未升级的神翼不能作为材料');
  if (wings.chip > 0) slice.owned[id] = fresh(id, wings.chip - 1);
  else {
    delete slice.owned[id];
    if (slice.worn === id) slice.worn = 0;
  }
  return foodValue(levelsOf(id), wings);
}

const opening = unlocks.wings.gkNum;
const usualWings = (stage: number) => usualRows(wingCodex, { 2: opening, 3: 2600, 4: 4500, 5: 9000 }, stage);
const usualLevel = (stage: number) =>
  Math.min(LAST_WING_LEVEL, 1 + Math.floor(Math.sqrt(stage - opening) / 7));

export const wings: Feature = {
  start: () => ({ wings: { owned: {}, worn: 0 } }),
  itemKinds: [wingKind],

  ...lordGear<Pick<WingEntry, 'cfgId' | 'level'> | undefined>({
    name: 'wings',
    ofAccount: (account) => account.wings.owned[account.wings.worn],
    usual: (stage, taste) =>
      stage < opening ? undefined : { cfgId: taste.pick(usualWings(stage)).id, level: usualLevel(stage) },
    bonus: (worn) =>
      worn && { attributes: Object.fromEntries(levelsOf(worn.cfgId)[worn.level - 1].statsGroup) },
    show: ({ look }, worn) => look.wing = worn?.cfgId ?? 0,
  }),

  prepare(context, stage) {
    if (stage < opening) return;
    const [{ id }] = usualWings(stage);
    const { account } = context;
    context.grant([[id, 1], ...usualWings(opening).map((plain) => [plain.id, 2])]);
    account.wings.owned[id].level = usualLevel(stage);
    account.wings.worn = id;
  },

  handlers: {
    Wings: ({ account: { wings: { owned, worn } } }) => ({ WingMap: owned, inUse: worn }),

    WearWings({ account }, { wingId }) {
      checkUnlocked(account, 'wings');
      account.wings.worn = wingId && ownedWings(account, wingId).cfgId;
      return { wingId };
    },

    DevourWings(context, { wingId, wingList, wingChipMap }) {
      const { account } = context;
      checkUnlocked(account, 'wings');
      const eater = ownedWings(account, wingId);
      const from = eater.level;
      if (from >= LAST_WING_LEVEL) refuse('神翼已满级');
      if (wingList.includes(wingId)) refuse('神翼不能吞噬自己');
      // The spare copies go first: one that is left takes the place of a raised pair.
      const food = [
        ...Object.entries(wingChipMap).map(([id, count]) => devourSpares(account, Number(id), count)),
        ...wingList.map((id) => devourRaised(account, id)),
      ].reduce((sum, experience) => sum + experience, 0) || refuse('请先选择消耗神翼');
      const { level, exp, gold } = afterDevouring(levelsOf(wingId), eater, food);
      context.spend([[itemType.coin, gold]]);
      Object.assign(eater, { level, exp: level < LAST_WING_LEVEL ? exp : 0 });
      context.push('Wings', {});
      return { coin: gold, level: level - from };
    },
  },
};

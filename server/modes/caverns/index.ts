/** The caverns. A win spends a try and opens the next difficulty; a defeat is never reported. */
import { type CavernRow, fbleve } from '#content/tables/modes/caverns';
import { CAVERN_DIFFICULTIES, cavernKinds, cavernRowIndex } from '#rules/caverns';
import { type Account, type Feature, refuse } from '../../core/index.ts';
import { ModeBattles } from '../../shared/index.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** Today's wins, by the id of the cavern's row, and in `won` the ids of all rows that were ever won. */
    caverns: { spent: Record<number, number | undefined>; won: number[] };
  }
  interface Actions {
    cavernCleared: true;
  }
}

const battles = new ModeBattles('cavern');

const isOpen = ({ caverns }: Account, { id, difficulty }: CavernRow) =>
  difficulty === 1 || caverns.won.includes(id - 1);

const triesLeft = ({ caverns }: Account, { id, order }: CavernRow) => order - (caverns.spent[id] ?? 0);

function recordOf(account: Account) {
  const [[ygkdBar, ygkdData], [ygjkBar, ygjkData], [ygjyBar, ygjyData]] = cavernKinds.map((kind) => {
    const rows = fbleve.filter(({ chapter }) => chapter.startsWith(kind));
    return [rows.map((row) => Number(isOpen(account, row))), rows.map((row) => triesLeft(account, row))];
  });
  return { ygkdBar, ygkdData, ygjkBar, ygjkData, ygjyBar, ygjyData };
}

function rowOf(id: number, lv: number): CavernRow {
  const exists = id >= 1 && id <= cavernKinds.length && lv >= 1 && lv <= CAVERN_DIFFICULTIES;
  return exists ? fbleve[cavernRowIndex(id, lv)] : refuse('没有这个副本');
}

export const caverns: Feature = {
  start: () => ({ caverns: { spent: {}, won: [] } }),

  prepare({ account }, stage) {
    account.caverns.won = fbleve.filter(({ lock }) => lock < stage).map(({ id }) => id);
  },

  login: ({ account }) => ({ starData: recordOf(account) }),

  newDay({ account }) {
    account.caverns.spent = {};
  },
  dailyPush: ({ account }) => recordOf(account),

  handlers: {
    GetCavernData: ({ account }) => recordOf(account),

    TryCavern(context, { id, lv }) {
      const { account } = context;
      const row = rowOf(id, lv);
      if (triesLeft(account, row) <= 0) refuse('挑战次数已用尽');
      if (!isOpen(account, row)) refuse('请先通过上一难度');
      if (account.gkNum < row.lock) refuse(`通关${row.lock}关开启`);
      battles.start(context, row.id);
      return {};
    },

    CavernResult(context, { id, lv, killNum, maxHarm, check }) {
      context.checkSignature(check, lv, killNum, maxHarm);
      const { spent, won } = context.account.caverns;
      const row = rowOf(id, lv);
      const paid = battles.settle(context, { level: row.id, killNum }, () => {
        spent[row.id] = (spent[row.id] ?? 0) + 1;
        if (!won.includes(row.id)) won.push(row.id);
        context.bump('cavernCleared');
        return context.grant(row.reward);
      });
      return { id, lv, ...paid };
    },
  },
};

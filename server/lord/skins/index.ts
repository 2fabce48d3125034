/** The lord's skins: bought and raised with skin coins. */
import { type LordSkinRow, lordSkins, skinUpExpend } from '#content/tables/lord/skins';
import { isLordSkin, isLordSkinAward, lordSkinOfAward } from '#rules/items';
import { FIRST_SKIN, skinCost, skinRefund, skinStats } from '#rules/lord/skins';
import { type Account, type Feature, type ItemKind, itemType, refuse } from '../../core/index.ts';
import { grantSkin } from '../../shared/skins.ts';
import { lordGear, usualRows } from '../gear.ts';

const rowOf = (id: number) => lordSkins.find((row) => row.id === id) ?? refuse('皮肤不存在');
const entryOf = ({ lord }: Readonly<Account>, id: number) => lord.knapsack.find(({ gID }) => gID === id);
const owned = (account: Account, id: number) => entryOf(account, id) ?? refuse('尚未拥有该皮肤');

/** Lord skins as items. */
const skinKind: ItemKind = {
  matches: (type) => isLordSkin(type) || isLordSkinAward(type),
  grant(context, type, count, award) {
    grantSkin(context, type, count, award, () => {
      const entry = { gID: isLordSkin(type) ? type : lordSkinOfAward(type), glv: 1, gNum: 1 };
      context.account.lord.knapsack.push({ ...entry });
      (award.knapsack ??= []).push(entry);
    });
  },
};

/** A skin that casts a spell. The prepared accounts wear another of its quality, which helps their generals. */
const SPELL_SKIN = 505;

const bought = lordSkins.filter(({ id }) => id !== FIRST_SKIN);
/** The stage from which a skin of each quality is usual. */
const usualFrom: Record<number, number> = { 3: 180, 4: 400, 5: 750, 6: 1400, 7: 3000 };
const usualSkins = (stage: number) => usualRows(bought, usualFrom, stage);
/** Of the skins that he could have, a computer player wears one of the finest few. */
const WARDROBE = 5;
const usualLevel = (stage: number) => Math.min(skinUpExpend.length, 1 + Math.floor(stage / 40));

export const skins: Feature = {
  itemKinds: [skinKind],

  ...lordGear<{ row: LordSkinRow; level: number }>({
    name: 'skin',
    ofAccount: (account) => ({
      row: rowOf(account.lord.skinID),
      level: entryOf(account, account.lord.skinID)?.glv ?? 0,
    }),
    usual(stage, _taste, place) {
      const rows = lordSkins.filter(({ quality }) => usualFrom[quality] <= stage).slice(-WARDROBE);
      return { row: rows[place % rows.length] ?? rowOf(FIRST_SKIN), level: usualLevel(stage) };
    },
    bonus: ({ row, level }) => level ? { stats: skinStats(row, level) } : undefined,
    show: ({ look }, { row }) => look.skinId = row.id,
  }),

  prepare(context, stage) {
    const row = usualSkins(stage).find(({ id }) => id !== SPELL_SKIN);
    if (!row) return;
    context.grant([[row.id, 1], [itemType.skinCoin, 3 * stage]]);
    owned(context.account, row.id).glv = usualLevel(stage);
    context.account.lord.skinID = row.id;
  },

  handlers: {
    PutOnSkin({ account }, { id, isPutOn }) {
      owned(account, id);
      if (!isPutOn && account.lord.skinID !== id) refuse('没有穿戴该皮肤');
      account.lord.skinID = isPutOn ? id : FIRST_SKIN;
      return { id, isPutOn };
    },

    ExchangeSkin(context, { id }) {
      const { unlock, exchange } = rowOf(id);
      if (entryOf(context.account, id)) refuse('已经拥有该皮肤');
      if (unlock < 0) refuse('该皮肤只能在活动中获得');
      if (context.account.lord.level < unlock) refuse('皮肤还未解锁');
      context.spend([exchange]);
      return { skinCoin: exchange[1], award: context.grant([[id, 1]]) };
    },

    UpSkin(context, { id }) {
      if (id === FIRST_SKIN) refuse('初始皮肤无需升级');
      const knapsack = owned(context.account, id);
      const step = skinUpExpend[knapsack.glv - 1];
      const skinCoin = skinCost(step, rowOf(id)) || refuse('皮肤已满级');
      if (context.account.lord.level < step.lock) refuse(`主公等级达到${step.lock}级才能升级`);
      context.spend([[itemType.skinCoin, skinCoin]]);
      knapsack.glv++;
      return { skinCoin, knapsack };
    },

    ResetSkin(context, { id }) {
      const skin = owned(context.account, id);
      if (skin.glv <= 1) refuse('已达到最低养成，无法重置');
      const skinCoin = skinRefund(skinUpExpend, rowOf(id), skin.glv);
      skin.glv = 1;
      return { skin, award: context.grant([[itemType.skinCoin, skinCoin]]) };
    },
  },
};

/** The tokens that generals wear: wearing, merging and refining them. */
import { tokenKindOf } from '#content/tables/generals/tokens';
import type { TokenEntry } from '#protocol/messages/generals/tokens';
import { mostLocks, refinePrice, TOKENS_A_MERGE } from '#rules/generals/tokens';
import { isToken } from '#rules/items';
import { unlocks } from '#rules/unlocks';
import {
  type Account,
  checkUnlocked,
  type Context,
  type Feature,
  itemType,
  listCounter,
  refuse,
} from '../../core/index.ts';
import type { Token } from '../roster/adornments.ts';
import { type OwnedGeneral, ownedGeneral } from '../roster/roster.ts';
import { rollSkills } from './refining.ts';

declare module '../../core/account.ts' {
  interface Account {
    /** The tokens that nobody wears. A worn one lies with its general, who so can't have two. */
    tokens: { free: Record<number, Token>; lastId: number };
  }
}

const STONE = itemType.tokenStone;
const NOT_FIVE = '5个相同令牌才能合成更高级的令牌';
const preparedItems = [[3000, 12], [3001, 4], [3002, 2], [3004, 1], [STONE, 1000]];

const generalsOf = (account: Account) => Object.values(account.generals.owned).flatMap((one) => one ?? []);

function tokensOf(account: Account): Record<number, TokenEntry> {
  const entries: TokenEntry[] = [
    ...Object.values(account.tokens.free).map((token) => ({ ...token, generalId: 0 })),
    ...generalsOf(account).flatMap(({ token, wjId }) => token ? { ...token, generalId: wjId } : []),
  ];
  return Object.fromEntries(entries.map((entry) => [entry.id, entry]));
}

const announce = (context: Context): void =>
  context.push('HeroToken', { heroTokenMap: tokensOf(context.account) });

function findToken(account: Account, id: number): { token: Token; wearer?: OwnedGeneral } {
  checkUnlocked(account, 'tokens');
  const wearer = generalsOf(account).find(({ token }) => token?.id === id);
  return { token: wearer?.token ?? account.tokens.free[id] ?? refuse('令牌不存在'), wearer };
}

function takeOff({ tokens }: Account, general: OwnedGeneral | undefined): void {
  if (!general?.token) return;
  tokens.free[general.token.id] = general.token;
  delete general.token;
}

/** Uses up one group of equal tokens, and returns the kind that they are merged into. */
function melt(account: Account, ids: readonly number[]): number {
  if (ids.length !== TOKENS_A_MERGE) refuse(NOT_FIVE);
  const { cfgId } = findToken(account, ids[0]).token;
  const { free } = account.tokens;
  for (const id of ids) {
    if (free[id]?.cfgId !== cfgId) refuse(NOT_FIVE);
    delete free[id];
  }
  return tokenKindOf(cfgId).nextOrder || refuse('已是最高级的令牌');
}

export const tokens: Feature = {
  start: () => ({ tokens: { free: {}, lastId: 0 } }),

  prepare(context, stage) {
    if (stage >= unlocks.tokens.gkNum) context.grant(preparedItems);
  },

  itemKinds: [{
    matches: isToken,
    grant({ account: { tokens: held } }, cfgId, count, award) {
      for (let made = 0; made < count; made++) {
        const id = ++held.lastId;
        held.free[id] = { id, cfgId, skillGroup: [] };
      }
      listCounter(award, cfgId, count);
    },
  }],

  handlers: {
    HeroToken: (context) => ({ heroTokenMap: tokensOf(context.account), stone: context.count(STONE) }),

    WearToken(context, { id, generalId }) {
      const { account } = context;
      const { token, wearer } = findToken(account, id);
      const taker = generalId ? ownedGeneral(account, generalId) : undefined;
      if (!taker && !wearer) refuse('该令牌未被装备');
      takeOff(account, wearer);
      takeOff(account, taker);
      if (taker) {
        delete account.tokens.free[id];
        taker.token = token;
      }
      announce(context);
      return {};
    },

    MergeTokens(context, { ids: groups }) {
      if (!groups.length) refuse(NOT_FIVE);
      const award = context.grant(groups.map((ids) => [melt(context.account, ids), 1]));
      announce(context);
      return { award };
    },

    RefineToken(context, { id, lockSkill: locks }) {
      const { token } = findToken(context.account, id);
      const kind = tokenKindOf(token.cfgId);
      const kept = token.skillGroup.map((skill, place) => locks.includes(place) ? skill : undefined);
      if (!kind.skillMax) refuse('该令牌无法洗练');
      if (kept.filter(Boolean).length !== locks.length || locks.length > mostLocks(kept.length))
        refuse('锁定的技能有误');
      const stoneNeed = refinePrice(locks.length);
      context.spend([[STONE, stoneNeed]]);
      token.skillGroup = rollSkills(context.chance, kind, kept);
      return { lockSkill: token.skillGroup, stoneNeed };
    },
  },
};

/** The player's tokens. The server pushes all of them when one was worn, taken off or merged. */
import { credit, keepItems } from '#core/awards/credit';
import { controllers } from '#core/controllers';
import { G, Generalsx } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnly, defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh, request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import type { TokenEntry } from '#protocol/messages/generals/tokens';
import type { BonusStat } from '#rules/generals/bonus';
import { TOKENS_A_MERGE } from '#rules/generals/tokens';
import { isToken } from '#rules/items';
import { unlocks } from '#rules/unlocks';
import { askForPower } from '#shared/generals/askForPower';
import { addBonusSource } from '#shared/generals/statBonuses';

declare module '#core/PDA' {
  interface Features {
    heroToken: Data_heroToken;
  }
}

declare module '#core/events' {
  interface GameEvents {
    heroToken_change: void;
    heroTokenSkill_change: void;
  }
}

/** The fields of a token's bonus, each with the stat that it raises. */
const statOf = {
  atkpro: 'attackNum',
  critdmg: 'critdmg',
  crit: 'critNum',
  increaseApro: 'increaseApro',
  aspd: 'attackSpeed',
  increaseBpro: 'increaseBpro',
  range: 'range',
  penetrate: '_pj',
} satisfies Record<string, BonusStat>;
type Field = keyof typeof statOf;
const fields = Object.keys(statOf) as Field[];

const fieldOfKind = (kind: number) => fields.find((field) => field === Generalsx[kind]);

/** The rows of refined skills; a newer server may roll others. */
const knownSkills = (skills: readonly number[] = []) => skills.flatMap((id) => G.gc.Refinement[id] ?? []);

/** `tokenSkillID` lists the buffs of its triggered skills. */
export type TokenBonus = Record<Field, number> & { tokenSkillID: number[] };

class Data_heroToken {
  heroTokenMap: Record<number, TokenEntry> = {};
  /** The general from whose window the tokens were opened. */
  onClickWj = 0;

  /** All tokens, but for kinds of a newer server that this client doesn't know. */
  get all(): TokenEntry[] {
    return Object.values(this.heroTokenMap).filter(({ cfgId }) => cfgId in G.gc.token);
  }

  /** The tokens that nobody wears: all of them, or those of one kind. */
  free(kind?: number): TokenEntry[] {
    return this.all.filter(({ generalId, cfgId }) => !generalId && (kind === undefined || cfgId === kind));
  }

  getHeroToken(done?: () => void): void {
    refresh('HeroToken', {}, done);
  }

  wearToken(id: number, done?: () => void): void {
    this.hand(id, this.onClickWj, done);
  }

  unequipToken(id: number, done: () => void): void {
    this.hand(id, 0, done);
  }

  /**
   * Gives a token to a general, or takes it off with 0. The push with the new wearer may come before the reply, so
   * the former one is remembered here.
   */
  private hand(id: number, generalId: number, done?: () => void): void {
    const concerned = [generalId, this.heroTokenMap[id]?.generalId ?? 0].filter(Boolean);
    request('WearToken', { id, generalId }, () => {
      askForPower(...concerned);
      done?.();
    });
  }

  mergeToken(groups: number[][], done: (reply: ReplyOf<'MergeTokens'>) => void, failed?: () => void): void {
    request('MergeTokens', { ids: groups }, done, failed);
  }

  refineToken(id: number, lockedPlaces: number[], done: () => void): void {
    request('RefineToken', { id, lockSkill: lockedPlaces }, done);
  }

  getWjToken(generalId: number): TokenEntry | undefined {
    return this.all.find((token) => token.generalId === generalId);
  }

  getTokenSkill(generalId: number): TokenBonus {
    const token = this.getWjToken(generalId);
    const { atk = 0, aspd = 0, range = 0, penetrate = 0, crit = 0 } = token ? G.gc.token[token.cfgId] : {};
    const bonus: TokenBonus = {
      atkpro: atk,
      aspd,
      range,
      penetrate,
      crit,
      critdmg: 0,
      increaseApro: 0,
      increaseBpro: 0,
      tokenSkillID: [],
    };
    for (const { skillValue: [kind, value], TokenSkillId } of knownSkills(token?.skillGroup)) {
      const field = fieldOfKind(kind);
      if (field) bonus[field] += value;
      else if (TokenSkillId) bonus.tokenSkillID.push(TokenSkillId);
    }
    return bonus;
  }

  /** Whether a free token is better than the general's own. */
  getTokenRed(generalId: number): boolean {
    const worn = this.getWjToken(generalId)?.cfgId ?? 0;
    return this.free().some(({ cfgId }) => cfgId > worn);
  }

  tokenMergeRed(kind: number): boolean {
    return this.free(kind).length >= TOKENS_A_MERGE;
  }
}

export const heroToken = defineFeature('heroToken', () => new Data_heroToken());

export const areTokensOpen = (): boolean => g_DataMgr.pinfo.gkNum >= unlocks.tokens.gkNum;

clientOnly(heroToken, 'onClickWj');
onLogin(() => heroToken.getHeroToken());

book('RefineToken', ({ stoneNeed }) => ({ cost: { tokenStone: stoneNeed } }));

keepItems(isToken, () => heroToken.getHeroToken());

function takeTokens(tokens: Record<number, TokenEntry>): void {
  heroToken.heroTokenMap = tokens;
  for (const event of ['heroToken_change', 'heroTokenSkill_change', 'updatesx'] as const) G.event.emit(event);
  controllers.g_gameContol?.updateSZwj();
}

G_onMessage.on('HeroToken', ({ heroTokenMap, stone }) => {
  // Not by `book`, whose care for pushed balances isn't needed: a push never has the stones, so their number is never
  // newer than the replies that are still to come.
  credit({ balance: { tokenStone: stone } });
  // Whoever has had a token keeps at least one, so an empty push says nothing.
  if (Object.keys(heroTokenMap).length > 0) takeTokens(heroTokenMap);
});

G_onMessage.on('RefineToken', ({ lockSkill: skillGroup }, { id }) => {
  const token = heroToken.heroTokenMap[id];
  if (!token) return;
  takeTokens({ ...heroToken.heroTokenMap, [id]: { ...token, skillGroup } });
  if (token.generalId) askForPower(token.generalId);
});

addBonusSource((bonus, { id }) => {
  if (!areTokensOpen()) return;
  const token = heroToken.getTokenSkill(id);
  for (const field of fields) bonus[statOf[field]] += token[field];
  bonus.tokenSkill.push(...token.tokenSkillID);
});

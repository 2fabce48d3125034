/** The alliance's boss: the player's tries and fights. Tries are his own, so changing alliances gives no new ones. */
import { GetLeagueBasicsData } from '#protocol/messages/alliance/membership';
import { type BossTries, freshTries, tryPrice } from '#rules/alliance/boss';
import { type Account, type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { bounded, ModeBattles, ownPlayer, playerOf } from '../../shared/index.ts';
import { allianceOf, bannerOf, gainExp, memberEntry, memberIdsOf, ownAlliance } from '../membership/index.ts';
import { bossAfter, lairOf, lairs, payNextPlace, stateOf, wound } from './lair.ts';
import { usualHarm } from './strength.ts';

/** The boss as the player's latest fight found it, and the harm that was booked. */
interface Fight {
  allianceId: number;
  kills: number;
  hp: number;
  harm: number;
}

declare module '../../core/account.ts' {
  interface Account {
    allianceBoss: { tries: BossTries; fight?: Fight };
  }
  interface Actions {
    allianceBossFight: true;
  }
}

const battles = new ModeBattles('allianceBoss');

/** The tries that the player has left. One that he is owed counts as a free one. */
function triesOf(account: Account): BossTries {
  const { tries } = account.allianceBoss;
  return { ...tries, bossFreeNum: tries.bossFreeNum + battles.triesOwed(account) };
}

/**
 * Books the harm on the boss that was fought. The boss may have died meanwhile, or the player may have been removed.
 */
function book(context: Context, fight: Fight, claimed: number): void {
  const alliance = allianceOf(context);
  fight.harm = bounded(claimed, fight.hp);
  if (alliance?.id !== fight.allianceId) return;
  const lair = lairOf(context, alliance);
  gainExp(context, alliance, bossAfter(fight.kills).exp);
  if (lair.kills === fight.kills) fight.harm = wound(context, alliance, ownPlayer(context), fight.harm);
  else if (lair.kills === fight.kills + 1 && fight.harm > 0) payNextPlace(context, lair, context.globalId);
}

export const boss: Feature = {
  start: () => ({ allianceBoss: { tries: freshTries() } }),
  login: ({ account }) => ({ leagueData: triesOf(account) }),
  newDay({ account }) {
    account.allianceBoss.tries = freshTries();
  },

  onAllianceVisit(server, alliance, member, day) {
    const { id, exp } = bossAfter(lairOf(server, alliance).kills);
    const luck = member.computer?.chance('allianceBoss', day).between(0.7, 1.1) ?? 1;
    gainExp(server, alliance, exp);
    wound(server, alliance, member, Math.ceil(usualHarm(member.stage, id) * luck));
  },

  onAllianceLeft(server, alliance, globalId) {
    const lair = lairs.get(server, alliance.id);
    if (lair) lair.ranking = lair.ranking.filter((entry) => entry.globalId !== globalId);
    if (memberIdsOf(alliance).length === 0) lairs.delete(server, alliance.id);
  },

  handlers: {
    /** What the alliance's hall shows, most of which concerns the boss. */
    GetLeagueBasicsData(context) {
      const alliance = allianceOf(context);
      const tries = triesOf(context.account);
      if (!alliance) return GetLeagueBasicsData.reply.create(tries);
      return {
        ...bannerOf(context, alliance),
        ...stateOf(lairOf(context, alliance)),
        ...tries,
        enterLeague: alliance.id,
        selfUserData: memberEntry(context, alliance, ownPlayer(context)),
      };
    },

    GetLeagueRanking: (context) => ({
      Ranking: lairOf(context, ownAlliance(context)).ranking.flatMap(({ globalId, harm }) => {
        const member = playerOf(context, globalId);
        return member
          ? { id: member.id, name: member.name, headIcon: member.headIcon, worldBossAllHarm: harm }
          : [];
      }),
    }),

    LeagueBossCombatStart(context) {
      const alliance = ownAlliance(context);
      const lair = lairOf(context, alliance);
      const { allianceBoss } = context.account;
      const { tries } = allianceBoss;
      battles.start(context, lair.kills, () => {
        if (tries.bossFreeNum + tries.bossNum <= 0) refuse('挑战次数不足');
        context.spend([[itemType.yxCoin, tryPrice(tries)]]);
        tries[tries.bossFreeNum > 0 ? 'bossFreeNum' : 'bossNum']--;
      });
      allianceBoss.fight = { allianceId: alliance.id, kills: lair.kills, hp: lair.hp, harm: 0 };
      return { ...stateOf(lair), ...tries };
    },

    /** Books a fight. `bossId` only serves the signature, since after another member's kill it names the next boss. */
    LeagueBossCombatVictory(context, { bossId, killNum, maxHarm, check, allHarm }) {
      context.checkSignature(check, bossId, killNum, maxHarm);
      const fight = context.account.allianceBoss.fight ?? refuse('战斗已失效，请重新挑战');
      const paid = battles.settle(context, { level: fight.kills, killNum }, () => {
        book(context, fight, allHarm);
        context.bump('allianceBossFight');
        return context.grant(bossAfter(fight.kills).reward);
      });
      const alliance = allianceOf(context);
      const state = alliance ? stateOf(lairOf(context, alliance)) : { bossId: 0, bossHp: 0, bossMaxHp: 0 };
      return { ...state, ...paid, allHarm: fight.harm };
    },
  },
};

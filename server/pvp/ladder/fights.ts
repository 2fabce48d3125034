import { ladderAwards } from '#content/tables/pvp/ladder';
import type { ReplyZgCombat } from '#protocol/messages/combatLog';
import type { LadderFight, LadderRow } from '#protocol/messages/pvp/ladder';
import { localIdOf, serverOfId } from '#rules/globalIds';
import { type Context, itemType, refuse, serverOf } from '../../core/index.ts';
import { type Contender, FightArchive, fightDuel } from '../../shared/duels/index.ts';
import { ownPlayer } from '../../shared/index.ts';
import type { Ladder } from './Ladder.ts';

declare module '../../core/account.ts' {
  interface Actions {
    ladderFight: true;
  }
}

export const archive = new FightArchive<Omit<LadderFight, 'id'>, ReplyZgCombat>('ladder');

/** The name of a fighter's server. A defending general belongs to none. */
const serverNameOf = (fighter: Contender): string =>
  'serverIndex' in fighter ? serverOf(serverOfId(fighter.globalId))?.name ?? '' : '';

export function rowOf(fighter: Contender, ranking: number, likeNum = 0): LadderRow {
  const { globalId, name, headIcon, lordPower: power, lord: { look: { title: _, ...look } } } = fighter;
  const who = {
    userID: localIdOf(globalId),
    serverId: serverOfId(globalId),
    serverName: serverNameOf(fighter),
  };
  return { ...who, ...look, ranking, name, power, headIcon, likeNum };
}

/** Fights the holder of a rank for a ticket. */
export function challenge(context: Context, ladder: Ladder, rank: number): ReplyZgCombat {
  const player = ownPlayer(context);
  const own = ladder.rankOf(player.globalId);
  if (!rank || rank === own || !ladder.isWithinReach(player, rank)) refuse('无法挑战该对手，请刷新排名');
  context.spend([[itemType.ascensionCoin, 1]]);
  const fighters = [player, ladder.holderOf(rank)];
  const log = fightDuel(context, fighters[0], fighters[1]);
  const hasWon = log.winUser === context.globalId;
  if (hasWon) ladder.climb(context.globalId, rank);
  context.bump('ladderFight');

  const before = [own, rank];
  const after = ladder.rankOf(context.globalId) === own ? before : [rank, own];
  log.zgUserData.forEach((fighter, index) =>
    Object.assign(fighter, { rankBefore: before[index], rankAfter: after[index] })
  );
  const userList = fighters.map((fighter, index) => ({
    id: fighter.globalId,
    serverName: serverNameOf(fighter),
    serverIndex: serverOfId(fighter.globalId),
    userName: fighter.name,
    userIcon: fighter.headIcon,
    userPower: fighter.lordPower,
    userRank: after[index],
    userRankBefore: before[index],
  }));
  const owners = userList.map(({ id }) => id).filter((id) => context.accountWithId(id));
  archive.add(context, owners, {
    attacker: context.globalId,
    createTime: context.now,
    winUser: log.winUser,
    userList,
  }, log);
  return { ...log, award: context.grant(hasWon ? ladderAwards.won : ladderAwards.lost) };
}

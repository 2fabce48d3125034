/** Fights between lords. README.md has their rules. */
import type { ReplyZgCombat } from '#protocol/messages/combatLog';
import { mostBouts } from '#rules/duels';
import type { ServerContext } from '../../core/index.ts';
import type { Contender } from './Fighter.ts';
import { simulate, type Team } from './simulate.ts';

export { FightArchive } from './FightArchive.ts';
export type { Contender, Team };

type Dice = Pick<ServerContext, 'chance'>;

/**
 * Fights a duel. In the log `zgUserData` holds the challenger, then the defender; the caller adds their points or
 * ranks, and the `award`.
 */
export function fightDuel({ chance }: Dice, challenger: Contender, defender: Contender): ReplyZgCombat {
  const { log, winner } = simulate([[challenger], [defender]], mostBouts.duel, chance);
  return { ...log, winUser: [0, challenger.globalId, defender.globalId][winner] };
}

export interface Side {
  /** One team for each round. */
  teams: readonly Team[];
  /** What `winUser` says when this side wins. */
  winUser: number;
  leagueId?: number;
}

export interface TeamOutcome {
  /** One log for each round; `own` is team 1 in them. */
  replyZgCombat: ReplyZgCombat[];
  /** The `winUser` of the side that won more rounds; 0 for a draw. */
  winUser: number;
  /** Each lord's kills over all rounds, by global id. */
  kills: Record<number, number>;
}

export function fightTeams({ chance }: Dice, own: Side, foe: Side): TeamOutcome {
  const sides = [own, foe];
  const kills: Record<number, number> = {};
  let lead = 0;
  const replyZgCombat = own.teams.map((team, round) => {
    const { log, winner, kills: ofRound } = simulate([team, foe.teams[round] ?? []], mostBouts.team, chance);
    for (const fighter of log.zgUserData) {
      fighter.leagueId = sides[fighter.team - 1].leagueId ?? 0;
      kills[fighter.id] = (kills[fighter.id] ?? 0) + ofRound[fighter.id];
    }
    lead += [0, 1, -1][winner];
    return { ...log, winUser: sides[winner - 1]?.winUser ?? 0 };
  });
  return { replyZgCombat, winUser: lead === 0 ? 0 : sides[lead > 0 ? 0 : 1].winUser, kills };
}

/*
 * Runs one duel of the arena and books all that follows from it. `fight` draws an opponent with
 * the help of the archive's latest fights, lets the duel run, and writes the points before the
 * fight and their change into the log itself. The grades, the counters and the archived summary
 * are read from those fields, so they have to come after the points have moved.
 */
import { localIdOf } from '#rules/globalIds';
import type { ReplyZgCombat, ZgUserData } from '#protocol/messages/combatLog';
import type { ZgPkHistory } from '#protocol/messages/pvp/arena';
import { fightExp } from '#rules/arena';
import { type Context, itemType } from '../../core/index.ts';
import { FightArchive, fightDuel } from '../../shared/duels/index.ts';
import { ownPlayer } from '../../shared/index.ts';
import { board, gradeAt, opponentFor } from './board.ts';

export const archive = new FightArchive<Omit<ZgPkHistory, 'id'>, ReplyZgCombat>('arena');

/**
 * `score` is the change and `lastScore` the points before it: 500 and -12 are listed as 488. Both
 * must have been filled in by `fight`.
 */
const historyEntry = ({ id, nikeName, headIcon, lastScore, score }: ZgUserData) => ({
  id: localIdOf(id),
  userName: nikeName,
  userIcon: headIcon,
  userScore: lastScore + score,
  userChangeScore: score,
});

/**
 * Both marks only rise, so points lost later take no grade or tier back. The tier starts anew with
 * each season, the grade does not.
 */
export function noteGrade({ account: { arena } }: Context, points: number): void {
  const { id, beas } = gradeAt(points);
  arena.bestGrade = Math.max(arena.bestGrade, id);
  arena.season.bestTier = Math.max(arena.season.bestTier, beas);
}

/** Whom the player fought last, by their ids on his server; the latest first. */
const lastMet = (context: Context): number[] =>
  archive.list(context, context.globalId)
    .flatMap(({ userList }) => userList.map(({ id }) => id))
    .filter((id) => id !== localIdOf(context.globalId));

/** Finds an opponent, fights him, and moves the points of both. */
export function fight(context: Context): ReplyZgCombat {
  const { today } = context.account.arena;
  const players = [ownPlayer(context), opponentFor(context, lastMet(context))];
  const log = fightDuel(context, players[0], players[1]);
  const [own] = log.zgUserData;
  const hasWon = log.winUser === context.globalId;
  // Log and `players` are matched by index, so `players` must keep the order in which it went to
  // `fightDuel`.
  log.zgUserData.forEach((fighter, index) => {
    fighter.lastScore = board.scoreOf(context, players[index]);
    const { victory, fail } = gradeAt(fighter.lastScore);
    // Without a winner nobody's points move. Each fighter's stake follows from his own grade
    // before the fight, so one may gain more than the other loses.
    if (log.winUser) board.add(context, log.winUser === fighter.id ? victory : -fail, fighter.id);
    // Read back from the board, so that the change shown is the one that the scores really made.
    fighter.score = board.scoreOf(context, players[index]) - fighter.lastScore;
  });

  noteGrade(context, own.lastScore + own.score);
  context.bump('arenaFight');
  if (hasWon) {
    today.wins++;
    context.bump('arenaWin');
    context.bump('arenaPoints', own.score);
  }
  // Computer players have no account, and so no history is kept for them.
  const owners = players.filter(({ account }) => account).map(({ globalId }) => globalId);
  const summary = {
    winUser: localIdOf(log.winUser),
    createTime: context.now,
    userList: log.zgUserData.map(historyEntry),
  };
  archive.add(context, owners, summary, log);

  // This fight is counted before the comparison: with a limit of 10, the tenth still brings
  // experience and the eleventh only moves points.
  if (++today.fights > fightExp.fightsADay) return log;
  return { ...log, award: context.grant([[itemType.battleExp, hasWon ? fightExp.won : fightExp.lost]]) };
}

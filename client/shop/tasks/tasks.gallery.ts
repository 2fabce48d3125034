/*
 * Sets up the task window in typical states, each as a named scene with a game of its own. The
 * account is prepared on the server before the window opens, so the scenes show what the client
 * makes of real replies.
 */
import type { Context } from '#server/core/index';
import { type Gallery, type GameOptions, startGame } from '#testing';
import { ACHIEVEMENT_PAGE, UI_Task } from './UI_Task.ts';

function openTasks(options: GameOptions, page?: number): void {
  const game = startGame(options);
  UI_Task.show(page);
  // The window stays transparent until the server has answered, so a scene needs this time.
  game.wait(1);
}

function busyDay(context: Context): void {
  const { day, week } = context.account.tasks;
  context.bump('kill', 64);
  context.bump('floorCollected');
  Object.assign(day, { points: 45, opened: [1], claimed: [2] });
  Object.assign(week, { points: 735, opened: [1, 2, 3] });
}

function nearlyAllClaimed({ account }: Context): void {
  account.tasks.standings[10].level = 70;
  // Level 31 is past the last level of this kind, so it shows as claimed.
  account.tasks.standings[5].level = 31;
}

export const gallery: Gallery = {
  'tasks-fresh': () => openTasks({}),
  'tasks-busy': () => openTasks({ prepare: busyDay }),
  'tasks-achievements': () =>
    openTasks({ prepare: ({ account }) => account.tasks.standings[1].level = 1 }, ACHIEVEMENT_PAGE),
  'tasks-achievements-late': () =>
    openTasks({ account: 'stage8600', prepare: nearlyAllClaimed }, ACHIEVEMENT_PAGE),
};

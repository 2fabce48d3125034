import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import type { Screen } from '#core/screens/Screen';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { connection } from '#net/connection';
import { type Failure, requestFight } from '#net/request';
import type { Call, ReplyOf, RequestOf } from '#protocol/calls';

/** Whether a battle is on that no window holds, or is about to begin. */
const isBattleRunning = () =>
  connection.pending.some(({ isStart }) => isStart)
  || controllers.g_gameContol?._pauseCount === 0 && vv.gameMgr.gameModel !== GameMode.idle;

/**
 * Asks from a window for a fight that the server fights at once, and has `show` replay it. It has been paid for, so it
 * is also shown to a player who has left the window before the answer. But over a running battle, which would go on
 * unseen, floating tips only name what the fight has brought.
 */
export function requestDuel<C extends Call>(
  window: Screen<unknown>,
  call: C,
  fields: RequestOf<C>,
  show: (reply: ReplyOf<C>) => void,
  failed?: (why: Failure) => void,
): void {
  requestFight(call, fields, (reply, { gain }) => {
    if (!window.isOpen && isBattleRunning()) Tool.showAwardTips(gain);
    else show(reply);
  }, failed);
}

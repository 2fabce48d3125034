/*
 * Keeps the latest combat log in `duels`, whichever of three replies brought it, and merges battle
 * pass news into the lord's data before the PvP controller, if there is one, updates its mark.
 */
import { perRun } from '#engine';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import type { PushBattlePassUp, ReplyZgCombat } from '#protocol/messages/pvp';
import { G_onMessage } from '../G_onMessage.ts';

/** The combat log that came last. */
export const duels = perRun((): { g_zgCombat?: ReplyZgCombat } => ({}));

G_onMessage.on('Matching', (combat) => duels.g_zgCombat = combat);
G_onMessage.on('FriendPk', (combat) => duels.g_zgCombat = combat);
G_onMessage.on('GetZgPkHistoryVideo', ({ history }) => duels.g_zgCombat = history);

G_onMessage.on('BuyPkCoin', ({ yxCoin }) => g_DataMgr.setPinfoBy({ yxCoin: -yxCoin }));

function takePass(pass: Partial<PushBattlePassUp>): void {
  Object.assign(g_DataMgr.zhugData, pass);
  controllers.g_pk?.setTzlRed();
}

G_onMessage.on('BattlePassUp', takePass);
G_onMessage.on('GetBattlePassInfo', takePass);
// Only these two fields are picked, so that nothing else in the reply gets into `zhugData`.
G_onMessage.on(
  'GetBattlePassAward',
  ({ battlePassOne, battlePassTwo }) => takePass({ battlePassOne, battlePassTwo }),
);

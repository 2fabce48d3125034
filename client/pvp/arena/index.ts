/** Not built yet: only the replies of the arena are stored. */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';
import type { PushBattlePassUp } from '#protocol/messages/pvp/arena';

function takePass(pass: Partial<PushBattlePassUp>): void {
  Object.assign(g_DataMgr.zhugData, pass);
  controllers.g_pk?.setTzlRed();
}

G_onMessage.on('BattlePassUp', takePass);

G_onMessage.on('GetBattlePassInfo', takePass);

G_onMessage.on(
  'GetBattlePassAward',
  ({ battlePassOne, battlePassTwo }) => takePass({ battlePassOne, battlePassTwo }),
);

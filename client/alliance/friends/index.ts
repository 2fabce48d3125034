/** Not built yet: only the replies of duels with friends are stored. */
import { G_onMessage } from '#net/G_onMessage';
import { duels } from '#shared/duels/lastDuel';

G_onMessage.on('FriendPk', (combat) => duels.g_zgCombat = combat);

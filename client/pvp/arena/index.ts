/** The arena, in a scene of its own. */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { openArenaScene } from '#core/navigation/windows';
import { defineScene } from '#engine';
import { request } from '#net/request';
import { defineExpedition } from '#shared/expedition/index';
import { hasPassReward, hasTierReward, isArenaRed } from './record.ts';
import { behindGates, buildArenaScene } from './scene.tsx';

/** The slot of the arena's card in the hub, to which the main screen leads back. */
const HUB_SLOT = 6;

const lesson = guideSteps({ enter: 307 });

defineScene('pk', buildArenaScene);

defineExpedition('arena', {
  // The gates shut only once the answer is there, so that a lost one leaves the player in the hub.
  open: (whileOpen) =>
    request(
      'GetZgPkData',
      {},
      whileOpen((arena) => {
        if (!controllers.g_gameContol) return;
        lesson.enter.done();
        controllers.g_gameContol.setJumpPk();
        behindGates(() => {
          g_DataMgr.pinfo.zhengtIndex = HUB_SLOT;
          openArenaScene(arena);
        });
      }),
    ),
  red: isArenaRed,
  mainRed: isArenaRed,
  waits: () => hasTierReward() || hasPassReward(),
  events: ['arena_change'],
  lesson: lesson.enter,
});

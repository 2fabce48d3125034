/** The scene "Game": the battle with its units, and the main screen around it. */
import { defineFeature } from '#core/PDA';
import { g_prefabPath } from '#core/resPath';
import { registerPopup } from '#core/screens/popups';
import { services } from '#core/services';
import { defineScene } from '#engine';
import { G_onMessage } from '#net/G_onMessage';
import { takeLevelsAsPaid } from '../units/lord/levels.ts';
import { Fight } from './controls/Fight.ts';
import { gameGG } from './popups/gameGG.tsx';
import { jiasu } from './popups/jiasu.tsx';
import { UI_skillShow } from './practice/UI_skillShow.tsx';
import { buildGameScene } from './scene.ts';

defineScene('Game', buildGameScene);
defineFeature('Fight', () => new Fight());
registerPopup(g_prefabPath.gameGG, gameGG);
registerPopup('prefab/hall/jiasu', jiasu);
services.showSkills = (id) => UI_skillShow.show(id);

// The reply carries the experience that is left after all levels so far.
G_onMessage.on('GetZgData', ({ level }) => takeLevelsAsPaid(level));

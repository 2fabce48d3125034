/** The scene "Game": the battle with its units, and the main screen around it. */
import { G } from '#core/G';
import { defineFeature } from '#core/PDA';
import { registerPopups } from '#core/screens/popups';
import { services } from '#core/services';
import { defineScene } from '#engine';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import type { ReplyLogin } from '#protocol/messages/login';
import { takeLevelsAsPaid } from '../units/lord/levels.ts';
import { Fight } from './controls/Fight.ts';
import { gameGG } from './popups/gameGG.tsx';
import { jiasu } from './popups/jiasu.tsx';
import { UI_skillShow } from './practice/UI_skillShow.tsx';
import { buildGameScene } from './scene.ts';

declare module '#core/events' {
  interface GameEvents {
    /** Within the battle scene, a login does not fill the store anew. */
    loggedIn: ReplyLogin;
  }
}

onLogin((login) => G.event.emit('loggedIn', login));

defineScene('Game', buildGameScene);
defineFeature('Fight', () => new Fight());
registerPopups(gameGG, jiasu);
services.showSkills = (id) => UI_skillShow.show(id);

// The reply carries the experience that is left after all levels so far.
G_onMessage.on('GetZgData', ({ level }) => takeLevelsAsPaid(level));

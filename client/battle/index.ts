/** The scene "Game": the battle with its units, and the main screen around it. */
import { defineFeature } from '#core/PDA';
import { registerPopups } from '#core/screens/popups';
import { defineScene } from '#engine';
import { featureServices } from '#shared/featureServices';
import { Fight } from './controls/Fight.ts';
import './modes/stageReports.ts';
import { gameGG } from './popups/gameGG.tsx';
import { jiasu } from './popups/jiasu.tsx';
import { UI_skillShow } from './practice/UI_skillShow.tsx';
import { buildGameScene } from './scene.ts';

defineScene('Game', buildGameScene);
defineFeature('Fight', () => new Fight());
registerPopups(gameGG, jiasu);
featureServices.showSkills = (id) => UI_skillShow.show(id);

/** The game's page with what the browser's benchmarks do inside it. */
import '#client/main';
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { game } from '#client/battle/game';
import { GameMode } from '#core/battleModes';
import { type MainButtonName, mainEntries, selfOpeningOffers } from '#core/mainEntries';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { openWindows } from '#core/screens/openWindows';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { stage, VIEW } from '#engine';
import type { BrowserRun } from '#engine/browser/run';
import { stageConfig } from '#server/battle/stages/index';
import { startCrowd } from '#testing/crowd';
import { median } from './statistics.ts';

/** What a timed frame belongs to: a fight, or the first second of a window. */
export type FrameMark = 'stage' | 'window';

interface Load {
  drawCalls: number;
  textureBytes: number;
}

declare global {
  var measureBattle: () => Promise<Load & { frameRatio: number }>;
  var playRealStages: () => Promise<Load>;
}

// The offers that open by themselves would hold the battle.
selfOpeningOffers.allowed = false;

const WARM_TURNS = 40;
const TURNS = 31;
const GROUPS_A_TURN = 9;

const nextFrame = () => new Promise(requestAnimationFrame);

/** Plays for some seconds, and draws only twice in each: without a graphics card, more would take many minutes. */
async function play(seconds: number, goesOn = () => true): Promise<void> {
  for (let half = 0; half < seconds * 2 && goesOn(); half++) {
    for (let step = 0; step < 30; step++) stage.step();
    inspected?.run.draw();
    await nextFrame();
  }
}

/** Twenty stages of as many chapters, so that maps and enemies differ. */
async function playStages(field: game): Promise<void> {
  for (let chapter = 1; chapter <= 20; chapter++) {
    const number = 100 + 31 * chapter;
    g_DataMgr.pinfo.gkNum = number - 1;
    vv.gameMgr.levelList = X.getLeveData({ gkConfig: stageConfig(number) });
    field.startGame();
    await play(15, () => !field.waves.isSpent);
  }
}

/**
 * Makes the function that moves and draws so many sprites with PixiJS alone, from as many textures as the game shows.
 */
async function barePixi(count: number, pages: number): Promise<() => void> {
  const renderer = new WebGLRenderer();
  const root = new Container();
  await renderer.init({ ...VIEW });
  const textures = Array.from(
    { length: pages },
    () => Texture.from({ resource: new Uint8Array(4), width: 1, height: 1 }),
  );
  const sprites = Array.from(
    { length: count },
    (_, i) => root.addChild(new Sprite(textures[Math.floor(i / count * pages)])),
  );
  let time = 0;
  return () => {
    time++;
    sprites.forEach((sprite, i) => {
      // As a puppet's piece moves: it shifts, turns and squashes.
      sprite.position.set((i * 37 + time) % VIEW.width, (i * 91 + time) % VIEW.height);
      sprite.rotation = (i + time) / 50;
      sprite.scale.set(20 + time % 7, 20 - time % 5);
    });
    renderer.render(root);
  };
}

/**
 * Milliseconds of a turn's frames. They are timed five at a time, as the page's clock is too coarse for one,
 * and the median leaves out those in which the processor was taken away.
 */
async function timeOf(frame: () => void): Promise<number> {
  const times: number[] = [];
  for (let group = 0; group < GROUPS_A_TURN; group++) {
    await nextFrame();
    const start = performance.now();
    for (let i = 0; i < 5; i++) frame();
    times.push(performance.now() - start);
  }
  return median(times);
}

/** Takes the game out of the page's own loop. */
async function takeOver(): Promise<{ field: game; run: BrowserRun }> {
  const field = controllers.g_gameContol;
  const run = inspected?.run;
  if (!(field instanceof game) || !run) throw new Error('The scene "Game" is not running.');
  run.running = false;
  // The day's announcement opens by itself and would hold the battle.
  await play(3);
  UIManager.hideAll();
  return { field, run };
}

const heaviest = (loads: Load[]): Load => ({
  drawCalls: Math.max(...loads.map(({ drawCalls }) => drawCalls)),
  textureBytes: Math.max(...loads.map(({ textureBytes }) => textureBytes)),
});

globalThis.measureBattle = async () => {
  const { field, run } = await takeOver();
  await playStages(field);
  startCrowd(field, 40);
  await play(20);

  const loads: typeof run.screen.load[] = [];
  const ownFrame = () => {
    stage.step();
    run.draw();
  };
  // Both sides are warmed up until their code is compiled, as it is for most of the time that anyone plays.
  for (let i = 0; i < WARM_TURNS; i++) {
    await timeOf(ownFrame);
    loads.push(run.screen.load);
  }
  const mean = (key: 'quads' | 'pages') =>
    Math.round(loads.reduce((sum, load) => sum + load[key], 0) / loads.length);
  const bareFrame = await barePixi(mean('quads'), mean('pages'));
  for (let i = 0; i < WARM_TURNS; i++) await timeOf(bareFrame);
  const ratios: number[] = [];
  for (let turn = 0; turn < TURNS; turn++) ratios.push(await timeOf(ownFrame) / await timeOf(bareFrame));
  if (!field.running || field._monsterArr.length < 36) throw new Error('The crowd did not hold.');
  return { frameRatio: median(ratios), ...heaviest(loads) };
};

/** The buttons of the windows whose first opening brings the most pixels. */
const LARGEST_WINDOWS: MainButtonName[] = [
  'btn_cz',
  'btn_manor',
  'btn_lianmeng',
  'btn_zm',
  'btn_boboji',
  'btn_add',
  'btn_zt',
  'btn_chat',
  'btn_rank',
  'btn_map',
];
const FRAMES_A_WINDOW = 60;
const ARENA = 10301;
const STAGE_FRAMES = 60 * 60;
const DUEL_FRAMES = 15 * 60;

/**
 * Opens the largest windows for the first time, and plays a minute of stages as the server deals them, with automatic
 * skills, and a duel. Each frame has its own turn of the page.
 */
globalThis.playRealStages = async () => {
  const { field, run } = await takeOver();
  const loads: Load[] = [];
  const drawFrame = async (mark?: FrameMark) => {
    await nextFrame();
    if (mark) console.timeStamp(`${mark} begins`);
    stage.frame();
    run.draw();
    if (mark) console.timeStamp(`${mark} ends`);
    loads.push(run.screen.load);
  };
  // Without a graphics card, filling the pixels would be timed as script.
  WebGL2RenderingContext.prototype.drawElements = () => {};
  run.onFrame = () => {};
  for (const button of LARGEST_WINDOWS) {
    mainEntries.get(button)?.open();
    for (let frame = 0; frame < FRAMES_A_WINDOW; frame++) await drawFrame('window');
    UIManager.hideAll();
  }
  // A player looks at the main screen for a moment before starting.
  for (let frame = 0; frame < 5 * 60; frame++) await drawFrame();
  // The textures are those of fights: no player opens ten windows in as many seconds.
  loads.length = 0;
  field.turnAutoSkill(true);
  field.node.nameMap().btn_levelStart.emit('click', field.node);
  let fighting = 0;
  for (let frame = 0; frame < STAGE_FRAMES; frame++) {
    if (field.speedRate !== 2.5) field.setSpeed(2.5);
    await drawFrame('stage');
    if (field.running && field.mode === GameMode.stage) fighting++;
  }
  if (fighting < STAGE_FRAMES / 2) throw new Error('The stages did not go on.');

  Tool.jumpTo(ARENA);
  for (let frame = 0; frame < DUEL_FRAMES; frame++) {
    const challenge = stage.scene.name === 'pk' && stage.canvas?.nameMap().btn_tz;
    if (challenge && frame === DUEL_FRAMES / 3) challenge.emit('click', challenge);
    await drawFrame();
  }
  if (!openWindows.popups.has('prefab/pk/zgpk')) throw new Error('There was no duel.');
  return heaviest(loads);
};

/** A beginner, who does what the tutorial's finger shows and knows nothing that isn't on the screen. */
import { guideHook } from '#core/guide';
import { centreOf, stage, STEP } from '#engine';
import { type Game, startGame } from './game.ts';
import type { Player } from './Player.ts';

/** A person looks for a moment before tapping; windows come to rest in that time. */
const GLANCE = 0.4;

/** What lies in a beginner's way while no finger shows, and is tapped away. */
const waysOn = [
  'getAward/btn_true',
  'getNCard/hbg',
  'getCard/hbg',
  'gameGG/btn_back',
  'gameOver/btn_next',
  'gameOver/btn_back',
  'btn_levelStart',
];

export const seesFinger = (player: Player): boolean => player.find('guide/finger') !== undefined;

const looksAtFinger = (player: Player) => seesFinger(player) && seesFinger(player.wait(GLANCE));

function doAsShown(player: Player): void {
  const spot = player.get('guide/spot');
  const goal = player.find('guide/goal');
  if (goal) player.drag(spot, goal);
  else player.tapAt(centreOf(spot.getWorldBox()));
}

/** Taps the lit place, or drags it to the second one. False when there is no finger to follow. */
export function followFinger(player: Player): boolean {
  const seen = looksAtFinger(player);
  if (seen) doAsShown(player);
  return seen;
}

/** Takes a reward, turns a card, goes on from a battle's end. False when there is only watching to do. */
function tapOn(player: Player): boolean {
  const button = waysOn.flatMap((path) => player.find(path) ?? []).find((node) => player.canTap(node));
  if (button) player.tapAt(centreOf(button.getWorldBox()));
  return button !== undefined;
}

/**
 * Plays as a beginner until something holds. `atFinger` runs whenever he sees the finger; when it answers true, he
 * looks again before he follows.
 */
export function followTutorial(
  player: Player,
  until: () => unknown,
  atFinger?: () => boolean,
  minutes = 15,
): void {
  const end = player.device.clock.now + minutes * 60_000;
  while (!until()) {
    if (player.device.clock.now > end || stage.paused) {
      throw new Error(`The beginner is stuck. Shown: ${player.texts().slice(-40).join(' | ')}`);
    }
    if (!looksAtFinger(player)) {
      if (!tapOn(player)) player.wait(15 * STEP);
      continue;
    }
    if (!until() && !atFinger?.()) doAsShown(player);
  }
}

/** A new account that has been played until the finger shows that step. */
export function playToStep(step: number): Game {
  const game = startGame({ account: 'new' });
  followTutorial(game, () => guideHook.listener?.shown === step && seesFinger(game));
  return game;
}

/*
 * Opens the boss challenge at its first and last bosses, and from there the details and the sweep
 * window, for the gallery.
 */
import { ScrollView } from '#engine';
import { type Gallery, type GameOptions, startGame } from '#testing';
import { openChallenge } from '#testing/expedition';

const openBosses = (account: GameOptions['account']) =>
  openChallenge(startGame({ account }), 'bossChallenge');

function lastBosses() {
  const game = openBosses('stage8600');
  // Infinity asks for the very end of the list, however many bosses there are.
  game.get('UIboss/scroller').require(ScrollView).scrollTo(Infinity);
  return game.wait(0.5);
}

export const gallery: Gallery = {
  'bossChallenge-first': () => openBosses('stage150'),
  'bossChallenge-last': lastBosses,
  'bossChallenge-details': () => lastBosses().tap('btn_boss'),
  'bossChallenge-sweep': () => openBosses('stage150').tap('btn_sweep'),
};

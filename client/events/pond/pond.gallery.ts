/*
 * Sets up the pond's scenes for the gallery. Each starts a game, walks through the manor to the
 * pond by way of `enter`, and taps on to the view wanted. `goodDay` stocks the account beforehand
 * for the scenes that need bait, catches or coins.
 */
import type { Context } from '#server/core/index';
import { type Gallery, startGame, tapEntry } from '#testing';
import { baits, FISH_COIN } from './record.ts';
import { View_answer } from './View_answer.tsx';

function goodDay(context: Context): void {
  // The bait granted is `baits[2]`, the one that the catch scene chooses with index 2.
  context.grant([[FISH_COIN, 2e8], [baits[2], 9999], [4002, 1], [4009, 1], [4063, 1], [4080, 1]]);
  context.bump('lineCast', 4);
}

const enter = (prepare?: (context: Context) => void) =>
  tapEntry(startGame({ account: 'stage2000', prepare }), 'btn_manor').tap('btn_yutang').wait(1);

export const gallery: Gallery = {
  'pond-waiting': () => enter(),
  'pond-cast': () => enter(goodDay).tap('btn_diaoyu').wait(0.1),
  'pond-catch': () => {
    const game = enter(goodDay).tapNth('btn_bait', 2).tap('btn_autoTrue');
    // The float gets a child when the catch begins its leap, so the scene stops with the fish in
    // the air.
    game.until(() => game.get('float').children.length > 0, 60);
  },
  'pond-quiz': () => {
    const game = enter();
    // Shown directly, as a cast can't be relied on to bring a bottle.
    View_answer.show({ bottleId: 44, isAuto: false });
    game.wait(1);
  },
  'pond-codex': () => enter(goodDay).tap('btn_map').wait(1),
  'pond-codex-legends': () => enter(goodDay).tap('btn_map').tap('btn_class5').wait(1),
  'pond-milestones': () => enter(goodDay).tap('btn_map').tap('jifen').wait(1),
  'pond-tasks': () => enter(goodDay).tap('UIfishpond/btn_task').wait(1),
  'pond-packs': () => enter().tap('UIfishpond/btn_pay').wait(1),
  'pond-shop': () => enter().tap('UIfishpond/btn_shop').wait(1),
};

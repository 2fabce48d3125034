import type { Context } from '#server/core/index';
import { type Gallery, startGame, tapEntry } from '#testing';

const pond = (prepare?: (context: Context) => void) =>
  tapEntry(startGame({ account: 'stage2000', prepare }), 'btn_zm').tap('btn_jlc').wait(0.3);

export const gallery: Gallery = {
  'koi-pond': () => pond(),
  'koi-pond-chosen': () => pond((context) => context.grant([[156, 1], [162, 1]])).tap('koiCell').wait(0.5),
};

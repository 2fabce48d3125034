/*
 * Opens the road from the main screen at its start, with the first section bought, and at the tab
 * of the eighth section.
 */
import { type Gallery, startGame, tapEntry } from '#testing';

export const gallery: Gallery = {
  'road-start': () => tapEntry(startGame({ account: 'stage30' }), 'btn_map'),
  'road-bought'() {
    const game = startGame({
      account: 'stage300',
      prepare: ({ account }) => account.road[0].seniorBuy = true,
    });
    return tapEntry(game, 'btn_map');
  },
  'road-last-section': () => tapEntry(startGame({ account: 'stage8600' }), 'btn_map').tap('btn_section8'),
};

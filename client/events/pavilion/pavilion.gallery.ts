/*
 * Sets up the pavilion's scenes for the gallery, each a game opened in a given state and led by
 * taps to the view wanted. `halfSearched` is a record shared by two of them, with opened, marked
 * and closed cells side by side.
 */
import { CELLS, cellStatus } from '#rules/pavilion';
import { type Gallery, openPavilion } from '#testing';
import { Film } from '#testing/shapes';

const { closed, marked, opened } = cellStatus;
/**
 * Positions 0, 3, 6 and so on are opened and carry an id; position 0 falls back to 1, since an id
 * of 0 goes with the unopened cells. The four marked positions are not multiples of 3, so the
 * first test doesn't swallow them.
 */
const halfSearched = {
  floor: 130,
  finalTreasure: 401401,
  ruler: 12,
  rulerProcess: 64,
  rulerUsed: 1,
  treasure: Array.from({ length: CELLS }, (_, position) => ({
    id: position % 3 ? 0 : position || 1,
    status: position % 3 === 0 ? opened : [4, 7, 16, 23].includes(position) ? marked : closed,
  })),
};

export const gallery: Gallery = {
  'pavilion-fresh': () => openPavilion(0),
  'pavilion-halfSearched': () => openPavilion(123_456_789, halfSearched),
  'pavilion-chooser': () =>
    openPavilion(9, halfSearched).tap('btn_choose').wait(0.5).tapNth('btn_choice', 2).wait(1),
  'pavilion-drawers': () => {
    const game = openPavilion(40, { finalTreasure: 7 }).tap('btn_auto').wait(0.3);
    // Each call moves the game on by 0.09, so the frames follow one another through the automatic
    // run.
    return new Film(8, () => game.wait(0.09));
  },
  'pavilion-tasks': () => openPavilion(9).tap('UIhiddenArtifact/btn_task').wait(1),
  'pavilion-packs': () => openPavilion(9).tap('UIhiddenArtifact/btn_buy').wait(1),
  'pavilion-shop': () => openPavilion(9).tap('UIhiddenArtifact/btn_shop').wait(1),
};

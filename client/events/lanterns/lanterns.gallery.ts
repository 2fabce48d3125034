/*
 * Sets up the lantern screen and its side windows in fixed states, reached through the given
 * record or by taps.
 */
import { type Gallery, openLanterns } from '#testing';

/**
 * Ten prizes and five gaps, so that lit lanterns stand among dark ones.
 */
const opened = [1, 0, 2, 40, 0, 3, 55, 0, 4, 8, 0, 5, 70, 0, 95];

export const gallery: Gallery = {
  'lanterns-dark': () => openLanterns(0),
  'lanterns-tenLit': () => openLanterns(123_456_789, { opened }),
  'lanterns-fireworks': () => openLanterns(10).tap('btn_ten'),
  'lanterns-tasks': () => openLanterns(9).tap('UIGoldenDragon/btn_task').wait(1),
  'lanterns-packs': () => openLanterns(9).tap('UIGoldenDragon/btn_buy').wait(1),
  'lanterns-ranking': () => openLanterns(9).tap('UIGoldenDragon/btn_rank').wait(1),
  'lanterns-rank-rewards': () => openLanterns(9).tap('UIGoldenDragon/btn_rank').tap('btn_rankAward').wait(1),
};

/*
 * Leads to the technology window in three states: untouched, with high levels for the third job,
 * and after a tap on reset.
 */
import type { Gallery } from '#testing';
import { openHall } from '#testing/alliance';

export const gallery: Gallery = {
  'alliance-technology': () => openHall().tap('btn_technology'),
  'alliance-technology-high': () =>
    openHall({ prepare: ({ account }) => account.technology.levels[2] = [30, 29, 10, 3, 0, 0, 0] })
      .tap('btn_technology').tap('tab_3'),
  'alliance-technology-reset': () => openHall().tap('btn_technology').tap('btn_reset'),
};

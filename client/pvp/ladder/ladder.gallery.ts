/*
 * Names the ladder's scenes for the gallery. Each entry is a function, so its steps run when the
 * scene is called for and not on import.
 */
import type { Gallery } from '#testing';
import { challengeLast, openLadder, tapAway } from '#testing/ladders';

/**
 * Friday is used for the scenes within a season and Monday for the truce.
 */
const [MONDAY, FRIDAY] = [1, 5];
/**
 * Leaves the ladder open after one finished challenge, with its result tapped away.
 */
const ranked = () => tapAway(challengeLast(openLadder(FRIDAY)));

export const gallery: Gallery = {
  'ladder-season': () => openLadder(FRIDAY),
  'ladder-truce': () => openLadder(MONDAY),
  'ladder-result': () => challengeLast(openLadder(FRIDAY)),
  'ladder-records': () => tapAway(challengeLast(ranked())).tap('btn_record').wait(1),
  'ladder-no-records': () => openLadder(FRIDAY).tap('btn_record').wait(1),
  'ladder-rewards': () => ranked().tap('btn_award').wait(1),
  'ladder-ranking': () => openLadder(FRIDAY).tap('UICrosssuit/btn_rank').wait(1),
  'ladder-shop': () => openLadder(FRIDAY).tap('UICrosssuit/btn_shop').wait(1),
  'ladder-shop-generals': () => openLadder(FRIDAY).tap('UICrosssuit/btn_shop').tap('btn_generals').wait(1),
};

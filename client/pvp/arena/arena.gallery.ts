/*
 * Names the arena's views for the gallery and tells how to reach each. Every entry is a function
 * that enters the arena afresh and taps its way on, so no entry depends on another.
 */
import type { Gallery } from '#testing';
import { enterArena, fightOnce } from '#testing/pvp';

/**
 * Has six wins, no free fights, and the first box and first tier already taken, so that taken and
 * untaken rewards appear together.
 */
const veteran = () =>
  enterArena({
    account: 'stage2000',
    prepare({ account }) {
      account.name = '江东第一小霸王';
      Object.assign(account.arena.today, { wins: 6, freeFights: 0, boxesTaken: [1] });
      account.arena.season.tiersTaken = [1];
    },
  });

export const gallery: Gallery = {
  'arena-beginner': () => enterArena(),
  'arena-veteran': () => veteran().tap('box3'),
  'arena-rules': () => enterArena().tap('wen'),
  'arena-rewards-day': () => enterArena().tap('btn_pmjl'),
  'arena-rewards-season': () => enterArena().tap('btn_pmjl').tap('btn_season').tap('tier6'),
  'arena-rewards-tiers': () => veteran().tap('btn_pmjl').tap('btn_tiers'),
  'arena-ranking': () => veteran().tap('btn_tsrank').wait(0.5),
  'arena-history-empty': () => enterArena().tap('btn_jl').wait(0.5),
  'arena-history': () => fightOnce(fightOnce(fightOnce(enterArena()))).tap('btn_jl').wait(0.5),
  'arena-pass': () => enterArena().tap('btn_tzl').wait(0.5),
};

/*
 * Brings the war's windows into the states to be looked at, each entry starting its own game and
 * tapping its way there.
 */
import { secondsADay } from '#server/core/index';
import { type Gallery, startGame } from '#testing';
import { fridayEvening, joinWar, openChallenge } from '#testing/expedition';
import { UIRankSan } from './UIRankSan.tsx';

const joined = () => joinWar({ account: 'stage2000' });

/**
 * Goes three days on, past the end of the war, and reloads so that the client logs in to the
 * settled state.
 */
function settled() {
  const game = joined();
  game.server.moveClock(3 * secondsADay);
  return openChallenge(game.reload(), 'war');
}

export const gallery: Gallery = {
  'campWar-choice': () => openChallenge(startGame({ account: 'stage60', now: fridayEvening }), 'war'),
  'campWar-settled': settled,
  'campWar-star': () => settled().tap('btn_star'),
  'campWar-inspire': () => joined().tap('btn_inspire'),
  'campWar-ranks': () => joined().tap('UIThreeCountry/btn_rank').tap('btn_all'),
  'campWar-bare-ranks': () => {
    const game = joined();
    UIRankSan.show();
    game.wait(1);
  },
  'campWar-rewards': () => joined().tap('btn_rewards'),
};

/*
 * Supplies the scenes of the invasion's windows by name. Each entry is a function that starts a
 * game of its own, so no scene depends on what another has done. `afterHarm` sets up the account
 * before the window opens, `daily` and `world` build on it, and `fought` carries a scene through a
 * fight to its end screen.
 */
import { controller, type Gallery, type Game, startGame } from '#testing';
import { fightChallenge, fridayEvening, openChallenge } from '#testing/expedition';

const afterHarm = (harm: number) =>
  openChallenge(
    startGame({
      account: 'stage8600',
      now: fridayEvening,
      prepare(context) {
        Object.assign(context.account.dailyBoss, { harm, bestHarm: harm, claimed: [1, 2] });
        context.account.bountyPass.exp = 2300;
      },
    }),
    'invasion',
  );

const daily = () => afterHarm(1e8);
const world = () => daily().tap('btn_world').wait(0.6);

/**
 * The fight runs for a while before it is stopped by hand, so that there is damage to show. The
 * last wait leaves the end window time to appear.
 */
function fought(game: Game): Game {
  fightChallenge(game, 'invasion').wait(25);
  controller().setGameOver(false);
  return game.wait(1.2);
}

export const gallery: Gallery = {
  'invasion-first': () => openChallenge(startGame({ account: 'stage600' }), 'invasion'),
  'invasion-skill': () => daily().tap('skill1'),
  'invasion-defeated': () => afterHarm(5e10),
  'invasion-world': world,
  'invasion-fatigue': () => daily().tap('btn_fatigue'),
  'invasion-box': () => world().tap('btn_lastHit'),
  'invasion-ranks': () => world().tap('UIyjrq/btn_rank'),
  'invasion-rewards': () => world().tap('btn_rankAward'),
  'invasion-shop': () => world().tap('UIyjrq/btn_shop'),
  'invasion-pass': () => daily().tap('btn_pass'),
  'invasion-end-daily': () => fought(afterHarm(0)),
  'invasion-end-world': () => fought(world()),
  'invasion-end-no-box': () =>
    fought(
      openChallenge(startGame({ account: 'stage2000', now: fridayEvening }), 'invasion').tap('btn_world')
        .wait(0.6),
    ),
};

/** Battles whose start was answered into a broken connection, or asked for on a very slow one. */
import { expect, test } from 'vitest';
import { connection } from '#net/connection';
import { request } from '#net/request';
import { breakAt, breakBefore, controller, type Game, loseReply, startGame } from '#testing';
import { openHall } from '#testing/alliance';
import { type Challenge, endBattle, fridayEvening, joinWar, openChallenge } from '#testing/expedition';

const open = (mode: Challenge) =>
  openChallenge(startGame({ account: 'stage2000', now: fridayEvening }), mode);

/** The window, the button that starts its fight, and what that costs on the server. */
const fights: Record<string, [open: () => Game, button: string, held: (game: Game) => unknown]> = {
  trial: [() => open('trial'), 'btn_tiaoz', ({ account }) => account.trial.freeTries],
  'daily boss': [() => open('invasion'), 'btn_fight', ({ account }) => account.dailyBoss.tiredNum],
  'world boss': [
    () => open('invasion').tap('btn_world').wait(0.5),
    'btn_fight',
    ({ account }) => account.worldBoss.tries,
  ],
  "alliance's boss": [
    () => openHall().tap('btn_boss').wait(0.5),
    'btn_fight',
    ({ account }) => account.allianceBoss.tries,
  ],
  war: [joinWar, 'btn_start', ({ account }) => account.campWar.challenges],
};

/**
 * The idle battle runs too, but in mode 0, so running alone wouldn't show that a fight has begun.
 */
const isFighting = () => controller().mode > 1 && controller().running;

test.each(Object.entries(fights))(
  'the fight of the %s begins after the reconnect when the answer to its start was lost, and costs one try',
  (_, [enter, button, held]) => {
    // A first game without any trouble shows what the start leaves on the server. The second one,
    // which loses the answer, must end up with the same number, so the expected values needn't be
    // written down for each fight.
    const undisturbed = enter();
    undisturbed.tap(button).until(isFighting);
    const cost = held(undisturbed);
    const game = enter();
    loseReply(game, () => game.tap(button)).until(isFighting, 10);
    expect(held(game)).toEqual(cost);
  },
);

test('a server that takes the try without giving it back has let the fight start, which begins then', () => {
  const [enter, button, held] = fights.trial;
  const game = enter();
  loseReply(game, () => {
    game.tap(button);
    // Whoever goes on to something else has seen the answer, as far as a server can tell.
    request('GetCoin', {});
  }).until(isFighting, 10);
  // One start leaves 4 free tries, so the lost answer has not cost a second one.
  expect(held(game)).toBe(4);
});

test('the next floor begins after the reconnect, too', () => {
  const [enter, button, held] = fights.trial;
  const game = enter();
  // The first fight has to be won before its end screen offers the button to the next floor.
  endBattle(game.tap(button).until(isFighting));
  loseReply(game, () => game.tap('btn_slvideo')).until(isFighting, 10);
  // Two starts were paid for, the first floor and the next: one leaves 4 tries, two leave 3.
  expect(held(game)).toBe(3);
});

// Each case ends the running battle in its own way, so that the request which starts the next
// floor fails either before it is sent or before it arrives.
test.each<[string, (game: Game) => unknown]>([
  ['never left, as the connection was down', (game) => {
    breakAt('GetTrialData')(game);
    game.network.up = false;
    endBattle(game).wait(4).network.up = true;
  }],
  ['was lost on its way', (game) => breakBefore('TryTrial')(endBattle(game))],
])('the next floor is started on the server too when the first request %s', (_, goOn) => {
  const [enter, button] = fights.trial;
  const game = enter().tap(button).until(isFighting);
  const { cleared } = game.account.trial;
  // From here on no button is tapped: after each win the next floor has to begin by itself.
  controller().turnAutoSkill(true);
  endBattle(game).until(isFighting);
  // So early in a fight, the server gives the try back until the result comes.
  game.network.cut();
  game.wait(0.1).until(() => connection.loadOpen).wait(0.5);
  goOn(game);
  endBattle(game.until(isFighting));
  // Three battles were won since the count was taken: the one before the cut, the one that goOn
  // ends, and the last. Had the server not heard of a floor's start, its win would be missing
  // here.
  expect(game.account.trial.cleared).toBe(cleared + 3);
});

test('on a very slow line a second tap starts no second battle', () => {
  const [enter, button, held] = fights.trial;
  const game = enter();
  game.network.latency = 4;
  // The second tap comes 6 after the first, and the wait of 12 gives a second start, if there were
  // one, time to show in the count.
  game.tap(button).wait(6).tap(button).wait(12);
  expect(held(game)).toBe(4);
});

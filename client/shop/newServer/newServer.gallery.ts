/*
 * Scenes of the events window, each opened through its main-screen button and then tapped through
 * to one tab or event.
 */
import { G } from '#core/G';
import { PDA } from '#core/PDA';
import { secondsADay } from '#server/core/index';
import type { Gallery } from '#testing';
import { goShopping } from '#testing/welfare';

export const gallery: Gallery = {
  'welfare-events-opening': () => goShopping('btn_Activity', { account: 'stage300' }).tap('event12'),
  'welfare-events-shop': () => goShopping('btn_Activity').tap('btn_week').tap('event4'),
  'welfare-events-mount': () => {
    const game = goShopping('btn_Activity', { account: 'stage300' }).tap('btn_week');
    // Which events run depends on the week, so the server's clock goes on a week at a time until
    // event 14 is listed.
    while (!game.find('event14')) {
      game.server.moveClock(7 * secondsADay);
      game.wait(1);
    }
    return game.tap('event14');
  },
  'welfare-events-sixteen'() {
    const game = goShopping('btn_Activity', { account: 'stage300' }).tap('btn_week');
    const { week } = PDA.Activity;
    const [event] = week.events;
    // Copies of one running event stand in for ids 1 to 16, the whole range that has hosts in the
    // week.
    week.events = Array.from({ length: 16 }, (_, index) => ({ ...event, id: index + 1 }));
    // The record was written directly, so the window has to be told.
    G.event.emit('newMonthEventData_change');
    return game.wait(0.3);
  },
  'welfare-events-month': () =>
    goShopping('btn_Activity', { account: 'stage8600' }).tap('btn_month').tap('event2'),
};

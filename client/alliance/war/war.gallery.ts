/*
 * Defines the scenes of the alliance war that the gallery can show, each as a function that starts
 * a game and taps its way to one window.
 */
import type { Gallery } from '#testing';
import { goToWar, openWar } from '#testing/allianceWar';
import { secondsADay } from '#server/core/index';

const atWar = (account: 'stage600' | 'stage8600' = 'stage600') =>
  openWar('challenge', { account, prepare: goToWar });
/**
 * Shared by the scenes that start from the formation; the wait gives the window time to open
 * before the next tap.
 */
const editor = () => atWar().tap('btn_camp').wait(0.5);

export const gallery: Gallery = {
  'allianceWar-signUp': () => openWar('signUp'),
  'allianceWar-no-kills': () => openWar('signUp').tap('btn_signUp').wait(3).tap('tab_kills'),
  'allianceWar-challenge': () => atWar(),
  'allianceWar-kills': () => atWar('stage8600').tap('tab_kills'),
  'allianceWar-rest': () => openWar('rest', { account: 'stage8600' }),
  'allianceWar-rewards': () => atWar().tap('btn_reward'),
  'allianceWar-formation': editor,
  'allianceWar-members': () => editor().tap('slot_2_5'),
  'allianceWar-plan': () => editor().tap('btn_formation'),
  'allianceWar-opponent': () => atWar('stage8600').tap('btn_target'),
  'allianceWar-records': () => {
    const game = atWar('stage8600');
    // A quarter of a day is six hours. The clock moves before the record list is opened, and the
    // game then runs on for a while.
    game.server.moveClock(secondsADay / 4);
    return game.wait(8).tap('btn_record');
  },
};

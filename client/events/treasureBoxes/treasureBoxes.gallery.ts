/*
 * Stages the chest screen and its side windows for pictures, some as single scenes and some as
 * films of an animation.
 */
import { type Gallery, openBoxes } from '#testing';
import { Film } from '#testing/shapes';

/**
 * Four of the eight prizes are out: `openList` has their ids at the places of their chests, and 0
 * where a chest is closed.
 */
const halfOpen = {
  prizes: [8, 15, 35, 61, 79, 97, 110, 130],
  openList: [61, 0, 0, 15, 0, 97, 130, 0],
  refreshTimes: 1,
  daysSigned: 1,
};

export const gallery: Gallery = {
  'treasureBoxes-fresh': () => openBoxes(0),
  'treasureBoxes-halfOpen': () => openBoxes(123_456_789, halfOpen),
  'treasureBoxes-bursting': () => {
    const game = openBoxes(127).tap('btn_all');
    // The step confirms the question as soon as it is up; after that it just lets time pass.
    return new Film(6, () => game.find('btnOK') ? game.tap('btnOK') : game.wait(0.25));
  },
  'treasureBoxes-refreshing': () => {
    const game = openBoxes(0);
    // The step taps only while the refresh is free and the chests are shown, so the film has one
    // refresh.
    return new Film(
      6,
      () => game.sees('免费刷新') && game.find('chests') ? game.tap('btn_refresh') : game.wait(0.2),
    );
  },
  'treasureBoxes-signIn': () => openBoxes(9, halfOpen).tap('btn_daily').wait(1),
  'treasureBoxes-topPrizes': () => openBoxes(9).tap('btn_highest').wait(1),
  'treasureBoxes-tasks': () => openBoxes(9).tap('UIPreciousDeposits/btn_task').wait(1),
  'treasureBoxes-packs': () => openBoxes(9).tap('UIPreciousDeposits/btn_buy').wait(1),
};

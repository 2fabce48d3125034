import { type Gallery, openBoxes } from '#testing';

const halfOpen = {
  prizes: [8, 15, 35, 61, 79, 97, 110, 130],
  openList: [61, 0, 0, 15, 0, 97, 130, 0],
  refreshTimes: 1,
  daysSigned: 1,
};

export const gallery: Gallery = {
  'treasureBoxes-fresh': () => openBoxes(0),
  'treasureBoxes-halfOpen': () => openBoxes(123_456_789, halfOpen),
  'treasureBoxes-signIn': () => openBoxes(9, halfOpen).tap('btn_daily').wait(1),
  'treasureBoxes-topPrizes': () => openBoxes(9).tap('btn_highest').wait(1),
  'treasureBoxes-tasks': () => openBoxes(9).tap('UIPreciousDeposits/btn_task').wait(1),
  'treasureBoxes-packs': () => openBoxes(9).tap('UIPreciousDeposits/btn_buy').wait(1),
};

import { type Gallery, startGame, tapEntry } from '#testing';

function open(newbieBox: number, getNewbieAward = false) {
  const game = startGame({
    account: 'stage30',
    prepare: ({ account }) => account.firstCharge = { newbieBox, getNewbieAward },
  });
  return tapEntry(game, 'btn_xsfl').wait(1.5);
}

export const gallery: Gallery = {
  'firstCharge-offer': () => open(10),
  'firstCharge-second-day': () => open(22),
  'firstCharge-last-tier': () => open(62, true),
};

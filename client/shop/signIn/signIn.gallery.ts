import { type Gallery, startGame, tapEntry } from '#testing';

function openSignIn(days: number, signedToday = false) {
  const game = startGame({
    account: 'stage30',
    prepare: ({ account }) => Object.assign(account.signIn, { days, signedToday }),
  });
  return tapEntry(game, 'btn_sign').wait(0.5);
}

export const gallery: Gallery = {
  'signIn-first-day': () => openSignIn(0),
  'signIn-just-signed': () => openSignIn(7).tap('btn_lingq').acceptReward(),
  'signIn-last-day': () => openSignIn(29),
  'signIn-rules': () => openSignIn(30, true).tap('sm'),
};

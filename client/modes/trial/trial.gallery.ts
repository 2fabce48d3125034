/*
 * Pictures the trial for accounts that differ in cleared floors and free tries. With 59 cleared,
 * floor 60 is next and the bar stands at 9/10; with 11,999, the top floor is next.
 */
import { type Gallery, startGame } from '#testing';
import { endBattle, fightChallenge, openChallenge } from '#testing/expedition';

const openTrial = (cleared: number, freeTries: number) =>
  openChallenge(
    startGame({ account: 'stage300', prepare: ({ account }) => account.trial = { cleared, freeTries } }),
    'trial',
  );

export const gallery: Gallery = {
  'trial-first-floor': () => openTrial(0, 5),
  'trial-before-a-box': () => openTrial(59, 0),
  'trial-just-climbed': () =>
    endBattle(fightChallenge(openTrial(8, 5), 'trial')).tap('gameOver/btn_true').wait(1),
  'trial-top': () => openTrial(11_999, 1),
  'trial-ranking': () => openTrial(40, 5).tap('btn_rank').wait(0.5),
  'trial-rules': () => openTrial(0, 5).tap('btn_wf'),
};

/*
 * Names the pictures of the dragon windows and the taps that lead to each, starting from a newly
 * opened game every time.
 */
import type { Gallery } from '#testing';
import { openDragon, skipTeamFight, tapAway } from '#testing/ladders';

function withParty() {
  const game = openDragon().tap('btn_raid').wait(0.5);
  // Leaves out the friend at index 1, so the picture shows a plain row between two chosen ones.
  for (const index of [0, 2]) game.tap(game.findAll('UIdragonFriend/btn_pick')[index]);
  return game;
}

export const gallery: Gallery = {
  'dragon-treasures': () => openDragon(),
  'dragon-party': () => withParty().wait(0.5),
  'dragon-no-friends': () =>
    openDragon({ prepare: ({ account }) => account.friends.ids = [] }).tap('btn_raid').wait(1),
  'dragon-raid': () => withParty().tap('btn_true').wait(4.2),
  'dragon-result': () => skipTeamFight(withParty().tap('btn_true')),
  'dragon-raided': () => tapAway(skipTeamFight(withParty().tap('btn_true'))),
  'dragon-shop': () => openDragon().tap('UIdragonBox/btn_shop').wait(1),
  'dragon-ranking': () => openDragon().tap('UIdragonBox/btn_rank').wait(1),
};

/*
 * Opens the player card in several states, each by starting a game, requesting a profile and
 * showing the reply.
 */
import { services } from '#core/services';
import { request } from '#net/request';
import type { Context } from '#server/core/index';
import { playersOf } from '#server/shared/index';
import { type Gallery, type GameOptions, startGame } from '#testing';

/**
 * Without `idOf` the card is that of the account itself, so it bears no action buttons.
 */
function openCard(options: GameOptions, idOf = (context: Context) => context.globalId) {
  const game = startGame(options);
  request(
    'CheckUserInfo',
    { id: game.edit(idOf), serverIndex: 0 },
    (profile) => services.showPlayerCard?.(profile),
  );
  return game.wait(2);
}

/**
 * Counts from the end when negative: -1 takes the last player of the list, 1 the second.
 */
const computerAt = (place: number) => (context: Context) => playersOf(context, 'server').at(place)!.globalId;

export const gallery: Gallery = {
  'playerCard-computer': () => openCard({ account: 'stage600' }, computerAt(1)),
  'playerCard-beginner': () => openCard({}, computerAt(-1)),
  'playerCard-fullest': () =>
    openCard({ account: 'stage8600', prepare: ({ account }) => account.name = '十二个字的名字也放得下吗' }),
  'playerCard-nobody': () => openCard({ prepare: ({ account }) => account.generals.seats = [] }),
};

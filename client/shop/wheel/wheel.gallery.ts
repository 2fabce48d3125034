/*
 * Stages three pictures of the wheel, each in a new game: waiting, half a second after a tap on
 * draw, and with its rules open.
 */
import { monthly } from '#server/core/index';
import { type Gallery, startGame, tapEntry } from '#testing';

function open(centres: number) {
  const game = startGame({
    account: 'stage30',
    prepare: ({ account, calendar }) =>
      Object.assign(account.wheel, { centres, month: calendar.period(monthly).index }),
  });
  return tapEntry(game, 'btn_spcj').wait(0.5);
}

export const gallery: Gallery = {
  'wheel-waiting': () => open(0),
  'wheel-turning': () => open(7).tap('btn_videocj').wait(0.5),
  'wheel-rules': () => open(4).tap('btn_shuom'),
};

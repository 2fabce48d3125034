import { type Gallery, type GameOptions, startGame } from '#testing';

const open = (account: GameOptions['account'], today: number) =>
  startGame({ account, prepare: (context) => context.account.goldExchange.today = today }).tap(
    'UIcontrol/btn_add',
  ).wait(1.2);

export const gallery: Gallery = {
  'goldExchange-free': () => open('stage30', 0),
  'goldExchange-last-four': () => open('stage30', 9),
  'goldExchange-ten': () => open('stage8600', 3).tap('btn_ten').wait(2.5),
};

/*
 * Maps the name of each picture to a game that opens the market with an account of some stage and
 * taps on to the tab or state wanted.
 */
import { type Gallery, type GameOptions, startGame, tapEntry } from '#testing';

const open = (account: GameOptions['account']) => tapEntry(startGame({ account }), 'btn_heis').wait(0.5);

export const gallery: Gallery = {
  'market-specials': () => open('stage30'),
  'market-specials-sold': () => open('stage1000').tap('btn_free').acceptReward(),
  'market-generals': () => open('stage1000').tap('btn_wjdu').wait(0.5),
  'market-skins': () => open('stage30').tap('btn_skindh').wait(0.5),
  'market-weapons': () => open('stage8600').tap('btn_shenbing').wait(0.5),
};

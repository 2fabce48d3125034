import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { type Gallery, startGame } from '#testing';
import { bagEntry } from './index.ts';

/** The bag with every item in it, in amounts of up to `digits` digits. */
function openBag(digits: number) {
  const game = startGame();
  Object.values(G.gc.Item).forEach(({ sName }, index) => {
    if (sName && sName !== 'expNum')
      g_DataMgr.setPinfoTo({ [sName]: digits && 10 ** (1 + index % digits) - 1 });
  });
  bagEntry.open();
  return game;
}

export const gallery: Gallery = {
  'bag-empty': () => openBag(0),
  'bag-full': () => openBag(11).tapText('领主精华'),
  'bag-packs': () => openBag(2).tap('btn_type4').tapText('春节礼包'),
  'bag-buy-arena'() {
    startGame();
    UIManager.showPrefab('prefab/global/buy', undefined, { ticket: 'arena', maxBuyNum: 5 });
  },
  'bag-buy-trial'() {
    const game = startGame();
    UIManager.showPrefab('prefab/global/buy', undefined, { ticket: 'trial' });
    game.type('Putnum', '999999');
  },
};

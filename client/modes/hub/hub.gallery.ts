import { G } from '#core/G';
import { ScrollView } from '#engine';
import { type Gallery, type GameOptions, startGame, tapEntry } from '#testing';
import { standInExpedition } from '#testing/standIns';

function openHub(account: GameOptions['account'], warOpensIn = 0) {
  const game = startGame({ account });
  const warTime = G.time + warOpensIn;
  standInExpedition('campWar', { opensAt: () => warTime });
  return tapEntry(game, 'btn_zt').wait(1);
}

export const gallery: Gallery = {
  'hub-just-opened': () => openHub('stage30', 100 * 3600),
  'hub-all-open': () => openHub('stage8600'),
  'hub-last-cards'() {
    const game = openHub('stage8600');
    game.get('UIzhengt/scroller').require(ScrollView).scrollTo(Infinity);
    return game.wait(0.5);
  },
};

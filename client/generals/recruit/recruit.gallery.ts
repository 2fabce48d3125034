/*
 * Sets up named scenes of the hall, the reveal and the token purchase, each in a newly started
 * game. Scenes that need particular cards open the reveal directly with a hand made here, while
 * the others tap their way through the hall as a player would. The waits choose the moment of an
 * animation that a scene shows, so a change to those timings can change the scene.
 */
import { UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { g_prefabPath } from '#core/resPath';
import { UIManager } from '#core/screens/UIManager';
import { generalType } from '#rules/items';
import { type Gallery, startGame, tapEntry } from '#testing';

/**
 * With 0 tokens the account also loses its free draw and all of item 2; 25 tokens come with
 * 225,000 of it.
 */
function hall(tokens = 25, drought = 0) {
  const game = startGame({
    account: 'stage60',
    prepare({ account }) {
      Object.assign(account.items, { 7: tokens, 2: tokens * 9000 });
      Object.assign(account.recruit, { maxPeak: drought, dailyFree: tokens ? 1 : 0 });
    },
  });
  tapEntry(game, 'btn_zm');
  return game;
}

/** Opens the reveal of these cards, and taps the intros of the new generals away. */
function reveal(ids: number[], { meet = true } = {}) {
  const game = hall();
  const cards = ids.map((id) => ({ propType: generalType(id), getNum: 1 }));
  // Newness is read from the account, so the same ids can bring other intros if its generals
  // change.
  const hand = { cards, newGenerals: ids.filter((id) => !game.account.generals.owned[id]) };
  UIManager.showPrefab(
    g_prefabPath.getCard,
    (popup) => cards.length > 1 ? popup.initTen(hand) : popup.initGetCard(hand),
  );
  // Each tap closes one intro, and the step lets the next one appear. With `meet` off, the first
  // intro stays in view.
  if (meet) { while (game.step().find('getNCard')) game.tap('getNCard/hbg'); }
  return game;
}

const ten = [14, 4, 1, 6, 11, 46, 2, 53, 3, 10];

export const gallery: Gallery = {
  'recruit-hall': () => hall(),
  'recruit-hall-empty': () => hall(0).wait(6.5),
  'recruit-odds': () => hall().tap('btn_glv'),
  'recruit-draw-early': () => hall().tap('btn_once'),
  'recruit-draw-mythic': () => hall(25, 19).tap('btn_once').wait(0.35),
  'recruit-ten-dealt': () => reveal([14, 4, 1, 6, 5, 7, 2, 8, 3, 1]).wait(0.3),
  'recruit-ten-turning': () => reveal([14, 4, 1, 6, 5, 7, 2, 8, 3, 1]).wait(1.7),
  'recruit-ten': () => reveal(ten).wait(4),
  'recruit-one-turning': () => reveal([7]),
  'recruit-one': () => reveal([10]).wait(1),
  'recruit-new-mythic': () => reveal([46], { meet: false }).wait(1),
  'recruit-new-legend': () => reveal([49], { meet: false }).wait(1),
  'recruit-new-supreme'() {
    // Needs no hall and no hand, since the popup is told directly which general to introduce.
    startGame();
    UIManager.showPrefab(g_prefabPath.getCard, (popup) => popup.showGetNewCard(53));
  },
  'recruit-again'() {
    const game = hall(25, 18).tap('btn_once').wait(2);
    while (game.find('getNCard')) game.tap('getNCard/hbg');
    game.tap('getCard/btn_once');
  },
  'recruit-buy': () => hall(3).tap('btn_ten'),
  'recruit-buy-too-dear'() {
    hall(0);
    UI_BuyAlert.show({ propId: 30, targetNum: 999_999 });
  },
};

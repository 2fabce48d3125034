/*
 * Maps scene names to functions that each bring a game to one state of the generals' windows.
 * Scenes mostly start from generalWindow with a prepared general and tap their way to a panel,
 * while the preview, the unowned general and the reset dialogue start a bare game and open their
 * window themselves. Since the values are functions, no game starts before its scene is called.
 */
import { showReset } from '#core/growth/TCchongz';
import { partRefund } from '#rules/refund';
import { GENERAL_COUNT } from '#rules/roles';
import { featureServices } from '#shared/featureServices';
import { type Gallery, startGame } from '#testing';
import { type GeneralOptions, generalWindow } from '#testing/generals';
import { UI_General } from './open.ts';

const rich = { 1: 346_000_000, 5: 999_999, 9: 1_280_000, 2000: 70_000, 2001: 70_000, 2002: 500 };

/**
 * Levels are stored from 0, so 249 is shown as 250. General 20 is given skin 120004 because it
 * forms a suit with 109004 here.
 */
const veteran: GeneralOptions = {
  level: 249,
  jjLevel: 3,
  limitLv: 400,
  chipNum: 12,
  equipList: [170, 160, 161, 90],
  skinList: [109001, 109004],
  items: rich,
  others: { 20: { skinList: [120001, 120004] } },
};

/**
 * The stored level 8099 is shown as 8100 and so meets the limit. Piece 1 has three of seven
 * forging steps, which leaves the forging scene something to offer.
 */
const topmost: GeneralOptions = {
  level: 8099,
  jjLevel: 80,
  limitLv: 8100,
  chipNum: 9999,
  equipList: [640, 640, 640, 640],
  foundryDeplete: [3, 7, 1, 5],
  items: rich,
};

/**
 * The remainder is taken before the 1 is added, so counts run from 1 to at most 130: general 13
 * has i = 12, and 144 % 130 + 1 gives 15 cards.
 */
const manyCards = Object.fromEntries(
  Array.from({ length: GENERAL_COUNT }, (_, i) => [i + 1, { chipNum: 1 + i * i % 130 }]),
);

function preview(id: number) {
  // The game has to be running before the preview is asked for, and the half second lets the
  // window appear.
  const game = startGame();
  featureServices.previewGeneral?.(id);
  return game.wait(0.5);
}

export const gallery: Gallery = {
  'general-a-fresh': () => generalWindow(3, { items: { 1: 500 } }),
  'general-a-level-up': () => generalWindow(3, { items: rich }).tap('btn_sj'),
  'general-a-breakthrough': () => generalWindow(6, { level: 19, items: { 5: 10 } }),
  'general-a-locked': () => generalWindow(26, { level: 99, limitLv: 100, chipNum: 1 }),
  'general-b-rank-up': () => generalWindow(9, veteran).tap('btn_jj'),
  'general-b-topmost': () => generalWindow(54, topmost),
  'general-b-not-owned'() {
    startGame();
    UI_General.show({ wjId: 7 });
  },
  'general-b-skills': () => generalWindow(9, veteran).tap('btn_jn'),
  'general-c-equipment': () => generalWindow(9, veteran).tap('btn_equip'),
  'general-c-equipment-chosen': () =>
    generalWindow(9, veteran).tap('btn_equip').tap('equip_1').tap('btn_equipyj_5'),
  'general-c-forging': () => generalWindow(54, topmost).tap('btn_equip').tap('equip_1').tap('btn_equipsz'),
  'general-c-reset': () => generalWindow(54, topmost).tap('btn_cz'),
  'general-d-exchange': () => generalWindow(9, veteran).tap('btn_dh').tap('check'),
  'general-d-leave': () => generalWindow(9, veteran).tap('btn_xz'),
  'general-d-skin-suit': () => generalWindow(9, veteran).tap('btn_pf').tapText('青龙'),
  'general-d-skin-classic': () => generalWindow(1).tap('btn_pf'),
  'general-e-decompose': () =>
    generalWindow(1, { others: manyCards }).tap('btn_adjx').tap('btn_all').tap('btn_all'),
  'general-e-decompose-none': () => generalWindow(1).tap('btn_adjx'),
  'general-e-preview': () => preview(7),
  'general-e-preview-skill': () => preview(26).tapText('无双技能'),
  'general-f-reset-item'() {
    startGame();
    showReset({
      question: '是否立即重置该神兵，重置返还消耗材料的80%',
      name: '落日弓',
      frame: 'textrue/pzk/zb_5',
      icon: 'textrue/wjequip/godEquip_3',
      facts: ['等级：40', '阶数：2'],
      refund: [[11, partRefund(1234)]],
      // Reports success at once and sends no request, as this scene needs just the dialogue.
      reset: (done) => done(),
    });
  },
};

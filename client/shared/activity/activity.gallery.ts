/** The kit's windows at limits that no feature reaches yet. */
import { G } from '#core/G';
import { generalType, itemType } from '#rules/items';
import { type Gallery, startGame } from '#testing';
import { rankWindow } from '../ranks/index.ts';
import { type ListWindow, type PassFacts, passProgress, passWindow, shopWindow } from './index.ts';

const { coin, yxCoin, jjCoin, zmCoin, leagueCoin } = itemType;
const nothing = () => {};

/**
 * What the sample windows share. `until` is worked out at each call, so the countdown stays
 * 600,000 ahead of `G.time` and never runs out. With no events listed and the same facts returned
 * each time, the window keeps showing what it was given.
 */
const sample = <Facts>(name: string, facts: Facts): ListWindow<Facts> => ({
  path: `prefab/ui/samples/${name}`,
  title: '百鸡宴',
  poster: { colour: 'plum', general: 23, title: '青梅煮酒', words: '一边吃一边打，\n打到哪儿吃到哪儿。' },
  countdown: { until: () => G.time + 600_000, text: '倒计时：{1}' },
  facts: () => facts,
  events: [],
});

const grades = Array.from({ length: 35 }, (_, index) => index + 1);

/**
 * Grades begin at 16, 32, 48 and so on up to 560. So 54 points stand 6 of 16 past grade 3, and 600
 * lie beyond the last grade, where `passProgress` has no next threshold and uses 560 as the goal.
 * Even grades have three senior rewards, as many as a lane is set to show.
 */
const pass = (points: number, claims: PassFacts['claims']): PassFacts => ({
  ...passProgress(grades.map((grade) => 16 * grade), points),
  rewards: grades.map((grade) => ({
    simpleReward: [[coin, 5000 * grade]],
    seniorReward: grade % 2
      ? [[yxCoin, 100], [zmCoin, 2]]
      : [[yxCoin, 100], [jjCoin, 120_000], [generalType(62), 1]],
  })),
  claims,
  price: '9.98￥',
  buy: nothing,
  claim: nothing,
  claimAll: nothing,
});

/**
 * The window is made inside the callback because the game must have started first. The second of
 * waiting lets it open before the picture is taken.
 */
function open(show: () => void): void {
  const game = startGame({ account: 'stage60' });
  show();
  game.wait(1);
}

const openPass = (facts: PassFacts) => open(() => passWindow(sample('UIpass', facts)).show());

const openRanking = (rank: object[], userRank: number) =>
  open(() =>
    rankWindow({
      path: 'prefab/ui/samples/UIranking',
      title: '群雄榜',
      colour: 'blue',
      unit: '战力',
      note: '',
      fetch: nothing,
      ownScore: () => 346_000_000,
      rewards: () => [],
    }).show({ rank, userRank })
  );

/**
 * The finished pass still leaves grades 34 and 35 free and 32 to 35 senior to claim, so taken and
 * waiting rows show together. The long ranking pairs a very long name with a row that lacks both
 * name and score.
 */
export const gallery: Gallery = {
  'activity-pass': () => openPass(pass(54, { simpleReward: [1], seniorReward: [], seniorBuy: false })),
  'activity-pass-finished': () =>
    openPass(
      pass(600, { simpleReward: grades.slice(0, 33), seniorReward: grades.slice(0, 31), seniorBuy: true }),
    ),
  'activity-shop': () =>
    open(() =>
      shopWindow({
        ...sample('UIshop', [
          { item: [coin, 120_000_000], price: [yxCoin, 128_000], bought: 0, buy: nothing },
          {
            item: [15, 1],
            price: [leagueCoin, 500],
            bought: 0,
            limit: 5,
            locked: '联盟5级解锁',
            buy: nothing,
          },
          { item: [16, 1], price: [coin, 1], bought: 0, limit: 999, buy: nothing },
        ]),
        height: 740,
      }).show()
    ),
  'activity-ranking-empty': () => openRanking([], 0),
  'activity-ranking-long': () =>
    openRanking([
      { nikeName: '江东第一小霸王孙伯符本人', serverIndex: 40, score: 987_000_000 },
      { serverIndex: 3 },
    ], 1024),
};

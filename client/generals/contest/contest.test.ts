import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { heldOf } from '#kit';
import { RecruitContestRank } from '#protocol/messages/generals/contest';
import { itemType } from '#rules/items';
import { secondsADay } from '#server/core/index';
import type { Ranking } from '#shared/ranks/index';
import { startGame, tapEntry } from '#testing';
import { changeAnswer } from '#testing/standIns';
import { Zhaomu } from './record.ts';

const { zmCoin, voucher } = itemType;

test('a draw scores, and the ranking shows the place', () => {
  const game = startGame({ account: 'stage600', prepare: (context) => context.bump('recruit', 5000) });
  tapEntry(game, 'btn_zm').tap('ViewScoreUp/btn_rank').tap('btn_final');
  expect(game.texts('ownRow')).toEqual(expect.arrayContaining(['1', '5000']));
  expect(game.tap('UIZhaomuRanking/btn_back').tap('btn_ten').texts('ViewScoreUp/score')).toEqual([
    '招募积分: 5010',
  ]);
});

test('the ranking stays away when it arrives after the recruit page was left', () => {
  const game = tapEntry(startGame({ account: 'stage600' }), 'btn_zm').wait(0.5);
  game.network.latency = 0.5;
  game.tap('ViewScoreUp/btn_rank').tap('UIZhaomu/btn_back').wait(3);
  expect(game.find('UIZhaomuRanking')).toBeUndefined();
});

test.each([
  { stated: [25, 28], shown: [25, 28], place: 0, why: 'without the player' },
  { stated: [25, 30, 28], shown: [25, 30, 28], place: 2, why: 'with his right score' },
  { stated: [28, 25, 10], shown: [30, 28, 25], place: 1, why: 'with an old score of his' },
])('a ranking $why is shown as $shown', ({ stated, shown, place }) => {
  const game = startGame({ account: 'stage600', prepare: (context) => context.bump('recruit', 30) });
  const { playerId } = g_DataMgr.pinfo;
  const rank = stated.map((recruitScore) => ({
    id: [25, 28].includes(recruitScore) ? 0 : playerId,
    recruitScore,
  }));
  changeAnswer(game, 'RecruitContestRank', RecruitContestRank.reply.create({ rank }));
  let ranking: Ranking | undefined;
  Zhaomu.recruitScoreRank(1, (answer) => ranking = answer);
  game.until(() => ranking);
  expect([ranking?.rank.map(({ score }) => score), ranking?.userRank]).toEqual([shown, place]);
});

test('gift, task and packs are there once a day, and the panel goes with the contest', () => {
  const game = startGame({ account: 'stage600', prepare: (context) => context.grant([[voucher, 328]]) });
  const dots = () => ['awardRed', 'taskRed'].filter((dot) => game.find(`ViewScoreUp/${dot}`));
  tapEntry(game, 'btn_zm').tap('btn_award').tap('btn_get').acceptReward().tap('UIZhaomuAward/btn_back');
  game.tap('ViewScoreUp/btn_task').tap(game.findAll('btn_lq')[0]).acceptReward().tap('UIZhaomuTask/btn_back');
  expect(dots()).toEqual([]);

  const tokens = heldOf(zmCoin);
  game.tap('btn_gift').tap(game.findAll('btn_buy')[0]).tap('btnOK').acceptReward();
  expect([heldOf(zmCoin) - tokens, heldOf(voucher), game.sees('9/10')]).toEqual([130, 0, true]);

  game.server?.moveClock(secondsADay);
  game.until(() => game.sees('10/10'), 30).tap('UIZhaomuGift/btn_back');
  expect(dots()).toEqual(['awardRed', 'taskRed']);
  game.server?.moveClock(secondsADay);
  game.until(() => !game.find('ViewScoreUp'), 30);
});

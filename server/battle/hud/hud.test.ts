import { expect, test } from 'vitest';
import { noviceGoals, xsTask } from '#content/tables/battle/noviceTasks';
import { codeOf } from '#protocol/calls';
import { developmentSignWord, signResult } from '#protocol/signature';
import { TestPlayer } from '../../testPlayer.ts';

function playerAt(gkNum: number): TestPlayer {
  const player = new TestPlayer();
  player.login();
  player.game.edit(({ account }) => Object.assign(account, { gkNum, name: '<b>阿斗' }));
  return player;
}

function winStage(player: TestPlayer): void {
  const { gkNum: gkId } = player.ask('TryChapter', {});
  player.ask('ChapterEnd', {
    gkId,
    killNum: 1,
    maxHarm: 1,
    check: signResult([gkId, 1, 1], developmentSignWord),
  });
}

test('a task is pushed after the reply that advances it, and paid once', () => {
  const player = playerAt(2);
  expect(() => player.ask('NoviceTaskAward', {})).toThrow('任务尚未完成');
  winStage(player);
  expect(player.frames[0].code).toBe(codeOf('ChapterEnd'));
  expect(player.heard('NoviceTaskChange')).toEqual([{ xsTaskNum: 1, xsTaskCount: 3 }]);
  expect(player.ask('NoviceTaskAward', {})).toMatchObject({
    xsTaskNum: 2,
    award: { coin: xsTask[0].reward[1] },
  });
  expect(() => player.ask('NoviceTaskAward', {})).toThrow('任务尚未完成');
});

test('what was done before a task came up counts, and the chain has an end', () => {
  const player = playerAt(260);
  player.game.edit((context) => noviceGoals.forEach(([action]) => context.bump(action, 1000)));
  for (const { id } of xsTask) expect(player.ask('NoviceTaskAward', {}).xsTaskNum).toBe(id + 1);
  expect(() => player.ask('NoviceTaskAward', {})).toThrow('全部完成');
});

test('a cleared chapter is announced, without the markup of a name', () => {
  const player = playerAt(29);
  winStage(player);
  expect(player.heard('GameTopNotice')).toEqual([{
    notice: expect.stringMatching(/>b阿斗<.*第1章/),
    scene: 2,
  }]);
});

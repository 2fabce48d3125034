/*
 * Plays the tutorial against a server that gets to answer just a short list of calls, once with
 * errors for all other calls and once with silence. The network hook sorts each frame by its call
 * and counts the logins, while a spy collects the tips on screen. Together they tell whether a
 * beginner would have noticed anything.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { type Answer, answerOf, replyFrame } from '#protocol/calls';
import { followTutorial, Game, seesFinger } from '#testing';

/** What a server must know for the first lessons, and no more. */
const lessonCalls = new Set<Answer | undefined>([
  'Login',
  'Heartbeat',
  'GetGkConfig',
  'NoviceGuide',
  'TryChapter',
  'ChapterEnd',
  'Recruit',
  'GeneralIntoBattle',
  'GetGeneral',
  'UpLevel',
  'GetCurTaskData',
  'GetAchievementData',
  'GetAchievementAward',
  'GetAllTowerTime',
  'UnlockNewTower',
  'NoviceTaskAward',
  'GetZgData',
  'UpSkill',
]);

test.each([
  ['refuses', true],
  ['never answers', false],
])('a server that %s whatever the first lessons do without disturbs no beginner', (_, refuses) => {
  const game = new Game({ account: 'new' });
  const tips = vi.spyOn(vv.configMgr, 'addTips');
  onTestFinished(() => tips.mockRestore());
  let logins = 0;
  // Returning the frame passes it on to the server, and an empty list swallows it.
  game.network.toServer = (frame, code) => {
    const call = answerOf(code);
    if (call === 'Login') logins++;
    if (lessonCalls.has(call)) return [frame];
    if (refuses) game.network.inject(replyFrame('None', { msgId: code, error: `没有${call}` }));
    return [];
  };
  game.openPage().enter();
  followTutorial(game, () => g_DataMgr.pinfo.guideNum === 40 && !seesFinger(game), () => false);
  const refusals = tips.mock.calls.flat().filter((text) => text.startsWith('没有'));
  // A second login would mean that an unanswered request had cost the connection.
  expect({ logins, refusals }).toEqual({ logins: 1, refusals: [] });
});

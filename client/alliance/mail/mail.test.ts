import { expect, test } from 'vitest';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { refresh } from '#net/request';
import { codeOf, pushFrame } from '#protocol/calls';
import { itemType, type Letter, secondsADay } from '#server/core/index';
import { startGame } from '#testing';
import { mailEntry } from './index.ts';
import { hasMailRed, hasNoticeRed } from './mailbox.ts';

const gift = (title: string): Letter => ({ title, content: '请收好。', items: [[itemType.yxCoin, 100]] });

/** A game with the mail window open on these letters alone. */
function openMail(...letters: Letter[]) {
  const game = startGame({
    prepare(context) {
      context.account.mail.box = [];
      for (const letter of letters) context.sendMail(letter);
    },
  });
  mailEntry.open();
  return game.until(() => game.find('UIEmail')).wait(0.3);
}

test('a mail is read, claimed once and deleted, while the battle waits', () => {
  const game = openMail(gift('补偿'));
  const jade = g_DataMgr.pinfo.yxCoin;
  expect([controllers.g_gameContol?._pauseCount, !!game.find('mailRed')]).toEqual([1, true]);

  game.tapText('补偿').tap('btn_get').acceptReward();
  expect([g_DataMgr.pinfo.yxCoin, game.account.items[itemType.yxCoin]]).toEqual([jade + 100, jade + 100]);
  expect([game.find('btn_get'), game.find('mailRed')]).toEqual([undefined, undefined]);

  game.tap('btn_del');
  expect([game.find('UILetter'), game.find('btn_getAll'), game.sees('暂时没有邮件')]).toEqual([
    undefined,
    undefined,
    true,
  ]);
  game.tap('UIEmail/btn_back');
  expect(controllers.g_gameContol?._pauseCount).toBe(0);
});

test('claiming all credits every attachment, even when the window has closed before the reply', () => {
  const game = openMail(gift('一'), gift('二'), { title: '三', content: '' });
  const jade = g_DataMgr.pinfo.yxCoin;
  game.network.latency = 0.5;
  game.tap('btn_getAll');
  UIManager.hideAll();
  game.until(() => game.find('getAward'));
  expect([g_DataMgr.pinfo.yxCoin, hasMailRed()]).toEqual([jade + 200, false]);
});

test('whatever a mail brings, the store holds what the next login says', () => {
  const types = [1, 2, 6, 26, 36, 49, 1002, 52, 603, 101, 163, 301301];
  const letter: Letter = { title: '大礼', content: '', items: types.map((type) => [type, 3]) };
  const game = openMail(letter, letter);
  const holdings = () => {
    const {
      coin,
      yxCoin,
      expNum,
      horseSoul,
      universalFragment,
      voucher,
      festivalPack2,
      knapsack,
      weaponry,
    } = g_DataMgr.pinfo;
    const generals = g_DataMgr.generalSaveArr.map(({ getType, chipNum }) => [getType, chipNum]);
    const counters = [coin, yxCoin, expNum, horseSoul, universalFragment, voucher, festivalPack2];
    return { counters, knapsack, weaponry, generals, skins: g_DataMgr.zhugData.skinHasMap };
  };
  game.tap('letter').tap('btn_get').acceptReward().tap('UILetter/btn_back').tap('btn_getAll').acceptReward();
  const credited = holdings();
  game.reload();
  expect(credited).toEqual(holdings());
});

test("a mail's age goes by the device's clock, whatever the server's says", () => {
  const game = openMail(gift('补偿'));
  game.server.moveClock(3 * secondsADay);
  game.reload();
  mailEntry.open();
  expect(game.until(() => game.find('UIEmail')).wait(0.3).texts('mails')).toContain('今天');
  expect(game.tapText('补偿').texts('UILetter')).toContain('今天');
});

test('a pushed mail lights the dot and joins the unread ones, but opens nothing', () => {
  const game = openMail(gift('旧'), gift('已读'));
  game.tapText('已读').tap('UILetter/btn_back');
  game.edit((context) => context.sendMail(gift('新')));
  expect(game.wait(0.5).findAll('mails/title').map((line) => line.getString())).toEqual(['新', '旧', '已读']);

  game.tap('UIEmail/btn_back').edit((context) => context.sendMail(gift('更新')));
  expect([game.wait(0.5).find('UIEmail'), g_DataMgr.emailData.length]).toEqual([undefined, 4]);
});

test('a mail is not missed when its push overtakes the list that was on its way', () => {
  const game = openMail(gift('旧'));
  const { network } = game;
  network.toClient = (frame, code) => code === codeOf('NewMail') ? [] : [frame];
  network.latency = 1;
  refresh('GetAllMail');
  game.wait(1.5).edit((context) => context.sendMail(gift('新')));
  network.inject(pushFrame('NewMail', {}));
  game.wait(5);
  expect(g_DataMgr.emailData.map(({ title }) => title)).toEqual(['新', '旧']);
});

test.each([[39, false], [40, true]])('%i mails warn of a full box: %s', (count, warns) => {
  expect(openMail(...Array.from({ length: count }, () => gift('信'))).sees('即将存满')).toBe(warns);
});

test('the device remembers read notices, and the dot calls for the second once one was read', () => {
  const game = openMail();
  const [first, second] = g_DataMgr.noticeData;
  expect(hasNoticeRed()).toBe(false);
  game.tap('btn_yxgg').tapText(first.title).tap('UILetter/btn_back');
  expect(game.find('noticeRed')).toBeDefined();
  game.tapText(second.title).tap('UILetter/btn_back');
  expect(game.find('noticeRed')).toBeUndefined();
  game.reload();
  expect(g_DataMgr.noticeDataRead).toEqual([first.id, second.id]);
});

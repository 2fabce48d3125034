/*
 * Checks the mailbox through its requests: paying attachments, deleting, making room and expiring.
 * Most cases start from a box with known letters and then look at which ids are left. The clock of
 * the test game is moved to bring on the expiry.
 */
import { expect, test } from 'vitest';
import { itemType, type Letter, secondsADay } from '../../core/index.ts';
import { TestPlayer } from '../../testPlayer.ts';

const gift: Letter = { title: '补偿', content: '', items: [[itemType.coin, 100]] };
const greeting: Letter = { title: '问候', content: '' };

/** A player whose box holds these letters alone, with the ids 1, 2, 3 … */
function playerWith(...letters: Letter[]): TestPlayer {
  const player = new TestPlayer();
  player.login();
  player.game.edit((context) => {
    // Empties the box and restarts the count, so that mail from the login can't shift the ids.
    context.account.mail = { box: [], lastId: 0 };
    for (const letter of letters) context.sendMail(letter);
  });
  return player;
}

const idsOf = (player: TestPlayer) => player.ask('GetAllMail', {}).mailData.map(({ id }) => id);

test('attachments are given once, by whichever request', () => {
  const player = playerWith(gift, gift, gift);
  expect(player.ask('GetMailAward', { id: 1 }).award.coin).toBe(100);
  expect(() => player.ask('GetMailAward', { id: 1 })).toThrow('已经领取');
  // Mail 1 is now both claimed and read, so the request passes it over and pays 2 × 100.
  expect(player.ask('GetAllMailAward', {})).toMatchObject({ getList: [2, 3], award: { coin: 200 } });
  expect(() => player.ask('GetAllMailAward', {})).toThrow('没有可领取');
});

test('no way of deleting loses what is unclaimed or unread', () => {
  const player = playerWith(gift, gift, greeting);
  expect(() => player.ask('DelMail', { id: 1 })).toThrow('请先领取');
  player.ask('GetMailAward', { id: 2 });
  player.ask('DelAllMail', {});
  // Mail 2 was claimed, which also marks it read, so it goes. Mail 1 is unclaimed, and the
  // greeting has nothing to claim but is unread.
  expect(idsOf(player)).toEqual([1, 3]);
});

test('a full box drops its oldest mail that holds nothing', () => {
  // The 51st letter finds 50 in the box, so 50 + 1 − 50 = 1 must go. Mail 1 still holds its gift,
  // which makes mail 2 the oldest that may.
  const ids = idsOf(playerWith(gift, ...Array.from({ length: 50 }, () => greeting)));
  expect(ids).toHaveLength(50);
  expect(ids.slice(0, 2)).toEqual([1, 3]);
});

test('a mail expires at its 30th midnight, and the client is told to fetch the box', () => {
  const player = playerWith(gift);
  player.game.moveClock(29 * secondsADay);
  expect(idsOf(player)).toEqual([1]);
  player.frames = [];
  // Half a day more crosses midnight, and the difference in days goes from 29 to 30, which is no
  // longer below `keptDays`.
  player.game.moveClock(secondsADay / 2);
  player.game.tick();
  expect(player.heard('NewMail')).toHaveLength(1);
  expect(() => player.ask('GetMailAward', { id: 1 })).toThrow('已过期');
});

/** A stage is played while the connection or the server fails: nothing is lost, and nothing is paid twice. */
import { expect, test } from 'vitest';
import { stage } from '#engine';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { replyFrame } from '#protocol/calls';
import { MsgType } from '#protocol/MsgType';
import { itemType } from '#server/core/awards';
import { temporaryFile } from '#server/testFiles';
import { type Game, startGame } from '#testing';
import { connection } from './connection.ts';

const LONGEST_STAGE = 240;

/** The first stages are easy for a team that has come further. */
function startEasyGame(database?: string): Game {
  // The stage under test is therefore the one after 20, and winning it brings `gkNum` to 21, for
  // which `winStage` waits.
  return startGame({ account: 'stage60', database, prepare: ({ account }) => account.gkNum = 20 });
}

/**
 * Read from the server's account, while the tests compare `pinfo` for the client's side.
 */
const standing = ({ account }: Game) => ({ gkNum: account.gkNum, coin: account.items[itemType.coin] });

function winStage(game: Game): void {
  game.until(() => g_DataMgr.pinfo.gkNum === 21, LONGEST_STAGE).wait(1.5);
}

/**
 * The yardstick is a run without failures instead of fixed amounts: a lost payment would leave
 * fewer coins than this, a double one more.
 */
function undisturbed() {
  const game = startEasyGame();
  winStage(game.tap('btn_levelStart'));
  return standing(game);
}

test.each(
  [
    ['toServer', 'TryChapter'],
    ['toClient', 'TryChapter'],
    ['toServer', 'ChapterEnd'],
    ['toClient', 'ChapterEnd'],
    ['toClient', 'GetGkConfig'],
  ] as const,
)('the connection breaks on the way %s with %s: the stage is won and paid once', (way, name) => {
  const expected = undisturbed();
  const game = startEasyGame();
  let broke = false;
  // A frame lost on the way to the server was never acted on; one lost on the way back was, so
  // there a repeated request could be paid twice.
  game.network[way] = (frame, code) => {
    // Only the first matching frame is lost, so what is sent after the reconnect gets through.
    if (broke || code !== MsgType[name]) return [frame];
    broke = true;
    game.network.cut();
    return [];
  };
  game.tap('btn_levelStart');
  // A lost TryChapter means that the stage hasn't begun, so it takes a second tap, once the
  // reconnect, which starts after 1 second, has had time to log in. In the other cases the game
  // goes on by itself.
  if (name === 'TryChapter') game.wait(2).tap('btn_levelStart');
  winStage(game);
  expect([broke, standing(game), g_DataMgr.pinfo]).toMatchObject([true, expected, expected]);
});

test('the reply to the report comes in two halves: the stage is won and paid once', () => {
  const expected = undisturbed();
  const game = startEasyGame();
  game.network.toClient = (frame, code) => {
    if (code !== MsgType.ChapterEnd) return [frame];
    game.network.mend();
    // Each part arrives as a message of its own, and neither is a whole frame.
    return [frame.subarray(0, 9), frame.subarray(9)];
  };
  winStage(game.tap('btn_levelStart'));
  expect([standing(game), g_DataMgr.pinfo]).toMatchObject([expected, expected]);
});

test('the server is gone for 5 seconds: the battle waits, and goes on', () => {
  const expected = undisturbed();
  // The database is a file, so that the accounts outlast the killed server.
  const game = startEasyGame(temporaryFile());
  game.tap('btn_levelStart').wait(3).killServer();
  // Several reconnects fail within these 5 seconds, yet the battle may be paused only once: a
  // second pause would keep the count above 0 after the login.
  expect([game.wait(5).sees('正在重新连接'), controllers.g_gameContol?._pauseCount]).toEqual([true, 1]);
  game.startServer();
  game.until(() => connection.loadOpen, 2).wait(0.1);
  expect([game.find('loadagain'), controllers.g_gameContol?._pauseCount]).toEqual([undefined, 0]);
  winStage(game);
  expect([standing(game), g_DataMgr.pinfo]).toMatchObject([expected, expected]);
});

test('the server is gone for 40 seconds: the game ends, and the next start has all that was paid', () => {
  const expected = undisturbed();
  const game = startEasyGame(temporaryFile());
  game.network.swallow(MsgType.ChapterEnd);
  // The server dies while the report of the won stage is still unanswered, so the client can't
  // know whether it was paid.
  game.tap('btn_levelStart').until(() => connection.isWaitingFor(MsgType.ChapterEnd), LONGEST_STAGE).wait(0.1)
    .killServer();
  game.wait(40).startServer();
  // The server is back by now, but the client has used up its reconnects and stays at the final
  // overlay.
  expect([game.wait(2).sees('重新登入!!!网络出现异常'), stage.paused]).toEqual([true, true]);
  expect(game.tap('loadagain/btn_back').device.exited).toBe(true);
  // `reload` runs before `pinfo` is read, so both sides are compared as the new login left them.
  expect([standing(game.reload()), g_DataMgr.pinfo]).toMatchObject([expected, expected]);
});

test('the server closes for maintenance: who comes back reads why he is not let in', () => {
  const game = startGame();
  const msg = '服务器正在维护';
  // Every login is answered with the message, so `loadOpen` stays false after the cut and the text
  // goes to the reconnect overlay instead of an alert.
  game.network.toClient = (frame, code) => [
    code === MsgType.Login ? replyFrame('GameErrInfo', { msg }) : frame,
  ];
  game.network.cut();
  expect(game.wait(2).texts('loadagain')).toContain(msg);
  expect(game.tap('loadagain/btn_back').device.exited).toBe(true);
});

/** What the client asks by itself, and how replies and pushes go together, on servers that are not ours. */
import { describe, expect, test } from 'vitest';
import { timers } from '#engine';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { allCalls, answerOf, codeOf, pushFrame, replyFrame } from '#protocol/calls';
import { encodeFrame } from '#protocol/frame';
import { MsgType } from '#protocol/MsgType';
import { itemType } from '#rules/items';
import { secondsADay } from '#rules/time';
import { StepReports } from '#client/battle/tutorial/StepReports';
import { zillionaire } from '#client/events/dice/record';
import { smasheggs } from '#client/events/eggs/record';
import { type Game, startGame, tapEntry } from '#testing';
import { connection } from './connection.ts';
import { G_onSendMessage } from './G_onSendMessage.ts';
import { notify, refresh, request } from './request.ts';

const EGGS = codeOf('SmashEggs');

/** Counts the requests of a code from now on. */
function countRequests(game: Game, asked: number): () => number {
  let times = 0;
  // This takes the network's `toServer` hook, so a test that sets the hook again afterwards counts
  // nothing more.
  game.network.toServer = (frame, code) => {
    if (code === asked) times++;
    // The frame goes on unchanged; an empty list would keep it from the server.
    return [frame];
  };
  return () => times;
}

describe('a signal that a record has changed', () => {
  test('has the record asked for once, after the replies that were on their way', () => {
    const game = startGame({ account: 'stage600' });
    const asked = countRequests(game, EGGS);
    game.network.latency = 0.5;
    request('GetCoin', {});
    // `noteChange` hands `afterReplies` the call's name with each push, and the three share one
    // name, so a single request may come of them.
    for (let times = 0; times < 3; times++) game.network.inject(pushFrame('SmashEggs', {}));
    game.wait(0.9);
    // The reply to `GetCoin` is still on its way after 0.9 s, and the question has to wait for it.
    expect(asked()).toBe(0);
    game.wait(2);
    expect(asked()).toBe(1);
  });

  test('has the record asked for again when it comes in place of a reply', () => {
    const game = startGame({ account: 'stage600' });
    // A mark that only the client holds. It gives way to the server's 0 only if a full record
    // arrives in the end.
    smasheggs.record.drawTimes = 99;
    let isLost = false;
    game.network.toClient = (frame, code) => {
      if (code !== EGGS || isLost) return [frame];
      // Only the first reply is turned into a bare signal. The second passes, or the record could
      // never come.
      isLost = true;
      return [pushFrame('SmashEggs', {})];
    };
    refresh('SmashEggs');
    game.wait(1);
    expect(smasheggs.record.drawTimes).toBe(0);
  });

  test('changes nothing, whatever it holds, and neither does an empty answer', () => {
    const game = startGame({ account: 'stage600' });
    // A deep copy, since the record may be written in place and would then be compared with
    // itself.
    const before = structuredClone(smasheggs.record);
    game.network.toServer = (frame, code) => {
      // Each request for the record is answered with an empty body and kept from the server, so no
      // true record can hide a wrongly stored 99.
      if (code === EGGS) game.network.inject(encodeFrame(EGGS, new Uint8Array()));
      return code === EGGS ? [] : [frame];
    };
    game.network.inject(replyFrame('SmashEggs', { ...before, drawTimes: 99 }));
    game.wait(1);
    expect(smasheggs.record).toEqual(before);
  });
});

test('a pushed balance is not charged again by the replies that were on their way', () => {
  // Of two packs one is opened, and the pushed balance of 1 already counts that. If the reply to
  // the opening were charged on top, 0 would be left.
  const game = startGame({ prepare: ({ account }) => account.items[itemType.festivalPack1] = 2 });
  game.network.latency = 0.5;
  request('OpenGiftPack', { id: itemType.festivalPack1 });
  game.network.inject(replyFrame('GetCoin', { festivalPack1: 1 }));
  game.wait(2);
  expect(g_DataMgr.pinfo.festivalPack1).toBe(1);
});

test('a balance pushed between two requests leaves out nothing that the second one brings', () => {
  const game = startGame({
    account: 'stage600',
    prepare(context) {
      context.account.items[itemType.firecrackers] = 20;
      context.sendMail({ title: '礼', content: '', items: [[itemType.firecrackers, 11]] });
    },
  });
  request('LightLanterns', { id: 5 });
  request('GetAllMailAward', {});
  game.wait(1);
  // Compared with the server's own account and not with a number, so the test holds whatever the
  // lanterns cost. A mail award dropped for the sake of the push would leave the client 11 short.
  expect(g_DataMgr.pinfo.firecrackers).toBe(game.account.items[itemType.firecrackers]);
});

test('a server that answers no report keeps its player', () => {
  const { SetSource, NoviceGuide, HarmUpdate, Login } = MsgType;
  const reports = [SetSource, NoviceGuide, HarmUpdate];
  const game = startGame();
  const logins = countRequests(game, Login);
  // The server still gets the reports; only their answers are withheld. All else is answered, so
  // the line itself is alive.
  game.network.toClient = (frame, code) => reports.includes(code) ? [] : [frame];
  notify('SetSource', { source: 'test' });
  G_onSendMessage.HarmUpdate(1, 1, 1);
  new StepReports().send(40);
  game.wait(60);
  // The reports must also have left `pending`: `notify` is patient, so silence ends in 'lost'
  // without a new login.
  expect([logins(), connection.pending]).toEqual([0, []]);
});

test('a record that comes in the form of its push answers the request for it', () => {
  const game = startGame();
  const logins = countRequests(game, MsgType.Login);
  game.network.toClient = (frame, code) =>
    code === codeOf('DiceBoard') ? [pushFrame('DiceBoard', { endTime: 1, position: 7 })] : [frame];
  let answers = 0;
  refresh('DiceBoard', {}, () => answers++);
  game.wait(15);
  expect([answers, logins(), zillionaire.record.position]).toEqual([1, 0, 7]);
});

test.each([0, 0.8])(
  'a record that a server withholds is asked for ever less often, and nothing else comes of it, at %d s of latency',
  (latency) => {
    const game = startGame({ account: 'stage600' });
    game.network.latency = latency;
    const asked: number[] = [];
    const logins = countRequests(game, MsgType.Login);
    const start = timers.now;
    game.network.toClient = (frame, code) => {
      if (code !== EGGS) return [frame];
      // Counted in tens of seconds, so that the latency is lost in the rounding and both cases
      // expect the same list.
      asked.push(Math.round((timers.now - start) / 10));
      return [];
    };
    smasheggs.record.drawTimes = 99;
    refresh('SmashEggs');
    game.wait(150);
    // With ten seconds until a request is overdue, `retry` adds 10 * (2 ** (n - 1) - 1) s after
    // the nth silence: 0, 10, then 30. The requests thus leave at 0, 10, 30 and 70 s. The login
    // count of 0 shows that silence on one record isn't taken for a dead connection.
    expect([asked, logins()]).toEqual([[0, 1, 3, 7], 0]);
    game.network.mend();
    // The next request falls due at about 150 s (overdue at 80, then a delay of 70), so 20 s more
    // are enough for the record to come.
    game.wait(20);
    expect(smasheggs.record.drawTimes).toBe(0);
  },
);

describe('a record that is asked for while another of its code is on its way', () => {
  const start = () => {
    const game = startGame({ account: 'stage600' });
    const heard: unknown[] = [];
    game.network.latency = 0.5;
    // The eggs record never comes, while the three rankings, which share one code and differ in
    // their id, are answered.
    game.network.swallow(EGGS);
    refresh('SmashEggs');
    for (const id of [1, 2, 3])
      refresh('GetRanking', { id }, () => heard.push(id), (why) => heard.push(`${id} ${why}`));
    return { game, heard };
  };

  test('comes after that one, and waits for no record that the server withholds', () => {
    const { game, heard } = start();
    game.wait(4);
    // The ids come in the order of asking, though the eggs request is still unanswered by then.
    expect(heard).toEqual([1, 2, 3]);
  });

  test('is reported lost with the connection', () => {
    const { game, heard } = start();
    // Cut after 0.2 s, before a reply can have come at this latency, so all three are still
    // unanswered.
    game.wait(0.2).network.cut();
    game.wait(4);
    // Sorted, because the order in which losses are told doesn't matter here. What counts is that
    // each request hears of it exactly once.
    expect(heard.toSorted()).toEqual(['1 lost', '2 lost', '3 lost']);
  });
});

test('a silent record on a dead connection has it renewed', () => {
  const game = startGame({ account: 'stage600' });
  const logins = countRequests(game, MsgType.Login);
  // Without a code everything is swallowed. Here the whole line is silent, unlike above, where one
  // record is withheld and no login may follow.
  game.network.swallow();
  refresh('SmashEggs');
  game.wait(19).network.mend();
  game.wait(3);
  expect(logins()).toBe(1);
});

describe('a refusal', () => {
  const text = '没有此功能';
  const refuse = (game: Game, refused: readonly string[]) => {
    game.network.toServer = (frame, code) => {
      if (!refused.includes(answerOf(code) ?? '')) return [frame];
      // A refusal comes as `None`, with the code of the refused request in `msgId`. The request
      // itself never reaches the server, so it has no effect there.
      game.network.inject(replyFrame('None', { msgId: code, error: text }));
      return [];
    };
  };

  test('of what the client asks by itself is not shown', () => {
    const game = startGame({ account: 'stage2000' });
    // These two calls stay answered, since the client has to get through its login again before
    // `loadOpen` turns true.
    refuse(game, allCalls().filter((call) => !['Login', 'GetGkConfig'].includes(call)));
    game.network.cut();
    game.wait(0.1).until(() => connection.loadOpen).wait(0.5);
    // From here on a pushed mail, a change of day and a report follow the new login, none of them
    // set off by a tap.
    game.network.inject(replyFrame('NewMail', {}));
    game.server.moveClock(secondsADay);
    G_onSendMessage.HarmUpdate(1, 1, 1);
    expect(game.wait(1).sees(text)).toBe(false);
  });

  test.each(
    [
      ['as the button is tapped', 'btn_customBox', 'CustomPacks'],
      ['by the window that a tap has opened', 'btn_manghe', 'BlindBoxes'],
    ] as const,
  )('of what is asked %s is shown', (_, button, call) => {
    const game = startGame({ account: 'stage2000' });
    refuse(game, [call]);
    // `refresh` is quiet unless `touch.isAtWork`. In the second case the window does the asking,
    // but still within the tap that opened it.
    expect(tapEntry(game, button).sees(text)).toBe(true);
  });
});

test('a device that has slept knows the time when its new day begins', () => {
  const game = startGame();
  const { time } = G;
  const begun: number[] = [];
  // The clock has just ticked, so that the day begins before it does so again.
  game.until(() => G.time > time);
  // In whole days since before the sleep: 3 if the clock was put right before the event, 0 if the
  // handler still saw the old time.
  G.event.on('PushDailyUpdate', () => begun.push(Math.floor((G.time - time) / secondsADay)));
  // The device clock counts milliseconds, `G.time` seconds.
  game.device.clock.now += 3 * secondsADay * 1000;
  request('GetCoin', {});
  game.wait(0.2);
  expect(begun).toEqual([3]);
});

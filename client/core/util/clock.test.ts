/*
 * Drives the game's clock with a simulated device and checks the ticks, the announced hours and
 * days, the calendar helpers and the countdowns that read `G.time`. `player.wait` lets the engine
 * run, whereas adding to `device.clock.now` moves only the device's time, as if the game had been
 * asleep. `correctTime` stands for word from the server. Tests that depend on the local calendar
 * set `TZ` first.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { Label, Node } from '#engine';
import { logIn, show, startEngine } from '#testing';
import { G } from '../G.ts';
import { Tag } from '../kit/index.ts';
import { X } from '../X.ts';
import { correctTime } from './clock.ts';

/**
 * The texts carry their own UTC offset, so the result doesn't change with the stubbed `TZ`.
 */
const at = (moment: string) => Date.parse(moment) / 1000;

function startClock() {
  const player = startEngine();
  const heard: string[] = [];
  X.timeTongbu();
  for (const name of ['hourChange', 'dayChange'] as const) G.event.on(name, () => heard.push(name));
  return { player, heard };
}

afterEach(() => vi.unstubAllEnvs());

describe('the clock', () => {
  // A second timer would add a second of its own at each tick and give 1200.
  test('ticks once a second, however often it is started', () => {
    const { player } = startClock();
    const start = G.time;
    X.timeTongbu();
    player.wait(600);
    expect(G.time - start).toBe(600);
  });

  // 23:59:58 in Berlin is already 06:59:58 on 3 March in UTC+8, hence that day's zero time. The
  // events wait for Berlin's midnight, two ticks later.
  test("announces the device's hours and days, while events count their days in UTC+8", () => {
    vi.stubEnv('TZ', 'Europe/Berlin');
    const { player, heard } = startClock();
    G.time = at('2026-03-02T23:59:58+01:00');
    expect(X.getTodayZeroTime()).toBe(at('2026-03-03T00:00+08:00'));
    player.wait(1);
    expect(heard).toEqual([]);
    player.wait(1);
    expect(heard).toEqual(['hourChange', 'dayChange']);
  });

  // One tick counts all 86,401 seconds, so each event comes once, not once per hour missed.
  // `hourChange` is due even if the hour reads the same, because the day differs.
  test('catches up with the time in which the game stood still', () => {
    const { player, heard } = startClock();
    const start = G.time;
    player.device.clock.now += 86_400_000;
    player.wait(1);
    expect([G.time - start, heard]).toEqual([86_401, ['hourChange', 'dayChange']]);
  });

  // The correction also restarts the count of the device's seconds; otherwise the 500 would be
  // added again, giving 1003.
  test("doesn't count that time twice when the server has corrected it meanwhile", () => {
    const { player } = startClock();
    const start = G.time;
    player.device.clock.now += 500_000;
    correctTime(start + 500);
    player.wait(3);
    expect(G.time - start).toBe(503);
  });

  test('counts the time in which the page was hidden right after a correction', () => {
    const { player } = startClock();
    const corrected = G.time + 7;
    correctTime(corrected);
    player.device.clock.now += 600_000;
    player.wait(1);
    expect(G.time - corrected).toBe(601);
  });
});

test('weeks begin on Monday, and days are numbered from the first midnight', () => {
  startEngine();
  const monday = at('2026-03-02T00:00+08:00');
  expect([at('2026-03-08T23:00+08:00'), monday].map((moment) => X.getMondayZeroTime(moment))).toEqual([
    monday,
    monday,
  ]);
  logIn({ createTime: monday + 5000 });
  // Days count from the midnight before creation, not from the 5000 seconds after it. A time
  // before that midnight is day 1 too, and 86400 / 86400 still rounds up to 1.
  expect([-1, 1, 86400, 86401].map((offset) => (G.time = monday + offset, X.getCreateDay()))).toEqual([
    1,
    1,
    1,
    2,
  ]);
});

// Berlin's clocks go forward on this Sunday, so noon has +02:00 but midnight +01:00. Subtracting
// twelve hours would miss midnight; the date has to be rebuilt from its calendar parts.
test("weeks in the device's time zone run from Monday to Sunday, by the game's clock", () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  startEngine();
  correctTime(at('2026-03-29T12:00+02:00'));
  expect([X.getWeekDates(), X.getSundayTimestamp() / 1000])
    .toEqual([at('2026-03-23T00:00+01:00'), at('2026-03-29T00:00+01:00')]);
});

describe('a countdown', () => {
  function start(seconds: number) {
    const { player } = startClock();
    const node = show(new Node());
    const ended = vi.fn();
    node.addComponent(new Label());
    X.timeout(node, G.time + seconds, ended, undefined, { showStr: '剩余时间：{1}' });
    return { player, node, ended };
  }

  // Setting the clock back by 10 makes 13 seconds of the 3, so one is left after 12.
  test('runs to its end also when the clock is set back, and ends once', () => {
    const { player, node, ended } = start(3);
    G.time -= 10;
    player.wait(12);
    expect([node.getString(), ended.mock.calls.length]).toEqual(['剩余时间：0:00:01', 0]);
    player.wait(20);
    expect([node.getString(), ended.mock.calls.length]).toEqual(['剩余时间：0:00:00', 1]);
  });

  test('writes on a piece of the kit', () => {
    const { player } = startClock();
    const tag = show(Tag({ children: '' }));
    X.timeout(tag, G.time + 90);
    expect(player.wait(1).texts(tag)).toEqual(['0:01:29']);
  });

  test('that is over ends at once', () => {
    const { player, ended } = start(-5);
    expect(ended).toHaveBeenCalledOnce();
    player.wait(3);
    expect(ended).toHaveBeenCalledOnce();
  });

  // The second countdown replaces the first, whose callback never runs. It ends after 3 seconds
  // and starts another of 2 on the same label, which must not be cleared away with it.
  test('gives way to the next on its label, which its own end may start', () => {
    const { player, node, ended } = start(2);
    const last = vi.fn();
    X.timeout(node, G.time + 3, () => X.timeout(node, G.time + 2, last));
    player.wait(10);
    expect([ended.mock.calls.length, last.mock.calls.length]).toEqual([0, 1]);
  });

  test('ends silently with its label', () => {
    const { player, node, ended } = start(2);
    node.destroy();
    player.wait(5);
    expect(ended).not.toHaveBeenCalled();
  });
});

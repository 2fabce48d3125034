/*
 * Runs a sample task window across midnight in UTC+8 and counts how often its countdown reports
 * the end. The cases vary the device's time zone, the events that the window follows and the end
 * it counts to.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { startGame } from '#testing';
import { nextMidnight, nextMonday, taskWindow } from './index.ts';

test.each(
  [
    ['day', 'Asia/Shanghai', ['PushDailyUpdate'], nextMidnight, 1],
    ['day', 'Europe/Berlin', ['PushDailyUpdate'], nextMidnight, 1],
    ['day', 'Europe/Berlin', [], nextMidnight, 1],
    ['week', 'Asia/Shanghai', ['PushDailyUpdate'], nextMonday, 0],
  ] as const,
)(
  "a window's countdown to the next %s ends once, and not before, on a device in %s, with the events %j",
  (_next, zone, events, until, times) => {
    vi.stubEnv('TZ', zone);
    onTestFinished(() => void vi.unstubAllEnvs());
    const ended = vi.fn();
    // Ten seconds before a Saturday in UTC+8: the 15 seconds waited below pass the next midnight,
    // but not the next Monday.
    const game = startGame({ account: 'stage60', now: Date.parse('2026-05-01T23:59:50+08:00') });
    const Sample = taskWindow({
      path: 'prefab/ui/samples/UItasks',
      title: '',
      poster: { colour: 'plum', title: '' },
      countdown: { until, text: '{1}', ended },
      facts: () => [],
      events,
    });
    Sample.show();
    game.wait(15);
    expect(ended).toHaveBeenCalledTimes(times);
  },
);

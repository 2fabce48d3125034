/*
 * Tests the soak from both sides. Ordinary runs on several accounts must end without a violation,
 * while faults planted behind a button of the main screen must be found and named by the right
 * rule. Both kinds go through doJob with a variation of one base plan, so a soak that overlooks
 * things fails here as surely as one that raises false alarms.
 */
import { expect, onTestFinished, test } from 'vitest';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { mainEntries } from '#core/mainEntries';
import { UIController } from '#core/screens/UIController';
import { defineScene, InputBlocker, log, Prefab, stage } from '#engine';
import { Button } from '#kit';
import { setClickEvent } from '#core/display/clicks';
import { doJob } from './jobs.ts';
import type { Violation } from './Journal.ts';
import { describeViolation } from './Report.ts';
import type { RunPlan } from './Run.ts';

/**
 * Each case overrides only what it names; the rest, such as the four faults, comes from here.
 */
const plan: RunPlan = { seed: 1, account: 'stage60', host: 'browser', faults: 4, focus: [] };

test.each<Partial<RunPlan>>([
  { seed: 1, account: 'new' },
  { seed: 2, account: 'stage60', host: 'wx' },
  { seed: 4, account: 'stage1000' },
])('the seed $seed on the account $account finds nothing', (choice) => {
  const job = { ...plan, ...choice };
  const { violations, taps } = doJob(job);
  expect(violations.map((violation) => describeViolation(violation, job)).join('')).toBe('');
  // A run that got stuck at once would find nothing either, so it must also have tapped more than
  // ten times.
  expect(taps).toBeGreaterThan(10);
});

/**
 * Fills the screen with an input blocker and offers no button to close it.
 */
class Trap extends UIController {
  readonly prefab = new Prefab([], () => <node stretch use={new InputBlocker()} />, 'prefab/probe/Trap');
}

// The counterpart to the trap: its single button leads back to the game, so the soak must not
// complain.
defineScene('Elsewhere', () => {
  const leave = <Button name="btn_leave">离开</Button>;
  setClickEvent(leave, () => stage.loadScene('Game'));
  return <node>{leave}</node>;
});

test.each<[string, () => unknown, string | undefined]>([
  ['a logged error', () => log.error('Oops'), 'An error was logged'],
  ['coins from nowhere', () => g_DataMgr.pinfo.coin++, "The purse differs from the server's"],
  [
    'a record of its own',
    () => g_DataMgr.signData.shareCount++,
    'The records differ from those of a fresh page',
  ],
  ['a forgotten pause', () => controllers.g_gameContol?.setPauseByui(true), 'The battle is left paused'],
  ['a window without a way out', () => Trap.show(), "A window can't be closed"],
  ['nothing in another scene', () => stage.loadScene('Elsewhere'), undefined],
])('behind a button, the soak finds %s', (_fault, open, rule) => {
  const own = mainEntries.get('btn_zg');
  // The entries are shared by the whole module, so the replaced button is put back even if the
  // test fails.
  onTestFinished(() => void (own && mainEntries.set('btn_zg', own)));
  mainEntries.set('btn_zg', { name: 'btn_zg', label: '主公', icon: 'crown', open });
  // A round may mend the fault by chance, as a battle does a pause.
  let found: Violation | undefined;
  // Up to four seeds are tried, but ??= runs a job only while nothing is found: a violation at
  // seed 2 skips 3 and 4. Where no rule is expected, one run is enough.
  for (const seed of rule ? [1, 2, 3, 4] : [1])
    found ??= doJob({ ...plan, seed, account: 'afterTutorial', faults: 0, focus: ['btn_zg'] }).violations.at(
      0,
    );
  // The details serve as the message, so a wrong rule shows what was found.
  expect(found?.rule, found?.details.join()).toBe(rule);
});

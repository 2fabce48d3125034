/*
 * Covers the helpers for draws, lists, storage, videos, stages, pools and labels. Cases that touch
 * the device, the session or nodes call startEngine first, and then work on the session and on a
 * storage map that the test can read and fill directly. The services object is shared by the whole
 * module, so it is put back after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { definePrefab, Label, Node } from '#engine';
import { GkConfigData } from '#protocol/messages/battle/stages';
import { show, startEngine } from '#testing';
import {
  createEnemy,
  createPool,
  g_getDataInArr,
  g_getGlByWeight,
  g_getIndexByQZArr,
  g_setString,
  onEnemyKilled,
} from '../GameConst.ts';
import { services } from '../services.ts';
import { session } from '../session.ts';
import { Tool } from '../Tool.ts';
import { X } from '../X.ts';

/**
 * A shallow copy is enough, because the tests replace whole functions on the object and don't
 * change anything inside them.
 */
const filledByFeatures = { ...services };
afterEach(() => Object.assign(services, filledByFeatures));

test('weighted draws follow their weights, the first key too', () => {
  startEngine();
  const rows = [{ id: 7, glv: 1 }, { id: 8, glv: 0 }, { id: 9, glv: 3 }];
  const drawn = [0, 0, 0];
  for (let draw = 0; draw < 4000; draw++) drawn[g_getGlByWeight([7, 8, 9], rows)]++;
  // The weights 1, 0 and 3 share 4000 draws as about 1000, 0 and 3000. Dividing by 200 and
  // rounding accepts 900 to 1099 for the first, which leaves room for chance.
  expect(drawn.map((count) => Math.round(count / 200))).toEqual([5, 0, 15]);
  expect([g_getIndexByQZArr([0, 5, 0]), g_getIndexByQZArr([0, 0])]).toEqual([1, -1]);
});

test('a row from a list is a copy, found by number or text', () => {
  const rows = [{ id: '5', reward: [1, 2] }];
  // Pushing into the nested array of the result must not reach the row, so the copy has to be
  // deep.
  g_getDataInArr(5, rows)?.reward.push(3);
  expect([g_getDataInArr(5, rows), g_getDataInArr(6, rows)]).toEqual([
    { id: '5', reward: [1, 2] },
    undefined,
  ]);
});

test('a list is searched for a number or its text', () => {
  expect([X.inArray([1, 2], '2'), X.inArray([12], 1), X.inArray(undefined, 1)]).toEqual([true, false, false]);
});

test('mixing in overwrites unless told not to', () => {
  expect([X.mixin({ a: 1 }, { a: 2, b: 2 }, false), X.mixin({ a: 1 }, { a: 2 })]).toEqual([
    { a: 1, b: 2 },
    { a: 2 },
  ]);
});

test('a single bit is set or cleared, also beyond the 32nd', () => {
  // Bits count from 1: clearing bit 2 of 11 (1011) leaves 9 (1001). Bit 41 is out of reach of
  // JavaScript's 32-bit operators.
  expect([Tool.changeBinNumber(11, 2, 0), Tool.changeBinNumber(2 ** 40 + 1, 41, 0)]).toEqual([9, 1]);
});

test('what JSON cannot write becomes nothing', () => {
  expect(X.stringify({ big: 1n })).toBeUndefined();
});

test('the device keeps texts encoded, and some of them for each server', () => {
  const { stored } = startEngine().device;
  X.cache('name', '主公 100%');
  // No server is chosen yet, so the key gets no suffix; with server 12 it becomes UITC12, and the
  // earlier value is no longer found.
  X.setServerData('UITC', 1);
  session.gameServerId = 12;
  expect(X.getServerData('UITC')).toBeUndefined();
  X.setServerData('UITC', 2);
  // "%E4" is an incomplete UTF-8 sequence that makes decoding throw, which reads as nothing. The
  // text "null" also reads as nothing through getLocalStorage.
  stored.set('broken', '%E4').set('TTgame', 'null');
  expect([stored.get('name'), stored.get('UITC'), stored.get('UITC12')]).toEqual([
    '%E4%B8%BB%E5%85%AC%20100%25',
    '1',
    '2',
  ]);
  expect([X.cache('name'), X.cache('broken'), X.getLocalStorage('TTgame')]).toEqual([
    '主公 100%',
    undefined,
    undefined,
  ]);
});

test.each([
  { onHost: false, completed: false, rewards: 1, reports: 0 },
  { onHost: true, completed: true, rewards: 1, reports: 1 },
  { onHost: true, completed: false, rewards: 0, reports: 0 },
])(
  'a video rewards only when watched, or where there is none: %o',
  ({ onHost, completed, rewards, reports }) => {
    startEngine();
    const done = vi.fn();
    const report = services.countVideo = vi.fn();
    session.G_isMobile = onHost;
    // Ending the video synchronously lets the counts be checked right after the call. Off the host
    // this stub isn't reached, so the reward comes without a report.
    services.createVideo = (_label, ended) => ended({ completed });
    X.lookVideoAd('黑市刷新', done);
    expect([done.mock.calls.length, report.mock.calls.length]).toEqual([rewards, reports]);
  },
);

test('a stage from the server becomes a level list', () => {
  const gkConfig = GkConfigData.create({
    id: 3,
    lvArr1: [{ value: [1, 2, 0.5, 0] }],
    reward: [{ value: [1, 50] }],
  });
  expect(X.getLeveData({ gkConfig })).toMatchObject([{ id: 3, lvArr1: [[1, 2, 0.5, 0]], reward: [[1, 50]] }]);
});

test('a pool is filled once, never runs dry, and hands no node out twice', () => {
  startEngine();
  const build = vi.fn(() => new Node());
  const prefab = definePrefab('prefab/probe', [], build);
  createPool(prefab, 'probe');
  createPool(prefab, 'probe');
  // The pool holds 5 nodes by default, so the sixth is built from the prefab's path. Six builds in
  // all also show that the second createPool added none.
  const nodes = Array.from({ length: 6 }, () => show(createEnemy('probe', prefab.path) ?? new Node()));
  expect(build).toHaveBeenCalledTimes(6);
  onEnemyKilled('probe', nodes[0]);
  // Returning a node twice must not store it twice, or two later callers would share it.
  onEnemyKilled('probe', nodes[0]);
  onEnemyKilled('unknown', nodes[1]);
  expect(nodes.slice(0, 2).map(({ parent }) => parent?.name)).toEqual([undefined, 'Canvas']);
  expect([1, 2].map(() => createEnemy('probe', prefab.path) === nodes[0])).toEqual([true, false]);
  expect(createEnemy('unknown', prefab.path)).toBeUndefined();
});

test('a label grows by its offset only once', () => {
  startEngine();
  const label = new Node().addComponent(new Label('', { size: 20 }));
  // The second call must start from the original size: 20 + 2 stays 22 rather than growing to 24.
  for (const text of ['一', '二']) g_setString(label, text, 2);
  expect([label.text, label.style.size]).toEqual(['二', 22]);
});

/*
 * Puts up every mark in `markLooks` on one holder under a simulated player, lets time pass, and
 * compares which effects are left with each look's `once` flag.
 */
import { expect, test } from 'vitest';
import { Node, stage } from '#engine';
import { startCore } from '#testing';
import { markLooks, type MarkName, showMark } from './marks.ts';

test('every mark has its clips; a flash goes by itself, any other stands until it is taken away', () => {
  const player = startCore();
  const holder = stage.scene.addChild(new Node());
  const names = Object.keys(markLooks) as MarkName[];
  const marks = new Map(names.map((name) => [name, showMark(holder, name)]));
  const standing = () => names.filter((name) => !marks.get(name)?.isGone);
  player.wait(5);
  expect(standing()).toEqual(names.filter((name) => !markLooks[name].once));
  // A mark with a `next` clip must have reached its loop by now.
  expect(standing().filter((name) => !marks.get(name)?.getCurrent()?.loop)).toEqual([]);
  for (const name of standing()) marks.get(name)?.fadeOut();
  player.wait(2);
  // Fading must also take away the underlays, which are children of the holder too.
  expect(holder.children).toEqual([]);
});

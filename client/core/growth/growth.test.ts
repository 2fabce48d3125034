/*
 * Runs the upgrade banner from its opening until it hides itself.
 */
import { expect, test } from 'vitest';
import { Label } from '#engine';
import { startCore } from '#testing';
import { UI_UpdateSuccess } from './UI_UpdateSuccess.ts';

test('the result of an upgrade rounds its values, shows a fall in red, and goes by itself', () => {
  const player = startCore();
  UI_UpdateSuccess.show({
    deltaArr: [
      { key: 'hppro', old: 3.1, new: 12.345678, showStr: '+{1}%' },
      { key: 'speed', old: 5, new: 4 },
      { key: 'wxStr', old: '护甲+40', new: '护甲+12', notSTR: true },
    ],
  });
  const lines = player.wait(0.5).findAll('UIUpdateSuccess/new').map((node) => node.require(Label));
  // 12.345678 is rounded to 12.35 before `showStr` wraps it. The armour drops from 40 to 12 yet
  // stays green, because only values of type number count as a fall.
  expect(lines.map(({ text, style }) => [text, style.colour])).toEqual([
    ['生命：+12.35%', '#42FF00'],
    ['速度：4', '#FF0000'],
    ['升级属性：护甲+12', '#42FF00'],
  ]);
  expect(player.wait(1.5).find('UIUpdateSuccess')).toBeUndefined();
});

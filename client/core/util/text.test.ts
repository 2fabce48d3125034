/*
 * Pins exact texts for numbers, durations, dates, templates and attributes. The functions are
 * reached mostly through X, Tool and GameConst, so a case also fails when one of these hands on
 * the wrong function. No case starts the engine or leaves state for the next.
 */
import { expect, test } from 'vitest';
import { colorOfString, g_getBigNumAbb, G_time } from '../GameConst.ts';
import { Tool } from '../Tool.ts';
import { X } from '../X.ts';
import { ageText } from './timeText.ts';

// Digits are read in blocks of four: 100000 splits into 10 and 0000. Only the whole numbers 10 to
// 19 drop their leading 一, hence 十 but 一十万.
test.each([
  [0, '零'],
  [10, '十'],
  ['12', '十二'],
  [20, '二十'],
  [101, '一百零一'],
  [1001, '一千零一'],
  [1010, '一千一十'],
  [10001, '一万零一'],
  [100000, '一十万'],
  [100000002, '一亿零二'],
  [2.05, '二点零五'],
  [-1, 'Number is wrong!'],
])('%s in Chinese is %s', (value, text) => expect(X.numToChinese(value)).toBe(text));

test.each([
  [9999.9, '9999', '9999'],
  [12345, '12345', '1.2万'],
  [1e6, '100.0万', '100.0万'],
  [120_000_001, '1.2亿', '1.2亿'],
  [2e20, '100000000T', '100000000T'],
])('%d is abbreviated as %s, or in narrow places as %s', (value, usual, narrow) => {
  expect([g_getBigNumAbb(value), X.getBigNumAbb(value)]).toEqual([usual, narrow]);
});

// The largest unit in the format takes the rest: without hours, 3725 seconds are 62 minutes and 5
// seconds.
test.each([
  [3725, undefined, '1:02:05'],
  [-5, undefined, '0:00:00'],
  [90061, undefined, '25:01:01'],
  [90061, 'd天 h:mm:s', '1天 01:01:01'],
  [86399, 'd天:h:mm', '0天:23:59'],
  [3725, 'MM:S', '62:05'],
])('%d seconds left in the format %s read %s', (seconds, format, text) => {
  expect(X.timeLeft(seconds, format)).toBe(text);
});

test('a countdown shows minutes, and hours when asked or needed', () => {
  expect([G_time(59), G_time(59, 0), G_time(3661)]).toEqual(['00:59', '00:00:59', '01:01:01']);
});

test('an age is told in whole units', () => {
  expect([-30, 60, 7200, 30 * 86400].map((seconds) => X.moment(seconds))).toEqual([
    '刚刚',
    '1分钟前',
    '2小时前',
    '7天前',
  ]);
  // Rounding down turns -7200 seconds into -2 hours, which still counts as today.
  expect([-7200, 1800, 5400, 25 * 3600].map(ageText)).toEqual(['今天', '今天', '1小时前', '1天前']);
});

test('a moment reads as the date from which it was taken', () => {
  const moment = X.dateStrChangeTimeTamp('2024-05-03 09:05:07.123');
  expect([X.timeToStr(moment), X.timeToStr(moment, 'm月d日 h:mm')]).toEqual([
    '2024-5-3 9:05:07',
    '5月3日 9:05',
  ]);
});

test('templates take their values as they are', () => {
  expect([X.STR('{1}/{2}', 3), X.STR('{1}{1}', [0])]).toEqual(['3/{2}', '00']);
  // Values go in literally and in a single pass, so neither the "{2}" nor the "$&" within a value
  // is expanded.
  expect(X.STR('{1}击败了{2}', '{2}$&', '吕布')).toBe('{2}$&击败了吕布');
});

test('a name that a player wrote brings no tags into rich text', () => {
  expect(X.richSTR('<b>{1}</b>', '<size=99>甲')).toBe('<b>&lt;size=99&gt;甲</b>');
});

test('attribute lines name what is above 0', () => {
  // Hundredths become units, 150 giving 1.5% and 120 giving 1.2, while crit is dropped for being
  // 0.
  expect(Tool.getAttrStr({ id: 3, atkpro: 150, range: 120, crit: 0, hppro: 5, aspd: 7 }))
    .toEqual(['攻击力+1.5%', '范围+1.2', '攻速+7']);
});

test('only a colour with its sign is a colour', () => {
  expect(['b6e7ec', '#B6E7EC'].map(colorOfString)).toEqual([undefined, '#b6e7ec']);
});

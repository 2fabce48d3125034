/*
 * Checks markup parsing, line breaking and the shrinking of labels; the last two start the engine
 * first, since they measure characters.
 */
import { expect, test } from 'vitest';
import { escapeMarkup, Label } from '#engine';
import { startEngine } from '#testing/engine';
import { parseMarkup } from './markup.ts';
import { typeset } from './typeset.ts';

// A closer may abbreviate its tag and pass over a newer one: `</o>` ends the outline while `<b>`
// stays open.
test.each([
  ['<color=#f00>红</c>白', [['红', { colour: 0xff0000 }], ['白', {}]]],
  ['<outline width=2 color=#000000><b>粗</o>细', [
    ['粗', { outlineColour: 0, outlineWidth: 2 }],
    ['细', {}],
  ]],
  ['</b>1 < 2<br/><size=30>大', [['1 < 2', {}], ['\n', {}], ['大', { size: 30 }]]],
  [escapeMarkup('<size=999>&lt;'), [['<size=999>&lt;', {}]]],
])('markup: %s', (markup, spans) => {
  expect(parseMarkup(markup).map(({ text, style }) => [text, style])).toEqual(spans);
});

test.each([
  ['does not begin with a comma', '一二三四五，六\n七', 5, ['一二三四', '五，六', '七']],
  ['does not break a word', '我这身衣裳可以升级了！', 8, ['我这身衣裳可以', '升级了！']],
  ['is not one character alone', '击退350只妖鸡', 6.7, ['击退350只', '妖鸡']],
  ['keeps a flag and a family whole', '去🇨🇳👨‍👩‍👧打鸡', 4, ['去🇨🇳👨‍👩‍👧', '打鸡']],
])('a line %s', (_, text, room, wanted) => {
  // The table gives `room` in ems, so 5 becomes a width of 100 at size 20.
  startEngine();
  const lines = typeset([{ text, style: {} }], 'plain', 20, room * 20);
  expect(lines.map(({ glyphs }) => glyphs.map(({ character }) => character).join(''))).toEqual(wanted);
});

// Five characters one em wide take 100 at size 20 and just fit 80 at the last shrink, 0.8; a sixth
// makes 96, so the text is cut.
test('a text that is too long shrinks by a fifth before it is cut', () => {
  startEngine();
  const label = (<label text="一二三四五" size={20} width={80} />).require(Label);
  expect(label.isCut).toBe(false);
  label.text += '六';
  expect([label.isCut, label.textWidth <= 80]).toEqual([true, true]);
});

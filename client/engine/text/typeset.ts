/** Breaks text into lines, from the fonts' own widths: the same with and without a browser. */
import { assets } from '../assets/assets.ts';
import type { FontName } from '../assets/format.ts';
import { charactersOf, hasEmoji } from './characters.ts';
import type { Span, SpanStyle } from './markup.ts';

export interface Glyph {
  character: string;
  font: FontName;
  size: number;
  advance: number;
  style: SpanStyle;
  /** The character's place in the text. */
  index: number;
}

export interface Line {
  glyphs: Glyph[];
  width: number;
  /** The size of the line's largest character. */
  size: number;
}

const NEVER_FIRST = '，。、；：？！）》」』】”’…%,.;:?!)';
const NEVER_LAST = '（《「『【“‘(';
const inWord = (character: string) => /[\w.%+]/.test(character);

let segmenter: Intl.Segmenter | undefined;

/**
 * The words of a Chinese text. Older browsers can't find them, and break lines between any two characters. The
 * segmenter waits until a text needs it, since a browser takes some 50 ms to make it.
 */
const wordsIn = (text: string): Iterable<{ segment: string }> =>
  'Segmenter' in Intl
    ? (segmenter ??= new Intl.Segmenter('zh', { granularity: 'word' })).segment(text)
    : Array.from(text, (segment) => ({ segment }));

/** The places at which the words of a text begin. */
function wordStarts(text: string): ReadonlySet<number> {
  const starts = new Set<number>();
  let index = 0;
  for (const { segment } of wordsIn(text)) {
    starts.add(index);
    index += Array.from(charactersOf(segment)).length;
  }
  return starts;
}

/** Below this size the display face's 1 reads as an I, so numbers and Latin letters take the plain face. */
const DISPLAY_NUMBERS_FROM = 30;
const faceOf = (character: string, font: FontName, size: number) =>
  size < DISPLAY_NUMBERS_FROM && character <= '~' ? 'plain' : font;

/** The width in em of a character that the fonts lack. */
const foreignWidth = (character: string) =>
  hasEmoji(character) ? 1.2 : !assets.fonts && character < '\u0100' ? 0.55 : 1;

function glyphOf(character: string, font: FontName, size: number, style: SpanStyle, index: number): Glyph {
  const em = assets.fonts?.[font].advances[character] ?? foreignWidth(character);
  return { character, font, size, advance: em * size, style, index };
}

function lineOf(glyphs: Glyph[], emptySize: number): Line {
  let width = 0;
  let size = glyphs.length ? 0 : emptySize;
  for (const glyph of glyphs) {
    width += glyph.advance;
    size = Math.max(size, glyph.size);
  }
  return { glyphs, width, size };
}

/**
 * Where a line that is too long by its last character ends: not within a number or before a comma, and between two
 * words if one ends in the line's second half.
 */
function breakOf(glyphs: Glyph[], starts?: ReadonlySet<number>): number {
  for (let at = glyphs.length - 1; at > glyphs.length / 2; at--) {
    const before = glyphs[at - 1].character;
    const { character: after, index } = glyphs[at];
    if (
      !NEVER_FIRST.includes(after) && !NEVER_LAST.includes(before) && !(inWord(before) && inWord(after))
      && (starts?.has(index) ?? true)
    ) return at;
  }
  return starts ? breakOf(glyphs) : glyphs.length - 1;
}

/** Counts a line's characters, without the signs that could not begin one. */
const lettersIn = (glyphs: Glyph[]) =>
  glyphs.filter(({ character }) => !NEVER_FIRST.includes(character)).length;

/**
 * Breaks a text into lines no longer than `room`. `shrink` scales all sizes. Without `keepsWords`, lines are filled as
 * far as they go.
 */
export function typeset(
  spans: readonly Span[],
  font: FontName,
  size: number,
  room = Infinity,
  shrink = 1,
  keepsWords = true,
): Line[] {
  const lines: Line[] = [];
  let starts: ReadonlySet<number> | undefined;
  let index = 0;
  let glyphs: Glyph[] = [];
  let width = 0;
  let wrapped = false;
  const endLine = (count: number) => {
    lines.push(lineOf(glyphs.slice(0, count), size * shrink));
    glyphs = glyphs.slice(count);
    width = lineOf(glyphs, 0).width;
  };
  // A paragraph never ends in a line of one character, or of two below a long one: the line above lends it a word.
  const endParagraph = () => {
    const length = lines.at(-1)?.glyphs.length ?? 0;
    const lonely = wrapped && length > 3 && lettersIn(glyphs) <= (length > 14 ? 2 : 1);
    const above = lonely ? lines.pop()?.glyphs : undefined;
    if (above) {
      glyphs = [...above, ...glyphs];
      endLine(breakOf(above, starts));
    }
    endLine(glyphs.length);
    wrapped = false;
  };
  for (const { text, style } of spans) {
    for (const character of charactersOf(text)) {
      const place = index++;
      if (character === '\n') endParagraph();
      if (character < ' ') continue;
      const own = style.size ?? size;
      const glyph = glyphOf(character, faceOf(character, font, own), own * shrink, style, place);
      glyphs.push(glyph);
      width += glyph.advance;
      if (width <= room + 0.01 || glyphs.length === 1) continue;
      if (keepsWords) starts ??= wordStarts(spans.map((span) => span.text).join(''));
      endLine(breakOf(glyphs, starts));
      wrapped = true;
    }
  }
  endParagraph();
  return lines;
}

/** The line, ending in dots within `room`. */
export function withDots({ glyphs, size }: Line, font: FontName, room: number): Line {
  const kept = [...glyphs, glyphOf('…', font, size, glyphs.at(-1)?.style ?? {}, 0)];
  while (kept.length > 1 && lineOf(kept, size).width > room) kept.splice(-2, 1);
  return lineOf(kept, size);
}

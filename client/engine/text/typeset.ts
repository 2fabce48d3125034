/** Breaks text into lines, from the fonts' own widths: the same with and without a browser. */
import { assets } from '../assets/assets.ts';
import type { FontName } from '../assets/format.ts';
import type { Span, SpanStyle } from './markup.ts';

export interface Glyph {
  character: string;
  font: FontName;
  size: number;
  advance: number;
  style: SpanStyle;
}

export interface Line {
  glyphs: Glyph[];
  width: number;
  /** Of its largest character. */
  size: number;
}

const NEVER_FIRST = '，。、；：？！）》」』】”’…%,.;:?!)';
const NEVER_LAST = '（《「『【“‘(';
const inWord = (character: string) => /[\w.%+]/.test(character);

/** Below this size the display face's 1 reads as an I, so numbers and Latin letters take the plain face. */
const DISPLAY_NUMBERS_FROM = 30;
const faceOf = (character: string, font: FontName, size: number) =>
  size < DISPLAY_NUMBERS_FROM && character <= '~' ? 'plain' : font;

function glyphOf(character: string, font: FontName, size: number, style: SpanStyle): Glyph {
  const em = assets.fonts?.[font].advances[character] ?? (!assets.fonts && character < '\u0100' ? 0.55 : 1);
  return { character, font, size, advance: em * size, style };
}

function lineOf(glyphs: Glyph[], emptySize: number): Line {
  let width = 0, size = glyphs.length ? 0 : emptySize;
  for (const glyph of glyphs) {
    width += glyph.advance;
    size = Math.max(size, glyph.size);
  }
  return { glyphs, width, size };
}

/** Where a line that is too long by its last character ends: not within a number or before a comma. */
function breakOf(glyphs: Glyph[]): number {
  for (let at = glyphs.length - 1; at > glyphs.length / 2; at--) {
    const before = glyphs[at - 1].character, after = glyphs[at].character;
    if (!NEVER_FIRST.includes(after) && !NEVER_LAST.includes(before) && !(inWord(before) && inWord(after)))
      return at;
  }
  return glyphs.length - 1;
}

/** `shrink` scales all sizes. */
export function typeset(
  spans: readonly Span[],
  font: FontName,
  size: number,
  room = Infinity,
  shrink = 1,
): Line[] {
  const lines: Line[] = [];
  let glyphs: Glyph[] = [], width = 0, wrapped = false;
  const endLine = (count: number) => {
    lines.push(lineOf(glyphs.slice(0, count), size * shrink));
    glyphs = glyphs.slice(count);
    width = lineOf(glyphs, 0).width;
  };
  // A paragraph never ends in a line of one or two characters: the line above lends it two more.
  const endParagraph = () => {
    const lonely = wrapped && glyphs.length <= 2 && lines[lines.length - 1].glyphs.length > 14;
    const above = lonely ? lines.pop()?.glyphs : undefined;
    if (above) {
      glyphs = [...above, ...glyphs];
      endLine(breakOf(above.slice(0, -1)));
    }
    endLine(glyphs.length);
    wrapped = false;
  };
  for (const { text, style } of spans) {
    for (const character of text) {
      if (character === '\n') endParagraph();
      if (character < ' ') continue;
      const own = style.size ?? size;
      const glyph = glyphOf(character, faceOf(character, font, own), own * shrink, style);
      glyphs.push(glyph);
      width += glyph.advance;
      if (width <= room + 0.01 || glyphs.length === 1) continue;
      endLine(breakOf(glyphs));
      wrapped = true;
    }
  }
  endParagraph();
  return lines;
}

/** The line, ending in dots within `room`. */
export function withDots({ glyphs, size }: Line, font: FontName, room: number): Line {
  const kept = [...glyphs, glyphOf('…', font, size, glyphs.at(-1)?.style ?? {})];
  while (kept.length > 1 && lineOf(kept, size).width > room) kept.splice(-2, 1);
  return lineOf(kept, size);
}

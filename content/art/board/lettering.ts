/** Words that are part of a drawing. Whatever a player reads as text is a label, not a picture. */
import { ink } from './colours.ts';

/** What `font-family` says in a drawing; the build has the fonts. */
export const fontFamilies = { display: 'MaokenAssortedSans', plain: 'Noto Sans SC Thin' };

export interface Lettering {
  fill?: string;
  outline?: string;
  /** Of the outline; a fifth of the size unless given. */
  width?: number;
  anchor?: 'start' | 'middle' | 'end';
  /** The face that explains instead of the one that shouts. */
  plain?: boolean;
}

const escaped = (words: string) => words.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** One line; `y` is the middle of the characters. */
export function text(
  words: string | number,
  x: number,
  y: number,
  size: number,
  lettering: Lettering = {},
): string {
  const { fill = ink, outline, width = size * 0.2, anchor = 'middle', plain = false } = lettering;
  const edge = outline
    ? ` stroke="${outline}" stroke-width="${width}" stroke-linejoin="round" paint-order="stroke"`
    : '';
  const face = plain
    ? `font-family="${fontFamilies.plain}" font-weight="700"`
    : `font-family="${fontFamilies.display}"`;
  return `<text x="${x.toFixed(1)}" y="${(y + size * 0.36).toFixed(1)}" font-size="${
    size.toFixed(1)
  }" ${face} `
    + `text-anchor="${anchor}" fill="${fill}"${edge}>${escaped(String(words))}</text>`;
}

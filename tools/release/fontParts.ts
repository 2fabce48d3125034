import type { Font } from '#engine/assets/format';
import { cutFont, type FontFormat } from '../content/fonts.ts';

/** A part is some 50 kB: that is what one stray character can cost a screen. */
const CHARACTERS_A_PART = 400;

/** The characters of each part: those of `first`, one part for each, then the rest of `all` in their order. */
export function shareOut(all: string, first: string[]): string[] {
  const left = new Set(all);
  const parts = first.map((wanted) => [...wanted].filter((character) => left.delete(character)));
  for (const rest = [...left]; rest.length > 0;) parts.push(rest.splice(0, CHARACTERS_A_PART));
  return parts.map((part) => part.sort().join(''));
}

export async function splitFont(
  { file, advances }: Font,
  [first, ...later]: string[],
  format: FontFormat,
): Promise<Required<Font>> {
  const laterParts = [];
  for (const characters of later)
    laterParts.push({ file: await cutFont(file, characters, format), characters });
  return { file: await cutFont(file, first, format), laterParts, advances };
}

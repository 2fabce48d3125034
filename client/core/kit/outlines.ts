import { blend, contrast, hexOf, luminance, type Outline, rgb } from '#engine';
import { rim, tones } from './theme.ts';

/** The least contrast of a text against its outline or, without one, its ground. */
export const LEAST_CONTRAST = 3;

const LIGHT = '#fffaf0';

const inks = new Set([tones.ink, tones.soft, tones.strong, tones.good].map(rgb));

/** Makes any colour readable on any ground. Only the theme's inks, which are for paper, go without an outline. */
export function fitOutline(colour: number, size: number, given: Outline | undefined): Outline | undefined {
  if (given ? contrast(colour, rgb(given.colour)) >= LEAST_CONTRAST : inks.has(colour)) return given;
  const width = given?.width ?? size / 10;
  if (contrast(colour, rgb(LIGHT)) >= LEAST_CONTRAST) return { colour: LIGHT, width };
  const isPale = luminance(colour) > 0.75;
  return { colour: isPale ? rim : hexOf(blend(colour, 0x2a0a10, 0.86)), width };
}

import { blend, contrast, hexOf, hueOf, luminance, type Outline, rgb } from '#engine';
import { rim, tones, tooDear } from './theme.ts';

/** The least contrast of a text against its outline or, without one, its ground. */
export const LEAST_CONTRAST = 3;

const LIGHT = '#fffaf0';

/** The chroma from which a colour glares. Greens do so sooner. */
const STRONG = 0.55;
const STRONG_GREEN = 0.45;

/**
 * The paints that replace glaring colours: each those up to its `hue` in degrees, from the chroma `strong` on. `pale`
 * is for dark grounds.
 */
const paints = [
  { hue: 15, strong: STRONG, paint: '#d63a2c', pale: '#ff8a72' },
  { hue: 38, strong: STRONG, paint: '#d9761a', pale: '#ffad4f' },
  { hue: 70, strong: STRONG, paint: '#a97800', pale: '#ffcf3f' },
  { hue: 160, strong: STRONG_GREEN, paint: '#2f9150', pale: '#86e08a' },
  { hue: 195, strong: STRONG_GREEN, paint: '#1d8ba0', pale: '#78dbe6' },
  { hue: 250, strong: STRONG, paint: '#2b78c8', pale: '#8ac2f8' },
  { hue: 285, strong: STRONG, paint: '#8a4fc6', pale: '#cda8f4' },
  { hue: 325, strong: STRONG, paint: '#ab47b4', pale: '#ee9fe6' },
  { hue: 345, strong: STRONG, paint: '#d0447a', pale: '#ff9fbd' },
  { hue: 360, strong: STRONG, paint: '#d63a2c', pale: '#ff8a72' },
];

const themeColours = new Set([...Object.values(tones), tooDear].map(rgb));

/** Text with a dark outline is meant for a dark ground. */
const isForDark = (given: Outline | undefined): given is Outline =>
  given !== undefined && luminance(rgb(given.colour)) < 0.15;

/**
 * Tables and messages name a screen's pure colours, which glare beside painted pictures: text takes paint of that hue.
 * Their dim greys, which are meant for paper, turn pale on a dark ground.
 */
export function fitColour(colour: number, given?: Outline): number {
  if (themeColours.has(colour)) return colour;
  const { hue, chroma } = hueOf(colour);
  const match = paints.find((one) => hue <= one.hue);
  const dark = isForDark(given) ? rgb(given.colour) : undefined;
  if (match && chroma >= match.strong) return rgb(dark === undefined ? match.paint : match.pale);
  return dark !== undefined && contrast(colour, dark) < LEAST_CONTRAST
    ? blend(colour, rgb(LIGHT), 0.55)
    : colour;
}

const inks = new Set([tones.ink, tones.soft, tones.strong, tones.good].map(rgb));

/** Makes any colour readable on any ground. Only the theme's inks, which are for paper, go without an outline. */
export function fitOutline(colour: number, size: number, given: Outline | undefined): Outline | undefined {
  const onLight = contrast(colour, rgb(LIGHT));
  if (given ? contrast(colour, rgb(given.colour)) >= Math.max(onLight, LEAST_CONTRAST) : inks.has(colour))
    return given;
  const width = given?.width ?? size / 10;
  if (onLight >= LEAST_CONTRAST) return { colour: LIGHT, width };
  const isPale = luminance(colour) > 0.75;
  return { colour: isPale ? rim : hexOf(blend(colour, 0x2a0a10, 0.86)), width };
}

/** What every label of a window is given: colours that suit the pictures, and stand out on any ground. */
export const fitted = { fitColour, fitOutline };

export const WHITE = 0xffffff;

/** "#rgb", "#rrggbb" or "#rrggbbaa" (the opacity is ignored), with or without the "#", as 0xrrggbb. */
export function parseColour(text: string): number | undefined {
  const [, short, long] = /^#?(?:([\da-f]{3})|([\da-f]{6})(?:[\da-f]{2})?)$/i.exec(text) ?? [];
  const digits = short ?? long;
  if (!digits) return undefined;
  return parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
}

const known = new Map<string, number>();

/**
 * Like `parseColour`, for the colours that code names. They are few, so they are remembered; a text that is no colour
 * gives white.
 */
export function rgb(text: string): number {
  let value = known.get(text);
  if (value === undefined) known.set(text, value = parseColour(text) ?? WHITE);
  return value;
}

const channel = (one: number, other: number, shift: number) =>
  (((one >> shift) & 255) * ((other >> shift) & 255) / 255) << shift;

export function multiply(one: number, other: number): number {
  if (other === WHITE) return one;
  return channel(one, other, 16) | channel(one, other, 8) | channel(one, other, 0);
}

export const hexOf = (colour: number) => `#${colour.toString(16).padStart(6, '0')}`;

/** `hue` in degrees, and `chroma`, the spread between the channels from 0 to 1. */
export function hueOf(colour: number): { hue: number; chroma: number } {
  const [red, green, blue] = [16, 8, 0].map((shift) => ((colour >> shift) & 255) / 255);
  const most = Math.max(red, green, blue);
  const chroma = most - Math.min(red, green, blue);
  const sector = most === red
    ? (green - blue) / chroma
    : most === green
    ? 2 + (blue - red) / chroma
    : 4 + (red - green) / chroma;
  return { hue: chroma ? (60 * sector + 360) % 360 : 0, chroma };
}

/** How light a colour is to the eye, from 0 to 1, as WCAG defines it. */
export function luminance(colour: number): number {
  const light = (shift: number) => {
    const value = ((colour >> shift) & 255) / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * light(16) + 0.7152 * light(8) + 0.0722 * light(0);
}

/** How clearly two colours differ in lightness, from 1 for equally light ones to 21 for black and white. */
export function contrast(one: number, other: number): number {
  const ratio = (luminance(one) + 0.05) / (luminance(other) + 0.05);
  return Math.max(ratio, 1 / ratio);
}

/** `one` with a share, from 0 to 1, of `other`. */
export function blend(one: number, other: number, share: number): number {
  const mixed = (shift: number) =>
    Math.round(((one >> shift) & 255) * (1 - share) + ((other >> shift) & 255) * share) << shift;
  return mixed(16) | mixed(8) | mixed(0);
}

/** The colour laid on white with a strength from 0 to 1, as "#rrggbb". */
export const thinned = (text: string, strength: number): string => hexOf(blend(WHITE, rgb(text), strength));

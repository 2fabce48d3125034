export const WHITE = 0xffffff;

/** "#rgb", "#rrggbb" or "#rrggbbaa" (the opacity is ignored), with or without the "#", as 0xrrggbb. */
export function parseColour(text: string): number | undefined {
  const digits = /^#?([\da-f]{3}|[\da-f]{6})(?:(?<=\w{6})[\da-f]{2})?$/i.exec(text)?.[1];
  if (!digits) return undefined;
  return parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
}

const known = new Map<string, number>();

/** For the colours that code names, which are few; what is no colour is white. */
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

/** The colour laid on white with a strength from 0 to 1, as "#rrggbb". */
export function thinned(text: string, strength: number): string {
  const pale = (shift: number) => Math.round(255 - (255 - ((rgb(text) >> shift) & 255)) * strength) << shift;
  return `#${(pale(16) | pale(8) | pale(0)).toString(16).padStart(6, '0')}`;
}

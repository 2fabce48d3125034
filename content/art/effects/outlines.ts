/** Only figures have a dark outline. What flies and flashes between them is edged in its own colour. */
import type { PuppetDrawing } from '#content/recipes';
import { ink, mapValues, mix } from '../board/index.ts';
import { painted } from './effect.ts';

/** The same drawing with its rim and lines in a deeper tone of its first colour. */
export function inOwnColour(svg: string): string {
  const own = svg.match(/#[0-9a-f]{6}\b/g)?.find((colour) => colour !== ink);
  if (!own) return svg;
  // Deep enough for a pale blade to be seen on sand.
  const edge = mix(own, '#a0446a', 0.38);
  return svg
    .replaceAll(`<g fill="${ink}" stroke="${ink}"`, `<g opacity="0.7" fill="${edge}" stroke="${edge}"`)
    .replaceAll(`stroke="${ink}"`, `stroke="${edge}"`);
}

export const withoutDarkOutline = (puppet: PuppetDrawing): PuppetDrawing => ({
  ...puppet,
  skins: mapValues(puppet.skins, ({ parts }) => ({
    parts: parts.map((part) => ({ ...part, art: painted(inOwnColour(part.art.paint)) })),
  })),
});

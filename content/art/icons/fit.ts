/** Icons are drawn freely; afterwards each is moved into the middle of its box, and what sticks out is made smaller. */
import { Resvg } from '@resvg/resvg-js';
import { type Art, drawn, place } from '../board/index.ts';
import type { Icon } from './pieces.ts';

const side = 99;

/** What is clipped would count with its hidden parts, so it is left out; the piece below it has the same outline. */
const measurable = ({ rim, paint }: Art): Art => ({
  rim,
  paint: paint.replace(/<g clip-path="[^"]*">(<path[^>]*\/>)*<\/g>/g, '').replace(
    /<clipPath.*?<\/clipPath>/g,
    '',
  ),
});

export function fitted(art: Art): Art {
  const document = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -100 200 200">${
    drawn(measurable(art))
  }</svg>`;
  const bounds = new Resvg(document, { font: { loadSystemFonts: false } }).getBBox();
  if (!bounds) return art;
  const scale = Math.min(1, side / bounds.width, side / bounds.height);
  return place(
    art,
    -(bounds.x + bounds.width / 2) * scale,
    -(bounds.y + bounds.height / 2) * scale,
    0,
    scale,
  );
}

/** The same set, each icon fitted when it is asked for. */
export const fittedSet = <Name extends string>(set: Record<Name, Icon>) =>
  Object.fromEntries(Object.entries<Icon>(set).map(([name, draw]) => [name, () => fitted(draw())])) as Record<
    Name,
    Icon
  >;

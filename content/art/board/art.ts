/** Solid things: lit by one lamp, with a thick rim around the whole and thin lines within. */
import { ink, lightOf, shadeOf } from './colours.ts';
import { clipped } from './markup.ts';
import { at, boundsOf } from './paths.ts';

/** `rim` is the thick outer outline, drawn below everything; `paint` is what one sees. `turn` tells how it was placed. */
export interface Art {
  rim: string;
  paint: string;
  turn?: number;
}

export const rimWidth = 11;
const innerLine = 3.4;

export const join = (...arts: (Art | false | '' | undefined)[]): Art => {
  const present = arts.filter((art): art is Art => !!art);
  return { rim: present.map((art) => art.rim).join(''), paint: present.map((art) => art.paint).join('') };
};

const idOf = (text: string) => {
  let hash = 7;
  for (const letter of text) hash = (hash * 31 + letter.charCodeAt(0)) | 0;
  return 'c' + (hash >>> 0).toString(36);
};

/** The lamp: base colour, one soft shade on the lower left, one light on the upper right. */
export function lit(path: string, colour: string, depth?: number): string {
  const { left, top, width, height } = boundsOf(path);
  const step = depth ?? Math.max(1.5, Math.min(13, Math.min(width, height) * 0.13));
  // No wider than the shift needs: the rasteriser pays for every pixel of it.
  const margin = step + 4;
  const [wide, high] = [Math.ceil(width + 2 * margin), Math.ceil(height + 2 * margin)];
  const outside = `M${at(left - margin, top - margin)}h${wide}v${high}h${-wide}Z${path}`;
  const edge = (dx: number, dy: number, fill: string) =>
    `<path fill-rule="evenodd" transform="translate(${dx.toFixed(1)} ${
      dy.toFixed(1)
    })" d="${outside}" fill="${fill}"/>`;
  const edges = edge(step, -step, shadeOf(colour)) + edge(-step * 0.55, step * 0.55, lightOf(colour));
  return `<path d="${path}" fill="${colour}"/>` + clipped(idOf(path), path, edges);
}

/** One solid piece: lit, with a thin inner line and a thick outer rim. */
export function form(path: string, colour: string, line = innerLine): Art {
  return {
    rim: `<path d="${path}" stroke-width="${rimWidth}"/>`,
    paint: lit(path, colour)
      + `<path d="${path}" fill="none" stroke="${ink}" stroke-width="${line}" stroke-linejoin="round"/>`,
  };
}

/** A piece without outline, painted on another one. */
export const patch = (path: string, colour: string, opacity = 1): Art => ({
  rim: '',
  paint: `<path d="${path}" fill="${colour}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`,
});

/** A drawn line on another piece. */
export const stroke = (path: string, width = 3, colour = ink): Art => ({
  rim: '',
  paint:
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`,
});

/** A round bar with its own outline: poles, handles, legs. */
export function bar(path: string, width: number, colour: string): Art {
  const line = (extra: number, tone: string) => stroke(path, width + extra, tone).paint;
  const sheen = `<g transform="translate(${width * 0.16} ${-width * 0.16})">${
    line(-width * 0.66, lightOf(colour))
  }</g>`;
  return {
    rim: `<path d="${path}" fill="none" stroke-linecap="round" stroke-width="${width + rimWidth}"/>`,
    paint: line(innerLine * 1.5, ink) + line(0, colour) + sheen,
  };
}

export function place(art: Art, x: number, y: number, turn = 0, scale = 1): Art {
  const wrap = (inside: string) =>
    inside && `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${inside}</g>`;
  return { rim: wrap(art.rim), paint: wrap(art.paint), turn };
}

/** The same art with finer lines, for things that are shown large: line weight belongs to the screen. */
export function finer(art: Art, factor: number): Art {
  const thin = (inside: string) =>
    inside.replace(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${(width * factor).toFixed(2)}"`);
  return { rim: thin(art.rim), paint: thin(art.paint) };
}

/** Rims filled with one colour. */
export const silhouette = (rims: string, colour = ink) =>
  `<g fill="${colour}" stroke="${colour}" stroke-linejoin="round">${rims}</g>`;

/** Rim and paint as one drawing. */
export const drawn = (art: Art) => `<g>${silhouette(art.rim)}${art.paint}</g>`;

/** The long shadow of late sun, solid: put many into one group and fade that group. */
export const shadowOf = (art: Art) =>
  `<g transform="matrix(1 0 .6 -.25 0 0)">${silhouette(art.rim, '#3a1640')}</g>`;

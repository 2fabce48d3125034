/** The few pieces of SVG that drawings write by themselves. */

export const clipped = (id: string, path: string, content: string) =>
  `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;

/**
 * Offset and opacity both run from 0 to 1.
 */
type Stop = [offset: number, colour: string, opacity: number];

/**
 * `where` goes into the tag as ready-made attributes, and nothing is escaped. The id has to be
 * unique within a document, since fills refer to it by `url(#id)`.
 */
export const gradient = (kind: 'linear' | 'radial', id: string, where: string, ...stops: Stop[]) =>
  `<${kind}Gradient id="${id}" ${where}>`
  + stops.map(([offset, colour, opacity]) =>
    `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`
  ).join('')
  + `</${kind}Gradient>`;

/**
 * Content is scaled first, then turned, then moved, so x and y are never scaled. With scale 2 at
 * 100, 50, the point 10, 0 lands on 120, 50.
 */
export const group = (content: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''} scale(${scale})">${content}</g>`;

/** Soft dark spot under whatever stands at 0, 0. */
export const groundShadow = (width: number, strength = 0.46) =>
  gradient('radial', 'spot', '', [0.35, '#3a1640', 1], [1, '#3a1640', 0])
  + `<ellipse cx="${-width * 0.07}" cy="2" rx="${width * 0.64}" ry="${
    width * 0.21
  }" fill="url(#spot)" opacity="${strength}"/>`;

/**
 * The drawing board. A drawing is a string of SVG with y pointing down; a figure stands with its feet at 0, 0.
 * One lamp hangs at the upper right of everything.
 */
export * from './art.ts';
export * from './colours.ts';
export * from './figures.ts';
export * from './lettering.ts';
export * from './markup.ts';
export * from './paths.ts';
export * from './records.ts';

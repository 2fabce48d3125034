/** Colours of hair and skin. */

export const black = '#4a3036';
/**
 * Its red is lower and its blue higher than in black, so it looks darker and cooler.
 */
export const raven = '#3a2d3f';
export const brown = '#7a4a33';
export const white = '#f4ead9';
export const grey = '#b9aea6';

export const fair = '#ffdcb4';
export const pale = '#ffe6d4';
export const tan = '#eeb27d';
export const dark = '#c9825a';
export const rosy = '#ffd2b8';

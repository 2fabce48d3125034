/** Colours of hair and skin. */

export const black = '#4a3036', raven = '#3a2d3f', brown = '#7a4a33', white = '#f4ead9', grey = '#b9aea6';

export const fair = '#ffdcb4', pale = '#ffe6d4', tan = '#eeb27d', dark = '#c9825a', rosy = '#ffd2b8';

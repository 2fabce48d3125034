/** The colours that all drawings share, and what the lamp makes of them. */

export const ink = '#43201a';

export const palette = {
  paper: '#fbeccb',
  paperDark: '#ecd2a0',
  wood: '#8a4b2d',
  woodDark: '#5d2f22',
  red: '#d8412f',
  wine: '#9c2a35',
  amber: '#f6a92c',
  gold: '#ffcf4a',
  jade: '#3fae7f',
  leaf: '#6fa84a',
  sky: '#5fb3d9',
  blue: '#3d74b8',
  plum: '#8a4f9e',
  rose: '#f08a9c',
  white: '#fff6e6',
  steel: '#b9c4cf',
  iron: '#6d7687',
  bone: '#f2dfc0',
  coal: '#4b3a44',
};

const channels = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));

/** Blend of two #rrggbb colours; share 0 gives the first, 1 the second. */
export function mix(first: string, second: string, share: number): string {
  const other = channels(second);
  return '#' + channels(first)
    .map((value, i) => Math.round(value + (other[i] - value) * share).toString(16).padStart(2, '0'))
    .join('');
}

export const shadeOf = (colour: string) => mix(colour, '#6a1f45', 0.27);
/** Dark things take less light, or they would look dusty. */
export const lightOf = (colour: string) =>
  mix(colour, '#fff4cf', 0.1 + 0.42 * Math.max(...channels(colour)) / 255);

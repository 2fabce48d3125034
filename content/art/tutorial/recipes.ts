import { picture } from '../../recipes.ts';
import { ink } from '../board/index.ts';

const SIZE = 64;

/** Its rim is thick enough to hide the square corners of the hole in the shade. */
const rim = (colour: string, width: number) =>
  `<rect x="8" y="8" width="${SIZE - 16}" height="${
    SIZE - 16
  }" rx="15" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** Around what the tutorial's finger points at. */
export const recipes = [
  picture('UITextrue', 'tutorial/ring', () => ({
    svg: rim(ink, 13) + rim('#ffe27a', 7),
    width: SIZE,
    height: SIZE,
    slice: [26, 26, 26, 26],
  })),
];

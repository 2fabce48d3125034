/** The oath in the peach garden: a broad tune that the fiddle swears, and the flute repeats over the drum. */
import type { Piece, Section } from './notation.ts';

/**
 * Both oath and allTogether play this string, so a note changed here changes for fiddle and flute
 * alike. It needs eight bars to match their eight bars of harmony.
 */
const oathTune = `mf 1-- 2 3- 5- | 6-- 5 3--- | 2- 3 5 6- 5- | /2------ 0 |
                     3-- 5 6- 1'- | 2'- 1' 6 5--- | 6- 5 3 2- 3- | /1------ 0`;

/**
 * In the bar `6 5` the zheng's `e-` starts at half beat 4 and takes chord 5: -3 + 12 = 9.
 */
const oath: Section = {
  harmony: '1 | 6 | 2 | 5 | 6 | 5 | 6 5 | 1',
  fiddle: oathTune,
  zheng: 'mp a- c d e- c-',
  bass: 'mp a--- c---',
  drum: 'p x-------',
};
const toast: Section = {
  harmony: '6 | 1 | 4 | 5 | 6 | 1 | 2 | 5',
  zheng: `mf *6- 6 1' 6- 3- | 5- 5 6 5- 1- | 6- 1' 2' 1'- 6- | 5------ 0 |
             *6- 6 1' 2'- 3'- | 1'- 6 5 3--- | 2- 3 5 6- 3- | 2--- 5,---`,
  flute: `p - | 0--- 3 5 6 1' | - | 0- 6 5 3- 2- | - | 0--- 5- 3- | - | 0--- 2- 5-`,
  bass: 'mp a- c- d- c-',
  drum: 'p x--- x- x x',
};
/**
 * The spread comes first so that the keys after it replace oath's; harmony and bass stay.
 */
const allTogether: Section = {
  ...oath,
  flute: oathTune,
  fiddle:
    'p 3--- 1--- | 1--- 6,--- | 6,--- 2--- | 5,------- | 1--- 3--- | 5--- 2--- | 1--- 5,--- | 1------ 0',
  zheng: 'mp a c d c e c d c',
  drum: 'mp X--- x- x-',
};
/**
 * Three sections of eight bars are 96 beats, one minute at this tempo.
 */
export const lianmeng: Piece = {
  tempo: 96,
  key: 'G4',
  players: {
    fiddle: { plays: 'erhu', gain: 0.5, pan: -0.2 },
    flute: { plays: 'dizi', gain: 0.4, pan: 0.3 },
    zheng: { plays: 'guzheng', gain: 0.7, pan: 0.2, octave: -1 },
    bass: { plays: 'bass', gain: 0.7, octave: -2 },
    drum: { plays: 'tanggu', gain: 0.45, pan: -0.1 },
  },
  form: [oath, toast, allTogether],
};

/** New Year: a street band; the tune climbs by sequences, the drums answer it. */
import type { Piece, Section } from './notation.ts';

/**
 * Has no harmony and so is no Section by itself. parade spreads it, and paradeGrows and
 * wholeStreet get it from there; its four bars run twice in each.
 */
const streetBand = {
  drum: 'mf X 0 x 0 X x x 0 | X 0 x 0 X 0 X 0 | X 0 x 0 X x x 0 | X x (x x) x X 0 X 0',
  cymbal: 'mp 0 0 x 0 0 0 x 0 | 0 0 x 0 x 0 X 0 | 0 0 x 0 0 0 x 0 | 0 0 x 0 X 0 X 0',
};
/**
 * Nobody here plays chord letters, so the harmony does no more than set the length of four bars.
 * Drum, cymbal and gong strike hard together at half beat 4 of the last bar, then the flute's 5 6
 * leads into parade.
 */
const firecrackers: Section = {
  harmony: '1 | 1 | 1 | 5',
  drum: 'f X 0 X 0 x x X 0 | X 0 X 0 x x X 0 | X x x x X x x x | X 0 X 0 X--- ',
  cymbal: 'mp 0 0 0 0 0 0 x 0 | 0 0 0 0 0 0 x 0 | x 0 x 0 x 0 x 0 | x 0 x 0 X---',
  gong: 'mf 0--- 0- X- | 0--- 0- X- | - | 0--- X---',
  flute: 'mf - | - | - | 0----- 5 6',
};
/**
 * Bar 5 repeats bar 1 a fourth higher: 7 7 9 7 4 becomes 12 12 14 12 9, just as the chord goes
 * from 1 to 4. Keep the two bars alike if either changes.
 */
const parade: Section = {
  harmony: '1 | 2 | 1 6 | 1 | 4 | 1 | 2 5 | 1',
  ...streetBand,
  flute: `f 5- 5- 6 5 3-      | 2 3 5 3 2---    | 5- 5- 6 1' 6-     | 5 6 5 3 5---   |
            1'- 1'- 2' 1' 6-  | 5 6 1' 6 5- 3-  | 2 3 5 6 3 5 2-    | 1--- !1- 0-`,
  pipa: 'mp a. d. c. d. b. d. c. d.',
  bass: 'mf a- c- a- c-',
};
/**
 * The pipa leaves its chord pattern to join the inherited flute tune, and the zheng takes over the
 * chords. In the bar `1 6` it plays 0 7 12 7, then 0 4 9 4.
 */
const paradeGrows: Section = {
  ...parade,
  fiddle:
    `mf 3--- 1---  | 2--- 5---  | 3--- 3---  | 3- 2- 1--- | 6--- 4---  | 3--- 1--- | 2--- 2---  | 3- 5- 3- 0-`,
  pipa: `mf 5 (5 5) 5 3 6 5 3-   | 2 3 5 3 2~---     | 5 (5 5) 5 3 6 1' 6-  | 5 6 5 3 5~--- |
            1' (1' 1') 1' 6 2' 1' 6- | 5 6 1' 6 5- 3- | 2 3 5 6 3 5 2-       | 1 3 5 3 !1- 0-`,
  zheng: 'mp a c d c b c d c',
};
/**
 * In the first four bars flute and zheng take turns, and each leaves a `-` bar for the other; from
 * bar 5 they play together. The zheng changes there from steps to chord letters, still at the mp
 * set in bar 1.
 */
const lanterns: Section = {
  harmony: '1 6 | 6 | 5 2 | 5 | 6 | 5 6 | 2 | 5',
  flute: `f ^3'- 2' 3' 1'- 6- | - | ^2'- 1' 2' 6- 5- | - |
            3 5 6 5 6- 1'-    | 2' 3' 2' 1' 6- 1'- | 5- 6 1' 2'- 1' 6 | /5------ 0`,
  zheng: `mp - | 0- 1' 3' 6'--- | - | 0- 6 2' 5'--- |
             a c d c d c d c | a c d c d c d c | a c d c d c d c | a- c- d---`,
  drum: `mf X------- | X 0 x x X x X 0 | X------- | X 0 x x X x X 0 |
            X 0 x 0 X 0 x 0 | X 0 x 0 X 0 x 0 | X 0 x 0 X 0 x 0 | X x x x X x X 0`,
  cymbal: `mp - | 0- x- 0- x- | - | 0- x- 0- x- |
              0- x- 0- x- | 0- x- 0- x- | 0- x- 0- x- | 0- x- x- X-`,
  gong: 'mp - | 0----- x- | - | 0----- x- | - | - | - | -',
  bass:
    'mf a--- a--- | a------- | a--- a--- | a------- | a- c- a- c- | a- c- a- c- | a- c- a- c- | a--- a---',
};
/**
 * The gong's hard stroke in bar 8 falls on half beat 4, with the accented last 1 of flute and
 * pipa.
 */
const wholeStreet: Section = {
  ...paradeGrows,
  gong: 'mp x------- | - | - | 0----- x- | x------- | - | - | 0--- X---',
  flute: `f 5- ^5- 6 5 3-      | 2 3 5 3 2---       | 5- ^5- 6 1' 6-    | 5 6 5 3 5---  |
            1'- ^1'- 2' 1' 6-  | 5 6 1' 2' 3'- 1'-  | 2' 1' 6 5 3 5 2-  | 1--- !1- 0-`,
};
/**
 * Four bars and four times eight make 144 beats, about 69 seconds.
 */
export const newyear: Piece = {
  tempo: 126,
  key: 'G4',
  players: {
    flute: { plays: 'dizi', gain: 0.38, pan: 0.15 },
    fiddle: { plays: 'erhu', gain: 0.32, pan: -0.35 },
    pipa: { plays: 'pipa', gain: 0.8, pan: -0.2 },
    zheng: { plays: 'guzheng', gain: 0.36, pan: 0.4, octave: -1 },
    bass: { plays: 'bass', gain: 0.7, octave: -2 },
    drum: { plays: 'tanggu', gain: 0.55 },
    cymbal: { plays: 'cymbals', gain: 0.45, pan: 0.35 },
    gong: { plays: 'gong', gain: 0.35, pan: -0.3 },
  },
  form: [firecrackers, parade, paradeGrows, lanterns, wholeStreet],
};

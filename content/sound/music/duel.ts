/** A duel: leaps of a fifth, long trembling notes, a heartbeat on the drum. */
import type { Piece, Section } from './notation.ts';

/**
 * `!6,` to `/3` is -3 to 4 and `!1` to `/5` is 0 to 7, both a fifth of seven semitones. In the bar
 * `2 3` the bass's long first note stays on chord 2, since no more than its first beat counts when
 * the chord is chosen.
 */
const stare: Section = {
  harmony: '6 | 6 | 1 | 3 | 6 | 1 | 2 3 | 6',
  pipa: `f !6,--- /3~---   | 2 3 2 1 6,~--- | !1--- /5~---   | 3~----- 2 7, |
           !6,--- 3- 5-    | 6- 5 3 5~---   | 3- 2 1 2- 7,-  | !6,~------ 0`,
  drum: 'mf X- 0 x X--- | 0--- X- x x | X- 0 x X--- | X- 0 x X x (x x) x',
  zheng: 'p a c d c d c d c',
  bass: 'mf a----- a- | a--- c---',
};
/**
 * The harmony must follow the spread to replace stare's. Bar 2 moves from 6 to 4, and the
 * inherited bass goes along, from -3 and 4 to 5 and 12; the pipa's part is in steps and stays as
 * it was.
 */
const circling: Section = {
  ...stare,
  harmony: '6 | 4 | 1 | 3 | 6 | 1 | 2 3 | 6',
  fiddle:
    `mf 1'------- | 1'--- 6---  | 5----- 3 5 | 7- 6 5 3--- | 1'------- | 1'- 2' 1' 3---  | 6--- 5---   | 3--- 1'- 7-`,
  clapper: 'mp - | 0--- 0 x x x',
};
/**
 * Pipa, bass and drum all divide the bar into three, three and two half beats.
 */
const strike: Section = {
  harmony: '6 | 1 5 | 4 1 | 6 | 1 | 5 4 | 2 3 | 3',
  flute: `f /6----- 1' 2'   | ^3'--- 2'---   | 1'- 2' 1' 6- 5- | /6------ 0 |
            5----- 6 1'     | 2'--- 1'---    | 6- 5 3 2- 3-    | /3------ 0`,
  pipa: 'mf a (a a) d a (a a) d c (a a)',
  fiddle:
    `mp 3------- | 1--- 2--- | 4--- 3--- | 1- 3- 6- 5- | 3------- | 5--- 4--- | 2--- 7,--- | 7,- 2- 5- 7-`,
  drum: 'mf X 0 0 X 0 0 x x | X 0 0 x X 0 (x x) x',
  clapper: 'mp x 0 x 0 x 0 x 0',
  bass: 'mf a-- a-- a-',
};
/**
 * Built on stare, not on circling, so bar 2 is back on chord 6. The gong's four bars run twice: it
 * sounds in bars 1 and 5.
 */
const verdict: Section = {
  ...stare,
  flute: `mf - | 0--- 6- 1'- | - | 0--- 7- 5- | 1'------- | 3'--- 2'--- | 1'- 6- 7--- | /6------ 0`,
  fiddle:
    `mp 3--- 1'---  | 6--- 3---  | 5--- 3---  | 7,--- 5--- | 3--- 1--- | 3--- 1--- | 2--- 3--- | 1------ 0`,
  gong: 'mp x------- | - | - | -',
  clapper: 'mp 0 0 x 0 0 0 x x',
};
/**
 * Four sections of eight bars are 128 beats, about 74 seconds.
 */
export const jjc: Piece = {
  tempo: 104,
  key: 'G4',
  players: {
    pipa: { plays: 'pipa', gain: 0.8, pan: -0.15 },
    flute: { plays: 'dizi', gain: 0.3, pan: 0.3 },
    fiddle: { plays: 'erhu', gain: 0.36, pan: -0.35 },
    zheng: { plays: 'guzheng', gain: 0.45, pan: 0.4, octave: -1 },
    bass: { plays: 'bass', gain: 0.7, octave: -2 },
    drum: { plays: 'tanggu', gain: 0.6 },
    clapper: { plays: 'bangu', gain: 0.5, pan: 0.25 },
    gong: { plays: 'gong', gain: 0.35, pan: -0.3 },
  },
  form: [stare, circling, strike, verdict],
};

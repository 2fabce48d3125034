/** The courtyard in the morning: a calm tune that asks (ending on 2) and answers (ending on 1). */
import type { Piece, Section } from './notation.ts';

/**
 * The flute waits until the zheng holds its closing notes in bars 4 and 8. In the bar `2 5` the
 * bass has one long note on chord 2, so the change to 5 is heard in the harp: 2, 9, then 7, 2.
 */
const morning: Section = {
  harmony: '1 | 1 | 6 | 5 | 1 | 6 | 2 5 | 1',
  zheng: `mf 5- 3 5 6- 5-    | 3- 2 3 5---  | 6- 1' 6 5- 3- | /2----- 3 5 |
             5- 3 5 6- 1'-   | 6- 5 6 3---  | 2- 3 5 3- 2-  | 1------ 0`,
  flute: `p - | - | - | 0--- 6- 5- | - | - | - | 0- 5 6 1'- 5-`,
  harp: 'mp a- c- d- c-',
  bass: 'mp a------- | a--- c---',
};
/**
 * The tune passes to the flute, which rises from p to mf, and the zheng fills in on the even bars.
 * Harmony and bass are still morning's.
 */
const morningVaried: Section = {
  ...morning,
  flute: `mf 5- 3 5 6 1' ^5- | 3 5 2 3 5---   | 6- 1' 2' 1' 6 5 3 | /2----- 3 5 |
             5- 3 5 6- 1'-   | 2' 1' 6 5 6--- | 5- 3 5 2- 3-      | 1------ 0`,
  fiddle:
    `p 3--- 1--- | 1--- 3--- | 6,--- 1--- | 5,- 6,- 2- 7,- | 1--- 3--- | 3--- 1--- | 2--- 5,--- | 3- 2 1 6,- 5,-`,
  zheng: `mp - | 0--- 0 1' 5 3 | - | 0--- 5' 3' 2' 6 | - | 0--- 1'- 3'- | - | 0- 3 5 1'- 3'-`,
  harp: 'mp a c d c e c d c | a c d e d c b c',
  block: 'p 0--- x---',
};
/**
 * The fiddle leads and the zheng rests. Ending on chord 5 prepares the return to 1 in noon.
 */
const sunlight: Section = {
  harmony: '6 | 1 | 4 | 1 | 4 | 6 | 2 | 5',
  fiddle: `mf /6--- 1'- 6- | 5--- 3---    | 6- 1' 2' 1'- 6- | /5------ 0 |
              1'--- 2'- 1'- | 3'- 2' 1' 6--- | 2- 3 5 6- 5- | /2----- 0-`,
  flute: `mp - | 0--- 0 5 6 1' | - | 0-- 3' 2' 1' 6- | - | - | - | 0-- 5 6 5 3 2`,
  harp: 'mp a c d e d c d c',
  bass: 'mp a--- c---',
  block: 'p 0--- x---',
};
/**
 * Harp, harmony and bass come down from morning and morningVaried. The zheng has the tune again,
 * with octaves for weight: `5+5,` writes two notes, 7 and -5, with the same start, length and
 * force.
 */
const noon: Section = {
  ...morningVaried,
  zheng: `mf *5- 3 5 6- 5-    | 3- 2 3 5---       | 6- 1' 6 5- 3-  | 2----- 3 5 |
             5+5,- 3 5 6- 1'- | 3'- 2' 1' 6---    | 5- 6 5 3- 2-   | 1+5,------ 0`,
  flute: `mf 5--- 6 1' 5-    | 3 5 2 3 5---      | 6- 1' 2' 1'- 5- | ^2---- 0- 0 |
             5--- 6- 1'-     | ^3'--- 6---       | 5- 6 5 3 5 2-  | /1----- 0-`,
  fiddle: `p - | - | 1--- 3--- | 5,- 6,- 2--- | 3--- 1--- | 1--- 3--- | 2--- 5,--- | 3- 2- 1- 0-`,
  block: 'p 0--- x- 0 x',
};
/**
 * Half as long as the other sections. The zheng ends on 5, the fifth of the chord and not its
 * root, over a bass that holds to the bar line.
 */
const stillAir: Section = {
  harmony: '1 | 4 | 5 | 1',
  zheng: `mp *3'--- 2'- 1'- | 6--- 1'--- | 5- 6 1' 2'--- | /5----- 0-`,
  flute: `p - | 0--- ^1'--- | 0--- 6- 5- | -`,
  harp: 'p a- c- e--- | a- c- d- 0-',
  bass: 'p a-------',
};
/**
 * Zheng and harp are the same instrument under two names, because a section holds one part to a
 * name; octave and pan keep them apart. The 36 bars take about 94 seconds.
 */
export const hallBg: Piece = {
  tempo: 92,
  key: 'G4',
  players: {
    zheng: { plays: 'guzheng', gain: 1, pan: -0.2 },
    flute: { plays: 'dizi', gain: 0.42, pan: 0.3 },
    fiddle: { plays: 'erhu', gain: 0.4, pan: -0.35 },
    harp: { plays: 'guzheng', gain: 0.42, pan: 0.2, octave: -1 },
    bass: { plays: 'bass', gain: 0.7, octave: -2 },
    block: { plays: 'woodblock', gain: 0.5, pan: 0.4 },
  },
  form: [morning, morningVaried, sunlight, noon, stillAir],
};

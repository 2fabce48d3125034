/** A canter over the grassland: the fiddle rides ahead, the flute calls from afar, and the block keeps the hoofs. */
import type { Piece, Section } from './notation.ts';

/**
 * A dash holds a note for another half beat, and each bar must fill eight: `6-- 3 5- 3-` is 3 + 1
 * + 2 + 2.
 */
const rideTune = `mf 6-- 3 5- 3- | 6,- 1 2 3--- | 5-- 6 5- 3- | /2----- 3 5 |
                     6-- 1' 6- 5- | 3- 5 6 3- 2- | 1- 2 3 2- 5,- | /6,------ 0`;

/**
 * Two notes in brackets share one half beat, so the pipa's and the block's bars also come to
 * eight.
 */
const ride: Section = {
  harmony: '6 | 6 | 1 | 2 | 6 | 6 | 1 5 | 6',
  fiddle: rideTune,
  pipa: 'p a (c c) d (c c) a (c c) d c',
  bass: 'mp a- c- a- c-',
  block: 'p x (x x) x (x x) x (x x) x (x x)',
};
const farCall: Section = {
  harmony: '1 | 1 | 5 | 6 | 1 | 2 | 5 | 6',
  flute: `mf /5----- 6 1' | 3'--- 2'- 1'- | ^2'----- 1' 2' | 6------ 0 |
             5-- 6 1'- 3'- | 2'- 1' 2' 6--- | 5- 3 5 2'- 1'- | /6------ 0`,
  fiddle: 'p 3------- | 1------- | 2------- | 3------- | 3------- | 2------- | 2------- | 3------ 0',
  pipa: 'p a- c d e- d c',
  bass: 'mp a--- c---',
  block: 'p x 0 x x x 0 x x',
};
/**
 * Keeps the harmony, pipa, bass and block of `ride`, so changes there are heard here too. The
 * flute takes over the tune, and the new `fiddle` must stand after the spread to replace the old
 * one.
 */
const gallop: Section = {
  ...ride,
  flute: rideTune,
  fiddle: 'p 3--- 1--- | 6,------- | 1--- 3--- | 2------- | 3--- 1--- | 6,------- | 1--- 5,--- | 6,------ 0',
  drum: 'mp X-- x x---',
};
/**
 * The names of the players must match the parts in the sections, because the performer looks up
 * each note's player here.
 */
export const houser: Piece = {
  tempo: 120,
  key: 'G4',
  players: {
    fiddle: { plays: 'erhu', gain: 0.5, pan: -0.2 },
    flute: { plays: 'dizi', gain: 0.38, pan: 0.3 },
    pipa: { plays: 'pipa', gain: 0.6, pan: 0.2, octave: -1 },
    bass: { plays: 'bass', gain: 0.7, octave: -2 },
    block: { plays: 'woodblock', gain: 0.35, pan: -0.4 },
    drum: { plays: 'tanggu', gain: 0.4 },
  },
  form: [ride, farCall, gallop],
};

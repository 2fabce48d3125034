/** The arena's hall: a dignified stroll in the mode on 5, one step of the bass to a beat. */
import type { Piece, Section } from './notation.ts';

/**
 * The zheng waits for bars 4 and 8, where the fiddle holds its long closing notes. In the bar `1
 * 5` the bass walks 0, 7 on the first chord and 7, 2 on the second.
 */
const stroll: Section = {
  harmony: '1 | 1 5 | 1 | 5 | 1 | 1 6 | 2 6 | 5',
  fiddle: `mf /5,- 5, 6, 1- 2- | 3- 5 3 2---  | 1- 2 3 5- 3-  | /2----- 0- |
              5,- 5, 6, 1- 3-  | 5- 6 5 3---  | 2- 3 2 1- 6,- | /5,------ 0`,
  zheng: `mp - | - | - | 0- 5 6 2'- 6- | - | - | - | 0- 2 5 6- 2'-`,
  bass: 'mp a- c- d- c-',
  block: 'p 0- x- 0- x-',
};
/**
 * The pipa takes over the lead, so the fiddle drops from mf to p with a slow line in place of the
 * stroll. Harmony, bass and block are stroll's own.
 */
const greeting: Section = {
  ...stroll,
  pipa: `mf 5- 5 6 1'- 2'-  | 3' 2' 1' 6 2'~--- | 1'- 2' 1' 6- 1'-  | 2'~----- 0- |
            5 3 5 6 1'- 3'- | 2' 3' 2' 1' 6~--- | 2'- 1' 2' 1'- 6-  | 5~------ 0`,
  fiddle:
    `p 3--- 1--- | 1--- 6,--- | 3--- 1--- | 5,- 6,- 2- 3- | 3--- 5--- | 3--- 1--- | 2--- 3--- | 2- 1- 6,- 5,-`,
  zheng: 'p d- c- e- c-',
};
/**
 * Stands apart from stroll: its bass is a copy, so a change to stroll's does not reach it.
 */
const gallery: Section = {
  harmony: '6 | 1 6 | 1 | 5 | 1 | 4 1 | 1 2 | 5',
  flute: `mf 6- 6 5 6- 1'-  | 5- 3 5 6---   | 5- 3 2 3- 5-  | /2------ 0 |
             3- 3 2 3- 5-   | 6- 1' 6 5---  | 3- 5 3 2- 1-  | /2------ 0`,
  fiddle:
    `p 1--- 3--- | 3--- 1--- | 1------- | 5- 6- 5--- | 1--- 3--- | 1--- 3--- | 1--- 5,--- | 5,- 6,- 2- 6-`,
  zheng: 'mp a c d c e c d c',
  bass: 'mp a- c- d- c-',
  block: 'p 0- x- 0 x x-',
};
/**
 * The fiddle's tune is stroll's with new notes in bars 6 and 7, written out in full because a
 * spread replaces whole parts, not bars.
 */
const farewell: Section = {
  ...stroll,
  fiddle: `mf /5,- 5, 6, 1- 2- | 3- 5 3 2---  | 1- 2 3 5- 3-  | /2----- 0- |
              5,- 5, 6, 1- 3-  | 5- 6 1' 6--- | 5- 3 2 1- 6,- | /5,------ 0`,
  flute: `mp - | 0--- 5 6 5 3 | - | 0- 6 5 2- 3- | 5--- 3--- | 3--- 1'---  | 6--- 3---   | 2- 3 5 2- 0-`,
  pipa: 'p a. 0 b. 0 c. 0 b. 0',
  zheng: `mp *1'------- | - | - | 0- 5 6 2'- 6- | *1'------- | - | - | 0- 2 5 6- 2'-`,
};
/**
 * Four sections of eight bars are 128 beats, about 85 seconds. A player may sit out a section, as
 * the pipa does in stroll and gallery.
 */
export const uijjc: Piece = {
  tempo: 90,
  key: 'G4',
  players: {
    fiddle: { plays: 'erhu', gain: 0.5, pan: -0.15 },
    flute: { plays: 'dizi', gain: 0.38, pan: 0.3 },
    pipa: { plays: 'pipa', gain: 1, pan: 0.15 },
    zheng: { plays: 'guzheng', gain: 0.6, pan: 0.35, octave: -1 },
    bass: { plays: 'bass', gain: 0.7, octave: -2 },
    block: { plays: 'woodblock', gain: 0.5, pan: -0.4 },
  },
  form: [stroll, greeting, gallery, farewell],
};

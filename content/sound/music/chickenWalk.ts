/** The silly walk of a chicken that thinks itself a general. */
import type { Piece, Section } from './notation.ts';

/**
 * The hen clucks at half beats 2 and 3 of bars 4 and 8, exactly where the pipa rests; moving those
 * rests would put the two on top of each other.
 */
const waddle: Section = {
  harmony: '1 | 2 | 1 | 5 | 1 | 4 | 2 5 | 1',
  pipa: `mf 1. 0 1. 0 3. 5. 3. 0 | 2. 0 2. #1. 2. 0 6,. 0 | 1. 0 1. 0 3. 5. 6. 0   | 5- 0- 5. #4. 4. 0 |
            3. 0 3. 0 5. 6. 5. 0 | 6. 0 1'. 0 6---        | 5. 3. 2. 3. 5,. 6,. 7,. 0 | 1- 0- 0---`,
  bass: 'mf a. 0 c. 0 a. 0 c. 0',
  block: 'mp 0 0 x 0 0 0 x 0',
  hen: 'mf - | - | - | 0 0 x x 0--- | - | - | - | 0 0 x x X 0 0 0',
};
/**
 * Flute and zheng start on the odd half beats, in the gaps that pipa and bass leave. Those are the
 * notes that swing delays.
 */
const waddleInStep: Section = {
  ...waddle,
  flute: `mf 0 5. 0 5. 0- 0-    | 0 6. 0 6. 0- 0-  | 0 5. 0 5. 0- 0-  | 0- 2' 1' 0--- |
             0 1'. 0 1'. 0- 0-  | 0 1'. 0 3'. 1'---  | - | 0- 3. 5. 0 1'. 0-`,
  zheng: 'mp 0 e. 0 d. 0 e. 0 d.',
};
/**
 * The hen answers in the flute's rests again: after the held 3 in bar 4, and in bar 8 before the
 * run 5, 6, 7 that climbs back to strut's opening 1. The sharps are neighbours a semitone below,
 * as in 6 #5 6, which is 9, 8, 9.
 */
const speech: Section = {
  harmony: '6 | 1 | 4 | 1 | 4 | 5 1 | 1 2 | 5',
  flute: `f 6- 6 #5 6- 1'- | 5- 5 #4 5---   | 4- 4 3 4- 6-     | /3--- 0---  |
            6- 6 #5 6- 1'- | 2'- 1' 6 /5--- | 3 5 3 1 2- 3-    | 2- 0 0 5,. 6,. 7,. 0`,
  fiddle:
    `mp 1--- 3---  | 1--- 3---  | 1--- 4---  | 1--- 0--- | 1--- 4--- | 2--- 3--- | 1--- 5,--- | 5,- 0- 0---`,
  zheng: 'mp a- d. 0 c- d. 0',
  bass: 'mf a--- c---',
  block: 'mp 0 0 x 0 0 0 x x',
  hen: 'mf - | - | - | 0--- x x X 0 | - | - | - | 0- x x 0---',
};
/**
 * Now the flute moves in the pipa's rhythm instead of its gaps. The pipa's added last 1 falls on
 * half beat 4 of bar 8, together with the hard cluck inherited from waddle.
 */
const strut: Section = {
  ...waddleInStep,
  pipa: `f 1. 0 1. 0 3. 5. 3. 0  | 2. 0 2. #1. 2. 0 6,. 0 | 1. 0 1. 0 3. 5. 6. 0    | 5- 0- 5. #4. 4. 0 |
           3. 0 3. 0 5. 6. 1'. 0 | 6. 0 1'. 0 6~---       | 5. 3. 2. 3. 5,. 6,. 7,. 0 | 1- 0- 1- 0-`,
  flute: `mf 3. 0 3. 0 5. 1'. 5. 0 | 5. 0 5. 0 0--- | 3. 0 3. 0 5. 1'. 1'. 0 | 2'- 0- 0--- |
             5. 0 5. 0 1'. 1'. 3'. 0 | 1'. 0 3'. 0 1'--- | - | 3- 0- 3- 0-`,
  drum: 'mp X--- x---',
};
/**
 * At 112 a beat lasts 0.54 seconds, so with this swing its second half falls after about 0.33
 * seconds instead of 0.27. The whole takes 128 beats, some 69 seconds.
 */
export const boboji: Piece = {
  tempo: 112,
  key: 'G4',
  swing: 0.61,
  players: {
    pipa: { plays: 'pipa', gain: 1.15, pan: -0.1 },
    flute: { plays: 'dizi', gain: 0.29, pan: 0.25 },
    fiddle: { plays: 'erhu', gain: 0.3, pan: -0.35 },
    zheng: { plays: 'guzheng', gain: 0.5, pan: 0.35, octave: -1 },
    bass: { plays: 'bass', gain: 0.85, octave: -2 },
    block: { plays: 'woodblock', gain: 0.5, pan: -0.4 },
    drum: { plays: 'tanggu', gain: 0.35 },
    hen: { plays: 'chicken', gain: 0.45, pan: 0.45 },
  },
  form: [waddle, waddleInStep, speech, strut],
};

/**
 * Battle: a dance in the minor-like mode on 6, driven by drums in threes and twos. A player hears it for most of an
 * hour, so it is long, no tune of it comes twice alike, and it draws breath three times.
 */
import type { Piece, Section } from './notation.ts';

/**
 * Not a Section, since it has no harmony; it is spread into sections that bring their own. Its
 * four bars fill muster once and run twice through a section of eight. The hard and soft strokes
 * of a plain bar fall on half beats 0, 3 and 6, which is the three, three and two.
 */
const battleDrums = {
  drum: 'mf X 0 0 x 0 0 x 0 | X 0 0 x 0 x x 0 | X 0 0 x 0 0 x 0 | X 0 0 X 0 x (x x) x',
  clapper: 'mp 0 0 x 0 0 0 x 0 | 0 0 x 0 0 0 x (x x) | 0 0 x 0 0 0 x 0 | 0 0 x 0 (x x) x X 0',
};
/**
 * The bass strikes at half beats 0, 3 and 6, together with the drum. The gong's three empty bars
 * must be written out: a part of one bar would start over and strike in every bar.
 */
const muster: Section = {
  harmony: '6 | 6 | 6 | 3',
  ...battleDrums,
  pipa: `mf 6 6 0 6 0 6 5- | 6 6 0 6 0 5 6- | 6 6 0 6 0 6 1'- | 3'. 2'. 1'. 7. 6. 5. 3-`,
  bass: 'mf a- 0 a- 0 a-',
  gong: 'mp x------- | - | - | -',
};
/**
 * The second bass note starts at half beat 3 but is held over the middle of the bar, so it already
 * takes the second chord. In the bar `1 5` the bass therefore plays 0, -5, 2.
 */
const charge: Section = {
  harmony: '6 | 6 | 1 | 3 | 6 | 1 5 | 2 3 | 6',
  ...battleDrums,
  pipa: `f 6- 6 5 6 1' 6-   | 5 6 5 3 2- 3-     | 5- 5 3 5 6 5-  | 3 5 3 2 !3~--- |
           6- 6 5 6 1' 2'-  | 3' 2' 1' 6 2'- 1'- | 6 1' 6 5 3- 5- | !6~----- 0-`,
  zheng: 'mp a c d c a c d c',
  bass: 'mf a- 0 a- 0 c-',
};
/**
 * The pipa keeps charge's tune but splits some strokes: the two notes of `(6 6)` last half as long
 * as a plain 6, so the bar still adds up to eight. victory is built on this section and inherits
 * the pipa part.
 */
const chargeAnswered: Section = {
  ...charge,
  flute: `mf - | 0--- 0 5 6- | - | 0--- 5 6 1' 2' | 3'--- 2'--- | 1'--- 2'--- | 1'--- 5--- | 6--- 3' 2' 1' 6`,
  pipa: `f 6- (6 6) 5 6 1' 6-   | 5 6 5 3 2- 3-        | 5- (5 5) 3 5 6 5- | 3 5 3 2 !3~--- |
           6- (6 6) 5 6 1' 2'-  | 3' 2' 1' 6 2'- 1' 2' | 6 1' 6 5 3 2 3 5  | !6~----- 0-`,
};
/**
 * The pipa gives up the tune for a chord pattern written as one bar, which follows the harmony by
 * itself. In the bar `5 2` its first half sounds 7, 7 7, 2, 7 and its second 7, 14 14, 9, 14.
 */
const banners: Section = {
  harmony: '1 | 4 | 6 | 5 | 1 | 5 2 | 4 | 3',
  ...battleDrums,
  flute: `f 1'----- 2' 1'  | 6--- 5---   | 3- 5- 6- 1'-  | /2'------ 0 |
            ^3'----- 2' 1' | 2'--- 6---  | 1'- 6- 5- 6-  | /3------ 0`,
  pipa: 'mp d (d d) c d b (d d) c d',
  fiddle: `p 3------- | 1--- 6,--- | 1--- 3--- | 5- 3- 2--- | 5--- 3--- | 2--- 5--- | 1--- 4--- | 5- 6- 7---`,
  bass: 'mf a- 0 a- 0 c-',
};
/** The battle holds its breath: the fiddle alone above soft drums. */
const river: Section = {
  harmony: '6 | 4 | 1 | 5 | 6 | 4 | 2 | 3',
  fiddle: `f /6--- 5- 3- | 6--- 1'---      | 5--- 3- 5-     | /2------ 0 |
             3--- 5- 6-  | /1'--- 2' 1' 6- | 5- 6 5 3- 2-   | /3------ 0`,
  flute: `mp - | - | - | 0--- 5 6 1' 2' | - | - | - | 0--- 7 6 5 3`,
  zheng: 'mp a c d c e c d c',
  bass: 'mp a--- c---',
  drum: 'p X 0 0 x 0 0 x 0',
  clapper: 'p 0- x- 0- x-',
};
/**
 * Four bars without battleDrums, as drum and clapper have patterns of their own here. The pipa's
 * closing glissando to 7, the fifth of chord 3, leads into the 6 that opens ambush.
 */
const drumBreak: Section = {
  harmony: '6 | 6 | 6 | 3',
  drum: 'mf X 0 0 x 0 0 x 0 | X 0 x x 0 x x 0 | X 0 0 x 0 0 x 0 | X x X x (x x) (x x) X 0',
  clapper: 'mf 0 x x 0 x x 0 x | (x x) x 0 x 0 x X 0 | 0 x x 0 x x 0 x | X 0 X 0 (x x) (x x) X 0',
  pipa: 'mp - | 0--- 3. 5. 6- | - | 0--- 0 3 5 *7',
  bass: 'mf a------- | 0--- a- a- | a------- | a- a- 0---',
};
/**
 * All but flute and gong comes from chargeAnswered, and through it from charge and battleDrums, so
 * an edit to any of those is heard here too.
 */
const victory: Section = {
  ...chargeAnswered,
  gong: 'mp x------- | - | - | - | x------- | - | - | -',
  flute: `f 6--- 6 1' 6-  | 5- 3- 2- 3-    | 5--- 5 6 5- | 3- 2- 3---  |
            6--- 1'- 2'-  | ^3'- 1'- 2'- 1'- | 6- 5- 3- 5- | /6----- 0-`,
};
/** Behind the enemy's lines: nobody plays a note longer than he must. */
const scouts: Section = {
  harmony: '6 | 6 | 2 | 3 | 6 | 1 | 2 | 3',
  pipa: `f 6,. 0 6,. 1. 0 3. 0 0 | 0 3. 2. 1. 0 6,. 0 0 | 2. 0 2. 3. 0 5. 0 0   | 0 5. 3. 2. 3.- 0- |
            6. 0 6. 5. 0 3. 0 0   | 0 5. 3. 1. 0 2. 0 0  | 2. 3. 5. 0 6. 5. 0 0  | 3.- 0 7,. 3.- 0-`,
  flute: 'mp - | - | - | 0--- /5- 3- | - | - | - | 0--- 5 3 2-',
  clapper: 'mp x 0 x 0 0 x 0 x',
  drum: 'p X------- | 0--- 0 0 x x',
  bass: 'f a- 0 a 0- c-',
};
/**
 * The accents stand out by force: `!6` on the first half beat gets 0.8 + 0.14 + 0.04 = 0.98. In
 * the last bar the three strokes get 0.98, 0.94 and 0.98, as the middle one misses the extra for
 * half beats 0 and 4.
 */
const ambush: Section = {
  harmony: '6 | 6 5 | 6 | 3 | 4 | 5 | 6 | 6',
  ...battleDrums,
  pipa: `f !6 6 0 3' 2' 0 1' 6 | 5 6 5- 2---        | !6 6 0 3' 5' 0 3' 2' | 3'- 2' 7 !3'~--- |
           6 6 0 1' 6 0 5 4    | 5 5 0 6 2' 0 1' 6  | 3' 2' 1' 6 5 6 1' 2' | !6 0 !6 0 !6---`,
  flute: `mf - | 0--- 6 5 3 2 | - | 0--- 5' 3' 2' 7 | 1'--- 6--- | 2'--- 5--- | - | 0--- 3'- 1'-`,
  bass: 'mf a- 0 a- 0 a-',
};
/** Night in the camp: the flute by the fire, and no drum. */
const fires: Section = {
  harmony: '1 | 6 | 4 | 1 | 6 | 2 | 5 | 6',
  flute: `mf 5--- 3- 5-  | 6----- 5 3   | 6- 1'- 6- 5-  | 3------ 0 |
             3- 5- 6---  | 5- 3 2 6---  | 2- 3 5 6 5 3 5 | 6------ 0`,
  fiddle: `p - | - | 1'--- 6--- | 5------- | - | - | 5--- 2--- | 3--- 1---`,
  zheng: 'mp a c d e d c e c',
  bass: 'p a-------',
};
/** The fiddle dares, the pipa answers, and both strike at once. */
const challenge: Section = {
  harmony: '6 | 3 | 4 | 1 | 6 | 5 | 2 3 | 6',
  fiddle: `f /6- 5 6 1'- 2'-  | 7--- /3---       | -                 | - |
             /3'- 2' 1' 6---  | 5- 6 1' 2'---    | 1'- 6 5 3- 5-     | /6------ 0`,
  pipa: `mp 6 0 6 0 6 0 6 0   | 3 0 3 0 3 0 3 0  | f 6 1' 6 5 6 1' 2' 1' | 5 3 5 6 5 3 2 1 |
            mp 6 0 6 0 3 0 3 0 | 5 0 5 0 2 0 2 0  | f 5 6 5 3 5 7 5 3 | !6 0 !3 0 !6~---`,
  drum: 'mf X 0 0 0 X 0 x x',
  clapper: 'mp 0 x 0 x 0 x 0 x',
  bass: 'mf a--- a- c-',
};
/**
 * Leaves battleDrums out, and with it the threes: the bass falls on half beats 0 and 4. Drum and
 * gong are patterns of two bars, so the gong sounds in bars 1, 3, 5 and 7.
 */
const march: Section = {
  harmony: '1 | 5 | 6 | 3 | 4 | 1 | 2 | 3',
  flute: `f 3'----- 2' 1' | 2'----- 1' 6  | 1'--- 6- 1'- | 7--- 5--- |
            6----- 5 6    | 1'--- 5---    | 6- 5- 2- 5-  | /3------ 0`,
  pipa: `mf 1~--- 3~---   | 2~--- 5~---   | 6~--- 3~---  | 3~--- 5~--- |
            6~--- 1'~---  | 5~--- 3~---   | 2~--- 5~---  | 3~--- 7,~---`,
  drum: 'f X--- x x X- | X--- x- X x',
  gong: 'mp x------- | -',
  bass: 'mf a--- a---',
};
/**
 * The zheng slides up to the root of chord 6 in bar 2 and to the fifth of chord 3 in bar 4. Those
 * are written as steps, not chord letters, so they have to be changed by hand if the harmony
 * changes.
 */
const secondDrumBreak: Section = {
  harmony: '6 | 6 | 4 | 3',
  drum: 'f X 0 x x X 0 x x | X x x X x x X 0 | X 0 x x X 0 x x | X X 0 X X 0 (x x) (x x)',
  clapper: 'mf 0 x 0 x 0 x 0 x | x 0 x x 0 x x 0 | 0 x 0 x 0 x 0 x | X 0 0 X 0 0 X 0',
  zheng: `mf - | 0--- *6'--- | - | 0--- *7'---`,
  gong: 'mp x------- | - | x------- | -',
  bass: 'mf a------- | a--- 0---',
};
/**
 * Zheng and bass repeat charge's patterns as copies, so an edit there does not carry over; one to
 * battleDrums does. In the bar `5 3` the bass plays -5, 4, 11.
 */
const otherFlank: Section = {
  harmony: '6 | 2 | 6 | 3 | 4 | 1 | 5 3 | 6',
  ...battleDrums,
  pipa: `f 3'- 3' 2' 3' 5' 3'- | 2' 3' 2' 6 5- 6- | 1'- 1' 6 1' 2' 3'-  | 5 6 7 5 !3~--- |
           6- 6 1' 2' 1' 6-    | 5 6 5 3 1- 3-    | 2 3 5 6 7 5 3 7,     | !6,--- !6---`,
  flute:
    `mf 6--- 1'--- | 6------- | 3'--- 1'--- | 7--- 5--- | 1'------- | 3'--- 1'--- | 5--- 7--- | 6------ 0`,
  zheng: 'mp a c d c a c d c',
  bass: 'mf a- 0 a- 0 c-',
};
/**
 * The pipa takes the flute's tune from banners in tremolo while the flute gets a new part. The
 * tune is copied, not shared: a change to it in banners has to be repeated here.
 */
const allBanners: Section = {
  ...banners,
  flute: `f 5'--- 3'- 5'- | 6'--- 1'---     | 5'- 3'- 2'- 1'- | 2'--- 5'--- |
            3'--- 5'---   | 2'- 1' 2' 6---  | 1'- 2'- 1'- 6-  | /7------ 0`,
  pipa: `f 1'~----- 2' 1' | 6~--- 5~---     | 3~- 5~- 6~- 1'~- | 2'~------ 0 |
           3'~----- 2' 1' | 2'~--- 6~---    | 1'~- 6~- 5~- 6~- | 3~------ 0`,
  gong: 'mp x------- | - | - | -',
};
/**
 * Drops battleDrums and leaves the bass one note to a bar. It stops on chord 3, so the piece ends
 * open and not on the 6 it began with.
 */
const dusk: Section = {
  harmony: '6 | 4 | 2 | 3',
  fiddle: `f 3'--- 1'- 6- | 1'------- | 6--- 5- 2- | /3------ 0`,
  zheng: 'mp a c d c e c d c',
  drum: 'p X------- | 0--- 0 0 x x',
  bass: 'mp a-------',
};
/**
 * Twelve sections of eight bars and four of four make 112 bars, or 448 beats: about 204 seconds.
 * The key lies lower than the G4 of the other pieces, and the bass has octave -1 where theirs has
 * -2, so a new key here means looking at the octaves again.
 */
export const gameBg: Piece = {
  tempo: 132,
  key: 'D4',
  players: {
    pipa: { plays: 'pipa', gain: 0.8, pan: -0.15 },
    flute: { plays: 'dizi', gain: 0.34, pan: 0.25 },
    fiddle: { plays: 'erhu', gain: 0.35, pan: -0.4 },
    zheng: { plays: 'guzheng', gain: 0.4, pan: 0.4, octave: -1 },
    bass: { plays: 'bass', gain: 0.7, octave: -1 },
    drum: { plays: 'tanggu', gain: 0.5 },
    clapper: { plays: 'bangu', gain: 0.55, pan: 0.3 },
    gong: { plays: 'gong', gain: 0.35, pan: -0.3 },
  },
  form: [
    muster,
    charge,
    chargeAnswered,
    banners,
    river,
    scouts,
    drumBreak,
    ambush,
    victory,
    fires,
    challenge,
    march,
    secondDrumBreak,
    otherFlank,
    allBanners,
    dusk,
  ],
};

/**
 * The two small signs of each general: how he hits (round, silver), and what he learns later (square, copper, with an arrow up).
 * By the general's number; the tone says what the blow does besides hurting.
 */
import { join } from '../../board/index.ts';
import { raised } from '../motifs/index.ts';
import { gold, ivory, steel } from './colours.ts';
import { type Deed, deedIcon, type Sign } from './medallion.ts';

/**
 * Shared by 9 and 31, both of the 'heal' tone. The other two healers, 8 and 47, take their colours
 * from what they hold.
 */
const jade = '#8fe0b4';
/**
 * For the arrows of 21 and 33 and the leaf of 29. The drops beside it, as in 29, use a separate
 * green written in place.
 */
const green = '#c6ee8a';
/**
 * A fan of one motif: two smaller copies 15 to either side, turned 24 degrees away from the middle
 * one, which is larger, a little higher and last in the list. With a turn of -45 the three stand
 * at -69, -21 and -45. The result is a list, so it is spread into a deed after the tone and the
 * pattern.
 */
const three = (name: Sign[0], colour: string, turn = 0): Sign[] => [
  [name, colour, -15, 2, 50, turn - 24],
  [name, colour, 15, 2, 50, turn + 24],
  [name, colour, 0, -2, 60, turn],
];

/**
 * A deed is a tone, a pattern for the ground, and then one or more signs. A sign is motif, colour,
 * x, y, size and an optional turn in degrees; y grows downwards. In 12 the scroll sits slightly
 * left at size 56, and a flame of 40 is set to the lower right at (16, 14). The turn tells apart
 * signs that share a motif: the arrow of 27 stands at 45 and that of 41 at 225, the opposite way.
 * The keys also decide which attack_ and talent_ frames exist, so a new row adds one of each.
 */
export const attacks: Record<number, Deed> = {
  1: ['strike', 'slash', ['axe', steel, 0, 0, 68, 16]],
  2: ['strike', 'speed', ['arrow', ivory, 3, 0, 66, 45]],
  3: ['wind', 'field', ['tornado', '#ffc9dc', 0, -5, 56]],
  4: ['ice', 'rays', ['block', '#d9f4ff', 0, 0, 52, 24]],
  5: ['quake', 'spin', ['gourd', '#d98a5a', 0, 0, 66, 36]],
  6: ['strike', 'slash', ['spear', '#ffb25a', 0, 3, 72, 60]],
  7: ['strike', 'spin', ['saw', '#e2c9f2', 0, 0, 60, 30]],
  8: ['heal', 'rays', ['swords', gold, 0, 0, 66]],
  9: ['heal', 'burst', ['bolt', jade, 0, 0, 66]],
  10: ['strike', 'rays', ...three('spear', steel)],
  11: ['curse', 'rays', ['heart', '#ff9fc0', 0, 0, 62], ['flower', '#fff0f4', 0, 0, 30]],
  12: ['fire', 'flat', ['scroll', gold, -4, 0, 56, -8], ['flame', '#ffb23f', 16, 14, 40]],
  13: ['fire', 'rays', ['flame', '#ffcf4a', 0, 0, 66, 34]],
  14: ['strike', 'flat', ['arrow', '#b5e08a', 0, 0, 64]],
  15: [
    'quake',
    'fall',
    ['drop', ivory, -17, -9, 30, 24],
    ['drop', ivory, 13, -15, 30, 24],
    ['drop', ivory, 2, 15, 34, 24],
  ],
  16: ['fire', 'flat', ['spear', '#b9713f', -4, 4, 70, 30], ['flame', '#ffcf4a', 12, -12, 44]],
  17: ['fire', 'cracks', ['gourd', '#c9724a', 0, -1, 58, -24], ['flame', '#ffcf4a', 15, -17, 34]],
  18: ['curse', 'sound', ['note', ivory, 0, 0, 48]],
  19: ['quake', 'burst', ['anchor', '#b5c0cf', 0, 0, 62, 18]],
  20: ['strike', 'burst', ['hammer', '#ffb25a', 0, 0, 64, 28]],
  21: ['shadow', 'flat', ['broken', '#8fb0d9', -4, 4, 54], ['arrow', green, 6, -4, 58, 180]],
  22: ['guard', 'spin', ['moon', steel, 0, 0, 60]],
  23: ['strike', 'rays', ...three('sword', '#ffd9a0')],
  24: ['curse', 'flat', ['phoenix', '#8f86b8', 0, 0, 68]],
  25: ['strike', 'cuts', ['axe', '#c9d2de', -3, 0, 64, -20], ['drop', '#ff8a7a', 17, 15, 28]],
  26: ['wind', 'flat', ['feather', ivory, -3, -7, 54], ['wind', '#bff0e6', 3, 17, 46]],
  27: ['boost', 'speed', ['arrow', '#fff0a8', 2, 0, 64, 45]],
  28: ['boost', 'slash', ['bow', '#a8603a', 0, 0, 62, -20]],
  29: ['curse', 'flat', ['leaf', green, 3, -3, 60], ['drop', '#a9e06a', -17, 16, 26]],
  30: ['fire', 'burst', ['arrow', steel, -3, 3, 58], ['wheel', gold, 15, -15, 32]],
  31: ['heal', 'cracks', ['block', jade, 0, -4, 56]],
  32: ['curse', 'speed', ['spikeball', '#d0d9e6', 4, 0, 60]],
  33: ['shadow', 'rays', ...three('arrow', green, -45)],
  34: ['wind', 'flat', ['wave', '#bfeeff', -2, 4, 56], ['spear', ivory, 8, -2, 66, 40]],
  35: ['quake', 'cracks', ['drumstick', '#f2e2c0', 2, -5, 60]],
  36: ['fire', 'speed', ['wheel', '#ffd98a', 5, 0, 56]],
  37: ['wind', 'slash', ['spear', '#fff0a8', 0, 3, 72, 48]],
  38: ['shadow', 'flat', ['chain', steel, 0, 0, 72, -38]],
  39: ['storm', 'flat', ['gourd', '#7fd0c9', -6, 4, 60, -18], ['bolt', gold, 15, -12, 42]],
  40: ['quake', 'spin', ['block', '#c9c2b8', 0, 0, 54, -14]],
  41: ['boost', 'flat', ['arrow', '#e2c9f2', 0, 0, 64, 225]],
  42: ['ice', 'burst', ['arrow', '#ffffff', 0, 0, 62, 45]],
  43: ['curse', 'flat', ['arrow', '#b5b0a0', 2, -4, 60, 100], ['drop', '#a9e06a', -15, 15, 30]],
  44: ['ice', 'flat', ['wave', '#d9f4ff', 0, 0, 64]],
  45: ['shadow', 'speed', ['target', '#ff8a6a', 14, 0, 46], ['arrow', steel, 0, 0, 62, 45]],
  46: ['boost', 'ring', ['drop', '#fffbe0', 0, 0, 54]],
  47: ['heal', 'flat', ['gourd', '#e8c07a', -7, -3, 58, -14], ['drop', '#8fce5a', 16, 13, 30]],
  48: ['strike', 'speed', ['sword', steel, 3, -9, 54, 80], ['sword', steel, 5, 11, 54, 94]],
  49: ['strike', 'slash', ['saw', '#ffc9a0', 0, 2, 62, -34]],
  50: ['strike', 'rays', ...three('arrow', '#9fc4f2', -45)],
  51: ['guard', 'burst', ['shield', '#c98a5a', 0, 0, 56]],
  52: ['boost', 'rays', ...three('arrow', '#fff3b0', -45)],
  53: ['strike', 'rays', ['bow', '#ffb3c9', 0, 0, 62, -25]],
  54: ['ice', 'speed', ['arrow', gold, 4, -12, 46, 45], ['arrow', gold, 4, 12, 46, 45]],
  55: ['ice', 'slash', ['sword', '#d9f4ff', 0, 0, 74, 34]],
  56: ['storm', 'spin', ['swirl', '#d9d0ff', 0, 0, 48], ['bolt', gold, 0, 0, 46]],
  57: ['storm', 'fall', ['star', gold, -2, 5, 56]],
  58: ['boost', 'sound', ['note', '#ffb3c9', 0, 0, 48, 14]],
  59: ['boost', 'speed', ['spear', steel, 3, -12, 60, 90], ['spear', steel, 3, 12, 60, 90]],
  60: ['shadow', 'slash', ['brush', ivory, 2, 2, 68]],
  61: ['curse', 'fall', ['drop', '#ffc46a', 0, 2, 54]],
  62: ['strike', 'cracks', ['axe', '#e2c9f2', 0, -4, 66, 30]],
  63: ['guard', 'speed', ['shield', steel, 4, 0, 56, 16]],
};

/**
 * Leaves out the shape, so deedIcon falls back on its own default. The number must be a key of
 * `attacks`: the type promises a deed for any number, but a missing one gives undefined.
 */
export const attackSign = (general: number) => deedIcon(attacks[general], '#dfe7f0');

/**
 * Uses the very same deed as attackSign, so editing a row changes both signs together; rim colour,
 * shape and arrow are what set them apart. The arrow comes second in the join to lie over the
 * medallion, and its place, right of and below the middle, leaves the main motif readable.
 */
export const talentSign = (general: number) =>
  join(deedIcon(attacks[general], '#dc9258', 'square'), raised('up', '#8fe06a', { x: 28, y: 25, size: 40 }));

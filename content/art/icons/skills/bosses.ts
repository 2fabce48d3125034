/** The eleven lords of the demon chickens: three things they do (plum rim) and the one that beats them (green rim). */
import { type Art, join } from '../../board/index.ts';
import { raised } from '../motifs/index.ts';
import { frost, gold, steel } from './colours.ts';
import { type Deed, deedIcon, type Sign } from './medallion.ts';

/**
 * For the hammer and the skull of 129.
 */
const bone = '#fff0d4';
/**
 * For 130, whose second chicken is paler still, so that the two can be told apart.
 */
const ghost = '#bfe0ff';
const shade = '#c3a2ec';
/**
 * Binds the three deeds of 125 together, though each shows a different motif.
 */
const stone = '#c9c2b8';
/**
 * For 131 and 133. The flame on the shield of 133 is a lighter yellow, or it would sink into it.
 */
const ember = '#ffb04a';

/**
 * The tuple type demands exactly three deeds, and their order fixes the frame numbers: the fist of
 * 131 is boss_131_1, the tortoise boss_131_2. Deeds are built as in attacks.ts, so several signs
 * may share one medallion, such as the three flames of 128. A boss added here needs a row in
 * `fears` too, because recipes.ts takes its list of bosses from these keys.
 */
export const bossDeeds: Record<number, [Deed, Deed, Deed]> = {
  125: [
    ['guard', 'ring', ['mountain', stone, 0, 0, 56]],
    ['quake', 'fall', ['block', stone, 0, 5, 54, 20]],
    ['quake', 'rays', ['arm', stone, 0, 0, 66]],
  ],
  126: [
    ['boost', 'rise', ['crown', gold, 0, 0, 56]],
    ['quake', 'burst', ['chicken', gold, -5, 5, 52], ['hammer', steel, 18, -14, 42, 40]],
    ['boost', 'speed', ['sun', gold, 8, 0, 54]],
  ],
  127: [
    ['strike', 'spin', ['axes', '#9fd8c9', 0, 0, 66]],
    ['curse', 'ring', ['clock', '#ffe2b0', 0, 0, 56]],
    ['guard', 'rays', ['eye', '#7ff0d9', 0, 0, 62]],
  ],
  128: [
    ['fire', 'rays', ['dragon', '#ff9a6a', 0, -4, 60], ['flame', gold, 0, 23, 32, 180]],
    [
      'fire',
      'fall',
      ['flame', gold, -19, -6, 34, 34],
      ['flame', gold, 15, -14, 34, 34],
      ['flame', gold, 2, 15, 38, 34],
    ],
    ['shadow', 'ring', ['shield', '#8f7a94', 0, 0, 54], ['star', gold, 0, 0, 28]],
  ],
  129: [
    ['quake', 'cracks', ['hammer', bone, 0, -3, 58, 24]],
    ['guard', 'ring', ['skull', bone, 0, 0, 56]],
    ['curse', 'field', ['cloud', '#cfe68a', 0, -7, 62]],
  ],
  130: [
    ['curse', 'burst', ['claw', ghost, 0, 0, 62]],
    ['shadow', 'rise', ['chicken', ghost, -13, 5, 46, -12], ['chicken', '#e2f2ff', 14, -7, 40, 12]],
    ['shadow', 'field', ['arm', '#b9a2d0', -3, -5, 52], ['down', '#ff6a5a', 20, 12, 34]],
  ],
  131: [
    ['fire', 'cracks', ['fist', ember, 0, -4, 64, 180]],
    ['guard', 'rays', ['tortoise', '#ff9a5a', 0, 0, 64]],
    ['quake', 'cracks', ['mountain', '#ff8a4a', 0, -6, 58]],
  ],
  132: [
    ['quake', 'cracks', ['boot', '#b5423a', 0, -6, 62]],
    ['strike', 'speed', ['spear', steel, 0, 0, 68, 80]],
    ['boost', 'sound', ['bell', gold, 0, 0, 52, -62]],
  ],
  133: [
    ['fire', 'slash', ['sword', ember, 0, 2, 72, 36]],
    ['fire', 'ring', ['shield', ember, 0, 0, 52], ['flame', '#fff0a0', 0, 0, 28]],
    ['fire', 'fall', ['block', '#c9603a', -13, -8, 34, 20], ['block', '#c9603a', 12, 10, 42, -14]],
  ],
  134: [
    ['shadow', 'spin', ['moon', shade, 0, 0, 60, 24]],
    ['curse', 'sound', ['mouth', shade, 0, 0, 48]],
    ['shadow', 'flat', ['hero', '#7a6a94', -13, 2, 50], ['hero', shade, 13, 2, 50]],
  ],
  135: [
    ['ice', 'rays', ['block', frost, 0, 0, 62]],
    ['ice', 'ring', ['snow', '#ffffff', 0, 0, 54]],
    ['storm', 'fall', ['cloud', '#b9c9e6', 0, -10, 60], ['bolt', gold, 0, 17, 40]],
  ],
};

/** What each one fears: a job, a big skill, or a nation's beast. */
const fears: Record<number, Sign[]> = {
  125: [['fan', '#fff3da', 0, 0, 60]],
  126: [['bow', '#fff3da', 0, 0, 60]],
  127: [['star', gold, 0, 0, 60]],
  128: [['sword', steel, 0, 0, 70, 38]],
  129: [['bow', '#fff3da', 0, 0, 60]],
  130: [['sword', steel, 0, 0, 70, 38]],
  131: [['sword', steel, 0, 0, 70, 38]],
  132: [['flag', '#7fce8a', 2, 0, 60]],
  133: [['flag', '#ff7a62', 2, 0, 60]],
  134: [['flag', '#6fa8ea', 2, 0, 60]],
  135: [['flag', '#c08ae0', 2, 0, 60]],
};

/**
 * Returns four signs, the deeds in their order and then the bane. That last one is made into a
 * deed on the spot, with the same tone and pattern for every boss, so a row in `fears` holds just
 * the motif. For 128 it is a sword turned by 38. The small skull is joined last and lies over the
 * lower right. A boss without a row in `fears` would make the spread throw.
 */
export const bossSigns = (boss: number): Art[] => [
  ...bossDeeds[boss].map((deed) => deedIcon(deed, '#8f6ab0')),
  join(
    deedIcon(['heal', 'rays', ...fears[boss]], '#8fe06a'),
    raised('skull', '#e6ccf6', { x: 27, y: 26, size: 38 }),
  ),
];

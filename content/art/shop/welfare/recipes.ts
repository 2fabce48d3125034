/** The welfare windows: a backdrop and an atlas for each place, and the blind box of the main screen. */
import { atlas, picture, puppet, type Recipe } from '../../../recipes.ts';
import { type Key, palette, place } from '../../board/index.ts';
import { skinned } from '../../effects/combine.ts';
import { acting } from '../../effects/effect.ts';
import { icons } from '../../icons/index.ts';
import { keeper } from '../keepers.ts';
import { blindBox, censer, chick, crackedEgg, egg, hoard, incense, shadowPuppet, standing, steamer,
  steamerLid } from './props.ts';
import { banners, scenes } from './scenes.ts';

/**
 * The first and the last key are alike, so the swelling to 1.05 can repeat without a jump.
 */
const dozing: Key[] = [{ at: 0 }, { at: 0.5, high: 1.05 }, { at: 1 }];
/**
 * It crouches wide and low at 0.15, is at its highest at 0.4, 40 up and turned by 10, and then
 * drops. It too ends on a key like its first.
 */
const jumping: Key[] = [
  { at: 0 },
  { at: 0.15, wide: 1.15, high: 0.8 },
  { at: 0.4, y: -40, turn: 10, by: 'snap' },
  { at: 0.65, by: 'fall' },
  { at: 1 },
];

/**
 * The lean of -6 has to stand in both end keys, or the beast would jerk each time the loop starts
 * again. Halfway it is 22 higher, leans the other way and is 1.08 times as large.
 */
const hovering: Key[] = [
  { at: 0, turn: -6 },
  { at: 0.5, y: -22, turn: 6, wide: 1.08, high: 1.08 },
  { at: 1, turn: -6 },
];

/**
 * The keys become part of the puppets' paths, such as skeleton_data/baihu, so renaming one moves
 * its output.
 */
const beasts = {
  qinglong: icons.stoneDragon,
  baihu: icons.stoneTiger,
  zhuque: icons.stonePhoenix,
  xuanwu: icons.stoneTortoise,
};

/**
 * Scenes take their path from their key, as in image/welfare/kitchen, but banners take it from
 * their place in the list, so reordering them swaps activity_0 to activity_3. The names of
 * animations must agree wherever a puppet gives them: in the tracks, in the table passed to acting
 * and in the list passed to skinned. The egg, the cracked egg and the chick share one frame of 80
 * by 92 with the foot at the same point, so one can replace another on the spot.
 */
export const recipes: Recipe[] = [
  ...Object.entries(scenes).map(([name, draw]) => picture('resources', `image/welfare/${name}`, draw)),
  ...banners.map((draw, variant) => picture('resources', `image/UIactivity/activity_${variant}`, draw)),

  atlas('UITextrue', 'dailyWelfare', () => ({
    cook: keeper({ eyes: 'happy', beak: 'squawk', gear: ['cookApron', 'towel', 'ladle'] }, 1.1),
    steamer: steamer(),
    lid: steamerLid(),
  })),

  atlas('UITextrue', 'newcomer', () => ({
    hen: keeper({
      eyes: 'zen',
      beak: 'smile',
      feathers: '#f6cf9a',
      gear: ['glasses', 'knittingApron', 'knitting'],
    }, 1.1),
    egg: standing(egg(), 80, 92),
    cracked: standing(crackedEgg(), 80, 92),
    chick: standing(chick(), 80, 92),
  })),

  atlas('UITextrue', 'blindBoxes', () => ({
    conjurer: keeper({ eyes: 'sneaky', beak: 'goldtooth', gear: ['banditMask', 'moustache', 'stick'] }, 1.05),
    box1: standing(blindBox(palette.red, 5), 170, 210),
    box2: standing(blindBox(palette.plum), 170, 210),
    box3: standing(blindBox(palette.jade, -5), 170, 210),
  })),
  puppet(
    'resources',
    'skeleton_data/manghe',
    () =>
      skinned(
        {
          default: acting([[blindBox(palette.red), { a1: dozing, a2: jumping }, [0, 84]]], {
            a1: [2],
            a2: [0.9],
          }),
        },
        'a1 a2',
        0.32,
      ),
  ),

  atlas('UITextrue', 'gifts', () => ({
    hero: shadowPuppet({ eyes: 'proud', beak: 'scream', comb: 'grand', plume: 'sickle', gear: ['ladle'] }),
    villain: shadowPuppet({ eyes: 'mean', beak: 'squawk', horns: palette.plum, gear: ['fork'] }),
    stray: keeper({ eyes: 'tearful', beak: 'shut', gear: ['tornVest', 'beggingBowl'] }),
  })),

  atlas('UITextrue', 'production', () => ({
    idol: keeper({
      eyes: 'zen',
      beak: 'smile',
      feathers: palette.gold,
      tail: palette.red,
      gear: ['officerHat', 'chins', 'moneyBelt'],
    }, 0.92),
    censer: censer(),
    lit: standing(incense(true), 40, 176),
    unlit: standing(incense(false), 40, 176),
  })),

  atlas('UITextrue', 'customPacks', () => ({
    waiter: keeper({ eyes: 'worried', beak: 'grit', gear: ['bib', 'sweat', 'plates'] }, 0.82),
  })),

  atlas('UITextrue', 'limitedPacks', () => ({
    hoard1: hoard({ eyes: 'tearful', beak: 'grit', feathers: palette.steel, gear: ['plaster'] }, 'coinBag'),
    hoard2: hoard({ eyes: 'sneaky', beak: 'smile', gear: ['abacus'] }, 'soulBag'),
    hoard3: hoard({ eyes: 'dizzy', beak: 'tongue', gear: ['minerHelmet', 'sweat'] }, 'whetBag'),
  })),
  ...Object.entries(beasts).map(([name, draw]) =>
    puppet(
      'resources',
      `skeleton_data/${name}`,
      () =>
        skinned(
          {
            default: acting([[place(draw(), 0, 0, 0, 1.3), { animation: hovering }, [0, 0]]], {
              animation: [2.4],
            }),
          },
          'animation',
          1,
        ),
    )
  ),
];

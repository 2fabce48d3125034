/** The clips of a general's puppet. */
import type { Clip } from '../board/index.ts';
import { chained, raising, sounding } from '../motion/acting.ts';
import { deeds, type Manner, soundOfManner } from '../motion/deeds/index.ts';
import { manners } from '../motion/manners.ts';
import type { General, Person } from './person.ts';

/** How one fights with what one holds, by the weapon's name; the first that fits counts. The rest is swung. */
const mannersOfWeapons: [name: RegExp, manner: Manner][] = [
  [/bow$/, 'shoot'],
  [/zither|lute/, 'play'],
  [/flute|pipe/, 'pipe'],
  [/gourd|jar|cup/, 'drink'],
  [/shield|gate/, 'bash'],
  [/spear|lance|serpent|trident|^halberd|rod$/, 'thrust'],
  [/knives|wheel|arrow|dart|helmet/, 'throw'],
  [/fan|staff|torch|crystal|mirror|thunder|brush|cane|book|finger|raven|seal|firepot/, 'cast'],
  [/axe|mace|hammer|hatchet|club|melon|anchor|ladle|scoop|ball/, 'chop'],
  [/^none$|glove/, 'punch'],
];

/** Weapons that don't sound as their manner does. */
const soundsOfWeapons: [name: RegExp, sound: string][] = [
  [/spear|lance/, 'qiangsheng'],
  [/serpent|trident/, 'qiangsheng2'],
];

/** A plain attack comes every second or so, and has a lesser sound than a big skill of the same kind. */
const plainSounds: Record<string, string | undefined> = {
  bingdong: 'icicle',
  feijian: 'glidingBlade',
  feng: 'gust',
  huoqiu: 'ember',
  shandian: 'spark',
  shanqiu: 'pebbles',
  shui: 'droplets',
  suolian: 'links',
  xuanzhuan: 'whirl',
};

const mannerOf = ({ weapon: [weapon], manner }: Person): Manner =>
  manner ?? mannersOfWeapons.find(([name]) => name.test(weapon))?.[1] ?? 'swing';

/** What only one general plays. */
const specialClips: Record<number, Record<string, Clip>> = {
  // They drop into the window of the first purchase, and rejoice.
  ...Object.fromEntries(
    [7, 10, 11, 23, 26, 33].map((id) => [id, { appear: manners.born, shouchong: manners.cheer }]),
  ),
  // Three slams; the rules count them.
  19: {
    skill: raising(
      [deeds.chop.attack, deeds.chop.attack, deeds.chop.skill].reduce(chained),
      'hit',
      'zhuangdan',
    ),
  },
};

const dying = sounding(manners.die, 0.56, 'daodi');

export function clipsOf(general: General): Record<string, Clip> {
  const { blows, sounds, asBoss } = general;
  const manner = mannerOf(general);
  const { attack, skill, idle2 } = deeds[manner];
  const sound = sounds?.attack
    ?? soundsOfWeapons.find(([name]) => name.test(general.weapon[0]))?.[1]
    ?? soundOfManner[manner];
  const attackSound = plainSounds[sound] ?? sound;
  const skillSound = sounds?.skill ?? (blows.skill === 'buff' ? 'buff1' : sound);
  return {
    idle: manners.idle,
    idle2,
    ui: manners.ui,
    attack: raising(attack, blows.attack, attackSound),
    ...blows.skill && { skill: raising(skill, blows.skill, skillSound) },
    ...asBoss && { run: manners.walk, die: dying, bskill: raising(skill, asBoss.bskill, skillSound) },
    ...asBoss?.bskill2 && { bskill2: raising(attack, asBoss.bskill2, attackSound) },
    ...specialClips[general.id],
  };
}

/** The clips of a general's puppet. */
import type { Clip } from '../board/index.ts';
import { chained, raising } from '../motion/acting.ts';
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

export function clipsOf(general: General): Record<string, Clip> {
  const { blows, sounds, asBoss } = general;
  const manner = mannerOf(general);
  const { attack, skill, idle2 } = deeds[manner];
  const attackSound = sounds?.attack ?? soundOfManner[manner];
  const skillSound = sounds?.skill ?? (blows.skill === 'buff' ? 'buff1' : attackSound);
  return {
    idle: manners.idle,
    idle2,
    ui: manners.ui,
    attack: raising(attack, blows.attack, attackSound),
    ...blows.skill && { skill: raising(skill, blows.skill, skillSound) },
    ...asBoss && { run: manners.walk, die: manners.die, bskill: raising(skill, asBoss.bskill, skillSound) },
    ...asBoss?.bskill2 && { bskill2: raising(attack, asBoss.bskill2, attackSound) },
    ...specialClips[general.id],
  };
}

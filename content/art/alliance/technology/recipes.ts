/** The technologies' icons, on a plate in each job's colour, and the marker that leads to the next one. */
import { atlas, centred } from '../../../recipes.ts';
import { drawn, palette, soft } from '../../board/index.ts';
import type { MotifName } from '../../icons/motifs/index.ts';
import { deedIcon, type Sign, type SkillEffect, type SkillTone } from '../../icons/skills/medallion.ts';
import { outlined } from '../../kit/surfaces.ts';

/**
 * The position in this list becomes the number at the end of each icon's key: sword 1, bow 2, fan
 * 3. Reordering the rows would put other pictures under the same keys.
 */
const jobs: [tone: SkillTone, weapon: MotifName][] = [['strike', 'sword'], ['heal', 'bow'], ['storm', 'fan']];

/**
 * Only `atkpro` shows the job's own weapon. The other signs are the same for all jobs, which then
 * differ by their tone.
 */
const looks = (weapon: MotifName): Record<string, [SkillEffect, Sign]> => ({
  atkpro: ['rays', [weapon, palette.white]],
  critdmgpro: ['burst', ['fist', palette.gold, 0, 0, 52]],
  penetratepro: ['cuts', ['shield', palette.steel]],
  aspdpro: ['speed', ['wing', palette.white]],
  range: ['ring', ['target', palette.bone, 0, 0, 50]],
  increaseApro: ['slash', ['chicken', palette.gold, 0, 0, 54]],
  increaseBpro: ['slash', ['skull', palette.bone, 0, 0, 54]],
});

const marker = (colour: string) =>
  centred(
    outlined(soft([[-9, -14], [9, -14], [9, -2], [20, -2], [0, 15], [-20, -2], [-9, -2]], 2), colour, 2.6),
    46,
    36,
  );

/**
 * Three jobs with seven looks each give 21 pairs, such as `skill_range2` for the bow. `flatMap`
 * removes one level of nesting, so the pairs stay whole for `Object.fromEntries`.
 */
const icons = () =>
  jobs.flatMap(([tone, weapon], index) =>
    Object.entries(looks(weapon)).map(([key, [effect, sign]]) => [
      `skill_${key}${index + 1}`,
      centred(drawn(deedIcon([tone, effect, sign], palette.gold, 'square')), 100),
    ])
  );

export const recipes = [
  atlas('UITextrue', 'image/lianmeng', () => ({
    ...Object.fromEntries(icons()),
    next_0: marker('#b8a898'),
    next_1: marker(palette.jade),
  })),
];

/** The five elements have three skills each; the third is the grandest. */
import { type Art, form, join, oval, place } from '../../board/index.ts';
import { type MotifName, raised } from '../motifs/index.ts';
import { dark } from '../pieces.ts';
import { flame, steel } from './colours.ts';
import { backdrops, medallion, onCircle } from './medallion.ts';

/**
 * A grade picks its sign by position, so the order of the three pairs matters. The tone colours
 * the plate, and the rim colours both the ring and the petals around it.
 */
export const elements: Record<string, [tone: string, rim: string, signs: [MotifName, string][]]> = {
  metal: ['#8793ad', '#f6fafd', [['sword', steel], ['bell', '#ffd45c'], ['swords', '#ffe9a0']]],
  wood: ['#4f9a4a', '#b5e08a', [['leaf', '#a6e07a'], ['flower', '#ffb3c9'], ['lotus', '#e9ffc9']]],
  water: ['#3d86c9', '#b5e6ff', [['drop', '#9fe2ff'], ['fish', '#ffb07a'], ['wave', '#d9f4ff']]],
  fire: ['#d9482a', '#ffc08a', [['flame', flame], ['sun', '#ffe27a'], ['phoenix', '#ffd45c']]],
  earth: ['#9a6a3f', '#e8c890', [['mountain', '#e0b884'], ['hammer', '#c9d2de'], ['tortoise', '#c9e08a']]],
};

/**
 * Grades run from 1 to 3. The element must be a key of the table, since a missing entry cannot be
 * taken apart and throws.
 */
export function elementSkill(element: string, grade: number): Art {
  const [tone, rim, signs] = elements[element];
  // Grades count from one and the list from zero: grade 3 of fire reads signs[2], the phoenix.
  const [sign, colour] = signs[grade - 1];
  // Grade 2 gets 6 petals, grade 3 gets 8 and grade 1 none.
  const petals = grade > 1 ? onCircle(2 + grade * 2, 42).map(([x, y]) => form(oval(x, y, 8.5), rim, 3)) : [];
  // The rays come first so that the sign lies on them. Below grade 3 the first part is false,
  // which join has to skip. The sign grows from 50 to 55 to 60.
  const content = join(grade === 3 && backdrops.rays(tone), raised(sign, colour, { size: 45 + grade * 5 }));
  // The petals go under the medallion, which hides their inner halves. They reach out to 42 + 8.5
  // = 50.5, so petalled icons shrink to 0.89, which brings that back to about 45.
  return place(join(...petals, medallion(tone, content, rim)), 0, 0, 0, grade > 1 ? 0.89 : 1);
}

/** The socket of a skill on the tray; it has more petals with each grade. */
export function elementFrame(element: string, grade: number): Art {
  // Tone and rim come from the same row as the skill's icon, so socket and skill match.
  const [tone, rim] = elements[element];
  // Grades give 4, 8 and 12 petals. The quarter turn puts the four petals of grade 1 on the
  // diagonals. The two discs come later and cover the petals' inner ends, leaving a rim 6 wide
  // between radius 41 and 35.
  return join(
    ...onCircle(grade * 4, 41, Math.PI / 4).map(([x, y]) => form(oval(x, y, 6.5), rim, 3)),
    form(oval(0, 0, 41), rim),
    form(oval(0, 0, 35), dark(tone), 3),
  );
}

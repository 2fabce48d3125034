import type { Bulk, EnemyRow } from './types.ts';

const PLAIN_ATTACK = 1001;
const EMPTY_SLOT = -1;

/** What tells one enemy from the next; `skills` fill the slots behind the plain attack. */
export type Traits = Partial<EnemyRow> & { skills?: number[] };

export type Line = [id: number, skin: number, name: string, speed: number, hp: Bulk, armor: number, Traits?];

/** Turns short lines into rows; `usual` holds what the whole group has in common. */
export function enemyRows(usual: Traits, lines: Line[]): EnemyRow[] {
  return lines.map(([id, skin, name, movespeed, hp, armor, own]) => {
    const { skills = [EMPTY_SLOT], ...traits } = { ...usual, ...own };
    return {
      id,
      skin,
      name,
      kind: 1,
      attackType: 0,
      // Shots fly across the whole field: one at the nearest general must arrive from anywhere.
      range: 1000,
      armor,
      movespeed,
      aspd: 200,
      lordatk: 1,
      roadatk: 0,
      ampA: 0,
      Skill: [PLAIN_ATTACK, ...skills],
      hp,
      ...traits,
    };
  });
}

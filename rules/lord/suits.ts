import type { MountSkillRow } from '#content/tables/lord/duelSkills';
import type { SuitRow } from '#content/tables/lord/suits';
import { type LordSheet, statsOfPercents, sumOfStats } from './sheet.ts';

/** The worn skin, the worn weapon's prime id and the ridden mount. */
export interface SuitPieces {
  skinId: number;
  weaponryId: number;
  horseId: number;
}

/** The suit that is worn and how many of its pieces: a whole one, or else the last of which two are worn. */
function wornSuit(
  rows: readonly SuitRow[],
  worn: SuitPieces,
): [suit: SuitRow | undefined, pieces: number] {
  const piecesOf = ({ baseA, baseB, baseC }: SuitRow) =>
    [baseA === worn.skinId, baseB === worn.weaponryId, baseC === worn.horseId].filter(Boolean).length;
  const suit = rows.find((row) => piecesOf(row) === 3) ?? rows.findLast((row) => piecesOf(row) === 2);
  return [suit, suit ? piecesOf(suit) : 0];
}

/** The rows of `zqskill` that the worn suit gives. */
export function suitSkillIds(rows: readonly SuitRow[], worn: SuitPieces): number[] {
  const [suit, pieces] = wornSuit(rows, worn);
  return suit ? [suit.skillA, suit.skillB].slice(0, pieces - 1) : [];
}

/** What the worn suit adds to the sheet. `skillOf` finds a row of `zqskill`. */
export function suitStats(
  rows: readonly SuitRow[],
  worn: SuitPieces,
  skillOf: (uid: number) => MountSkillRow | undefined,
  base: LordSheet,
): LordSheet {
  const skills = suitSkillIds(rows, worn).flatMap((uid) => skillOf(uid) ?? []);
  return sumOfStats(skills.map((skill) => statsOfPercents(base, skill, skill.aspd)));
}

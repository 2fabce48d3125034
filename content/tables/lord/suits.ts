/** Sets of a skin, a weapon and a mount. */
import { zqskill } from './duelSkills.ts';

/** A skin (`baseA`), a weapon (`baseB`) and a mount (`baseC`) that belong together. */
export interface SuitRow {
  id: number;
  baseA: number;
  baseB: number;
  baseC: number;
  /** Text and row of `zqskill` for two pieces (A) and for three (B). */
  describeA: string;
  describeB: string;
  skillA: number;
  skillB: number;
}

const entries: [id: number, skin: number, weapon: number, mount: number, ofTwo: number, ofThree: number][] = [
  [1, 502, 301101, 501101, 601101, 601901],
  [2, 503, 301201, 501601, 601201, 602001],
  [3, 504, 301301, 501701, 601301, 602101],
  [4, 508, 301401, 502201, 601401, 602201],
  [5, 506, 301501, 502001, 601501, 602301],
  [7, 507, 301701, 502101, 601601, 602401],
  [8, 505, 301801, 501901, 601701, 602501],
  [9, 509, 301901, 502301, 601801, 602601],
  [10, 601, 302001, 502401, 602901, 602701],
  [11, 602, 302101, 502501, 603001, 602801],
  [12, 603, 302201, 502601, 603101, 603201],
];

const textOf = (skill: number) => zqskill.find(({ uid }) => uid === skill)?.entry;

export const zgsuit = entries.map(([id, baseA, baseB, baseC, skillA, skillB]): SuitRow => ({
  id,
  baseA,
  baseB,
  baseC,
  describeA: `2件：${textOf(skillA)}`,
  describeB: `\n3件：${textOf(skillB)}`,
  skillA,
  skillB,
}));

import type { TokenRow } from '#content/tables/generals/tokens';
import { Refinement } from '#content/tables/generals/tokenSkills';
import type { Chance } from '#rules/chance';

/** How likely the skills of one group are, by their quality from 1. */
const qualityWeights = [6, 3, 1];

function rollSkill(chance: Chance, { skillGroup, appearOdds }: TokenRow): number {
  const group = chance.weighted(skillGroup, (id) => appearOdds[skillGroup.indexOf(id)]);
  const skills = Refinement.filter((skill) => skill.skillGroup === group);
  return chance.weighted(skills, ({ skillQuality }) => qualityWeights[skillQuality - 1]).skillId;
}

/** Rolls as many skills as the kind of token carries. The `kept` ones stay in their places. */
export const rollSkills = (chance: Chance, kind: TokenRow, kept: readonly (number | undefined)[]): number[] =>
  Array.from({ length: kind.skillMax }, (_, place) => kept[place] ?? rollSkill(chance, kind));

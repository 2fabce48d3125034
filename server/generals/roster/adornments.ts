/** The star souls and the token that a general wears, as far as his record and his power need them. */
import { starSoulOf } from '#content/tables/generals/starSouls';
import { tokenKindOf } from '#content/tables/generals/tokens';
import { Refinement } from '#content/tables/generals/tokenSkills';
import type { TokenEntry } from '#protocol/messages/generals/tokens';
import { wornSouls } from '#rules/generals/starSouls';

export type Token = Omit<TokenEntry, 'generalId'>;

export interface Adorned {
  /** The star souls in his slots; missing until he wears his first one. */
  souls?: number[][];
  token?: Token;
}

const POWER_A_TOKEN_POINT = 400;
const POWER_A_SKILL_QUALITY = 2000;

function tokenPower({ cfgId, skillGroup }: Token): number {
  const { atk, aspd, range, penetrate, crit } = tokenKindOf(cfgId);
  const qualities = skillGroup.map((id) =>
    Refinement.find(({ skillId }) => skillId === id)?.skillQuality ?? 0
  );
  return POWER_A_TOKEN_POINT * (atk + aspd + range + penetrate + crit)
    + qualities.reduce((sum, quality) => sum + POWER_A_SKILL_QUALITY * quality, 0);
}

export const adornmentPower = ({ souls = [], token }: Adorned): number =>
  wornSouls(souls, starSoulOf).reduce((sum, { fight }) => sum + fight, token ? tokenPower(token) : 0);

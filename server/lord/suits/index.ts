/**
 * What a skin, a weapon and a mount that belong together add to the sheet. The feature stands after those three, since
 * it reads what they have put on the lord.
 */
import { zqskill } from '#content/tables/lord/duelSkills';
import { zgsuit } from '#content/tables/lord/suits';
import { bonusPower, type LordBonus } from '#rules/lord/sheet';
import { type SuitPieces, suitStats } from '#rules/lord/suits';
import type { Feature } from '../../core/index.ts';
import type { Lord } from '../../shared/index.ts';
import { baseAt } from '../gear.ts';

const bonusOf = (worn: SuitPieces, level: number): LordBonus => ({
  stats: suitStats(zgsuit, worn, (uid) => zqskill.find((row) => row.uid === uid), baseAt(level)),
});

const addSuit = (lord: Lord) => lord.bonuses.push(bonusOf(lord.look, lord.level));

export const suits: Feature = {
  profile: { lord: { ofAccount: addSuit, ofComputer: addSuit } },
  lordPower: ({ lord: { level, skinID, relicId, equipHorse } }) =>
    bonusPower(baseAt(level), bonusOf({ skinId: skinID, weaponryId: relicId, horseId: equipHorse }, level)),
};

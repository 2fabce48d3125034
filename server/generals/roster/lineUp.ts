/*
 * Fills the line-up shown in a profile, strongest or best liked first. A real account lists its
 * seated generals by power, while a computer player's team is worked out from its stage and power.
 */
import { defaultSkinOf } from '#rules/items';
import type { LineUpEntry, ProfileSource } from '../../shared/index.ts';
import { diligentTeam, fitAt } from './diligent.ts';
import { ownedGeneral, powerOf } from './roster.ts';
import { tables } from './tables.ts';

/** A computer player seats its favourites among so many of the best generals that are usual at its stage. */
const CANDIDATES = 16;

export const lineUp: ProfileSource<LineUpEntry[]> = {
  ofAccount(entries, account) {
    const seated = account.generals.seats.map(({ id }) => ownedGeneral(account, id));
    for (
      const { wjId, level, jjLevel, curSkinId } of seated.sort((one, other) => powerOf(other) - powerOf(one))
    ) {
      entries.push({ wjId, level, jjLevel, curSkinId });
    }
  },

  ofComputer(entries, computer) {
    const { ids: { length: seats }, level, rank } = diligentTeam(computer.stage + 1, computer.power);
    // Sorting asks for the same id repeatedly, so its draw must come out the same each time.
    const liking = (id: number) =>
      (tables.general(id)?.quality ?? 0) + 2 * computer.chance('general', id).next();
    const candidates = fitAt(computer.stage + 1).slice(0, CANDIDATES).map(({ id }) => id);
    for (const wjId of candidates.sort((one, other) => liking(other) - liking(one)).slice(0, seats)) {
      // `diligentTeam` gives the shown level; entries hold the stored one, which is one lower.
      entries.push({ wjId, level: level - 1, jjLevel: rank, curSkinId: defaultSkinOf(wjId) });
    }
  },
};

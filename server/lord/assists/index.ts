/** The generals who assist the lord. Requests count the slots from 1. */
import { generalNpc } from '#content/tables/generals/cast';
import { assistboost, assistRestrict } from '#content/tables/lord/assists';
import { assistSlot, assistStats } from '#rules/lord/assists';
import { unlocks } from '#rules/unlocks';
import { type Account, type Feature, refuse } from '../../core/index.ts';
import { ownedGeneral, rowOf } from '../../generals/roster/roster.ts';
import { lordGear, usualRows } from '../gear.ts';
import { usualLevel } from '../profile/prepare.ts';

const openSlots = (stage: number, level: number) =>
  stage < unlocks.assists.gkNum ? 0 : assistRestrict.filter(({ chains }) => chains <= level).length;

function openDueSlots({ gkNum, lord }: Account): void {
  const first = lord.generalCheer.indexOf(assistSlot.locked);
  const open = openSlots(gkNum, lord.level);
  if (first >= 0 && first < open) lord.generalCheer.fill(assistSlot.empty, first, open);
}

function slotOf({ lord }: Account, id: number): number {
  if (!(lord.generalCheer[id - 1] > assistSlot.locked)) refuse('助阵位尚未解锁');
  return id - 1;
}

export const assists: Feature = {
  ...lordGear<{ id: number; jjLevel: number }[]>({
    name: 'assists',
    ofAccount: ({ lord, generals }) =>
      lord.generalCheer.map((id) => ({ id, jjLevel: generals.owned[id]?.jjLevel ?? 0 })),
    usual: (stage, taste) =>
      taste.shuffle(usualRows(generalNpc, { 5: 0, 6: 800, 7: 3000 }, stage))
        .slice(0, openSlots(stage, usualLevel(stage)))
        .map(({ id }) => ({ id, jjLevel: Math.min(70, Math.floor(stage / 125)) })),
    bonus: (slots) => ({
      stats: assistStats(
        assistboost,
        slots.filter(({ id }) => id > 0).map(({ id, jjLevel }) => ({ ...rowOf(id), jjLevel })),
      ),
    }),
    show: (lord, slots) => lord.assists = slots.map(({ id }) => id),
  }),

  // A prepared account has all slots filled but the one that opened last, which the player may fill himself.
  prepare({ account }) {
    openDueSlots(account);
    const { generalCheer } = account.lord;
    const open = generalCheer.filter((slot) => slot === assistSlot.empty).length;
    const best = Object.keys(account.generals.owned).map(Number).sort((a, b) =>
      rowOf(b).quality - rowOf(a).quality
    );
    best.slice(0, Math.max(0, open - 1)).forEach((id, slot) => generalCheer[slot] = id);
  },

  settle: ({ account }) => openDueSlots(account),

  handlers: {
    GeneralCheer({ account }, { id, generalId }) {
      const { generalCheer } = account.lord;
      const slot = slotOf(account, id);
      ownedGeneral(account, generalId);
      if (generalCheer.includes(generalId)) refuse('该武将已在助阵');
      generalCheer[slot] = generalId;
      return { generalCheer };
    },

    DownGeneralCheer({ account }, { id, generalId }) {
      const { generalCheer } = account.lord;
      const slot = slotOf(account, id);
      if (generalId <= 0 || generalCheer[slot] !== generalId) refuse('该武将不在此助阵位');
      generalCheer[slot] = assistSlot.empty;
      return { generalCheer };
    },
  },
};

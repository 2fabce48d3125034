/** Star souls: the bag, a general's 27 slots, and decomposition. */
import { starSoulOf, xhunlock } from '#content/tables/generals/starSouls';
import type { StarSoulData } from '#protocol/messages/common';
import { emptySlots } from '#rules/generals/roster';
import { slotKey, soulEntry } from '#rules/generals/starSouls';
import { isStarSoul } from '#rules/items';
import { unlocks } from '#rules/unlocks';
import { type Account, checkUnlocked, type Feature, itemType, refuse } from '../../core/index.ts';
import { type OwnedGeneral, ownedGeneral } from '../roster/roster.ts';
import { entriesOf, putIn, takeOffAll, takeOut } from './bag.ts';

/** What the prepared accounts hold: some of each colour and level, and fragments for the shop. */
const preparedItems = [
  ...[20001, 20006, 20026, 30006, 30016, 40006, 40016].map((first) => [first, 3]),
  ...[20002, 20013, 20024, 20005, 30012, 30038, 30004, 40022, 40043].map((id) => [id, 1]),
  [itemType.starSoulCoin, 3000],
];

/**
 * `xhType` and `xhIndex` count from 1; `fillSlot` subtracts 1 from both to index the nested
 * `souls` array.
 */
interface SlotRequest {
  generalId: number;
  xhType: number;
  xhIndex: number;
}

const wornReply = (general: OwnedGeneral, changeStarSoulData: StarSoulData[]) => ({
  changeStarSoulData,
  starSoulData: general.souls ?? emptySlots(),
});

/** Puts a star soul into a slot, or nothing for the id 0. What was there goes back to the bag. */
function fillSlot(account: Account, { generalId, xhType, xhIndex }: SlotRequest, id: number) {
  checkUnlocked(account, 'zhanxing');
  const general = ownedGeneral(account, generalId);
  const row = xhType - 1;
  const column = xhIndex - 1;
  // Also guards the indexing below: a type or index without a row in the table is refused before
  // `souls[row][column]` is read.
  const slot = xhunlock.find(({ id: key, typs }) => typs === xhType && key === slotKey(row, column))
    ?? refuse('槽位不存在');
  const souls = general.souls ??= emptySlots();
  const former = souls[row][column];
  if (id) {
    // The stored level is one below the shown one, so a stored 99 opens a slot of level 100.
    if (general.level + 1 < slot.lv) refuse(`武将${slot.lv}级解锁该槽位`);
    if (starSoulOf(id)?.types !== slot.typs) refuse('该星魂不能装备在此槽位');
    // Taken out before the former soul goes back, so putting on the same kind again needs another
    // copy in the bag. A refusal here comes before the slot changes.
    takeOut(account, id);
  } else if (!former) refuse('该槽位没有星魂');
  if (former) putIn(account, former);
  souls[row][column] = id;
  // Read after both moves, so the counts are final. `entriesOf` drops the 0 of an empty slot and
  // lists an id once even if old and new are the same.
  return wornReply(general, entriesOf(account, [id, former]));
}

export const starSouls: Feature = {
  start: () => ({ starSouls: {} }),
  login: ({ account }) => ({ starSoulData: entriesOf(account, Object.keys(account.starSouls).map(Number)) }),

  prepare(context, stage) {
    if (stage >= unlocks.zhanxing.gkNum) context.grant(preparedItems);
  },

  itemKinds: [{
    matches: (type) => isStarSoul(type) && starSoulOf(type) !== undefined,
    grant({ account }, type, count, award) {
      putIn(account, type, count);
      (award.starSoulData ??= []).push(soulEntry(type, count));
    },
  }],

  handlers: {
    // An id of 0 means taking off in `fillSlot`, so it is refused here.
    WearStarSoul: ({ account }, asked) => fillSlot(account, asked, asked.xhId || refuse('星魂不足')),
    TakeOffStarSoul: ({ account }, asked) => fillSlot(account, asked, 0),

    TakeOffAllStarSouls({ account }, { generalId }) {
      const general = ownedGeneral(account, generalId);
      // The argument `takeOffAll` runs before the body of `wornReply` reads `general.souls`, so
      // the reply shows empty slots.
      return wornReply(general, takeOffAll(account, general));
    },

    ResolveStarSouls(context, { starSoulList }) {
      const { account } = context;
      checkUnlocked(account, 'zhanxing');
      if (!starSoulList.length || starSoulList.some(({ num }) => num < 1)) refuse('请选择要分解的星魂');
      let starSoulCoin = 0;
      for (const { id, num } of starSoulList) {
        // An id listed twice is checked against what the first entry left in the bag.
        takeOut(account, id, num);
        starSoulCoin += num * (starSoulOf(id)?.decompose ?? 0);
      }
      context.grant([[itemType.starSoulCoin, starSoulCoin]]);
      // Counts are read after the loop, so each id appears once with its final number, and a soul
      // that is used up is reported with 0.
      return { starSoulCoin, changeStarSoulData: entriesOf(account, starSoulList.map(({ id }) => id)) };
    },
  },
};

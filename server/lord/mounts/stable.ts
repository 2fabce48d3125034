/** The mounts that an account owns. */
import { mount, type MountRow } from '#content/tables/lord/mounts';
import type { HorseData } from '#protocol/messages/common';
import { isMount } from '#rules/items';
import { type Account, type ItemKind, refuse } from '../../core/index.ts';

export const mountRowOf = (id: number): MountRow =>
  mount.find((row) => row.id === id) ?? refuse('坐骑不存在');

export const entryOf = ({ lord }: Readonly<Account>, id: number): HorseData | undefined =>
  lord.horses.find(({ sID }) => sID === id);

/** Mounts as items. The client keeps no shards from the entry of a new mount, so they follow in one of their own. */
export const mountKind: ItemKind = {
  matches: isMount,
  grant({ account }, sID, count, award) {
    const listed = award.horseData ??= [];
    const owned = entryOf(account, sID);
    const shards = owned ? count : count - 1;
    if (owned) owned.sNum += shards;
    else {
      account.lord.horses.push({ sID, sLv: 1, sNum: shards });
      listed.push({ sID, sLv: 1, sNum: 1 });
    }
    if (shards > 0) listed.push({ sID, sLv: 1, sNum: shards });
  },
};

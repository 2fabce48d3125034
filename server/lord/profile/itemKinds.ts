import { isMount } from '#rules/items';
import { type ItemKind, itemType, listCounter } from '../../core/index.ts';
import { gainExperience } from './levels.ts';

const experience: ItemKind = {
  matches: (type) => type === itemType.expNum,
  grant(context, type, count, award) {
    listCounter(award, type, count);
    gainExperience(context, count);
  },
};

/** Of the entry that brings a new mount the client keeps no shards, so they follow in an entry of their own. */
const mounts: ItemKind = {
  matches: isMount,
  grant({ account: { lord } }, sID, count, award) {
    const listed = award.horseData ??= [];
    const owned = lord.horses.find((horse) => horse.sID === sID);
    const shards = owned ? count : count - 1;
    if (owned) owned.sNum += shards;
    else {
      lord.horses.push({ sID, sLv: 1, sNum: shards });
      listed.push({ sID, sLv: 1, sNum: 1 });
    }
    if (shards > 0) listed.push({ sID, sLv: 1, sNum: shards });
  },
};

export const itemKinds = [experience, mounts];

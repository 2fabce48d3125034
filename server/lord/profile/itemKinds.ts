import { isLordSkin, isLordSkinAward, isMount, isWeapon, lordSkinOfAward, primeWeaponId } from '#rules/items';
import { type ItemKind, itemType, listCounter } from '../../core/index.ts';
import { gainExperience } from './levels.ts';

const experience: ItemKind = {
  matches: (type) => type === itemType.expNum,
  grant(context, type, count, award) {
    listCounter(award, type, count);
    gainExperience(context, count);
  },
};

/** The client keeps every copy of a skin as a spare one, the first too. */
const skins: ItemKind = {
  matches: (type) => isLordSkin(type) || isLordSkinAward(type),
  grant({ account: { lord } }, type, count, award) {
    const entry = { gID: isLordSkin(type) ? type : lordSkinOfAward(type), glv: 1, gNum: count };
    const owned = lord.knapsack.find(({ gID }) => gID === entry.gID);
    if (owned) owned.gNum += count;
    else lord.knapsack.push({ ...entry });
    (award.knapsack ??= []).push(entry);
  },
};

/** The first copy is the weapon itself, the others are pieces. */
const weapons: ItemKind = {
  matches: isWeapon,
  grant({ account: { lord } }, type, count, award) {
    const entry = { WeaponryId: primeWeaponId(type), Level: 1, JjLevel: 1, ChipNum: count };
    const owned = lord.weaponry.find(({ WeaponryId }) => WeaponryId === entry.WeaponryId);
    if (owned) owned.ChipNum += count;
    else lord.weaponry.push({ ...entry, ChipNum: count - 1 });
    (award.weaponry ??= []).push(entry);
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

export const itemKinds = [experience, skins, weapons, mounts];

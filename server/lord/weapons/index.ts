/** The divine weapons: raised with iron, ranked up with their own shards. They are kept under their prime ids. */
import { heroEquip, weaponLevels, weaponry, zgEquipList } from '#content/tables/lord/weapons';
import type { Weaponry } from '#protocol/messages/common';
import { isWeapon, primeWeaponId } from '#rules/items';
import {
  FIRST_WEAPON,
  LEVELS_A_RANK,
  levelTableOf,
  WEAPON_RANKS,
  weaponRefund,
  weaponStats,
} from '#rules/lord/weapons';
import { unlocks } from '#rules/unlocks';
import {
  type Account,
  checkUnlocked,
  type Feature,
  type ItemKind,
  itemType,
  refuse,
} from '../../core/index.ts';
import { lordGear, usualRows } from '../gear.ts';

const ranksOf = ({ WeaponryId }: Weaponry) => heroEquip.filter(({ id }) => primeWeaponId(id) === WeaponryId);
const rankOf = (weapon: Weaponry) => ranksOf(weapon)[weapon.JjLevel - 1];
const stepsOf = (weapon: Weaponry) => weaponLevels[levelTableOf(rankOf(weapon).quality)];
const shardWorth = new Map(weaponry.map(({ id, dhnum }) => [id, dhnum]));

const entryOf = ({ lord }: Readonly<Account>, id: number) =>
  lord.weaponry.find(({ WeaponryId }) => WeaponryId === id);
const owned = (account: Account, id: number) => entryOf(account, id) ?? refuse('尚未拥有该神兵');

/** Divine weapons as items. The first copy is the weapon itself, the others are shards. */
const weaponKind: ItemKind = {
  matches: isWeapon,
  grant({ account }, type, count, award) {
    const entry = { WeaponryId: primeWeaponId(type), Level: 1, JjLevel: 1, ChipNum: count };
    const held = entryOf(account, entry.WeaponryId);
    if (held) held.ChipNum += count;
    else account.lord.weaponry.push({ ...entry, ChipNum: count - 1 });
    (award.weaponry ??= []).push(entry);
  },
};

const opening = unlocks.weapons.gkNum;
const usualWeapons = (stage: number) =>
  usualRows(zgEquipList, { 3: opening, 4: 450, 5: 800, 6: 1500, 7: 3500 }, stage);

function usualGrowth(stage: number) {
  const Level = Math.min(LEVELS_A_RANK * WEAPON_RANKS, 1 + Math.floor((stage - opening) / 30));
  return { Level, JjLevel: Math.ceil(Level / LEVELS_A_RANK) };
}

export const weapons: Feature = {
  itemKinds: [weaponKind],

  ...lordGear<Weaponry | undefined>({
    name: 'weapon',
    ofAccount: (account) => entryOf(account, account.lord.relicId),
    usual: (stage, taste) =>
      stage < opening
        ? undefined
        : { WeaponryId: taste.pick(usualWeapons(stage)).id, ChipNum: 0, ...usualGrowth(stage) },
    bonus: (weapon) => weapon && { stats: weaponStats(rankOf(weapon), weapon.Level) },
    show(lord, weapon) {
      lord.look.weaponryId = weapon?.WeaponryId ?? 0;
      lord.weaponRank = weapon?.JjLevel;
    },
  }),

  prepare(context, stage) {
    if (stage < opening) return;
    const [{ id }] = usualWeapons(stage);
    const beyond = stage - opening;
    context.grant([[FIRST_WEAPON, 1 + Math.floor(beyond / 100)], [id, 1], [itemType.relicCoin, 3 * beyond]]);
    Object.assign(owned(context.account, id), usualGrowth(stage));
    context.account.lord.relicId = id;
  },

  handlers: {
    PutOnWeaponry({ account }, { id, isPutOn }) {
      checkUnlocked(account, 'weapons');
      owned(account, id);
      account.lord.relicId = isPutOn ? id : 0;
      return { id, isPutOn };
    },

    /**
     * Raises a weapon by one level. Where that costs no iron, it takes shards and is the first level of the next rank.
     */
    UpWeaponry(context, { id }) {
      checkUnlocked(context.account, 'weapons');
      const weapon = owned(context.account, id);
      const { levelcost, lock } = stepsOf(weapon)[weapon.Level - 1];
      const relicCoin = levelcost[1];
      const shards = relicCoin ? 0 : rankOf(weapon).classcost[1] ?? refuse('神兵已满级');
      if (context.account.lord.level < lock) refuse(`主公等级需要达到${lock}级`);
      if (weapon.ChipNum < shards) refuse('神兵碎片不足');
      context.spend([levelcost]);
      weapon.Level++;
      weapon.ChipNum -= shards;
      if (shards > 0) weapon.JjLevel++;
      return { weaponry: weapon, relicCoin, adamaCoin: shards };
    },

    ResetWeaponry(context, { id }) {
      const weapon = owned(context.account, id);
      if (weapon.Level <= 1 && weapon.JjLevel <= 1) refuse('已达到最低养成，无法重置');
      const earlierRanks = ranksOf(weapon).slice(0, weapon.JjLevel - 1);
      const { iron, shards } = weaponRefund(stepsOf(weapon), earlierRanks, weapon.Level);
      context.grant([[itemType.relicCoin, iron]]);
      Object.assign(weapon, { Level: 1, JjLevel: 1, ChipNum: weapon.ChipNum + shards });
      return { weaponry: weapon, relicCoin: iron, adamaCoin: shards };
    },

    ResolveWeaponry(context, { weaponry: picked }) {
      if (picked.length === 0) refuse('请先选择神兵碎片');
      let adamaCoin = 0;
      const changed = picked.map(({ key, value }) => {
        const weapon = owned(context.account, key);
        if (value < 1 || value > weapon.ChipNum) refuse('神兵碎片不足');
        weapon.ChipNum -= value;
        adamaCoin += value * (shardWorth.get(rankOf(weapon).id) ?? 0);
        return weapon;
      });
      context.grant([[itemType.adamaCoin, adamaCoin]]);
      return { weaponry: changed, adamaCoin };
    },
  },
};

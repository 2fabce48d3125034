/** The divine weapons lie in the store: `pinfo.weaponry`, each under the id of its present rank. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_skinAtlas } from '#core/resPath';
import { getGod, getGodRelic, ownedWeapon } from '#core/store/weapons';
import { vv } from '#core/vv';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import type { Weaponry } from '#protocol/messages/common';
import { primeWeaponId } from '#rules/items';
import { levelTableOf } from '#rules/lord/weapons';
import { announceGear } from '#shared/lord/gear';

/** Whether the tables have a weapon: a newer server may give others. */
export const isKnown = ({ WeaponryId }: Weaponry): boolean => WeaponryId in G.gc.heroEquip;

/** The worn weapon, if it is known. */
export function wornWeapon(): Weaponry | undefined {
  const worn = ownedWeapon(g_DataMgr.zhugData.relicId);
  return worn && isKnown(worn) ? worn : undefined;
}

export const isWorn = (weaponId: number): boolean => g_DataMgr.zhugData.relicId === primeWeaponId(weaponId);

export const pictureOf = (weaponId: number): string =>
  `${g_skinAtlas.wjequip}/godEquip_${G.gc.heroEquip[weaponId].base}`;

export const stepsOf = ({ WeaponryId }: Weaponry) =>
  vv.gameMgr[levelTableOf(G.gc.heroEquip[WeaponryId].quality)];

/** The iron for the next level is 0 where the weapon must rank up instead. */
export function nextStepOf(weapon: Weaponry) {
  const { levelcost: [, iron], lock } = stepsOf(weapon)[weapon.Level - 1];
  return { iron, lock };
}

export function canRaiseWorn(): boolean {
  const weapon = wornWeapon();
  const step = weapon && nextStepOf(weapon);
  return step !== undefined && step.iron > 0 && g_DataMgr.pinfo.relicCoin >= step.iron
    && g_DataMgr.zhugData.level >= step.lock;
}

/** Takes over what a reply says about a weapon, which it names by its prime id. */
function takeWeapon(told: Weaponry): void {
  const held = ownedWeapon(told.WeaponryId);
  if (held) Object.assign(held, ...getGod([{ ...told }]));
  announceGear();
}

G_onMessage.on('PutOnWeaponry', ({ id, isPutOn }) => {
  g_DataMgr.zhugData.relicId = isPutOn ? getGodRelic(g_DataMgr.pinfo.weaponry, id) ?? 0 : 0;
  announceGear({ looks: true });
});

// In these two replies `adamaCoin` is no currency: it counts the weapon's own shards, which come with its entry.
book('UpWeaponry', ({ relicCoin }) => ({ cost: { relicCoin } }));
book('ResetWeaponry', ({ relicCoin }) => ({ gain: { relicCoin } }));
G_onMessage.on('UpWeaponry', ({ weaponry, relicCoin, adamaCoin }) => {
  if (relicCoin > 0 || adamaCoin > 0) takeWeapon(weaponry);
});
G_onMessage.on('ResetWeaponry', ({ weaponry }) => takeWeapon(weaponry));

book('ResolveWeaponry', ({ adamaCoin }) => ({ gain: { adamaCoin } }));
G_onMessage.on('ResolveWeaponry', ({ weaponry }) => {
  g_DataMgr.setPinfoSbBy(weaponry);
  announceGear();
});

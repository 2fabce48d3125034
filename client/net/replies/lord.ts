/*
 * Writes the server's answers about the lord's skins, weapons and cheering generals into the
 * player's data. Skins and weapons bring the price paid, which is subtracted from the balance
 * held. Scene events go out after the data has been written, so their listeners can read the new
 * state.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { G_gameEvent } from '#core/G_gameEvent';
import { getGodRelic } from '#core/GameConst';
import type { ReplyOf } from '#protocol/calls';
import type { Weaponry } from '#protocol/messages/common';
import { primeWeaponId } from '#rules/items';
import { G_onMessage } from '../G_onMessage.ts';

declare module '#core/events' {
  interface SceneEvents {
    /** A lord skin was put on, or taken off. */
    PutOnSkincd: ReplyOf<'PutOnSkin'>;
    PutOnSkinxx: ReplyOf<'PutOnSkin'>;
    UpWeaponry: ReplyOf<'UpWeaponry'>;
    ResetWeaponry: ReplyOf<'ResetWeaponry'>;
  }
}

for (const name of ['GeneralCheer', 'DownGeneralCheer'] as const) {
  G_onMessage.on(name, ({ generalCheer }) => g_DataMgr.zhugData.generalCheer = generalCheer);
}

G_onMessage.on(
  'PutOnSkin',
  (reply) => G_gameEvent.emit(reply.isPutOn ? 'PutOnSkincd' : 'PutOnSkinxx', reply),
);

G_onMessage.on('ExchangeSkin', ({ skinCoin, award }) => {
  const { pinfo, zhugData } = g_DataMgr;
  pinfo.skinCoin -= skinCoin;
  pinfo.knapsack.push(...award.knapsack?.slice(0, 1) ?? []);
  // Runs after the push, so that the new skin gets its entry as well.
  for (const { gID, glv } of pinfo.knapsack) zhugData.skinHasMap[gID] = glv;
});

G_onMessage.on('UpSkin', ({ skinCoin, knapsack: skin }) => {
  const { pinfo } = g_DataMgr;
  pinfo.knapsack = pinfo.knapsack.map((held) => held.gID === skin.gID ? skin : held);
  pinfo.skinCoin -= skinCoin;
});

G_onMessage.on('PutOnWeaponry', ({ id, isPutOn }) => {
  // 0 means that no weapon is worn, whether it was taken off or `getGodRelic` found none.
  g_DataMgr.zhugData.relicId = isPutOn ? getGodRelic(g_DataMgr.pinfo.weaponry, id) ?? 0 : 0;
});

/** Tells whether the player has that weapon. */
function replaceWeapon(weapon: Weaponry): boolean {
  const { weaponry } = g_DataMgr.pinfo;
  // The id held moves with the rank, so prime ids are compared: 301103 and 301101 are the same
  // weapon.
  const at = weaponry.findIndex(({ WeaponryId }) =>
    primeWeaponId(WeaponryId) === primeWeaponId(weapon.WeaponryId)
  );
  if (at >= 0) weaponry[at] = weapon;
  return at >= 0;
}

G_onMessage.on('UpWeaponry', (reply) => {
  const { weaponry, relicCoin, adamaCoin } = reply, { pinfo } = g_DataMgr;
  // A reply that charges neither coin is dropped whole, with no change to the weapon and no event.
  if (relicCoin <= 0 && adamaCoin <= 0) return;
  pinfo.relicCoin -= relicCoin;
  pinfo.adamaCoin -= adamaCoin;
  // The reply names the first rank, the store keeps the id of the current one: rank 1 adds 0, rank
  // 3 adds 2. The reply itself is changed, so listeners to the event get the new id too.
  weaponry.WeaponryId += weaponry.JjLevel - 1;
  if (replaceWeapon(weaponry)) G_gameEvent.emit('UpWeaponry', reply);
});

G_onMessage.on('ResetWeaponry', (reply) => {
  if (replaceWeapon(reply.weaponry)) G_gameEvent.emit('ResetWeaponry', reply);
});

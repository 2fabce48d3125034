/** Not built yet: only the replies of the divine weapons are stored. */
import { G_gameEvent } from '#core/G_gameEvent';
import { getGodRelic } from '#core/GameConst';
import { g_DataMgr } from '#core/g_DataMgr';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import type { ReplyOf } from '#protocol/calls';
import type { Weaponry } from '#protocol/messages/common';
import { primeWeaponId } from '#rules/items';

declare module '#core/events' {
  interface SceneEvents {
    UpWeaponry: ReplyOf<'UpWeaponry'>;
    ResetWeaponry: ReplyOf<'ResetWeaponry'>;
  }
}

// In these two replies `adamaCoin` is no currency: it counts the weapon's own shards, which come with its entry.
book('UpWeaponry', ({ relicCoin }) => ({ cost: { relicCoin } }));
book('ResetWeaponry', ({ relicCoin }) => ({ gain: { relicCoin } }));

G_onMessage.on('PutOnWeaponry', ({ id, isPutOn }) => {
  g_DataMgr.zhugData.relicId = isPutOn ? getGodRelic(g_DataMgr.pinfo.weaponry, id) ?? 0 : 0;
});

/** Tells whether the player has that weapon. */
function replaceWeapon(weapon: Weaponry): boolean {
  const { weaponry } = g_DataMgr.pinfo;
  const at = weaponry.findIndex(({ WeaponryId }) =>
    primeWeaponId(WeaponryId) === primeWeaponId(weapon.WeaponryId)
  );
  if (at >= 0) weaponry[at] = weapon;
  return at >= 0;
}

G_onMessage.on('UpWeaponry', (reply) => {
  const { weaponry, relicCoin, adamaCoin } = reply;
  if (relicCoin <= 0 && adamaCoin <= 0) return;
  weaponry.WeaponryId += weaponry.JjLevel - 1;
  if (replaceWeapon(weaponry)) G_gameEvent.emit('UpWeaponry', reply);
});

G_onMessage.on('ResetWeaponry', (reply) => {
  if (replaceWeapon(reply.weaponry)) G_gameEvent.emit('ResetWeaponry', reply);
});

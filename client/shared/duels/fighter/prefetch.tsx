/*
 * Works out from a combat log which skins, effects and pictures its replay will need, and asks for
 * them ahead of time. Effect paths gather in one set, so a path that several lords or states share
 * is fetched once.
 */
import { pairsOf } from '#core/awards/format';
import { prefetchSkins } from '#core/display/figures';
import { G } from '#core/G';
import { assets, fetchPictures } from '#engine';
import { Awards, setAwards } from '#kit';
import type { ReplyZgCombat } from '#protocol/messages/combatLog';
import { markLooks } from '../../effects/marks.ts';
import { hitLooks, LORD, SHOT, STADIUM, stateLooks, thornsLook, weaponIcon } from './looks.ts';

/** Fetches the pixels of all that a fight will show: a blow is over sooner than they would arrive. */
export function prefetchFight(
  { zgUserData, history, award }: ReplyZgCombat,
  prize: ReplyZgCombat['award'] = award,
): void {
  const paths = new Set([
    SHOT,
    thornsLook.path,
    markLooks.heal.path,
    'skeleton_data/vs',
    'skeleton_data/ani',
  ]);
  for (const { skinId, horseId, weaponryId } of zgUserData) {
    const weapon = G.gc.heroEquip[weaponryId];
    const skins = [G.gc.skinList[skinId]?.skin, G.gc.mount[horseId]?.skinID, weapon?.skin];
    assets.load('puppet', 'resources', LORD, (lord) => {
      for (const skin of skins) if (skin) assets.prefetchPuppet(lord, skin);
    });
    const icon = weapon && assets.frame(weaponIcon(weapon.base));
    if (icon) assets.prefetch([icon]);
    for (const clip of ['attack', 'skill']) {
      // The key is built as `heroPk` names its clips: action 5 gives "attack5" and "skill5".
      // Without a weapon the key matches nothing, and no path is added.
      const look = hitLooks[clip + weapon?.action[0]];
      if (look) paths.add(look.path);
    }
  }
  const effects = history.flatMap(({ attack }) => attack.actionList.flatMap(({ actionList }) => actionList));
  for (const { touchId } of effects)
    for (const mark of stateLooks[touchId]?.marks ?? []) paths.add(markLooks[mark].path);
  for (const path of paths) prefetchSkins(path);
  assets.load('picture', 'resources', STADIUM, (place) => assets.prefetch([place]));
  // This piece is never put on a screen; it is filled with the prizes only so that `fetchPictures`
  // can find their pictures in it, which is why `setAwards` must come first.
  const prizes = <Awards />;
  setAwards(prizes, pairsOf(prize));
  fetchPictures(prizes);
}

/** Fetches a reveal's pictures and sounds early. Others come when they are first needed, which would be too late. */
import { prefetchSkins } from '#core/display/figures';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_audios, g_skinAtlas } from '#core/resPath';
import { vv } from '#core/vv';
import { assets } from '#engine';
import { rolePath } from '#rules/roles';

/**
 * The values go straight to `prefetchSkins`, so a skeleton added here is fetched early as well.
 */
export const lightPaths = {
  turning: 'skeleton_data/fankaEffect',
  glow: 'skeleton_data/pzEffect',
  halo: 'skeleton_data/guang',
};

export function prefetchLights(): void {
  Object.values(lightPaths).forEach(prefetchSkins);
  const { chouka, drumroll, daojishi, fanka, levelup, mythicCard, gxhd } = g_audios;
  for (const sound of [chouka, drumroll, daojishi, fanka, levelup, mythicCard, gxhd])
    vv.audioMgr.loadAudios(sound);
}

export function prefetchCards(generals: readonly number[]): void {
  const paths = ['image/recruit/cardBack', `${g_skinAtlas.pzk}/tj3`];
  paths.push(...generals.map((id) => `${g_skinAtlas.head}/head_${id}`));
  // A path without a frame adds nothing, since `flatMap` drops the empty array.
  assets.prefetch(paths.flatMap((path) => assets.frame(path) ?? []));
  // A general without a record passes the filter too, as `undefined` counts as not yet owned.
  // Those with a `getType` need just the head picture fetched above. An id given twice is asked
  // for twice.
  for (const id of generals.filter((general) => !g_DataMgr.generalRecord(general)?.getType)) {
    assets.load('puppet', 'roleBundle', rolePath(id), (figure) => assets.prefetchPuppet(figure, 't1'));
  }
}

import { g_effects, g_heroEffectRes, g_skinAtlas } from '#core/resPath';
import { assets } from '#engine';

/**
 * Fetches the pictures of shots, hits, skills and marks. Most of them are over sooner than a texture arrives,
 * so whoever starts a fight asks for them ahead. They share a handful of pages.
 */
export function prefetchEffects(): void {
  for (const { spinePath } of [...g_effects, ...g_heroEffectRes])
    assets.load('puppet', 'resources', spinePath, (puppet) => assets.prefetchPuppet(puppet));
  for (const atlas of [g_skinAtlas.zdIcon, g_skinAtlas.pkBuff])
    assets.load('atlas', 'preBundle', atlas, (frames) => assets.prefetch(Object.values(frames)));
}

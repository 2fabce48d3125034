/*
 * Bundles the generals, their stat rows, the level costs and the skins into one object.
 */
import { generalNpc } from './cast.ts';
import { levelLimit, sxList } from './growth.ts';
import { generalSkin, SkinSuit } from './skins.ts';
import type { HeroDocument } from './types.ts';

export const hero: HeroDocument = { generalNpc, sxList, levelLimit, generalSkin, SkinSuit };

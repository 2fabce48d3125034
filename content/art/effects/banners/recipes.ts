/** Banners are large and seldom seen together, so each has textures of its own. */
import { puppet, type PuppetDrawing, type Recipe } from '#content/recipes';
import { single, skinned } from '../combine.ts';
import type { Effect } from '../effect.ts';
import { bossComes, waveComes } from './alarm.ts';
import { battleBanners } from './battle.ts';
import { growth } from './growth.ts';
import { prizes } from './prizes.ts';

/**
 * Skins are named by position, so the order of the list decides which number an effect answers to:
 * with `from` 1, four effects become t1 to t4.
 */
const numbered = (effects: Effect[], from: number) =>
  Object.fromEntries(effects.map((effect, i) => [`t${from + i}`, effect]));
const { won, lost, draw } = battleBanners;
/**
 * The spread comes first so that 1.4 replaces the density that skinned worked out, which at scale
 * 1 would be 1.1.
 */
const sharp = (drawing: PuppetDrawing) => ({ ...drawing, density: 1.4 });

export const banners: Record<string, () => PuppetDrawing> = {
  bossAni: () => skinned({ t1: bossComes(), t2: waveComes() }, 'animation', 0.9),
  jumpSkin: () => single(battleBanners.cityGates, 'open close', 1),
  // A skin that repeats won or lost hands skinned the same clips object again, so the repeats
  // share one joint prefix.
  ani: () =>
    sharp(
      skinned({ t1: won, t2: lost, t9: lost, t10: won, t11: lost, t12: won, t16: draw }, 'appear loop', 1),
    ),
  vs: () => single(battleBanners.versus, 'animation', 1),
  bossBoxani: () => single(prizes.boxRays, 'appear loop', 1.3),
  baoxiang: () => sharp(skinned({ t1: prizes.silverChest, t2: prizes.goldChest }, 'appear idle open', 1.2)),
  effect: () =>
    sharp(
      skinned(
        { t1: prizes.reward, t2: prizes.reward, t18: prizes.rightAnswer, t19: prizes.wrongAnswer },
        'appear loop',
        1,
      ),
    ),
  jjcg: () =>
    sharp(skinned(numbered([growth.level, growth.rank, growth.limit, growth.blessing], 1), 'animation', 1)),
  UI_UpdateSuccess: () =>
    sharp(
      skinned(
        { t1: growth.upgraded, t2: growth.enhanced, t5: growth.ranch, t7: growth.token, t8: growth.forged },
        'animation',
        1,
      ),
    ),
  // single would name the skin t1, so skinned is called directly to get t3.
  appear: () => skinned({ t3: growth.skillRaised }, 'animation', 0.8),
  jn_shengji: () => single(growth.towerFloor, 'animation', 1),
  kuojian: () => single(growth.towerRoof, 'a1 a2', 1),
};

/**
 * The keys above become part of the path, so renaming one moves its puppet.
 */
export const recipes: Recipe[] = Object.entries(banners).map(([name, make]) =>
  puppet('resources', `skeleton_data/${name}`, make)
);

/**
 * Every effect of the battle by the path that the game asks for, in troupes that share their textures. An
 * effect that reaches far is scaled to about the reach of the skill that shows it.
 */
import type { PuppetDrawing } from '#content/recipes';
import { growth } from './banners/growth.ts';
import { blows } from './blows.ts';
import { boons } from './boons.ts';
import { costumes, dyed, lowered, single, skinned, together } from './combine.ts';
import { duels } from './duels.ts';
import type { Effect } from './effect.ts';
import { elements } from './elements.ts';
import { feats } from './feats.ts';
import { fences } from './fences.ts';
import { foes } from './foes.ts';
import { hindrances } from './hindrances.ts';
import { hints } from './hints.ts';
import { lordBlessings } from './lordBlessings.ts';
import { lordStrikes } from './lordStrikes.ts';
import { signs } from './signs.ts';
import { spells } from './spells.ts';
import { steel } from './steel.ts';
import { sweeps } from './sweeps.ts';
import { wounds } from './wounds.ts';

/**
 * Puppets by name. The same type serves before and after inFolder, so the keys are bare names
 * inside its call and whole paths in what it returns.
 */
type Troupe = Record<string, PuppetDrawing>;

/**
 * Puts the folder before each name, so `bullet_001` becomes `textrue/bullet/bullet_001`; the
 * puppets themselves are passed on untouched. Folder names are keys that the game looks up, so
 * their spelling has to stay. The folder also keeps equal names apart: `skill_024` exists under
 * both bullet and behitEffect.
 */
const inFolder = (folder: string, troupe: Troupe): Troupe =>
  Object.fromEntries(Object.entries(troupe).map(([name, puppet]) => [`${folder}/${name}`, puppet]));

/** View units for one unit of a drawing: for a mark that fits a general, and for what hits all around. */
const onGeneral = 0.8;
/**
 * The scale also sets sharpness and line weight in skinned: 1 gives a density of 1.1 where 0.8
 * gives 1.35, while the rim is 6.5 for both.
 */
const allAround = 1;

/**
 * The effect itself is skin t1 and the colours follow as t2, t3 and so on, so their order matters.
 * dyed keeps the clips object, which lets all these skins use the same joints without a prefix.
 * With no scale given, skinned takes 0.62, where the density reaches its ceiling of 1.5 and the
 * rim becomes 8.4.
 */
const shot = (effect: Effect, ...colours: string[]) => skinned(costumes(effect, ...colours), 'animation');

/**
 * The troupes are functions, so their puppets are put together when one is called and not on
 * import. `bullet_015` holds two arrows, each plain and dyed: t1 and t2 are one, s1 and s2 the
 * other, and t1 comes first and so sets the pace for all four. In `bullet_065` the two acts are
 * joined before they are dyed, so the second skin has both in its colour.
 */
export const shots = (): Troupe =>
  inFolder('textrue/bullet', {
    bullet_001: shot(spells.whirlwind, '#7fd0a0'),
    bullet_002: shot(steel.bladeLight, '#4f9be8', '#ff9a3c'),
    bullet_003: shot(spells.talisman),
    bullet_004: shot(spells.petalHeart, '#7fa0f0'),
    bullet_005: shot(spells.purpleNote),
    bullet_006: shot(steel.swordOfLight, '#7fc45a', '#f0c24a'),
    bullet_007: shot(spells.gust, '#d9a86a'),
    bullet_008: shot(spells.iceLance, '#3fc4b8'),
    bullet_009: shot(spells.fireBird, '#a86ae0'),
    bullet_010: shot(spells.raven),
    bullet_011: single(spells.stoneSeal, 'a1'),
    bullet_012: shot(spells.waterDrop),
    bullet_013: shot(spells.pill),
    bullet_014: shot(steel.ribbonArrow, '#ff3a3a'),
    bullet_015: skinned(
      {
        ...costumes(steel.hawkArrow, '#3fc4b8'),
        s1: steel.wingedArrow,
        s2: dyed(steel.wingedArrow, '#3fc4b8'),
      },
      'animation',
    ),
    bullet_016: shot(spells.bubbleSpark, '#ff9a3c'),
    bullet_017: shot(spells.happyNote, '#f08a9c'),
    bullet_018: shot(steel.shortSpear, '#4f9a5a'),
    bullet_019: shot(spells.inkStroke),
    bullet_020: shot(spells.pinkDew),
    bullet_065: skinned(
      costumes(together({ a1: steel.squareShield, a3: steel.shieldRing }), '#e2402f'),
      'a1 a3',
      0.65,
    ),
  });

/**
 * A clip name that an effect lacks falls back to its `animation`, then to its `loop`. Effects made
 * with together may have neither: blows.ink knows only a1 to a4, so leaving out its list would
 * make skinned ask for `animation` and throw. `skill_024` is dyed before single gets it, which
 * makes the dyed look its t1; costumes would have kept the original there.
 */
export const hits = (): Troupe => ({
  ...inFolder('textrue/behitEffect', {
    eff_behit: single(blows.plain),
    behit_003: skinned(costumes(blows.redCrescent, '#4f9be8', '#ff9a3c')),
    behit_008: single(elements.explosion, 'animation', 0.5),
    behit_014: single(elements.ice),
    behit_017: single(elements.earthquake),
    behit_019: single(sweeps.anchor, 'animation', allAround),
    behit_020: skinned(
      costumes(together({ attack: blows.blueCross, skill: sweeps.swordCircle }), '#7fc45a', '#f0c24a'),
      'attack skill',
      0.7,
    ),
    behit_027: single(blows.struck),
    behit_029: single(elements.fire),
    behit_038: single(blows.chains),
    behit_048: single(blows.deepCut),
    behit_060: single(blows.ink, 'a1 a2 a3 a4'),
    behit_boss1: single(blows.claws),
    behit_m006: single(blows.fishSlap),
    skill_024: single(dyed(blows.claws, '#8fc4b8'), 'a1'),
    skill_029: single(elements.flamePillar),
    skill_033: single(sweeps.trident, 'a1', allAround),
    skill_044: single(sweeps.coldWave, 'animation', allAround),
    skill_051: single(sweeps.orangeRing, 'animation', allAround),
    skill_056: skinned(costumes(sweeps.starRing, '#ff9a3c'), 'animation', onGeneral),
    skill_064: single(sweeps.fangWave, 'animation', allAround),
  }),
  'textrue/bullet/behit_061': skinned(costumes(blows.spear, '#4f9a5a'), 'a1 a2'),
  'textrue/bullet/skill_015': single(sweeps.twinHalberds, 'animation', onGeneral),
});

/**
 * The list of names decides which clips a puppet has, so a name left out cannot be played even if
 * the effect has it. The scales below 0.8 also thicken the rim, to make up for the smaller
 * picture: 0.7 draws it 7.4 wide, 0.65 draws it 8.0.
 */
export const skills = (): Troupe => ({
  ...inFolder('textrue/bullet', {
    skll_001: skinned(costumes(feats.thunderDragon, '#cfe8c0', '#00e0a0'), 'a1 a2'),
    skill_024: single(feats.ghostHand, 'skill', onGeneral),
    skill_035: single(feats.snowCloud, 'appear loop', onGeneral),
    skill_050: single(feats.fireWheel, 'animation', 0.7),
    skill_061: skinned(costumes(feats.thunderDrums, '#ff9a3c'), 'appear loop skill animation', onGeneral),
    xuanfeng: single(foes.whirlwind, 'animation a2', 0.65),
  }),
  ...inFolder('textrue/effect', {
    reach: single(hints.skillReach, 'animation appear loop', 1),
    jinghua: single(feats.cleanse),
    chuansong: single(feats.starHole, 'a1 a2'),
    steam_dome: single(foes.steamDome, 'a1 a2', 0.65),
    star_fall: single(foes.starFall, 'appear loop animation'),
    eight_gates: single(foes.eightGates, 'appear loop', onGeneral),
  }),
  ...inFolder('textrue/behitEffect', {
    fire: single(foes.burningGround, 'appear loop a2', 0.7),
    buff_029: single(foes.fireRing, 'animation', onGeneral),
    skill_dk3: single(foes.rockRain, 'animation', allAround),
  }),
  'textrue/skilleffect/skill_boss2': single(foes.arrival),
  'skeleton_data/xuanfeng_A': single(foes.tossed, 'a2'),
});

/**
 * The scale turns drawing units into view units: the dome of `buff_wudi` is 168 wide and shows at
 * about 148, the bubble of `hd` is 160 wide without its stroke and shows at 112. Each name in a
 * list is looked up by itself, so `appear` and `loop` may end up as the same clip if the effect
 * has only one that fits. The order within a list does not matter.
 */
export const marks = (): Troupe => ({
  ...inFolder('textrue/neweffect', {
    jiansu: single(hindrances.snail),
    jiayisu: single(boons.heelWings),
    buff_jiasu: single(boons.speedUp, 'appear loop'),
    buff_gongji: single(boons.attackUp, 'appear loop'),
    jiangongji: single(hindrances.attackDown),
    pojia: single(signs.armourDown, 'animation a1', 0.45),
    mabi: single(hindrances.paralysis, 'animation', onGeneral),
    liuxue: single(wounds.bleed),
    zhongdu: single(wounds.poison),
    suolian: single(wounds.chained),
  }),
  ...inFolder('textrue/effect', {
    buff_bing: single(hindrances.chill),
    buff_fangyu: single(boons.defence, 'appear loop'),
    buff_037: single(hindrances.hoop, 'appear loop'),
    buff_jiaoxie: single(signs.disarm, 'appear loop'),
    buff_beichaofeng: single(signs.taunt, 'appear loop'),
    buff_wudi: single(boons.untouchable, 'appear loop disappear', 0.88),
    shuairuo: single(hindrances.weakness, 'loop', allAround),
    target: single(signs.target),
    eff_jiaxue: single(boons.healed, 'animation', onGeneral),
  }),
  ...inFolder('textrue/behitEffect', {
    behit_035: single(hindrances.shocked, 'a1 a2'),
    buff_054: single(signs.heartTarget, 'appear loop disappear', 0.45),
    buff_fire: single(wounds.burn, 'loop'),
  }),
  'textrue/skilleffect/behit_skill8': single(hindrances.freeze, 'appear loop disappear', 0.7),
  'textrue/bullet/skill_034': single(signs.aim, 'appear loop'),
  'textrue/bullet/buff_060': single(signs.inkLetters),
  ...inFolder('skeleton_data', {
    xy: single(signs.stun, 'animation', 0.6),
    hd: single(boons.shield, 'appear loop', 0.7),
  }),
});

/**
 * `lord_5` is lowered by a negative depth, which raises it. The 120 are drawing units, so at scale
 * 1.25 the shift is 150 on the field; changing the scale changes the shift as well. The widest
 * effects get the coarsest textures: at 1.5 the density falls to about 0.77.
 */
export const lordSkills = (): Troupe => ({
  ...inFolder('textrue/skilleffect', {
    lord_1: single(lordStrikes.arrowRain, 'animation', 0.75),
    lord_2: single(lordStrikes.thunder, 'animation', onGeneral),
    lord_3: single(lordStrikes.meteor, 'animation', onGeneral),
    lord_4: single(lordBlessings.drumWave, 'animation', allAround),
    lord_5: single(lowered(lordStrikes.frostField, -120), 'animation', 1.25),
    lord_6: single(lordStrikes.whirl, 'appear loop disappear', allAround),
    lord_7: single(lordBlessings.lightFlower, 'animation', 1.4),
    lord_7_mark: single(lordBlessings.lightMark, 'a1 a2'),
    lord_8: single(lordBlessings.aura, 'animation', 0.7),
    bingdong: single(lordStrikes.iceStar, 'boom', onGeneral),
  }),
  'textrue/heropkSkin/zhuxianjianzhen': single(lordStrikes.swordSky, 'animation', 1.5),
});

/** What stands on the field in every battle, and on the screen around it. */
export const field = (): Troupe =>
  inFolder('skeleton_data', {
    zlspine: single(fences.wooden, 'build idle1 behit1 idle2 behit2 broke', 0.5),
    attSp: skinned({ t1: fences.blades, t2: fences.redHotBlades }, 'idle attack', 0.5),
    sbody: single(fences.circling, 'animation', onGeneral),
    roadselect: { ...single(hints.reach, 'animation', 0.5), density: 2.4 },
    finger: single(hints.finger, 'animation', 0.7),
    suo: single(hints.unlocking, 'open', 0.7),
    cd_ok: single(growth.skillReady, 'animation', 0.7),
  });

/**
 * Twelve skins of one puppet, numbered from t2. The first entry lends the merged clip everything
 * except its tracks, so putting another effect before the wave would change the pace of them all.
 * The dyed waves t6, t7, t11 and t12 keep the clips of t2 and therefore share its joints; a new
 * colour costs no further tracks. Unlike the troupes, this table is built on import.
 */
const weaponShots = {
  t2: steel.wave,
  t3: steel.shortSpear,
  t4: steel.hawkArrow,
  t5: spells.iceLance,
  t6: dyed(steel.wave, '#f0a83c'),
  t7: dyed(steel.wave, '#e2402f'),
  t8: dyed(steel.shortSpear, '#f0b23a'),
  t9: spells.spark,
  t10: dyed(spells.spark, '#a86ae0'),
  t11: dyed(steel.wave, '#8fdcf7'),
  t12: dyed(steel.wave, '#f4662f'),
  t13: dyed(steel.swordOfLight, '#f0b23a'),
};

/**
 * Here `behit_t5` and its like are puppets of their own, each with the single skin t1, while the
 * shots are skins within the one puppet `zgbullet`. A new shot is therefore an entry in
 * weaponShots, but a new hit is a path in this troupe.
 */
export const duel = (): Troupe => ({
  ...inFolder('textrue/heropkSkin', {
    behit_t5: single(duels.iceSpikes),
    behit_t6: single(duels.sunburst),
    behit_t8: single(duels.lanceOfLight),
    behit_t10: single(duels.heavenColumn, 'animation', onGeneral),
    behit_t11: single(duels.frostCut),
    behit_t13: single(duels.goldenSword, 'animation', allAround),
    frozen: single(duels.frozen, 'appear loop disappear', 0.65),
  }),
  'textrue/effect/buff_hudun': single(duels.jadeScreen, 'appear loop', 0.65),
  'textrue/behitEffect/skill3': single(duels.thorns),
  'skeleton_data/zgbullet': skinned(weaponShots),
});

/**
 * The names under which code asks for prefabs, atlases, puppets and sounds. Some names in the three lists of prefabs,
 * such as `monster` and `hitEffect`, lead to none: what they name is made without a prefab.
 */
import { GENERAL_COUNT, rolePath } from '#rules/roles';

/**
 * Builds a table from each key to `folder/key`: `inFolder('prefab/global', 'guide')` gives `{
 * guide: 'prefab/global/guide' }`. The key doubles as the last part of the path, so renaming one
 * changes both. A name that differs from its path is written out as a plain entry instead, as
 * `mBoss` is for `prefab/game/mboss`. When several results are spread into one list, a key that
 * occurs twice keeps the path of the later one, without an error.
 */
function inFolder<const Key extends string, Folder extends string>(folder: Folder, ...keys: Key[]) {
  // `Object.fromEntries` forgets which keys it was given, so the cast restores them, each with its
  // exact path as a literal type. Code that asks a list for a name it doesn't hold then fails to
  // compile instead of getting `undefined`.
  return Object.fromEntries(keys.map((key) => [key, `${folder}/${key}`])) as { [K in Key]: `${Folder}/${K}` };
}

/** Prefabs that are created during play. */
export const g_loadPrefab = {
  ...inFolder('prefab/global', 'guide'),
  ...inFolder('prefab/game', 'monster', 'genneral', 'skillEffect', 'hero', 'effect', 'gameOver'),
  mBoss: 'prefab/game/mboss',
  gBoss: 'prefab/game/gboss',
  ...inFolder('prefab/uipre', 'UIzhengt', 'UIsign', 'UIchouj', 'UIyjzl', 'UIgetCion', 'UIRank'),
  ...inFolder('prefab/hall', 'crowded', 'loadagain', 'getAward'),
  ...inFolder('prefab/screen', 'wjAssistItem'),
  ...inFolder('prefab/ui/lianmeng', 'UILianmengHall'),
  ...inFolder('prefab/ui/hallUI', 'UImxfl', 'UIsplb', 'UIIwjsz'),
  ...inFolder('prefab/ui/sevenDay', 'UISevenDay'),
  ...inFolder('prefab/ui/limitedTime', 'UILimitedTime'),
  ...inFolder('prefab/ui/zhugong', 'chenghaoItem'),
} as const;

/** Popups, and pieces that are made on demand. */
export const g_prefabPath = {
  ...inFolder('prefab/global', 'piaozi', 'buy'),
  bulletPro: 'prefab/game/bullet',
  tsbulletPro: 'prefab/game/tsBullet',
  ...inFolder('prefab/game', 'dartItem', 'tuowei', 'heroPk', 'lianmheroPk'),
  ...inFolder(
    'prefab/hall',
    'alert',
    'zhgl',
    'set',
    'getAward',
    'godEquipInfo',
    'heroLook',
    'gameGG',
    'getBuy',
  ),
  ...inFolder('prefab/hall', 'TCkuoj', 'TCyjfj', 'getNCard', 'xyTxt', 'TCchongz', 'skinInfo', 'getCard'),
  ...inFolder('prefab/hall', 'wingItem'),
  ...inFolder('prefab/uipre', 'UIzhaomu', 'UItujian', 'UIjjcAward', 'UIjfpro', 'UIEmail', 'UIFriend'),
  ...inFolder('prefab/uipre', 'UIgeneral', 'UIxsfl', 'UIfbtz', 'UIchuz', 'UIboss', 'UIyjsl', 'UIzhug'),
  ...inFolder('prefab/pk', 'UItzl', 'UIxsl', 'zgpk', 'UIpkplayback'),
  ...inFolder('prefab/item', 'jjcg'),
  ...inFolder('prefab/ui/zuoqi', 'zuoqiInfo', 'UIhouseTask'),
} as const;

/** Prefabs of the main scene. */
export const g_gameLoadPrefab = {
  UIZhaomuHall: 'prefab/ui/zhaomu/UIZhaomu',
  ...inFolder('prefab/uipre', 'UIzhaomu', 'UIgeneral', 'UIzhug', 'UIEmail', 'UItujian', 'UIchuz', 'UIfbtz'),
  ...inFolder('prefab/uipre', 'UIFriend', 'UIjjcAward', 'UIItemTips', 'UIxyc'),
  ...inFolder('prefab/ui/xs', 'UIactivity', 'UIyjrq'),
  ...inFolder('prefab/game', 'hitEffect', 'gameOver'),
  ...inFolder('prefab/hall', 'getAward', 'cbsUp', 'TCyjlq', 'TCspym', 'TCwf'),
  ...inFolder('prefab/ui/sanguo', 'UIThreeCountry'),
  ...inFolder('prefab/ui/heishi', 'UIheis'),
  ...inFolder('prefab/pk', 'UIpkplayback', 'UItzl', 'UIxsl', 'zgpk'),
  dartItem: 'prefab/ui/general/UISkin',
  ...inFolder('prefab/ui/hallUI', 'UImxfl', 'UIRankAward', 'UIshenShop', 'UIsjbossEnd', 'taJiaZ'),
  ...inFolder('prefab/ui/zuoqi', 'house', 'houseScens'),
  ...inFolder('prefab/global', 'attPiaozi'),
} as const;

/** Atlases of "preBundle". */
export const g_skinAtlas = {
  ...inFolder('textrue', 'head', 'prop', 'pzk', 'skill', 'zbicon', 'gyl', 'wjequip', 'pkBuff', 'fiveSkill'),
  hIcon: 'textrue/hicon',
  zdIcon: 'textrue/zd',
} as const;

/**
 * Ties a number to the path of a puppet. An id is unique only within its own list: 13 is `fire` in
 * `g_heroEffectRes` but `skill_056` in `g_effects`, so a lookup has to choose the list first.
 * Position can matter too, as `UI_obtained` takes the lord's puppet from `g_heroRes[0]`.
 */
export interface PuppetRow {
  id: number;
  spinePath: string;
}

/**
 * Turns a table of ids and file names into rows: `{ 505: 'zhugong' }` in `heropkSkin` becomes id
 * 505 with the path `textrue/heropkSkin/zhugong`. Object keys are strings, hence `Number`.
 * Whole-number keys come out in ascending order however they are written, so 10021, written first
 * under `bullet`, ends up last of its group. An id given in two calls yields two rows, as nothing
 * merges them.
 */
const rowsIn = (folder: string, files: Record<number, string>): PuppetRow[] =>
  Object.entries(files).map(([id, file]) => ({ id: Number(id), spinePath: `textrue/${folder}/${file}` }));

/**
 * Counts up from `first`, which is included: `idsFrom(2000, 51)` runs from 2000 to 2050.
 * `idsFrom(10001, 20)` ends at 10020, and its last three digits name the files `bullet_001` to
 * `bullet_020`; 10021 follows a different name and so has a row of its own. In `g_roleRes` the
 * generals start at 1, so their count has to stay below 2000 for the two ranges not to overlap.
 */
const idsFrom = (first: number, count: number) => Array.from({ length: count }, (_, index) => first + index);

/** Generals by their id, and enemies by the column `skin` of their row; in "roleBundle". */
export const g_roleRes = [...idsFrom(1, GENERAL_COUNT), ...idsFrom(2000, 51)].map((id): PuppetRow => ({
  id,
  spinePath: rolePath(id),
}));

/** Shots and skills, in "resources". */
export const g_heroEffectRes = [
  ...idsFrom(10001, 20).map((id) => ({ id, spinePath: `textrue/bullet/bullet_${String(id).slice(-3)}` })),
  ...rowsIn('bullet', {
    10021: 'bullet_065',
    24: 'skill_024',
    36: 'skill_050',
    39: 'skill_035',
    41: 'skill_061',
    109: 'skll_001',
    1011: 'xuanfeng',
  }),
  ...rowsIn('behitEffect', { 13: 'fire', 23: 'behit_020', 5029: 'buff_029' }),
  ...rowsIn('effect', {
    40: 'jinghua',
    1010: 'steam_dome',
    5014: 'buff_wudi',
    5032: 'star_fall',
    5033: 'eight_gates',
  }),
  ...rowsIn('skilleffect', {
    2001: 'lord_1',
    2002: 'lord_2',
    2003: 'lord_3',
    2004: 'lord_4',
    2005: 'lord_5',
    2006: 'lord_6',
    2007: 'lord_7',
    2008: 'lord_8',
    20071: 'lord_7_mark',
  }),
];

/** Hits, in "resources". */
export const g_effects = [
  ...rowsIn('behitEffect', {
    1: 'eff_behit',
    2: 'behit_014',
    3: 'behit_017',
    4: 'behit_008',
    5: 'behit_029',
    6: 'behit_003',
    7: 'behit_020',
    8: 'behit_048',
    9: 'skill_029',
    10: 'behit_027',
    11: 'skill_051',
    12: 'skill_044',
    13: 'skill_056',
    14: 'skill_033',
    15: 'behit_038',
    16: 'behit_boss1',
    18: 'skill_064',
    19: 'behit_060',
    21: 'behit_019',
    1006: 'behit_m006',
  }),
  ...rowsIn('bullet', { 17: 'behit_061', 20: 'skill_015' }),
];

/** The lord, in "resources". */
export const g_heroRes = rowsIn('heropkSkin', { 505: 'zhugong' });

/**
 * Sounds by the name that code plays them under. A new name in these lists must match its file in
 * `sound`; `gxhd` stands apart because its file is called `congratulations`. The split into
 * several calls only keeps the lines short, since they share one folder and their order has no
 * effect.
 */
export const g_audios = {
  ...inFolder('sound', 'hallBg', 'gameBg', 'click', 'click0', 'win', 'lose', 'warning', 'levelup', 'jianzao'),
  ...inFolder('sound', 'daojishi', 'baozha', 'bingdong', 'buff1', 'buff2', 'chaofeng', 'chelun', 'chouka'),
  ...inFolder('sound', 'dalei', 'dao', 'daodi', 'feng', 'gu', 'guangjian', 'hit1', 'hitchui', 'hitdang'),
  ...inFolder('sound', 'hitding', 'hitdong', 'hitdun', 'hithuo', 'huoqiu', 'jijiao1', 'jijiao2', 'jijiao3'),
  ...inFolder('sound', 'jiqi', 'majiao', 'matisheng', 'paoxiao', 'qiangsheng', 'shandian', 'shejian', 'shui'),
  ...inFolder('sound', 'sunhuai', 'suolian', 'swag1', 'swag2', 'swag3', 'wanjian', 'xuanzhuan', 'zhuangdan'),
  ...inFolder('sound', 'feijian', 'fanka', 'dianjin', 'shanqiu', 'jjc', 'uijjc', 'jinghua', 'ci', 'houser'),
  ...inFolder('sound', 'lianmeng', 'qiangsheng2', 'datie', 'touzi', 'opendoor', 'drumroll', 'mythicCard'),
  gxhd: 'sound/congratulations',
} as const;

/** Constants and functions that stand outside any namespace. @public */
export { getAward } from './awards/format.ts';
export { g_getEffect } from './display/figures.ts';
export {
  g_checkLen,
  g_getAtlas,
  g_moveAct,
  G_refreshZindex,
  g_setString,
  g_wjMovecheckLen,
} from './display/nodes.ts';
export { loadHttpSp } from './display/remotePictures.ts';
export { gameGGSet } from './store/device.ts';
export { getWjEquipIdt, getWjEquipLv, getWjEquipLvUpjEquiType } from './store/generals.ts';
export { g_getGoodFun, getGod, getGodRelic, getPrimeID } from './store/weapons.ts';
export {
  g_getDataInArr,
  g_getGlByWeight,
  g_getIndexByQZArr,
  g_getRandom,
  transformation,
} from './util/collections.ts';
export * from './util/constants.ts';
export { createEnemy, createPool, G_createPrefab, G_createPrefabPath, onEnemyKilled } from './util/pools.ts';
export { colorOfString, g_getBigNumAbb } from './util/text.ts';
export { G_time } from './util/timeText.ts';

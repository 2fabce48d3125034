/** The enemies' side of the battle. Each file of rules adds its own as it loads. */
import type { EnemyMakers } from '../field.ts';
import { initMonster } from './setUp.ts';

import './flock/bullies.ts';
import './flock/fenceBreakers.ts';
import './flock/guards.ts';
import './flock/healers.ts';
import './flock/runners.ts';

import './invaders/ancientGuard.ts';
import './invaders/boulderDestroyer.ts';
import './invaders/dragonTurkey.ts';
import './invaders/fireLord.ts';
import './invaders/goldMineLord.ts';
import './invaders/lavaBeast.ts';
import './invaders/scourgeLord.ts';
import './invaders/shadowLord.ts';
import './invaders/skeletonKing.ts';
import './invaders/vengefulGhost.ts';
import './invaders/warLord.ts';

import './bosses/caiWenji.ts';
import './bosses/caoCao.ts';
import './bosses/caoZhang.ts';
import './bosses/dianWei.ts';
import './bosses/diaoChan.ts';
import './bosses/dongZhuo.ts';
import './bosses/liuBei.ts';
import './bosses/lvBu.ts';
import './bosses/simaYi.ts';
import './bosses/sunQuan.ts';
import './bosses/xiaoQiao.ts';
import './bosses/xuChu.ts';
import './bosses/zhangFei.ts';
import './bosses/zhangJiao.ts';
import './bosses/zhangLiao.ts';
import './bosses/zhaoYun.ts';
import './bosses/zhenJi.ts';
import './bosses/zhouTai.ts';
import './bosses/zhouYu.ts';
import './bosses/zhugeLiang.ts';

export { addOnsOf } from './difficulty.ts';

/**
 * Imports are loaded before this line runs, so the rules that the bare imports above put into
 * `skillRules` and `enemyTraits` are in place before an enemy is made through here. Those imports
 * bring in no names, so a dropped one raises no type error; its enemies just lose their rules.
 * `summonHelpers.ts` defines none and comes in through the lords that use it.
 */
export const enemyMakers: EnemyMakers = { enemy: initMonster };

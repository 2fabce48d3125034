/*
 * Gives each event a presenter: a portrait, a background, an icon and a spoken line. An entry is
 * found by cycle first and then by event id, since the same id means another event in the other
 * cycle. An id without an entry yields undefined, though the type does not say so.
 */
import { g_skinAtlas } from '#core/resPath';
import type { IconName } from '#kit';
import type { Cycle } from '#rules/newServer';

/** `portrait` is a general's id, or the path of a picture. */
type Host = [portrait: number | string, background: 0 | 1 | 2 | 3, icon: IconName, words: string];

/**
 * A path instead of a general's id: `skin(208)` ends in `/wjskin_208`.
 */
const skin = (picture: number) => `${g_skinAtlas.head}/wjskin_${picture}`;
/**
 * Lets an event be presented by a mount, from another folder than the heads.
 */
const mount = (id: number) => `${g_skinAtlas.wjequip}/mount_${id}`;

/** Who presents each event, and what he says. */
export const hosts: Record<Cycle, Record<number, Host>> = {
  week: {
    1: [3, 2, 'compass', '再推一关就睡，就一关。'],
    2: [45, 3, 'key', '塔里没有电梯，别找了。'],
    3: [17, 2, 'recruit', '一个愿招，一个愿来。'],
    4: [4, 1, 'voucher', '招募令，批发价。\n手气概不保修。'],
    5: [3, 1, 'sword', '打赢了才算，嘴赢不算。'],
    6: [30, 1, 'voucher', '陨铁现捡现卖，\n有的还烫手。'],
    7: [27, 0, 'helmet', '靶子越大，老夫越准。'],
    8: [52, 1, 'voucher', '祖上攒下的，\n全是鸡魂币。'],
    9: [skin(208), 1, 'drum', '分久必合，合久必加分。'],
    10: [13, 1, 'voucher', '既生瑜，\n何不强化？'],
    11: [31, 1, 'crown', '生子当如孙仲谋，快升级。'],
    12: [skin(212), 1, 'shield', '虎背熊腰，全是战力。'],
    13: [skin(216), 3, 'lantern', '星星都出来了，宜抽。'],
    14: [mount(502101), 1, 'heart', '套马的汉子，轻点套我。'],
    15: [skin(216), 1, 'voucher', '天机不可泄露，\n但可以零售。'],
    16: [31, 1, 'voucher', '绳子管够，\n马自己去追。'],
  },
  month: {
    1: [7, 0, 'rank', '还有谁？三个一起上也行。'],
    2: [30, 3, 'voucher', '这账我算过，你不亏。'],
  },
};

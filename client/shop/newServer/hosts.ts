import type { PosterProps } from '#kit';
import type { Cycle } from '#rules/newServer';

type Host = [general: number, colour: PosterProps['colour'], words: string];

/** Who presents each event, and what he says. */
export const hosts: Record<Cycle, Record<number, Host>> = {
  week: {
    1: [3, 'jade', '再推一关就睡，就一关。'],
    2: [45, 'plum', '塔里没有电梯，别找了。'],
    3: [17, 'jade', '一个愿招，一个愿来。'],
    4: [4, 'rose', '招募令，批发价。\n手气概不保修。'],
    5: [3, 'red', '打赢了才算，嘴赢不算。'],
    6: [30, 'blue', '陨铁现捡现卖，\n有的还烫手。'],
    7: [27, 'amber', '鸡越大，老夫越射得准。'],
    8: [52, 'plum', '四世三公，\n攒的全是鸡魂币。'],
    9: [8, 'red', '分久必合，合久必加分。'],
    10: [13, 'blue', '既生瑜，\n何不强化？'],
    11: [31, 'amber', '生子当如孙仲谋，快升级。'],
    12: [12, 'plum', '苍天已死，战力当立！'],
    13: [16, 'blue', '夜观天象，今晚宜抽。'],
    14: [37, 'jade', '套马的汉子，先别套我。'],
    15: [16, 'plum', '天机不可泄露，\n但可以零售。'],
    16: [31, 'amber', '绳子管够，\n马自己去追。'],
  },
  month: {
    1: [7, 'red', '还有谁？三个一起上也行。'],
    2: [30, 'jade', '这账我算过，你不亏。'],
  },
};

/** What the development server writes to its players. An operator's server has texts of its own. */
import type { AwardPair } from '#rules/items';

export const welcomeLetter: { title: string; content: string; items: AwardPair[] } = {
  title: '主公，可算把您盼来了',
  content:
    '妖鸡作乱，天下不宁，连军营的早饭都被抢了。\n\n军师连夜凑了些盘缠，请主公收好。招兵买马要紧，鸡腿可以晚些再吃。\n\n——军师府',
  items: [[2, 200], [1, 5000], [7, 2]],
};

/** The announcements, the newest first. */
export const notices = [
  {
    id: 3,
    daysOld: 0,
    title: '开服公告：一起来打鸡',
    content:
      '各位主公：\n\n妖鸡已在城外集结，《三国打鸡》今日开门迎客。\n\n招募武将，让他们在阵前落座，剩下的事他们自己会办。通关越多，开放的玩法越多。\n\n祝各位旗开得胜。',
  },
  {
    id: 2,
    daysOld: 1,
    title: '军师的三条锦囊',
    content:
      '一、打不过，先给武将升级。金币留着不会下蛋。\n\n二、战士守拐角，射手站中间，策士哪里鸡多去哪里。\n\n三、只要有一只妖鸡走到主公面前，这一关就输了。主公的技能别舍不得用。',
  },
  {
    id: 1,
    daysOld: 3,
    title: '健康游戏忠告',
    content:
      '抵制不良游戏，拒绝盗版游戏。\n注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。\n合理安排时间，享受健康生活。',
  },
];

/** The contest's two windows from the activity kit. */
import { G } from '#core/G';
import { itemType } from '#rules/items';
import { nextMidnight, packWindow, taskWindow } from '#shared/activity/index';
import { Zhaomu } from './record.ts';

export const DAYS_HOURS_MINUTES = 'd天:h:mm';

export const UI_ZhaomuTask = taskWindow({
  path: 'prefab/ui/zhaomu/UIZhaomuTask',
  title: '招募任务',
  poster: { colour: 'blue', general: 40, title: '走马荐贤', words: '先把差事办妥，\n卧龙的住址再告诉你。' },
  purse: [itemType.zmCoin, itemType.yxCoin],
  countdown: { until: nextMidnight, text: '{1} 后任务重置' },
  facts: () => Zhaomu.tasks,
  events: ['taskProcesses_change'],
});

export const UI_ZhaomuGift = packWindow({
  path: 'prefab/ui/zhaomu/UIZhaomuGift',
  title: '招募礼包',
  poster: { colour: 'amber', general: 8, title: '三顾厚礼', words: '空着手去茅庐，\n先生是不会起床的。' },
  purse: [itemType.zmCoin],
  height: 870,
  countdown: {
    until: () => Zhaomu.record.endTime,
    text: '剩余时间：{1}',
    format: DAYS_HOURS_MINUTES,
    closes: true,
  },
  facts: () =>
    Object.values(G.gc.recruitPacks).map(({ id, des, reward, number, discount, conday }) => ({
      title: des,
      reward: [[reward, number]],
      price: `${discount}￥`,
      bought: Zhaomu.boughtToday(id),
      limit: conday,
      limitWords: '今日限购: ',
      buy: () => Zhaomu.buyGiftPack(id),
    })),
  events: ['recruitPacks_change'],
});

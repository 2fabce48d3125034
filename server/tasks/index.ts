import { type Room, zeros } from '../core/index.ts';

const dailyTasks = 10;
const achievements = 12;

const freshDay = { mrTaskArr: zeros(dailyTasks), jfDaylqArr: zeros(5), jflqArr: zeros(5) };

/** Tasks and achievements, as they stand before anything was counted. */
export const tasks: Room = {
  login: () => ({
    taskData: {
      ...freshDay,
      cjTaskArr: zeros(achievements),
      cjTaskLv: zeros(achievements).map((_, index) => ({ key: index + 1, value: 1 })),
    },
  }),
  dailyPush: () => freshDay,
};

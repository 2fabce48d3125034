/** Daily tasks, activity chests and achievements. */
import { defineMainEntry } from '#core/mainEntries';
import { tasks } from './Task.ts';
import { ACHIEVEMENT_PAGE, UI_Task } from './UI_Task.ts';

defineMainEntry({
  name: 'btn_task',
  label: '任务',
  icon: 'task',
  open: () => UI_Task.show(),
  red: () => tasks.checkTaskRed() || tasks.checkAchievementRed(),
  waits: true,
  events: ['DailyTaskChange', 'AchievementChange'],
});

/** The tutorial's way to the first achievement. */
defineMainEntry({
  name: 'btn_taskjump',
  label: '成就',
  icon: 'crown',
  open: () => UI_Task.show(ACHIEVEMENT_PAGE),
});

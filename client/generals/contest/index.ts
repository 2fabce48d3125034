/** The recruiting contest, whose panel lies on the recruit page while it runs. */
import { recruitPanels } from '#shared/generals/recruitHall';
import { Zhaomu } from './record.ts';
import { View_ScoreUp } from './View_ScoreUp.tsx';

recruitPanels.push({
  view: View_ScoreUp,
  shown: () => Zhaomu.isRunning,
  red: () => Zhaomu.checkTaskRed() || Zhaomu.checkDailyRed(),
  waits: true,
  events: ['taskProcesses_change', 'hasReceiveToday_change'],
});

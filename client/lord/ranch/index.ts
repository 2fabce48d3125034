/** The horse ranch, a place of the manor. */
import { manorPlaces } from '#shared/manor/index';
import { ranch } from './RanchData.ts';
import { UI_houseScens } from './UI_houseScens.tsx';

manorPlaces.set('btn_studfarm', {
  open: () => UI_houseScens.show(),
  red: () => ranch.zuoqiTaskRed() || ranch.horseUpdateNum > 0,
  events: ['studfarm_red'],
});

/** The horse ranch, a place of the manor. */
import { defineScreenJump } from '#core/navigation/windows';
import { manorPlaces } from '#shared/manor/index';
import { fetchDealer, ranch } from './record.ts';
import { UI_HoserShop } from './UI_HoserShop.tsx';
import { UI_houseScens } from './UI_houseScens.tsx';

defineScreenJump('UI_houseScens', UI_houseScens);
defineScreenJump('UI_HoserShop', UI_HoserShop, { fetch: fetchDealer });

manorPlaces.set('btn_studfarm', {
  open: () => UI_houseScens.show(),
  // A task ready to be claimed or a renewal of the dealer's stock that is left lights the dot,
  // while `waits` answers for the task alone.
  red: () => ranch.zuoqiTaskRed() || ranch.horseUpdateNum > 0,
  waits: () => ranch.zuoqiTaskRed(),
  events: ['studfarm_red'],
});

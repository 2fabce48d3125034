/** The manor's relic dig. */
import { manorPlaces } from '#shared/manor/index';
import { relic } from './record.ts';
import { UI_relic } from './UI_relic.ts';

manorPlaces.set('btn_yiji', {
  open: (whileOpen) => relic.fetch(whileOpen(() => UI_relic.show())),
  red: () => relic.firstPickaxe !== undefined || relic.hasDailyTaskReady() || relic.hasTaskReady(),
  // Owning a pickaxe lights the red mark but isn't something waiting to be claimed. The pickaxe
  // events below serve that mark.
  waits: () => relic.hasDailyTaskReady() || relic.hasTaskReady(),
  events: ['UIrelic', 'tiePickaxe_change', 'yinPickaxe_change', 'jinPickaxe_change'],
});

/** The secret area, where wishes are drawn layer by layer. */
import { defineMainEntry } from '#core/mainEntries';
import { secretArea } from './record.ts';
import { UI_secretArea } from './UI_secretArea.ts';

defineMainEntry({
  name: 'btn_uncharted',
  label: '秘境',
  icon: 'wishStone',
  open: () => secretArea.fetch(() => UI_secretArea.show()),
  event: () => secretArea.record,
  red: () => secretArea.hasRed(),
  waits: () => secretArea.hasTaskReady() || secretArea.hasPassReward(),
  events: [secretArea.change],
});

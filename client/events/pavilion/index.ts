/** The treasure pavilion with its floors of 25 cells. */
import { defineMainEntry } from '#core/mainEntries';
import { pavilion } from './record.ts';
import { UI_hiddenArtifact } from './UI_hiddenArtifact.ts';

defineMainEntry({
  name: 'btn_hidden',
  label: '藏宝阁',
  icon: 'xuanKey',
  // The window is shown from the fetch's callback, so it has a fetched record to draw.
  open: () => pavilion.fetch(() => UI_hiddenArtifact.show()),
  event: () => pavilion.record,
  red: () => pavilion.hasRed(),
  // Narrower than `red`, which also counts keys and an unused ruler.
  waits: () => pavilion.hasTaskReady(),
  events: [pavilion.change],
});

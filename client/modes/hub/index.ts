/** The expedition hub. The modes enter themselves through `#shared/expedition`. */
import { defineMainEntry } from '#core/mainEntries';
import { doesWait } from '#core/redDots';
import { expeditionEntries } from '#shared/expedition/index';
import { UI_GoExpedition } from './UI_GoExpedition.tsx';

defineMainEntry({
  name: 'btn_zt',
  label: '征战',
  icon: 'sword',
  open: () => UI_GoExpedition.show(),
  red: () => [...expeditionEntries.values()].some((entry) => entry.mainRed?.()),
  waits: () => [...expeditionEntries.values()].some((entry) => entry.mainRed?.() && doesWait(entry)),
  // Read when the main screen loads, by when every mode has entered itself.
  get events() {
    return [...expeditionEntries.values()].flatMap(({ events }) => events ?? []);
  },
});

/** While the game is idle, fetches what is one tap away. The release build knows what that is for each button. */
import { assets, timers } from '#engine';
import { isEntryShown, mainEntries } from '#core/mainEntries';
import { mainButtons } from '#core/navigation/mainButtons';

/** Each look finds the buttons that have appeared meanwhile. */
const SECONDS_BETWEEN_LOOKS = 4;

export function keepFetchingAhead(): void {
  const fetched = new Set<string>();
  const once = (screen: string, more?: () => void) => {
    if (fetched.has(screen)) return;
    fetched.add(screen);
    assets.fetchAhead(screen);
    more?.();
  };
  once('windows');
  timers.schedule(fetched, () => {
    const due = [...mainEntries.values()].filter((entry) => !fetched.has(entry.name) && isEntryShown(entry));
    const onShelf = due.filter(({ name }) => mainButtons[name].place === 'shelf');
    for (const entry of [...onShelf, ...due]) once(entry.name, () => entry.prefetch?.());
  }, SECONDS_BETWEEN_LOOKS);
}

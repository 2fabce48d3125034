/** While the game is idle, fetches what is one tap away. The release build knows what that is for each button. */
import { assets, timers } from '#engine';
import { isEntryShown, mainEntries, type MainEntry } from '#core/mainEntries';
import { mainButtons } from '#core/navigation/mainButtons';

/** Each look finds the buttons that have appeared meanwhile. */
const SECONDS_BETWEEN_LOOKS = 4;

export function keepFetchingAhead(): void {
  const fetched = new Set<MainEntry>();
  assets.fetchAhead('windows');
  timers.schedule(fetched, () => {
    const due = [...mainEntries.values()].filter((entry) => !fetched.has(entry) && isEntryShown(entry));
    const onShelf = due.filter(({ name }) => mainButtons[name].place === 'shelf');
    for (const entry of new Set([...onShelf, ...due])) {
      fetched.add(entry);
      assets.fetchAhead(entry.name, entry.windowPictures?.());
    }
  }, SECONDS_BETWEEN_LOOKS);
}

/** What the mini-game hosts' perks give: the windows show it, the server grants it. */
import type { AwardPair } from './items.ts';

/** The reward for the side bar, or the desktop shortcut. */
export const sideReward: readonly AwardPair[] = [[2, 100], [7, 5]];
export const reviewReward: readonly AwardPair[] = [[7, 5], [1, 100000]];
export const mostReviewPrompts = 3;

/** The host's data types that tell the progress of the club tasks 1 to 4: joined, posts, comments, likes. */
export const clubDataTypes = [1, 6, 5, 4];

/** Reads the progress of each task from the JSON text of the club data. Any other text gives `undefined`. */
export function readClubData(text: string): Record<number, number> | undefined {
  try {
    const { dataList }: { dataList: { dataType: { type: number }; value: unknown }[] } = JSON.parse(text);
    const progress = dataList.map((
      { dataType, value },
    ) => [clubDataTypes.indexOf(dataType.type) + 1, Number(value) || 0]);
    return Object.fromEntries(progress.filter(([task]) => task > 0));
  } catch {
    return undefined;
  }
}

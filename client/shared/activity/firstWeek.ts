import { G } from '#core/G';
import type { Screen } from '#core/screens/Screen';
import { type Node, perRun } from '#engine';
import { onLogin } from '#net/login';
import { countDownEvent } from './EventScreen.ts';

/** A server's first week, in which the journey and the seven-day ranking run. Only its end matters. */
export const firstWeek = perRun(() => ({ startTime: 0, endTime: 0 }));

onLogin(({ yaoJiJourney }) => firstWeek.endTime = yaoJiJourney.endTime);

/** Counts down on the label, and closes the screen at the week's end, also when the clock leaps past it. */
export function closeWithFirstWeek(screen: Screen<unknown>, label: Node): void {
  countDownEvent(label, firstWeek.endTime, () => screen.hide());
  screen.follow(['dayChange'], () => G.time < firstWeek.endTime || screen.hide());
}

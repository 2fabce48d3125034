import { isEntryShown, type MainButtonName, mainEntries } from '#core/mainEntries';
import { mainButtons } from '#core/navigation/mainButtons';
import type { Chance } from '#rules/chance';

/** In the other rounds the monkey roams. */
const GUIDED_PERCENT = 75;
/** What a visit counts for: behind the shelf's buttons lie dozens of windows, and an event is soon over. */
const visitWorth: Record<string, number | undefined> = { shelf: 0.2, events: 0.4 };

/** Leads the monkey to another button of the main screen in each round, also to those in trays and on rare days. */
export class Tour {
  private readonly visits = new Map<MainButtonName, number>();

  constructor(private readonly chance: Chance) {}

  nextDoor(): MainButtonName | undefined {
    const shown = [...mainEntries.values()].filter(isEntryShown).map(({ name }) => name);
    if (!shown.length || !this.chance.percent(GUIDED_PERCENT)) return undefined;
    const worthOf = (name: MainButtonName) => visitWorth[mainButtons[name].place] ?? 1;
    const door = this.chance.weighted(shown, (name) => 1 / worthOf(name) / (1 + this.visitsTo(name)) ** 2);
    this.visits.set(door, this.visitsTo(door) + worthOf(door));
    return door;
  }

  private visitsTo(name: MainButtonName): number {
    return this.visits.get(name) ?? 0;
  }
}

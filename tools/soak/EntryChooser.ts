import { isEntryShown, type MainButtonName, mainEntries } from '#core/mainEntries';
import { mainButtons } from '#core/navigation/mainButtons';
import { getLayerNode } from '#core/screens/openWindows';
import { type Node, ScrollView } from '#engine';
import type { Chance } from '#rules/chance';
import { shownBelow } from '#testing/Player';
import { Turns } from './Turns.ts';

/** The share of the rounds that lead to a chosen button. In the others the monkey roams. */
const GUIDED_PERCENT = 75;
/** What a visit counts for: behind the shelf's buttons lie dozens of windows, and an event is soon over. */
const visitWorth: Record<string, number | undefined> = { shelf: 0.3, events: 0.4 };
/** A list with so many differently named buttons is a hub, as the expedition's is. */
const HUB_SIZE = 8;

/** Leads the monkey to another button of the main screen in each round, also to those in trays and on rare days. */
export class EntryChooser {
  private readonly turns: Turns<string>;
  private readonly hubs = new Set<MainButtonName>();

  constructor(private readonly chance: Chance) {
    this.turns = new Turns(chance);
  }

  nextEntry(): MainButtonName | undefined {
    const shown = [...mainEntries.values()].filter(isEntryShown).map(({ name }) => name);
    if (!shown.length || !this.chance.percent(GUIDED_PERCENT)) return undefined;
    return this.turns.next(
      shown,
      (name) => this.hubs.has(name) ? 0.5 / HUB_SIZE : visitWorth[mainButtons[name].place] ?? 1,
    );
  }

  /** If the button has opened a hub, one of the hub's cards: the monkey would seldom scroll to the far ones. */
  nextCard(entry: MainButtonName): Node | undefined {
    const window = getLayerNode()?.children.at(-1);
    const list = window && shownBelow(window).find((node) => node.getComponent(ScrollView));
    const buttons = list ? shownBelow(list).slice(1).filter((node) => node.hasListener('touchend')) : [];
    const names = [...new Set(buttons.map(({ name }) => name))];
    if (names.length < HUB_SIZE) return undefined;
    this.hubs.add(entry);
    const chosen = this.turns.next(names);
    return buttons.find(({ name }) => name === chosen);
  }
}

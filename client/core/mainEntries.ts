/**
 * What a feature brings to the main screen: its button, and a popup that offers itself. Where a button stands, and from
 * which stage and in which modes it is shown, is the business of `navigation/mainButtons.ts`.
 */
import { perRun } from '#engine';
import type { IconName } from '#kit';
import type { GameEvents } from './events.ts';
import { isRuleMet, type MainButtonName, mainButtons } from './navigation/mainButtons.ts';
import type { MaybeDotted } from './redDots.ts';
import { openPopup } from './screens/popups.ts';
import type { Screen } from './screens/Screen.ts';
import { isRunning, type Span } from './util/clock.ts';

export type { MainButtonName };

/** A few words that pop up beside a button now and then, until it is tapped. */
export interface ButtonBubble {
  text: string;
  /** Seconds between two pops. */
  every: number;
  /** Seconds before the first pop; none by default. */
  first?: number;
  /** A tap stores `value` on the device, and the bubble stays away until it comes with another value. */
  remember?: { key: string; value: string };
}

export interface ChatLine {
  id: number;
  nikeName: string;
  serverIndex: number;
  historyData: string;
}

interface EntryFacts {
  /** The name of the button's node. */
  name: MainButtonName;
  label: string;
  icon: IconName;
  /** In place of the icon: a frame, shown at the icon's size, or a looping clip of a puppet drawn 56 units wide. */
  picture?(): string | { puppet: string; clip: string } | undefined;
  open(): void;
  /** Whether to show the button, by what only the feature knows, such as that a reward is left. */
  shown?(): boolean;
  /**
   * The events after which `shown`, `red`, `note` or another answer may be a new one. All are also asked after every
   * tap and every change of a counter.
   */
  events?: readonly (keyof GameEvents)[];
  /** For an event: the button is there only while it runs by the game's clock, and counts down to its end. */
  event?(): Span;
  /** A countdown to the moment at which there is something to take again. */
  readyAt?(): number;
  /** A short line below the button. */
  note?(): { text: string; good?: boolean } | undefined;
  bubbles?(): readonly ButtonBubble[];
  /** Fetches what `red` needs, as the main screen loads. */
  loadForRed?(done: () => void): void;
  /**
   * The paths of pictures and loaded puppets that the feature's window shows to this account only, to be fetched ahead.
   */
  windowPictures?(): string[];
  /** The chat only: its newest line. */
  lastLine?(): ChatLine | undefined;
}

export type MainEntry = EntryFacts & MaybeDotted;

export const mainEntries = new Map<MainButtonName, MainEntry>();

export function defineMainEntry(entry: MainEntry): MainEntry {
  mainEntries.set(entry.name, entry);
  return entry;
}

/** Whether the event behind a button runs. False for a feature that is no event. */
function isEventRunning(name: MainButtonName): boolean {
  const event = mainEntries.get(name)?.event?.();
  return event !== undefined && isRunning(event);
}

export function isButtonAllowed(name: MainButtonName): boolean {
  const { yieldsTo } = mainButtons[name];
  return isRuleMet(name) && !(yieldsTo && isEventRunning(yieldsTo));
}

export const isEntryShown = (entry: MainEntry): boolean =>
  isButtonAllowed(entry.name) && (!entry.event || isEventRunning(entry.name)) && (entry.shown?.() ?? true);

/**
 * The popups that open by themselves, each named after the flag that says that it has been shown. Their order and
 * conditions: `battle/hud/PopupChain.ts`.
 */
export type DailyPopupName = 'spcj' | 'mrfl' | 'scfl' | 'mxlb' | 'xsfl' | 'sevenDay' | 'sign';

export interface DailyPopup {
  /** Whether there is something to offer, by what only the feature knows. */
  due?(): boolean;
  /** Calls `opened` once its window is there, which it isn't when a request fails, and `closed` when it goes. */
  open(opened: () => void, closed: () => void): void;
}

/** Whatever opens a window unasked looks here first, so that a test of one feature meets no other's offer. */
export const selfOpeningOffers = perRun(() => ({ allowed: true }));

export const dailyPopups = new Map<DailyPopupName, DailyPopup>();

export function defineDailyPopup(name: DailyPopupName, popup: DailyPopup): void {
  dailyPopups.set(name, popup);
}

/** The `open` of a daily popup that needs nothing from the server first. */
export const offerPopup = (type: new() => Screen<unknown>): DailyPopup['open'] => (opened, closed) =>
  openPopup(Object.assign(new type(), { closeCallback: closed }), undefined, opened);

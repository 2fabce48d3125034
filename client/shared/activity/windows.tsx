/** Whole windows around the lists: a feature gives a path, a look and its facts, and gets a class to `show()`. */
import type { GameEvents } from '#core/events';
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { localMidnight } from '#core/util/clock';
import { countDown } from '#core/util/countdown';
import { X } from '#core/X';
import { type Children, definePrefab, type Node } from '#engine';
import { Note, Page, Poster, type PosterProps } from '#kit';
import { secondsADay, secondsAnHour, secondsAWeek } from '#rules/time';
import { Awning, ExchangeShop, setOffers } from './ExchangeShop.tsx';
import { PackList, setPacks } from './PackList.tsx';
import { Pass, type PassFacts, setPass } from './Pass.tsx';
import { setTasks, TaskList } from './TaskList.tsx';

export interface Countdown {
  until(): number;
  /** The countdown's words, in which "{1}" takes the time that is left. */
  text: string;
  /** The format of the time, as `X.timeLeft` takes it; hours, minutes and seconds by default. */
  format?: string;
  /** Whether the window closes when the time is up. */
  closes?: boolean;
  /** Runs when the time is up, for a window that stays. */
  ended?(): void;
}

export interface ListWindow<Facts> {
  path: string;
  title: string;
  /** The window's poster: its colour or picture, its keeper and his words. */
  poster: Omit<PosterProps, 'timer' | 'children'>;
  /** Item types whose amounts stand above the window. */
  purse?: readonly number[];
  countdown?: Countdown;
  /** The window's height, for a list that is too short to fill the view. */
  height?: number;
  /** A fixed line at the foot. */
  note?: string;
  facts(): Facts;
  /** The events after which the facts may have changed. */
  events: readonly (keyof GameEvents)[];
}

export const nextMidnight = (): number => X.getTodayZeroTime() + secondsADay;
export const nextMonday = (): number => X.getMondayZeroTime() + secondsAWeek;
/** The end of a week that goes by the device's time zone. */
export const nextLocalMonday = (): number => localMidnight((weekday) => 7 - weekday) / 1000;
/** Whether the last six hours before `end` have begun, in which the main screen says that time is running out. */
export const endsSoon = (end: number): boolean => G.time >= end - 6 * secondsAnHour;

/** Returns the function that makes such windows for one kind of list. */
export function windowsOf<Facts>(
  body: (colour: PosterProps['colour']) => Children,
  fill: (body: Node, facts: Facts, colour: PosterProps['colour']) => void,
) {
  return ({ path, title, poster, purse, height, countdown, note, facts, events }: ListWindow<Facts>) => {
    const prefab = definePrefab(path, ['body'], () => (
      <Page title={title} purse={purse} height={height} gap="small">
        <Poster {...poster} timer={countdown && 'time'} />
        {body(poster.colour)}
        {note !== undefined && <Note align="center">{note}</Note>}
      </Page>
    ));

    return class extends UIController {
      readonly prefab = prefab;

      protected override onCreated(): void {
        this.follow(events, () => fill(this.nodes.body, facts(), poster.colour));
        if (!countdown) return;
        // A countdown that closes the window keeps its first end: after that, the record already has the next window's.
        if (countdown.closes) return this.countDown(countdown, () => this.hide());
        /** The end at which `ended` has still to run. */
        let end = Infinity;
        const finish = () => {
          if (end > G.time) return;
          end = Infinity;
          countdown.ended?.();
        };
        this.follow([...events, 'dayChange'], () => {
          // The event may come between the end and the countdown's next tick, as the new day of a device in UTC+8 does.
          finish();
          end = countdown.until();
          this.countDown(countdown, finish);
        });
      }

      private countDown({ until, text, format }: Countdown, ended?: () => void): void {
        countDown(this.node?.nameMap().time, { until: until(), text, format, ended });
      }
    };
  };
}

export const taskWindow = windowsOf(() => <TaskList name="body" />, setTasks);
export const packWindow = windowsOf(() => <PackList name="body" />, setPacks);
export const shopWindow = windowsOf(
  (colour) => [<Awning colour={colour} />, <ExchangeShop name="body" />],
  setOffers,
);
export const passWindow = windowsOf(
  () => <Pass name="body" />,
  (body, facts: PassFacts, colour) => setPass(body, { colour, ...facts }),
);

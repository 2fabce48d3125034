/** Doubles for a feature's button, popup, card or reply, for tests of what holds them. */
import { G } from '#core/G';
import {
  type DailyPopup,
  type DailyPopupName,
  dailyPopups,
  type MainButtonName,
  mainEntries,
  type MainEntry,
} from '#core/mainEntries';
import {
  type Answer,
  type Call,
  codeOf,
  decodeReply,
  decodeRequest,
  replyFrame,
  type ReplyOf,
  type RequestOf,
} from '#protocol/calls';
import { decodeFrame } from '#protocol/frame';
import { secondsAWeek } from '#rules/time';
import { expeditionEntries, type ExpeditionEntry, type ExpeditionName } from '#shared/expedition/index';
import { undoAtReload } from './engine.ts';
import type { Game } from './game.ts';

/** Puts a value into a map until the page is loaded again. */
function lend<Key, Value>(map: Map<Key, Value>, key: Key, value: Value): void {
  const own = map.get(key);
  undoAtReload.push(() => own ? map.set(key, own) : map.delete(key));
  map.set(key, value);
}

/**
 * Stands in for a feature's button on the main screen. Call this, and those below, after the page has opened, and
 * before the scene "Game" does.
 */
export function standInButton(name: MainButtonName, entry: Partial<MainEntry> = {}): void {
  lend(mainEntries, name, { name, label: '功能', icon: 'gift', open() {}, ...entry });
}

/** Stands in for a card of the expedition hub, which keeps what is not given here. */
export function standInExpedition(name: ExpeditionName, entry: Partial<ExpeditionEntry> = {}): void {
  lend(expeditionEntries, name, { open() {}, ...expeditionEntries.get(name), ...entry });
}

export const standInPopup = (name: DailyPopupName, popup: DailyPopup): void => lend(dailyPopups, name, popup);

/** Keeps the features' daily popups shut, for a test that lets offers open but is not about those. */
export function withoutDailyPopups(): void {
  for (const name of dailyPopups.keys()) standInPopup(name, { due: () => false, open() {} });
}

/** The main screen at its fullest: every feature has something to offer, and all events begin their week at once. */
export function showEveryButton(): void {
  for (const entry of [...mainEntries.values()]) {
    let endTime = 0;
    const event = () => ({ startTime: 0, endTime: endTime ||= G.time + secondsAWeek });
    standInButton(entry.name, { ...entry, shown: () => true, event: entry.event && event });
  }
}

/** Stands in for a feature of the server, and keeps the requests. */
export function standInReply<C extends Call>({ network }: Game, call: C, reply: ReplyOf<C>): RequestOf<C>[] {
  const asked: RequestOf<C>[] = [];
  const { toServer } = network;
  network.toServer = (frame, code) => {
    if (code !== codeOf(call)) return toServer(frame, code);
    asked.push(decodeRequest(call, decodeFrame(frame).payload));
    network.inject(replyFrame(call, reply));
    return [];
  };
  return asked;
}

/**
 * From now on, the server's answers of this kind carry these fields instead of their own. A function makes them from
 * the answer.
 */
export function changeAnswer<A extends Answer>(
  { network }: Game,
  answer: A,
  fields: Partial<ReplyOf<A>> | ((reply: ReplyOf<A>) => Partial<ReplyOf<A>>),
): void {
  const { toClient } = network;
  network.toClient = (sent, code) =>
    toClient(sent, code).map((frame) => {
      if (code !== codeOf(answer)) return frame;
      const reply = decodeReply(answer, frame.subarray(4)) as ReplyOf<A>;
      return replyFrame(answer, { ...reply, ...typeof fields === 'function' ? fields(reply) : fields });
    });
}

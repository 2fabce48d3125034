/** The few flags of the store that live on the device. Their day is that of its time zone, not the server's. */
import { host } from '#engine';
import type { NoticeData } from '#protocol/messages/alliance/mail';
import { localMidnight, now } from '../util/clock.ts';
import { parseJson } from '../util/collections.ts';
import { getServerData, setServerData } from '../util/storage.ts';
import { store } from './records.ts';

const noPopups = { spcj: false, splb: false, sevenDay: false, sign: false, houserBox: false };

/** Which automatic popups were shown: the first two once a server, the others once a day. */
export type ShownPopups = typeof noPopups;

/** A stored JSON object; anything else counts as an empty one. */
export function storedObject(text: string | undefined): Record<string, unknown> {
  const value = parseJson(text);
  return typeof value === 'object' && !Array.isArray(value) ? { ...value } : {};
}

export const getUITC = (): ShownPopups => ({ ...noPopups, ...storedObject(getServerData('UITC')) });

const writeUITC = (shown: ShownPopups) => setServerData('UITC', JSON.stringify(shown));

export function saveUITC(popup: keyof ShownPopups): void {
  if (getServerData('UITC') !== undefined) writeUITC({ ...getUITC(), [popup]: true });
}

export function setBuyJump(skip: boolean): void {
  store.pinfo.isBuyJump = skip;
  setServerData('BuyJump', skip);
}

/** Stores `signData.TCnum`. */
export function saveTs(count: number): void {
  host.storage.set('TCnum', String(count));
}

/** Reads the day's flags back, or clears them when a midnight has passed since they were written. */
export function openDeviceDay(): void {
  const isSameDay = Number(storedObject(getServerData('towDay')).twoTimeMs) > now() * 1000;
  if (!isSameDay) setServerData('towDay', JSON.stringify({ twoTimeMs: localMidnight(() => 1) }));
  store.signData.TCnum = isSameDay && Number(host.storage.get('TCnum')) || 0;
  saveTs(store.signData.TCnum);
  setBuyJump(isSameDay && getServerData('BuyJump') === 'true');
  writeUITC({ ...getUITC(), ...!isSameDay && { sevenDay: false, sign: false, houserBox: false } });
}

const isRead = (notice: { id: number }) => Number(store.noticeDataRead.includes(notice.id));

/** Takes the notices, and puts those that were read on this device last. */
export function takeNotices(notices: readonly NoticeData[]): void {
  const read = parseJson(host.storage.get('noticeData'));
  store.noticeDataRead = Array.isArray(read) ? read : [];
  store.noticeData = [...notices].sort((a, b) => isRead(a) - isRead(b));
}

export function saveNoticeData(id: number): void {
  if (!store.noticeDataRead.includes(id)) store.noticeDataRead.push(id);
  host.storage.set('noticeData', JSON.stringify(store.noticeDataRead));
}

/** The order of the notice board: unread ones first, and within each group the newest. */
export const gameGGSet = (notices: readonly NoticeData[]): NoticeData[] =>
  [...notices].sort((a, b) => isRead(a) - isRead(b) || b.createdAt - a.createdAt);

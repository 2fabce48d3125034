/*
 * Gathers helpers from the clock, text, collection, storage, display and game modules into one
 * object, so that a feature can reach them through a single import. Nearly all members are the
 * imported functions themselves, some under a second name: `getjsonArr` and `valuesOfObject` are
 * the same function. The storage module is spread in whole, so each of its exports becomes a
 * member, and a name that it shared with an entry above it would replace that entry.
 */
import { escapeMarkup, log } from '#engine';
import { getMapData } from '#rules/tables';
import { loadJson } from './config/tables.ts';
import { autoInitUI } from './display/nodes.ts';
import { skeleton } from './display/skeleton.ts';
import { isUnlockModel } from './navigation/unlocks.ts';
import { session } from './session.ts';
import { getSkinSuit } from './store/generals.ts';
import {
  dateStrChangeTimeTamp,
  getCreateDay,
  getMondayZeroTime,
  getSeverDay,
  getSundayTimestamp,
  getTodayZeroTime,
  getWeekDates,
  time,
  timeTongbu,
} from './util/clock.ts';
import {
  arrayShuffle,
  inArray,
  isHavItem,
  keysOfObject,
  mixin,
  rand,
  sortArrayByKey,
  stringify,
  UUID,
  valuesOfObject,
} from './util/collections.ts';
import { timeout } from './util/countdown.ts';
import { getLeveData } from './util/levelData.ts';
import { Pool } from './util/pools.ts';
import * as storage from './util/storage.ts';
import { getBigNumAbb, numToChinese, richSTR, STR, toFixed } from './util/text.ts';
import { moment, timeLeft, timeToStr } from './util/timeText.ts';
import { lookVideoAd } from './util/video.ts';

/** The utilities that every feature uses. */
export const X = {
  // The clock
  time,
  timeTongbu,
  getTodayZeroTime,
  getMondayZeroTime,
  getCreateDay,
  getSeverDay,
  getWeekDates,
  getSundayTimestamp,
  dateStrChangeTimeTamp,
  timeout,
  // Texts
  STR,
  richSTR,
  /** Escapes what a player wrote, before it enters rich text. */
  escape: escapeMarkup,
  timeToStr,
  timeLeft,
  moment,
  numToChinese,
  getBigNumAbb,
  toFixed,
  stringify,
  // Lists and tables
  mixin,
  isHavItem,
  keysOfObject,
  valuesOfObject,
  rand,
  arrayShuffle,
  inArray,
  sortArrayByKey,
  getMapData,
  getjsonArr: valuesOfObject,
  loadJson,
  // The device
  ...storage,
  UUID,
  lookVideoAd,
  /** Logs, except inside a mini-game host. No screen uses it. */
  consoleX(...values: unknown[]): void {
    // The flag is read at each call, so a change to the session takes effect with the next
    // message.
    if (!session.G_isMobile) log.info(...values);
  },
  // Nodes
  autoInitUI,
  Pool,
  skeleton,
  // The game
  isUnlockModel,
  getLeveData,
  getSkinSuit,
};

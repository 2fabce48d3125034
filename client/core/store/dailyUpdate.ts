/*
 * Writes the values of a daily push into the store's existing records, so whatever the push isn't
 * read for, such as `recruitCount`, stays as it was. The features get the same push afterwards
 * through a hook.
 */
import type { PushDailyUpdate } from '#protocol/messages/login';
import { hooks } from '../services.ts';
import { transformation } from '../util/collections.ts';
import { copyFields, copySent, store } from './records.ts';

/** Takes the values of the server's new day. The store resets nothing on its own. */
export function updataTimeData(push: PushDailyUpdate): void {
  copyFields(store.signData, push, [
    'dailyFree',
    'xycjNum',
    'xycjId',
    'hsGoodList',
    'hsBuyStata',
    'jxGoodList',
    'jxBuyStata',
    'shopUpdateNum',
    'hsUpdateNum',
    'shareCount',
  ]);
  store.signData.yqlbStata = transformation(push.yqlbStata);
  store.signData.bossTZNum = transformation(push.bossTZNum);
  copyFields(store.buyData, push, [
    'perCardGet',
    'monthCardGet',
    'weekCardGet',
    'jumpAdNum',
    'freeCard',
    'buyCoin',
    'buyCoinCount',
    'monthCardNum',
    'weekCardNum',
  ]);
  store.chuZData.xslbTime = push.xslbTime;
  // Assigned by hand because the two sides spell the name differently, while a `copyFields` list
  // uses one name for both.
  store.pinfo.xycWj = push.XycWj;
  copyFields(store.starSaverData, push, ['slFreeCount']);
  copySent(store.starSaverData, push, [
    'ygkdData',
    'ygjkData',
    'ygjyData',
    'ygkdBar',
    'ygjkBar',
    'ygjyBar',
  ]);
  copyFields(store.zhugData.jjcData, push, ['playCount', 'dailyAward']);
  // Comes last, so that a listener which reads the store finds the new day's values there.
  hooks.emit('dailyUpdate', push);
}

import { openWindows } from '#core/screens/openWindows';
import { type PackType, packTypes } from '#rules/limitedPacks';
import { secondsADay } from '#server/core/index';
import type { Gallery } from '#testing';
import { buyWithVouchers, goShopping } from '#testing/welfare';
import { UI_LimitedTime } from './UI_LimitedTime.tsx';

function onDay(day: number, type?: PackType) {
  const game = goShopping('btn_limitedTime', {
    prepare: ({ account }) => account.createTime -= (day - 1) * secondsADay,
  });
  for (const popup of openWindows.popups.values())
    if (type && popup instanceof UI_LimitedTime) popup.showFamily(type);
  return game.wait(0.5);
}

export const gallery: Gallery = {
  'welfare-limited-skin': () => buyWithVouchers(buyWithVouchers(onDay(1))),
  'welfare-limited-resources': () => onDay(5),
  'welfare-limited-mounts': () => onDay(8),
  'welfare-limited-weapons': () => onDay(11),
  'welfare-limited-beasts-expired': () => onDay(19),
  'welfare-limited-strip-end': () => onDay(20),
  'welfare-limited-myths': () => onDay(16, packTypes.myths),
};

import { secondsADay } from '#rules/time';
import { STR } from './text.ts';

const MINUTE = 60;
const HOUR = 3600;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Replaces the letters of a format, whatever their case. Longer ones must be named first. */
function fill(format: string, parts: Record<string, string | number>): string {
  const letters = new RegExp(Object.keys(parts).join('|'), 'gi');
  return format.replace(letters, (letter) => String(parts[letter.toLowerCase()]));
}

/** Writes a moment in the device's time zone. "m" is the month, "mm" the minutes. */
export function timeToStr(seconds: number, format = 'y-m-d h:mm:s'): string {
  const date = new Date(seconds * 1000);
  return fill(format, {
    y: date.getFullYear(),
    mm: twoDigits(date.getMinutes()),
    m: date.getMonth() + 1,
    d: date.getDate(),
    h: date.getHours(),
    s: twoDigits(date.getSeconds()),
  });
}

/** Writes the time that a countdown has left. The largest unit of the format takes all that is above it. */
export function timeLeft(seconds: number, format = 'h:mm:s'): string {
  const left = Math.max(0, Math.floor(seconds));
  const hasDays = /d/i.test(format);
  const hasHours = hasDays || /h/i.test(format);
  return fill(format, {
    mm: twoDigits(Math.floor((hasHours ? left % HOUR : left) / MINUTE)),
    h: hasDays ? twoDigits(Math.floor(left % secondsADay / HOUR)) : Math.floor(left / HOUR),
    d: Math.floor(left / secondsADay),
    s: twoDigits(left % MINUTE),
  });
}

/** Writes a duration as "00:59", or with hours as "01:00:59". Mode 0 always shows the hours. */
export function G_time(seconds: number, mode?: number): string {
  const [hours, ...rest] = timeLeft(seconds).split(':');
  return (hours === '0' && mode !== 0 ? rest : [hours.padStart(2, '0'), ...rest]).join(':');
}

/** How old a letter or notice is: whole days, else whole hours. */
export function ageText(seconds: number): string {
  const hours = Math.floor(seconds / HOUR);
  if (hours >= 24) return `${Math.floor(hours / 24)}天前`;
  return hours > 0 ? `${hours}小时前` : '今天';
}

const usualMoments = { d: '{1}天前', h: '{1}小时前', mm: '{1}分钟前', j: '刚刚' };

/** Says how long ago something was, up to seven days. */
export function moment(seconds: number, texts = usualMoments): string {
  const passed = Math.abs(seconds);
  if (passed >= secondsADay) return STR(texts.d, Math.min(7, Math.floor(passed / secondsADay)));
  if (passed >= HOUR) return STR(texts.h, Math.floor(passed / HOUR));
  return passed >= MINUTE ? STR(texts.mm, Math.floor(passed / MINUTE)) : texts.j;
}

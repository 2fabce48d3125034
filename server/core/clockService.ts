/** The endpoint behind `npm run clock`, by which a person tries tomorrow today. */
import { secondsADay, secondsAnHour } from './calendar.ts';
import type { Endpoint } from './feature.ts';

const units: Record<string, number> = { s: 1, m: 60, h: secondsAnHour, d: secondsADay, w: 7 * secondsADay };

/** `leap` moves the server's clock, and tells the time that it then shows. */
export const clockEndpoints = (leap: (seconds: number) => number): Record<string, Endpoint> => ({
  'POST /clock/move'(_context, fields) {
    // The clock only moves forwards, since a daily reset can't be undone.
    const [, count, unit] = /^(\d{1,4})([smhdw])$/.exec(fields.get('by') ?? '') ?? [];
    if (!unit)
      return { code: 400, msg: 'Say how far the clock shall go forwards, as in 90s, 30m, 12h, 1d or 2w.' };
    return { code: 200, msg: '', data: { now: leap(Number(count) * units[unit]) } };
  },
});

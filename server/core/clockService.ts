/** Lets a person try tomorrow today: `npm run clock` speaks to this. */
import { secondsADay } from './calendar.ts';
import type { AccountKey } from './database.ts';
import type { Endpoint } from './feature.ts';
import { serverOf } from './servers.ts';

const units: Record<string, number> = { s: 1, m: 60, h: 3600, d: secondsADay, w: 7 * secondsADay };

const failure = (msg: string) => ({ code: 400, msg });

/** `leap` moves the clock of an account, or else of the whole server, and tells the time that it then shows. */
export const clockEndpoints = (
  leap: (seconds: number, key?: AccountKey) => number,
): Record<string, Endpoint> => ({
  'POST /clock/move'(world, fields) {
    // Only forwards: a day that was reset can't be had back.
    const [, count, unit] = /^(\d{1,4})([smhdw])$/.exec(fields.get('by') ?? '') ?? [];
    if (!unit) return failure('Say how far the clock shall go forwards, as in 90s, 30m, 12h, 1d or 2w.');
    const server = fields.get('server');
    const key = server ? { serverIndex: Number(server), login: fields.get('login') || '1' } : undefined;
    if (key && !(serverOf(key.serverIndex) && world.database.account(key)))
      return failure(`The account "${key.login}" has not played on the server ${server}.`);
    return { code: 200, msg: '', data: { now: leap(Number(count) * units[unit], key) } };
  },
});

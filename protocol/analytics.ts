/** The reports of the analytics service: forms, signed with a secret that client and service share. */
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { toUtf8 } from './utf8.ts';

/** The secret of a client and a server that were given no other in their settings. */
export const developmentAnalyticsSecret = 'development000000000000000000000';

export const reportNames = [
  'load',
  'login',
  'level',
  'custom_event',
  'guide',
  'video',
  'online_time',
] as const;
export type ReportName = typeof reportNames[number];

export type ReportFields = Readonly<Record<string, string | number>>;

export function signReport(fields: ReportFields, secret: string): string {
  const pairs = Object.keys(fields).sort().map((name) => `${name}=${fields[name]}&`);
  return bytesToHex(md5(toUtf8(pairs.join('') + secret)));
}

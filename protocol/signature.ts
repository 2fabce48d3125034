import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { toUtf8 } from './utf8.ts';

/** The sign word of a client and a server that were given no other in their settings. */
export const developmentSignWord = 'peachy';

/** The `check` of a battle result: HMAC-SHA256, keyed with the word, of the numbers and the word in a row. */
export function signResult(numbers: readonly number[], signWord: string): string {
  const signed = numbers.map(Math.trunc).join('') + signWord;
  return bytesToHex(hmac(sha256, toUtf8(signWord), toUtf8(signed)));
}

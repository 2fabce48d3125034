// UTF-8 is converted by hand, because mini-game hosts have no TextEncoder or TextDecoder.

const replacement = 0xfffd;
/**
 * Surrogates are halves of UTF-16 pairs and have no UTF-8 form of their own.
 */
const isSurrogate = (point: number) => point >= 0xd800 && point <= 0xdfff;

export function toUtf8(text: string): Uint8Array {
  const bytes: number[] = [];
  for (const character of text) {
    const found = character.codePointAt(0) ?? replacement;
    // Iterating a string yields whole pairs as one character, so only an unpaired half is replaced
    // here.
    const point = isSurrogate(found) ? replacement : found;
    const tail = (shift: number) => 0x80 | ((point >> shift) & 0x3f);
    if (point < 0x80) bytes.push(point);
    else if (point < 0x800) bytes.push(0xc0 | (point >> 6), tail(0));
    else if (point < 0x10000) bytes.push(0xe0 | (point >> 12), tail(6), tail(0));
    else bytes.push(0xf0 | (point >> 18), tail(12), tail(6), tail(0));
  }
  return Uint8Array.from(bytes);
}

/** Bytes that are no part of a well-formed character are skipped. */
export function fromUtf8(bytes: Uint8Array): string {
  let text = '';
  for (let at = 0; at < bytes.length;) {
    const lead = bytes[at++];
    if (lead < 0x80) {
      text += String.fromCharCode(lead);
      continue;
    }
    if (lead < 0xc0 || lead > 0xf4) continue;
    let missing = lead < 0xe0 ? 1 : lead < 0xf0 ? 2 : 3;
    // The mask keeps the lead's payload: five, four or three bits for one, two or three missing
    // bytes. E4 BD A0 starts with 4, then becomes 0x13D and 0x4F60.
    let point = lead & (0x3f >> missing);
    // A byte that doesn't continue the character stays unread and is tried as the next lead. Past
    // the end, `undefined & 0xc0` is 0, which also stops the loop.
    for (; missing > 0 && (bytes[at] & 0xc0) === 0x80; missing--) point = (point << 6) | (bytes[at++] & 0x3f);
    if (missing === 0 && point <= 0x10ffff) text += String.fromCodePoint(point);
  }
  return text;
}

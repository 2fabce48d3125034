/** The protocol-buffers wire format: varints, doubles and length-delimited blocks. */

/** Thrown for input that is no message of the schema. */
export class MalformedError extends Error {}

export const wireType = { varint: 0, fixed64: 1, delimited: 2, fixed32: 5 } as const;

const word = 2 ** 32;
const scratch = new DataView(new ArrayBuffer(8));

export class Writer {
  private readonly bytes: number[] = [];

  /** A signed 64-bit integer; a fraction is cut off. */
  varint(value: number): void {
    // The negated comparison also refuses NaN, for which every comparison is false.
    if (!(Math.abs(value) < 2 ** 63)) throw new RangeError(`${value} is no 64-bit integer`);
    const whole = Math.trunc(value);
    let low = whole >>> 0;
    // Rounding down, not towards zero, gives the upper half in two's complement: -1 becomes two
    // halves of 0xffffffff and takes ten bytes.
    let high = Math.floor(whole / word) >>> 0;
    while (high > 0 || low > 0x7f) {
      this.bytes.push((low & 0x7f) | 0x80);
      // The lowest seven bits of `high` move into the top of `low`. 300 is written as AC 02.
      low = ((low >>> 7) | (high << 25)) >>> 0;
      high >>>= 7;
    }
    this.bytes.push(low);
  }

  tag(field: number, wire: number): void {
    this.varint(field * 8 + wire);
  }

  double(value: number): void {
    scratch.setFloat64(0, value, true);
    for (let at = 0; at < 8; at++) this.bytes.push(scratch.getUint8(at));
  }

  block(bytes: ArrayLike<number>): void {
    this.varint(bytes.length);
    for (let at = 0; at < bytes.length; at++) this.bytes.push(bytes[at]);
  }

  /** A block of whatever `fill` writes. */
  nested(fill: (inner: Writer) => void): void {
    // The length goes before the content but is known only once `fill` has returned, hence a
    // separate writer.
    const inner = new Writer();
    fill(inner);
    this.block(inner.bytes);
  }

  finish(): Uint8Array {
    return Uint8Array.from(this.bytes);
  }
}

export class Reader {
  private at = 0;

  constructor(private readonly bytes: Uint8Array) {}

  get done(): boolean {
    return this.at >= this.bytes.length;
  }

  varint(): number {
    let low = 0;
    let high = 0;
    for (let shift = 0; shift < 70; shift += 7) {
      if (this.done) throw new MalformedError('a number is cut off');
      const byte = this.bytes[this.at++];
      const bits = byte & 0x7f;
      if (shift < 32) low |= bits << shift;
      // The fifth byte straddles the halves: four of its bits end `low`, the other three begin
      // `high`.
      if (shift === 28) high |= bits >> 4;
      if (shift > 32) high |= bits << (shift - 32);
      // `high` stays signed while `low` is made unsigned, so ten bytes of -1 give -2 ** 32 +
      // 4294967295, which is -1. Beyond 2 ** 53 the result is rounded.
      if (byte < 0x80) return high * word + (low >>> 0);
    }
    throw new MalformedError('a number is too long');
  }

  double(): number {
    // `scratch` is shared by all readers and writers, so it is filled and read within one call.
    this.take(8).forEach((byte, at) => scratch.setUint8(at, byte));
    return scratch.getFloat64(0, true);
  }

  block(): Uint8Array {
    return this.take(this.varint());
  }

  /** Passes over a field that this side's schema does not know. */
  skip(wire: number): void {
    if (wire === wireType.varint) this.varint();
    else if (wire === wireType.fixed64) this.take(8);
    else if (wire === wireType.delimited) this.block();
    else if (wire === wireType.fixed32) this.take(4);
    else throw new MalformedError(`unknown wire type ${wire}`);
  }

  private take(length: number): Uint8Array {
    // A length read by `varint` can be negative. The check comes before `at` moves.
    if (length < 0 || length > this.bytes.length - this.at) throw new MalformedError('a field is cut off');
    // The result is a view of the input's memory, not a copy.
    return this.bytes.subarray(this.at, this.at += length);
  }
}

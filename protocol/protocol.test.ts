/*
 * Pins the wire format by fixed bytes rather than by round trips alone, so that a change made
 * alike in encoder and decoder still fails. One sample record goes through the protobuf codec, the
 * strict and lenient JSON readers and `trim`; then come frames, the table of codes and the
 * signature of results. The tests share only constants and can run in any order.
 */
import { createHmac } from 'node:crypto';
import { describe, expect, test } from 'vitest';
import { answerOf, callOf, codeOf, decodeReply, decodeRequest, encodeRequest } from './calls.ts';
import { decodeFrame, decodeJson, encodeFrame, encodeJson } from './frame.ts';
import { MsgType } from './MsgType.ts';
import { bool, float, int, list, map, message, optional, retired, text } from './schema.ts';
import { signResult } from './signature.ts';
import { MalformedError } from './wire.ts';

const Inner = message({ n: int });
/**
 * The places give the tags in the cases below: place times 8 plus wire type, so `ratio`, the
 * seventh, as fixed64 is 57, hex 39.
 */
const Sample = message({
  n: int,
  name: text,
  inner: Inner,
  numbers: list(int),
  maybe: optional(int),
  byId: map(Inner),
  ratio: float,
  on: bool,
});
const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
const bytes = (digits: string) => Uint8Array.from(Buffer.from(digits, 'hex'));

describe('the protobuf form', () => {
  // 150 is split into groups of seven bits, lowest first: 96 01. A negative number takes ten
  // bytes, as int64 in two's complement.
  test.each([
    [{ n: 150 }, '089601'],
    [{ n: 0 }, '0800'],
    [{ n: -2 }, '08feffffffffffffffff01'],
    [{ n: 2 ** 53 - 1 }, '08ffffffffffffff0f'],
    [{ name: '鸡🐔' }, '1207e9b8a1f09f9094'],
    [{ inner: { n: 150 } }, '1a03089601'],
    [{ numbers: [3, 270, 86942] }, '2206038e029ea705'],
    [{ byId: { 7: { n: 1 } } }, '3206080712020801'],
    [{ ratio: 1.5, on: true }, '39000000000000f83f4001'],
  ])('of %j is the standard one', (fields, digits) => {
    expect(hex(Sample.encode(fields))).toBe(digits);
    expect(Sample.decode(bytes(digits))).toEqual(Sample.create(fields));
  });

  test('tells an absent optional field from 0, and reads other absent fields as empty', () => {
    // `maybe` is missing here on purpose: `toStrictEqual` would also fail on a key that is present
    // but undefined.
    const empty = { n: 0, name: '', inner: { n: 0 }, numbers: [], byId: {}, ratio: 0, on: false };
    expect(Sample.decode(Sample.encode({}))).toStrictEqual(empty);
    expect(Sample.decode(Sample.encode({ maybe: 0 }))).toStrictEqual({ ...empty, maybe: 0 });
  });

  test('keeps the place of a retired field, and passes over what an older peer says there', () => {
    // `on` is third, so its tag is 18; without the retired place it would be 10.
    const Later = message({ n: int, former: retired, on: bool });
    expect(hex(Later.encode({ n: 1, on: true }))).toBe('08011801');
    expect(Later.decode(bytes('0801' + '1203e9b8a1' + '1801'))).toEqual({ n: 1, on: true });
  });

  test('of a newer or unpacking peer is understood', () => {
    // Field 4 comes twice as a bare varint, around an unknown field 15 that must be skipped by its
    // length.
    expect(Sample.decode(bytes('2001' + '7a02abcd' + '2002')).numbers).toEqual([1, 2]);
  });

  // In order: no value, a varint cut off, a block shorter than its length, a wrong wire type,
  // field number 0, a group, a varint that is too long, and NaN.
  test.each(['08', '0896', '1205aa', '0a00', '00', '7b', '08ffffffffffffffffffff01', '39000000000000f87f'])(
    'refuses %s',
    (digits) => expect(() => Sample.decode(bytes(digits))).toThrow(MalformedError),
  );
});

describe('the JSON form', () => {
  test('keeps characters beyond 16 bits and reads null as an empty record', () => {
    expect(decodeJson(encodeJson({ name: 'é鸡𠮷🐔' }))).toEqual({ name: 'é鸡𠮷🐔' });
    expect(decodeJson(Buffer.from('null'))).toEqual({});
  });

  // Lenient reading would accept these seven, 1.5 as 1 for instance; the two added below fail
  // either way.
  const careless = [{ n: '1' }, { n: 1.5 }, { numbers: { 0: 3 } }, { inner: [] }, [], { on: 1 }, { name: 5 }];
  test.each([...careless, { numbers: 3 }, { byId: { x: {} } }])(
    'of a request refuses %j',
    (body) => expect(() => Sample.parse(body)).toThrow(MalformedError),
  );

  test.each([
    [{ n: '12', name: 12, ratio: '0.5', on: 1 }, { n: 12, name: '12', ratio: 0.5, on: true }],
    [{ n: '', ratio: null, inner: [], byId: [] }, {}],
    [{ n: 3.9, numbers: { 0: 1, 1: '2', 2: null } }, { n: 3, numbers: [1, 2, 0] }],
    [{ byId: [{ key: 7, value: { n: 1 } }] }, { byId: { 7: { n: 1 } } }],
    [[], {}],
  ])('of a reply reads %j as %j', (body, fields) => {
    expect(Sample.parse(body, true)).toEqual(Sample.create(fields));
  });

  test.each([
    { n: 'many' },
    { n: {} },
    { numbers: 3 },
    { numbers: { x: 1 } },
    { inner: [1] },
    { on: 2 },
    'text',
  ])(
    'of a reply refuses %j',
    (body) => expect(() => Sample.parse(body, true)).toThrow(MalformedError),
  );
});

test('a reply leaves out its zeros and what the schema does not name, but not an optional 0', () => {
  const body = {
    n: 0,
    name: '',
    inner: { n: 0, x: 1 },
    numbers: [0, 1],
    maybe: 0,
    byId: { 7: { n: 0 } },
    x: 1,
  };
  // `inner` trims to an empty record and goes, but key 7 stays because the map still has an entry,
  // and the 0 in the list holds its position.
  expect(Sample.trim(body)).toEqual({ numbers: [0, 1], maybe: 0, byId: { 7: {} } });
});

test('a frame is the big-endian code and the payload', () => {
  expect(hex(encodeFrame(codeOf('Heartbeat'), encodeRequest('Heartbeat', {})))).toBe('0000002f');
  // `subarray(1)` makes a view that starts inside its buffer, so the decoder must respect the
  // offset; 000186a1 is 100001.
  expect(decodeFrame(bytes('ff000186a17b').subarray(1))).toEqual({ code: 100001, payload: bytes('7b') });
  expect(() => decodeFrame(bytes('000001'))).toThrow(MalformedError);
});

test('every one of the 149 codes has its messages, and a name without a code travels under 0', () => {
  // A numeric enum lists its names among its values too, hence the filter.
  const codes = Object.values(MsgType).filter((code) => typeof code === 'number');
  expect(codes).toHaveLength(149);
  for (const code of codes) {
    const call = callOf(code);
    if (call) decodeRequest(call, encodeRequest(call, {}));
    expect(decodeReply(answerOf(code) ?? 'None', new Uint8Array())).toBeTypeOf('object');
  }
  expect(callOf(MsgType.YjzlGetAward)).toBe('YjzlGetAward');
  expect(codeOf('ResolveSkin')).toBe(0);
});

test('a result is signed with HMAC-SHA256 of its numbers and the word', () => {
  // The numbers are joined in decimal without separators, and the last exceeds 32 bits.
  expect(signResult([12, 34, 5_000_000_000], 'secret')).toBe(
    createHmac('sha256', 'secret').update('12345000000000secret').digest('hex'),
  );
});

/**
 * The language in which messages are written. One definition gives the TypeScript type, the protobuf codec and
 * the check of a JSON body; nothing is generated, because mini-game hosts forbid running generated code.
 *
 * Fields are numbered from 1 in the order in which they stand: add new ones at the end. A field that is missing
 * on the wire reads as 0, '', false, [] or an empty record, unless it is `optional`: then it stays absent.
 */
import { fromUtf8, toUtf8 } from './utf8.ts';
import { MalformedError, Reader, wireType, Writer } from './wire.ts';

export interface Field<T> {
  /** What a missing field reads as. */
  empty(): T;
  put(writer: Writer, number: number, value: T): void;
  /** Reads one occurrence; lists and maps add it to `sofar`. */
  take(reader: Reader, wire: number, sofar: T): T;
  /** Checks a value that came as JSON. */
  parse(value: unknown): T;
  /** What it is made of, for tools that make up values: the field within an optional, list or map; a record's fields. */
  readonly inner?: Field<unknown>;
  readonly fields?: Fields;
}

/** A field that occurs once, and so can be the element of a list or the value of a map. */
export interface Single<T> extends Field<T> {
  readonly wire: number;
  write(writer: Writer, value: T): void;
  read(reader: Reader): T;
}

export type Fields = Record<string, Field<unknown>>;

/** The type of the values of a field or message. */
export type Value<F> = F extends Field<infer T> ? T : never;

type OptionalKeys<F> = { [K in keyof F]: F[K] extends { readonly optional: true } ? K : never }[keyof F];
type Flat<T> = { [K in keyof T]: T[K] } & {};
export type Shape<F> = Flat<
  { [K in Exclude<keyof F, OptionalKeys<F>>]: Value<F[K]> } & { [K in OptionalKeys<F>]?: Value<F[K]> }
>;

/** A record of which any field, at any depth, may be left out. */
export type Draft<T> = T extends readonly (infer E)[] ? readonly Draft<E>[]
  : T extends object ? { [K in keyof T]?: Draft<T[K]> }
  : T;

export interface Codec<T> {
  readonly fields: Fields;
  /** The message with these fields, as the other side would read it. */
  create(fields?: Draft<T>): T;
  /** Writes exactly the fields that are given, zeros included. */
  encode(message: Draft<T> | T): Uint8Array;
  /** @throws MalformedError */
  decode(bytes: Uint8Array): T;
  /** @throws MalformedError */
  parse(value: unknown): T;
}

export interface Message<F extends Fields> extends Single<Shape<F>>, Codec<Shape<F>> {
  readonly fields: F;
}

function malformed(expected: string): never {
  throw new MalformedError(`expected ${expected}`);
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function single<T>(base: Omit<Single<T>, 'put' | 'take'>): Single<T> {
  return {
    ...base,
    put(writer, number, value) {
      writer.tag(number, base.wire);
      base.write(writer, value);
    },
    take: (reader, wire) => wire === base.wire ? base.read(reader) : malformed(`wire type ${base.wire}`),
  };
}

/** int64 */
export const int = single<number>({
  wire: wireType.varint,
  empty: () => 0,
  write: (writer, value) => writer.varint(value),
  read: (reader) => reader.varint(),
  parse: (value) => typeof value === 'number' && Number.isInteger(value) ? value : malformed('an integer'),
});

const finite = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) ? value : malformed('a number');

/** double */
export const float = single<number>({
  wire: wireType.fixed64,
  empty: () => 0,
  write: (writer, value) => writer.double(value),
  read: (reader) => finite(reader.double()),
  parse: finite,
});

export const bool = single<boolean>({
  wire: wireType.varint,
  empty: () => false,
  write: (writer, value) => writer.varint(value ? 1 : 0),
  read: (reader) => reader.varint() !== 0,
  parse: (value) => typeof value === 'boolean' ? value : malformed('true or false'),
});

export const text = single<string>({
  wire: wireType.delimited,
  empty: () => '',
  write: (writer, value) => writer.block(toUtf8(value)),
  read: (reader) => fromUtf8(reader.block()),
  parse: (value) => typeof value === 'string' ? value : malformed('a text'),
});

/** Two whole numbers, such as an item type and its count. */
export const pair = single<[number, number]>({
  wire: wireType.delimited,
  empty: () => [0, 0],
  write: (writer, values) => writer.nested((inner) => values.forEach((value) => int.write(inner, value))),
  read(reader) {
    const packed = new Reader(reader.block());
    return [int.read(packed), int.read(packed)];
  },
  parse: (value) =>
    Array.isArray(value) && value.length === 2
      ? [int.parse(value[0]), int.parse(value[1])]
      : malformed('a pair'),
});

/** A field whose absence means something else than 0. */
export function optional<T>(field: Field<T>): Field<T | undefined> & { readonly optional: true } {
  return {
    optional: true,
    inner: field,
    empty: () => undefined,
    put: (writer, number, value) => value === undefined || field.put(writer, number, value),
    take: (reader, wire, sofar) => field.take(reader, wire, sofar ?? field.empty()),
    parse: (value) => field.parse(value),
  };
}

/** Numbers and flags are written packed, and read packed or not. */
export function list<T>(element: Single<T>): Field<T[]> {
  const packs = element.wire !== wireType.delimited;
  return {
    inner: element,
    empty: () => [],
    put(writer, number, values) {
      if (!packs) return values.forEach((value) => element.put(writer, number, value));
      if (values.length === 0) return;
      writer.tag(number, wireType.delimited);
      writer.nested((inner) => values.forEach((value) => element.write(inner, value)));
    },
    take(reader, wire, values) {
      if (packs && wire === wireType.delimited) {
        for (const packed = new Reader(reader.block()); !packed.done;) values.push(element.read(packed));
      } else values.push(element.take(reader, wire, element.empty()));
      return values;
    },
    parse: (value) => Array.isArray(value) ? value.map((item) => element.parse(item)) : malformed('a list'),
  };
}

/** A list within a list. JSON nests them as they are; protobuf wraps the inner one in a record. */
export function row<T>(element: Single<T>): Single<T[]> {
  const values = list(element), wrapped: Single<{ value: T[] }> = record({ value: values });
  return {
    inner: element,
    ...single({
      wire: wireType.delimited,
      empty: values.empty,
      write: (writer, value) => wrapped.write(writer, { value }),
      read: (reader) => wrapped.read(reader).value,
      parse: values.parse,
    }),
  };
}

/** A map from whole numbers (ids, item types) to values. */
export function map<T>(element: Single<T>): Field<Record<number, T>> {
  const entry: Single<{ key: number; value: T }> = record({ key: int, value: element });
  return {
    inner: element,
    empty: () => ({}),
    put(writer, number, values) {
      for (const [key, value] of Object.entries(values))
        entry.put(writer, number, { key: Number(key), value });
    },
    take(reader, wire, values) {
      const { key, value } = entry.take(reader, wire, entry.empty());
      values[key] = value;
      return values;
    },
    parse(value) {
      const entries = Object.entries(isRecord(value) ? value : malformed('a map'));
      return Object.fromEntries(entries.map(([key, item]) => [int.parse(Number(key)), element.parse(item)]));
    },
  };
}

/** Works on plain records; that they have the shape `T` of `fields` is what the callers' types say. */
function record<T>(fields: Fields): Single<T> & Codec<T> {
  const entries = Object.entries(fields);

  function complete(found: Record<string, unknown>): T {
    for (const [name, field] of entries) {
      const value = found[name] ?? field.empty();
      if (value !== undefined) found[name] = value;
    }
    return found as T;
  }

  function writeFields(writer: Writer, value: unknown): void {
    if (!isRecord(value)) throw new TypeError('a message must be a record');
    entries.forEach(([name, field], at) => {
      if (value[name] !== undefined && value[name] !== null) field.put(writer, at + 1, value[name]);
    });
  }

  function decode(bytes: Uint8Array): T {
    const found: Record<string, unknown> = {};
    for (const reader = new Reader(bytes); !reader.done;) {
      const tag = reader.varint();
      if (tag < 8) malformed('a field number');
      const known = entries[Math.floor(tag / 8) - 1];
      if (!known) reader.skip(tag % 8);
      else found[known[0]] = known[1].take(reader, tag % 8, found[known[0]] ?? known[1].empty());
    }
    return complete(found);
  }

  function parse(value: unknown): T {
    const given = isRecord(value) ? value : malformed('a record');
    const present = entries.filter(([name]) => given[name] !== undefined && given[name] !== null);
    return complete(Object.fromEntries(present.map(([name, field]) => [name, field.parse(given[name])])));
  }

  return {
    ...single<T>({
      wire: wireType.delimited,
      empty: () => complete({}),
      write: (writer, value) => writer.nested((inner) => writeFields(inner, value)),
      read: (reader) => decode(reader.block()),
      parse,
    }),
    fields,
    create: (given) => parse(given ?? {}),
    encode(value) {
      const writer = new Writer();
      writeFields(writer, value);
      return writer.finish();
    },
    decode,
  };
}

export function message<F extends Fields>(fields: F): Message<F> {
  return { ...record<Shape<F>>(fields), fields };
}

export interface JsonMessage<Request, Reply> {
  readonly code: number;
  readonly request: Codec<Request>;
  /** Also the form of the push under this code. */
  readonly reply: Codec<Reply>;
}

/** A message above code 100000, which travels as JSON. One that is only pushed has no `request`. */
export function json<Request extends Fields = {}, Reply extends Fields = {}>(
  code: number,
  { request, reply }: { request?: Request; reply?: Reply },
): JsonMessage<Shape<Request>, Shape<Reply>> {
  return { code, request: record(request ?? {}), reply: record(reply ?? {}) };
}

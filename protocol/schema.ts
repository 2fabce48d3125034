/**
 * The language in which messages are written. One definition gives the TypeScript type, the protobuf codec and
 * the check of a JSON body; nothing is generated, because mini-game hosts forbid running generated code.
 *
 * Fields are numbered from 1 in the order in which they stand: add new ones at the end, and let a former one keep its
 * place as `retired`. A field that is missing on the wire reads as 0, '', false, [] or an empty record, unless it is
 * `optional`: then it stays absent.
 *
 * Servers are written by others, in other languages, so what a server says in JSON is read `leniently`: a number may
 * stand for a text, an empty list for an empty record. What a client asks is read strictly.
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
  parse(value: unknown, leniently?: boolean): T;
  /** The value as a server sends it: without the zeros in its records, and without what the schema doesn't name. */
  trim(value: unknown): unknown;
  /** A field of our own servers, which those of others don't send. */
  readonly isOurs?: true;
  /** The type in the standard notation of protobuf. A `row` is a list within a list, which has no word there. */
  readonly kind:
    | 'int64'
    | 'double'
    | 'bool'
    | 'string'
    | 'pair'
    | 'repeated'
    | 'row'
    | 'map'
    | 'message'
    | 'retired';
  /** What the field is made of, for tools: the field within an optional, list or map; a record's fields. */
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
  parse(value: unknown, leniently?: boolean): T;
  trim(message: unknown): unknown;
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

/** Whether a trimmed value reads the same when it is missing. */
const isZero = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.keys(value).length === 0 : !value;

/** Numbers come as texts from some servers, and flags as 0 and 1. An empty text is 0. */
const numberIn = (value: unknown): unknown =>
  typeof value === 'string' || typeof value === 'boolean' ? Number(value) : value;

/** Some languages write a list as a record with the keys 0, 1, 2 … or 1, 2, 3 … */
function listIn(value: unknown, leniently = false): unknown[] {
  if (Array.isArray(value)) return value;
  const isList = leniently && isRecord(value) && Object.keys(value).every((key) => /^\d+$/.test(key));
  return isList ? Object.values(value) : malformed('a list');
}

/** Some languages can't tell an empty record from an empty list. */
function recordIn(value: unknown, leniently = false): Record<string, unknown> {
  if (isRecord(value)) return value;
  return leniently && Array.isArray(value) && value.length === 0 ? {} : malformed('a record');
}

type SingleBase<T> = Omit<Single<T>, 'put' | 'take' | 'trim'> & Partial<Pick<Single<T>, 'trim'>>;

function single<T>(base: SingleBase<T>): Single<T> {
  return {
    trim: (value) => value,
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
  kind: 'int64',
  wire: wireType.varint,
  empty: () => 0,
  write: (writer, value) => writer.varint(value),
  read: (reader) => reader.varint(),
  parse(value, leniently) {
    const number = leniently ? numberIn(value) : value;
    const whole = leniently && typeof number === 'number' ? Math.trunc(number) : number;
    return typeof whole === 'number' && Number.isInteger(whole) ? whole : malformed('an integer');
  },
});

const finite = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) ? value : malformed('a number');

/** double */
export const float = single<number>({
  kind: 'double',
  wire: wireType.fixed64,
  empty: () => 0,
  write: (writer, value) => writer.double(value),
  read: (reader) => finite(reader.double()),
  parse: (value, leniently) => finite(leniently ? numberIn(value) : value),
});

export const bool = single<boolean>({
  kind: 'bool',
  wire: wireType.varint,
  empty: () => false,
  write: (writer, value) => writer.varint(value ? 1 : 0),
  read: (reader) => reader.varint() !== 0,
  parse(value, leniently) {
    const number = leniently ? numberIn(value) : undefined;
    if (number === 0 || number === 1) return number === 1;
    return typeof value === 'boolean' ? value : malformed('true or false');
  },
});

export const text = single<string>({
  kind: 'string',
  wire: wireType.delimited,
  empty: () => '',
  write: (writer, value) => writer.block(toUtf8(value)),
  read: (reader) => fromUtf8(reader.block()),
  parse(value, leniently) {
    if (leniently && typeof value === 'number') return String(value);
    return typeof value === 'string' ? value : malformed('a text');
  },
});

/** Two whole numbers, such as an item type and its count. */
export const pair = single<[number, number]>({
  kind: 'pair',
  wire: wireType.delimited,
  empty: () => [0, 0],
  write: (writer, values) => writer.nested((inner) => values.forEach((value) => int.write(inner, value))),
  read(reader) {
    const packed = new Reader(reader.block());
    return [int.read(packed), int.read(packed)];
  },
  parse(value, leniently) {
    const values = listIn(value, leniently);
    return values.length === 2
      ? [int.parse(values[0], leniently), int.parse(values[1], leniently)]
      : malformed('a pair');
  },
});

/** A field whose absence means something else than 0. */
export function optional<T>(field: Field<T>): Field<T | undefined> & { readonly optional: true } {
  return {
    optional: true,
    kind: field.kind,
    inner: field,
    empty: () => undefined,
    put: (writer, number, value) => value === undefined || field.put(writer, number, value),
    take: (reader, wire, sofar) => field.take(reader, wire, sofar ?? field.empty()),
    parse: (value, leniently) => field.parse(value, leniently),
    trim: (value) => value === undefined ? undefined : field.trim(value),
  };
}

/** A private field of ours: other servers don't send it, and the client is right without it. */
export const ours = <T>(field: Field<T>) => ({ ...optional(field), isOurs: true } as const);

/** The place of a former field, so that no other gets its number. Nothing is written there, and nothing is read. */
export const retired: Field<undefined> & { readonly optional: true } = {
  optional: true,
  kind: 'retired',
  empty: () => undefined,
  put() {},
  take: (reader, wire) => void reader.skip(wire),
  parse: () => undefined,
  trim: () => undefined,
};

/** A list. Numbers and flags in it are written packed, and read packed or not. */
export function list<T>(element: Single<T>): Field<T[]> {
  const packs = element.wire !== wireType.delimited;
  return {
    kind: 'repeated',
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
    parse: (value, leniently) =>
      listIn(value, leniently).map((item) =>
        leniently && item === null ? element.empty() : element.parse(item, leniently)
      ),
    trim: (values) => listIn(values).map((item) => element.trim(item)),
  };
}

/** A list within a list. JSON nests them as they are; protobuf wraps the inner one in a record. */
export function row<T>(element: Single<T>): Single<T[]> {
  const values = list(element);
  const wrapped: Single<{ value: T[] }> = record({ value: values });
  return {
    inner: element,
    ...single({
      kind: 'row',
      wire: wireType.delimited,
      empty: values.empty,
      write: (writer, value) => wrapped.write(writer, { value }),
      read: (reader) => wrapped.read(reader).value,
      // Some servers wrap the inner list in JSON, too.
      parse: (value, leniently) =>
        values.parse(leniently && isRecord(value) && 'value' in value ? value.value : value, leniently),
      trim: values.trim,
    }),
  };
}

/** A map from whole numbers (ids, item types) to values. */
export function map<T>(element: Single<T>): Field<Record<number, T>> {
  const entry: Single<{ key: number; value: T }> = record({ key: int, value: element });
  return {
    kind: 'map',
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
    parse(value, leniently) {
      // Some servers list the entries, as protobuf does.
      if (leniently && Array.isArray(value)) {
        const listed = value.map((item) => entry.parse(item, leniently));
        return Object.fromEntries(listed.map((item) => [item.key, item.value]));
      }
      const entries = Object.entries(recordIn(value, leniently))
        .filter(([, item]) => !leniently || item !== null);
      return Object.fromEntries(
        entries.map(([key, item]) => [int.parse(Number(key)), element.parse(item, leniently)]),
      );
    },
    trim: (values) =>
      Object.fromEntries(Object.entries(recordIn(values)).map(([key, item]) => [key, element.trim(item)])),
  };
}

/**
 * The codec of a record with these fields. It works on plain records; that they have the shape `T` of `fields` is what
 * the callers' types say.
 */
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

  const presentIn = (given: Record<string, unknown>) =>
    entries.filter(([name]) => given[name] !== undefined && given[name] !== null);

  function parse(value: unknown, leniently?: boolean): T {
    const given = recordIn(value, leniently);
    return complete(
      Object.fromEntries(
        presentIn(given).map(([name, field]) => [name, field.parse(given[name], leniently)]),
      ),
    );
  }

  function trim(value: unknown): Record<string, unknown> {
    const given = recordIn(value);
    const trimmed = presentIn(given).map(([name, field]) => ({
      name,
      field,
      value: field.trim(given[name]),
    }));
    const told = trimmed.filter((entry) => 'optional' in entry.field || !isZero(entry.value));
    return Object.fromEntries(told.map((entry) => [entry.name, entry.value]));
  }

  return {
    ...single<T>({
      kind: 'message',
      wire: wireType.delimited,
      empty: () => complete({}),
      write: (writer, value) => writer.nested((inner) => writeFields(inner, value)),
      read: (reader) => decode(reader.block()),
      parse,
    }),
    trim,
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

export interface JsonMessage<Request, Reply, Push> {
  readonly code: number;
  /** Missing where the server only pushes. */
  readonly request?: Codec<Request>;
  readonly reply: Codec<Reply>;
  readonly push: Codec<Push>;
  /** The field by which a push is told from a reply. */
  readonly pushHas?: string;
  /** Whether an unasked frame only tells that the record has changed. */
  readonly isSignal: boolean;
}

/** The `push` of a message with which a server only tells that the record has changed: the client asks for it. */
export const signal: {} = {};

interface Forms<Request extends Fields, Reply extends Fields, Push extends Fields> {
  request?: Request;
  reply?: Reply;
  /** What the server says unasked, where that differs from the reply. */
  push?: Push;
  /** Where the reply and the push are both records: the field that only a push has. Nothing else tells them apart. */
  pushHas?: keyof Push & string;
}

/** A message above code 100000, which travels as JSON. One that is only pushed has no `request` and no `reply`. */
export function json<Push extends Fields>(
  code: number,
  forms: { request?: undefined; reply?: undefined; push: Push },
): JsonMessage<never, Shape<Push>, Shape<Push>>;
export function json<Request extends Fields = {}, Reply extends Fields = {}, Push extends Fields = Reply>(
  code: number,
  forms: Forms<Request, Reply, Push>,
): JsonMessage<Shape<Request>, Shape<Reply>, Shape<Push>>;
export function json(
  code: number,
  { request, reply, push, pushHas }: Forms<Fields, Fields, Fields>,
): JsonMessage<unknown, unknown, unknown> {
  const isPushOnly = push && !request && !reply;
  return {
    code,
    request: isPushOnly ? undefined : record(request ?? {}),
    reply: record(reply ?? push ?? {}),
    push: record(push ?? reply ?? {}),
    pushHas,
    isSignal: push === signal,
  };
}

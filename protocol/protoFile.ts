/** The schema in protobuf's standard notation, for servers in other languages. @public */
import { irregularReplies, irregularRequests } from './calls.ts';
import * as messages from './messages/index.ts';
import { MsgType } from './MsgType.ts';
import type { Field, Fields } from './schema.ts';

const inOrder = <Entry>(entries: Iterable<[name: string, entry: Entry]>) =>
  [...entries].sort(([one], [other]) => one < other ? -1 : 1);

/**
 * The fields of all records, by name. They are sorted, because a bundler lists a module's exports in another order, and
 * a record with two names takes the last.
 */
const records = new Map<string, Fields>(
  inOrder(Object.entries(messages)).flatMap(([name, entry]) =>
    'fields' in entry ? [[name, entry.fields]] : []
  ),
);
const names = new Map([...records].map(([name, fields]) => [fields, name]));

/** What travels in a frame of its own. The other records are written only if one of these holds them. */
const isFramed = (name: string) => /^(Appl|Reply|Push)|^(MsgError|LoginErr)$/.test(name);

const indented = (lines: string[]) => lines.map((line) => `  ${line}`);
const titled = (name: string) => name[0].toUpperCase() + name.slice(1);

/**
 * The lines of one message, which adds the records that it uses to `used`. A record without a name is defined within.
 * The fields of a JSON body have no numbers.
 */
function messageLines(name: string, fields: Fields, used: Set<string>, isJson = false): string[] {
  const nested: string[] = [];

  function typeOf(field: Field<unknown>, fieldName: string): string {
    const { kind, inner } = field;
    if ((kind === 'repeated' || isJson && kind === 'row') && inner)
      return `repeated ${typeOf(inner, fieldName)}`;
    if (kind === 'map' && inner) return `map<int64, ${typeOf(inner, fieldName)}>`;
    if (kind === 'pair' && !isJson) throw new Error(`${name}.${fieldName}: protobuf has no pair`);
    const made = kind === 'row' && inner
      ? { value: { ...inner, kind: 'repeated', inner } as Field<unknown> }
      : undefined;
    const record = made ?? unwrapped(field).fields;
    if (!record) return kind;
    const known = names.get(record);
    if (known) {
      used.add(known);
      return known;
    }
    const own = `${titled(fieldName)}${made ? 'Row' : 'Entry'}`;
    nested.push(...messageLines(own, record, used, isJson));
    return own;
  }

  const lines = Object.entries(fields).map(([fieldName, field], at) => {
    if (field.kind === 'retired')
      return isJson ? `reserved "${fieldName}";` : `reserved ${at + 1}; // ${fieldName}`;
    const hasPresence = 'optional' in field && !['repeated', 'map', 'message'].includes(field.kind);
    const type = typeOf(unwrapped(field), fieldName);
    const remark = field.isOurs ? ' // ours' : '';
    return `${hasPresence ? 'optional ' : ''}${type} ${fieldName}${isJson ? '' : ` = ${at + 1}`};${remark}`;
  });
  if (lines.length === 0) return [`message ${name} {}`];
  return [`message ${name} {`, ...indented([...nested, ...lines]), '}'];
}

/** The field within an optional one. */
const unwrapped = (field: Field<unknown>): Field<unknown> =>
  'optional' in field && field.inner ? field.inner : field;

const codes = Object.entries(MsgType).filter((entry): entry is [string, MsgType] =>
  typeof entry[1] === 'number'
);

/** The message of a code, where its name doesn't tell it. */
function remarkOn(name: string): string {
  const { [name]: request } = irregularRequests as Partial<Record<string, string>>;
  const { [name]: answer } = irregularReplies as Partial<Record<string, string>>;
  const remarks = [request && `asked with ${request}`, answer && `the server says ${answer}`].filter(Boolean);
  return remarks.length ? ` // ${remarks.join(', ')}` : '';
}

/** The codes of the JSON calls and their bodies, with those records that no protobuf message has. */
function jsonLines(inProtobuf: ReadonlyMap<string, string[]>): string[] {
  const calls = inOrder(Object.entries(messages)).flatMap(([name, entry]) =>
    'code' in entry ? [{ name, ...entry }] : []
  );
  const used = new Set<string>();
  const lines = calls.flatMap(({ name, request, reply, push }) => {
    const isPushed = !request || push.fields !== reply.fields;
    const sides = { Apply: request, Reply: request && reply, Push: isPushed ? push : undefined };
    return Object.entries(sides).flatMap(([side, body]) =>
      body && Object.keys(body.fields).length
        ? [...messageLines(side + name, body.fields, used, true), '']
        : []
    );
  });
  for (const name of used) {
    if (!inProtobuf.has(name)) lines.push(...messageLines(name, records.get(name) ?? {}, used, true), '');
  }
  return [
    'enum JsonCode {',
    ...indented(calls.map(({ name, code }) => `${name} = ${code};`)),
    '}',
    '',
    ...lines,
  ];
}

export function protoFile(): string {
  const used = new Set([...records.keys()].filter(isFramed));
  const lines = new Map<string, string[]>();
  // `messageLines` adds names to the set while the loop walks it, and the loop reaches those too.
  for (const name of used) lines.set(name, messageLines(name, records.get(name) ?? {}, used));
  return [
    '// Made from the schema: `npm test -- protoFile` checks it, and with PIN set to 1 writes it. See README.md.',
    'syntax = "proto3";',
    'package game;',
    '',
    '// The codes of the frames. A client asks N with the message ApplyN, and the server says ReplyN, but where a remark',
    '// names another message.',
    'enum MsgType {',
    ...indented(codes.map(([name, code]) => `MSG_${name} = ${code};${remarkOn(name)}`)),
    '}',
    '',
    ...inOrder(lines).flatMap(([, message]) => [...message, '']),
    '/*',
    'JSON. The codes above 100000 carry these bodies as JSON objects, in which a field is known by its name alone.',
    'A pair is a list of two whole numbers. Records that are not defined here are those above.',
    '',
    ...jsonLines(lines),
    '*/',
    '',
  ].join('\n');
}

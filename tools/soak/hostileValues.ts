/** Makes up requests from the schema: likely ones, and hostile variants of one that is known to work. */
import { bool, type Field, type Fields, float, int, text } from '#protocol/schema';
import type { Chance } from '#rules/chance';
import { GENERAL_COUNT } from '#rules/roles';

export type Body = Record<string, unknown>;

/** Hostile numbers: negative, zero, unknown, huge, fractional. */
const numbers = [-1, -7, 0, 99_999, 2 ** 31, Number.MAX_SAFE_INTEGER, -Number.MAX_SAFE_INTEGER, 1.5];
const texts = [
  '',
  '__proto__',
  'constructor',
  '<size=999>鸡',
  `'; DROP TABLE accounts; --`,
  '鸡'.repeat(20_000),
];
const LONG_LIST = 2000;

const isList = (field: Field<unknown>) => Array.isArray(field.empty());

/**
 * A request that the server may well take. `ids` are numbers that the account holds, which a request may have to name.
 */
export const likelyBody = (fields: Fields, chance: Chance, ids: readonly number[] = []): Body =>
  Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, likelyValue(field, chance, ids)]));

function likelyValue(field: Field<unknown>, chance: Chance, ids: readonly number[] = []): unknown {
  const { inner, fields } = field;
  if (fields) return likelyBody(fields, chance, ids);
  if (inner) {
    const value = likelyValue(inner, chance, ids);
    return 'optional' in field ? value : isList(field) ? [value] : { [chance.int(1, 5)]: value };
  }
  if (field === bool) return chance.percent(50);
  if (field === text) return '鸡';
  return ids.length && chance.percent(40)
    ? chance.pick(ids)
    : chance.pick([1, 1, 1, 0, 2, 3, chance.int(4, GENERAL_COUNT)]);
}

/** The body with one of its fields, at any depth, made hostile. */
export const hostileBodies = (fields: Fields, body: Body, chance: Chance): Body[] =>
  Object.entries(fields).flatMap(([name, field]) =>
    hostileValues(field, body[name] ?? likelyValue(field, chance), chance).map((value) => ({
      ...body,
      [name]: value,
    }))
  );

function hostileValues(field: Field<unknown>, honest: unknown, chance: Chance): unknown[] {
  const { inner, fields } = field;
  if (field === int) return [...numbers, Number(honest) + 1, Number(honest) - 1];
  if (field === float) return [...numbers, 1e308, -1e308, Infinity, NaN];
  if (field === text) return texts;
  if (fields) return hostileBodies(fields, honest as Body, chance);
  if (!inner) return [!honest];
  if ('optional' in field) return [undefined, ...hostileValues(inner, honest, chance)];

  const [[key, first] = ['1', likelyValue(inner, chance)], ...rest] = Object.entries(honest as object);
  const firsts = hostileValues(inner, first, chance);
  if (isList(field)) {
    return [
      [],
      Array(LONG_LIST).fill(first),
      ...firsts.map((value) => [value, ...rest.map(([, other]) => other)]),
    ];
  }
  return [
    {},
    ...numbers.map((hostile) => ({ [hostile]: first })),
    ...firsts.map((value) => ({ [key]: value })),
  ];
}

/** The body with the members of one of its lists named twice. */
export const doubledBodies = (body: Body): Body[] =>
  Object.entries(body).flatMap(([name, value]) =>
    Array.isArray(value) && value.length ? [{ ...body, [name]: [...value, ...value] }] : []
  );

/** Finds the item types in any table, by the names of its columns. */

const givingPairs =
  /reward|award|drop$|^(article|Normal|Luxury|brisk|achieve|prizes?|goodsGroup|kim|brands)$/i;
const costingPairs = /cost(Num)?$|^(exchange|consume|expend|foundryDeplete|price|Stone|lumber)$/i;
/** Columns that hold one item type. */
const givingTypes = /^(propType|rewardId|goodsId|exchangeId|fishId|hreo|Item)$/;

function typesOfPairs(value: unknown): number[] {
  if (!Array.isArray(value) || value.length === 0) return [];
  if (typeof value[0] !== 'number') return value.flatMap(typesOfPairs);
  // More than two numbers are a choice of types.
  return value.length > 2 ? value : [value[0]];
}

function typesIn(value: unknown, pairs: RegExp, single?: RegExp): number[] {
  if (typeof value !== 'object' || !value) return [];
  return Object.entries(value).flatMap(([column, inner]) => {
    if (typeof inner === 'number') return single?.test(column) ? [inner] : [];
    return [...pairs.test(column) ? typesOfPairs(inner) : [], ...typesIn(inner, pairs, single)];
  });
}

/** What the table pays, sells or lets the player find. */
export const itemsGivenIn = (table: unknown): number[] => typesIn(table, givingPairs, givingTypes);

export const itemTypesIn = (table: unknown): number[] => [
  ...itemsGivenIn(table),
  ...typesIn(table, costingPairs),
];

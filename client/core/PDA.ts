import { perRun, renew } from '#engine';

/** The data objects of the features. A feature adds its slot by declaration merging into '#core/PDA'. */
export interface Features {}

/** One data object a feature, each living for the whole run. */
export const PDA = {} as Features;

/** The data objects that tell of the player. */
const records: object[] = [];

/** Fills a slot, as the feature loads. The feature hands the object its part of every login through `onLogin`. */
export function defineFeature<Name extends keyof Features, Data extends Features[Name] & object>(
  name: Name,
  create: () => Data,
): Data {
  const data = perRun(create);
  PDA[name] = data;
  records.push(data);
  return data;
}

/** Empties the records of all features, since who enters now may be another player than before. */
export function forgetPlayer(): void {
  records.forEach(renew);
}

/** The paths that `clientOnly` was given, by record. */
export const clientOnlyPaths = new Map<object, string[]>();

/**
 * Says, as the feature loads, which fields of its data or of the store may differ from those of a freshly loaded
 * page: what the server never hears of, and what a window fetches anew whenever it opens. `npm run soak` compares
 * all others. A path is "field" or "field.within", in which "*" stands for any name or index.
 */
export function clientOnly(record: object, ...paths: string[]): void {
  clientOnlyPaths.set(record, [...clientOnlyPaths.get(record) ?? [], ...paths]);
}

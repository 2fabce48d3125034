import { perRun } from '#engine';

/** The data objects of the features. A room adds its slot by declaration merging into '#core/PDA'. */
export interface Features {}

/** One data object a feature, each living for the whole run. */
export const PDA = {} as Features;

/** Fills a slot, as the room loads. The room hands the object its part of every login through `onLogin`. */
export function defineFeature<Name extends keyof Features, Data extends Features[Name] & object>(
  name: Name,
  create: () => Data,
): Data {
  const data = perRun(create);
  PDA[name] = data;
  return data;
}

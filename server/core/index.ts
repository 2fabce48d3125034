/** What a feature needs of the server's core. */
export type { Account, Action } from './account.ts';
export { type Items, itemType, listCounter } from './awards.ts';
export { dayOf, secondsADay, startOfDay } from './calendar.ts';
export type { Context, ItemKind, Letter, Seller } from './context.ts';
export { Refusal, refuse } from './refusal.ts';
export type { Endpoint, Feature, Handlers } from './feature.ts';
export { fromPairs, toPairs, zeros } from './shapes.ts';
export { isDevelopmentLogin } from './tokens.ts';

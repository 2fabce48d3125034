/** What a feature needs of the server's core. */
export type { Account, Action } from './account.ts';
export { type Items, itemType, listCounter } from './awards.ts';
export {
  daily,
  dailyHours,
  dayOf,
  monthly,
  type Period,
  type Schedule,
  secondsADay,
  secondsAnHour,
  startOfDay,
  weekly,
  windows,
} from './calendar.ts';
export type { Context, ItemKind, Letter, Seller, ServerContext } from './context.ts';
export { Refusal, refuse } from './refusal.ts';
export type { Endpoint, Feature, Handlers, PeriodEnd } from './feature.ts';
export { type Scope, serverOf, serversIn } from './servers.ts';
export { SharedTable } from './sharedTable.ts';
export { fromPairs, sum, toPairs, zeros } from './lists.ts';
export { isDevelopmentLogin } from './tokens.ts';
export { checkUnlocked } from './unlocks.ts';

// The errands that fetch what a feature has waiting, one line each. The robot runs them in the order of their names.
export * from './alliance/alliance.ts';
export * from './events/eggs.ts';
export * from './lord/gear.ts';
export * from './lord/mounts.ts';
export * from './lord/ranch.ts';
export * from './modes/expedition.ts';
export * from './modes/invasion.ts';
export * from './modes/road.ts';
export * from './pvp/arena.ts';
export * from './shop/goldExchange.ts';
export * from './shop/market.ts';
export * from './shop/signIn.ts';
export * from './shop/store.ts';
export * from './shop/wheel.ts';
export * from './generals/adorn.ts';
export * from './pvp/ladders.ts';
export * from './shop/welfare.ts';

/** The whole schema. These files export messages only, since `calls.ts` files every export by its name. */
export * from './combatLog.ts';
export * from './common.ts';
export * from './connection.ts';
export * from './login.ts';
export * from './loginRecords.ts';
export * from './pay.ts';

export * from './account/index.ts';
export * from './alliance/index.ts';
export * from './battle/index.ts';
export * from './events/index.ts';
export * from './generals/index.ts';
export * from './lord/index.ts';
export * from './modes/index.ts';
export * from './pvp/index.ts';
export * from './shop/index.ts';

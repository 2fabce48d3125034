/** The whole schema, one line a room. These files export messages only: `calls.ts` files them by name. */
export * from './alliance.ts';
export * from './battle.ts';
export * from './common.ts';
export * from './events.ts';
export * from './floors.ts';
export * from './friends.ts';
export * from './generals.ts';
export * from './link.ts';
export * from './login.ts';
export * from './lord.ts';
export * from './mail.ts';
export * from './modes.ts';
export * from './pay.ts';
export * from './pvp.ts';
export * from './settings.ts';
export * from './shop.ts';
export * from './tasks.ts';

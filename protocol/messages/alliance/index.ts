export * from './boss.ts';
export * from './campWar.ts';
export * from './chat.ts';
export * from './friends.ts';
export * from './mail.ts';
export * from './membership.ts';
export * from './technology.ts';
export * from './war.ts';

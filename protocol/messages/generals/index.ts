export * from './astrology.ts';
export * from './contest.ts';
export * from './koiPond.ts';
export * from './recruit.ts';
export * from './roster.ts';
export * from './starSouls.ts';
export * from './tokens.ts';

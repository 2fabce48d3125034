export * from './bag.ts';
export * from './settings.ts';

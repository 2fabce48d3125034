export * from './Prizes.tsx';
export * from './splb.ts';

export * from './places.ts';
export * from './View_houseTask.tsx';

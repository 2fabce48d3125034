export * from './hud.ts';
export * from './stages.ts';

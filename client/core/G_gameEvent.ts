export { sceneBus as G_gameEvent } from './events.ts';
export type { SceneEvents } from './events.ts';

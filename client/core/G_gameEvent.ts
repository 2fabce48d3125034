export { sceneBus as G_gameEvent } from './events.ts';

/** Picking spare cards, shards or star souls to be melted down. */
export { OfferedGrade, setOfferedGrade } from './OfferedGrade.tsx';
export { PickButtons } from './PickButtons.tsx';
export { PickTray } from './PickTray.ts';
export { showHint } from './showHint.ts';

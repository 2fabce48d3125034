import './slots.ts';

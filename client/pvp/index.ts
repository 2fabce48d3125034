import './arena/index.ts';

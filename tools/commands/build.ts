import { buildDist } from '../release/index.ts';

await buildDist();
console.log('The client is in dist/; its settings are in dist/config.js.');

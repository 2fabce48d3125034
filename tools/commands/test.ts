/** `npm test` runs everything; `npm test -- mail` only the tests whose path has that word. */
import { check } from '../check/index.ts';
import { Advice, run } from '../run.ts';

const filters = process.argv.slice(2).map((word) => JSON.stringify(word)).join(' ');
const passed = await Promise.all([filters ? true : check(), run(`vitest run ${filters}`)]);
if (!passed.every(Boolean)) throw new Advice('Failed: see above.');

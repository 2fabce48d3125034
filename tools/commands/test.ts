/** `npm test` runs everything; `npm test -- mail` only the tests whose path has that word. */
import { check } from '../check/index.ts';
import { Advice, run } from '../run.ts';

if (/^20\.(\d|1[0-8])\./.test(process.versions.node)) {
  throw new Advice(
    `The test tools don't run on Node.js ${process.versions.node}: install version 20.19 or newer.`,
  );
}
const filters = process.argv.slice(2).map((word) => JSON.stringify(word)).join(' ');
const passed = await Promise.all([filters || check(), run(`vitest run ${filters}`)]);
if (!passed.every(Boolean)) throw new Advice('Failed: see above.');

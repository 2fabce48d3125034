// The way into every command. Plain JavaScript without packages, because it runs before they are installed.
import { spawnSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { packageState } from './packages.js';

// The paths below and in `packages.js` are relative to the project's root, wherever the command
// was called.
process.chdir(fileURLToPath(new URL('..', import.meta.url)));

function fail(sentence) {
  console.error(sentence);
  process.exit(1);
}

const [major, minor] = process.versions.node.split('.').map(Number);
/**
 * So 20.18, 22.11 and the whole of 21 are refused.
 */
const isNewEnough = major > 22 || (major === 22 && minor >= 12) || (major === 20 && minor >= 19);
if (!isNewEnough) {
  fail(`Node.js ${process.versions.node} is too old: install 20.19, or 22.12 and newer, from nodejs.org.`);
}

if (packageState() !== 'sound') {
  const { status } = spawnSync(process.execPath, ['tools/install.js'], { stdio: 'inherit' });
  if (status !== 0) {
    fail('The packages could not be installed: see above. On Windows, end the game first if it is running.');
  }
}

/**
 * Takes the name out, so that the command finds its own arguments from index 2 on.
 */
const [command] = process.argv.splice(2, 1);
import('tsx/esm/api')
  .then(({ register }) => {
    // Must come before the import, as Node.js then loads TypeScript through tsx.
    register();
    return import(`./commands/${command}.ts`);
  })
  .catch((error) => fail(error.name === 'Advice' ? error.message : error));

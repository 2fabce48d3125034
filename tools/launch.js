// The way into every command. Plain JavaScript without packages, because it runs before they are installed.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

function fail(sentence) {
  console.error(sentence);
  process.exit(1);
}

function readJson(path) {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return {};
  }
}

function packagesAreStale() {
  const { packages } = readJson('package-lock.json');
  const names = Object.keys(Object.assign({}, packages[''].dependencies, packages[''].devDependencies));
  return names.map((name) => `node_modules/${name}`)
    .some((folder) => readJson(`${folder}/package.json`).version !== packages[folder].version);
}

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  fail(`Node.js ${process.versions.node} is too old: install version 20.19 or newer from nodejs.org.`);
}

if (packagesAreStale()) {
  console.log('Installing the packages …');
  const { status } = spawnSync('npm install --include=dev --no-save', { stdio: 'inherit', shell: true });
  if (status !== 0) fail('The packages could not be installed: check the network, then try again.');
}

const [command] = process.argv.splice(2, 1);
import('tsx/esm/api')
  .then(({ register }) => {
    register();
    return import(`./commands/${command}.ts`);
  })
  .catch((error) => fail(error.name === 'Advice' ? error.message : error));

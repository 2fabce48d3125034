/** Tells how the installed packages are. Plain JavaScript, because it runs before they are there. */
import { readFileSync } from 'node:fs';

function readJson(path) {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return {};
  }
}

const foldersOf = (dependencies) => Object.keys(dependencies || {}).map((name) => `node_modules/${name}`);

const isForThisMachine = ({ os = [], cpu = [] }) =>
  os.includes(process.platform) && cpu.includes(process.arch);

/** "sound", "outdated", or "broken" when an installation was broken off. */
export function packageState() {
  const { packages: wanted } = readJson('package-lock.json');
  // npm writes this list last. An installation that was broken off has none, or other folders than it says.
  const { packages: listed } = readJson('node_modules/.package-lock.json');
  if (!listed) return 'broken';
  const folders = Object.keys(Object.assign({}, wanted, listed)).filter(Boolean);
  const found = new Map(folders.map((folder) => [folder, readJson(`${folder}/package.json`).version]));
  const isAsListed = (folder) => {
    const { link, version } = listed[folder] || {};
    return link || version === found.get(folder);
  };
  if (!folders.every(isAsListed)) return 'broken';

  const { dependencies, devDependencies } = wanted[''];
  const isCurrent = [...foldersOf(dependencies), ...foldersOf(devDependencies)]
    .every((folder) => found.get(folder) === wanted[folder].version);
  // Of a package that is compiled for each system, npm leaves out all parts when Node.js is too old for them.
  const isComplete = Object.values(listed).every(({ optionalDependencies }) => {
    const parts = foldersOf(optionalDependencies).filter((folder) => isForThisMachine(wanted[folder] || {}));
    return !parts.length || parts.some((folder) => found.get(folder));
  });
  return isCurrent && isComplete ? 'sound' : 'outdated';
}

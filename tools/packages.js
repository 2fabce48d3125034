/** Tells how the installed packages are. Plain JavaScript, because it runs before they are there. */
import { existsSync, readFileSync, statSync } from 'node:fs';

function readJson(path) {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return {};
  }
}

const foldersOf = (dependencies) => Object.keys(dependencies || {}).map((name) => `node_modules/${name}`);

/** Each package manager writes its list last, and may leave those of others where they are. */
const npmList = 'node_modules/.package-lock.json';
const otherLists = [
  'node_modules/.modules.yaml', // pnpm
  'node_modules/.package_versions.json', // cnpm
  'node_modules/.yarn-integrity', // yarn 1
  'node_modules/.yarn-state.yml', // yarn since 2
];

const timeOf = (path) => existsSync(path) ? statSync(path).mtimeMs : 0;

const isForThisMachine = ({ os = [], cpu = [] }) =>
  os.includes(process.platform) && cpu.includes(process.arch);

/** "sound", "outdated", or "broken" when npm can't go on from there, as after an installation that was broken off. */
export function packageState() {
  const { packages: wanted } = readJson('package-lock.json');
  const { packages: listed } = readJson(npmList);
  const folders = Object.keys(Object.assign({}, wanted, listed)).filter(Boolean);
  const found = new Map(folders.map((folder) => [folder, readJson(`${folder}/package.json`).version]));
  const { dependencies, devDependencies } = wanted[''];
  const isCurrent = [...foldersOf(dependencies), ...foldersOf(devDependencies)]
    .every((folder) => found.get(folder) === wanted[folder].version);
  // Other managers put only the direct dependencies where npm does.
  if (otherLists.some((list) => timeOf(list) > timeOf(npmList))) return isCurrent ? 'sound' : 'broken';

  // An installation that was broken off has no list, or other folders than it says.
  const isAsListed = (folder) => {
    const { link, version } = listed[folder] || {};
    return link || version === found.get(folder);
  };
  if (!listed || !folders.every(isAsListed)) return 'broken';

  // Of a package that is compiled for each system, npm leaves out all parts when Node.js is too old for them.
  const isComplete = Object.values(listed).every(({ optionalDependencies }) => {
    const parts = foldersOf(optionalDependencies).filter((folder) => isForThisMachine(wanted[folder] || {}));
    return !parts.length || parts.some((folder) => found.get(folder));
  });
  return isCurrent && isComplete ? 'sound' : 'outdated';
}

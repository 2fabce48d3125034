/** Who may import whom; ARCHITECTURE.md tells the rules in words. */
import { posix } from 'node:path';

export interface Import {
  /** A path from the project's root, or the name of a package. */
  target: string;
  typesOnly: boolean;
}

const STATEMENT = /^(?:import|export)\s+(type\s)?(?:[^'";=()]*?\sfrom\s+)?'([^']+)'/gm;

/** What `file` means by `name`: a path from the project's root, or a package. */
export function resolveImport(file: string, name: string, aliases: Record<string, string>): string {
  const [head, ...rest] = name.split('/');
  const aliased = aliases[name] ?? aliases[`${head}/*`]?.replace('*', rest.join('/'));
  return posix.normalize(aliased ?? (name.startsWith('.') ? posix.join(posix.dirname(file), name) : name));
}

export function importsOf(file: string, source: string, aliases: Record<string, string>): Import[] {
  return [...source.matchAll(STATEMENT)].map(([, type, name]) => (
    { target: resolveImport(file, name, aliases), typesOnly: !!type }
  ));
}

/** The layers from the lowest up. Each may import itself and those before it. */
const layers = [
  'rules',
  'protocol',
  'client/engine',
  'client/core',
  'client/net',
  'client/platform',
  'client/shared',
];
const shared = ['rules', 'protocol'];

/** Tests, tools and the client's two entry files see everything. */
const seesAll = (file: string) =>
  /\.(test|gallery|bench)\.tsx?$|^(testing|tools)\/|^client\/[^/]+$/.test(file);

/** The layer or feature to which a file belongs. The battle and its units are one feature; the others lie in groups. */
function areaOf(file: string): string {
  const [top, group, feature] = file.split('/');
  if (top !== 'client') return top;
  if (group === 'battle' || group === 'units') return 'client/battle';
  return layers.includes(`client/${group}`) ? `client/${group}` : `client/${group}/${feature}`;
}

function mayImport(file: string, { target, typesOnly }: Import): boolean {
  const from = areaOf(file);
  const to = areaOf(target);
  if (from === 'server' && to === 'server') {
    // The server's features may ask one another, since one request often touches several; its core knows none.
    return !file.startsWith('server/core/') || target.startsWith('server/core/');
  }
  if (from === to) return true;
  // A group's index lists its features.
  if (/^client\/\w+\/index\.ts$/.test(from) && target.startsWith(`${posix.dirname(file)}/`)) return true;
  if (from === 'server') return [...shared, 'content'].includes(to);
  if (from === 'content')
    return shared.includes(to) || (to === 'client/engine' && (typesOnly || /format\.ts$/.test(target)));
  if (to === 'content') return typesOnly && from !== 'client/engine';
  return layers.includes(to) && (!layers.includes(from) || layers.indexOf(to) < layers.indexOf(from));
}

function mayUsePackage(file: string, name: string): boolean {
  if (name.startsWith('pixi.js')) return file.startsWith('client/engine/pixi/');
  return !name.startsWith('node:') || !/^(client|protocol|rules)\//.test(file);
}

/**
 * Things that are mutually recursive by nature: a whole and its parts, which know it. An import of their types closes
 * no circle; an interface in between would only repeat them.
 */
const knots = [
  'client/engine/tree/Node.ts',
  'client/engine/tree/Component.ts',
  'client/units/unit.ts',
  'client/units/enemies/EnemyUnit.ts',
  'client/units/defenders/genneral.ts',
];

function circlesIn(graph: Map<string, Import[]>): string[] {
  const circles: string[] = [];
  const done = new Set<string>();
  const trail: string[] = [];
  const visit = (file: string) => {
    if (trail.includes(file))
      return void circles.push([...trail.slice(trail.indexOf(file)), file].join(' → '));
    if (done.has(file)) return;
    trail.push(file);
    for (const { target, typesOnly } of graph.get(file) ?? [])
      if (!(typesOnly && knots.includes(target))) visit(target);
    trail.pop();
    done.add(file);
  };
  for (const file of graph.keys()) visit(file);
  return circles;
}

export function importFaults(graph: Map<string, Import[]>): string[] {
  const forbidden = [...graph].filter(([file]) => !seesAll(file)).flatMap(([file, imports]) =>
    imports
      .filter((one) => graph.has(one.target) ? !mayImport(file, one) : !mayUsePackage(file, one.target))
      .map(({ target }) => `${file} may not import ${target}`)
  );
  return [...forbidden, ...circlesIn(graph).map((circle) => `An import circle: ${circle}`)];
}

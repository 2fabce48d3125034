import type { Node } from './tree/Node.ts';
import { queues } from './tree/queues.ts';

/** The nodes of a prefab by the names that it declares. */
export type NodesOf<P> = P extends Prefab<infer Name> ? Record<Name, Node> : never;

/** A recipe for a node tree. */
export class Prefab<Name extends string = never> {
  /** `names` are the nodes that code binds. Without a path, the prefab is a piece of another, such as a cell. */
  constructor(
    private readonly names: readonly Name[],
    private readonly build: () => Node,
    readonly path = '',
  ) {}

  /** The last part of the prefab's path, which is also the name of its root. */
  get name(): string {
    return this.path.slice(this.path.lastIndexOf('/') + 1);
  }

  instantiate(): Node {
    const root = this.build();
    if (this.path) root.name = this.name;
    queues.settle();
    return root;
  }

  /** The nodes of an instance by name. */
  bind(root: Node): Record<Name, Node> {
    const nodes = root.nameMap();
    const missing = this.names.filter((name) => !nodes[name]);
    if (missing.length) throw new Error(`The prefab "${this.path}" lacks ${missing.join(', ')}.`);
    return nodes;
  }
}

const prefabs = new Map<string, Prefab<string>>();

/** A prefab that can also be found by its path, once its module has run. */
export function definePrefab<Path extends string, const Name extends string = never>(
  path: Path,
  names: readonly Name[],
  build: () => Node,
): Prefab<Name> & { readonly path: Path } {
  const prefab = Object.assign(new Prefab(names, build, path), { path });
  prefabs.set(path, prefab);
  return prefab;
}

export const findPrefab = (path: string) => prefabs.get(path);

export const allPrefabs = (): Prefab<string>[] => [...prefabs.values()];

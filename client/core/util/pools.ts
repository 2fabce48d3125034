/** Making nodes from prefabs, and keeping some for later. */
import { findPrefab, log, type Node, perRun, type Prefab } from '#engine';
import { ResourceMgr } from '../ResourceMgr.ts';

export function G_createPrefab(path: string): Node | undefined {
  const node = findPrefab(path)?.instantiate();
  if (!node) log.warn('-------resPath未找到----', path);
  return node;
}

export function G_createPrefabPath(path: string, created: (node: Node) => void): void {
  ResourceMgr.loadRes(path, 'prefab', (prefab) => created(prefab.instantiate()));
}

/** Makes nodes fresh and destroys them when done, so it keeps none. No screen uses it. */
export const Pool = {
  getNode: (prefab: Prefab<string>): Node => prefab.instantiate(),
  putNode: (node: Node | undefined): void => node?.destroy(),
  destroyNode: (node: Node): void => node.destroy(),
};

const named = perRun(() => ({ g_pool: new Map<string, Node[]>() }));

const poolSizes: Record<string, number> = { monterArr: 15, wjAssistItem: 50, tzlItem: 99 };

/** Fills a pool with ready-made nodes, unless there is one of that name. */
export function createPool(prefab: Prefab<string>, name: string): void {
  if (named.g_pool.has(name)) return;
  named.g_pool.set(name, Array.from({ length: poolSizes[name] ?? 5 }, () => prefab.instantiate()));
}

/** A node from the pool, or a new one when it is empty; nothing when there is no such pool. */
export function createEnemy(name: string, path: string): Node | undefined {
  const pool = named.g_pool.get(name);
  return pool && (pool.pop() ?? G_createPrefab(path));
}

/** Takes a node back into its pool. */
export function onEnemyKilled(name: string, node: Node): void {
  const pool = named.g_pool.get(name);
  if (!pool || node.isDestroyed || pool.includes(node)) return;
  node.removeFromParent();
  pool.push(node);
}

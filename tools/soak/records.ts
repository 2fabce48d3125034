/** What the client believes: the store and the data of every feature, but for what is marked `clientOnly`. */
import { g_DataMgr } from '#core/g_DataMgr';
import { clientOnlyPaths, PDA } from '#core/PDA';
import { counterKeys } from '#rules/items';
import type { Account } from '#server/core/account';
import { changedPaths, type Leaves, leavesOf, print } from './values.ts';

const patternOf = (path: string) => path.replaceAll('.', '\\.').replaceAll('*', '[^.]+');

function sharedLeaves(name: string, record: object): Leaves {
  const leaves = leavesOf(record, name);
  const paths = clientOnlyPaths.get(record)?.map((path) => `${name}.${path}`);
  if (!paths) return leaves;
  const isClientOnly = new RegExp(`^(${paths.map(patternOf).join('|')})(\\.|$)`);
  return new Map([...leaves].filter(([path]) => !isClientOnly.test(path)));
}

export const clientRecords = (): Leaves =>
  new Map([
    ...sharedLeaves('store', g_DataMgr),
    ...Object.entries<object>({ ...PDA }).flatMap(([name, data]) => [...sharedLeaves(`PDA.${name}`, data)]),
  ]);

export const differences = (played: Leaves, fresh: Leaves): string[] =>
  changedPaths(played, fresh)
    // A map of counts may lack an entry or hold 0; both read the same.
    .filter((path) => ![played, fresh].every((leaves) => (leaves.get(path) ?? 0) === 0))
    .map((path) => `${path} is ${print(played.get(path))}, on a fresh page ${print(fresh.get(path))}`);

/**
 * The counters that differ from the server's. They can be compared after every tap, which names the request that is to
 * blame.
 */
export const purseDifferences = ({ items }: Account): string[] =>
  Object.entries(counterKeys)
    .map(([type, key]) => ({ key, held: items[Number(type)] ?? 0 }))
    .filter(({ key, held }) =>
      g_DataMgr.pinfo[key] !== held && !clientOnlyPaths.get(g_DataMgr)?.includes(`pinfo.${key}`)
    )
    .map(({ key, held }) => `g_DataMgr.pinfo.${key} is ${g_DataMgr.pinfo[key]}, on the server ${held}`);

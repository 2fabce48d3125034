/**
 * Functions that the game calls, for browsers that are too old to have them. They do what those calls need, and no
 * more: `structuredClone`, for example, copies only lists and plain records.
 */

type Test = (value: unknown, index: number, list: unknown[]) => boolean;

/** Leaves alone what a browser has. What it adds stays hidden from `for … in`. */
function supply(owner: object, functions: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(functions))
    if (!(name in owner)) Object.defineProperty(owner, name, { value, configurable: true, writable: true });
}

supply(Array.prototype, {
  toSorted(this: unknown[], order?: (one: unknown, other: unknown) => number) {
    return [...this].sort(order);
  },
  toReversed(this: unknown[]) {
    return [...this].reverse();
  },
  with(this: unknown[], index: number, value: unknown) {
    const copy = [...this];
    const place = index < 0 ? index + copy.length : index;
    if (!(place in copy)) throw new RangeError(`The list has no place ${index}`);
    copy[place] = value;
    return copy;
  },
  findLast(this: unknown[], test: Test) {
    return this[this.findLastIndex(test)];
  },
  findLastIndex(this: unknown[], test: Test) {
    let index = this.length - 1;
    while (index >= 0 && !test(this[index], index, this)) index--;
    return index;
  },
});

supply(AbortSignal, {
  timeout(milliseconds: number) {
    const controller = new AbortController();
    setTimeout(() => controller.abort(), milliseconds);
    return controller.signal;
  },
});

function structuredClone(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(structuredClone);
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, structuredClone(part)]));
}

supply(globalThis, { structuredClone });

/**
 * Lists for objects that are made by the hundred every second. They are never array literals: V8 learns from a
 * scene's long-lived nodes to put such a literal into its old generation, from where it would keep every short-lived
 * node alive until the next full collection.
 */

export const NOTHING: readonly never[] = [];

/** A new list with one more item. */
export const plus = <T>(list: readonly T[], item: T): T[] => list.length ? [...list, item] : Array.of(item);

/** Takes out an item, if it is there. Unlike `splice`, it makes no garbage; the latest are found first. */
export function takeOut<T>(list: T[], item: T): void {
  let index = list.length - 1;
  while (index >= 0 && list[index] !== item) index--;
  if (index < 0) return;
  for (; index < list.length - 1; index++) list[index] = list[index + 1];
  list.pop();
}

/** Sorts in place, in one pass when the list is nearly in order. */
export function resort<T>(list: T[], compare: (a: T, b: T) => number): void {
  for (let next = 1; next < list.length; next++) {
    const item = list[next];
    let index = next;
    for (; index > 0 && compare(list[index - 1], item) > 0; index--) list[index] = list[index - 1];
    if (index < next) list[index] = item;
  }
}

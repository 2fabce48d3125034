import { log } from './host.ts';

export type Listener<Value> = (value: Value) => void;

/** An event without a value is emitted without one. */
export type Payload<Value> = undefined extends Value ? [value?: Value] : [value: Value];

interface Entry {
  listener: Listener<never>;
  owner: unknown;
  once: boolean;
  removed: boolean;
}

/**
 * Events by name, typed by a map from name to value. A listener runs on its owner, and the same pair is
 * registered once. Listeners may come and go during a delivery, and the fault of one is logged and leaves the others
 * alone. A number and its text are the same name.
 */
export class Emitter<Events> {
  // The lists are replaced, never changed, so a delivery can walk one without copying it.
  private entries: Map<string, readonly Entry[]> | undefined = undefined;

  on<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>, owner?: unknown): void {
    this.register(String(name), { listener, owner, once: false, removed: false });
  }

  once<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>, owner?: unknown): void {
    this.register(String(name), { listener, owner, once: true, removed: false });
  }

  /** Removes a listener; without one, all of that name. */
  off<Name extends keyof Events>(name: Name, listener?: Listener<Events[Name]>, owner?: unknown): void {
    this.unregister(
      String(name),
      (entry) => !listener || (entry.listener === listener && entry.owner === owner),
    );
  }

  /** Removes every listener of an owner. */
  offOwner(owner: unknown): void {
    for (const name of this.entries?.keys() ?? []) this.unregister(name, (entry) => entry.owner === owner);
  }

  offAll(): void {
    if (!this.entries) return;
    for (const name of this.entries.keys()) this.unregister(name, () => true);
  }

  emit<Name extends keyof Events>(name: Name, ...[value]: Payload<Events[Name]>): void {
    const entries = this.entries?.get(String(name));
    if (!entries) return;
    for (const entry of entries) {
      if (entry.removed) continue;
      if (entry.once) this.unregister(String(name), (other) => other === entry);
      try {
        entry.listener.call(entry.owner, value as never);
      } catch (error) {
        log.error(error);
      }
    }
  }

  hasListener(name: keyof Events): boolean {
    return this.entries?.has(String(name)) ?? false;
  }

  private register(name: string, entry: Entry): void {
    const entries = (this.entries ??= new Map()).get(name) ?? [];
    const same = (other: Entry) => other.listener === entry.listener && other.owner === entry.owner;
    if (!entries.some(same)) this.entries.set(name, [...entries, entry]);
  }

  private unregister(name: string, matches: (entry: Entry) => boolean): void {
    const kept = this.entries?.get(name)?.filter((entry) => !(entry.removed = matches(entry)));
    if (kept?.length) this.entries?.set(name, kept);
    else this.entries?.delete(name);
  }
}

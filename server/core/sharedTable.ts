/** State that belongs to no single account: a boss's pool, an alliance, a stored fight. */
import type { Database } from './database.ts';
import { type Scope, serversIn } from './servers.ts';

type Key = string | number;

/** The shared documents that one transaction has touched. Those that changed are written at its end. */
export class Documents {
  private readonly shelves = new Map<string, Map<string, { value: unknown; stored?: string }>>();

  constructor(private readonly database: Database) {}

  entry(shelf: string, key: string): { value: unknown } {
    const entries = this.entriesOf(shelf);
    let entry = entries.get(key);
    if (!entry) {
      const stored = this.database.sharedDocument(shelf, key);
      entries.set(key, entry = { stored, value: stored && JSON.parse(stored) });
    }
    return entry;
  }

  keys(shelf: string): string[] {
    return [...new Set([...this.database.sharedKeys(shelf), ...this.entriesOf(shelf).keys()])];
  }

  save(): void {
    for (const [shelf, entries] of this.shelves) {
      for (const [key, { value, stored }] of entries) {
        const text = value === undefined ? undefined : JSON.stringify(value);
        if (text !== stored) this.database.saveShared(shelf, key, text);
      }
    }
  }

  private entriesOf(shelf: string) {
    const entries = this.shelves.get(shelf) ?? new Map<string, { value: unknown; stored?: string }>();
    this.shelves.set(shelf, entries);
    return entries;
  }
}

/** What a table needs to know of its caller. Any context will do. */
interface Place {
  readonly serverIndex: number;
  readonly documents: Documents;
}

/**
 * JSON documents by key, of which each server or each group has its own set. Change them in place, like an account:
 * they are saved with the transaction, and a refusal undoes the change.
 */
export class SharedTable<Value extends object> {
  constructor(private readonly name: string, private readonly scope: Scope) {}

  get(place: Place, key: Key): Value | undefined {
    return this.entry(place, key).value as Value | undefined;
  }

  /** The document, made by `initial` if it is missing. */
  open(place: Place, key: Key, initial: () => Value): Value {
    return (this.entry(place, key).value ??= initial()) as Value;
  }

  set(place: Place, key: Key, value: Value): void {
    this.entry(place, key).value = value;
  }

  delete(place: Place, key: Key): void {
    this.entry(place, key).value = undefined;
  }

  /** All documents of the table, the oldest first. */
  all(place: Place): Value[] {
    return place.documents.keys(this.shelf(place)).map((key) => this.get(place, key)).filter((value) =>
      value !== undefined
    );
  }

  private entry(place: Place, key: Key) {
    return place.documents.entry(this.shelf(place), String(key));
  }

  private shelf({ serverIndex }: Place): string {
    return `${this.name} of ${serversIn(this.scope, serverIndex)[0]}`;
  }
}

/**
 * One player on one server, stored as a JSON document. Each feature adds its slice by declaration merging:
 * `declare module './account.ts' { interface Account { mail: { list: MailData[] } } }`.
 */
export interface Account {
  id: number;
  serverIndex: number;
  /** The development login id, or the user id of a host. */
  login: string;
  /** When the account was made. Like all times here, in seconds since 1970. */
  createTime: number;
  loginTime: number;
  /** The calendar day of the last daily reset. */
  day: number;
  /** When a ban ends; until then the player can't log in. */
  bannedUntil: number;
  name: string;
  headIcon: string;
  /** Where the player came from, as the client reported it. */
  source: string;
  /** The build from which the player logged in last; none for a browser. */
  build?: string;
  /** The tutorial step. */
  guideNum: number;
  /** Main stages cleared. */
  gkNum: number;
  power: number;
  /** The lord's power. */
  zgPower: number;
  /** Counters by item type; change them with `grant` and `spend`. */
  items: Record<number, number>;
  /** Totals of `bump` over the account's life. */
  actions: Partial<Record<Action, number>>;
}

/** What tasks and achievements count. A feature adds its own by declaration merging. */
export interface Actions {
  /** Counted once for each calendar day on which the player is here. */
  login: true;
  kill: true;
  stageCleared: true;
  lordLevel: true;
  generalOwned: true;
}
export type Action = keyof Actions;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Copies the keys of `source` that `target` lacks, also within the records that both have. */
export function fillMissing(target: object, source: object, depth = 1): void {
  for (const [key, value] of Object.entries(source)) {
    const held: unknown = Reflect.get(target, key);
    if (held === undefined) Reflect.set(target, key, value);
    else if (depth > 0 && isRecord(held) && isRecord(value)) fillMissing(held, value, depth - 1);
  }
}

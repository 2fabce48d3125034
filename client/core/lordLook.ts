/** What the lord on the field wears beyond his record. The features of mounts, wings and titles fill their slots. */
import { perRun } from '#engine';

export interface LordTitles {
  /** The worn title, or 0. */
  worn(): number;
  /** When a title runs out, in seconds since 1970; 0 for never. */
  expiry(id: number): number;
  /** Whether the reward of any title waits to be claimed. */
  titleRed(): boolean;
  takeOff(): void;
}

/** The features' slots. After a change, a feature announces "updatehero" on `G.event`. */
export const lordLook = perRun((): { mount?(): number; wing?(): number; titles?: LordTitles } => ({}));

/** The mount that the lord rides, or 0. */
export const riddenMount = () => lordLook.mount?.() ?? 0;

declare module './events.ts' {
  interface GameEvents {
    updatehero: void;
    /** A title was won, worn, taken off or rewarded. */
    titles_change: void;
  }
}

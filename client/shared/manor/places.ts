/** The buildings of the manor that lead somewhere. Each feature fills its own, once, as it loads. */
import type { GameEvents } from '#core/events';

/** The ranch, the relic dig and the fish pond. The stages that open them are the hub's business. */
export type ManorPlaceName = 'btn_studfarm' | 'btn_yiji' | 'btn_yutang';

export interface ManorPlace {
  /** Fetches what the place's window needs, and opens that window. */
  open(): void;
  /** Whether the place's red dot shines, and with it that of the manor's button. Asked only once the place is open. */
  red(): boolean;
  /** Whether something waits at the place to be taken, as for a button of the main screen. */
  waits?(): boolean;
  /** The events after which `red` or `waits` may have changed. */
  events: readonly (keyof GameEvents)[];
}

export const manorPlaces = new Map<ManorPlaceName, ManorPlace>();

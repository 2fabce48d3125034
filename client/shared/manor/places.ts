/** The buildings of the manor that lead somewhere. Each feature fills its own, once, as it loads. */
import type { GameEvents } from '#core/events';
import type { Dotted } from '#core/redDots';
import type { Screen } from '#core/screens/Screen';

/** The ranch, the relic dig and the fish pond. The stages that open them are the hub's business. */
export type ManorPlaceName = 'btn_studfarm' | 'btn_yiji' | 'btn_yutang';

export interface ManorPlace extends Dotted {
  /**
   * Fetches what the place's window needs, and opens that window. What is shown after a reply goes through `whileOpen`:
   * the player may have left the calling window.
   */
  open(whileOpen: Screen['whileOpen']): void;
  /** The events after which `red` or `waits` may have changed. */
  events: readonly (keyof GameEvents)[];
}

export const manorPlaces = new Map<ManorPlaceName, ManorPlace>();

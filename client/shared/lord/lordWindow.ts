/**
 * The places of the lord's window that other features fill, once, as they load. Their order and the stages
 * that open them are the window's business; a place that nobody fills is not shown.
 */
import type { GameEvents } from '#core/events';
import type { MaybeDotted } from '#core/redDots';
import type { Screen } from '#core/screens/Screen';
import type { Node } from '#engine';
import type { IconName } from '#kit';
import type { LordSource } from '#rules/lord/sheet';

declare module '#core/events' {
  interface GameEvents {
    /** The lord's stats or looks have changed: his window draws them anew. */
    updateHeroSx: void;
  }
}

/** Its red dot is asked for only once the place is open. */
export type LordPlace = MaybeDotted & {
  /** The events, beside "updateHeroSx", after which `red` may have changed. */
  events?: readonly (keyof GameEvents)[];
};

export type LordTab = LordPlace & {
  /** Called whenever the tab is chosen; `parent` and `owner` are those of `UIManager.showView`. */
  show(place: { parent: Node; owner: Screen<unknown>; btn_back: Node }): void;
};

/** A button beside the lord's figure that opens another window. */
export type LordDoor = LordPlace & {
  icon: IconName;
  /** Called at a tap. What is shown after a reply goes through `whileOpen`: the player may have left the window. */
  open(whileOpen: Screen['whileOpen']): void;
};

/** The tabs of skins, divine weapons, assist generals and mounts. */
export type LordTabName = 'btn_pf' | 'btn_god' | 'btn_assist' | 'btn_zuoqi';
/** The buttons of titles, the five elements and wings. */
export type LordDoorName = 'btn_chenhao' | 'btn_wxTray' | 'btn_cb';

export const lordWindow = {
  tabs: new Map<LordTabName, LordTab>(),
  doors: new Map<LordDoorName, LordDoor>(),
  /** What adds to the lord's stats. */
  sources: new Set<LordSource>(),
};

/** What other features put into the recruit hall. Each adds its own once, as it loads. */
import type { GameEvents } from '#core/events';
import type { MaybeDotted } from '#core/redDots';
import type { ScreenClass, UIController } from '#core/screens/UIController';
import type { Node } from '#engine';

export * from './drawPieces.tsx';

/** The numbers of the hall's pages, with which it is opened. */
export const HallPage = { recruit: 0, astrology: 1 } as const;

/** What a page is given of the hall: its close button, the node that keeps all touches away, and the row of tabs. */
export interface HallNodes {
  btn_back: Node;
  obstruct: Node;
  tabRow: Node;
}

type HallPart = MaybeDotted & {
  /** The events after which `red` may have changed. */
  events?: readonly (keyof GameEvents)[];
};

export type HallPageEntry = HallPart & {
  /** A view that fills the hall. */
  view: ScreenClass<UIController<HallNodes>>;
};

/** A view that lies over the recruit page. Its dot lights the main screen's button. */
export type RecruitPanel = HallPart & {
  view: ScreenClass<UIController>;
  shown?(): boolean;
};

export const hallPages = new Map<number, HallPageEntry>();
export const recruitPanels: RecruitPanel[] = [];

declare module '#core/events' {
  interface GameEvents {
    /** A page's draw begins or ends to play; meanwhile the hall takes no touches. */
    clickAnimaPlaying: boolean;
  }
}

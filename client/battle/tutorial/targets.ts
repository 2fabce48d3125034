/** What the finger can point at without a window. */
import type { MainScreen } from '#core/controllers';
import type { LordSlots } from '../controls/LordSlots.tsx';
import type { MainButtonName } from '#core/mainEntries';
import type { Node } from '#engine';
import type { game } from '../game.ts';

/** The main screen as the tutorial sees it. */
export interface GuidedScreen extends MainScreen {
  readonly slots: LordSlots;
}

export type OwnTarget =
  | { seat: [row: number, column: number] }
  | { general: number }
  | { button: MainButtonName | 'btn_levelStart' | 'xsTask' }
  | { slot: number };

/** The part of a seat that takes taps. */
export const seatButton = (cell: { node: Node } | undefined) => cell?.node.getChildByName('icon5');

/**
 * Finds the node to point at. Between lessons the player is free, so for a taken seat or a missing general another
 * will do.
 */
export function findTarget(target: OwnTarget, battle: game, screen: GuidedScreen): Node | undefined {
  if ('button' in target) return screen.getNodeByName(target.button);
  if ('general' in target) return (battle.seats.find(target.general) ?? battle._szwjArr.at(0))?.node;
  if ('seat' in target) {
    const [row, column] = target.seat;
    return seatButton([battle.grid.cells[row][column], ...battle.grid.seats].find((seat) => !seat._wjObj));
  }
  screen.slots.node.active = true;
  return screen.slots.slots[target.slot].node;
}

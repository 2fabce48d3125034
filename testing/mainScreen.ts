import type { MainButtonName } from '#core/mainEntries';
import { mainButtons } from '#core/navigation/mainButtons';
import type { Player } from './Player.ts';

const handles: Record<string, string | undefined> = { fold: 'btn_retraction', events: 'btn_dropArrow' };

/** What lies over the main screen while a tray is out, by the tray's handle. */
const trayMasks = { btn_retraction: 'retractionmask', btn_dropArrow: 'dropMask' };

/** The handle that pulls out the tray with this button, if it lies in one. */
export const trayHandleOf = (name: string): string | undefined =>
  name in mainButtons ? handles[mainButtons[name as MainButtonName].place] : undefined;

/** The handle of a tray that is out and covers this main button. */
export const trayOver = (player: Pick<Player, 'find'>, name: string): string | undefined =>
  name in mainButtons
    ? Object.entries(trayMasks).find(([tray, mask]) => tray !== trayHandleOf(name) && player.find(mask))?.[0]
    : undefined;

/** Taps a feature's button on the main screen, after pulling out the tray that holds it, or folding another. */
export function tapEntry<P extends Player>(player: P, name: MainButtonName): P {
  const handle = trayHandleOf(name);
  const covering = trayOver(player, name);
  if (covering) player.tap(covering).wait(0.3);
  if (handle && !player.find(name)) player.tap(handle).wait(0.3);
  return player.tap(`ViewMainButtons/${name}`);
}

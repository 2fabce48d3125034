import type { MainButtonName } from '#core/mainEntries';
import { mainButtons } from '#core/navigation/mainButtons';
import type { Player } from './Player.ts';

const handles: Record<string, string | undefined> = { fold: 'btn_retraction', events: 'btn_dropArrow' };

/** The handle that pulls out the tray with this button, if it lies in one. */
export const trayHandleOf = (name: string): string | undefined =>
  name in mainButtons ? handles[mainButtons[name as MainButtonName].place] : undefined;

/** Taps a feature's button on the main screen, after pulling out the tray that holds it, or folding another. */
export function tapEntry<P extends Player>(player: P, name: MainButtonName): P {
  const handle = trayHandleOf(name);
  for (const [other, mask] of [['btn_retraction', 'retractionmask'], ['btn_dropArrow', 'dropMask']])
    if (other !== handle && player.find(mask)) player.tap(other).wait(0.3);
  if (handle && !player.find(name)) player.tap(handle).wait(0.3);
  return player.tap(`ViewMainButtons/${name}`);
}

import type { MainButtonName } from '#core/mainEntries';
import { mainButtons } from '#core/navigation/mainButtons';
import type { Player } from './Player.ts';

/** The trays, with the place of the buttons that each holds, and of those that its plate covers while it is out. */
const trays = [
  { handle: 'btn_retraction', plate: 'retractions', holds: 'fold', covers: 'left' },
  { handle: 'btn_dropArrow', plate: 'lay_down', holds: 'events', covers: 'right' },
];

const placeOf = (name: string) => name in mainButtons ? mainButtons[name as MainButtonName].place : undefined;

/** The handle that pulls out the tray with this button, if it lies in one. */
export const trayHandleOf = (name: string): string | undefined =>
  trays.find(({ holds }) => holds === placeOf(name))?.handle;

/** The tray that covers this main button while it is out. */
export const trayOver = (name: string): typeof trays[number] | undefined =>
  trays.find(({ covers }) => covers === placeOf(name));

/** Taps a feature's button on the main screen, after pulling out the tray that holds it, or folding the one over it. */
export function tapEntry<P extends Player>(player: P, name: MainButtonName): P {
  const handle = trayHandleOf(name);
  const cover = trayOver(name);
  if (cover && player.find(cover.plate)) player.tap(cover.handle).wait(0.3);
  if (handle && !player.find(name)) player.tap(handle).wait(0.3);
  return player.tap(`ViewMainButtons/${name}`);
}

/** Closes the windows that offer themselves as the game starts, one after another, and names them. */
export function closeOffers(player: Player): string[] {
  const closed: string[] = [];
  while (player.wait(0.6).find('layerNode/btn_back')) {
    if (closed.length === 20) throw new Error(`Offers open without an end: ${closed.join(', ')}.`);
    closed.push(player.get('layerNode').children.findLast(({ active }) => active)?.name ?? '');
    player.tap('layerNode/btn_back');
  }
  return closed;
}

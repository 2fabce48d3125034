import { log } from '#engine';
import { getLayerNode, openWindows } from './openWindows.ts';
import type { Screen } from './Screen.ts';

/**
 * The types of the popups that other features open by their path, with data:
 *
 *     declare module '#core/screens/popups' {
 *       interface Popups extends ByPath<UIgeneral | TCyjfj> {}
 *     }
 */
export interface Popups {}

export type ByPath<Popup extends Screen<unknown>> = { [P in Popup as P['prefab']['path']]: P };

export type PopupAt<Path extends string> = Path extends keyof Popups ? Popups[Path] : Screen<unknown>;

type PopupClass = new() => Screen<unknown>;

const classes = new Map<string, PopupClass>();

/** Lets jumps and other features open these popups by the paths of their prefabs. Returns what undoes it, for tests. */
export function registerPopups(...types: PopupClass[]): () => void {
  const before = [...classes];
  for (const type of types) classes.set(new type().prefab.path, type);
  return () => before.forEach(([path, type]) => classes.set(path, type));
}

export const hasPopup = (path: string) => classes.has(path);

export function openPopupAt(path: string, data: unknown, opened?: (popup: Screen<unknown>) => void): void {
  const type = classes.get(path);
  if (type) openPopup(new type(), data, opened);
  else log.error(`No popup is registered as "${path}".`);
}

/**
 * Opens a popup. If one with its path is there already, that one stays; it takes the new data only if it had stepped
 * aside.
 */
export function openPopup<S extends Screen<unknown>>(
  popup: S,
  data: unknown,
  opened?: (popup: S) => void,
): void {
  const { path } = popup.prefab;
  const present = openWindows.popups.get(path);
  if (present) {
    if (present.node && !present.node.active) {
      present.data = data;
      present.comeBack();
      present.node.emit('open');
    }
    return log.info('不能重复显示弹窗');
  }
  popup.data = data;
  openWindows.popups.set(path, popup);
  popup.open(getLayerNode, () => {
    opened?.(popup);
    popup.node?.emit('open');
  });
}

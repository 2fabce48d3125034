import { log } from '#engine';
import type { BaseUI } from './BaseUI.ts';
import { getLayerNode, openWindows } from './openWindows.ts';

/**
 * The popups by their paths. A room adds its own beside the class, so that others get its type without importing it:
 *
 *     declare module '#core/screens/popups' {
 *       interface Popups { 'prefab/uipre/UIEmail': UIEmail }
 *     }
 */
export interface Popups {}

export type PopupAt<Path extends string> = Path extends keyof Popups ? Popups[Path] : BaseUI<unknown>;

const classes = new Map<string, new() => BaseUI<unknown>>();

export function registerPopup<Path extends keyof Popups>(
  path: Path,
  type: new() => Popups[Path] & BaseUI<unknown>,
): void {
  classes.set(path, type);
}

export const hasPopup = (path: string) => classes.has(path);

export function openPopup(path: string, data: unknown, opened?: (popup: BaseUI<unknown>) => void): void {
  const present = openWindows.popups.get(path), type = classes.get(path);
  if (present) {
    if (present.node && !present.node.active) {
      present.data = data;
      present.node.active = true;
      present.node.emit('open');
    }
    return log.info('不能重复显示弹窗');
  }
  if (!type) return log.error(`No popup is registered as "${path}".`);
  const popup = new type();
  popup.data = data;
  openWindows.popups.set(path, popup);
  popup.open(getLayerNode, () => {
    opened?.(popup);
    popup.node?.emit('open');
  });
}

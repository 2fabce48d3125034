/** The targets of jumps. Popups and the arena are found by path and name; a screen's feature names its class. */
import type { ReplyOf } from '#protocol/calls';
import { controllers } from '../controllers.ts';
import { vv } from '../vv.ts';
import { g_loadPrefab, g_prefabPath } from '../resPath.ts';
import { openPopupAt } from '../screens/popups.ts';
import { openScreen, type ScreenClass, type UIController } from '../screens/UIController.ts';
import { UIManager } from '../screens/UIManager.ts';
import { services } from '../services.ts';
import { defineJumpTarget, type JumpTarget } from './jumps.ts';
import type { JumpTargetName } from './jumpTable.ts';

interface ScreenJump extends Omit<JumpTarget, 'open'> {
  /** Fetches what the window that usually opens the screen has fetched before, and then calls `done`. */
  fetch?(done: () => void): void;
}

/** Lets the jumps to `name` open a screen, with their page as its data. */
export function defineScreenJump(
  name: JumpTargetName,
  type: ScreenClass<UIController<unknown>>,
  { fetch = (done) => done(), ...limits }: ScreenJump = {},
): () => void {
  return defineJumpTarget(name, {
    ...limits,
    open(page, opened, closed, isWanted) {
      fetch(() => {
        if (!isWanted()) return;
        openScreen(type, page, (screen) => {
          if (closed) screen.closeCallback = closed;
          opened();
        });
      });
    },
  });
}

const popupPaths = { ...g_prefabPath, ...g_loadPrefab };

for (const name of ['UIchuz', 'UIFriend', 'UIgetCion', 'UIchouj'] as const) {
  defineJumpTarget(name, {
    open(_page, opened, closed) {
      openPopupAt(popupPaths[name], undefined, (popup) => {
        if (closed) popup.node?.once('close', closed);
        opened();
      });
    },
  });
}

export function openArenaScene(arena: ReplyOf<'GetZgPkData'>): void {
  UIManager.hideAll();
  vv.sceneMgr.openScene('pk', () => {
    if (!controllers.g_pk) return;
    controllers.g_gameContol = controllers.g_UIControl = undefined;
    controllers.g_pk.init(arena);
  });
}

defineJumpTarget('pk', {
  open: (_page, _opened, _closed, isWanted) =>
    services.request?.('GetZgPkData', {}, (arena) => isWanted() && openArenaScene(arena)),
});

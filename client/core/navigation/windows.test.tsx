/*
 * Runs jumps through a started core, from the number down to the screen, popup or scene that
 * appears. The classes and the scene defined here take the place of the game's own, and the engine
 * is stepped after the jumps so that what they open can load. What was registered is put back when
 * each test finishes.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { definePrefab, defineScene, stage } from '#engine';
import { ReplyGetZgPkData } from '#protocol/messages/index';
import { startCore } from '#testing';
import { type ArenaScene, controllers } from '../controllers.ts';
import { BaseUI } from '../screens/BaseUI.ts';
import { registerPopups } from '../screens/popups.ts';
import { UIController } from '../screens/UIController.ts';
import { UIManager } from '../screens/UIManager.ts';
import { services } from '../services.ts';
import { Tool } from '../Tool.ts';
import { defineScreenJump } from './windows.ts';

/**
 * Its `data` is the page of the jump, here 3 from jump 10602.
 */
class Market extends UIController<number | undefined> {
  readonly prefab = definePrefab('prefab/probe/Market', [], () => <node />);
}

/**
 * The path must equal the one `popupPaths` gives for `UIFriend`, since the popup is opened by
 * path.
 */
class Friends extends BaseUI {
  readonly prefab = definePrefab('prefab/uipre/UIFriend', [], () => <node />);
}

// Jump 10602 hides the popup as its caller, and that closing is what calls `closeback` once.
test('a jump opens a screen at its page and closes the caller; a popup reports its closing', () => {
  // Other test files share the modules, and may open the real windows afterwards.
  onTestFinished(defineScreenJump('UI_Heishi', Market));
  onTestFinished(registerPopups(Friends));
  const player = startCore({ gkNum: 20 });
  const closeback = vi.fn();
  Tool.jumpTo(10401, { closeback });
  player.step(2);
  Tool.jumpTo(10602, { from: UIManager.getPopup('prefab/uipre/UIFriend') });
  player.step(2);
  expect(player.get('layerNode').children.map(({ name }) => name)).toEqual(['Market']);
  expect([UIManager.getUI(Market)?.data, closeback.mock.calls.length]).toEqual([3, 1]);
});

// The mocked request answers at once, within `jumpTo`, so the real one can be restored before the
// engine steps.
test("the arena's scene opens with the server's answer", () => {
  const arena: Partial<ArenaScene> = { init: vi.fn() };
  const reply = ReplyGetZgPkData.create({});
  const { request } = services;
  onTestFinished(defineScene('pk', () => (controllers.g_pk = arena as ArenaScene, <node />)));
  const player = startCore({ gkNum: 200 });
  services.request = vi.fn((_call, _body, replied) => replied(reply));
  Tool.jumpTo(10301);
  services.request = request;
  player.step();
  expect(stage.scene.name).toBe('pk');
  expect(arena.init).toHaveBeenCalledWith(reply);
});

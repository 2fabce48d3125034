/*
 * Opens screens, views and popups and checks the bookkeeping around them: which are open, how many
 * holds they have on the battle, and how often their callbacks run. Before each test the core is
 * started anew and a small fake battle is put into `controllers`, where the windows and `hideAll`
 * find it. The window classes differ only in what a test needs, such as an asset to wait for or a
 * place inside another screen.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { assets, definePrefab, stage } from '#engine';
import { Button, Buttons, Dialog, RedDot } from '#kit';
import { type Player, startCore, takeErrors } from '#testing';
import { type BattleController, controllers } from '../controllers.ts';
import { G } from '../G.ts';
import { g_DataMgr } from '../g_DataMgr.ts';
import { BaseUI } from './BaseUI.ts';
import { type ByPath, registerPopups } from './popups.ts';
import { UIController } from './UIController.ts';
import { UIManager } from './UIManager.ts';

/**
 * `Path` is inferred as a literal, so that `ByPath` can key a popup by it and `showPrefab` knows
 * the type of its data.
 */
const prefabAt = <Path extends string>(path: Path) =>
  definePrefab(path, ['btn_a', 'btn_b', 'red'], () => (
    <Dialog title="窗">
      <Buttons>
        <Button name="btn_a" />
        <Button name="btn_b" />
      </Buttons>
      <RedDot name="red" />
    </Dialog>
  ));

class Window extends UIController {
  readonly prefab = prefabAt('test/Window');
  protected override readonly pausesBattle: boolean = true;
}

/**
 * Names an asset, which gives `holdLoads` a call to hold back. It inherits the prefab, so its node
 * is called "Window" too.
 */
class Slow extends Window {
  protected override getRes(): string[] {
    return ['skeleton_data/effect'];
  }
}

class Page extends UIController {
  readonly prefab = prefabAt('test/Page');
  override readonly isView = true;
}

class Popup extends BaseUI<string> {
  readonly prefab = prefabAt('test/Popup');
  protected override readonly pausesBattle = true;
}

declare module './popups.ts' {
  interface Popups extends ByPath<Popup> {}
}
// Registering makes one `Popup` just to read its path. Without it `showPrefab` would log an error
// and open nothing.
registerPopups(Popup);

let player: Player, battle: { _pauseCount: number; paused: boolean; setPauseByui(on: boolean): void };

beforeEach(() => {
  player = startCore();
  battle = {
    _pauseCount: 0,
    paused: false,
    // Counts holds and never falls below 0: from 2, letting go once gives 1 and the battle stays
    // paused; from 0 it stays 0 and resumes.
    setPauseByui(on) {
      this._pauseCount = Math.max(0, Math.max(0, this._pauseCount) + (on ? 1 : -1));
      this.paused = this._pauseCount > 0;
    },
  };
  controllers.g_gameContol = battle as unknown as BattleController;
});

/**
 * `getUI` also finds a screen that is still loading, so the result may not have a node yet.
 */
function open(type: typeof Window): Window {
  type.show();
  return UIManager.getUI(type) ?? expect.unreachable();
}

/** Holds every load until the returned function is called. */
function holdLoads(): () => void {
  const held: (() => void)[] = [];
  const load = vi.spyOn(assets, 'load').mockImplementation((...args) =>
    void held.push(() => assets.load(...args))
  );
  return () => {
    // The spy must go first. The held calls look up `assets.load` when they run, so with the spy
    // in place each would be pushed onto `held` again and the loop would never end.
    load.mockRestore();
    for (const resume of held) resume();
  };
}

test.each<[string, (screen: Window) => unknown]>([
  ['its close button', () => player.tap('btn_back')],
  ['hide, twice', (screen) => [screen.hide(), screen.hide()]],
  ['the end of its node', (screen) => screen.node?.destroy()],
  ['a change of scene', () => stage.loadScene('Blank')],
])('a screen closed by %s lets go of the battle, its events and its timers, once', (_, close) => {
  // A hold that isn't the screen's. The count goes from 1 to 2 and back to 1, so letting go twice
  // would show as 0.
  battle.setPauseByui(true);
  const screen = open(Window);
  const heard = vi.fn();
  const closed = screen.closeCallback = vi.fn();
  screen.on('coin_change', heard);
  // One mock serves the event and the timer; after 3 seconds and an emit, no calls means that both
  // were dropped.
  screen.schedule(heard, 2);
  expect(battle._pauseCount).toBe(2);
  close(screen);
  player.wait(3);
  G.event.emit('coin_change', 1);
  expect([battle._pauseCount, heard.mock.calls.length, closed.mock.calls.length]).toEqual([1, 0, 1]);
  expect(UIManager.isShowing(Window)).toBe(false);
});

test('hideAll resumes the battle, and leaves inactive windows alone', () => {
  battle.setPauseByui(true);
  const { node } = open(Window);
  if (node) node.active = false;
  UIManager.showPrefab('test/Popup', undefined, '');
  UIManager.hideAll();
  // `paused` changes only in `setPauseByui`, so clearing the count isn't enough: the popup's
  // release, coming after it, is what resumes the battle.
  expect(battle).toMatchObject({ _pauseCount: 0, paused: false });
  expect([UIManager.isShowing(Window), UIManager.getPopup('test/Popup')]).toEqual([true, undefined]);
});

test('of two openings while loading only the second shows, and hideAll passes over it', () => {
  const release = holdLoads();
  const first = open(Slow);
  const second = open(Slow);
  // The second screen has no node while its load is held, and `UIController.hideAll` closes only
  // screens with an active one.
  UIManager.hideAll();
  release();
  player.step();
  expect([first.isOpen, second.isOpen, battle._pauseCount]).toEqual([false, true, 1]);
  expect(player.findAll('Window')).toHaveLength(1);
});

test('a class opens once, counting those derived from it, unless it may repeat', () => {
  class Repeating extends Window {
    static override isCanRepeatShow = true;
  }
  Repeating.show();
  Window.show();
  expect(UIManager.isShowing(Repeating)).toBe(false);
  Repeating.show();
  Repeating.show();
  // One `Window` and two `Repeating`, all with nodes of the same name; a repeating class closes
  // nothing when it opens.
  expect(player.findAll('Window')).toHaveLength(3);
});

test('a popup that is there is not opened again; one that stepped aside returns with the new data', () => {
  const opened = vi.fn();
  UIManager.showPrefab('test/Popup', opened, 'first');
  UIManager.showPrefab('test/Popup', opened, 'second');
  expect(UIManager.getPopup('test/Popup')?.data).toBe('first');
  UIManager.getPopup('test/Popup')?.stepAside();
  expect(battle.paused).toBe(false);
  UIManager.showPrefab('test/Popup', opened, 'third');
  expect([UIManager.getPopup('test/Popup')?.data, player.findAll('Popup').length]).toEqual(['third', 1]);
  expect(battle.paused).toBe(true);
  // For a popup that is present `openPopup` returns before `open`, so the callbacks of the later
  // calls are dropped.
  expect(opened).toHaveBeenCalledOnce();
  UIManager.showPrefab('test/unknown');
  expect(takeErrors()).toHaveLength(1);
});

test('a view replaces the one of its place, and goes with its owner', () => {
  const owner = open(Window);
  const views: Page[] = [];
  // No key is given, so both views are kept under the parent's name, "btn_a", and the second hides
  // the first. Views aren't in `openWindows.screens`, so opening by class alone would not replace
  // one.
  for (let i = 0; i < 2; i++)
    UIManager.showView(Page, { parent: owner.nodes.btn_a, owner, opened: (view) => views.push(view) });
  expect(views.map(({ isOpen }) => isOpen)).toEqual([false, true]);
  expect(player.find('btn_a/Page')).toBe(views[1].node);
  owner.hide();
  expect(views[1].isOpen).toBe(false);
});

test("a screen's buttons are debounced each by itself, a popup's all together", () => {
  const clicks: string[] = [];
  const handlers = { btn_a: () => clicks.push('a'), btn_b: () => clicks.push('b') };
  const drum = ({ nodes }: Window | Popup) =>
    [nodes.btn_a, nodes.btn_a, nodes.btn_b].map((key) => key.emit('click', key));
  const screen = open(Window);
  screen.onButtons(handlers);
  drum(screen);
  UIManager.showPrefab('test/Popup', (popup) => [popup.onButtons(handlers), drum(popup)], '');
  // The screen drops only the repeated "a" and gives a, b; the popup takes the first click and
  // drops the other two.
  expect(clicks).toEqual(['a', 'b', 'a']);
});

test('a red dot follows each of its events', () => {
  const screen = open(Window);
  const { red } = screen.nodes;
  const { pinfo } = g_DataMgr;
  screen.onRedEvent(red, () => pinfo.coin > pinfo.yxCoin, ['coin_change', 'yxCoin_change']);
  // Each change adds to the one before: 1 coin outweighs `yxCoin`, then 1 > 2 fails. The last step
  // touches only `yxCoin`, so it needs the second event.
  const shines = [{}, { coin: 1 }, { yxCoin: 2 }].map((change) => (g_DataMgr.setPinfoBy(change), red.active));
  expect(shines).toEqual([false, true, false]);
});

test('an hourglass turns until a slow window has its pictures', () => {
  let missing = 1;
  player.device.countMissing = () => missing;
  Window.show();
  // The hourglass is absent at 0.2 seconds and there by 0.4, so a window that is ready quickly
  // shows none.
  expect(player.wait(0.2).find('waiting')).toBeUndefined();
  expect(player.wait(0.2).find('waiting')).toBeDefined();
  missing = 0;
  expect(player.wait(0.1).find('waiting')).toBeUndefined();
});

test('a button is bound by its name wherever it stands, and one that is missing is an error', () => {
  const window = open(Window);
  const tapped = vi.fn();
  window.onButtonEvent('btn_a', tapped);
  // The prefab has no "btn_c": binding it logs one error with the name and doesn't throw, so
  // "btn_a" still works.
  window.onButtonEvent('btn_c', tapped);
  player.tap('btn_a');
  expect([tapped.mock.calls.length, takeErrors()]).toEqual([1, [expect.stringContaining('btn_c')]]);
});

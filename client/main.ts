// The game's other modules may call what this one brings, so it runs first.
import '#engine/browser/olderBrowsers';
import { bingo } from '#core/bingo';
import { UIManager } from '#core/screens/UIManager';
import { stage, touch } from '#engine';
import { showNotice } from '#engine/browser/notice';
import { runInBrowser } from '#engine/browser/run';
import { findRuntime } from '#platform/browser/runtime';
import './features.ts';

runInBrowser('Loading', { runtime: findRuntime() }).then((run) => {
  // Lets browser tests, and whoever hunts a fault, find their way about the node tree.
  if (globalThis.gameSettings?.inspect)
    Object.assign(globalThis, { bingo, inspected: { run, stage, touch, windows: UIManager } });
}, (error) => {
  console.error(error);
  showNotice('这个浏览器无法显示游戏，请换一个试试。');
});

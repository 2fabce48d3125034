/*
 * Searches breadth first through the controls that carry a dot or call sprite, and logs where
 * following them ends in a window without any, or leaves the same window on top. A path is a list
 * of control keys from the start of a game, replayed in a new game whenever its state is needed
 * again.
 */
import { appendFileSync } from 'node:fs';
import { test } from 'vitest';
import { getLayerNode } from '#core/screens/openWindows';
import { Sprite, stage, assets, type Node } from '#engine';
import { shownBelow, lineageOf } from '#testing/Player';
import { startGame } from '#testing';
import { look } from './controls.ts';
const account = (process.env.ACC ?? 'stage2000') as 'stage2000';
const out = `/tmp/b2/dots-${account}.txt`;
/**
 * Frames are compared by identity; other nodes give a falsy result, which `dotsIn` relies on as
 * its filter.
 */
const kindOf = (n: Node) => { const f = n.view instanceof Sprite ? n.view.frame : undefined; return !f ? '' : f === assets.frame('kit/call') ? 'call' : f === assets.frame('kit/dot') ? 'dot' : ''; };
const dotsIn = (n: Node) => shownBelow(n).filter((x) => kindOf(x));
test('dots', () => {
  const top = () => getLayerNode()?.children.filter((n) => n.active).at(-1);
  const run = (path: string[]) => {
    const game = startGame({ account });
    // A path whose next control is not on show is given up.
    for (const key of path) { const c = look().controls.find((c) => `${c.kind}#${c.words}` === key); if (!c) return undefined; game.tapAt(c.point).wait(1.6); }
    return game;
  };
  const dotted = () => look().controls.filter((c) => c.use === 'tap' && dotsIn(c.node).length);
  const queue: string[][] = [[]]; const seen = new Set<string>(); const end = Date.now() + 400_000;
  while (queue.length && Date.now() < end) {
    // Paths of up to four taps are explored further, so a logged one has at most five.
    const path = queue.shift()!; if (path.length > 4) continue;
    const game = run(path); if (!game) continue;
    const before = top(); const keys = [...new Set(dotted().map((c) => `${c.kind}#${c.words}`))].filter((k) => !seen.has(k));
    for (const key of keys) {
      seen.add(key);
      // Each key needs its own replay, since the tap on the one before has changed that game.
      const g = run(path); if (!g) continue; const t0 = top()?.name;
      const c = dotted().find((c) => `${c.kind}#${c.words}` === key); if (!c) continue;
      // Read before the tap, which may clear the mark.
      const had = dotsIn(c.node).map(kindOf).join();
      g.tapAt(c.point).wait(2);
      const t = top(); const inner = t ? dotsIn(t).length : dotsIn(stage.scene).length;
      // Reward windows are neither logged nor followed.
      const reward = /getAward|getBuy|getCard|getNCard|gameOver/.test(t?.name ?? '');
      if (!reward && t && t.name !== t0 && inner === 0) appendFileSync(out, `END (${had}) ${[...path, key].join(' > ')} -> ${t.name}\n`);
      else if (!reward && t?.name === t0) appendFileSync(out, `SAME (${had}) ${[...path, key].join(' > ')} in ${t0} dots ${inner}\n`);
      if (!reward) queue.push([...path, key]);
    }
  }
  // A number above 0 after "left" means that time ended the search.
  appendFileSync(out, `done ${seen.size} left ${queue.length}\n`);
}, 3_000_000);

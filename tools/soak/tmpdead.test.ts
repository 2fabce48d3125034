/*
 * Opens each chosen gallery entry that gives a player, taps its controls one by one and logs as
 * DEAD those after which no node name or text on the stage changes. A tap with an effect discards
 * the game, so the next control meets a newly opened entry, while a tap without one lets the game
 * be reused.
 */
import { appendFileSync } from 'node:fs';
import { test } from 'vitest';
import { Label, stage } from '#engine';
import { Player, shownBelow, textOf } from '#testing/Player';
import { look } from './controls.ts';
/**
 * With OF=3, PART=1 takes the paths at 1, 4, 7 and so on.
 */
const part = Number(process.env.PART ?? 0), of = Number(process.env.OF ?? 1);
const modules = import.meta.glob('../../client/**/*.gallery.{ts,tsx}');
const out = `/tmp/b2/dead-${part}.txt`;
const sig = () => shownBelow(stage.scene).map((n) => n.name + '|' + (n.view instanceof Label ? (textOf(n) ?? '').replace(/\d+:\d+(:\d+)?/g, 'T') : Reflect.get(n.view ?? {}, 'frame')?.name ?? '')).join('\n');
/**
 * Clock times become "T", or a running countdown would pass for an effect of the tap.
 */
const texts = () => shownBelow(stage.scene).map((n) => n.name + '|' + (textOf(n) ?? '').replace(/\d+:\d+(:\d+)?/g, 'T')).join('\n');
test('dead buttons', async () => {
  const done = new Set<string>();
  const paths = Object.keys(modules).filter((p) => !/battle|units|core\/kit|engine/.test(p)).filter((_, i) => i % of === part);
  for (const path of paths) {
    const { gallery } = await modules[path]() as { gallery: Record<string, () => unknown> };
    for (const [name, enter] of Object.entries(gallery)) {
      try {
        const start = () => { const r = enter(); const g = r instanceof Player ? r : undefined; g?.wait(0.8); return g; };
        let game = start();
        if (!game) continue;
        const window = look().controls.filter((c) => c.use === 'tap');
        // `done` spans all entries, so a control with the same kind and words is tried just once
        // per run.
        const keys = [...new Set(window.map((c) => `${c.kind}#${c.words}`))].filter((k) => !done.has(k));
        for (const key of keys) {
          done.add(key);
          game ??= start()!;
          // Looked up anew, because the game may have been restarted since the keys were gathered.
          const control = look().controls.find((c) => `${c.kind}#${c.words}` === key);
          if (!control) { appendFileSync(out, `?? ${name} ${key}\n`); continue; }
          const before = texts();
          let sent = 0; const net: any = game.network;
          game.tapAt(control.point);
          let changed = texts() !== before;
          // Waits up to 0.6 seconds in all and stops at the first change.
          for (let i = 0; i < 6 && !changed; i++) { game.wait(0.1); changed = texts() !== before; }
          if (changed) game = undefined; else appendFileSync(out, `DEAD ${name} ${key}\n`);
        }
      } catch (e) { appendFileSync(out, `ERR ${name} ${String(e).slice(0, 200)}\n`); }
    }
    appendFileSync(out, `-- ${path}\n`);
  }
}, 3_000_000);

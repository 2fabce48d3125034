/*
 * Finds windows that keep old texts when the day changes while they are open. For each chosen
 * gallery entry it reopens the top window once to see which texts change without a new day, then
 * moves the clock, lets the open window react, and compares its texts with those after another
 * reopening.
 */
import { appendFileSync } from 'node:fs';
import { test } from 'vitest';
import { openWindows, getLayerNode } from '#core/screens/openWindows';
import { dayOf, startOfDay } from '#server/core/calendar';
import { Player, shownBelow, textOf } from '#testing/Player';
import { takeErrors } from '#testing';
const part = Number(process.env.PART ?? 0), of = Number(process.env.OF ?? 1), days = Number(process.env.DAYS ?? 1);
const modules = import.meta.glob('../../client/**/*.gallery.{ts,tsx}');
const out = `/tmp/b2/stale-${days}-${part}.txt`;
const top = () => { const all = [...openWindows.screens, ...openWindows.popups.values()]; const kids = getLayerNode()?.children.filter((n) => n.active) ?? [];
  // Goes from the last active child backwards and skips nodes that belong to no open window.
  for (const node of [...kids].reverse()) { const s = all.find((x) => x.node === node); if (s) return s; } return undefined; };
const norm = (t: string) => t.replace(/\d+:\d+(:\d+)?/g, 'T');
const textsOf = (s: any): string[] => s?.node ? shownBelow(s.node).flatMap((n) => { const t = textOf(n); return t ? [n.name + '=' + norm(t)] : []; }) : [];
/**
 * Compares counts, not order: from [x, x] to [x, y] gives "-x" and "+y".
 */
const diff = (a: string[], b: string[]) => { const c = new Map<string, number>(); for (const x of a) c.set(x, (c.get(x) ?? 0) + 1); for (const x of b) c.set(x, (c.get(x) ?? 0) - 1); return [...c].filter(([, n]) => n).map(([x, n]) => (n > 0 ? '-' : '+') + x); };
test('stale', async () => {
  const done = new Set<string>();
  const paths = Object.keys(modules).filter((p) => !/client\/(battle|units|engine)|core\//.test(p)).filter((_, i) => i % of === part);
  for (const path of paths) {
    const { gallery } = await modules[path]() as { gallery: Record<string, () => unknown> };
    for (const [name, enter] of Object.entries(gallery)) {
      try {
        const game = enter() as any; if (!(game instanceof Player)) continue;
        game.wait(1);
        // Class and data are taken before hiding, so that the same window can be shown again with
        // the same data.
        const reopen = () => { const s: any = top(); if (!s) return undefined; const { constructor, data } = s; s.hide(); game.wait(0.3); constructor.show(data); game.wait(2); return top(); };
        let s: any = top(); if (!s) continue; const cls = s.constructor.name;
        const t0 = textsOf(s); s = reopen(); if (s?.constructor.name !== cls) { appendFileSync(out, `?? ${name} ${cls} -> ${s?.constructor.name}\n`); continue; }
        const t1 = textsOf(s); const d0 = diff(t0, t1);
        // Twelve or more differences are not logged.
        if (d0.length && d0.length < 12) appendFileSync(out, `USE ${name} ${cls}: ${d0.join(' ; ').slice(0, 500)}\n`);
        // The clock counts in milliseconds, the calendar functions in seconds. With DAYS=1 it
        // lands one second after the next day begins.
        const { clock } = game.device; clock.now = (startOfDay(dayOf(clock.now / 1000) + days) + 1) * 1000;
        game.wait(5); const a = top() as any;
        // The window closed or gave way to another by itself, so there is nothing to compare.
        if (a?.constructor.name !== cls) { appendFileSync(out, `GONE ${name} ${cls} -> ${a?.constructor.name}\n`); continue; }
        // "-" marks a text that only the window left open showed, "+" one that came with
        // reopening.
        const t2 = textsOf(a); const b = reopen(); const d = diff(t2, textsOf(b));
        if (d.length) appendFileSync(out, `DAY ${name} ${cls}: ${d.length} ${d.join(' ; ').slice(0, 600)}\n`);
      } catch (e) { appendFileSync(out, `ERR ${name} ${String((e as any).stack).slice(0, 300)}\n`); }
      const errors = takeErrors(); if (errors.length) appendFileSync(out, `LOG ${name} ${String(errors).slice(0, 300)}\n`);
    }
    appendFileSync(out, `-- ${path}\n`);
  }
}, 3_000_000);

/*
 * Wanders through each chosen gallery entry that gives a player, for up to 25 steps, and notes
 * problems, thrown errors and logged errors with the last taps before them. Tap counts and known
 * findings carry over from entry to entry, so controls already tried elsewhere lose out to new
 * ones.
 */
import { appendFileSync } from 'node:fs';
import { test } from 'vitest';
import { Player } from '#testing/Player';
import { takeErrors } from '#testing';
import { findProblems } from '#tools/gallery/problems';
import { look } from './controls.ts';
const part = Number(process.env.PART ?? 0), of = Number(process.env.OF ?? 1);
const modules = import.meta.glob('../../client/**/*.gallery.{ts,tsx}');
const out = `/tmp/b2/deep-${part}.txt`;
test('deep', async () => {
  const used = new Map<string, number>(); const seen = new Set<string>();
  let rnd = 999 + part * 31; const random = () => (rnd = (rnd * 1103515245 + 12345) & 0x7fffffff) / 0x7fffffff;
  const paths = Object.keys(modules).filter((p) => !/client\/(battle|units|engine)|core\/kit/.test(p)).filter((_, i) => i % of === part);
  for (const path of paths) {
    const { gallery } = await modules[path]() as { gallery: Record<string, () => unknown> };
    for (const [name, enter] of Object.entries(gallery)) {
      const trail: string[] = [];
      // The kind is not part of the key, so a problem noted as FIRST is not noted again as PROB
      // after a tap.
      const note = (kind: string, p: string) => { const key = p.replace(/[\d.]+/g, '#'); if (seen.has(key)) return; seen.add(key); appendFileSync(out, `${kind} ${name}: ${p.slice(0, 400)} || ${trail.slice(-5).join(' > ')}\n`); };
      try {
        const game = enter(); if (!(game instanceof Player)) continue;
        // Looked for before any tap, which separates the entry's own problems from those that
        // tapping brings.
        game.wait(1); for (const p of findProblems()) note('FIRST', p);
        for (let i = 0; i < 25; i++) {
          const taps = look().controls.filter((c) => c.use === 'tap'); if (!taps.length) { game.wait(1.5); continue; }
          // An unused way out scores 2 to 3.2, so it loses to every other unused control (at most
          // 1.2) but can beat one that was used once (1 to 2.2).
          const score = (c: any) => (used.get(c.kind + c.words) ?? 0) + random() * 1.2 + (/btn_back|btn_close/.test(c.kind) ? 2 : 0);
          const pick = taps.map((c) => [score(c), c] as const).sort((a, b) => a[0] - b[0])[0][1];
          const key = pick.kind + pick.words; used.set(key, (used.get(key) ?? 0) + 1); trail.push(pick.kind + '#' + pick.words);
          game.tapAt(pick.point).wait(0.9 + random() * 0.5);
          for (const p of findProblems()) note('PROB', p);
        }
      } catch (e) { note('ERR', String((e as any).stack).slice(0, 300)); }
      const errors = takeErrors(); if (errors.length) note('LOG', String(errors));
    }
    appendFileSync(out, `-- ${path} ${used.size}\n`);
  }
}, 3_000_000);

/*
 * Plays rounds of the game until time runs out, tapping the control with the lowest score at each
 * step, and appends odd texts, found problems and errors to a text file. Each round starts a new
 * game, but the tap counts and the known findings last for the whole run, so later rounds lean
 * towards untried controls and report no text or problem twice.
 */
import { appendFileSync } from 'node:fs';
import { test } from 'vitest';
import { Label, stage } from '#engine';
import { shownBelow, textOf } from '#testing/Player';
import { startGame, takeErrors } from '#testing';
import { controller } from '#testing';
import { findProblems } from '#tools/gallery/problems';
import { enrich, startTimeOf } from './accounts.ts';
import { look } from './controls.ts';
const part = Number(process.env.PART ?? 0);
const out = `/tmp/b2/crawl-${part}.txt`;
const accounts = ['stage300', 'stage600', 'stage1000', 'stage2000', 'stage8600', 'stage150'] as const;
/**
 * A minus counts only where no digit precedes it: "-5" is caught, "3-5" is not.
 */
const bad = /undefined|NaN|null|Infinity|\[object|\{\d\}|<\/?(color|b|br|size)\b|\d\.\d{4,}|(^|[^\d])-\d|\(0\/0\)|::|××|xx|  +\S|^0元$|\be\+\d/;
test('crawl', () => {
  const seen = new Set<string>();
  const used = new Map<string, number>();
  let rnd = 12345 + part * 777;
  // Seeded from PART, so the same part draws the same numbers again, from 0 to 1 inclusive.
  const random = () => (rnd = (rnd * 1103515245 + 12345) & 0x7fffffff) / 0x7fffffff;
  const end = Date.now() + Number(process.env.SECS ?? 300) * 1000;
  for (let round = part; Date.now() < end; round++) {
    const account = accounts[round % accounts.length];
    // The remainders mix the conditions: round 4 has offers and an enriched account but keeps its
    // own name, as 4 is even.
    let game = startGame({ account, offers: round % 5 === 4, now: startTimeOf(round + 1), prepare: (c) => { if (round % 3) enrich(c); if (round % 2) c.account.name = '常山赵子龙的十二字长名字'; } }); const trail: string[] = [];
    const check = () => { for (const n of shownBelow(stage.scene)) { const t = textOf(n); if (!t || !bad.test(t)) continue;
      const w = (() => { let x = n, names = []; while (x) { if (x.name) names.push(x.name); x = x.parent!; } return names.slice(0, 4).join('<'); })();
      // Digits become "#", so "12/30" and "15/30" in the same place count as one finding.
      const key = w.replace(/\d+/g, '#') + t.replace(/\d+/g, '#'); if (seen.has(key)) continue; seen.add(key); appendFileSync(out, `TEXT ${account} ${w}: ${JSON.stringify(t)} after ${trail.slice(-4).join(' > ')}\n`); } };
    const problems = (tapped: string) => { for (const p of findProblems()) { const key = p.replace(/[\d.]+/g, '#'); if (seen.has(key)) continue; seen.add(key); appendFileSync(out, `PROB ${account} r${round} ${p} || ${trail.slice(-5).join(' > ')}\n`); } };
    try {
      for (let i = 0; i < 350 && Date.now() < end; i++) {
        const { controls } = look(); const taps = controls.filter((c) => c.use === 'tap');
        if (!taps.length) { game.wait(2); continue; }
        // The lowest score wins. A fresh control gets at most 1.5 and one used once at least 1, so
        // repeats happen but are rare; ways out cost extra, which keeps the crawl inside a window
        // for longer.
        const score = (c: any) => (used.get(c.kind + c.words) ?? 0) + random() * 1.5 + (/btn_back|btn_close/.test(c.kind) ? 1 + random() * 3 : 0) + (/btn_levelStart|btn_tuichu/.test(c.kind) ? 3 : 0);
        // Scores are drawn once before sorting, since a comparator that drew random numbers would
        // contradict itself.
        const pick = taps.map((c) => [score(c), c] as const).sort((a, b) => a[0] - b[0])[0][1];
        const key = pick.kind + pick.words; used.set(key, (used.get(key) ?? 0) + 1); trail.push(pick.kind + '#' + pick.words);
        // The first check catches texts that show only briefly after the tap.
        game.tapAt(pick.point); check(); game.wait(0.8 + random()); check(); problems(pick.kind);
        if (i % 90 === 89) { game.network; game.wait(1); }
      }
    } catch (e) { appendFileSync(out, `ERR ${account} ${String((e as any).stack).slice(0, 400)} after ${trail.slice(-6).join(' > ')}\n`); }
    const errors = takeErrors(); if (errors.length) appendFileSync(out, `LOG ${account} ${String(errors).slice(0, 500)} after ${trail.slice(-6).join(' > ')}\n`);
    appendFileSync(out, `-- ${account} ${used.size}\n`);
  }
}, 3_000_000);

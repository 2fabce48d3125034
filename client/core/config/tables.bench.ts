/*
 * Compares the full load of the game's tables with a bare parse of the same texts. Each round
 * times `JSON.parse` over every text, then the loading through `loadDocument` and `loadTable`, and
 * yields the second time divided by the first. The median of the rounds is the result, held
 * against `atMost`.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { assets } from '#engine';
import { documentNames, documentPath, tableNames, tablePath } from '#rules/tables';
import { type Benchmarks, startEngine } from '#testing';
import { assetsFolder } from '#testing/Device';
import { loadDocument, loadTable } from './load.ts';

const ROUNDS = 25;

function milliseconds(work: () => void): number {
  // Neither side pays for the other's garbage.
  globalThis.gc?.();
  const start = process.hrtime.bigint();
  work();
  return Number(process.hrtime.bigint() - start) / 1e6;
}

function fileOf(path: string): string {
  const entry = assets.entry('resources', path);
  if (entry?.kind !== 'json') throw new Error(`${path} is not built.`);
  return entry.file;
}

/**
 * Sorts the given array in place; of 25 values it takes index 12, the middle one.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

export const benchmarks: Benchmarks = {
  /** Parsing, mapping and filing all tables and documents, against parsing alone. Neither side reads the disk. */
  'tables-ratio': {
    atMost: 2,
    measure() {
      startEngine();
      const files = [...documentNames.map(documentPath), ...tableNames.map(tablePath)].map(fileOf);
      const texts = new Map(files.map((file) => [file, readFileSync(join(assetsFolder, file), 'utf8')]));
      return median(Array.from({ length: ROUNDS }, () => {
        // The device answers before `readJson` returns, so the work is done when the loops end and
        // the clock stops. It parses anew for each call, so a ratio of 1 would mean that mapping
        // and filing cost nothing.
        startEngine().device.readJson = (file, done) => done(JSON.parse(texts.get(file) ?? ''));
        const parsing = milliseconds(() => [...texts.values()].map((text) => JSON.parse(text)));
        const loading = milliseconds(() => {
          for (const name of documentNames) loadDocument(name);
          for (const name of tableNames) loadTable(name);
        });
        return loading / parsing;
      }));
    },
  },
};

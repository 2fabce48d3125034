import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';

/** The path for a database that outlives a server, but not the test. */
export function temporaryFile(): string {
  const folder = mkdtempSync(join(tmpdir(), 'server-'));
  onTestFinished(() => {
    try {
      rmSync(folder, { recursive: true });
    } catch (error) {
      // The driver keeps a closed file open for a while, and Windows deletes no open file.
      if (process.platform !== 'win32') throw error;
    }
  });
  return join(folder, 'game.db');
}

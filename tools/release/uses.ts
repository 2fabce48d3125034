import { readFileSync, unlinkSync } from 'node:fs';
import type { FontName, Frame } from '#engine/assets/format';
import { runBundled } from '../bundled.ts';
import { Advice } from '../run.ts';
import { untilFree } from '../untilFree.ts';

/** What one screen was seen to use. */
export interface ScreenUse {
  frames: Frame[];
  characters: Record<FontName, string>;
  /** The JSON files that were read for it. */
  documents: string[];
}

export interface Rehearsal {
  /** What is used until the start panel is there, with the loads behind it. */
  start: ScreenUse;
  /** What is used from the start panel into a new account's first battle. */
  battle: ScreenUse;
  /** What each window uses, by the name of the main screen's button that opens it. */
  entries: Record<string, ScreenUse>;
  /** The files of the effects that are loaded ahead. */
  sounds: string[];
}

/** Runs `rehearsal.ts` on what the content build has written. */
export async function rehearse(): Promise<Rehearsal> {
  const file = `build/bundled/rehearsal-${process.pid}.json`;
  if (!await runBundled(`import './tools/release/rehearsal.ts';`, [file]))
    throw new Advice('The game could not be played to learn what its screens need: see above.');
  const rehearsal = JSON.parse(readFileSync(file, 'utf8'));
  untilFree(() => unlinkSync(file));
  return rehearsal;
}

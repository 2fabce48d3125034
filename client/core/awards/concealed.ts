import { perRun } from '#engine';
import { G } from '../G.ts';
import { type Award, pairsOf } from './format.ts';

declare module '../events.ts' {
  interface GameEvents {
    /** An animation hides an award that is booked already, or has shown it. */
    concealed_change: void;
  }
}

const concealed = perRun(() => ({ awards: new Set<Award>() }));

/** Keeps an award out of the purses, whose numbers would give it away, until the returned function is called. */
export function conceal(award: Award): () => void {
  concealed.awards.add(award);
  G.event.emit('concealed_change');
  return () => {
    if (concealed.awards.delete(award)) G.event.emit('concealed_change');
  };
}

export const concealedOf = (type: number): number =>
  [...concealed.awards].flatMap(pairsOf).reduce((sum, [each, count]) => each === type ? sum + count : sum, 0);

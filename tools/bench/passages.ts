/** How often the same tune comes round, in music that somebody has listened to. */
import { BAR, type Piece, readPiece } from '#content/sound/music/notation';

/** Bars that an ear takes for one thought. */
const PASSAGE = 4;

/** The highest note that begins at each moment: what one would hum, whatever plays beneath it. */
function tunesOf(piece: Piece): string[] {
  const { notes, length } = readPiece(piece);
  return Array.from({ length: length / BAR / PASSAGE }, (_, index) => {
    const start = index * PASSAGE * BAR;
    const top = new Map<number, number>();
    for (const { start: time, pitch, player } of notes) {
      if (pitch === undefined || time < start || time >= start + PASSAGE * BAR) continue;
      const heard = pitch + 12 * (piece.players[player].octave ?? 0);
      top.set(time - start, Math.max(heard, top.get(time - start) ?? -Infinity));
    }
    return [...top].sort(([one], [other]) => one - other).join(' ');
  });
}

export interface Listening {
  piece: Piece;
  /** How long the piece was heard, always from its beginning. */
  seconds: number;
}

/** How often the commonest passage was heard to its end. */
export function mostRepeats(listened: readonly Listening[]): number {
  const counts = new Map<string, number>();
  for (const { piece, seconds } of listened) {
    const tunes = tunesOf(piece);
    const passageSeconds = PASSAGE * BAR * 30 / piece.tempo;
    for (let heard = 0; (heard + 1) * passageSeconds <= seconds; heard++) {
      const tune = tunes[heard % tunes.length];
      counts.set(tune, 1 + (counts.get(tune) ?? 0));
    }
  }
  return Math.max(...counts.values());
}

/** What turns a drawn figure into one that lives on the field: faces, signs above the head, a shadow. */
import { type Clip, type Figure, groundShadow, type Part } from '../board/index.ts';
import { type MoodName, withTracks } from './acting.ts';

/** Takes the other faces from the same figure drawn in other moods. */
export function withMoods(figure: Figure, inMoods: Record<MoodName, Figure>): Figure {
  const parts = figure.parts.map((part) => {
    const moods: Part['moods'] = {};
    for (const [mood, other] of Object.entries(inMoods)) {
      const art = other.parts.find(({ name }) => name === part.name)?.art;
      if (art && part.name === 'head' && art.paint !== part.art.paint) moods[mood] = art;
    }
    return { ...part, moods };
  });
  return { parts };
}

export function withShadow({ parts }: Figure, width: number): Figure {
  const art = { rim: '', paint: groundShadow(width) };
  return { parts: [...parts, { name: 'shadow', z: -2000, pivot: [0, 0], grounded: true, art }] };
}

/** The shadow stays on the ground: it shrinks under a leap, and fades with its owner. */
export function shadowed(clips: Record<string, Clip>): Record<string, Clip> {
  const cast = (clip: Clip) => {
    const { all = [] } = clip.tracks;
    if (!all.some(({ y = 0, alpha = 1 }) => y < -20 || alpha < 1)) return clip;
    const size = (y = 0) => Math.max(0.5, 1 + y / 300);
    return withTracks(clip, {
      shadow: all.map(({ at, by, y, alpha }) => ({ at, by, alpha, wide: size(y), high: size(y) })),
    });
  };
  return Object.fromEntries(Object.entries(clips).map(([name, clip]) => [name, cast(clip)]));
}

/** Figures are parts that hang on each other. The build cuts them into puppets; clips move them by their names. */
import type { Clip, Cue, Key, KeyEase, Mood, Pose } from '#engine/puppet/format';
import { type Art, drawn } from './art.ts';
import type { Point } from './paths.ts';

export type { Clip, Cue, Key, KeyEase, Mood, Pose };

export interface Part {
  /** The name of its joint, by which clips move it. */
  name: string;
  /** Drawn where it lies in the figure at rest. */
  art: Art;
  /** Lower is drawn first. All rims lie beneath all paint. */
  z: number;
  pivot: Point;
  /** Without one it hangs on `all`, the joint that carries everything. */
  parent?: string;
  /** Hangs on nothing, not even on `all`: a shadow. */
  grounded?: boolean;
  /** The angle at rest: a tilted head has more character than a straight one. */
  turn?: number;
  /** Carries it and all that hangs on it away from where they were drawn. */
  shift?: Point;
  /** Degrees from its place at rest to the stance that clips assume. */
  usual?: number;
  /** Lettering: the x around which it turns back when the figure is mirrored. */
  readable?: number;
  /** Appears only in clips that have a track for it. */
  hidden?: boolean;
  /** The same part with other faces, by the names that clips ask for. */
  moods?: Record<string, Art>;
  /** The slot under which another skin can lend its own; the part's name unless given. */
  slot?: string;
  /** Lies on the ground: an effect draws it beneath the fighter. */
  below?: boolean;
}

export interface Figure {
  parts: Part[];
}

/** The parts that show at rest as one piece of art, each turned as it and its parents are. */
export function atRest({ parts }: Figure): Art {
  const turns = (part: Part | undefined): string => {
    if (!part) return '';
    const parent = parts.find((other) => other.name === part.parent && other !== part);
    return turns(parent) + (part.turn ? `rotate(${part.turn} ${part.pivot.join(' ')})` : '');
  };
  const shown = parts.filter((part) => !part.hidden).sort((one, other) => one.z - other.z);
  const layer = (name: 'rim' | 'paint') =>
    shown.map((part) =>
      part.art[name] && (turns(part) ? `<g transform="${turns(part)}">${part.art[name]}</g>` : part.art[name])
    ).join('');
  return { rim: layer('rim'), paint: layer('paint') };
}

/** The figure at rest as an SVG group with its feet at 0, 0. */
export const posed = (figure: Figure) => drawn(atRest(figure));

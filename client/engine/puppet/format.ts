/**
 * A puppet is a figure cut into pieces that hang on joints. Its data is in the drawing board's
 * terms: y points down, angles are degrees clockwise, the feet stand at 0, 0.
 */
import type { Frame } from '../assets/format.ts';

/** What a key may change. */
export interface Pose {
  x: number;
  y: number;
  turn: number;
  wide: number;
  high: number;
  alpha: number;
  /** The share of the aim's angle that the joint adds to its turn. */
  aim: number;
  /** 1: the turn counts from the usual stance instead of the figure's own, so all arms point alike. */
  fixed: number;
}

export type KeyEase = 'soft' | 'snap' | 'fall' | 'spring' | 'even' | 'cut';

/** `at` runs from 0 to 1 through the clip, here and in cues and moods; `by` is how the key is reached. */
export type Key = { at: number; by?: KeyEase } & Partial<Pose>;

/** A named event of a clip: `hit`, `shoot`, `buff`, `sound_…`. */
export interface Cue {
  at: number;
  name: string;
}

/** The face from a moment on; without a name it is the figure's own. */
export interface Mood {
  at: number;
  name?: string;
}

export interface Clip {
  seconds: number;
  /** Keys by joint name. Tracks for joints that a skin lacks are ignored. */
  tracks: Record<string, Key[]>;
  /** The clip's events in order of time. */
  events?: Cue[];
  moods?: Mood[];
}

export interface Joint {
  name: string;
  /** Index of the parent, which stands earlier in the list; -1 for `all`, which carries the figure, and for a shadow. */
  parent: number;
  pivot: [x: number, y: number];
  /** The angle at rest. */
  turn?: number;
  /** Added to the pose's x and y: lifts a rider into the saddle, so that borrowed pieces fit there too. */
  shift?: [x: number, y: number];
  /** Degrees from the joint's place at rest to the usual stance. */
  usual?: number;
  /** Lettering: the x around which it turns back when the figure is mirrored. */
  readable?: number;
  /** The joint appears only in clips that have a track for it. */
  hidden?: boolean;
}

export interface Piece {
  /** All pieces of a slot are exchanged together for those of another skin. */
  slot: string;
  /** The name of the joint that carries the piece. */
  joint: string;
  /** Lower is drawn first; comparable between the skins of one puppet. */
  order: number;
  /** The frame's size is in the figure's units. */
  frame: Frame;
  /** The middle of the frame in the figure at rest. */
  x: number;
  y: number;
  /** The piece is shown only while a clip wants this mood. */
  mood?: string;
  /** Moods during which the piece is not shown. */
  away?: string[];
  /** The piece lies on the ground: an effect draws it beneath the fighter. */
  below?: boolean;
}

export interface Skin {
  joints: Joint[];
  pieces: Piece[];
}

export interface PuppetData {
  /** View units for one unit of the figure: a node of scale 1 shows it at its size in battle. */
  scale: number;
  /** The figure at rest in view units around its node, y up: for health bars and portraits. */
  bounds: [left: number, bottom: number, right: number, top: number];
  /** The first one is worn until another is chosen. */
  skins: Record<string, Skin>;
  clips: Record<string, Clip>;
}

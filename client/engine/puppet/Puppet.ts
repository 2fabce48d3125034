import { assets } from '../assets/assets.ts';
import type { BundleName } from '../assets/format.ts';
import { Matrix } from '../geometry.ts';
import { log } from '../host.ts';
import { TOLERANCE } from '../time/timers.ts';
import { type Painter, View } from '../views/View.ts';
import type { Clip, PuppetData, Skin } from './format.ts';
import { type Outfit, outfitOf } from './outfit.ts';
import { bend, moodOf, type Playing, STRIDE } from './pose.ts';

export type EntryListener = (entry: TrackEntry) => void;
export type CueListener = (entry: TrackEntry, event: string) => void;

/** A clip on a track. */
export class TrackEntry implements Playing {
  /** Seconds into the current round. */
  time = 0;
  timeScale = 1;
  /** Rounds that it has completed. */
  rounds = 0;
  onEvent: CueListener | undefined = undefined;
  onComplete: EntryListener | undefined = undefined;
  /** @internal */
  next: TrackEntry | undefined = undefined;
  /** @internal Index of the next event. */
  cue = 0;

  constructor(
    readonly track: number,
    readonly name: string,
    readonly clip: Clip,
    readonly loop: boolean,
    /** For a queued clip: seconds after the start of the one before; 0 waits for that one's end. */
    readonly delay = 0,
  ) {}

  get moment(): number {
    return Math.min(1, this.time / this.clip.seconds);
  }
}

let bent = new Float64Array(64 * STRIDE);
const figure = new Matrix(), place = new Matrix();

/** A figure or effect that plays clips. Playing only counts time and raises events; drawing poses it. */
export class Puppet extends View {
  timeScale = 1;
  paused = false;
  /** Degrees to the target for clips that aim: -90 above, 0 beside, 90 below. Mirror the node to look left. */
  aim = 0;
  /** An effect can be split in two nodes: what lies on the ground, and the rest. */
  layer: 'all' | 'below' | 'above' = 'all';
  onStart: EntryListener | undefined = undefined;
  /** At the end of a clip, and of each round of a loop. */
  onComplete: EntryListener | undefined = undefined;
  onEvent: CueListener | undefined = undefined;
  private figure: PuppetData | undefined;
  private skinName = '';
  private borrowed: Map<string, Skin | undefined> | undefined = undefined;
  private outfit: Outfit | undefined = undefined;
  private tracks: (TrackEntry | undefined)[] = [];
  private wanted: string | undefined = undefined;

  constructor(data?: PuppetData) {
    super();
    this.figure = data;
  }

  get data(): PuppetData | undefined {
    return this.figure;
  }

  /** Another figure, in its first skin, playing nothing. */
  set data(data: PuppetData | undefined) {
    this.figure = data;
    this.wanted = undefined;
    this.setSkin('');
    this.clearTracks();
  }

  /** Sets `data` from a path and calls `ready`: at once if it is loaded. The newest request wins. */
  load(path: string, ready?: (puppet: Puppet) => void, bundle?: BundleName): void {
    this.wanted = path;
    assets.load('puppet', bundle ?? assets.bundleOf(path) ?? 'resources', path, (data) => {
      if (this.wanted !== path || !this.isValid) return;
      this.data = data;
      ready?.(this);
    });
  }

  get skin(): string {
    return this.skinName;
  }

  /** Wears a skin whole. For a name that the figure lacks, such as "default", that is its first. */
  setSkin(name: string): void {
    this.skinName = name;
    this.borrowed = this.outfit = undefined;
  }

  /**
   * Shows in a slot what another skin has there. False, and no change, when that skin has nothing there, unless
   * it has nothing at all: such a skin stands for empty hands.
   */
  setAttachment(slot: string, skinName: string): boolean {
    const skin = this.figure?.skins[skinName];
    if (!skin || (skin.pieces.length > 0 && !skin.pieces.some((piece) => piece.slot === slot))) return false;
    this.borrow(slot, skin);
    return true;
  }

  hideSlot(slot: string): void {
    this.borrow(slot, undefined);
  }

  hasClip(name: string): boolean {
    return this.figure?.clips[name] !== undefined;
  }

  getCurrent(track = 0): TrackEntry | undefined {
    return this.tracks[track];
  }

  /** Plays a clip in place of all that the track had. A clip that the figure lacks is logged as an error. */
  setAnimation(track: number, name: string, loop = false): TrackEntry | undefined {
    const entry = this.entryFor(track, name, loop, 0);
    if (entry) this.begin(entry);
    return entry;
  }

  /** Queues a clip behind those of the track. */
  addAnimation(track: number, name: string, loop = false, delay = 0): TrackEntry | undefined {
    let last = this.tracks[track];
    if (!last) return this.setAnimation(track, name, loop);
    while (last.next) last = last.next;
    return last.next = this.entryFor(track, name, loop, delay);
  }

  clearTrack(track: number): void {
    this.tracks[track] = undefined;
  }

  clearTracks(): void {
    this.tracks = [];
  }

  override update(seconds: number): void {
    if (this.paused) return;
    for (let track = 0; track < this.tracks.length; track++) {
      const entry = this.tracks[track];
      if (entry) this.advance(entry, seconds * this.timeScale * entry.timeScale);
    }
  }

  paint(painter: Painter): void {
    const { figure: data, layer } = this;
    if (!data) return;
    const skin = data.skins[this.skinName] ?? data.skins[Object.keys(data.skins)[0]];
    const { joints, pieces } = this.outfit ??= outfitOf(skin, this.borrowed);
    if (bent.length < joints.length * STRIDE) bent = new Float64Array(joints.length * STRIDE);
    const playing = this.tracks.filter((entry) => entry !== undefined), mood = moodOf(playing);
    const { matrix, alpha } = painter;
    bend(joints, playing, this.aim, matrix.a * matrix.d < matrix.b * matrix.c, bent);
    figure.compose(matrix, data.scale, 0, 0, -data.scale, 0, 0);
    for (const { piece, joint } of pieces) {
      const at = joint * STRIDE, { frame } = piece;
      if (bent[at + 6] < 0.01 || (layer !== 'all' && (layer === 'below') !== !!piece.below)) continue;
      if (piece.mood ? piece.mood !== mood : mood && piece.away?.includes(mood)) continue;
      place.compose(figure, bent[at], bent[at + 1], bent[at + 2], bent[at + 3], bent[at + 4], bent[at + 5]);
      place.compose(
        place,
        frame.width,
        0,
        0,
        frame.height,
        piece.x - frame.width / 2,
        piece.y - frame.height / 2,
      );
      painter.alpha = alpha * Math.min(1, bent[at + 6]);
      painter.picture(frame, place);
    }
  }

  private borrow(slot: string, skin: Skin | undefined): void {
    (this.borrowed ??= new Map()).set(slot, skin);
    this.outfit = undefined;
  }

  private entryFor(track: number, name: string, loop: boolean, delay: number): TrackEntry | undefined {
    const clip = this.figure?.clips[name];
    if (clip) return new TrackEntry(track, name, clip, loop, delay);
    if (this.figure) log.error(`The puppet "${this.wanted ?? this.node.name}" has no clip "${name}".`);
    return undefined;
  }

  private begin(entry: TrackEntry): void {
    this.tracks[entry.track] = entry;
    this.onStart?.(entry);
  }

  /** Any listener may put another clip on the track; the rest of this one is then not told. */
  private advance(entry: TrackEntry, seconds: number): void {
    const { clip, track } = entry, { events } = clip;
    entry.time += seconds;
    while (entry.loop || entry.rounds === 0) {
      const reached = entry.time + TOLERANCE;
      while (events && entry.cue < events.length && events[entry.cue].at * clip.seconds <= reached) {
        const { name } = events[entry.cue++];
        entry.onEvent?.(entry, name);
        this.onEvent?.(entry, name);
        if (this.tracks[track] !== entry) return;
      }
      if (reached < clip.seconds) break;
      entry.rounds++;
      if (entry.loop) {
        entry.time = Math.max(0, entry.time - clip.seconds);
        entry.cue = 0;
      }
      entry.onComplete?.(entry);
      this.onComplete?.(entry);
      if (this.tracks[track] !== entry) return;
      if (clip.seconds <= TOLERANCE) break;
    }
    const { next } = entry;
    if (!next) return;
    const played = entry.time + (entry.loop ? entry.rounds * clip.seconds : 0);
    if (next.delay > 0 ? played + TOLERANCE >= next.delay : entry.rounds > 0) this.begin(next);
  }
}

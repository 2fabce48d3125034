import { assets } from '../assets/assets.ts';
import type { BundleName } from '../assets/format.ts';
import { Matrix } from '../geometry.ts';
import { log } from '../host.ts';
import { TOLERANCE } from '../time/timers.ts';
import { type Collage, type Painter, View } from '../views/View.ts';
import { Film, type Layer, stillOf } from './Film.ts';
import type { Clip, PuppetData, Skin } from './format.ts';
import { type Outfit, outfitOf } from './outfit.ts';
import type { Playing } from './pose.ts';

export type EntryListener = (entry: TrackEntry) => void;
export type CueListener = (entry: TrackEntry, event: string) => void;

/** A clip on a track. */
export class TrackEntry implements Playing {
  /** Seconds into the current round. */
  time = 0;
  timeScale = 1;
  /** Rounds that the clip has completed. */
  rounds = 0;
  onEvent: CueListener | undefined = undefined;
  onComplete: EntryListener | undefined = undefined;
  /** @internal */
  next: TrackEntry | undefined = undefined;
  /** @internal Index of the next event. */
  cue = 0;
  /** @internal Before this time of the round, the clip has neither an event nor its end to tell. */
  quietUntil = 0;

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

const AT_REST: Clip = { seconds: 0, tracks: {} };
const place = new Matrix();

/** A figure or effect that plays clips. Playing only counts time and raises events; drawing poses it. */
export class Puppet extends View {
  timeScale = 1;
  paused = false;
  /** Degrees to the target for clips that aim: -90 above, 0 beside, 90 below. Mirror the node to look left. */
  aim = 0;
  layer: Layer = 'all';
  /** Below full opacity, the puppet turns to glass as a whole, and not piece by piece. */
  flat = false;
  onStart: EntryListener | undefined = undefined;
  /** Runs at the end of a clip, and of each round of a loop. */
  onComplete: EntryListener | undefined = undefined;
  onEvent: CueListener | undefined = undefined;
  private figure: PuppetData | undefined;
  private skinName = '';
  private borrowed: Map<string, Skin> | undefined = undefined;
  private outfit: Outfit | undefined = undefined;
  private film: Film | undefined = undefined;
  private readonly tracks = Array.of<TrackEntry | undefined>(undefined);
  private wanted: string | undefined = undefined;

  constructor(data?: PuppetData) {
    super();
    this.figure = data;
  }

  get data(): PuppetData | undefined {
    return this.figure;
  }

  /** Shows another figure, in its first skin, playing nothing. */
  set data(data: PuppetData | undefined) {
    this.figure = data;
    this.wanted = undefined;
    this.setSkin('');
    this.clearTracks();
  }

  /** Sets `data` from a path and calls `ready`: at once if it is loaded. The newest request wins. */
  load(path: string, ready?: (puppet: Puppet) => void, bundle?: BundleName): void {
    this.wanted = path;
    const loaded = bundle ? undefined : assets.puppet(path);
    if (loaded) return this.receive(path, loaded, ready);
    assets.load(
      'puppet',
      bundle ?? assets.bundleOf(path) ?? 'resources',
      path,
      (data) => this.receive(path, data, ready),
    );
  }

  get skin(): string {
    return this.skinName;
  }

  /** Puts on a whole skin. A name that the figure lacks, such as "default", stands for its first. */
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
    for (let track = 0; track < this.tracks.length; track++) this.clearTrack(track);
  }

  override update(seconds: number): void {
    if (this.paused) return;
    for (let track = 0; track < this.tracks.length; track++) {
      const entry = this.tracks[track];
      if (!entry) continue;
      entry.time += seconds * this.timeScale * entry.timeScale;
      if (entry.next || entry.time + TOLERANCE >= entry.quietUntil) this.catchUp(entry);
    }
  }

  paint(painter: Painter): void {
    const { figure: data } = this;
    const { matrix } = painter;
    if (!data) return this.wanted ? painter.awaits?.(this.wanted) : undefined;
    const pose = this.pose(data, matrix.a * matrix.d < matrix.b * matrix.c);
    painter.collage(pose, place.compose(matrix, data.scale, 0, 0, -data.scale, 0, 0), this.flat);
  }

  private pose(data: PuppetData, mirrored: boolean): Collage {
    const { tracks, layer, aim } = this;
    const outfit = this.outfit ??= outfitOf(
      data.skins[this.skinName] ?? Object.values(data.skins)[0],
      this.borrowed,
    );
    let alone: TrackEntry | undefined;
    let busy = 0;
    for (let track = 0; track < tracks.length; track++) {
      alone = tracks[track] ?? alone;
      if (tracks[track]) busy++;
    }
    const clip = alone?.clip ?? AT_REST;
    let { film } = this;
    if (film?.outfit !== outfit || film.clip !== clip || film.mirrored !== mirrored || film.layer !== layer) {
      film = this.film = Film.of(outfit, clip, mirrored, layer);
    }
    if (busy < 2) return film.at(alone?.moment ?? 0, aim);
    return stillOf(outfit, tracks.filter((entry) => entry !== undefined), aim, mirrored, layer);
  }

  private receive(path: string, data: PuppetData, ready?: (puppet: Puppet) => void): void {
    if (this.wanted !== path || !this.isValid) return;
    this.data = data;
    ready?.(this);
  }

  private borrow(slot: string, skin: Skin): void {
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

  /**
   * Tells the events and ends that a clip has reached, and begins the clip that is queued behind it. Any listener may
   * put another clip on the track; the rest of this one is then not told.
   */
  private catchUp(entry: TrackEntry): void {
    const { clip, track } = entry;
    const { events } = clip;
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
    const share = events && entry.cue < events.length ? Math.min(1, events[entry.cue].at) : 1;
    entry.quietUntil = entry.loop || entry.rounds === 0 ? share * clip.seconds : Infinity;
    const { next } = entry;
    if (!next) return;
    const played = entry.time + (entry.loop ? entry.rounds * clip.seconds : 0);
    if (next.delay > 0 ? played + TOLERANCE >= next.delay : entry.rounds > 0) this.begin(next);
  }
}

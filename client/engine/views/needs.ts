/** Finds what a tree needs in order to be drawn whole, and lets it wait for that. */
import type { DrawingNeeds, Frame } from '../assets/format.ts';
import { Matrix } from '../geometry.ts';
import { host } from '../host.ts';
import { stage } from '../stage.ts';
import { timers } from '../time/timers.ts';
import type { Node } from '../tree/Node.ts';
import type { Collage, GlyphShape, Painter } from './View.ts';

/** A painter that only takes notes. */
export class NeedsCollector implements Painter, DrawingNeeds {
  readonly frames = new Set<Frame>();
  readonly characters = { display: new Set<string>(), plain: new Set<string>() };
  readonly documents = new Set<string>();
  /** The frame lists of the collages so far: all figures of a kind share one. */
  private readonly lists = new Set<readonly Frame[]>();
  readonly matrix = new Matrix();
  alpha = 1;
  tint = 0;

  /** Adds all that is active, however faint or small: an entrance is about to show it. */
  add(node: Node): this {
    node.view?.paint(this);
    for (const child of node.shownChildren) this.add(child);
    return this;
  }

  has(frame: Frame): boolean {
    this.picture(frame);
    return true;
  }

  picture(frame: Frame): void {
    this.frames.add(frame);
  }

  collage({ frames }: Collage): void {
    if (this.lists.has(frames)) return;
    this.lists.add(frames);
    for (const frame of frames) this.frames.add(frame);
  }

  glyph(character: string, { font }: GlyphShape): void {
    this.characters[font].add(character);
  }

  awaits(path: string): void {
    this.documents.add(path);
  }
}

/** Whether all pictures and characters of a tree are there; asking fetches and keeps them. */
export const isDrawable = (root: Node): boolean =>
  (host.countMissing?.(new NeedsCollector().add(root)) ?? 0) === 0;

/** Fetches ahead what a tree will be drawn from. */
export const fetchPictures = (root: Node): void => void isDrawable(root);

/** Holds back a tree, and the motions with which it enters, until it can be drawn whole or the `seconds` are over. */
export function awaitPictures(root: Node, seconds: number): void {
  // While the game is stopped no timer runs, so nothing would end the wait.
  if (stage.paused || isDrawable(root)) return;
  const held: Node['runs'][number][] = [];
  const end = timers.now + seconds;
  root.walk(({ runs }) => held.push(...runs.filter((run) => !run.paused)));
  const hold = (isHeld: boolean) => {
    root.awaitsPictures = isHeld;
    for (const run of held) run.paused = isHeld;
  };
  const look = () => {
    if (!root.isDestroyed && timers.now < end && !isDrawable(root)) return;
    timers.unschedule(held, look);
    hold(false);
  };
  hold(true);
  timers.schedule(held, look);
}

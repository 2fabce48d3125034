import { Emitter } from './Emitter.ts';
import { VIEW } from './geometry.ts';
import { guarded, host } from './host.ts';
import { perRun } from './perRun.ts';
import { actions } from './time/actions.ts';
import { timers } from './time/timers.ts';
import { type Node, Scene } from './tree/Node.ts';
import { queues } from './tree/queues.ts';

const scenes = new Map<string, () => Node>();

/**
 * `build` returns the scene's "Canvas"; the stage gives it that name, the view's size and its place. Returns, for
 * tests, the function that puts an earlier scene of that name back.
 */
export function defineScene(name: string, build: () => Node): () => void {
  const before = scenes.get(name);
  scenes.set(name, build);
  return () => void (before && scenes.set(name, before));
}

export interface StageEvents {
  /** The page went to the background. */
  hide: void;
  show: void;
}

/** The running scene and the main loop. */
class Stage extends Emitter<StageEvents> {
  scene: Node = new Scene('');
  canvas: Node | undefined = undefined;
  /** While set, no step is made. Touches still arrive, and the scene is still drawn. */
  paused = false;
  /** Seconds of the device's clock between the present frame and the one before. */
  frameGap = 0;
  private frameTime: number | undefined = undefined;
  private next: { name: string; build: () => Node; opened?: () => void } | undefined = undefined;

  /** Changes the scene at the beginning of the next step. */
  loadScene(name: string, opened?: () => void): void {
    const build = scenes.get(name);
    if (!build) throw new Error(`There is no scene "${name}".`);
    this.next = { name, build, opened };
  }

  /** Makes the steps of one drawn frame: more than one on a slow display, but none beyond the first of a new scene. */
  frame(steps = 1): void {
    const now = host.now();
    const { scene } = this;
    this.frameGap = (now - (this.frameTime ?? now)) / 1000;
    this.frameTime = now;
    while (steps-- > 0 && this.scene === scene) this.step();
  }

  /** Lets a sixtieth of a second pass. */
  step(): void {
    if (!this.paused) {
      this.changeScene();
      queues.startComponents();
      queues.updateComponents();
      actions.step();
      timers.step();
    }
    queues.finishDestroying();
    queues.settle();
  }

  private changeScene(): void {
    if (!this.next) return;
    const { name, build, opened } = this.next;
    this.next = undefined;
    this.scene.destroy();
    queues.finishDestroying();
    this.scene = new Scene(name);
    this.canvas = undefined;
    const canvas = this.canvas = build();
    canvas.name = 'Canvas';
    canvas.setSize(VIEW.width, VIEW.height);
    canvas.setPosition(VIEW.width / 2, VIEW.height / 2);
    queues.settle();
    this.scene.addChild(canvas);
    if (opened) guarded(opened);
  }
}

export const stage = perRun(() => new Stage());

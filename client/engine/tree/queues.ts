/** What the node tree leaves to be done within a step. */
import { guarded, log } from '../host.ts';
import { takeOut } from '../lists.ts';
import { perRun } from '../perRun.ts';
import { STEP } from '../time/timers.ts';
import type { Component } from './Component.ts';
import type { Node } from './Node.ts';

/** Something that places or sizes nodes. */
export interface Arranger {
  arrange(): void;
}

/**
 * A component's place among the updates. Components are objects of many shapes, whose fields are slow to read; entries
 * are all of one.
 */
export class UpdateEntry {
  running = true;

  constructor(readonly component: Component, readonly update: (seconds: number) => void) {}
}

/** The most arrangements at a time: sizes that depend on each other in a circle would never come to rest. */
const MOST_ARRANGEMENTS = 100_000;

class Queues {
  private starting: Component[] = [];
  private readonly updating: UpdateEntry[] = [];
  private readonly stopped: UpdateEntry[] = [];
  private readonly destroyed: Node[] = [];
  private readonly unsettled = new Set<Arranger>();

  enlist(component: Component): void {
    if (!component.started && component.start) this.starting.push(component);
    else this.enlistUpdate(component);
  }

  /** Ends a component's updates. It keeps its entry if it runs again before the next updates are over. */
  dismiss(entry: UpdateEntry): void {
    entry.running = false;
    this.stopped.push(entry);
  }

  addDestroyed(node: Node): void {
    this.destroyed.push(node);
  }

  unsettle(arranger: Arranger | undefined): void {
    if (arranger) this.unsettled.add(arranger);
  }

  startComponents(): void {
    while (this.starting.length) {
      for (const component of this.starting.splice(0)) {
        if (!component.running || component.started) continue;
        component.started = true;
        this.enlistUpdate(component);
        guarded(() => component.start?.());
      }
    }
  }

  updateComponents(): void {
    const { updating } = this;
    const present = updating.length;
    for (let i = 0; i < present; i++) {
      try {
        const { running, update, component } = updating[i];
        if (running) update.call(component, STEP);
      } catch (error) {
        log.error(error);
      }
    }
    for (let entry; (entry = this.stopped.pop());) {
      if (entry.running) continue;
      entry.component.updateEntry = undefined;
      takeOut(updating, entry);
    }
  }

  finishDestroying(): void {
    if (!this.destroyed.length) return;
    for (const node of this.destroyed) node.finishDestroying();
    this.destroyed.length = 0;
  }

  settle(): void {
    if (!this.unsettled.size) return;
    let count = 0;
    for (const arranger of this.unsettled) {
      this.unsettled.delete(arranger);
      arranger.arrange();
      if (++count < MOST_ARRANGEMENTS) continue;
      this.unsettled.clear();
      log.error('A layout does not come to rest.');
    }
  }

  private enlistUpdate(component: Component): void {
    const { updateEntry, update } = component;
    if (updateEntry) updateEntry.running = true;
    else if (update) this.updating.push(component.updateEntry = new UpdateEntry(component, update));
  }
}

export const queues = perRun(() => new Queues());

/** Brings all layouts up to date now. The engine does so by itself at the end of each step. */
export const settleLayout = () => queues.settle();

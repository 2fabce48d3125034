/** The robot's eyes and hands. It knows only what is drawn, and needs a person's time for everything. */
import { Chance } from '#rules/chance';
import type { Node } from '#engine';
import { seesFinger } from '#testing';
import type { Player, Target } from '#testing/Player';
import { Diary } from './Diary.ts';
import { giftedGenerals, middleOf, numberIn } from './sight.ts';

/** Seconds before a tap: on a button that must be found first, and on the same button again. */
const FINDING = [0.6, 1.4] as const;
const REPEATING = [0.15, 0.35] as const;
/** Seconds in which a window is taken in. */
const READING = 1;
/** No errand taps one button more often than this. */
const MOST_REPEATS = 200;

/** What the robot remembers of a general of whom it has got cards. */
export interface DrawnGeneral {
  name: string;
  quality: number;
  cards: number;
  /** The number of his seat, counted row by row. */
  seat?: number;
  /** The level of his equipment when it was last raised. */
  gear?: number;
}

export class Robot {
  readonly diary: Diary;
  /** The robot's own chance, so that its hesitations leave the game's draws alone. */
  readonly chance: Chance;
  /** The generals of whom it has got cards since the tutorial, by name. */
  readonly drawn = new Map<string, DrawnGeneral>();
  private start: number;
  private lastButton: Target | undefined = undefined;

  constructor(readonly player: Player, seed: number) {
    this.chance = new Chance(seed);
    this.start = player.device.clock.now;
    this.diary = new Diary(() => this.minutes);
  }

  /** The minutes at the game, without the hours between two sittings. */
  get minutes(): number {
    return (this.player.device.clock.now - this.start) / 60_000;
  }

  /** Takes up the count of its minutes at the game, after the clock has moved on. */
  resumeAt(minutes: number): void {
    this.start = this.player.device.clock.now - minutes * 60_000;
  }

  /** Counts a card that the robot has been given. */
  remember(name: string, quality: number): void {
    const known = this.drawn.get(name) ?? { name, quality, cards: 0 };
    known.cards++;
    this.drawn.set(name, known);
  }

  // ---- Eyes

  find(path: string): Node | undefined {
    return this.player.find(path);
  }

  findAll(path: string): Node[] {
    return this.player.findAll(path);
  }

  /** The first of these that is shown and that no other thing covers. */
  reachable(...paths: string[]): Node | undefined {
    return paths.flatMap((path) => this.findAll(path)).find((node) => this.player.canTap(node));
  }

  read(target: Target): string {
    return this.player.texts(target).join(' ');
  }

  number(target: Target): number {
    return numberIn(this.read(target));
  }

  /** Neither a window nor a battle's end lies over the field. */
  get seesField(): boolean {
    return !this.find('gameOver') && !this.player.get('layerNode').children.some(({ active }) => active);
  }

  // ---- Hands

  wait(seconds: number): this {
    this.player.wait(seconds);
    return this;
  }

  /** Waits until one of these can be tapped. */
  waitFor(...paths: string[]): this {
    for (let waited = 0; !this.reachable(...paths); waited += 0.25) {
      if (waited > 10) throw new Error(`Waited in vain for ${paths.join(' or ')}.`);
      this.wait(0.25);
    }
    return this;
  }

  tap(target: Target): this {
    const [least, most] = target === this.lastButton ? REPEATING : FINDING;
    this.lastButton = target;
    this.wait(least + (most - least) * this.chance.int(0, 100) / 100);
    this.player.tap(target);
    return this;
  }

  /** Taps what opens a window or a page, and looks at that. */
  open(target: Target): this {
    return this.tap(target).wait(READING);
  }

  /** Opens a feature by its button on the main screen, which may lie in the tray. */
  visit(button: string): this {
    const path = `ViewMainButtons/${button}`;
    // The tray that an earlier visit pulled out lies over the other buttons.
    if (!this.find(path) || !this.reachable(path)) this.tap('btn_retraction').wait(0.3);
    return this.open(path);
  }

  /**
   * Whether a feature's button has its red dot. The robot pulls out the tray if that has a dot, and leaves it out if
   * the answer is yes.
   */
  peeksRed(button: string): boolean {
    if (!this.find('retractionsred')) return false;
    if (this.tap('btn_retraction').wait(0.3).find(`${button}/red`)) return true;
    this.tap('btn_retraction');
    return false;
  }

  /** Taps as long as there is such a button, and tells how often. A button that never tires is a dead end. */
  tapAll(next: () => Target | undefined, then?: () => void): number {
    let taps = 0;
    for (let button = next(); button; button = next()) {
      if (++taps > MOST_REPEATS) throw new Error(`Tapping ${this.read(button)} changes nothing.`);
      this.tap(button);
      then?.();
    }
    return taps;
  }

  /** Takes what the reward popup shows, and counts the cards in it. */
  accept(): this {
    for (const { name, quality } of giftedGenerals(this.waitFor('getAward/btn_true').player))
      this.remember(name, quality);
    return this.dismissAward();
  }

  /** Closes the reward popup. */
  dismissAward(): this {
    this.waitFor('getAward/btn_true').wait(READING);
    // A long list of prizes can be closed only when the last has appeared.
    this.player.until(() => !this.find('getAward') || this.find('getAward/djdestroy'));
    return this.tap('getAward/btn_true');
  }

  /** Swipes a list upwards until `found` says so or the list ends. */
  leafThrough(list: string, found: () => unknown): void {
    for (let before = ''; !found() && this.read(list) !== before;) {
      const { x, y } = middleOf(this.player.get(list));
      before = this.read(list);
      this.player.drag({ x, y: y - 220 }, { x, y: y + 220 }, 1.2).wait(0.6);
    }
  }

  /** Whether the finger or a battle's end has come between the robot and its errand. */
  get isInterrupted(): boolean {
    return seesFinger(this.player) || !!this.find('gameOver');
  }
}

import type { Chance } from '#rules/chance';
import type { Control, Sight } from './controls.ts';

interface Memory {
  uses: number;
  /** The kinds of control that came within reach by using this one: those of the window, tab or tray that it opens. */
  opens: Set<string>;
  asksServer: boolean;
  closesWindow: boolean;
}

/** The share of a control's appeal that passes to the one that leads to it, and over how many taps. */
const PASSED_ON = 0.8;
const FORESIGHT = 6;
const LEAST_APPEAL = 0.01;
const FOCUS_FACTOR = 30;

/** Draws the monkey to controls that it has seldom used, to those that lead to them, and to those that ask the server. */
export class Curiosity {
  private readonly memories = new Map<string, Memory>();
  private readonly usesByWords = new Map<string, number>();

  /** Controls whose window or name holds one of the words of `focus` draw it far more. */
  constructor(private readonly chance: Chance, private readonly focus: readonly string[]) {}

  choose(controls: readonly Control[]): Control {
    const known = new Map<string, number>();
    const kinds = [...new Set(controls.map(({ kind }) => kind))];
    const kind = this.chance.weighted(kinds, (one) => this.appeal(one, FORESIGHT, known));
    const alike = controls.filter((control) => control.kind === kind);
    const chosen = this.chance.weighted(alike, (control) => 1 / (1 + this.usesOf(control)) ** 2);
    this.usesByWords.set(kind + chosen.words, this.usesOf(chosen) + 1);
    // A control with new words is half new, so that all tabs of a bar get their turn.
    this.memoryOf(kind).uses += this.usesOf(chosen) === 1 && alike.length > 1 ? 0.5 : 1;
    return chosen;
  }

  learn({ kind }: Control, before: Sight, after: Sight, askedServer: boolean): void {
    const memory = this.memoryOf(kind);
    const had = new Set(before.controls.map((control) => control.kind));
    memory.asksServer ||= askedServer;
    // What a closing window uncovers is no discovery.
    const hasOpened = [...after.prefabs].some((path) => !before.prefabs.has(path));
    const hasClosed = !hasOpened && after.prefabs.size < before.prefabs.size;
    memory.closesWindow ||= hasClosed;
    if (hasClosed) return;
    for (const control of after.controls) if (!had.has(control.kind)) memory.opens.add(control.kind);
  }

  /** Prefers what has closed a window before, and what asks nothing: "once more" would go on for ever. */
  chooseWayOut(controls: readonly Control[]): Control {
    const chosen = this.chance.weighted([...new Set(controls.map(({ kind }) => kind))], (kind) => {
      const { closesWindow, asksServer } = this.memoryOf(kind);
      return (closesWindow ? 5 : 1) * (asksServer ? 1 : 4);
    });
    return this.chance.pick(controls.filter(({ kind }) => kind === chosen));
  }

  private appeal(kind: string, foresight: number, known: Map<string, number>): number {
    const { uses, opens, asksServer } = this.memoryOf(kind);
    const memo = `${foresight} ${kind}`;
    if (!known.has(memo)) {
      const own = LEAST_APPEAL + 1 / (1 + uses) ** 2 + (asksServer ? 0.4 / (1 + uses) ** 0.5 : 0);
      const factor = this.focus.some((word) => kind.includes(word)) ? FOCUS_FACTOR : 1;
      const beyond = foresight ? [...opens].map((next) => this.appeal(next, foresight - 1, known)) : [];
      // A door tires too, or one control that is seldom there would hold the monkey for good.
      known.set(memo, Math.max(own * factor, PASSED_ON * Math.max(0, ...beyond) / (1 + uses / 20)));
    }
    return known.get(memo) ?? 0;
  }

  private usesOf({ kind, words }: Control): number {
    return this.usesByWords.get(kind + words) ?? 0;
  }

  private memoryOf(kind: string): Memory {
    const memory = this.memories.get(kind)
      ?? { uses: 0, opens: new Set(), asksServer: false, closesWindow: false };
    this.memories.set(kind, memory);
    return memory;
  }
}

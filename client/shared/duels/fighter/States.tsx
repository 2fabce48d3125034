/*
 * Keeps which states a lord has, with their counts, and draws them: words float up at each `show`,
 * marks last from a state's first `show` to its `end`, and the icon row is rebuilt after every
 * change.
 */
import { g_skinAtlas } from '#core/resPath';
import type { Node } from '#engine';
import { Line } from '#kit';
import { CountedMarks, type Stature } from '../../effects/marks.ts';
import { floatWords } from './floating.tsx';
import { stateLooks } from './looks.ts';

/** The icons and marks of a lord's states. An icon or mark that two states share stays until both have ended. */
export class States {
  /** The stack counts of the present states, by `touchId`. */
  private readonly standing = new Map<number, number>();
  private readonly marks: CountedMarks;

  constructor(private readonly nodes: Record<'effect' | 'buffNode' | 'words', Node>, stature: Stature) {
    this.marks = new CountedMarks(nodes.effect, stature);
  }

  show(kind: number, count: number): void {
    const { words = [], marks = [] } = stateLooks[kind] ?? {};
    for (const picture of words) floatWords(this.nodes.words, picture);
    // A repeated `show` only renews the count. Raising the marks again would leave them standing,
    // since `end` lowers each just once.
    if (!this.standing.has(kind)) { for (const mark of marks) this.marks.raise(mark); }
    this.standing.set(kind, count);
    this.drawIcons();
  }

  end(kind: number): void {
    // Ending a state that isn't present must do nothing, or it would lower a mark that another
    // state still holds.
    if (!this.standing.delete(kind)) return;
    for (const mark of stateLooks[kind]?.marks ?? []) this.marks.lower(mark);
    this.drawIcons();
  }

  private drawIcons(): void {
    const { buffNode } = this.nodes;
    const icons = [...this.standing].flatMap(([kind, count]) =>
      (stateLooks[kind]?.icons ?? []).map((icon) => [icon, count] as const)
    );
    buffNode.destroyAllChildren();
    // The map merges shared icons, and the later count wins: `crushed` at 1, then `armourBroken`
    // at 3, gives icon 6 with "x3" and icon 8 without a number.
    for (const [icon, count] of new Map(icons)) {
      buffNode.addChild(
        <sprite name={`buff_${icon}`} frame={`${g_skinAtlas.pkBuff}/buff_${icon}`}>
          {count > 1 && <Line size="note" tone="cream" x={10} y={-12}>{`x${count}`}</Line>}
        </sprite>,
      );
    }
  }
}

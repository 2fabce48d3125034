import type { AwardPair } from '#rules/items';

const isLeft = ([, count]: AwardPair) => count > 0;

/** What a player has picked to be melted down: cards, shards or star souls. Nothing leaves his holdings until it is sent. */
export class PickTray {
  private readonly counts = new Map<number, number>();

  /** `gradeOf` gives an item's quality or level. */
  constructor(private readonly held: () => AwardPair[], private readonly gradeOf: (id: number) => number) {}

  /** The picked pieces, in the order in which they were first put in, and never more than is held by now. */
  get picked(): AwardPair[] {
    const held = new Map(this.held());
    return Array.from(this.counts, ([id, count]): AwardPair => [id, Math.min(count, held.get(id) ?? 0)])
      .filter(isLeft);
  }

  /** What is not picked, the lowest grade first. */
  get spare(): AwardPair[] {
    return this.held().map(([id, count]): AwardPair => [id, count - (this.counts.get(id) ?? 0)])
      .filter(isLeft).sort(([one], [other]) => this.gradeOf(one) - this.gradeOf(other));
  }

  /** The grade that one tap would pick, or 0. Grades above `finest` are picked only piece by piece. */
  offeredGrade(finest = Infinity): number {
    return this.spare.map(([id]) => this.gradeOf(id)).find((grade) => grade <= finest) ?? 0;
  }

  worth(ofPiece: (id: number) => number): number {
    return this.picked.reduce((sum, [id, count]) => sum + count * ofPiece(id), 0);
  }

  /** Picks pieces of an item; a negative count puts them back. */
  move(id: number, count: number): void {
    this.counts.set(id, (this.counts.get(id) ?? 0) + count);
  }

  pickGrade(grade: number): void {
    for (const [id, count] of this.spare) if (this.gradeOf(id) === grade) this.move(id, count);
  }

  clear(): void {
    this.counts.clear();
  }
}

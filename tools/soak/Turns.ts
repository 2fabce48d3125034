import type { Chance } from '#rules/chance';

/** Chooses by chance, mostly among what was chosen least. */
export class Turns<Choice> {
  private readonly visits = new Map<Choice, number>();

  constructor(private readonly chance: Chance) {}

  /** A choice worth 0.5 has its turn twice as often as one worth 1. */
  next<Some extends Choice>(choices: readonly Some[], worthOf: (choice: Some) => number = () => 1): Some {
    const visitsTo = (choice: Some) => this.visits.get(choice) ?? 0;
    const chosen = this.chance.weighted(
      choices,
      (choice) => 1 / worthOf(choice) / (1 + visitsTo(choice)) ** 3,
    );
    this.visits.set(chosen, visitsTo(chosen) + worthOf(chosen));
    return chosen;
  }
}

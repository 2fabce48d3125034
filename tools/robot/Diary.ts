/** What happened to the robot, and the figures that follow from it. */

export interface Entry {
  minute: number;
  /**
   * `won` and `lost` are main stages, and `modeWon` is a battle won in another mode. `news` is what a player would tell a
   * friend: a new general, a rank, a floor.
   */
  kind: 'won' | 'lost' | 'modeWon' | 'close' | 'news' | 'seated' | 'chore' | 'stuck';
  words: string;
}

const signs = {
  won: ' ',
  lost: '✗',
  modeWon: '·',
  close: '~',
  news: '★',
  seated: '★',
  chore: '·',
  stuck: '!',
};

const clock = (minute: number) =>
  `${String(Math.floor(minute)).padStart(3)}:${String(Math.floor(minute % 1 * 60)).padStart(2, '0')}`;

export class Diary {
  readonly entries: Entry[] = [];
  /** The minutes that each errand has taken, by its name. */
  readonly spent: Record<string, number> = {};
  /**
   * The minutes of the entries by kind, in rising order. Errands ask for them at every glance, and a diary of weeks is
   * long.
   */
  private readonly minutes: Partial<Record<Entry['kind'], number[]>> = {};

  constructor(private readonly now: () => number) {}

  note(kind: Entry['kind'], words: string): void {
    this.add({ minute: this.now(), kind, words });
  }

  add(entry: Entry): void {
    this.entries.push(entry);
    (this.minutes[entry.kind] ??= []).push(entry.minute);
  }

  spend(errand: string, minutes: number): void {
    this.spent[errand] = (this.spent[errand] ?? 0) + minutes;
  }

  /** How many entries of a kind there are, up to a minute or in all. */
  count(kind: Entry['kind'], until = Infinity): number {
    return (this.minutes[kind] ?? []).findLastIndex((minute) => minute <= until) + 1;
  }

  /** The minute of the latest entry of a kind. */
  last(kind: Entry['kind']): number {
    return this.minutes[kind]?.at(-1) ?? -Infinity;
  }

  get defeatsInARow(): number {
    return this.count('lost') - this.count('lost', this.last('won'));
  }

  /** The most defeats without a win between them. */
  get longestRowOfDefeats(): number {
    const wins = [...this.minutesOf('won'), Infinity];
    const lostBefore = wins.map((minute) => this.count('lost', minute));
    return Math.max(...lostBefore.map((lost, index) => lost - (lostBefore[index - 1] ?? 0)));
  }

  /** The most minutes without a won battle, be it a stage or another mode's, from the start up to a minute. */
  longestWall(until: number): number {
    return this.longestWithout(['won', 'modeWon'], until);
  }

  /** The most minutes without an entry of these kinds, from the start up to a minute. */
  longestWithout(kinds: Entry['kind'][], until: number): number {
    const minutes = kinds.flatMap((kind) => this.minutesOf(kind, until)).sort((one, other) => one - other);
    const marks = [0, ...minutes, until];
    return Math.max(...marks.slice(1).map((minute, index) => minute - marks[index]));
  }

  lines(from = 0): string[] {
    return this.entries.slice(from).map(({ minute, kind, words }) =>
      `${clock(minute)} ${signs[kind]} ${words}`
    );
  }

  minutesOf(kind: Entry['kind'], until = Infinity): number[] {
    return (this.minutes[kind] ?? []).slice(0, this.count(kind, until));
  }
}

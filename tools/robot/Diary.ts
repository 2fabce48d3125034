/** What happened to the robot, and the figures that follow from it. */

export interface Entry {
  minute: number;
  /** `news` is what a player would tell a friend: a new general, a rank, a floor. */
  kind: 'won' | 'lost' | 'close' | 'news' | 'seated' | 'chore' | 'stuck';
  words: string;
}

const signs = { won: ' ', lost: '✗', close: '~', news: '★', seated: '★', chore: '·', stuck: '!' };

const clock = (minute: number) =>
  `${String(Math.floor(minute)).padStart(3)}:${String(Math.floor(minute % 1 * 60)).padStart(2, '0')}`;

export class Diary {
  readonly entries: Entry[] = [];

  constructor(private readonly now: () => number) {}

  note(kind: Entry['kind'], words: string): void {
    this.entries.push({ minute: this.now(), kind, words });
  }

  /** Up to a minute, or in all. */
  count(kind: Entry['kind'], until = Infinity): number {
    return this.minutesOf(kind, until).length;
  }

  /** The minute of the latest such entry. */
  last(kind: Entry['kind']): number {
    return this.entries.findLast((entry) => entry.kind === kind)?.minute ?? -Infinity;
  }

  get defeatsInARow(): number {
    return this.count('lost') - this.count('lost', this.last('won'));
  }

  /** The most minutes without such an entry, from the start up to a minute. */
  longestWithout(kind: Entry['kind'], until: number): number {
    const marks = [0, ...this.minutesOf(kind, until), until];
    return Math.max(...marks.slice(1).map((minute, index) => minute - marks[index]));
  }

  lines(): string[] {
    return this.entries.map(({ minute, kind, words }) => `${clock(minute)} ${signs[kind]} ${words}`);
  }

  minutesOf(kind: Entry['kind'], until = Infinity): number[] {
    return this.entries.filter((entry) => entry.kind === kind && entry.minute <= until)
      .map(({ minute }) => minute);
  }
}

export interface Violation {
  rule: string;
  details: string[];
  /** The last taps, requests and faults. */
  trail: string[];
  /** How many faults the job had made by then. */
  faults: number;
}

/** What one job has done and found. */
export interface Findings {
  faults: number;
  taps: number;
  hostileRequests: number;
  violations: Violation[];
  /** The paths of the prefabs that were on the screen. */
  reached: Set<string>;
  /** The calls of which the server took at least one, so that hostile values got past its first checks. */
  accepted: Set<string>;
}

export const noFindings = (): Findings => ({
  faults: 0,
  taps: 0,
  hostileRequests: 0,
  violations: [],
  reached: new Set(),
  accepted: new Set(),
});

export const TRAIL_LENGTH = 30;

/** Keeps the findings of a job, and the steps that led to each violation. */
export class Journal {
  readonly findings = noFindings();
  private trail: string[] = [];

  constructor(private readonly onNote: (step: string) => void = () => {}) {}

  note(step: string): void {
    if (this.trail.push(step) > TRAIL_LENGTH) this.trail.shift();
    this.onNote(step);
  }

  fault(what: string): void {
    this.findings.faults++;
    this.note(`FAULT ${what}`);
  }

  /** Notes that a rule is broken. Without details, the rule holds. */
  report(rule: string, details: string[]): void {
    const { violations, faults } = this.findings;
    if (details.length) violations.push({ rule, details, trail: [...this.trail], faults });
  }

  forgetTrail(): void {
    this.trail = [];
  }
}

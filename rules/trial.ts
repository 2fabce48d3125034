/** What client and server agree on about the trial tower. */

export const TOP_TRIAL_FLOOR = 12_000;
export const FREE_TRIALS = 5;
/** Every tenth floor's award includes a box. */
export const FLOORS_A_BOX = 10;

/** The tiers' titles, each with its first floor and its colour. */
export const trialTiers = [
  { from: 1, name: '初级试炼', colour: '#4cce45' },
  { from: 51, name: '中级试炼', colour: '#32b0d4' },
  { from: 201, name: '高级试炼', colour: '#d523cb' },
  { from: 1000, name: '大师试炼', colour: '#d7ca3e' },
  { from: 3000, name: '王者试炼', colour: '#ff7e00' },
  { from: 6000, name: '终极试炼', colour: '#ff0000' },
] as const;

/** The three floors that the tower's window shows while `next` is the one to play. */
export function floorsAround(next: number): number[] {
  const first = Math.max(1, Math.min(next, TOP_TRIAL_FLOOR) - 1);
  return [first, first + 1, first + 2];
}

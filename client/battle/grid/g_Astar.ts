/** Ways over a grid of cell codes. Which of two equally short ways is taken decides battles, so ties are fixed. */
import { chance } from '#engine';
import { laneEnd } from '../../units/geometry.ts';
import { CellCode } from '../../units/unit.ts';

export interface Spot {
  readonly row: number;
  readonly col: number;
}

type Codes = readonly (readonly number[])[];

interface Step extends Spot {
  /** Steps from the start, and those plus the estimate to the goal. */
  readonly walked: number;
  readonly total: number;
  readonly parent?: Step;
}

/** Up, left, down, right. */
const directions = [[-1, 0], [0, -1], [1, 0], [0, 1]];

export const exit: Spot = { row: laneEnd.row, col: laneEnd.column };

const same = (one: Spot, other: Spot) => one.row === other.row && one.col === other.col;
const calcH = (row: number, col: number, goal: Spot) => Math.abs(goal.row - row) + Math.abs(goal.col - col);

function wayTo(last: Step): Spot[] {
  const way: Spot[] = [];
  for (let step: Step | undefined = last; step; step = step.parent)
    way.unshift({ row: step.row, col: step.col });
  return way;
}

/** Takes out the step with the least total; of equals the one nearer the start, then the oldest. */
function takeBest(open: Step[]): Step | undefined {
  let best = 0;
  for (const [index, { total, walked }] of open.entries()) {
    if (total < open[best].total || (total === open[best].total && walked < open[best].walked)) best = index;
  }
  return open.splice(best, 1)[0];
}

/** The cells from `from` to `goal`, both included. The start need not be walkable, and is never its own goal. */
export function findPath(from: Spot, goal: Spot, codes: Codes): Spot[] | undefined {
  const keyOf = (row: number, col: number) => row * codes[0].length + col;
  const met = new Set([keyOf(from.row, from.col)]);
  const open: Step[] = [];
  let current: Step | undefined = { ...from, walked: 0, total: 0 };
  for (; current; current = takeBest(open)) {
    for (const [down, right] of directions) {
      const row = current.row + down;
      const col = current.col + right;
      if (codes[row]?.[col] !== CellCode.path || met.has(keyOf(row, col))) continue;
      const walked = current.walked + 1;
      const step = { row, col, walked, total: walked + calcH(row, col, goal), parent: current };
      if (same(step, goal)) return wayTo(step);
      met.add(keyOf(row, col));
      open.push(step);
    }
  }
  return undefined;
}

/** The fence to break next. Each fence row gets one draw among its fences and gaps; a gap lets the row pass. */
function findZLRoad(fromRow: number, codes: Codes): Spot | undefined {
  for (let row = fromRow; row < codes.length; row++) {
    if (!codes[row].includes(CellCode.fence)) continue;
    const choices = codes[row].flatMap((code, col) =>
      code === CellCode.path || code === CellCode.fence ? [col] : []
    );
    const col = chance.pick(choices);
    if (codes[row][col] === CellCode.fence) return { row, col };
  }
  return undefined;
}

/** One leg of a fence breaker: it ends in the next fence, entered from above, or at the exit. */
export function changeRoad(from: Spot, codes: Codes): Spot[] | undefined {
  const target = findZLRoad(from.row, codes) ?? exit;
  const above = { row: target.row - 1, col: target.col };
  const way = same(from, above) ? [from] : findPath(from, above, codes);
  return way && [...way, target];
}

/** The way of an enemy that fences don't stop: leg after leg, through them, down to the exit. */
export function crossFences(from: Spot, codes: Codes): Spot[] {
  const way: Spot[] = [];
  for (let start = from; start.row < exit.row;) {
    const leg = changeRoad(start, codes);
    if (!leg) break;
    way.push(...leg);
    const { row, col } = leg[leg.length - 1];
    start = { row: row + 1, col };
  }
  return way;
}

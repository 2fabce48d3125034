/*
 * Moves the figure round the ring of cells and lights the cell under him. He is either put on a
 * cell at once or walks there one cell at a time, each step calling the next until the goal is
 * reached. The lighting acts on whatever the current cell is, so the old cell must be cleared
 * before that field changes and the new one lit after it.
 */
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { type Node, Puppet, tween } from '#engine';
import { cellAfter, cellKinds, ROAD_CELLS, START_CELL } from '#rules/dice';
import { edgeOf, type Spot, standOf } from './road.ts';

/**
 * Cells side by side are 114 apart, so a step between them takes 0.38 seconds.
 */
const UNITS_A_SECOND = 300;

const isEvent = (cell: number) => G.gc.yjMonopoly[cell].latticeType === cellKinds.event;
const isLarge = (cell: number) => cell === START_CELL || isEvent(cell);
/**
 * Keeps out 0, fractions and numbers past the end of the road, for which there is no place.
 */
const isCell = (cell: number) => Number.isInteger(cell) && cell >= 1 && cell <= ROAD_CELLS;

/** The god of wealth on the road. The cell on which he stands lights up. */
export class Walker {
  private cell = START_CELL;

  constructor(private readonly figure: Node, private readonly road: Node) {
    figure.require(Puppet).onEvent = (_entry, name) => Tool.playEffectWithTrackEvent(name);
    this.play('idle');
  }

  /** Puts the figure on a cell, or on the start before the record has come. */
  standOn(cell: number): void {
    this.setOccupied(false);
    this.cell = isCell(cell) ? cell : START_CELL;
    this.setOccupied(true);
    Object.assign(this.figure, standOf(this.cell));
  }

  walkTo(goal: number, arrived: () => void): void {
    const step = (): void => {
      // From 23 to 2 the steps are 24, 1 and 2. A goal off the road would never be met, so the
      // walk then ends where it is.
      if (this.cell !== goal && isCell(goal)) return this.step(step);
      this.play('idle');
      arrived();
    };
    this.play('run');
    step();
  }

  private step(done: () => void): void {
    const { figure, cell } = this;
    const next = cellAfter(cell);
    const [start, end] = [cell, next].map(standOf);
    // The step has three legs, split at the edges of the two cells: the old light goes out at the
    // first edge, and the new one comes on at the second.
    const exit = edgeOf(cell, next, isLarge(cell));
    const entry = edgeOf(next, cell, isLarge(next));
    const move = (from: Spot, to: Spot) =>
      tween().to(Math.hypot(to.x - from.x, to.y - from.y) / UNITS_A_SECOND, { ...to });
    // A step straight up or down keeps the facing; a sign of 0 would squash the figure to no
    // width.
    if (start.x !== end.x) figure.scaleX = Math.sign(end.x - start.x);
    tween(figure)
      .append(move(start, exit)).call(() => this.setOccupied(false))
      .append(move(exit, entry)).call(() => {
        this.cell = next;
        this.setOccupied(true);
      })
      .append(move(entry, end)).call(done).start();
  }

  private setOccupied(isOccupied: boolean): void {
    const { cell } = this;
    // The start has its own frame, which the swap below would replace by an ordinary one.
    if (cell === START_CELL) return;
    const node = this.road.nameMap()[`road${cell}`];
    const { tile, goods } = node.nameMap();
    tile.setSpriteFrame(
      `zillionaire/${isOccupied ? 'state_on' : `road_${G.gc.yjMonopoly[cell].latticeType}`}`,
    );
    goods.active = !isOccupied;
    node.scale = isOccupied && isEvent(cell) ? 1.1 : 1;
  }

  private play(clip: 'idle' | 'run'): void {
    this.figure.require(Puppet).setAnimation(0, clip, true);
  }
}

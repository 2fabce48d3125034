import { vv } from '#core/vv';
import { log, type Node } from '#engine';
import type { Field } from '../../units/field.ts';
import { gridColumns, gridRows, laneStarts } from '../../units/geometry.ts';
import { CellCode } from '../../units/unit.ts';
import { changeRoad, crossFences, exit, findPath, type Spot } from './g_Astar.ts';
import { road, USUAL_FENCE_HEALTH } from './road.ts';

/** The 77 cells. They are made once, and every terrain is laid on them. */
export class Grid {
  readonly cells: road[][];
  seats: road[] = [];
  fences: road[] = [];
  /** The way of each lane as it is now. An enemy keeps the one that it was handed. */
  readonly lanes: road[][] = [[], []];
  /** The cells' codes as they are now: a copy of the terrain, in which broken fences are paths. */
  g_mapArr: number[][] = [];
  private terrain = 0;

  constructor(field: Field, layer: Node) {
    const broke = (cell: road) => this.openFence(cell);
    this.cells = Array.from(
      { length: gridRows },
      (_, row) => Array.from({ length: gridColumns }, (_, col) => new road(field, layer, row, col, broke)),
    );
  }

  /** Lays a terrain; where it lies already, only its fences are put up again. */
  lay(terrain: number, fenceHealth = USUAL_FENCE_HEALTH): void {
    const { fbTerrain } = vv.gameMgr;
    const row = fbTerrain.find(({ id }) => id === terrain);
    if (!row) log.warn(`There is no terrain ${terrain}.`);
    this.g_mapArr = (row ?? fbTerrain[0]).mapArr.map((codes) => [...codes]);
    if (terrain !== this.terrain) this.initRoad();
    this.terrain = terrain;
    for (const fence of this.fences) {
      fence.recoverLZroad();
      fence.resetHP(fenceHealth);
    }
    this.freshPath();
  }

  /** Lays cell codes that no terrain has, and that have no fences. */
  layCodes(codes: number[][]): void {
    this.g_mapArr = codes;
    this.initRoad();
  }

  findBossPath(from: Spot, goal = exit): road[] {
    return this.getPath(findPath(from, goal, this.g_mapArr) ?? []);
  }

  findZL(from: Spot): road[] | undefined {
    const leg = changeRoad(from, this.g_mapArr);
    return leg && this.getPath(leg);
  }

  findByzl(from: Spot): road[] {
    return this.getPath(crossFences(from, this.g_mapArr));
  }

  private initRoad(): void {
    const cells = this.cells.flat();
    const having = (code: number) => cells.filter(({ _row, _col }) => this.g_mapArr[_row][_col] === code);
    this.seats = having(CellCode.seat);
    this.fences = having(CellCode.fence);
    for (const cell of cells) cell.initRoad(this.g_mapArr[cell._row][cell._col]);
  }

  private openFence({ _row, _col }: road): void {
    this.g_mapArr[_row][_col] = CellCode.path;
    this.freshPath();
  }

  /** Finds the lanes' ways anew. A lane that has none any more keeps its last one. */
  private freshPath(): void {
    for (const [lane, col] of laneStarts.entries()) {
      const way = this.findBossPath({ row: 0, col });
      if (way.length > 0) this.lanes[lane] = way;
    }
  }

  private getPath(spots: readonly Spot[]): road[] {
    return spots.map(({ row, col }) => this.cells[row][col]);
  }
}

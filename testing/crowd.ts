/** The battle that the benchmarks measure, headless and in the browser: nine of the best against a steady crowd. */
import type { game } from '#client/battle/game';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { Component } from '#engine';
import { defaultSkinOf } from '#rules/items';

const best = [53, 54, 55, 56, 57, 58, 59, 60, 61];
/** A whole crowd can come within so many steps: fewer than the quickest chick stays. */
const STEPS_ON_THE_WAY = 200;
const NEAR_THE_LORD = -200;

/** Keeps so many chicks spread over the lanes: they outlast the fight, and make room before they reach the lord. */
class Crowd extends Component {
  private steps = 0;
  private born = 0;

  constructor(private readonly field: game, private readonly size: number) {
    super();
  }

  override update(): void {
    const { field, size } = this;
    const enemies = field._monsterArr;
    for (const leaving of enemies.filter(({ node }) => node.y < NEAR_THE_LORD)) {
      field.checkMonster(leaving);
      this.add();
    }
    if (enemies.length < size && (this.steps++ * size) % STEPS_ON_THE_WAY < size) this.add();
  }

  private add(): void {
    const { field } = this;
    const lane = this.born++ % 2;
    const chick = field.make.enemy(field, 1, 5_000_000, field.grid.lanes[lane], lane);
    if (chick) field._monsterArr.push(chick);
  }
}

export function seatTheBest(field: game): void {
  g_DataMgr.pinfo.curSZArr = field._ztArr.map(({ _row, _col }, seat) => ({
    id: best[seat],
    posx: _row,
    posy: _col,
  }));
  for (const id of best)
    g_DataMgr.saveGeneralData({ id, getType: 1, level: 999, jjLevel: 10, curSkinId: defaultSkinOf(id) });
  field.setWjPos();
}

/** Starts the battle. Its crowd is full after some ten seconds. */
export function startCrowd(field: game, size: number): void {
  seatTheBest(field);
  const waitsForever = [1, 1, 1e6, 0];
  vv.gameMgr.levelList = [{ id: g_DataMgr.pinfo.gkNum + 1, chapter: 1, maptype: 1, lvArr1: [waitsForever] }];
  field.setSpeed(2.5);
  field.startGame();
  field.node.addComponent(new Crowd(field, size));
}

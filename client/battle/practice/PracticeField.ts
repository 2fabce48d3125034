import { GameMode } from '#core/battleModes';
import { G } from '#core/G';
import type { Node } from '#engine';
import { Genneral } from '../../units/defenders/genneral.ts';
import type { Field } from '../../units/field.ts';
import { laneStarts } from '../../units/geometry.ts';
import type { General, Lord } from '../../units/unit.ts';
import { Grid } from '../grid/Grid.ts';
import { Ground, type Layers } from '../Ground.ts';
import { armourConstant } from '../rules/damage.ts';

/** Two lanes that pass one seat. */
const terrain = [
  '1101011',
  '1101011',
  '1100011',
  '1101011',
  '1101011',
  '1105011',
  '1101011',
  '1101011',
  '1100011',
  '1100011',
  '1110111',
];
const FIRST_ROW = 2;
const wayOut = { row: 10, col: 3 };
const dummy = { id: 1, level: 180_001, armor: 18_000 };

/** A field of its own, on which one general strikes at dummies. Nothing of it reaches the real battle. */
export class PracticeField extends Ground implements Field {
  /** Any mode would do but the idle one, whose enemies have no level. */
  readonly mode = GameMode.trial;
  readonly grid: Grid;
  readonly _szwjArr: General[];
  readonly _zgHero: Lord;
  readonly swapLayerOpen = false;

  constructor(node: Node, layers: Layers & { roadNode: Node }, generalId: number) {
    super(node, layers);
    this.speedRate = 1.5;
    this._isGamePause = false;
    this.armourConstant = armourConstant(this.mode, 0, []);
    this._zgHero = { node, isSpeaking: false, setAddHp() {} };
    this.grid = new Grid(this, layers.roadNode);
    this.grid.layCodes(terrain.map((row) => Array.from(row, Number)));
    this._szwjArr = [];
    const [seat] = this.grid.seats;
    const general = new Genneral(this, G.gc.hero[generalId], seat, true);
    this._szwjArr.push(general);
    seat.showSZWJ(general);
  }

  sendDummy(lane: number): void {
    const path = this.grid.findBossPath({ row: FIRST_ROW, col: laneStarts[lane] }, wayOut);
    const unit = this.make.enemy(this, dummy.id, dummy.level, path, lane);
    if (!unit) return;
    // The dummies go without the resistances that the mode adds to its enemies.
    Object.assign(unit._heroSxData, { armor: dummy.armor, _subAttackGK: 0, _subCritGK: 0 });
    this._monsterArr.push(unit);
  }

  update(): void {
    this.G_refreshZindex();
  }

  // The practice field counts no kills, and its general can't change seats.
  countKill(): void {}
  harmUpdate(): void {}
  showBossHealth(): void {}
  setSjSkill(): void {}
  setChangeNode(): void {}
  updateTDchange(): void {}
  checkTDcollior = () => undefined;
  dropGeneral = () => false;
}

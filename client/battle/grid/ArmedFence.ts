import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import { Component, type Node, Puppet } from '#engine';
import type { Field } from '../../units/field.ts';
import { boxesMeet } from '../../units/geometry.ts';
import type { Blade, General } from '../../units/unit.ts';

/** From skill level 1 the blades strike this much faster. */
const TALENT_SPEED = 0.2;

/** A fence with two blades, which go out and in while an enemy touches it. It runs while its node is shown. */
export class ArmedFence extends Component {
  private blades: Blade[] = [];
  /** An enemy touches the fence. */
  private _openAtt = false;
  /** What the general's talent and his big skill add to the blades' speed. */
  private _iswjJJlv = 0;
  private _addSpeed = 0;

  constructor(private readonly field: Field, private readonly cell: Node, private readonly dartPar: Node) {
    super();
  }

  private get attSp(): Puppet {
    return this.node.require(Puppet);
  }

  arm(general: General, skillLevel: number): void {
    this.disarm();
    this.node.active = true;
    this.blades = [1, -1].map((way) => this.field.make.blade(this.dartPar, general, way));
    this._iswjJJlv = skillLevel >= 1 ? TALENT_SPEED : 0;
    this.attSp.onEvent = (_, event) => this.moveBlades(event === 'start');
    this.attSp.load('skeleton_data/attSp', () => this.play());
    this.setZlSpeed();
  }

  disarm(): void {
    this.node.active = this._openAtt = false;
    this.blades = [];
    this.dartPar.destroyAllChildren();
  }

  boost(general: General, boosted: boolean, charges: number): void {
    this._addSpeed = boosted ? Math.max(0, charges) : 0;
    this.attSp.setSkin(boosted ? 't2' : 't1');
    this.setZlSpeed();
    for (const blade of this.blades) blade.setheroSxData(general);
  }

  setZlSpeed(): void {
    this.attSp.timeScale = this.field.speedRate + this._iswjJJlv + this._addSpeed;
  }

  override update(): void {
    let touched = false;
    for (const enemy of this.field._monsterArr) touched ||= boxesMeet(this.cell, enemy.node);
    if (touched === this._openAtt) return;
    this._openAtt = touched;
    this.play();
    if (touched) vv.gameMgr.playEffect(g_audios.jiqi);
    else this.moveBlades(false);
  }

  private play(): void {
    this.attSp.setAnimation(0, this._openAtt ? 'attack' : 'idle', true);
  }

  private moveBlades(out: boolean): void {
    for (const blade of this.blades) {
      if (out) blade.openAttack(this.attSp.timeScale);
      else blade.pauseAttack(this.attSp.timeScale);
    }
  }
}

/*
 * Draws a sprite from a general's muzzle to one enemy and stretches it anew at each step, so it
 * follows that enemy. The hit falls in the first step that finds the target on the field. After it
 * the sprite lingers briefly, and goes sooner if the target leaves.
 */
import { RADIANS, Sprite } from '#engine';
import { aimHeight } from '../../geometry.ts';
import type { GeneralStats } from '../../records.ts';
import type { Attacker, Enemy } from '../../unit.ts';
import type { Genneral } from '../genneral.ts';
import type { Cast } from '../moments.ts';
import { copyStats } from './bullet.ts';
import { Missile } from './projectile.ts';

const LINGERS = 0.2;

/** A chain that stretches from a general to its target and hits it once. */
export class TsBullet extends Missile implements Attacker {
  readonly general: Genneral;
  readonly _heroSxData: GeneralStats;
  /** The chain has hit its target. It is still shown for a moment. */
  private _isCollider = false;

  constructor({ general, skill }: Cast, private readonly _target: Enemy) {
    super(general, skill);
    this.general = general;
    this._heroSxData = copyStats(general);
  }

  launch(): void {
    const { frame } = this.node.addComponent(new Sprite('image/game/tsBullet', 'stretch'));
    // Width then grows from the muzzle towards the target; from a middle anchor the sprite would
    // also reach out behind the general.
    this.node.anchorX = 0;
    this.node.height = frame?.height ?? 0;
    this.field.gameNode.addChild(this.node);
  }

  protected override advance(): void {
    const { node, _target } = this;
    if (!_target.onField) return node.destroy();
    const across = _target.node.x - node.x;
    const up = _target.node.y + aimHeight - node.y;
    node.angle = Math.atan2(up, across) / RADIANS;
    node.width = Math.hypot(across, up);
    if (this._isCollider) return;
    // Set once and never reset, so later steps only redraw and neither hit again nor start another
    // timer.
    this._isCollider = true;
    _target.byAttack(this, this.skill.id);
    this.scheduleOnce(() => node.destroy(), LINGERS);
  }
}

/*
 * Carries a skill of an enemy through the air to one target, in one of two ways. With the flight
 * 'arc' a tween moves the node and burst() deals the hits at its end; otherwise advance() homes in
 * on the target step by step and hits it alone. Either way, the update() of Missile ends the shot
 * once the battle stops running or the shooter leaves the field.
 */
import type { SkillRow } from '#content/tables/generals/skillTypes';
import { g_audios } from '#core/resPath';
import { tween } from '#engine';
import { showHitEffect } from '../../effects/index.ts';
import { boxHolds, raisedDistance } from '../../geometry.ts';
import { skillRules } from '../../registry.ts';
import { skillRow } from '../../rows.ts';
import type { Enemy, Target } from '../../unit.ts';
import { Projectile } from './projectile.ts';

/**
 * Height of both control points above the start, not of the path: between two equally high ends
 * the curve peaks at three quarters of it, 75.
 */
const ARC_HEIGHT = 100;
const BLAST = 4;

/** What an enemy throws at a general or a fence. */
class EnemyShot extends Projectile {
  constructor(private readonly enemy: Enemy, skill: SkillRow, private readonly _target: Target) {
    super(enemy, skill, skillRules.of(skill.id).shot ?? {}, enemy._heroSxData.range);
  }

  launch(): void {
    this.showLook();
    this.aimAt(this._target.node);
    this.field.gameNode.addChild(this.node);
    if (this.rules.flight === 'arc') this.moveByBasier();
  }

  protected override advance(): void {
    const { node, _target } = this;
    // The tween owns the position here, so homing as well would pull the shot off its curve.
    if (this.rules.flight === 'arc') return this.spin();
    if (!_target.onField) return node.destroy();
    this.home(_target.node);
    if (!boxHolds(_target.node, node.x, node.y)) return;
    this.soundLanding();
    if (_target.side !== 'enemy') _target.byAttack(this.enemy, this.skill.id);
    node.destroy();
  }

  /** Lobs the shot onto the target's place, where it bursts over the generals around. */
  private moveByBasier(): void {
    const { x, y } = this.node;
    const end = this._target.node.position;
    // For a throw from x 0 to x 200 the control points lie at x 50 and 100.
    const above = (share: number) => ({ x: x + (end.x - x) * share, y: y + ARC_HEIGHT });
    tween(this.node).bezierTo(0.3, above(1 / 4), above(1 / 2), end, 'sineOut').call(() => this.burst())
      .start();
  }

  private burst(): void {
    const { field, node, skill } = this;
    this.soundLanding(g_audios.baozha);
    showHitEffect(field.gameNode, BLAST)?.node.setPosition(node.x, node.y + 30);
    for (const general of field._szwjArr) {
      if (raisedDistance(node, general.node) <= (skill.zdDistance ?? 0))
        general.byAttack(this.enemy, skill.id);
    }
    node.destroy();
  }
}

export function enemyShot(shooter: Enemy, skillId: number, target: Target): void {
  const skill = skillRow(skillId);
  if (skill) new EnemyShot(shooter, skill, target).launch();
}

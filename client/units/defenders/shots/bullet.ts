import type { SkillRow } from '#content/tables/generals/skillTypes';
import { g_audios } from '#core/resPath';
import { boxHolds, raisedDistance } from '../../geometry.ts';
import type { GeneralStats } from '../../records.ts';
import { skillRules } from '../../registry.ts';
import type { Enemy, General } from '../../unit.ts';
import type { Genneral } from '../genneral.ts';
import type { Shot, ShotRules } from '../moments.ts';
import { Projectile } from './projectile.ts';

/** Copies the general's stats as they are now: what happens to them later does not reach its shots. */
export const copyStats = ({ _heroSxData: stats }: General): GeneralStats => ({
  ...stats,
  _buffArr: stats._buffArr.slice(),
});

/** A general's shot. This plain one flies at its target and hits it; the other flights build on it. */
export class Bullet extends Projectile implements Shot {
  readonly _heroSxData: GeneralStats;
  readonly _attNum: number;

  constructor(
    readonly general: Genneral,
    skill: SkillRow,
    rules: ShotRules,
    protected _target: Enemy | undefined,
  ) {
    super(general, skill, rules, general._heroSxData.range);
    this._heroSxData = copyStats(general);
    this._attNum = general._attNum;
  }

  launch(): void {
    const { rules, general, _target } = this;
    this.showLook(general._wjSkinId, rules.numbered ? String(this._attNum) : '');
    if (_target) this.aimAt(_target.node);
    this.field.gameNode.addChild(this.node);
    rules.launched?.(this);
  }

  hit(target: Enemy, followUp = false): void {
    this.soundLanding();
    target.byAttack(this, this.skill.id, this.rules.flag, followUp);
  }

  explode(): void {
    const { node, skill, _target } = this;
    const { reach = Infinity } = skillRules.of(skill.id).area ?? {};
    // At the edge of a tall boss, the burst would miss the very target that the shot has reached.
    const isShort = _target && raisedDistance(node, _target.node) > reach;
    this.soundLanding(g_audios.baozha);
    this.field.checkAttack(this, skill.id, { extras: true, centre: isShort ? _target.node : node });
  }

  protected override advance(): void {
    const target = this._target?.onField ? this._target : this.findOtherTarget();
    if (target) this.pursue(target);
    else this.node.destroy();
  }

  protected findOtherTarget(): Enemy | undefined {
    return undefined;
  }

  protected pursue(target: Enemy): void {
    this.home(target.node);
    this.checkArrival(target);
  }

  protected checkArrival(target: Enemy): void {
    if (!boxHolds(target.node, this.node.x, this.node.y)) return;
    if (target._curHP === 0) return this.node.destroy();
    if (this.rules.arrive) this.rules.arrive(this, target);
    else this.hit(target);
    this.afterArrival();
  }

  protected afterArrival(): void {
    this.node.destroy();
  }
}

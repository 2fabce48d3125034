/** Skills that stand on the ground and hit all around them. */
import type { Point } from '#engine';
import { fadeBy, skillEffectPath } from '../../effects/index.ts';
import { raisedDistance } from '../../geometry.ts';
import type { GeneralStats } from '../../records.ts';
import { skillRules } from '../../registry.ts';
import type { Attacker } from '../../unit.ts';
import type { Genneral } from '../genneral.ts';
import type { Cast } from '../moments.ts';
import { copyStats } from './bullet.ts';
import { Missile } from './projectile.ts';

/**
 * Base of skills that hit by distance from a fixed place. It passes itself to byAttack() as the
 * attacker, so hits come with the stats held here, which a subclass may change between bursts.
 */
abstract class Burst extends Missile implements Attacker {
  readonly general: Genneral;
  readonly _heroSxData: GeneralStats;

  constructor(protected readonly cast: Cast, place: Point) {
    super(cast.general, cast.skill);
    this.general = cast.general;
    this._heroSxData = copyStats(cast.general);
    // Replaces the muzzle position that the Missile constructor has set.
    this.node.position = place;
  }

  protected checkZDAttack(followUp = false): void {
    const { id, zdDistance = 0 } = this.skill;
    // Walks a copy: if a hit took an enemy out of the live array, the next one would slide into
    // its place and be skipped.
    for (const enemy of this.field._monsterArr.slice()) {
      if (raisedDistance(this.node, enemy.node) <= zdDistance) enemy.byAttack(this, id, undefined, followUp);
    }
  }
}

/** A skill that bursts once, and stays for the length of its clip. */
export class Strike extends Burst {
  launch(): void {
    this.showPuppet(skillEffectPath(this.skill.bSpineID), this.general._wjSkinId, (puppet) => {
      puppet.setAnimation(0, 'skill');
      puppet.onComplete = () => this.node.destroy();
    });
    this.field.gameNode.addChild(this.node);
    // Hits at launch, without waiting for the puppet to load or its clip to end.
    this.checkZDAttack();
  }
}

/** A skill that bursts at once and then every second, for the time of its first buff. */
export class Zone extends Burst {
  launch(): void {
    const { buff } = this.cast;
    const rules = skillRules.of(this.skill.id).zone;
    if (!buff || !rules) return this.node.destroy();
    this.showPuppet(skillEffectPath(this.skill.effectID), this.general._wjSkinId, (puppet) => {
      const appears = rules.clip === 'appear';
      puppet.setAnimation(0, rules.clip, !appears);
      if (appears) puppet.addAnimation(0, 'loop', true);
      if (rules.endsWithClip) puppet.onComplete = () => this.node.destroy();
    });
    (rules.flat ? this.field.groundNode : this.field.gameNode).addChild(this.node);
    this.checkZDAttack();
    // Must follow the first burst, which still uses the stats from copyStats(); later pulses use
    // the buff's value, with a negative one raised to 0.
    this._heroSxData.shResult = Math.max(0, buff.value);
    // With a buff time of 2.5 the zone bursts at 0, 1 and 2 seconds, unless its clip ends it
    // sooner.
    this.schedule(() => this.checkZDAttack(!rules.wholePulses), 1);
    this.scheduleOnce(() => this.node.destroy(), buff.time);
    fadeBy(this.node, buff.time);
  }
}

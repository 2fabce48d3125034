/** 周瑜: his fireballs set all near on fire and leave burning ground. */
import type { Point } from '#engine';
import { showHitEffect } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { buffRow } from '../../rows.ts';
import { castOf } from '../attackCycle.ts';
import type { Shot } from '../moments.ts';
import { Zone } from '../shots/zones.ts';
import { livingWithin } from '../targets.ts';

const FIRE_COLUMN = 9;

/** Sets the ground on fire beneath the general's present target. */
function kindle({ general, skill }: Shot): Point | undefined {
  // With no target on the field nothing is lit, and the caller gets no place to put an effect.
  if (!general._target?.onField) return undefined;
  const place = { x: general._target.node.x, y: general._target.node.y - 20 };
  new Zone(castOf(general, skill), place).launch();
  return place;
}

skillRules.define({
  513: {
    trainedShot: {
      arrive(shot, target) {
        // The hit comes first, so a target that it takes off the field leaves no burning ground.
        shot.hit(target);
        kindle(shot);
      },
    },
    zone: { clip: 'a2', flat: true },
    hit: {
      afterNumber({ target, attacker, skill, buffs, result }) {
        const burn = buffRow(buffs[1]);
        if (!burn) return;
        for (const enemy of livingWithin(target.field, target.node, burn.distance ?? 0)) {
          // A hit on a small chicken burns the small ones near it but no big boss; a hit on a big
          // boss burns everyone in reach.
          if (target.isBigBoss || !enemy.isBigBoss)
            enemy.setCXBuff(skill.id, burn.id, result.wjAttack, 'fire', attacker.general);
        }
      },
    },
  },
  13: {
    shot: {
      scale: 1.8,
      arrive(shot, target) {
        // Three hits from one ball, the last two marked as follow-ups.
        for (const followUp of [false, true, true]) shot.hit(target, followUp);
        const place = kindle(shot);
        // The place lies 20 below the target, so the column stands 30 above the target's own
        // position.
        if (place) showHitEffect(shot.field.gameNode, FIRE_COLUMN)?.node.setPosition(place.x, place.y + 50);
      },
    },
    zone: { clip: 'appear', flat: true },
  },
});

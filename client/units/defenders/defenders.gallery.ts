/*
 * Sets up battles that hold one moment each, to be looked at as pictures. `team` seats generals
 * against a long wave and `drill` puts them before a few dummies; the entries then force a skill,
 * a volley, a trouble or a drag. `volley` and `bigSkills` return functions, so no battle exists
 * until an entry is called. Those two end by pausing the stage; the last two entries leave it
 * running.
 */
import { battle, type Gallery } from '#testing';
import { drill } from '#testing/drill';
import { stage, touch } from '#engine';
import type { General } from '../unit.ts';

/**
 * The third number grows from 0 to 16.9, just below the 17 that `team` runs.
 */
const flock = Array.from({ length: 14 }, (_, turn): [number, number, number, number] => [
  [1, 2, 3, 5, 27][turn % 5],
  1_000_000,
  1.3 * turn,
  turn % 2,
]);

const team = (ids: number[], rank: number) =>
  battle({ seats: { ...ids }, level: 120, rank, wave: flock }).run(17);

/** A moment after all have begun their big skills. */
const bigSkills = (ids: number[]) => () => {
  const b = team(ids, 7);
  for (const general of b.field._szwjArr) general.showWGTskill();
  // One lit ring is enough to end this wait.
  b.until(() => ids.some((id) => b.general(id).node.find('cdpro/wushuang')?.active)).run(0.9);
  stage.paused = true;
};

/** All shoot at one chicken at once; the picture is taken while their shots fly. */
const volley = (ids: number[]) => () => {
  const d = drill(ids[4], { seats: { ...ids }, rank: 1, dummies: [[78, 116]] });
  for (const general of d.battle.field._szwjArr) {
    general._heroSxData.range = 500;
    general.lock(2);
  }
  // One general may lag: nine ids need only eight bullets in flight.
  d.battle.until(() => d.battle.player.findAll('bullet').length >= ids.length - 1).run(0.1);
  stage.paused = true;
};

export const gallery: Gallery = {
  'generals-shots-1': volley([2, 3, 4, 38, 10, 53, 23, 13, 61]),
  'generals-shots-2': volley([27, 7, 8, 22, 37, 24, 36, 54, 59]),
  'generals-big-skills-1': bigSkills([13, 6, 23, 27, 48, 24, 36, 51, 39]),
  'generals-big-skills-2': bigSkills([56, 9, 63, 59, 46, 60, 55, 54, 50]),
  'generals-held'() {
    const { battle: b, dummies: [taunter] } = drill(9, {
      seats: { ...[1, 6, 13, 53, 9, 50, 26, 7, 47] },
      rank: 3,
    });
    const troubles: ((general: General) => void)[] = [
      (general) => general.showXY(9),
      (general) => general.setBingD(9),
      (general) => general.paralyse(9),
      (general) => general.lock(9),
      (general) => general.setJiaoxie(9),
      (general) => general.setChaoFeng(taunter),
    ];
    // Troubles pair with generals by index, so the last three of the nine stay free.
    troubles.forEach((trouble, seat) => trouble(b.field._szwjArr[seat]));
  },
  'generals-dragged'() {
    const b = team([1, 6, 9, 53, 46, 2], 3);
    const { x, y } = b.general(46).node.toWorld({ x: 0, y: 40 });
    touch.down({ x, y });
    // No release follows, so the general stays in the finger's grip.
    touch.move({ x: x + 120, y: y - 260 });
  },
};

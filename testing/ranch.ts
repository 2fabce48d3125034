import { centreOf, distance, STEP, touch } from '#engine';
import type { Player } from './Player.ts';

const ROPE_SPEED = 1500;

/** Throws the chosen rope to where a horse will be, as far as a glance at its pace tells. */
export function throwAtHorse<P extends Player>(player: P, index: number): P {
  const horse = player.findAll('horse')[index];
  const before = horse.x;
  const pace = (player.step() && horse.x - before) / STEP;
  const point = centreOf(horse.getWorldBox());
  const flight = distance(point, centreOf(player.get('btn_role').getWorldBox())) / ROPE_SPEED;
  point.x = Math.min(720, Math.max(20, point.x + pace * flight));
  touch.down(point);
  touch.up(point);
  return player.step();
}

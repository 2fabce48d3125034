/**
 * Demon chickens, built from a description: a body with a grudge, plus whatever it stole from the
 * kitchen and the armoury. The list is in `flock/`.
 */
import { type Art, type Figure, finer, join, mix, type Part, place, type Point } from '../board/index.ts';
import type { Blow } from '../motion/acting.ts';
import { bodies, type BodyName } from './bodies/common.ts';
import { bossBodies } from './bodies/great.ts';
import { type Body, foldedLeg, leg } from './bodies/pieces.ts';
import { shells } from './bodies/shells.ts';
import type { DeedName } from './deeds.ts';
import { type BeakName, cheeks, type CombName, combs, face, type GazeName, horns, wattle } from './faces.ts';
import type { GaitName } from './gaits.ts';
import type { Gear } from './gear/gear.ts';
import { type GearName, gears } from './gear/index.ts';
import { type TailName, tails } from './tails.ts';
import { type WingName, wingOf, wings } from './wings.ts';

export interface Chicken {
  /** The appearance that enemies refer to. */
  id: number;
  body?: BodyName | keyof typeof shells | keyof typeof bossBodies;
  feathers: string;
  tail: string;
  eyes: GazeName;
  beak: BeakName;
  /** For faces in the dark: closed eyes are drawn in this colour. */
  lineOfEyes?: string;
  comb?: CombName;
  /** Degrees. A tilted head has more character than a straight one. */
  tilt?: number;
  plume?: TailName;
  gear?: GearName[];
  /** Both wings; `farWing` is the one that holds things. */
  wings?: WingName;
  farWing?: WingName;
  wingColour?: string;
  /** A colour, or `false` for those without. */
  horns?: string | false;
  feet?: string | false;
  wattle?: false;
  cheeks?: false;
  /** Stretches the whole bird with everything on it. */
  shape?: [wide: number, high: number];
  /** Size on the screen, next to the common chicken. */
  size?: number;
  floats?: boolean;
  gait: GaitName;
  /** Its clips besides standing, walking and dying: what it does in each, and the event that it raises. */
  plays?: Partial<Record<'attack' | 'bskill' | 'bskill2' | 'bskill3', [DeedName, Blow, times?: number]>>;
  /** Has a second, faster walk. */
  dashes?: boolean;
  /** Climbs out of the ground. */
  summoned?: boolean;
}

// Where things belong

const allBodies: Record<string, Body> = { ...bodies, ...shells, ...bossBodies };
const bodyOf = ({ body = 'egg' }: Chicken) => allBodies[body];

const gearOf = ({ gear = [] }: Chicken): Gear[] => gear.map((name) => gears[name]);
const holds = (chicken: Chicken) => gearOf(chicken).some(({ on }) => on === 'hand');

/** Who holds something and has no other plans stretches the far wing. */
const farWingOf = (chicken: Chicken): WingName =>
  chicken.farWing ?? chicken.wings ?? (holds(chicken) ? 'forward' : 'rest');
const nearWingOf = ({ wings: both = 'rest' }: Chicken): WingName => both;

interface Spot {
  x: number;
  y: number;
  turn?: number;
  scale?: number;
  parent: string;
}

function spotsOf(
  chicken: Chicken,
  { near, far, wing = 1, face: [x, y, scale, turn] }: Body,
): Record<Gear['on'], Spot> {
  const inHand = ([shoulderX, shoulderY]: Point, [handX, handY]: Point, parent: string): Spot => ({
    x: shoulderX + handX * wing,
    y: shoulderY + handY * wing,
    parent,
  });
  return {
    face: { x, y, turn, scale, parent: 'head' },
    hand: inHand(far, wings[farWingOf(chicken)].far.hand, 'armR'),
    nearHand: inHand(near, wings[nearWingOf(chicken)].near.hand, 'armL'),
    body: { x: 0, y: 0, parent: 'body' },
    ground: { x: 0, y: 0, parent: 'all' },
  };
}

// The figure

/** Pieces that only follow their carrier become one with it, where nothing lies between: fewer pictures to move. */
function settled(parts: Part[]): Part[] {
  const follows = ({ name }: Part) => name.startsWith('gear') || name === 'horns';
  const result: Part[] = [];
  for (const part of [...parts].sort((one, other) => one.z - other.z)) {
    const below = result.at(-1);
    const sameCarrier = below
      && (below.name === part.parent || follows(below) && below.parent === part.parent);
    if (below && sameCarrier && follows(part))
      result[result.length - 1] = { ...below, art: join(below.art, part.art) };
    else result.push(part);
  }
  return result;
}

export function demonChicken(chicken: Chicken): Figure {
  const { feathers, tail, feet, size = 1, shape: [wide, high] = [1, 1] } = chicken;
  const body = bodyOf(chicken);
  const spots = spotsOf(chicken, body);
  const colourOfWings = chicken.wingColour ?? mix(feathers, tail, 0.17);

  const stretched = (inside: string) =>
    inside && (wide === 1 && high === 1 ? inside : `<g transform="scale(${wide} ${high})">${inside}</g>`);
  const part = (name: string, z: number, [x, y]: Point, art: Art, parent = 'body'): Part => {
    const { rim, paint } = finer(art, 1 / size ** 0.8);
    return {
      name,
      z,
      pivot: [x * wide, y * high],
      art: { rim: stretched(rim), paint: stretched(paint) },
      parent,
    };
  };
  const at = ({ x, y, turn = 0, scale = 1 }: Spot, art: Art) => place(art, x, y, turn, scale);

  const legs = (): Part[] => {
    if (feet === false || !body.hips) return [];
    const [near, far] = body.hips;
    const folded = body.folded;
    return [
      part(
        'legL',
        folded ? 24 : 10,
        near,
        folded ? foldedLeg(near, feet) : leg(near, feet, body.foot),
        'all',
      ),
      part('legR', 9, far, leg(far, feet, body.foot), 'all'),
    ];
  };
  const head = () =>
    join(
      chicken.comb && combs[chicken.comb](),
      body.skull?.(chicken),
      chicken.cheeks !== false && cheeks(),
      chicken.wattle !== false && wattle(),
      face(chicken.eyes, chicken.beak, feathers, chicken.lineOfEyes),
    );
  const wing = (side: 'near' | 'far') =>
    place(
      wingOf(side === 'near' ? nearWingOf(chicken) : farWingOf(chicken), side, colourOfWings),
      ...body[side],
      0,
      body.wing,
    );
  const worn = gearOf(chicken).map(({ on, z, part: name, pivot: [x, y] = [0, 0], art }, i) =>
    part(
      name ?? `gear${i}`,
      z,
      [spots[on].x + x, spots[on].y + y],
      at(spots[on], art(feathers)),
      spots[on].parent,
    )
  );

  const { x, y } = spots.face;
  return {
    parts: settled([
      ...legs(),
      part('tail', 6, body.rump, place(tails[chicken.plume ?? 'fan'](tail), ...body.rump, 0, body.wing)),
      part('body', 20, [0, -10], body.trunk(chicken), 'all'),
      { ...part('head', 40, [x, y + 26], at(spots.face, head())), turn: chicken.tilt },
      ...chicken.horns === false
        ? []
        : [part('horns', 46, [x, y], at(spots.face, horns(chicken.horns)), 'head')],
      part('armL', 35, body.near, wing('near')),
      part('armR', holds(chicken) ? 36 : 15, body.far, wing('far')),
      ...worn,
    ]),
  };
}

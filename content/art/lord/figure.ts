/**
 * The lord: small ruler, large heart, always hungry. He has the same joints in every dress and on every mount, so
 * the game may take any slot from any skin.
 */
import { type Art, type Figure, join, type Part, place, type Point } from '../board/index.ts';
import { beards } from './beards.ts';
import { capes } from './capes.ts';
import { type Cap, caps } from './caps.ts';
import { faceOf, facing, hairs, nearEar, skin as skinColour, type View } from './face.ts';
import { boot, carried, cloudSeat, glove, ridingBoot, sleeve } from './limbs.ts';
import { type Mount, mountParts, saddlePoint } from './mounts/index.ts';
import type { LordSkin } from './skins.ts';
import { suits } from './suits.ts';
import { tools } from './tools.ts';

const rightHand: Point = [70, -56];
const leftHand: Point = [-62, -50];

function headOf({ mood, hair: [hair, colour], cap: name }: LordSkin, view: View): Art {
  const cap: Cap = caps[name];
  return join(
    faceOf(mood, colour, view),
    hairs[hair](colour, view),
    cap.shell?.(),
    cap.front && facing(cap.front(), view),
    name !== 'tiger' && nearEar(view),
  );
}

/** Something in his right hand. */
export const held = (art: Art, size = 1, z = 50): Part => ({
  name: 'weapon',
  slot: 'wuqi',
  z,
  pivot: rightHand,
  parent: 'armR',
  art: place(art, ...rightHand, 11, size),
});

/** On foot, holding his lunch. `side` looks a little to the right; `front` is for portraits. */
export function lordFigure(skin: LordSkin, view: View = 'side'): Figure {
  const { suit: [suit, main, second], legs, gloves = skinColour, carries, beard } = skin;
  const cap: Cap = caps[skin.cap];
  const part = (
    slot: string,
    name: string,
    z: number,
    pivot: Point,
    art: Art | undefined,
    parent = 'body',
  ): Part => ({ slot, name, z, pivot, art: art ?? join(), parent });
  const leg = (side: 1 | -1) => legs === 'cloud' ? cloudSeat(side) : boot(side, legs[0]);
  const [boots, trousers] = legs === 'cloud' ? ['#e9dcf5', '#fffaf0'] : legs;
  const leftArm = join(
    sleeve(skin.sleeve, -1, leftHand, main, second),
    glove(gloves, leftHand),
    carries && carried[carries](leftHand),
  );
  return {
    parts: [
      { name: 'onFoot', z: 0, pivot: [0, 0], art: join() },
      part('tui1', 'legL', 10, [-21, -22], leg(-1), 'onFoot'),
      part('tui2', 'legR', 10, [21, -22], leg(1), 'onFoot'),
      { ...part('tui1', 'stirrup', 17, [-21, -22], ridingBoot(boots, trousers), 'onFoot'), hidden: true },
      part('st', 'body', 20, [0, -12], suits[suit](main, second), 'onFoot'),
      part('pf', 'cape', 3, [0, -98], capes[skin.cape]()),
      { ...part('tou', 'head', 40, [0, -96], headOf(skin, view)), turn: -3 },
      part('tou', 'beard', 42, [0, -120], beard && facing(beards[beard](), view), 'head'),
      part('tou', 'plume', 38, [0, -210], cap.plume?.(), 'head'),
      part('tou', 'halo', 4, [0, -180], cap.back?.(), 'head'),
      part('s1', 'armL', 30, [-36, -90], leftArm),
      {
        ...part('s1', 'snack', 44, leftHand, place(tools.drumstick(), ...leftHand, -18, 0.8), 'armL'),
        hidden: true,
      },
      part('s2', 'armR', 30, [36, -90], sleeve(skin.sleeve, 1, rightHand, main, second)),
      held(tools.drumstick()),
      part('s2', 'handR', 52, rightHand, glove(gloves, rightHand), 'armR'),
    ],
  };
}

/**
 * A mount with the bare joints of a rider, whose pieces the game borrows from the skin that is worn. His legs
 * are stowed out of sight: they give way to one boot in the stirrup.
 */
export function mountFigure(mount: Mount, rider: Figure): Figure {
  const changes: Record<string, Partial<Part>> = {
    body: { parent: 'saddle' },
    cape: { turn: 16 },
    stirrup: { parent: 'saddle', hidden: undefined },
    legL: { parent: 'stowed' },
    legR: { parent: 'stowed' },
  };
  const bare = { z: 0, pivot: [0, 0], art: join() } satisfies Partial<Part>;
  return {
    parts: [
      ...mountParts(mount),
      { ...bare, name: 'saddle', parent: 'mount', shift: saddlePoint },
      { ...bare, name: 'stowed', hidden: true },
      ...rider.parts.filter(({ name }) => name !== 'onFoot').map((part) => ({
        ...part,
        art: join(),
        ...changes[part.name],
      })),
    ],
  };
}

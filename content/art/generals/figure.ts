/** Puts a general together from a description. Feet at 0, 0; the usual head has its middle at 0, -150. */
import { type Art, curve, type Figure, form, ink, join, mix, oval, palette, type Part, place, type Point,
  shadeOf, stroke } from '../board/index.ts';
import { arm, pads } from './clothes/arms.ts';
import { capes } from './clothes/capes.ts';
import { bareRobes, robes } from './clothes/robes.ts';
import { airs } from './extras/airs.ts';
import { fronts } from './extras/fronts.ts';
import { packs } from './extras/packs.ts';
import { pets } from './extras/pets.ts';
import { seats } from './extras/seats.ts';
import { behindHead } from './face/beards.ts';
import { tempers } from './face/faces.ts';
import { backHair } from './face/hair.ts';
import { hatBacks } from './hats/index.ts';
import { plumes } from './hats/plumes.ts';
import { beardOf, headOf } from './head.ts';
import { flipped, type Side, stretched } from './kit.ts';
import { leg, shoes } from './legs.ts';
import type { Held, Person } from './person.ts';
import { type Build, builds, type Foot, type FreeHand, freeHands, type Hold, holds, type Stance,
  stances } from './stances.ts';
import { nocked, weapons } from './weapons/index.ts';

/**
 * Height is stretched about this line, so a point at -12 stays put on a tall build while the rest
 * moves away from it. With high at 1.2 and no raise, the neck at -96 goes to -12 - 84 * 1.2 =
 * -112.8.
 */
const hipY = -12;
const neckY = -96;

/** Where things are on this body: the drawers are made for the usual build, these bring their pieces to their places. */
function frameOf({ wide, high, head, stoop }: Build, raise: number) {
  const down = (y: number) => hipY + (y - hipY) * high - raise;
  const headX = stoop;
  // Taking away the scaled neck keeps the neck joint on the body whatever the head size. With head
  // 1.2 on a usual body this gives -96 + 115.2 = 19.2, and headPoint brings the neck back to 19.2
  // - 115.2 = -96. A stoop also lowers the head a little.
  const headY = down(neckY) - neckY * head + stoop * 0.7;
  return {
    down,
    body: (art: Art) => place(stretched(art, wide, high, hipY), 0, -raise),
    head: (art: Art) => place(art, headX, headY, 0, head),
    headPoint: ([x, y]: Point): Point => [headX + x * head, headY + y * head],
    // A wider build pushes each hand outwards on its own side: x = 40 with wide 1.2 becomes 46.8.
    // A hand at x = 0 stays in the middle, because its sign is 0.
    hand: ([x, y]: Point): Point => [x + Math.sign(x) * (wide - 1) * 34, down(y)],
    shoulder: (side: Side): Point => [side * 28 * wide, down(-92)],
    hip: (side: Side): Point => [side * 16 * wide, -22 - raise],
  };
}

/** A mitten that closes round what it holds. */
function fist(skin: string, [x, y]: Point, size: number): Art {
  const finger = (dy: number) =>
    stroke(curve([x + 2, y + dy], [x + 8 * size, y + dy]), 2.4, mix(skin, '#8e2433', 0.5));
  return join(form(oval(x, y, 12.5 * size, 11.5 * size), skin, 3), finger(-3), finger(3));
}

function held(
  [name, colour = palette.steel, size = 1]: Held,
  [x, y]: Point,
  lean: number,
  turned: boolean,
): Art {
  const art = weapons[name](colour);
  // The art is turned over before it is placed, so its own 0, 0 still lands in the hand and the
  // lean is not mirrored.
  return place(turned ? flipped(art) : art, x, y, lean, 1.1 * size);
}

/** The left shoulder piece is the right one turned over. */
function shoulderPiece(
  [style, colour, second = palette.gold]: NonNullable<Person['pads']>,
  side: Side,
  [x, y]: Point,
  size: number,
): Art {
  const art = pads[style](colour, second);
  // Both pieces sit 2 nearer the middle than the shoulder joint.
  return place(side < 0 ? flipped(art) : art, x - side * 2, y, 0, size);
}

function shoeOf({ shoes: style = 'boots', robe: [robe, main, second] }: Person): Art {
  const colour = bareRobes.includes(robe)
    ? mix(second, ink, 0.45)
    : robe === 'armour'
    ? shadeOf(main)
    : mix(second, ink, 0.4);
  return shoes[style](style === 'clogs' ? '#a8703f' : colour);
}

/** The general as a figure whose parts the clips can move. */
export function figureOf(person: Person): Figure {
  const { skin, robe: [robe, main, second], pet, hat, turnedAway } = person;
  const bare = bareRobes.includes(robe);
  const build = builds[person.build ?? 'usual'];
  const { wide, arms } = build;
  const posture: Stance = stances[person.stance ?? 'stand'];
  const hold: Hold = holds[person.hold ?? 'guard'];
  const free: FreeHand = freeHands[person.free ?? (person.offhand ? 'holding' : 'rest')];
  const seat = person.seat && seats[person.seat[0]];
  const seatHeight = seat?.lift ?? 0;
  // The body rises by seat and posture together, while the feet below rise by the seat alone. A
  // posture's lift therefore bends or stretches the legs instead of carrying the feet along.
  const raise = seatHeight + posture.lift;
  const at = frameOf(build, raise);
  const right = at.hand(hold.hand);
  const left = at.hand(free.hand);
  const handSize = 0.7 + arms * 0.3;

  // Gives a list of one part, or an empty list when there is nothing to draw, so callers can
  // spread the result without checking first.
  const part = (
    name: string,
    z: number,
    pivot: Point,
    art: Art | false | undefined | '',
    parent = 'body',
    turn?: number,
  ): Part[] => art ? [{ name, z, pivot, art, parent, turn }] : [];

  const shoe = shoeOf(person);
  const trousers = bare ? second : mix(second, ink, 0.3);
  const legOf = ([x, y, turn, knee]: Foot, i: number) => {
    const side: Side = i ? 1 : -1;
    const hip = at.hip(side);
    // Feet follow only half of the extra width: wide 1.4 moves them out by 1.2.
    const foot: Foot = [x * (0.5 + wide / 2), y - seatHeight, turn, knee];
    // Legs hang on 'all' and not on the body, so a leaning body leaves them standing. In front
    // postures they get z 22 and 23, above the body at 20.
    return part(
      i ? 'legR' : 'legL',
      (posture.front ? 22 : 10) + i,
      [hip[0], hip[1] + 2],
      leg(side, hip, foot, trousers, shoe),
      'all',
    );
  };
  const sleeve = (side: Side, hand: Point) =>
    join(
      arm(person.robe, skin, at.shoulder(side), hand, arms, person.trailing),
      person.pads && shoulderPiece(person.pads, side, at.shoulder(side), 0.85 + arms * 0.2),
    );
  // A bare robe gets the skin as its main colour. The front piece is joined in here, so it leans
  // with the torso.
  const torso = join(
    at.body(robes[robe](bare ? skin : main, second, main)),
    person.front && at.body(fronts[person.front[0]](person.front[1])),
  );
  const back = backHair(...person.hair);
  const hatBack = hat && hatBacks[hat[0]];
  const beard = beardOf(person);
  const arrow = nocked[person.weapon[0]];

  // The list is not in drawing order; z carries the layers. The right fist is a part of its own at
  // 52, so that its fingers close over a weapon at 50, while the left fist is simply joined last
  // into its arm. A child goes along with its parent: the arrow with the weapon, the weapon with
  // the right arm. The head turns back by 0.7 of the body's lean, so a lean of 10 leaves it only
  // about 3 off its usual tilt.
  return {
    parts: [
      ...part('seat', seat?.front ? 24 : 5, [0, 0], person.seat && seat?.draw(person.seat[1]), 'all'),
      ...posture.feet.flatMap(legOf),
      { name: 'body', z: 20, pivot: [0, hipY - raise], turn: posture.lean, art: torso },
      ...part(
        'cape',
        turnedAway ? 25 : 2,
        [0, at.down(-98)],
        person.cape && at.body(capes[person.cape[0]](person.cape[1])),
      ),
      ...part(
        'pack',
        turnedAway ? 26 : 3,
        [0, at.down(-70)],
        person.pack && place(packs[person.pack[0]](person.pack[1]), 0, at.down(-70) + 70),
      ),
      ...part('hair', 4, at.headPoint([0, -150]), back && at.head(back), 'head'),
      ...part(
        'head',
        40,
        at.headPoint([0, neckY]),
        at.head(headOf(person)),
        'body',
        tempers[person.temper].tilt - posture.lean * 0.7,
      ),
      ...part(
        'beard',
        person.beard && behindHead.includes(person.beard[0]) ? 38 : 41,
        at.headPoint([0, -118]),
        beard && at.head(beard),
        'head',
      ),
      ...part(
        'hatBack',
        36,
        at.headPoint([0, neckY]),
        hatBack && at.head(hatBack(hat[1], hat[2] ?? palette.gold)),
        'head',
      ),
      ...part(
        'plume',
        37,
        at.headPoint([0, -212]),
        person.plume && at.head(plumes[person.plume[0]](person.plume[1])),
        'head',
      ),
      ...part(
        'armL',
        free.near ? 45 : 30,
        at.shoulder(-1),
        join(
          sleeve(-1, left),
          person.offhand && held(person.offhand, left, free.lean ?? -14, !hold.turned),
          fist(skin, left, handSize),
        ),
      ),
      ...part('armR', 30, at.shoulder(1), sleeve(1, right)),
      ...part(
        'weapon',
        hold.behind ? 6 : 50,
        right,
        held(person.weapon, right, hold.lean, !!hold.turned),
        'armR',
      ),
      ...part('arrow', 51, right, arrow && place(arrow, ...right, hold.lean, 1.1), 'weapon'),
      ...part('handR', 52, right, fist(skin, right, handSize), 'armR'),
      ...part('pet', 60, [pet?.[2] ?? -70, 0], pet && place(pets[pet[0]](pet[1]), pet[2] ?? -70, 4), 'all'),
      ...part('air', 1, [0, -150], person.air && place(airs[person.air[0]](person.air[1]), 0, -raise), 'all'),
    ],
  };
}

/**
 * Skills: one gesture on a round plate, in a colour that says what it does.
 * A skill is a line of data: tone, effect behind the sign, sign, its colour, and whatever makes the joke.
 */
import { type Art, box, form, join, mix, oval, patch, place, type Point, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';
import { type MotifName, raised } from '../motifs/index.ts';
import { dark, gleam } from '../pieces.ts';
import { faces } from './faces.ts';

/** What a colour means, wherever skills are shown. */
export const skillTones = {
  strike: '#d9402f',
  fire: '#f2742a',
  ice: '#4fa9e0',
  storm: '#6a55c9',
  wind: '#35a7a0',
  guard: '#5f78b8',
  boost: '#eaa21f',
  heal: '#4faa55',
  curse: '#8a46a0',
  quake: '#a5653a',
  shadow: '#4d4560',
};
/**
 * Taken from the keys of the table, so a look that names a tone not listed there fails to compile.
 */
export type SkillTone = keyof typeof skillTones;

/**
 * Spreads points evenly around the centre, beginning at the right and going clockwise, because y
 * grows downwards. With a count of 4, a radius of 41 and a turn of 45 degrees the first point is
 * about (29, 29), at the lower right. A count of 0 gives an empty list.
 */
export const onCircle = (count: number, radius: number, turn = 0): Point[] =>
  Array.from({ length: count }, (_, i) => {
    // The fraction i / count stays below 1, so the last point never falls on the first.
    const angle = (i / count) * Math.PI * 2 + turn;
    return [Math.cos(angle) * radius, Math.sin(angle) * radius];
  });
/**
 * The backdrops take their light colour from the plate's own tone, so a new tone needs no second
 * entry.
 */
const pale = (colour: string) => mix(colour, '#fffbe8', 0.62);

/** What happens around the sign: it lies on the plate and keeps its colours. */
export const backdrops = {
  // Each ray is a triangle from the centre. Adding and taking 0.16 of the vector at right angles
  // swings the point about 9 degrees to either side: (42, 0) gives the corners (42, 6.7) and (42,
  // -6.7). Eight rays of some 18 degrees leave gaps of about 27.
  rays: (tone: string) =>
    join(
      ...onCircle(8, 42).map(([x, y]) =>
        patch(
          `M0 0L${(x - y * 0.16).toFixed(1)} ${(y + x * 0.16).toFixed(1)}L${(x + y * 0.16).toFixed(1)} ${
            (y - x * 0.16).toFixed(1)
          }Z`,
          pale(tone),
          0.55,
        )
      ),
    ),
  // The points reach 44, beyond the inner plate's 38.5, so they lap over the rim.
  burst: (tone: string) => form(soft(star(0, 0, 44, 28, 9, 0.2), 2), pale(tone), 2.6),
  // One tapering sweep, repeated at thirds of a full turn.
  spin: (tone: string) =>
    join(
      ...[0, 120, 240].map((turn) =>
        place(
          patch(strand([[-32, 14], [-30, -18], [-4, -36], [18, -32]], [2, 9, 11, 3]), pale(tone)),
          0,
          0,
          turn,
        )
      ),
    ),
  // Two bows on either side, the outer one taller. For x = 31 the right bow runs from (26, -12) to
  // (26, 12) and bulges outwards; a side of -1 mirrors it.
  sound: (tone: string) =>
    join(
      ...[-1, 1].flatMap((side) =>
        [31, 40].map((x, i) =>
          stroke(
            `M${side * (x - 5)} ${-12 - i * 7}Q${side * (x + 4)} 0 ${side * (x - 5)} ${12 + i * 7}`,
            5,
            pale(tone),
          )
        )
      ),
    ),
  // The tip of each chevron is at y and its legs end at y + 7, so they point upwards.
  rise: (tone: string) =>
    join(
      ...[-32, 32].flatMap((x) =>
        [-16, 2, 20].map((y) => stroke(`M${x - 7} ${y + 7}L${x} ${y}L${x + 7} ${y + 7}`, 5, pale(tone)))
      ),
    ),
  ring: (tone: string) =>
    join(
      stroke(oval(0, 0, 35), 5, pale(tone)),
      ...onCircle(6, 35).map(([x, y]) => patch(oval(x, y, 5.4), '#fffbe8')),
    ),
  // A flat disc low on the plate, like ground seen at a slant. Signs used with it look best a
  // little above the middle.
  field: (tone: string) =>
    join(
      patch(oval(0, 27, 36, 12), shadeOf(tone)),
      stroke(oval(0, 27, 34, 11), 4, pale(tone)),
      stroke(oval(0, 27, 20, 5), 3, pale(tone)),
    ),
  // The splinters rise by 3 with each index, so the two near the middle, which come last in the
  // list, fly highest.
  cracks: (tone: string) =>
    join(
      form(
        soft([[-40, 26], [-18, 22], [-8, 32], [6, 22], [20, 31], [40, 25], [28, 39], [0, 44], [-28, 39]], 2),
        dark(tone),
        2.6,
      ),
      ...[-30, 30, -16, 18].map((x, i) =>
        patch(soft([[x - 4, 16 - i * 3], [x + 4, 14 - i * 3], [x + 1, 22 - i * 3]], 1), pale(tone))
      ),
    ),
  speed: (tone: string) => stroke('M-38 -12H-20M-42 2H-22M-36 16H-18', 5, pale(tone)),
  // A strand takes one width for each point, so the two lists must stay equally long; the narrow
  // ends make the stroke taper.
  slash: (tone: string) =>
    patch(strand([[-38, 20], [-20, -22], [22, -34], [40, -18]], [2, 17, 14, 2]), pale(tone)),
  cuts: (tone: string) =>
    join(
      ...[-20, 0, 20].map((x) =>
        patch(strand([[x + 14, -36], [x, 0], [x - 12, 36]], [2, 10, 2]), pale(tone))
      ),
    ),
  fall: (tone: string) => stroke('M-4 -40L-14 -22M16 -38L4 -18M34 -26L24 -8M-26 -30L-34 -14', 5, pale(tone)),
  // Draws nothing, yet is a function like the others, so skillIcon can call any effect without a
  // special case.
  flat: () => join(),
};
export type SkillEffect = keyof typeof backdrops;

/** Round for what somebody does, square for what somebody has learnt. */
const plates = {
  round: (radius: number) => oval(0, 0, radius),
  // The corner radius grows with the plate, so the nested squares keep the same shape.
  square: (radius: number) => box(-radius, -radius, radius * 2, radius * 2, radius * 0.42),
};
export type Plate = keyof typeof plates;

/**
 * Layers a rim, a darker plate, a lighter middle, the content and a gleam. The content is not
 * clipped and comes after the rim, so a large sign may stick out over the edge. The gleam stays on
 * top.
 */
export function medallion(tone: string, content: Art, rim = '#ffd45c', plate: Plate = 'round'): Art {
  const outline = plates[plate];
  // A square reaches further at its corners than a circle of the same radius, hence the smaller
  // size.
  const size = plate === 'round' ? 45 : 42;
  return place(
    join(
      form(outline(size), rim),
      form(outline(size - 6.5), mix(tone, '#4a1238', 0.2), 3),
      patch(outline(size - 18), tone, 0.8),
      content,
      gleam(plate === 'round' ? 'M25 -33Q34 -26 38 -14' : 'M31 -35Q37 -33 37 -25', 3.6),
    ),
    0,
    0,
    0,
    0.96,
  );
}

/**
 * The numbers go by position, so a turn can only be given after x, y and size.
 */
export type Sign = [name: MotifName, colour: string, x?: number, y?: number, size?: number, turn?: number];
/** Signs lie in the given order; without numbers a sign fills the plate. */
export interface SkillLook {
  tone: SkillTone;
  /**
   * Painted first, beneath the face and the signs.
   */
  effect: SkillEffect;
  /**
   * May be empty when a face fills the plate.
   */
  signs: Sign[];
  /**
   * Lies between the effect and the signs, so signs would cover it.
   */
  face?: keyof typeof faces;
}

/**
 * Tables state positions and sizes for a slightly smaller plate; here they are stretched by 1.08
 * and 1.12. The default size passes through this too: 62 becomes about 69. A rim or plate left
 * undefined falls back to the defaults of medallion.
 */
export const skillIcon = ({ tone, effect, signs, face }: SkillLook, rim?: string, plate?: Plate) =>
  medallion(
    skillTones[tone],
    join(
      backdrops[effect](skillTones[tone]),
      face && faces[face](),
      ...signs.map(([name, colour, x = 0, y = 0, size = 62, turn = 0]) =>
        raised(name, colour, { x: x * 1.08, y: y * 1.08, size: size * 1.12, turn })
      ),
    ),
    rim,
    plate,
  );
/**
 * The third sign is larger and lower, so it seems nearest. Beware that the default size here is
 * 32, not the 62 of a sign without numbers.
 */
export const rain = (name: MotifName, colour: string, size = 32, turn = 0): Sign[] => [
  [name, colour, -19, -12, size, turn],
  [name, colour, 16, -18, size, turn],
  [name, colour, 1, 17, size * 1.2, turn],
];

/** The short way to write a look without a face. */
export type Deed = [SkillTone, SkillEffect, ...Sign[]];

/**
 * The first two entries are fixed and whatever follows becomes the signs. Unlike skillIcon it
 * demands a rim colour.
 */
export const deedIcon = ([tone, effect, ...signs]: Deed, rim: string, plate?: Plate) =>
  skillIcon({ tone, effect, signs }, rim, plate);

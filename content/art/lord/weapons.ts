/** The lord's divine weapons. The hand is at 0, 0; the business end points up. Quality shows in shape first, then in light. */
import { type Art, bar, blob, box, curve, form, ink, join, oval, palette, patch, place, shadeOf, soft, star,
  strand, stroke } from '../board/index.ts';
import { bothSides, cloud, flame, gem, gleam, glow, icicle, quill, spark, twinkle } from './bits.ts';

const { gold, red } = palette;

/**
 * Runs along x 0 from `bottom` up to `top`, and the upper end is named first. Up is negative, so
 * `pole(-128, 56, ...)` puts 128 units above the hand and 56 below it. The pickaxes in tools.ts
 * use it for their handles too.
 */
export const pole = (top: number, bottom: number, colour: string, width = 9) =>
  bar(`M0 ${bottom}L0 ${top}`, width, colour);

/**
 * The calls put it 4 to 8 units below the end of the shaft, so the stone covers the cut end: the
 * sun hammer's shaft ends at 48 and its pommel sits at 52.
 */
const pommel = (y: number, colour: string) => gem(0, y, 8, colour);

/**
 * A band 10 high, centred on `y` and on the shaft. At the usual width of 22 it stands out 6.5 on
 * both sides of a 9 wide pole. The colour comes before the width, so a narrower gold ring has to
 * name gold again, as in `ring(18, gold, 18)`.
 */
export const ring = (y: number, colour = gold, width = 22) =>
  form(box(-width / 2, y - 5, width, 10, 4), colour, 3);

/**
 * Hangs down from `y`: 24 wide at the top, 38 wide near the hem, with the middle point lowest at
 * `y + 33`. The notches at `y + 21` part the hem into three points. The flat top needs a ring
 * drawn over it afterwards, as the spear does at -126.
 */
const tassel = (y: number, colour: string) =>
  join(
    form(
      soft([[-12, y], [12, y], [19, y + 28], [8, y + 21], [0, y + 33], [-8, y + 21], [-19, y + 28]], 4),
      colour,
      3,
    ),
  );

/** `attack` is the number of its clips; `size` is how large it is in his hand. */
export interface DivineWeapon {
  /**
   * Kept apart from `number`: in the list below ids rise by 100 while numbers rise by 1, so
   * neither should be worked out from the other.
   */
  id: number;
  /** Its skin is `t` and this number; in duels it picks the clips. */
  number: number;
  /**
   * A factor, and `weapon` puts in 0.84 when none is given. Nothing here applies it: the drawings
   * keep their own units, so a change of size needs no change of coordinates.
   */
  size: number;
  /**
   * A function and not a finished picture, so the list can be loaded without drawing anything, and
   * each call builds the shapes anew.
   */
  draw: () => Art;
}

/**
 * Parts are listed from back to front: a later one covers an earlier one, which is how guards and
 * rings hide the joints. Moving a line inside a `join` therefore changes what is seen. `satisfies`
 * checks that every entry returns an `Art` and still keeps the exact keys, which `weapon` relies
 * on.
 */
const drawings = {
  /** It was a roof beam once, and has a good memory. */
  ebony: () =>
    join(
      form(soft([[-13, -18], [-15, -132], [0, -164], [15, -132], [13, -18]], 6), '#5b4450'),
      stroke(curve([-7, -130], [-9, -80], [-6, -30]), 2.8, '#7d6270'),
      stroke(curve([8, -122], [6, -70], [8, -34]), 2.8, '#7d6270'),
      gleam(0, -88, 34, '#8ff0c0', 0.7),
      stroke('M-7 -108L7 -108M0 -116L0 -62M-8 -92Q0 -87 8 -94M-7 -72L7 -72', 3.6, '#b5ffdc'),
      form(box(-25, -22, 50, 12, 6), '#8a6a4f', 3),
      pole(-10, 20, '#7a5a4c', 11),
      form(oval(0, 27, 8), '#8a6a4f', 3),
    ),
  // Shaft and head meet at -128, where the tassel is tied as well. The upper ring spans -131 to
  // -121 and comes after all three, so it covers the joint. If the shaft is made longer, these
  // four have to move together.
  spear: () =>
    join(
      pole(-128, 56, '#8a4b2d'),
      tassel(-128, red),
      form(
        soft([[0, -206], [17, -166], [12, -144], [20, -136], [8, -128], [-8, -128], [-20, -136], [-12, -144],
          [-17, -166]], 4),
        '#e0a04a',
      ),
      stroke('M0 -192L0 -140', 3.4, '#a8652a'),
      ring(-126, '#f0bd62'),
      ring(-14, '#f0bd62', 18),
      ring(20, '#f0bd62', 18),
    ),
  // The string comes first, so that limbs and arrow lie over it. `side` is -1 for the upper end
  // and 1 for the lower, and `180 - turn` mirrors a feather's direction from top to bottom: 100
  // above becomes 80 below. The lower feathers are also cut to 0.76, so the longest has 66 above
  // and about 50 below. The arrow lies flat and points right.
  bow: () =>
    join(
      stroke(curve([-22, -88], [-22, 88]), 3.4, '#fff3c4'),
      ...[-1, 1].map((side) => join(...[[100, 40], [72, 52], [44, 62], [16, 66]].map(
        ([turn, length]) =>
          quill(
            -12,
            side * 84,
            side < 0 ? turn : 180 - turn,
            side < 0 ? length : length * 0.76,
            21,
            '#fff0b8',
            '#ffffff',
          ),
      ))),
      form(strand([[-20, -92], [10, -64], [22, 0], [10, 64], [-20, 92]], [15, 21, 21, 21, 15]), gold),
      gem(22, 0, 9, '#e2433f', 12),
      gem(-8, -84, 7, '#e2433f'),
      gem(-8, 84, 7, '#e2433f'),
      bar('M-54 0L50 0', 6, '#fff0d0'),
      form(soft([[46, -13], [76, 0], [46, 13]], 3), '#fff0b8', 3),
      form(soft([[-62, -12], [-40, 0], [-62, 12], [-50, 0]], 2), '#ffffff', 2.6),
    ),
  // The glow comes after the shaft and its rings, so its light lies on them, but before the horns
  // and the heart. `side` multiplies each x of a horn, which keeps the pair even; the tips stop at
  // 14 on both sides and leave the top of the heart open. The heart's path mirrors itself around x
  // 0 and has to be edited on both halves.
  iceHeart: () =>
    join(
      pole(-96, 56, '#f4f8fb'),
      ring(-92, '#8fc9f0'),
      ring(-20, '#8fc9f0', 18),
      glow(0, -134, 62, '#8fe6ff', 0.9),
      bothSides((side) =>
        form(
          strand([[side * 4, -92], [side * 34, -110], [side * 38, -146], [side * 14, -172]], [13, 15, 13, 2]),
          '#f4f8fb',
        )
      ),
      form(
        'M0 -108C-16 -122 -29 -134 -26 -150C-23 -163 -7 -165 0 -152C7 -165 23 -163 26 -150C29 -134 16 -122 0 -108Z',
        '#5fc4f2',
      ),
      patch(blob([[8, -152], [15, -155], [19, -147], [14, -139]]), '#eaffff'),
      twinkle(-26, -168, 8),
    ),
  // The head reaches from -138 to -76, so its middle is -107, the height shared by gleam, star and
  // disc. The gold caps stand out 8 at the ends and 6 above and below. The shaft runs 4 units into
  // the head, and the ring at -72 covers the place where it enters.
  sunHammer: () =>
    join(
      pole(-80, 48, '#a8652a', 10),
      form(box(-52, -138, 104, 62, 13), '#fbf6ea'),
      form(box(-60, -144, 24, 74, 7), gold),
      form(box(36, -144, 24, 74, 7), gold),
      gleam(0, -107, 44, '#fff0a0', 0.95),
      form(soft(star(0, -107, 27, 17, 10), 2), gold, 3),
      form(oval(0, -107, 13), '#fff3c4', 2.8),
      ring(-72),
      ring(18, gold, 18),
      pommel(52, red),
    ),
  // The six scales share one shape, and their rows give x, y and turn, so that they follow the
  // bend of the back. The `x + 5` sets them astride the edge: before its turn the first reaches
  // from -29 to -8, while the blade's edge there is near -15. Even ones are light and odd ones
  // dark. The dragon's head comes later and hides the blade's foot at -18, and the pommel covers
  // the knot of the red ribbon.
  dragonSabre: () =>
    join(
      form(
        soft(
          [[-11, -18], [-20, -70], [-14, -124], [14, -172], [50, -190], [42, -150], [40, -96], [14, -18]],
          7,
        ),
        '#dfe7ea',
      ),
      stroke(curve([40, -174], [28, -130], [26, -84], [8, -30]), 4, '#ffffff'),
      ...[[-17, -42, -10], [-21, -66, -4], [-21, -91, 4], [-17, -116, 16], [-6, -140, 28], [10, -161, 42]]
        .map(
          ([x, y, turn], i) =>
            place(
              form(soft([[-17, 3], [-3, -13], [4, 12]], 2.5), i % 2 ? '#3fae7f' : '#57c795', 3),
              x + 5,
              y,
              turn,
            ),
        ),
      form(strand([[-16, -14], [-36, -22], [-42, -40]], [14, 12, 3]), '#fff3d8', 3),
      form(soft([[-28, -22], [-12, -38], [16, -36], [36, -42], [38, -18], [24, -6], [-20, -6]], 7), gold),
      form(oval(4, -24, 7), '#fffdf2', 2.6),
      patch(oval(6, -23, 3.2, 4), ink),
      form(soft([[20, -37], [32, -40], [28, -50]], 2), '#ffffff', 2.4),
      stroke(curve([16, -14], [28, -20], [38, -22]), 3),
      pole(-8, 18, '#2f7a5c', 11),
      form(strand([[0, 24], [8, 40], [0, 58]], [8, 12, 3]), red, 3),
      pommel(24, gold),
    ),
  // The shaft stops at -60 and the blade begins at -66; the gem at -58 closes that gap and also
  // hides the roots of the feathers, so it has to come after both. On each side the three feathers
  // turn 48, 72 and 96 while they shrink from 48 to 39 and 30. Multiplying x and turn by `side`
  // mirrors them.
  wingLance: () =>
    join(
      glow(0, -150, 62, '#fff0a0', 0.5),
      pole(-60, 54, '#fff0b8', 10),
      form(soft([[0, -226], [14, -130], [20, -66], [-20, -66], [-14, -130]], 4), gold),
      stroke(curve([-3, -200], [-9, -80]), 3.6, shadeOf(gold)),
      stroke(curve([4, -196], [10, -80]), 4, '#fff8dc'),
      bothSides((side) =>
        join(
          ...[0, 1, 2].map((i) =>
            quill(side * 10, -62 + i * 7, side * (48 + i * 24), 48 - i * 9, 18, '#ffffff', '#ffe9a8')
          ),
        )
      ),
      gem(0, -58, 11, '#8a4f9e'),
      ring(20, gold, 18),
      pommel(58, '#8a4f9e'),
    ),
  // There is no shaft, since the glove is worn around the hand. The fingers stand 18 apart and are
  // 20 wide, so neighbours overlap by 2 and no gap shows. `Math.abs(i - 1.5) * 3` gives 4.5, 1.5,
  // 1.5 and 4.5, which lifts the two middle fingers 3 above the outer ones. The thumb follows
  // them, so it lies across the fist.
  thunderGlove: () =>
    join(
      glow(2, -34, 74, '#8fd8ff', 0.75),
      form(soft([[-25, 22], [-30, -8], [30, -8], [25, 22]], 8), '#5d6b8a'),
      form(box(-34, -14, 68, 14, 6), gold, 3),
      form(soft([[-38, -18], [-40, -52], [-26, -66], [30, -66], [42, -50], [38, -18]], 12), '#7d8cab'),
      ...[-26, -8, 10, 28].map((x, i) =>
        form(
          soft([
            [x - 11, -44],
            [x - 11, -76 + Math.abs(i - 1.5) * 3],
            [x + 9, -76 + Math.abs(i - 1.5) * 3],
            [x + 9, -44],
          ], 7),
          '#93a3c2',
          3,
        )
      ),
      form(strand([[-38, -24], [-22, -36], [2, -34]], [20, 21, 17]), '#93a3c2', 3),
      gem(20, -28, 8, '#ffe14d'),
      spark([[-34, -84], [-20, -94], [-14, -80], [2, -96], [10, -82], [28, -92]], 4.4),
      spark([[46, -62], [56, -46], [46, -38], [58, -22]], 4),
    ),
  // The claws come before the orb, so it seems to rest in them, and the cloud comes last to cover
  // the place where they meet. The pale inner disc is moved 2 right and 2 up, which leaves the
  // darker rim widest at the lower left.
  heavenStaff: () =>
    join(
      pole(-92, 58, '#fff3d0'),
      ring(-88),
      ring(-20, gold, 18),
      ring(24, gold, 18),
      glow(0, -142, 82, '#d9b8ff', 0.9),
      bothSides((side) =>
        form(strand([[side * 2, -86], [side * 26, -96], [side * 40, -116]], [12, 12, 3]), gold)
      ),
      form(oval(0, -146, 32), '#b58af0'),
      patch(oval(2, -148, 23), '#dcc4ff'),
      spark([[-16, -168], [-4, -154], [-12, -146], [4, -138], [-2, -126]], 4.6, '#fff8c4'),
      spark([[14, -166], [8, -154], [18, -146]], 3.4, '#fff8c4'),
      cloud([[-26, -116, 15], [26, -117, 14], [0, -111, 18]], '#ffffff'),
    ),
  // The two edges are notched differently on purpose of shape, so this outline can't be mirrored.
  // The guard covers the blade's foot at -22, and the blue drop lies on the guard. The icicles
  // come after the guard and start within its ends at x -34 and 34.
  paleBlade: () =>
    join(
      glow(0, -104, 92, '#9ff0ff', 0.7),
      form(
        soft([[-13, -22], [-24, -56], [-13, -62], [-21, -102], [-9, -110], [0, -186], [10, -122], [20, -110],
          [12, -74], [24, -58], [13, -22]], 2.5),
        '#a5e6f2',
      ),
      stroke(curve([2, -164], [1, -100], [2, -34]), 5, '#f2feff'),
      stroke(curve([-12, -94], [-6, -70], [-8, -34]), 3, '#5fb3d0'),
      form(
        soft([[-42, -34], [-26, -22], [0, -28], [26, -22], [42, -34], [34, -10], [0, -6], [-34, -10]], 4),
        '#4a6a86',
      ),
      form(
        'M0 -36C8 -22 11 -18 11 -11C11 -4 6 0 0 0C-6 0 -11 -4 -11 -11C-11 -18 -8 -22 0 -36Z',
        '#3d8fe8',
        3,
      ),
      patch(oval(4, -13, 2.8, 4), '#ffffff'),
      pole(2, 20, '#4a6a86', 10),
      icicle(-34, -12, 18, 9),
      icicle(34, -12, 18, 9),
      pommel(26, '#8ff0ff'),
    ),
  // The flames come before the blade, so they show just where they reach past it. The long crack
  // is stroked twice over the same points, 7.5 wide in orange and then 3.2 in yellow, which leaves
  // about 2 of orange along both sides; change both lists together. The side cracks start at two
  // of those points, 6, -116 and -8, -92.
  cinder: () =>
    join(
      glow(0, -110, 96, '#ff6a2e', 0.7),
      flame([[-10, -70], [-36, -100], [-30, -140], [-44, -166]], [22, 26, 18, 3]),
      flame([[12, -84], [36, -116], [30, -150], [46, -180]], [22, 24, 16, 3]),
      form(
        soft([[-15, -20], [-26, -80], [-18, -130], [4, -190], [24, -152], [16, -132], [26, -96], [16, -84], [
          18,
          -20,
        ]], 4),
        '#4b3a44',
      ),
      stroke(curve([2, -168], [-6, -140], [6, -116], [-8, -92], [4, -66], [-2, -32]), 7.5, '#ff6a2e'),
      stroke(curve([2, -168], [-6, -140], [6, -116], [-8, -92], [4, -66], [-2, -32]), 3.2, '#ffe27a'),
      stroke(curve([6, -116], [17, -108]), 4.4, '#ff8a2e'),
      stroke(curve([-8, -92], [-19, -84]), 4.4, '#ff8a2e'),
      form(soft([[-38, -40], [-22, -24], [22, -24], [38, -40], [30, -10], [-30, -10]], 4), '#7c2b2b'),
      gem(0, -19, 8, '#ffc94a'),
      pole(-8, 20, '#5a2a30', 11),
      pommel(26, '#ff8a2e'),
      ...[[40, -60, 5], [-44, -118, 4], [34, -30, 3.6]].map(([x, y, size]) =>
        patch(oval(x, y, size), '#ffb04a')
      ),
    ),
  /** Sun and stars on one side of the ridge, mountains on the other. */
  xuanyuan: () =>
    join(
      glow(0, -120, 128, '#fff0a0', 0.95),
      form(soft([[-21, -30], [-19, -150], [0, -214], [19, -150], [21, -30]], 4), '#ffd560'),
      patch(soft([[0, -206], [17, -150], [18, -32], [0, -32]], 3), '#fff0b0'),
      stroke('M0 -200L0 -34', 3.4, '#c9832a'),
      form(soft(star(-9.5, -146, 9, 6, 8), 1), '#ff8a3c', 2),
      ...[[-10, -118, 5], [-8, -96, 3.6], [-12, -76, 5], [-8, -56, 3.6]].map(
        ([x, y, size]) => patch(soft(star(x, y, size * 1.5, size * 0.62, 5), 0.5), '#a8521f'),
      ),
      patch(soft([[2, -34], [2, -92], [8, -116], [12, -98], [16, -108], [18, -34]], 1), '#d99a3c'),
      patch(soft([[2, -34], [2, -62], [7, -78], [12, -60], [17, -70], [19, -34]], 1), '#a8521f'),
      patch(soft([[5, -106], [8, -116], [10.5, -106], [8, -103]], 0.5), '#fffbe6'),
      form(
        soft([[-50, -50], [-34, -28], [-14, -36], [0, -44], [14, -36], [34, -28], [50, -50], [46, -16], [18,
          -10], [0, -2], [-18, -10], [-46, -16]], 5),
        gold,
      ),
      gem(0, -23, 10, '#3fae7f', 12),
      pole(0, 26, '#fff6e6', 11),
      ring(8, gold, 17),
      form(strand([[0, 36], [10, 54], [0, 76]], [8, 14, 3]), red, 3),
      pommel(34, '#3fae7f'),
    ),
} satisfies Record<string, () => Art>;

/**
 * The drawing is picked by its key, so a misspelt name fails the type check. It is handed on
 * without being called.
 */
const weapon = (id: number, number: number, drawing: keyof typeof drawings, size = 0.84): DivineWeapon => ({
  id,
  number,
  size,
  draw: drawings[drawing],
});

/**
 * Numbers run from 2 to 13 without a gap, and a number has to stay unique, or two weapons would
 * share a skin and clips. A new weapon needs its entry in `drawings` first. The sizes written out
 * are for shapes that would look too large or too small at 0.84.
 */
export const divineWeapons: DivineWeapon[] = [
  weapon(301101, 2, 'ebony', 0.78), // 乌木剑
  weapon(301201, 3, 'spear'), // 战争之矛
  weapon(301301, 4, 'bow', 0.7), // 黄金长弓
  weapon(301401, 5, 'iceHeart'), // 冰心法杖
  weapon(301501, 6, 'sunHammer'), // 圣光战锤
  weapon(301601, 7, 'dragonSabre'), // 屠龙刀
  weapon(301701, 8, 'wingLance'), // 黄金圣枪
  weapon(301801, 9, 'thunderGlove'), // 雷神之握
  weapon(301901, 10, 'heavenStaff'), // 天神之杖
  weapon(302001, 11, 'paleBlade'), // 霜之哀伤
  weapon(302101, 12, 'cinder'), // 灰烬之刃
  weapon(302201, 13, 'xuanyuan', 0.94), // 轩辕圣剑
];

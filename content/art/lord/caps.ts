/** What he wears on his head. `front` turns with the face; behind the head `back` is stiff and `plume` swings. */
import { type Art, bar, blob, box, curve, form, join, mirrored, oval, palette, patch, place, type Point,
  shadeOf, soft, star, strand, stroke } from '../board/index.ts';
import { bothSides, flame, flat, gem, glow, icicle, quill, twinkle } from './bits.ts';

const { gold } = palette;

/**
 * Every layer is optional, and `bare` has none, so whoever draws a cap must cope with a missing
 * one. `shell` is the body of the cap; a cap made of several layers has to line them up by shared
 * coordinates, with x 0 as the middle of the head.
 */
export interface Cap {
  shell?: () => Art;
  front?: () => Art;
  back?: () => Art;
  plume?: () => Art;
}

/**
 * Only the crown moves with `top`; the lower edge stays between -157 and -181. Domes of any height
 * therefore fit the same brow band. With -234 the outline starts at 0, -234 and passes 44, -222.
 */
const dome = (top: number): Point[] =>
  mirrored([[0, top], [44, top + 12], [69, -180], [70, -157], [36, -177], [0, -181]]);

/**
 * Covers the lower edge of a dome: in the middle it spans -190 to -174, and the dome ends at -181.
 * `drop` lowers the middle and leaves the ends at the temples where they are, so 6 would bend the
 * top edge down to -184.
 */
const browBand = (colour: string, drop = 0) =>
  form(
    blob(
      mirrored([
        [0, -190 + drop],
        [42, -185 + drop],
        [71, -164],
        [72, -150],
        [38, -169 + drop],
        [0, -174 + drop],
      ]),
    ),
    colour,
    3,
  );

/**
 * Caps that use these draw them before the dome, which then overlaps their upper ends.
 */
const cheekGuards = (colour: string) =>
  bothSides((side) =>
    form(
      soft(
        [[side * 55, -166], [side * 76, -162], [side * 75, -122], [side * 62, -104], [side * 56, -126]],
        8,
      ),
      colour,
    )
  );

/**
 * `satisfies` checks each entry against `Cap` but keeps the exact keys, which `CapName` needs. A
 * plain `Record` annotation would widen them to any string.
 */
export const caps = {
  bare: {},
  /** Bought by weight. */
  fur: {
    // The ragged brim comes second because it has to hide the smooth lower edge of the dome.
    shell: () =>
      join(
        form(blob(dome(-234)), '#8a5a3c'),
        form(
          soft([[-76, -150], [-80, -176], [-66, -198], [-44, -200], [-24, -212], [0, -206], [24, -212], [44,
            -200], [66, -198], [80, -176], [76, -150], [56, -162], [34, -176], [16, -170], [0, -180], [-16,
            -170], [-34, -176], [-56, -162]], 8),
          '#b98050',
        ),
      ),
    front: () =>
      join(
        form(
          soft([[-19, -200], [-9, -204], [9, -204], [19, -200], [23, -214], [10, -211], [0, -222], [-10,
            -211], [-23, -214]], 5),
          gold,
          3,
        ),
        gem(0, -193, 8, '#e2433f'),
      ),
    // A tail on the left side only. Its four widths match the four points, swelling to 30 before
    // the tip, and the stripes come after it to lie on the fur.
    plume: () =>
      join(
        form(strand([[-40, -220], [-74, -224], [-92, -196], [-88, -164]], [18, 28, 30, 9]), '#b98050'),
        stroke(curve([-92, -188], [-78, -186]), 6, '#7a4a33'),
        stroke(curve([-88, -210], [-74, -202]), 6, '#7a4a33'),
      ),
  },
  brush: {
    shell: () => join(cheekGuards('#d99a4a'), form(blob(dome(-226)), '#d99a4a'), browBand('#f0bd62')),
    front: () =>
      join(
        form(soft([[-7, -196], [7, -196], [6, -150], [0, -144], [-6, -150]], 4), '#f0bd62', 3),
        form(
          soft([[-17, -214], [-19, -246], [-15, -262], [0, -268], [15, -262], [19, -246], [17, -214], [0,
            -206]], 7),
          '#d8412f',
        ),
        ...[-8, 1, 10].map((x) => stroke(curve([x, -260], [x, -218]), 2.8, '#9c2a35')),
      ),
    // Carries on the crest of `front` in the same red, starting at about the same height, so the
    // two layers read as one plume. Change their colour or height together.
    back: () =>
      form(
        soft([[0, -266], [-32, -268], [-62, -252], [-84, -222], [-92, -184], [-84, -150], [-66, -164], [-60,
          -200], [-38, -226], [0, -230]], 7),
        '#d8412f',
      ),
  },
  tiger: {
    // The ears come first, so the hood covers their lower parts. The hood has an outline of its
    // own instead of a `dome`, since it runs down the cheeks to -104. The stripes are listed for
    // the right side and flipped by the sign of x.
    shell: () =>
      join(
        bothSides((side) =>
          join(
            form(oval(side * 49, -222, 17, 18), '#fbf3e6'),
            patch(oval(side * 49, -219, 8.5, 10), '#f2a08a'),
          )
        ),
        form(
          blob(
            mirrored([[0, -236], [44, -226], [74, -186], [76, -136], [64, -104], [58, -138], [44, -170], [0,
              -180]]),
          ),
          '#fbf3e6',
        ),
        ...[-1, 1].flatMap((side) =>
          [[70, -172, 54, -166], [73, -150, 60, -148], [56, -206, 42, -196]].map(
            ([x, y, toX, toY]) => stroke(curve([side * x, y], [side * toX, toY]), 6.5, '#ef8f3a'),
          )
        ),
      ),
    // The pupils sit at 18.5 within eyes at 20, which turns the look slightly inwards. For the
    // fangs only the middle is multiplied by `side`; the 5 to either side of it is not, so both
    // come out 10 wide.
    front: () =>
      join(
        bothSides((side) =>
          join(
            form(oval(side * 20, -205, 8.5, 9), '#ffe27a', 2.8),
            patch(oval(side * 18.5, -204, 3.4, 6), '#3b1a24'),
            stroke(curve([side * 9, -217], [side * 30, -219]), 5, '#ef8f3a'),
            form(soft([[side * 17 - 5, -184], [side * 17 + 5, -184], [side * 17, -168]], 2), '#ffffff', 2.6),
          )
        ),
        stroke(curve([0, -232], [0, -221]), 6, '#ef8f3a'),
        form(soft([[-8, -197], [8, -197], [0, -187]], 3), '#f2806e', 2.8),
      ),
  },
  thunder: {
    // Three feathers fan out from one root on each side. Multiplying the angle by `side` as well
    // as x makes the left wing a true mirror image. The steeper a feather stands, the longer it
    // is: 48 at 58 degrees, 58 at 10.
    back: () =>
      bothSides((side) =>
        join(
          ...[[58, 48], [34, 56], [10, 58]].map(([turn, length]) =>
            quill(side * 54, -188, side * turn, length, 21, '#fff6e6', '#ffe27a')
          ),
        )
      ),
    shell: () => join(form(blob(dome(-230)), '#3d74b8'), browBand(gold)),
    front: () =>
      join(
        form(
          soft([[4, -222], [-13, -196], [-2, -196], [-6, -174], [14, -202], [3, -202], [12, -222]], 2),
          '#ffe14d',
          3,
        ),
      ),
  },
  sun: {
    // The disc's radius of 72 stays just within the 74 of the notches between the rays, so a thin
    // ring of gold remains around it.
    back: () =>
      join(
        glow(0, -180, 120, '#fff0a0', 0.7),
        form(soft(star(0, -176, 98, 74, 14), 4), gold),
        form(oval(0, -176, 72), '#fff3c4', 3),
      ),
    shell: () => join(cheekGuards('#fbf6ea'), form(blob(dome(-230)), '#fbf6ea'), browBand(gold)),
    front: () =>
      join(
        form(soft([[-8, -238], [8, -238], [6, -196], [-6, -196]], 4), gold, 3),
        form(soft(star(0, -190, 17, 10, 8), 2), '#ffe88a', 3),
        patch(oval(0, -190, 6), '#f28a2e'),
      ),
  },
  knight: {
    // The root at -226 lies below the dome's top at -232, so the plume seems to grow out of the
    // helmet. Raising the one means raising the other.
    plume: () =>
      join(
        form(
          strand(
            [[0, -226], [-14, -262], [-52, -272], [-92, -246], [-112, -196], [-142, -176]],
            [12, 24, 30, 28, 22, 4],
          ),
          '#8a4f9e',
        ),
        stroke(curve([-12, -250], [-50, -264], [-86, -240], [-106, -198]), 3.4, '#c99be0'),
      ),
    shell: () =>
      join(
        cheekGuards(gold),
        form(blob(dome(-232)), gold),
        stroke(curve([-40, -212], [-50, -190]), 3.4, shadeOf(gold)),
        browBand('#fff0b8'),
      ),
    front: () =>
      join(
        form(soft([[0, -244], [12, -214], [7, -176], [0, -160], [-7, -176], [-12, -214]], 3), '#fff0b8', 3),
        gem(0, -200, 7, '#a05fd0', 9),
      ),
  },
  frostHat: {
    // The icicles start at -172 and are drawn before the brim, which hides their flat upper ends.
    // Their lengths stand in a second list read by position, so another x needs another length.
    // The star sits on the bent tip of the hat at -62, -306.
    shell: () =>
      join(
        form(
          blob([[-46, -186], [-34, -232], [-18, -272], [-34, -304], [-64, -306], [-34, -330], [4, -312], [26,
            -268], [46, -186]]),
          '#5b9be0',
        ),
        stroke(curve([-16, -268], [2, -264], [20, -270]), 3.4, shadeOf('#5b9be0')),
        ...[-66, -42, 46, 68].map((x, i) => icicle(x, -172, [26, 18, 18, 28][i], 11)),
        form(
          blob(mirrored([[0, -200], [56, -192], [96, -172], [88, -162], [40, -172], [0, -178]])),
          '#e9f7ff',
        ),
        glow(-62, -306, 30, '#c9f4ff', 0.8),
        form(soft(star(-62, -306, 15, 7, 6), 1.5), '#e9fbff', 2.8),
      ),
    front: () => join(gem(0, -200, 11, '#8ff0ff', 13), twinkle(22, -238, 9), twinkle(-20, -222, 6)),
  },
  heaven: {
    // The halo is three strokes on one another, 14, 8 and 3 wide, and `flat` takes away the rim so
    // that it looks like light. The six lozenges are drawn between 84 and 118 above 0, 0, then
    // turned about the halo's centre, so they straddle the ring of radius 92.
    back: () =>
      join(
        glow(0, -172, 136, '#fff2b8', 0.95),
        flat(
          join(
            stroke(oval(0, -172, 92), 14),
            stroke(oval(0, -172, 92), 8, '#ffd968'),
            stroke(oval(0, -172, 94), 3, '#fffbe0'),
          ),
        ),
        ...[0, 60, 120, 180, 240, 300].map((turn) =>
          place(form(soft([[0, -118], [9, -100], [0, -84], [-9, -100]], 3), '#fff3c4', 3), 0, -172, turn)
        ),
      ),
    // The gold band is last because it hides the foot of the crown at -204; it covers -214 to
    // -201.
    shell: () =>
      join(
        form(
          soft([[-34, -204], [-44, -236], [-20, -230], [0, -262], [20, -230], [44, -236], [34, -204]], 5),
          '#fff3d0',
        ),
        form(box(-38, -214, 76, 13, 6), gold, 3),
      ),
    front: () =>
      join(
        gem(0, -226, 8, '#b57be8', 11),
        patch(blob([[0, -188], [5, -178], [0, -168], [-5, -178]]), '#b57be8'),
      ),
  },
  iceCrown: {
    // Each row holds x, turn and length. The heights are shares of the length while the foot stays
    // 22 wide, so the longer spikes look slimmer, not bigger. The turns lean them outwards.
    back: () =>
      join(
        glow(0, -214, 112, '#9ff6ff', 0.75),
        ...[[-54, -30, 62], [-30, -13, 84], [30, 13, 84], [54, 30, 62]].map(([x, turn, length]) =>
          place(
            form(
              soft([[-11, 0], [-8, -length * 0.7], [0, -length], [9, -length * 0.62], [11, 0]], 2),
              '#63cfd8',
              3,
            ),
            x,
            -196,
            turn,
          )
        ),
      ),
    // The small rounding of 2.5 keeps the ice sharp. The dark band has the same points as
    // `browBand` without a drop, and comes last to cover the lower edge.
    shell: () =>
      join(
        form(
          soft([[-70, -160], [-62, -196], [-52, -228], [-38, -206], [-24, -250], [-12, -214], [0, -284], [13,
            -214], [25, -250], [38, -206], [52, -228], [62, -196], [70, -160], [36, -180], [0, -186], [-36,
            -180]], 2.5),
          '#8fe6ec',
        ),
        ...[[-24, -238, -20, -200], [2, -268, 5, -208], [27, -236, 30, -202]].map(
          ([x, y, toX, toY]) => stroke(curve([x, y], [toX, toY]), 4, '#eaffff'),
        ),
        form(
          blob(mirrored([[0, -190], [42, -185], [71, -164], [72, -150], [38, -169], [0, -174]])),
          '#2c4a5a',
          3,
        ),
      ),
    front: () => gem(0, -186, 8, '#eaffff', 13),
  },
  demon: {
    // The five tongues are highest in the middle: the tip for 0 is at 5, -292, those for -2 and 2
    // at -252. The -7 and +5 are not flipped by side, so all of them lick the same way.
    back: () =>
      join(
        glow(0, -222, 118, '#ff6a2e', 0.7),
        ...[-2, -1, 0, 1, 2].map((i) =>
          flame(
            [
              [i * 14, -206],
              [i * 19, -240],
              [i * 20 - 7, -268 + Math.abs(i) * 13],
              [i * 24 + 5, -292 + Math.abs(i) * 20],
            ],
            [24, 30, 18, 3],
          )
        ),
      ),
    // The horns come before the dome, which hides their thick roots. The rings are given for the
    // right horn and flipped through x.
    shell: () =>
      join(
        bothSides((side) =>
          join(
            form(
              strand(
                [[side * 50, -196], [side * 86, -206], [side * 106, -238], [side * 92, -276]],
                [34, 30, 20, 3],
              ),
              '#e9d3b4',
            ),
            ...[[76, -216, 84, -192], [94, -230, 108, -216], [92, -252, 110, -246]].map(
              ([x, y, toX, toY]) => stroke(curve([side * x, y], [side * toX, toY]), 3.4, '#a5705a'),
            ),
          )
        ),
        form(blob(dome(-226)), '#4a3040'),
        browBand('#d8412f'),
      ),
    front: () =>
      join(
        form(soft([[-14, -206], [0, -218], [14, -206], [8, -166], [0, -156], [-8, -166]], 4), '#d8412f', 3),
        gem(0, -194, 7, '#ffc94a', 9),
      ),
  },
  sage: {
    // Both strands fall to the left and belong to one plume, so they swing together.
    plume: () =>
      join(
        form(
          strand([[-46, -192], [-78, -156], [-78, -104], [-66, -66], [-84, -34]], [18, 26, 28, 20, 3]),
          '#5a4654',
        ),
        form(strand([[-8, -232], [-54, -244], [-88, -214], [-118, -216]], [8, 12, 12, 4]), '#fff6e6', 3),
      ),
    // The pin follows the gold piece in order to cross in front of it, and the knob goes on the
    // pin's right end at 39, -232.
    shell: () =>
      join(
        form(
          soft([[-17, -214], [-22, -246], [-8, -240], [0, -264], [8, -240], [22, -246], [17, -214]], 4),
          gold,
          3,
        ),
        bar(curve([-34, -226], [36, -232]), 5, '#8fe0c0'),
        form(oval(39, -232, 7), '#8fe0c0', 2.8),
      ),
    front: () => join(patch(blob([[0, -186], [5, -176], [0, -163], [-5, -176]]), '#e2433f')),
  },
} satisfies Record<string, Cap>;

export type CapName = keyof typeof caps;

/** Bodies and what they wear: robes, sleeves, shoulder pieces, capes. Drawn for the usual build; `figure.ts` stretches them. */
import { type Art, blob, box, cap, curve, form, ink, join, lightOf, mirrored, mix, oval, palette, patch,
  place, type Point, shadeOf, soft, star, strand, stroke } from '../board/index.ts';
import { bothSides, drawer } from './kit.ts';
import type { Person } from './person.ts';

/**
 * Only the right half is listed, from the neck down to the hem, and it starts and ends on the axis
 * so that the mirrored half closes it. With a flare of 46 and the usual hem, the skirt reaches
 * (46, -20), turns in to (40, -12) and closes at (0, -10). Shoulders and waist do not depend on
 * the flare, so one collar and one belt fit every torso.
 */
const torso = (flare: number, hem = -10) =>
  blob(mirrored([[0, -106], [24, -104], [36, -84], [36, -56], [flare, -20], [flare - 6, hem - 2], [0, hem]]));

/** The wearer's left lapel lies on top, as it must for the living. */
const collar = (colour: string) =>
  join(...[curve([-21, -102], [-12, -92], [-3, -82]), curve([21, -102], [6, -84], [-13, -66])]
    .flatMap((lapel) => [stroke(lapel, 11), stroke(lapel, 6, colour)]));
/**
 * Placed by hand along the pelt, which runs from the left shoulder to the right hip. Nothing clips
 * the spots, so a new outline for the pelt means moving them too.
 */
const leopardSpots: Point[] = [[-24, -88], [-8, -76], [12, -60], [-26, -58], [-12, -44], [26, -42], [8, -30],
  [-32, -30], [34, -26]];
/**
 * The band covers y -64 to -52 and sticks out 2 beyond the waist of `torso`, which is 36 at y -56.
 * The buckle sits on its middle line, -58.
 */
const belt = (colour: string, buckle: string) =>
  join(form(box(-38, -64, 76, 12, 5), colour, 3), form(oval(0, -58, 9), buckle, 3));
/**
 * The same curve is stroked twice: 10 wide, then 5 wide in colour, which leaves a rim of 2.5 on
 * either side. In the other order the wide stroke would cover the colour. The loose end starts on
 * the rope at y -54.
 */
const rope = (colour: string) =>
  join(
    stroke(curve([-36, -58], [0, -54], [36, -58]), 10),
    stroke(curve([-36, -58], [0, -54], [36, -58]), 5, colour),
    form(strand([[8, -54], [14, -42], [10, -30]], [6, 7, 3]), colour, 2.6),
  );
/**
 * The ends stay 2 inside the flare, so that the trim does not poke out past the cloth: a flare of
 * 46 gives a line from -44 to 44. Pass the flare of the torso below it, or slightly less.
 */
const hem = (flare: number, colour: string, width = 6) =>
  stroke(curve([-flare + 2, -21], [0, -17], [flare - 2, -21]), width, colour);
/**
 * The knot comes last because it hides where the two tails begin: they start at y -54, and the
 * knot reaches down to -51.
 */
const sash = (colour: string) =>
  join(
    form(box(-37, -68, 74, 17, 7), colour, 3),
    stroke('M-34 -59.5H34', 3.4, palette.gold),
    form(strand([[13, -54], [18, -38], [14, -22]], [7, 13, 5]), colour, 3),
    form(strand([[10, -54], [4, -40], [4, -28]], [7, 12, 5]), colour, 3),
    form(oval(11, -59, 8), palette.gold, 3),
  );
/**
 * The two flaps leave a gap of 8 in the middle, where the cloth underneath shows. Their upper
 * edges lie between y -56 and -54, within the height of the belt, so a belt drawn afterwards
 * covers the seam. `rows` are the heights of the lines across both flaps.
 */
const tassets = (main: string, rows = [-42, -31]) =>
  join(
    bothSides((side) =>
      form(soft([[side * 4, -54], [side * 38, -56], [side * 45, -20], [side * 8, -18]], 6), main, 3)
    ),
    ...rows.map((y) => stroke(curve([-40, y], [0, y + 3], [40, y]), 2.6, shadeOf(main))),
  );
/**
 * It closes between y -60 and -56, behind the band of `belt`. Draw it after the tassets and before
 * the belt, and neither lower edge shows.
 */
const breast = (main: string) =>
  form(blob(mirrored([[0, -100], [22, -102], [35, -84], [34, -60], [0, -56]])), main);
/**
 * The lines take their colour from the skin, so they suit any tone. Without the navel the last
 * argument is `false`, which `join` has to accept as nothing to draw; `robeBelly` asks for that
 * because it draws a wider navel of its own.
 */
const chestLines = (skin: string, navel = true) =>
  join(
    stroke(curve([-12, -84], [-20, -80]), 3, shadeOf(skin)),
    stroke(curve([12, -84], [20, -80]), 3, shadeOf(skin)),
    navel && stroke(curve([-3, -50], [3, -50]), 4),
  );
/** Somebody has to hold the belt. */
const beltBeast = (size: number) =>
  place(
    join(
      bothSides((side) => form(oval(side * 11, -9, 5), palette.gold, 2.6)),
      form(blob([[-14, -8], [0, -12], [14, -8], [15, 4], [7, 11], [-7, 11], [-15, 4]]), palette.gold, 3),
      bothSides((side) =>
        join(
          stroke(`M${side * 3} -3L${side * 10} -6`, 3),
          patch(oval(side * 6, 0, 2.2), ink),
          form(soft([[side * 3, 5], [side * 8, 5], [side * 5.5, 13]], 1), '#ffffff', 2),
        )
      ),
    ),
    0,
    -57,
    0,
    size,
  );
/**
 * At 49 it is wider than the torso of 46 that it is laid over, so no skin shows beside it at the
 * hips. It must follow the torso.
 */
const loincloth = (colour: string) =>
  form(blob(mirrored([[0, -36], [42, -44], [49, -18], [0, -10]])), colour);

/**
 * Shared by `apron`, `belly` and `vest`. The skin is one large shape, and the cloth is laid over
 * its lower part, from y -30 in the middle and -38 at the sides, so that the belly seems to hang
 * over it. The clasp at y -31 covers the middle of that upper edge.
 */
const robeBelly = (skin: string, second: string) =>
  join(
    form(blob(mirrored([[0, -106], [26, -104], [40, -86], [50, -52], [46, -24], [30, -12], [0, -10]])), skin),
    chestLines(skin, false),
    stroke(curve([-5, -46], [0, -43], [5, -46]), 4.5),
    form(blob(mirrored([[0, -30], [42, -38], [49, -20], [42, -9], [0, -6]])), second),
    form(oval(0, -31, 8), palette.gold, 2.8),
  );

/** `main` covers most, `second` is the trim. Bare bodies get the skin as `main` and their own main colour as the third. */
export const robes = drawer<[string, string]>()({
  // Later pieces lie over earlier ones, so the list runs from the cloth outwards: fold, hem,
  // collar and finally the belt. The fold starts at y -52, right at the lower edge of the belt.
  // The torso and the hem share the number 46 and should change together.
  robe: (main, second) =>
    join(
      form(torso(46), main),
      stroke(curve([3, -52], [6, -14]), 3, shadeOf(main)),
      hem(46, second),
      collar(second),
      belt(second, palette.gold),
    ),
  /** Plain cloth and a rope: for those who still have to earn their buckle. */
  tunic: (main, second) =>
    join(
      form(torso(42), main),
      stroke(curve([3, -50], [5, -14]), 3, shadeOf(main)),
      collar(second),
      rope(second),
    ),
  // The folds fan out: each starts at 0.6 of its x and ends at the full x, so the one for 32 runs
  // from 19.2 to 32. They begin at y -48, just below the sash, whose band ends at -51.
  dress: (main, second) =>
    join(
      form(torso(55), main),
      ...[-30, -10, 12, 32].map((x) => stroke(curve([x * 0.6, -48], [x, -22]), 3, shadeOf(main))),
      hem(54, second),
      collar(second),
      sash(second),
    ),
  /** Down to the ground and further. */
  gown: (main, second) =>
    join(
      form(
        blob(mirrored([[0, -106], [22, -104], [32, -84], [29, -60], [48, -26], [68, -4], [50, 2], [0, 3]])),
        main,
      ),
      ...[-36, -14, 12, 34].map((x) =>
        stroke(curve([x * 0.5, -48], [x * 0.9, -24], [x * 1.2, -6]), 3, shadeOf(main))
      ),
      stroke(curve([-62, -5], [0, -3], [62, -5]), 6, second),
      collar(second),
      sash(second),
    ),
  /** Scales below the belt. She says it is only a dress. */
  fishtail: (main, second) =>
    join(
      form(
        soft(
          [[0, -14], [-30, 12], [-66, 8], [-44, -14], [-30, -34], [30, -34], [44, -14], [66, 8], [30, 12]],
          10,
        ),
        second,
      ),
      form(
        blob(mirrored([[0, -106], [22, -104], [31, -84], [30, -60], [38, -34], [24, -10], [0, -4]])),
        main,
      ),
      ...([[-18, -44], [0, -44], [18, -44], [-9, -33], [9, -33], [-26, -33], [26, -33], [0, -22], [-16, -22],
        [16, -22]] as Point[]).map(([x, y]) => patch(cap(x, y, 8, 8, 0, 180), lightOf(main))),
      collar(second),
      sash('#8fe0f0'),
    ),
  // `main` is the cloth here and not the skin, so `robeBelly` gets a skin tone of its own. The
  // apron is at most 40 wide to each side against 50 for the body, which leaves bare flanks, and
  // it hides the clasp of `robeBelly`. The stain and the trim lie on the apron and must come after
  // it.
  apron: (main, second) =>
    join(
      robeBelly('#f7c294', second),
      form(
        blob([[-18, -92], [18, -92], [34, -58], [40, -20], [20, -4], [-20, -4], [-40, -20], [-34, -58]]),
        main,
      ),
      stroke('M-18 -92L-30 -106M18 -92L30 -106', 5, main),
      patch(blob([[-8, -50], [4, -54], [10, -44], [0, -38], [-9, -41]]), '#f2a25a'),
      stroke(curve([-34, -30], [0, -22], [34, -30]), 5, second),
    ),
  /** The sleeves gave up first. */
  sleeveless: (main, second) =>
    join(
      form(torso(44), main),
      hem(44, second),
      collar(second),
      bothSides((side) =>
        form(
          soft([[side * 22, -106], [side * 38, -100], [side * 46, -86], [side * 36, -88], [side * 40, -74], [
            side * 28,
            -82,
          ]], 2),
          main,
          3,
        )
      ),
      belt(second, palette.gold),
    ),
  /** A cloak of state over everything else. */
  regalia: (main, second) =>
    join(
      form(blob(mirrored([[0, -106], [24, -104], [38, -84], [38, -56], [54, -18], [58, -2], [0, 2]])), main),
      form(blob([[-15, -56], [15, -56], [20, -30], [16, -6], [-16, -6], [-20, -30]]), second, 3),
      stroke(curve([-54, -6], [0, -3], [54, -6]), 6, palette.gold),
      collar(second),
      belt(palette.gold, '#5fc79a'),
      patch(soft(star(0, -30, 9, 4, 5), 2), palette.gold),
      bothSides((side) => patch(soft(star(side * 36, -24, 7, 3, 4), 1), palette.gold)),
    ),
  // The colours change places compared with `robe`: `second` is the cloth underneath and `main`
  // the metal. `scales`, `gilded` and `plates` do the same, and `arm` relies on it when it colours
  // their sleeves. The belt comes last, over the seams of breastplate and tassets.
  armour: (main, second) =>
    join(
      form(torso(42), second),
      tassets(main),
      breast(main),
      form(oval(0, -79, 12.5), mix(main, '#ffffff', 0.4), 3),
      stroke(curve([-28, -88], [-14, -96]), 2.6, shadeOf(main)),
      stroke(curve([28, -88], [14, -96]), 2.6, shadeOf(main)),
      belt(second, palette.gold),
    ),
  /** Scale upon scale, and a beast that bites the belt. */
  scales: (main, second) =>
    join(
      form(torso(46), second),
      tassets(main),
      breast(main),
      ...([[-18, -90], [0, -90], [18, -90], [-9, -79], [9, -79], [-25, -79], [25, -79], [-18, -68], [0, -68],
        [18, -68]] as Point[]).map(([x, y]) => patch(cap(x, y, 8, 8, 0, 180), shadeOf(main))),
      ...[-30, -18, 18, 30].map((x) => patch(cap(x, -38, 6, 7, 0, 180), shadeOf(main))),
      belt(second, palette.gold),
      beltBeast(0.78),
    ),
  /** What a warlord puts on when he wants to be looked at. */
  gilded: (main, second) =>
    join(
      form(torso(48), second),
      bothSides((side) =>
        join(
          form(
            soft([[side * 8, -54], [side * 38, -58], [side * 58, -12], [side * 36, -3], [side * 14, -20]], 6),
            main,
          ),
          stroke(curve([side * 15, -23], [side * 36, -8], [side * 54, -15]), 4.5, palette.gold),
          ...[26, 38].map((x) => patch(cap(side * x, -36, 6, 7, 0, 180), shadeOf(main))),
        )
      ),
      breast(main),
      stroke(curve([-24, -98], [0, -84], [24, -98]), 5, palette.gold),
      bothSides((side) => form(oval(side * 17, -78, 9.5), palette.gold, 3)),
      belt(second, palette.gold),
      beltBeast(1.15),
    ),
  /** Thick plates for people who do not step aside. */
  plates: (main, second) =>
    join(
      form(torso(50), second),
      form(soft([[-48, -52], [48, -52], [54, -16], [-54, -16]], 7), main, 3),
      stroke('M-16 -50L-18 -18M16 -50L18 -18', 3.2),
      form(soft([[-34, -104], [34, -104], [42, -60], [28, -52], [-28, -52], [-42, -60]], 8), main),
      stroke(curve([0, -102], [0, -56]), 3, shadeOf(main)),
      ...([[-26, -92], [26, -92], [-28, -66], [28, -66]] as Point[]).map(([x, y]) =>
        form(oval(x, y, 4), second, 2.2)
      ),
      form(box(-40, -60, 80, 11, 5), shadeOf(main), 3),
      form(soft([[-10, -64], [10, -64], [8, -46], [-8, -46]], 4), palette.gold, 3),
    ),
  // `main` is the skin here, so whoever calls this has to pass the skin first. The strap runs from
  // the left shoulder to the right hip and comes last, over chest and cloth.
  bare: (main, second) =>
    join(
      form(torso(46), main),
      chestLines(main),
      loincloth(second),
      stroke(curve([-34, -96], [0, -70], [40, -46]), 10),
      stroke(curve([-34, -96], [0, -70], [40, -46]), 5.5, '#b8653a'),
    ),
  /** A belly with a general round it. */
  belly: (main, second) => robeBelly(main, second),
  /** A vest that was once closed by buttons. Nobody found them again. */
  vest: (skin, second, main) =>
    join(
      robeBelly(skin, second),
      bothSides((side) =>
        form(
          blob([[side * 10, -106], [side * 30, -105], [side * 46, -84], [side * 56, -48], [side * 50, -22], [
            side * 28,
            -24,
          ], [side * 18, -60]]),
          main,
        )
      ),
      bothSides((side) => stroke(curve([side * 12, -102], [side * 19, -62], [side * 28, -28]), 5, '#e8c07a')),
    ),
  // Each entry is x, y and a turn. A scar is drawn once around 0, 0, as a cut 18 long with two
  // stitches, and then placed: the first one lands at (-26, -92), turned by 30. The belt spans y
  // -46 to -36 and so covers the upper edge of the loincloth, which runs from -44 at the sides to
  // -36 in the middle.
  scarred: (main, second) =>
    join(
      form(torso(46), main),
      chestLines(main),
      loincloth(second),
      ...([[-26, -92, 30], [6, -74, -34], [-14, -60, 12], [22, -92, 14]] as [number, number, number][]).map((
        [x, y, turn],
      ) =>
        place(join(stroke('M-9 0H9', 4, '#b5443f'), stroke('M-4 -4V4M4 -4V4', 2.6, '#b5443f')), x, y, turn)
      ),
      form(box(-40, -46, 80, 10, 4), '#7b5a44', 3),
      form(oval(0, -41, 8), palette.steel, 2.8),
    ),
  /** Pelt over one shoulder. */
  pelt: (main, second) =>
    join(
      form(torso(46), main),
      chestLines(main),
      form(
        soft([[-40, -104], [-14, -106], [44, -60], [50, -18], [36, -22], [26, -10], [10, -18], [-6, -8], [-20,
          -18], [-36, -8], [-50, -18], [-40, -54]], 7),
        second,
      ),
      ...leopardSpots.map(([x, y]) =>
        join(
          patch(oval(x, y, 5.5, 4.5), '#4b3a44'),
          patch(oval(x + 1, y - 0.5, 2.2, 1.8), mix(second, '#b8653a', 0.5)),
        )
      ),
      form(box(-40, -56, 76, 9, 4), '#7b4a2c', 3),
    ),
  // The order goes from the outside in, so the middle leaf ends up on top. Leaf 3 hangs at x 36
  // with a turn of -21 and leaf -3 is its mirror image, which makes the skirt fan out. `i % 2` is
  // -1 for negative odd numbers, which still counts as true, so both sides get the same colours.
  // The brown cord follows the leaves because it hides their upper ends.
  leaves: (main, second) =>
    join(
      form(torso(42), main),
      chestLines(main),
      ...[-3, 3, -2, 2, -1, 1, 0].map((i) =>
        place(
          form(soft([[-9, 0], [9, 0], [12, 24], [0, 42], [-12, 24]], 6), i % 2 ? second : shadeOf(second), 3),
          i * 12,
          -50,
          -i * 7,
        )
      ),
      stroke(curve([-34, -52], [0, -46], [34, -52]), 8, '#8a5a36'),
      stroke(curve([-26, -100], [0, -80], [26, -100]), 3),
      ...([[-15, -89], [0, -80], [15, -89]] as Point[]).map(([x, y]) =>
        form(soft([[x - 5, y - 3], [x + 5, y - 3], [x, y + 10]], 2), '#fff6e6', 2.2)
      ),
    ),
  /** Straw coat: it has kept out thirty years of rain. */
  straw: (main, second) =>
    join(
      form(torso(42), second),
      form(
        soft([[0, -110], [34, -106], [68, -62], [86, -14], [68, -24], [58, -6], [42, -22], [26, -4], [8, -20],
          [-8, -4], [-26, -20], [-42, -6], [-58, -22], [-70, -8], [-86, -14], [-68, -62], [-34, -106]], 5),
        main,
      ),
      ...[-54, -34, -12, 12, 34, 54].map((x) =>
        stroke(curve([x * 0.5, -90], [x * 1.1, -30]), 3, shadeOf(main))
      ),
      form(
        soft([[-28, -104], [28, -104], [40, -76], [24, -82], [12, -72], [0, -82], [-12, -72], [-24, -82], [
          -40,
          -76,
        ]], 4),
        lightOf(main),
        3,
      ),
    ),
  /** Merchant white outside, iron inside. */
  disguise: (main, second) =>
    join(
      form(torso(44), second),
      breast(second),
      ...[-90, -78, -66].map((y) => stroke(curve([-16, y], [0, y + 3], [16, y]), 2.8, shadeOf(second))),
      bothSides((side) =>
        form(
          blob([[side * 12, -106], [side * 34, -102], [side * 44, -60], [side * 56, -8], [side * 30, -6], [
            side * 16,
            -50,
          ]]),
          main,
        )
      ),
      stroke(curve([-30, -58], [0, -53], [30, -58]), 9),
      stroke(curve([-30, -58], [0, -53], [30, -58]), 4.6, palette.gold),
    ),
  /** Inside out, the seams showing. */
  insideout: (main, second) =>
    join(
      form(torso(48), main),
      stroke(curve([-30, -96], [-28, -50], [-40, -16]), 3, second),
      stroke(curve([30, -96], [28, -50], [40, -16]), 3, second),
      form(soft([[-14, -46], [8, -48], [10, -26], [-12, -24]], 3), second, 2.8),
      ...[-88, -74, -60, -46, -32].map((y) => stroke(`M24 ${y}H34M-34 ${y}H-24`, 2.8, second)),
      collar(second),
    ),
});
/**
 * A new drawing above becomes a valid name by itself, but its sleeve does not follow: a robe in
 * none of the lists below gets a plain sleeve in `main`, as `tunic`, `fishtail` and `straw` do.
 */
export type Robe = keyof typeof robes;
/** These show the skin; `main` stays for boots and gear. */
export const bareRobes: Robe[] = ['bare', 'belly', 'vest', 'scarred', 'pelt', 'leaves'];
/** Naked arms under a dressed chest. */
const bareArmed: Robe[] = [...bareRobes, 'apron', 'sleeveless'];
/**
 * `arm` looks at this list first and returns at once, so a name that also stood in one of the
 * other two would never get their bracelet. At present the lists share no name.
 */
const wideSleeved: Robe[] = ['robe', 'dress', 'gown', 'regalia', 'disguise', 'insideout'];
/**
 * The robes that wear plates in `main` over a torso in `second`; their sleeves continue that
 * torso.
 */
const ironSleeved: Robe[] = ['armour', 'scales', 'gilded', 'plates'];

/** A sleeve that hangs from the wrist almost to the ground. */
function trailingSleeve([sx, sy]: Point, [ex, ey]: Point, [x, y]: Point, cloth: string, hem: string): Art {
  // 1 for the right arm and -1 for the left; it mirrors every offset below. A shoulder at x 0
  // would give 0 and lose the sideways offsets, so the shoulder must lie off the axis.
  const side = Math.sign(sx);
  // Runs from the shoulder over the elbow and down past the hand, then back along the inner side
  // to below the elbow. For a right hand at (72, -72) the outer corner is (82, -42), the lowest
  // point (74, -12) and the inner corner (56, -30).
  const outline: Point[] = [
    [sx, sy - 8],
    [ex + side * 3, ey - 12],
    [x + side * 7, y - 10],
    [x + side * 10, y + 30],
    [x + side * 2, y + 60],
    [x - side * 16, y + 42],
    [ex - side * 8, ey + 9],
  ];
  // The trim follows the three lowest points of the outline, drawn slightly inwards so that it
  // stays on the cloth. Move those points and these have to move along.
  return join(
    form(blob(outline), cloth),
    stroke(curve([x + side * 7, y + 34], [x + side * 1, y + 53], [x - side * 12, y + 42]), 5, hem),
  );
}

/** An arm from the shoulder to the hand; the sleeve follows the robe. `bulk` is its thickness. */
export function arm(
  [style, main, second]: Person['robe'],
  skin: string,
  shoulder: Point,
  hand: Point,
  bulk: number,
  trailing = false,
): Art {
  // The side comes from the shoulder and not from the hand, because a hand may cross the body: a
  // left hand at (10, -104) still counts as left. The wrist stops 4 short of the hand and 2 above
  // it, here at (14, -106).
  const side = Math.sign(shoulder[0]), [x, y] = hand, wrist: Point = [x - side * 4, y - 2];
  // Halfway between shoulder and hand, then 3 outwards and 5 down, so the arm is never quite
  // straight. A shoulder at (30, -90) and a hand at (62, -54) give (49, -67).
  const elbow: Point = [(shoulder[0] + x) / 2 + side * 3, (shoulder[1] + y) / 2 + 5];
  // Trailing wins over the style of the robe, also for bare and iron arms. Neither `skin` nor
  // `bulk` has any influence on this sleeve.
  if (trailing) return trailingSleeve(shoulder, elbow, hand, main, second);
  // One width each for shoulder, elbow and wrist, in that order. `bulk` scales these alone: 20,
  // 22, 20 at 1.15 become 23, 25.3, 23, while cuffs and bracelets keep their size.
  const along = (widths: number[], colour: string) =>
    form(strand([shoulder, elbow, wrist], widths.map((width) => width * bulk)), colour);
  // The sleeve widens towards the hand, from 18 to 34. The trim is a slanted line across the
  // opening: for a right wrist at (58, -56) it runs from (46, -54) to (59, -68).
  if (wideSleeved.includes(style)) {
    return join(
      along([18, 26, 34], main),
      stroke(`M${wrist[0] - side * 12} ${wrist[1] + 2}L${wrist[0] + side} ${wrist[1] - 12}`, 4.5, second),
    );
  }
  // Three cases: `apron` shows the skin, `armour` the cloth in `second`, and `tunic` takes `main`.
  const bare = bareArmed.includes(style),
    iron = ironSleeved.includes(style),
    sleeve = along([20, 22, 20], bare ? skin : iron ? second : main);
  // There is no `side` in these offsets, so the band rises by 6 from left to right on both arms.
  const bracelet = curve([wrist[0] - 8, wrist[1] - 3], [wrist[0] + 8, wrist[1] - 9]);
  // The wide stroke leaves a rim of 2.25 around the coloured one. On iron arms the band takes
  // `main`, like the plates, because the sleeve below it is already `second`; bare arms get
  // `second`. Plain sleeves go without.
  return bare || iron
    ? join(sleeve, stroke(bracelet, 8.5), stroke(bracelet, 4, iron ? main : second))
    : sleeve;
}

// ---------------------------------------------------------------- on the shoulders; the shoulder is at 0, 0 and the art shows the right one

export const pads = drawer<[string]>()({
  // The inner edge at x -12 reaches back over the chest and the outer one to 28, so the plate
  // covers the joint at 0, 0. It needs no trim and leaves the second colour unused.
  plate: (main) =>
    join(
      form(blob([[-12, -13], [12, -13], [28, 6], [14, 18], [-8, 8]]), main),
      stroke(curve([-4, 6], [12, 2], [24, 6]), 2.5, shadeOf(main)),
    ),
  // The lowest plate is drawn first, so each higher one overlaps the one below it. Their tips lie
  // at (31, 21), (30, 13) and (29, 5), and the middle one takes the trim colour.
  layered: (main, trim) =>
    join(
      ...[16, 8, 0].map((y, i) =>
        form(
          blob([[-12, -14 + y], [14, -13 + y], [31 - i, 5 + y], [16, 13 + y], [-8, 7 + y]]),
          i === 1 ? trim : main,
          3,
        )
      ),
    ),
  // Spikes first: the plate then covers their feet, and they seem to grow from behind it.
  spiked: (main, trim) =>
    join(
      form(soft([[2, -12], [16, -36], [20, -8]], 2), trim, 3),
      form(soft([[14, -8], [40, -20], [26, 6]], 2), trim, 3),
      form(blob([[-12, -13], [12, -15], [30, 4], [16, 18], [-8, 9]]), main),
    ),
  fur: (main) =>
    form(
      soft([[-20, -12], [-6, -20], [4, -14], [16, -20], [22, -8], [38, -4], [32, 8], [40, 18], [24, 18], [16,
        26], [6, 14], [-10, 12]], 5),
      main,
    ),
  /** A small beast that bites the arm. */
  beast: (main, trim) =>
    join(
      form(blob([[-12, -14], [14, -18], [34, 0], [30, 20], [10, 16], [-8, 9]]), main),
      form(oval(6, -18, 7), main, 2.8),
      form(oval(28, -11, 7), main, 2.8),
      patch(oval(13, -3, 3), ink),
      patch(oval(24, 2, 3), ink),
      form(soft([[14, 14], [20, 15], [15, 25]], 1), trim, 2.2),
      form(soft([[24, 16], [30, 16], [27, 26]], 1), trim, 2.2),
    ),
  // Counts down so that the longest feather, with its tip at (52, -26), lies on top; the lowest
  // ends at (38, 2). The middle one has the trim colour.
  wing: (main, trim) =>
    join(
      ...[2, 1, 0].map((i) =>
        form(
          strand([[-4, -2 + i * 7], [26, -14 + i * 9], [52 - i * 7, -26 + i * 14]], [18, 16, 3]),
          i % 2 ? trim : main,
          3,
        )
      ),
    ),
  paw: (main, trim) =>
    join(
      form(blob([[-12, -13], [14, -15], [30, 4], [22, 20], [-8, 12]]), main),
      ...[4, 14].map((x) => stroke(curve([x, -13], [x + 5, 0]), 5, trim)),
    ),
});
export type Pad = keyof typeof pads;

// ---------------------------------------------------------------- on the back

const cloak = (points: Point[], colour: string) => form(blob(mirrored(points)), colour);
/**
 * A cape gets one colour and derives its shades from it. Shapes made with `cloak` list the right
 * half only, starting and ending at x 0.
 */
export const capes = drawer()({
  short: (colour) =>
    cloak([[0, -102], [34, -100], [58, -52], [68, -14], [48, -6], [24, -12], [0, -6]], colour),
  /** Always in the wind, also indoors. */
  flying: (colour) =>
    join(
      form(
        blob([[30, -102], [-20, -106], [-66, -92], [-112, -82], [-158, -64], [-150, -36], [-126, -40], [-118,
          -10], [-92, -20], [-70, 2], [-44, -12], [-14, 0], [30, -20]]),
        colour,
      ),
      stroke(curve([-38, -82], [-88, -68], [-132, -52]), 3.5, shadeOf(colour)),
      stroke(curve([-30, -58], [-66, -42], [-98, -26]), 3.5, shadeOf(colour)),
    ),
  /** Wide enough to hide a plan and two bodyguards. */
  wide: (colour) =>
    join(
      cloak([[0, -106], [44, -106], [76, -60], [104, -10], [82, 2], [54, -6], [28, 3], [0, -4]], colour),
      bothSides((side) =>
        stroke(curve([side * 48, -80], [side * 66, -44], [side * 78, -12]), 3.5, shadeOf(colour))
      ),
    ),
  // Not mirrored: it reaches from x 16 to -92 and so hangs from the left shoulder alone. The stars
  // shrink by one each, from 8 to 6, and lie where the cloth is clear of the waist.
  half: (colour) =>
    join(
      form(
        blob([[16, -106], [-30, -106], [-66, -68], [-92, -14], [-66, -4], [-44, -14], [-20, -6], [10, -50]]),
        colour,
      ),
      ...([[-54, -52], [-66, -26], [-40, -34]] as Point[]).map(([x, y], i) =>
        patch(soft(star(x, y, 8 - i, 3, 4), 1), palette.gold)
      ),
    ),
  // The collar follows the cloak because it lies over its neckline, lighter than the rest so that
  // the two stay apart.
  fur: (colour) =>
    join(
      cloak([[0, -104], [42, -104], [72, -58], [80, -18], [56, -8], [26, -14], [0, -8]], colour),
      form(
        soft([[-58, -86], [-62, -102], [-40, -110], [-20, -114], [0, -110], [20, -114], [40, -110], [62,
          -102], [58, -86], [30, -82], [0, -86], [-30, -82]], 8),
        lightOf(colour),
      ),
    ),
  // The tatters come from a hem that jumps between low and high points, such as -2, -18 and 0.
  // Both halves are written out, so a change on one side needs its twin on the other.
  ragged: (colour) =>
    form(
      soft([[-36, -104], [36, -104], [62, -54], [74, -8], [56, -20], [46, -2], [30, -18], [14, 0], [0, -18], [
        -14,
        0,
      ], [-30, -18], [-46, -2], [-56, -20], [-74, -8], [-62, -54]], 5),
      colour,
    ),
  /** Crane feathers, white with black tips. */
  crane: (colour) => join(...[-3, 3, -2, 2, -1, 1, 0].map((i) =>
    join(
      form(strand([[i * 8, -98], [i * 18, -50], [i * 27, -4 - Math.abs(i) * 5]], [16, 34, 15]), colour, 3),
      patch(oval(i * 27, -9 - Math.abs(i) * 5, 6, 9), '#3f4a5c'),
    )
  )),
  // The stars come in pairs, left then right, so the odd ones on the right are the larger, 9
  // against 6. They all lie at least 48 from the axis, out beyond the waist.
  night: (colour) =>
    join(
      cloak([[0, -106], [44, -106], [80, -60], [100, -10], [74, 2], [44, -6], [20, 3], [0, -4]], colour),
      ...([[-62, -54], [64, -50], [-76, -22], [76, -18], [-48, -20], [52, -26]] as Point[]).map(([x, y], i) =>
        patch(soft(star(x, y, i % 2 ? 9 : 6, 2.6, 4), 1), '#fff0a8')
      ),
    ),
});
export type Cape = keyof typeof capes;

/** Hats, helmets, crowns, and the plumes that stand on them. The forehead ends at y = -174, the crown of the head is at -207. */
import { type Art, bar, blob, box, cap, curve, form, ink, join, lightOf, mirrored, mix, oval, palette, patch,
  place, type Point, shadeOf, soft, star, strand, stroke } from '../board/index.ts';
import { bothSides, drawer } from './kit.ts';

/**
 * Right half of the outline, from the middle of the top round to the middle of the forehead;
 * mirrored adds the left. Only the first two points follow top, so a higher dome keeps the same
 * lower edge and still fits under the brim.
 */
const crownLine = (top: number): Point[] =>
  mirrored([[0, top], [42, top + 12], [66, -178], [67, -158], [34, -176], [0, -180]]);
const dome = (colour: string, top = -228) => form(blob(crownLine(top)), colour);
/**
 * Goes on after the dome and hides its lower edge: in the middle the dome ends at -180, between
 * the brim's -189 and -174. At the sides the brim comes down to -151, past the forehead, to wrap
 * round the head.
 */
const brim = (colour: string) =>
  form(blob(mirrored([[0, -189], [40, -184], [69, -164], [70, -151], [36, -170], [0, -174]])), colour, 3);
/**
 * The glint scales with the stone and sits up and to the right. A stone of size 10 gets a white
 * spot of radius 2.8, moved 3 right and 3.5 up.
 */
const jewel = (x: number, y: number, size: number, colour: string) =>
  join(
    form(oval(x, y, size), colour, 2.6),
    patch(oval(x + size * 0.3, y - size * 0.35, size * 0.28), '#ffffff'),
  );
/**
 * These begin at about -164, above the dome's lowest points, so they must be drawn before the dome
 * and brim, which then cover their upper ends.
 */
const cheekGuards = (colour: string) =>
  bothSides((side) =>
    form(soft([[side * 52, -164], [side * 72, -160], [side * 70, -114], [side * 54, -120]], 8), colour)
  );
/** Soft ring of fur round the face. */
const furRing = (colour: string) =>
  form(
    soft([[-72, -150], [-76, -174], [-56, -190], [-36, -200], [-12, -206], [12, -206], [36, -200], [56, -190],
      [76, -174], [72, -150], [52, -164], [30, -178], [0, -184], [-30, -178], [-52, -164]], 8),
    colour,
  );
/**
 * Whether the ears look sunk or stuck on depends on the order in the hat: lionhead and tiger draw
 * them first and let the head piece cover their lower parts, tigerhood draws them last and shows
 * them whole.
 */
const roundEars = (colour: string, inside: string, x = 44, y = -222, size = 16) => bothSides((side) =>
  join(
    form(oval(side * x, y, size), colour),
    patch(oval(side * x, y + 2, size * 0.5), inside),
  )
);
/**
 * Points are written for the right side and multiplied by side here, so callers must not do it
 * themselves. Widths pair up with points one for one, and the small last width makes the tip.
 */
const horn = (side: number, points: Point[], widths: number[], colour: string) =>
  form(strand(points.map(([x, y]): Point => [side * x, y]), widths), colour);

/**
 * In a join, later pieces cover earlier ones, so the order inside a hat matters: things that stick
 * out come first, then the dome, then the brim and the ornaments. All hats are drawn for the usual
 * head; its size and place are applied later by the figure. A key is also the name by which a
 * person's description picks the hat.
 */
export const hats = drawer<[string]>()({
  // The ridge runs down to -190 and ends just where the brim begins. The brow plate reaches from
  // -210 to -174, so it has to come after the brim to lie across both, with its red stone last of
  // all.
  helm: (main, trim) =>
    join(
      cheekGuards(main),
      dome(main),
      stroke(curve([0, -226], [0, -190]), 4, shadeOf(main)),
      brim(trim),
      form(soft([[-13, -196], [0, -210], [13, -196], [9, -174], [-9, -174]], 5), trim, 3),
      patch(oval(0, -188, 5), '#e2433f'),
    ),
  /** Two sizes too small. He says it has shrunk. */
  tinyhelm: (main, trim) =>
    join(
      form(blob(mirrored([[0, -236], [20, -230], [30, -206], [0, -204]])), main),
      form(box(-36, -211, 72, 10, 5), trim, 3),
      form(oval(0, -240, 6), trim, 2.6),
      stroke(curve([-33, -203], [-58, -150], [-44, -106]), 3.4, '#6b3a2a'),
      stroke(curve([33, -203], [58, -150], [44, -106]), 3.4, '#6b3a2a'),
    ),
  // The horns start at x = 50, inside the dome's outline, and are drawn before it so that their
  // thick roots disappear. The strip down the middle comes last; its point at -166 hangs 8 below
  // the forehead line, over the brim, and makes a nose guard.
  horned: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          horn(side, [[50, -196], [92, -206], [104, -250]], [24, 20, 3], trim),
          stroke(curve([side * 70, -212], [side * 76, -194]), 3, shadeOf(trim)),
        )
      ),
      cheekGuards(main),
      dome(main),
      brim(shadeOf(main)),
      form(soft([[-9, -228], [9, -228], [11, -176], [0, -166], [-11, -176]], 4), trim, 3),
    ),
  /** Buffalo horns: one has to go through doors sideways. */
  buffalo: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          horn(side, [[34, -198], [90, -196], [124, -226], [112, -268]], [30, 30, 22, 3], trim),
          stroke(curve([side * 84, -212], [side * 84, -182]), 3, shadeOf(trim)),
          stroke(curve([side * 102, -218], [side * 112, -198]), 3, shadeOf(trim)),
        )
      ),
      dome(main),
      ...([[-30, -206], [0, -214], [30, -206], [-14, -196], [16, -198]] as Point[]).map(([x, y]) =>
        patch(oval(x, y, 6, 5), '#4b3a44')
      ),
      brim('#e2433f'),
    ),
  /** Closed iron: nobody knows what he looks like, not even his mother. */
  closed: (main, trim) =>
    join(
      form(blob(mirrored([[0, -226], [42, -216], [68, -180], [68, -134], [52, -98], [0, -84]])), main),
      form(
        blob(mirrored([[0, -160], [52, -158], [58, -138], [30, -130], [8, -124], [0, -118]])),
        '#2a1a24',
        3.4,
      ),
      bothSides((side) =>
        join(
          patch(
            soft([[side * 12, -142], [side * 44, -152], [side * 44, -139], [side * 18, -135]], 4),
            '#ffd24a',
          ),
          patch(oval(side * 30, -144, 5, 4), '#fffbe0'),
          ...[0, 1, 2].map((i) => stroke(`M${side * (16 + i * 11)} ${-112 + i * -2}v9`, 4)),
        )
      ),
      form(soft([[-8, -228], [8, -228], [10, -168], [0, -156], [-10, -168]], 4), trim, 3),
      stroke(curve([-60, -172], [0, -180], [60, -172]), 4, trim),
    ),
  /** A whole lion bites him gently on the head. */
  lionhead: (main) =>
    join(
      roundEars(main, '#e08a5a', 46, -236, 17),
      form(
        blob(mirrored([[0, -252], [44, -244], [70, -206], [72, -164], [56, -158], [36, -176], [0, -182]])),
        main,
      ),
      bothSides((side) =>
        join(
          form(oval(side * 26, -214, 12, 11), '#fff6e6', 3),
          patch(oval(side * 23, -212, 5.5), ink),
          stroke(curve([side * 12, -228], [side * 40, -232]), 6),
          form(soft([[side * 26, -180], [side * 38, -176], [side * 31, -158]], 2), '#ffffff', 2.6),
        )
      ),
      form(blob(mirrored([[0, -204], [14, -202], [10, -192], [0, -187]])), '#a5412f', 2.8),
    ),
  /** Cub or tiger, with stripes; ears first. */
  tiger: (main, trim) =>
    join(
      roundEars(main, '#ffd9c0', 48, -224, 19),
      dome(main, -236),
      ...[-1, 0, 1].map((i) =>
        form(
          soft(
            [[i * 17 - 5, -232 + Math.abs(i) * 5], [i * 17 + 5, -232 + Math.abs(i) * 5], [i * 15, -208]],
            2,
          ),
          '#4b3040',
          1.4,
        )
      ),
      bothSides((side) =>
        join(
          stroke(curve([side * 62, -186], [side * 46, -190]), 5.5, '#4b3040'),
          patch(oval(side * 20, -200, 5, 6), ink),
        )
      ),
      patch(oval(0, -192, 14, 8), trim),
      form(oval(0, -196, 6, 4.5), '#e0627c', 2.2),
      brim(trim),
    ),
  // The outline runs down outside the cheeks to -92 and back up inside them to -186, which leaves
  // the face open. Outer stripes start 5 lower than the middle one, -231 against -236, to follow
  // the round top. In the eye glints the 2 is added after the multiplication by side, so both
  // glints sit to the right, as from one light, instead of mirroring each other.
  tigerhood: (main, trim) =>
    join(
      form(
        blob(
          mirrored([[0, -240], [46, -230], [78, -186], [80, -130], [64, -92], [50, -96], [62, -140], [50,
            -172], [0, -186]]),
        ),
        main,
      ),
      roundEars(main, '#ffd9c0', 52, -232, 21),
      ...[-1, 0, 1].map((i) =>
        form(
          soft(
            [[i * 18 - 6, -236 + Math.abs(i) * 5], [i * 18 + 6, -236 + Math.abs(i) * 5], [i * 16, -208]],
            2,
          ),
          '#4b3040',
          1.4,
        )
      ),
      bothSides((side) =>
        join(
          patch(oval(side * 24, -202, 6.5, 7.5), ink),
          patch(oval(side * 24 + 2, -205, 2.4), '#ffffff'),
          ...[-160, -138, -116].map((y) => stroke(curve([side * 76, y], [side * 64, y + 3]), 5.5, '#4b3040')),
          form(soft([[side * 22, -184], [side * 32, -181], [side * 27, -169]], 2), '#ffffff', 2.2),
        )
      ),
      patch(oval(0, -195, 16, 8), trim),
      form(oval(0, -199, 7, 5), '#e0627c', 2.2),
    ),
  /** Hood with the ears of a wolf who has time. */
  wolf: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          form(soft([[side * 18, -222], [side * 52, -274], [side * 70, -196]], 7), main),
          patch(soft([[side * 34, -222], [side * 51, -256], [side * 58, -208]], 4), trim),
        )
      ),
      form(
        blob(
          mirrored([[0, -234], [46, -224], [76, -184], [80, -130], [70, -84], [52, -88], [61, -140], [48,
            -172], [0, -190]]),
        ),
        main,
      ),
      stroke(
        curve([-58, -122], [-60, -146], [-47, -173], [0, -190], [47, -173], [60, -146], [58, -122]),
        6,
        trim,
      ),
      jewel(0, -196, 7, '#c98bff'),
    ),
  // The three ribs spread slightly on the way down, from x = 22 to 26.4 at the sides. The band
  // comes after them and covers both their lower ends and the cap's edge. The green stone at -190
  // is halfway between the band's -198 and -182.
  scholar: (main, trim) =>
    join(
      form(
        soft([[-52, -178], [-42, -240], [-14, -250], [14, -250], [42, -240], [52, -178], [0, -190]], 10),
        main,
      ),
      ...[-22, 0, 22].map((x) => stroke(curve([x, -242], [x * 1.2, -196]), 4, trim)),
      form(blob(mirrored([[0, -198], [38, -194], [60, -176], [60, -163], [34, -178], [0, -182]])), trim, 3),
      form(oval(0, -190, 8), '#5fc79a', 2.8),
    ),
  /** Tall and square; the wiser, the taller. */
  tower: (main, trim) =>
    join(
      bothSides((side) =>
        form(strand([[side * 34, -188], [side * 74, -176], [side * 82, -130]], [12, 16, 9]), trim)
      ),
      form(
        soft([[-50, -180], [-46, -256], [-34, -290], [34, -290], [46, -256], [50, -180], [0, -192]], 9),
        main,
      ),
      stroke(curve([-44, -258], [0, -248], [44, -258]), 3.4, shadeOf(main)),
      ...[-24, 0, 24].map((x) => stroke(curve([x * 0.9, -246], [x * 1.1, -206]), 3, shadeOf(main))),
      form(blob(mirrored([[0, -202], [38, -198], [60, -178], [60, -163], [34, -178], [0, -184]])), trim, 3),
      jewel(0, -192, 9, '#5fc79a'),
    ),
  // The loose end hangs on the right alone, so it is not mirrored. It is drawn before the dome,
  // which hides where it starts at 44, -196; its widths swell to 22 and shrink to 6 so that it
  // falls like cloth. The disc on the brow is gold whatever the trim.
  wrap: (main, trim) =>
    join(
      form(strand([[44, -196], [76, -188], [84, -150], [78, -120]], [14, 22, 20, 6]), main),
      dome(main, -232),
      stroke(curve([-40, -208], [0, -216], [42, -206]), 3, shadeOf(main)),
      stroke(curve([-52, -192], [0, -204], [54, -192]), 3, shadeOf(main)),
      brim(trim),
      form(oval(0, -182, 9), palette.gold, 3),
    ),
  /** A cloth knotted at the back, its ends in the wind. */
  kerchief: (main, trim) =>
    join(
      form(strand([[-46, -190], [-84, -208], [-116, -190], [-132, -206]], [14, 22, 20, 5]), main),
      form(strand([[-46, -184], [-80, -182], [-104, -156]], [12, 18, 5]), main),
      dome(main, -230),
      stroke(curve([-56, -186], [-10, -208], [44, -210]), 3.4, shadeOf(main)),
      stroke(curve([-50, -178], [0, -192], [56, -182]), 3.4, shadeOf(main)),
      brim(trim),
      jewel(0, -183, 9, '#9fe8f2'),
    ),
  /** Points to the yellow heaven. */
  pointed: (main, trim) =>
    join(
      form(
        blob([[-68, -168], [-66, -196], [-44, -222], [-20, -262], [14, -298], [30, -292], [26, -256], [46,
          -220], [68, -194], [69, -166], [36, -178], [0, -182], [-36, -178]]),
        main,
      ),
      stroke(curve([-60, -186], [0, -204], [54, -206]), 4, shadeOf(main)),
      stroke(curve([-44, -216], [0, -224], [40, -230]), 4, shadeOf(main)),
      stroke(curve([-22, -250], [4, -250], [26, -258]), 4, shadeOf(main)),
      jewel(0, -196, 12, trim),
    ),
  /** The chancellor's: tall, flat on top, with a board that keeps the rain off his plans. */
  chancellor: (main, trim) =>
    join(
      form(soft([[-38, -190], [-34, -254], [34, -254], [38, -190]], 5), main),
      form(soft([[-74, -272], [74, -272], [82, -254], [-82, -254]], 5), main),
      patch(box(-70, -268, 140, 5, 2), trim),
      stroke(`M-16 -248V-206M16 -248V-206`, 4, trim),
      form(blob(mirrored([[0, -204], [44, -198], [66, -174], [64, -161], [36, -178], [0, -184]])), main),
      form(box(-46, -207, 92, 11, 5), trim, 3),
      jewel(0, -202, 8, '#e2433f'),
    ),
  // Its base is at -206, level with the crown of the head, so it perches on the hair instead of
  // going round the forehead. It has no brim to hide a join, and is only 28 wide to each side at
  // the foot.
  crown: (main, trim) =>
    join(
      form(
        soft([[-28, -206], [-34, -238], [-16, -226], [0, -248], [16, -226], [34, -238], [28, -206]], 4),
        main,
      ),
      form(oval(0, -221, 7), trim, 2.6),
      patch(oval(-17, -217, 3), trim),
      patch(oval(17, -217, 3), trim),
    ),
  // Drawn upright first and tilted as one piece, so the stones stay in their places on the metal.
  // The turn is about 0, 0, far below at the feet, and swings the top sideways: by 15 degrees the
  // stone at -214 goes about 55 to the right. The shift of -44 takes most of that back and leaves
  // it about 11 off the middle. Change the angle and the shift has to change with it.
  crooked: (main, trim) =>
    place(
      join(
        form(
          soft([[-44, -196], [-52, -246], [-26, -224], [0, -256], [26, -224], [52, -246], [44, -196]], 5),
          main,
        ),
        jewel(0, -214, 9, trim),
        patch(oval(-25, -211, 4), '#e2433f'),
        patch(oval(25, -211, 4), '#e2433f'),
      ),
      -44,
      2,
      15,
    ),
  // The light streak is on the right only and runs in under the fur, so the ring must come after
  // it. The fur tail is drawn last and lies on top of the dome, rising from 30, -214 and dropping
  // over to the right.
  hood: (main, fur) =>
    join(
      dome(main, -232),
      stroke(curve([20, -222], [40, -208], [52, -186]), 5, lightOf(main)),
      furRing(fur),
      form(strand([[30, -214], [48, -244], [80, -246], [92, -222]], [8, 17, 20, 5]), fur),
    ),
  /** It snowed on him. He is still waiting for the order to move. */
  snowhood: (main, fur) =>
    join(
      form(
        blob(
          mirrored([[0, -232], [46, -224], [76, -186], [78, -130], [64, -92], [48, -100], [60, -140], [46,
            -172], [0, -184]]),
        ),
        main,
      ),
      furRing(fur),
      form(
        blob([[-74, -206], [-62, -234], [-34, -246], [-20, -268], [10, -274], [32, -254], [60, -238], [74,
          -208], [52, -212], [36, -202], [14, -212], [-8, -200], [-30, -212], [-54, -202]]),
        '#ffffff',
      ),
      patch(blob([[-50, -222], [-30, -234], [-22, -224], [-40, -214]]), '#cfe6f2'),
    ),
  /** Fur hat with ear flaps. */
  furcap: (main, fur) =>
    join(
      form(blob(mirrored([[0, -250], [46, -240], [64, -204], [0, -196]])), main),
      bothSides((side) =>
        form(
          soft([[side * 48, -182], [side * 80, -186], [side * 86, -128], [side * 74, -104], [side * 58,
            -118]], 10),
          fur,
        )
      ),
      form(
        soft([[-82, -178], [-74, -206], [-50, -204], [-36, -214], [-14, -208], [0, -216], [14, -208], [36,
          -214], [50, -204], [74, -206], [82, -178], [62, -170], [44, -178], [20, -174], [0, -180], [-20,
          -174], [-44, -178], [-62, -170]], 8),
        fur,
      ),
      jewel(0, -194, 8, '#ffcf4a'),
    ),
  /** Sat on, slept on, still a hat. */
  strawhat: (main, trim) =>
    place(
      join(
        form(
          soft([[-116, -178], [-60, -200], [-22, -250], [26, -244], [58, -196], [104, -160], [40, -178], [0,
            -184], [-50, -176]], 12),
          main,
        ),
        ...[-84, -50, -14, 22, 56].map((x) => stroke(curve([x * 0.34, -226], [x, -186]), 3, shadeOf(main))),
        form(soft([[70, -186], [96, -190], [88, -170]], 4), shadeOf(main), 2.6),
        stroke(curve([-44, -206], [0, -214], [44, -204]), 7, trim),
        place(chick('#ffd84f'), 4, -240, 0, 0.9),
      ),
      4,
      4,
      -9,
    ),
  // The knot's end starts under the band at x = 50 and is drawn first, so the band seems to hold
  // it. Nothing is drawn over the top of the head, so the hair above -193 stays in sight.
  band: (main, trim) =>
    join(
      form(strand([[50, -176], [78, -184], [92, -164]], [12, 14, 4]), main),
      form(blob(mirrored([[0, -193], [40, -187], [67, -167], [65, -150], [38, -170], [0, -176]])), main),
      form(oval(0, -184, 8), trim, 3),
    ),
  // Odd feathers take the trim and even ones the main colour; -1 % 2 is -1, which also counts as
  // true, so the left side matches the right. Tips drop 8 for each step from the middle, from -246
  // to -230 at the ends. The disc covers the roots in the middle.
  phoenix: (main, trim) =>
    join(
      ...[-2, -1, 0, 1, 2].map((i) =>
        form(
          strand([[i * 8, -206], [i * 15, -230], [i * 23, -246 + Math.abs(i) * 8]], [9, 12, 3]),
          i % 2 ? trim : main,
          2.8,
        )
      ),
      form(oval(0, -208, 11, 9), main, 3),
      patch(oval(0, -208, 5), '#e2433f'),
    ),
  /** Half a treasury, with pearls that tremble when she shakes her head. She often does. */
  phoenixcrown: (main, trim) =>
    join(
      ...[-3, -2, -1, 0, 1, 2, 3].map((i) =>
        join(
          form(
            strand(
              [[i * 9, -204], [i * 20, -238 + Math.abs(i) * 5], [i * 29, -262 + Math.abs(i) * 16]],
              [10, 17, 5],
            ),
            i % 2 ? trim : main,
            2.8,
          ),
          jewel(i * 29, -262 + Math.abs(i) * 16, 7, i % 2 ? '#ff8fb0' : '#8fe0d0'),
        )
      ),
      form(blob(mirrored([[0, -214], [40, -206], [66, -182], [66, -166], [36, -182], [0, -188]])), main),
      jewel(0, -201, 12, '#e2433f'),
      bothSides((side) =>
        join(
          jewel(side * 28, -196, 6, '#8fe0d0'),
          stroke(`M${side * 66} -172V-130`, 3, palette.gold),
          ...[-160, -146, -131].map((y) => form(oval(side * 66, y, 5.4), '#fff3e6', 2.2)),
        )
      ),
    ),
  // Each rim is 21 wide to either side of its centre at x = 21, so the two just touch in the
  // middle. Their lower edge is at -194 + 19 = -175, right above the forehead line, which keeps
  // them pushed up clear of the eyes. The shine uses the same angles on both glasses, so the light
  // comes from one side.
  goggles: (main, trim) =>
    join(
      form(blob(mirrored([[0, -198], [44, -190], [67, -168], [65, -156], [38, -176], [0, -184]])), main),
      bothSides((side) =>
        join(
          form(oval(side * 21, -194, 21, 19), palette.gold),
          form(oval(side * 21, -194, 14, 12.5), trim, 2.6),
          patch(cap(side * 21, -194, 9, 8, 200, 300), '#ffffff', 0.9),
        )
      ),
    ),
  /** Camouflage. He is sure that nobody sees him. */
  bush: (main, trim) =>
    join(
      form(
        soft([[-70, -162], [-96, -182], [-78, -200], [-96, -226], [-66, -230], [-62, -260], [-34, -250], [-16,
          -276], [8, -254], [34, -272], [44, -246], [76, -248], [70, -222], [98, -212], [78, -190], [90,
          -170], [66, -160], [34, -176], [0, -180], [-34, -174]], 8),
        main,
      ),
      ...([[-56, -206, -30], [-24, -232, 10], [18, -226, -14], [52, -212, 34], [-4, -202, 60]] as [
        number,
        number,
        number,
      ][]).map(([x, y, turn]) =>
        place(patch(soft([[0, 10], [-8, -2], [0, -16], [8, -2]], 4), lightOf(main)), x, y, turn)
      ),
      ...([[-40, -218], [34, -238], [4, -248]] as Point[]).map(([x, y]) => form(oval(x, y, 5.5), trim, 2.2)),
      stroke(curve([-62, -164], [-50, -110], [0, -88], [50, -110], [62, -164]), 4, '#8a6a3f'),
    ),
  // The single fold climbs from left to right on purpose of looking wound, so it is not mirrored.
  // The brim is drawn over the cloth's lower edge and here serves as its hem.
  headcloth: (main, trim) =>
    join(
      dome(main, -226),
      stroke(curve([-50, -190], [10, -212], [50, -196]), 3.4, shadeOf(main)),
      brim(trim),
    ),
  // The veins all start close to the stalk, at a tenth of their final x, and fan out from there:
  // the outer ones go from 7 to 70. The three petals share one spot at -52, -196 and have their
  // foot at their own 0, 0, so turning them by -34, 0 and 34 opens them like a fan.
  lotus: (main, trim) =>
    join(
      form(
        blob([[-108, -182], [-70, -210], [-20, -228], [30, -230], [82, -208], [112, -176], [78, -186], [52,
          -172], [20, -186], [-8, -176], [-40, -188], [-72, -174]]),
        main,
      ),
      ...[-70, -36, 0, 36, 70].map((x) => stroke(curve([x * 0.1, -224], [x, -188]), 3.2, lightOf(main))),
      stroke(curve([0, -226], [6, -246]), 6, shadeOf(main)),
      ...[-1, 0, 1].map((i) =>
        place(form(soft([[0, 0], [-9, -14], [0, -30], [9, -14]], 5), trim, 2.8), -52, -196, i * 34)
      ),
    ),
  // The pearls come last to cover the flat feet of the five points at -198. Their row sinks by 4
  // for each step from the middle, -197 to -189, to follow the head. They stand 19 apart and are
  // 13 wide, so a gap of 6 remains between neighbours in x.
  pearls: (main, trim) =>
    join(
      ...[-2, -1, 0, 1, 2].map((i) =>
        form(
          soft([
            [i * 17 - 9, -198],
            [i * 17 - 12, -216],
            [i * 20, -240 + Math.abs(i) * 8],
            [i * 17 + 12, -216],
            [i * 17 + 9, -198],
          ], 6),
          i % 2 ? trim : main,
          2.8,
        )
      ),
      ...[-2, -1, 0, 1, 2].map((i) => form(oval(i * 19, -197 + Math.abs(i) * 4, 6.5), '#ffffff', 2.4)),
    ),
  // The pane reaches from -166 to -126 and would hide the eyes of the face beneath it, so brows
  // and pupils are drawn again on top. Its lower edge is notched up to -134 in the middle, for the
  // nose. The pale reflection is on the left alone and must lie under the brow and the pupil to
  // leave them dark.
  visor: (main, trim) =>
    join(
      form(
        soft([[-74, -142], [-74, -186], [-40, -224], [0, -234], [40, -224], [74, -186], [74, -142], [58,
          -138], [56, -166], [0, -180], [-56, -166], [-58, -138]], 8),
        main,
      ),
      form(soft(star(0, -200, 30, 13, 5), 4), trim, 3),
      form(
        soft([[-66, -166], [66, -166], [60, -126], [10, -126], [0, -134], [-10, -126], [-60, -126]], 10),
        '#ffdc5a',
        3.5,
      ),
      patch(soft([[-50, -160], [-22, -160], [-34, -132], [-50, -132]], 3), '#fffbe0', 0.9),
      bothSides((side) =>
        join(
          stroke(curve([side * 12, -146], [side * 26, -152], [side * 44, -154]), 6.5),
          patch(oval(side * 28, -141, 6, 7), ink),
        )
      ),
    ),
  /** The front half of a lion dance. The back half is on holiday. */
  liondance: (main) =>
    join(
      form(blob(mirrored([[0, -264], [52, -252], [82, -208], [82, -164], [56, -166], [0, -184]])), main),
      bothSides((side) =>
        join(
          form(oval(side * 36, -216, 21, 22), '#ffffff'),
          form(oval(side * 33, -212, 11, 12), '#4fbf92', 3),
          patch(oval(side * 32, -211, 5.5), ink),
          stroke(curve([side * 12, -240], [side * 36, -250], [side * 60, -238]), 8, '#ffcf4a'),
          form(oval(side * 68, -246, 12), '#ffcf4a', 3),
        )
      ),
      form(oval(0, -258, 15), '#e2433f', 3),
      patch(oval(4, -263, 4), '#ffffff'),
      form(oval(0, -196, 12, 9), '#4fbf92', 3),
      ...[-40, -20, 0, 20, 40].map((x) =>
        form(soft([[x - 8, -180], [x + 8, -180], [x + 6, -166], [x - 6, -166]], 3), '#ffffff', 2.4)
      ),
    ),
  // The second horn starts at 46, -250, next to the bend of the first at 50, -248, so the two read
  // as one forked antler. The ears use strand directly and so multiply by side themselves, while
  // horn does that for its points. Scales lie in two rows, the pair at 13 to each side filling the
  // gaps between the three at 26 apart, and the brim trims the lower row.
  dragon: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          horn(side, [[28, -208], [50, -248], [40, -284]], [18, 15, 3], trim),
          horn(side, [[46, -250], [70, -262], [78, -282]], [12, 9, 3], trim),
          form(
            strand([[side * 50, -184], [side * 92, -190], [side * 112, -160]], [20, 18, 3]),
            lightOf(main),
          ),
        )
      ),
      dome(main, -232),
      ...[-26, 0, 26].map((x) => patch(cap(x, -206, 11, 10, 0, 180), shadeOf(main))),
      ...[-13, 13].map((x) => patch(cap(x, -194, 11, 10, 0, 180), shadeOf(main))),
      brim(trim),
      jewel(0, -186, 11, '#00ffa8'),
    ),
  // A star with three points whose inner corners reach 0.87 of the outer ones has six nearly equal
  // corners, so it comes out as a plate of the shell: 19 against about 16.5 for the big one. The
  // little head reaches down to -247 and overlaps the shell's top at -250, so that it does not
  // float.
  turtle: (main, trim) =>
    join(
      form(blob(mirrored([[0, -250], [44, -238], [72, -196], [72, -168], [38, -180], [0, -186]])), main),
      ...([[0, -224, 19], [-36, -206, 15], [36, -206, 15]] as [number, number, number][]).map((
        [x, y, size],
      ) => form(soft(star(x, y, size, size * 0.87, 3), 4), lightOf(main), 3)),
      brim(trim),
      form(oval(0, -262, 17, 15), lightOf(main)),
      patch(oval(-6, -264, 3), ink),
      patch(oval(6, -264, 3), ink),
      stroke(curve([-5, -256], [0, -253], [5, -256]), 2.6),
    ),
  // The pleats stand at uneven distances, which keeps the cloth soft, and run down to -206. The
  // band comes after them, hiding the ends of the outer two and the lower edge of the puffed top
  // at -198.
  chef: (main, trim) =>
    join(
      form(
        blob([[-46, -198], [-80, -222], [-74, -258], [-42, -264], [-22, -288], [18, -288], [40, -266], [76,
          -258], [80, -222], [46, -198]]),
        main,
      ),
      stroke(`M-22 -232V-206M8 -236V-206M34 -230V-206`, 4, shadeOf(main)),
      form(blob(mirrored([[0, -210], [46, -204], [66, -178], [64, -162], [36, -176], [0, -182]])), main),
      stroke(curve([-56, -176], [0, -194], [56, -176]), 5, trim),
    ),
  // The power is taken before the multiplication, so petals sink by 3 times the square of their
  // step: -186 in the middle, then -183, -174 and -159 at the ends. Together with a lean of 17
  // degrees per step, 51 at the outside, this lays them round the head. Each petal overlaps the
  // one to its left, and the stones go on top.
  plums: (main, trim) =>
    join(
      ...[-3, -2, -1, 0, 1, 2, 3].map((i) =>
        place(
          form(soft([[0, 8], [-10, -8], [0, -28], [10, -8]], 6), i % 2 ? lightOf(main) : main, 2.8),
          i * 19,
          -186 + Math.abs(i) ** 2 * 3,
          i * 17,
        )
      ),
      ...([[-38, -192], [0, -202], [36, -194]] as Point[]).map(([x, y]) => jewel(x, y, 11, trim)),
    ),
  /** Four generations of ministers, all on one head. */
  fourhats: (main, trim) =>
    join(
      ...[3, 2, 1, 0].map((i) =>
        place(
          place(
            join(
              form(
                soft([[-36, -196], [-30, -232], [30, -232], [36, -196]], 6),
                [main, '#4a78b8', '#c9433f', '#4f9f6a'][i],
              ),
              form(box(-48, -204, 96, 11, 5), trim, 3),
              bothSides((side) =>
                form(
                  box(side < 0 ? -84 : 46, -206, 38, 9, 4),
                  [main, '#4a78b8', '#c9433f', '#4f9f6a'][i],
                  2.8,
                )
              ),
            ),
            0,
            200,
          ),
          [0, 5, -6, 8][i],
          -200 - i * 29,
          [0, 5, -6, 11][i],
        )
      ),
    ),
  // Built from the back to the front: the flame, the chimney over its foot, the rim over the
  // chimney's foot, then the broth and what swims in it. The bowl comes after the food and covers
  // whatever hangs below the rim. Food alternates by its index, pale for the first and third
  // piece, green for the others.
  hotpot: (main, trim) =>
    join(
      form(
        blob([[-14, -262], [-6, -286], [-14, -304], [4, -318], [2, -296], [14, -282], [14, -262]]),
        '#ff9a3c',
        3,
      ),
      form(soft([[-14, -270], [14, -270], [18, -234], [-18, -234]], 4), main),
      form(oval(0, -234, 66, 14), main),
      patch(oval(0, -236, 56, 9), '#d8331f'),
      ...([[-38, -238], [-24, -232], [28, -234], [42, -238]] as Point[]).map(([x, y], i) =>
        form(oval(x, y, 8, 5), i % 2 ? '#7fbf5a' : '#fff0d0', 2.2)
      ),
      form(blob(mirrored([[0, -220], [64, -230], [54, -196], [30, -186], [0, -184]])), main),
      stroke(curve([-40, -204], [0, -196], [40, -204]), 5, trim),
      bothSides((side) => bar(curve([side * 62, -226], [side * 82, -222], [side * 70, -206]), 6, trim)),
    ),
  // Lopsided by design of its points: the left edge stops at -176 beside the forehead, while the
  // right one flows down to -60, past the chin. The border follows the inner edge and has to be
  // moved along with it. The middle stone is the big gold one, since i is 0 there; the two pale
  // ones sit 8 lower.
  veil: (main, trim) =>
    join(
      form(
        blob([[-52, -200], [-20, -240], [26, -238], [60, -204], [84, -160], [94, -96], [74, -60], [70, -120],
          [56, -170], [0, -194], [-50, -176]]),
        main,
      ),
      stroke(curve([-48, -182], [0, -200], [54, -178], [70, -120], [76, -66]), 5, trim),
      ...[-1, 0, 1].map((i) => jewel(i * 24, -206 + Math.abs(i) * 8, i ? 7 : 10, i ? '#fff3e0' : '#ffcf4a')),
    ),
  /** Somebody lives here. */
  fishbowl: () =>
    join(
      form(oval(0, -252, 60, 50), '#bfe6f5'),
      patch(
        blob([[-55, -258], [-30, -264], [0, -257], [30, -264], [55, -258], [46, -224], [0, -206], [-46,
          -224]]),
        '#5fb8e0',
      ),
      form(
        blob([[-26, -238], [-8, -250], [14, -246], [24, -238], [38, -250], [36, -226], [24, -234], [10, -224],
          [-14, -226]]),
        '#ff8a3c',
        3,
      ),
      patch(oval(-14, -239, 3), ink),
      patch(oval(30, -274, 9, 6), '#ffffff', 0.9),
      patch(oval(-30, -248, 4), '#e9fbff'),
      form(soft([[-46, -292], [46, -292], [40, -282], [-40, -282]], 4), '#e9f6fb', 3),
      form(blob(mirrored([[0, -212], [30, -210], [44, -194], [0, -190]])), '#8a5a36'),
    ),
  // Two plates with a gap for the eyes: in the middle the upper one ends at -168 and the lower one
  // begins at -126, so 42 of the face stays open. The tie flies out to the left only and is drawn
  // last, over the upper plate.
  mask: (main) =>
    join(
      form(blob(mirrored([[0, -228], [46, -216], [68, -178], [66, -152], [0, -168]])), main),
      form(blob(mirrored([[0, -126], [40, -128], [62, -140], [54, -104], [24, -88], [0, -84]])), main),
      form(strand([[-56, -176], [-88, -184], [-112, -160]], [12, 15, 3]), main),
    ),
  // Each horn is one line of even width, 22, curled back towards the face, where a strand would
  // taper. The horns come first so that the helmet covers their roots at x = 48. The helmet's
  // function stands further down, which works because function declarations are hoisted.
  ram: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          bar(
            curve(
              [side * 48, -206],
              [side * 92, -222],
              [side * 110, -182],
              [side * 84, -156],
              [side * 74, -180],
            ),
            22,
            trim,
          ),
          stroke(curve([side * 86, -228], [side * 84, -208]), 3, shadeOf(trim)),
          stroke(curve([side * 118, -190], [side * 100, -188]), 3, shadeOf(trim)),
        )
      ),
      hatsClosed(main, trim),
    ),
  /** A tiger of ice: growls when it melts. */
  icetiger: (main, trim) =>
    join(
      bothSides((side) =>
        join(
          form(soft([[side * 24, -222], [side * 56, -264], [side * 68, -204]], 6), main),
          patch(soft([[side * 40, -224], [side * 54, -248], [side * 59, -214]], 3), trim),
        )
      ),
      dome(main, -240),
      ...[-1, 0, 1].map((i) =>
        form(soft([[i * 18 - 6, -234], [i * 18 + 6, -234], [i * 16, -210]], 2), '#4f8fd0', 1.6)
      ),
      bothSides((side) =>
        join(
          patch(soft([[side * 10, -200], [side * 32, -208], [side * 30, -197]], 2), '#2f5fa8'),
          form(soft([[side * 20, -184], [side * 32, -182], [side * 27, -160]], 2), '#ffffff', 2.4),
        )
      ),
      brim('#ffffff'),
    ),
});

/**
 * Draws the same shell, dark slot, eyes and nose strip as the closed hat, but leaves out the
 * bright dots in the eyes, the breathing slits and the line across the brow. The outlines are
 * written out in both places, so a change to the shape of one does not reach the other. The dark
 * slot must come before the eyes, which glow on top of it.
 */
function hatsClosed(main: string, trim: string): Art {
  return join(
    form(blob(mirrored([[0, -226], [42, -216], [68, -180], [68, -134], [52, -98], [0, -84]])), main),
    form(
      blob(mirrored([[0, -160], [52, -158], [58, -138], [30, -130], [8, -124], [0, -118]])),
      '#2a1a24',
      3.4,
    ),
    bothSides((side) =>
      patch(soft([[side * 12, -142], [side * 44, -152], [side * 44, -139], [side * 18, -135]], 4), '#ffd24a')
    ),
    form(soft([[-8, -228], [8, -228], [10, -168], [0, -156], [-10, -168]], 4), trim, 3),
  );
}

/**
 * Taken from the keys above, so a new drawer becomes a valid hat name by itself, and a misspelt
 * key in hatBacks is a type error.
 */
export type Hat = keyof typeof hats;

/** What of a hat lies behind the head. */
export const hatBacks: Partial<Record<Hat, (main: string, trim: string) => Art>> = {
  // The mane's notches are 84 from its centre and the hat in front is at most 72 wide, so hair
  // shows at the sides even between the spikes. The main colour is not needed; the figure passes
  // gold as the trim when a person names none.
  lionhead: (_, trim) => form(soft(star(0, -168, 110, 84, 13), 11), trim),
  // Bigger than the lion's mane and 10 higher, because this front is wider, 82 to each side, and
  // taller. It has 15 spikes instead of 13.
  liondance: (_, trim) => form(soft(star(0, -178, 122, 96, 15), 10), trim),
};

/** The small phoenix-to-be that lives on Pang Tong's hat. */
function chick(colour: string): Art {
  // Drawn round its own 0, 0 with the belly reaching 3 below, so the caller decides where it sits.
  // In the straw hat it is placed inside the tilted group and leans along. Eyes at -3 and 9 with
  // the beak between them, all right of the middle, make it look to the right.
  return join(
    form(oval(0, -12, 17, 15), colour),
    patch(oval(-3, -15, 2.8), ink),
    patch(oval(9, -15, 2.8), ink),
    form(soft([[1, -12], [8, -12], [4, -5]], 1), '#f28a2e', 2.2),
    stroke(curve([0, -27], [-3, -34]), 3),
    stroke(curve([1, -27], [5, -33]), 3),
  );
}

/**
 * The quill starts at 0, 0, so the peacock can spread its fan just by turning each feather about
 * that foot. The rings of the eye shrink and also move down towards the quill, from -62 to -58,
 * and must be drawn from the largest to the smallest.
 */
const eyeFeather = (colour: string) =>
  join(
    form(strand([[0, 0], [0, -34], [0, -62]], [6, 13, 30]), colour),
    form(oval(0, -62, 14, 17), mix(colour, '#3f6fd0', 0.5), 2.6),
    patch(oval(0, -60, 7, 9), palette.gold),
    patch(oval(0, -58, 3.5, 5), '#2f3b7a'),
  );

/**
 * These take one colour only; fittings such as rings and beads are gold by themselves. Like the
 * hats they are drawn for the usual head. The figure puts them behind the head and turns them
 * about 0, -212, so a plume should have its foot near that point to sway without coming loose.
 */
export const plumes = drawer()({
  // Has no foot like the others but stands round the whole head: 13 spikes reaching 92 from a
  // centre at -164, with notches at 70.
  mane: (colour) => form(soft(star(0, -164, 92, 70, 13), 9), colour),
  // The hair rises a little, then falls to the left, thickest in the middle at 24 and ending at 4.
  // The gold bead comes last to cover the root.
  tassel: (colour) =>
    join(
      form(
        strand([[0, -222], [-6, -246], [-30, -258], [-56, -240], [-62, -212]], [10, 18, 24, 20, 4]),
        colour,
      ),
      form(oval(0, -229, 7, 9), palette.gold, 2.8),
    ),
  /** A whole horse's tail. The horse was asked. */
  horsetail: (colour) =>
    join(
      bar(curve([0, -222], [0, -252]), 7, palette.gold),
      form(
        strand([[0, -250], [-26, -278], [-74, -270], [-104, -222], [-98, -160]], [14, 34, 42, 36, 6]),
        colour,
      ),
      stroke(curve([-30, -266], [-66, -256], [-86, -210]), 4, shadeOf(colour)),
      stroke(curve([-26, -256], [-54, -244], [-70, -206]), 4, shadeOf(colour)),
    ),
  // One outline with three tips, the middle one highest at -268. The uneven heights and the lean
  // to the right keep it from looking like a crown.
  crest: (colour) =>
    form(
      soft([[0, -218], [-18, -250], [-4, -246], [4, -268], [14, -246], [30, -252], [14, -216]], 5),
      colour,
    ),
  /** A fan of feathers like a rising flame. */
  firecrest: (colour) =>
    join(
      ...[-2, 2, -1, 1, 0].map((i) =>
        form(
          strand(
            [[i * 6, -212], [i * 17, -262 + Math.abs(i) * 8], [i * 24 + 6, -304 + Math.abs(i) * 22]],
            [12, 26, 4],
          ),
          i % 2 ? '#ffb13c' : colour,
        )
      ),
      form(oval(0, -214, 12, 10), palette.gold, 3),
    ),
  // The bars sit on points along the feather and shrink with their index, as the feather narrows
  // to its tip: the first is about 16 long, from 38, -292 to 46, -278, the last only about 4. If
  // the curve of the strand changes, this second list of points must follow it.
  pheasant: (colour) => bothSides((side) =>
    join(
      form(
        strand(
          [[side * 10, -218], [side * 30, -272], [side * 76, -300], [side * 124, -276], [side * 142, -216], [
            side * 136,
            -178,
          ]],
          [9, 16, 21, 20, 15, 3],
        ),
        colour,
      ),
      ...([[44, -286], [70, -298], [96, -294], [118, -278], [134, -250], [141, -222]] as Point[]).map((
        [x, y],
        i,
      ) =>
        stroke(
          curve([side * (x - 6 + i), y - 6 + i * 2], [side * (x + 2 - i * 1.4), y + 8 - i]),
          5,
          '#7c2b2b',
        )
      ),
    )
  ),
  /** The tail of a peacock, who wants it back. */
  peacock: (colour) =>
    join(...[-60, 60, -36, 36, -12, 12].map((turn) => place(eyeFeather(colour), 0, -206, turn, 1.05))),
  // Leans to the left from a foot at x = -20. The shaft line and the white tip copy the curve of
  // the strand by hand, so the three have to be moved together.
  feather: (colour) =>
    join(
      form(strand([[-20, -200], [-44, -246], [-40, -292], [-22, -312]], [9, 26, 26, 4]), colour),
      stroke(curve([-26, -212], [-40, -250], [-32, -296]), 3, shadeOf(colour)),
      patch(blob([[-46, -280], [-34, -286], [-26, -306], [-38, -298]]), palette.white),
    ),
  /** Straight up, like his back. */
  brush: (colour) =>
    join(
      bar(curve([0, -222], [0, -244]), 8, palette.gold),
      form(
        soft([[-12, -242], [-25, -282], [-17, -324], [0, -340], [17, -324], [25, -282], [12, -242]], 9),
        colour,
      ),
      stroke(`M0 -252V-322M-11 -258L-12 -304M11 -258L12 -304`, 3, shadeOf(colour)),
    ),
  // Broad and low, where the other crests stand up: about 100 wide but under 60 high. The strokes
  // lean 4 to the left at the top, which gives the hair a direction.
  redcrest: (colour) =>
    join(
      form(
        soft([[-30, -214], [-58, -236], [-48, -262], [-20, -272], [18, -270], [44, -252], [42, -214]], 12),
        colour,
      ),
      ...[-28, -8, 12].map((x) => stroke(curve([x, -222], [x - 4, -260]), 3, shadeOf(colour))),
    ),
});
/**
 * Follows the keys of plumes in the same way as Hat does for hats, so names need no second list.
 */
export type Plume = keyof typeof plumes;

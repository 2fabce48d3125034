/** What hurts by its weight: axes, clubs, hammers, wheels, and doors one can carry. */
import { bar, blob, box, curve, form, ink, join, lightOf, oval, palette, patch, place, shadeOf, soft, star,
  strand, stroke } from '../../board/index.ts';
import { chain } from '../kit.ts';
import { collar, pole } from './kit.ts';

/**
 * The entries take a colour and return a drawing, except chilliwheel, which has fixed tones and
 * takes none. Later parts in a join cover earlier ones, so handles usually come first and rivets
 * and collars last. Shapes that repeat round a hub or along a row are drawn once and placed from a
 * list of angles or positions; the lists often repeat numbers of the part they sit on and have to
 * change with it.
 */
export const heavy = {
  // The head spans -34 to 34. The gold bands cover its ends, from -40 to -25 and from 25 to 40,
  // and stand out 4 above and 4 below it. A box is given by its left edge, hence -40 on one side
  // but 25 on the other.
  hammer: (colour: string) =>
    join(
      pole(-60, 32, '#a8703f'),
      form(box(-34, -94, 68, 38, 9), colour),
      form(box(-40, -98, 15, 46, 5), palette.gold),
      form(box(25, -98, 15, 46, 5), palette.gold),
    ),
  /** Taller than its owner, and smarter. */
  greataxe: (colour: string) =>
    join(
      pole(-150, 50, '#6b3a2a'),
      form(soft([[-4, -166], [-34, -182], [-46, -146], [-34, -108], [-4, -122]], 8), colour),
      form(
        soft([[4, -176], [44, -206], [86, -196], [104, -144], [84, -88], [44, -80], [4, -112]], 12),
        colour,
      ),
      stroke(curve([76, -182], [90, -144], [74, -102]), 6, lightOf(colour)),
      form(box(-14, -176, 28, 72, 6), '#b8443a', 3),
      collar(-102),
      patch(soft([[0, -152], [7, -140], [0, -128], [-7, -140]], 1), palette.gold),
    ),
  // One formula gives all three ribs: x = 20 runs from 8 out to 26 and back to 8, x = 0 stays
  // straight. They end at -125 and -51, just inside the head, where the knob and the collar cover
  // them.
  melon: (colour: string) =>
    join(
      pole(-54, 32, '#7b4a2c'),
      form(oval(0, -88, 43, 39), colour),
      ...[-20, 0, 20].map((x) =>
        stroke(curve([x * 0.4, -125], [x * 1.3, -88], [x * 0.4, -51]), 4, shadeOf(colour))
      ),
      form(oval(0, -126, 9, 7), palette.gold, 2.8),
      collar(-48),
    ),
  // Each stripe is a start and an end point. The first four form two mirrored pairs, the fifth
  // runs down the middle, so a change on the left needs the same on the right with x negated.
  tigermelon: (colour: string) =>
    join(
      pole(-54, 32, '#5a3a7a'),
      form(oval(0, -88, 44, 40), colour),
      ...([[-30, -112, -18, -92], [-38, -84, -22, -78], [30, -112, 18, -92], [38, -84, 22, -78], [0, -126, 0,
        -104]] as number[][]).map(([a, b, c, d]) => stroke(`M${a} ${b}L${c} ${d}`, 8, '#4b3a5a')),
      patch(oval(0, -80, 11), '#b72bff'),
      collar(-48),
    ),
  // The pole goes behind the bowl. The flat oval then covers the bowl's upper edge and serves as
  // the surface of the soup, and the three bits must stay within it, between -109 and -85.
  ladle: (colour: string) =>
    join(
      pole(-82, 34, '#b9c4cf'),
      form(blob([[-40, -96], [40, -96], [34, -66], [0, -54], [-34, -66]]), colour),
      form(oval(0, -97, 40, 12), '#e8743c'),
      ...[[-15, -100], [12, -96], [24, -101]].map(([x, y], i) =>
        form(oval(x, y, 6, 4), i % 2 ? '#6fb04a' : '#fff0d0', 2.2)
      ),
    ),
  // The colour paints the tusks, not the club. One tusk is drawn upright round its root and set
  // six times; the sign of the turn makes it lean outwards, -70 and -82 on the left, 66 and 80 on
  // the right, while the two at the top turn by just -14 and 20. The red band comes last.
  tuskclub: (colour: string) =>
    join(
      bar('M0 34V-30', 11, '#7b4a2c'),
      form(
        blob([[-11, -24], [-25, -70], [-28, -116], [-4, -138], [24, -120], [26, -72], [11, -24]]),
        '#9a6238',
      ),
      ...([[-26, -112, -70], [-24, -78, -82], [25, -108, 66], [24, -72, 80], [-8, -134, -14], [14, -132,
        20]] as [number, number, number][]).map(([x, y, turn]) =>
          place(form(strand([[0, 4], [3, -14], [12, -30]], [14, 11, 2]), colour, 3), x, y, turn)
        ),
      stroke(curve([-17, -46], [0, -42], [17, -46]), 6, '#e2433f'),
    ),
  // The ring lies at the origin and the arms are at the top, so the anchor is held by its ring.
  // The chain is first because the ring must cover its start at (0, 4). The arms are one outline
  // whose left half repeats the right half with x negated; change points in pairs to keep it even.
  anchor: (colour: string) =>
    join(
      chain([[0, 4], [-6, 26], [6, 44], [-8, 58]], '#8c94a3', 8),
      form(box(-9, -124, 18, 122, 6), colour),
      form(box(-32, -36, 64, 14, 6), '#a06a44'),
      form(
        soft([[0, -150], [36, -144], [64, -120], [76, -82], [88, -88], [72, -50], [46, -74], [58, -78], [42,
          -106], [0, -118], [-42, -106], [-58, -78], [-46, -74], [-72, -50], [-88, -88], [-76, -82], [-64,
          -120], [-36, -144]], 5),
        colour,
      ),
      form(oval(0, 0, 13), colour),
      patch(oval(0, 0, 5.5), '#3b2a33'),
    ),
  /** Whoever holds it is right. */
  seal: (colour: string) =>
    join(
      form(soft([[-52, -84], [52, -84], [58, -10], [-58, -10]], 8), colour),
      form(soft([[-56, -22], [56, -22], [58, 2], [-58, 2]], 5), '#e2433f'),
      form(
        blob([[-32, -82], [-38, -108], [-16, -122], [10, -120], [24, -138], [44, -126], [40, -104], [30,
          -82]]),
        lightOf(colour),
      ),
      patch(oval(30, -122, 3.6), ink),
      stroke(curve([-22, -100], [-8, -106], [4, -98]), 3, shadeOf(colour)),
      stroke('M-28 -66H26V-36H-28V-52H8', 5.5, lightOf(colour)),
    ),
  // The chain ends at (48, -78), about 35 from the ball's centre at (66, -108). That is within the
  // spikes' reach of 46, and the ball is painted later, so the two join up. The plain oval covers
  // the middle of the star and leaves its points showing.
  chainball: (colour: string) =>
    join(
      bar('M0 20V-16', 9, '#7b3a5a'),
      chain([[0, -22], [8, -48], [28, -68], [48, -78]], '#8c94a3', 8),
      form(soft(star(66, -108, 46, 30, 9), 3), colour),
      form(oval(66, -108, 27), colour),
      patch(oval(75, -118, 7, 6), lightOf(colour)),
    ),
  // The chain passes exactly through the origin and hangs on below it to y 30. The hook starts at
  // (10, -122), right above the chain's last point at (10, -116); both must move together.
  chains: (colour: string) =>
    join(
      chain([[-2, 30], [0, 0], [14, -28], [4, -58], [22, -86], [10, -116]], colour, 11),
      bar(curve([10, -122], [8, -146], [30, -158], [44, -140], [36, -124]), 10, colour),
    ),
  /** Ring with eight teeth of fire. */
  wheel: (colour: string) =>
    join(
      form(soft(star(0, -34, 62, 38, 8, 0.2), 4), colour),
      form(oval(0, -34, 40), '#ffcf4a'),
      form(oval(0, -34, 24), '#7a2a2a'),
      patch(oval(0, -34, 24), '#f0b070', 0.35),
      bar(curve([0, -58], [0, -8]), 8, '#8e2433'),
    ),
  // Each chilli is drawn pointing up from a hub at its own origin, then turned in steps of 45 and
  // moved to (0, -34). Its green cap is joined before the turn and so stays at its root. The hub,
  // 29 in radius, follows and covers the inner ends, which start at 28.
  chilliwheel: () =>
    join(
      ...[0, 45, 90, 135, 180, 225, 270, 315].map((turn, i) =>
        place(
          join(
            form(strand([[0, -28], [6, -48], [-4, -68]], [16, 15, 2]), i % 2 ? '#f2622c' : '#e2332a', 3),
            form(box(-6, -32, 12, 8, 3), '#5fa04a', 2.4),
          ),
          0,
          -34,
          turn,
        )
      ),
      form(oval(0, -34, 29), '#d88a4a'),
      patch(oval(0, -34, 18), '#7a2a2a'),
      bar(curve([0, -54], [0, -10]), 8, '#8e2433'),
    ),
  // Nine flames 40 apart close the circle; a different count needs a different step. Five take the
  // colour and four the yellow. Their roots at 32 lie under the hub, whose radius is 42.
  firewheel: (colour: string) =>
    join(
      ...[0, 40, 80, 120, 160, 200, 240, 280, 320].map((turn, i) =>
        place(
          form(strand([[0, -32], [10, -58], [-8, -88]], [26, 23, 3]), i % 2 ? '#ffb13c' : colour, 3),
          0,
          -34,
          turn,
        )
      ),
      form(oval(0, -34, 42), '#ffcf4a'),
      form(oval(0, -34, 25), '#a5281f'),
      bar(curve([0, -58], [0, -8]), 8, '#8e2433'),
    ),
  // Colour goes to the plate alone. The dark slit spans y -50 to -28 and the bolt's shaft runs at
  // -39, through its middle; being painted later, it seems to come out of the slit. The bow and
  // its string are centred on that height too. At the end all is shrunk to 0.84 and moved left by
  // 34, so the bolt's tip at 146 lands near x 89.
  towershield: (colour: string) =>
    place(
      join(
        form(soft([[-56, -98], [0, -112], [56, -98], [56, 64], [0, 76], [-56, 64]], 12), colour),
        stroke(soft([[-43, -86], [0, -98], [43, -86], [43, 53], [0, 63], [-43, 53]], 9), 5, '#8fb8e0'),
        form(box(-38, -50, 76, 22, 7), '#2f2833', 3.4),
        ...[[-40, 44], [40, 44], [-40, -80], [40, -80]].map(([x, y]) =>
          form(oval(x, y, 5), palette.gold, 2.4)
        ),
        form(soft([[0, -14], [22, 14], [0, 42], [-22, 14]], 4), '#4f7fc0', 3),
        bar('M-6 -39H116', 8, '#c08a50'),
        stroke('M78 -96L52 -39L78 18', 3, '#fff0d0'),
        bar(curve([74, -98], [94, -70], [98, -39], [94, -8], [74, 20]), 10, '#8a4b2d'),
        form(soft([[114, -54], [146, -39], [114, -24]], 3), palette.steel, 3),
      ),
      -34,
      8,
      0,
      0.84,
    ),
  // Painted from back to front: side spikes, pales, rails, studs. The pales are 26 wide and 30
  // apart, leaving gaps of 4. The rails are centred on about -35 and 33, and those two heights
  // appear again for the side spikes and for the studs, one on each of the ten crossings; moving a
  // rail means changing all three lists. The rails reach x 82 and so cover the spikes' roots at
  // 76.
  gate: (colour: string) =>
    place(
      join(
        ...[-1, 1].flatMap((side) =>
          [-35, 33].map((y) =>
            form(soft([[side * 76, y - 10], [side * 112, y], [side * 76, y + 10]], 2), palette.steel, 3)
          )
        ),
        ...[-60, -30, 0, 30, 60].map((x) =>
          form(soft([[x - 13, 54], [x - 13, -62], [x, -100], [x + 13, -62], [x + 13, 54]], 4), colour)
        ),
        ...[-44, 24].map((y) => form(box(-82, y, 164, 17, 6), '#4f6fa8')),
        ...[-60, -30, 0, 30, 60].flatMap((x) =>
          [-35, 33].map((y) =>
            form(
              soft([[x - 8, y - 7], [x + 8, y - 7], [x + 9, y + 7], [x, y + 19], [x - 9, y + 7]], 2),
              palette.steel,
              2.8,
            )
          )
        ),
      ),
      -36,
      8,
      0,
      0.92,
    ),
  // The plate runs from -54 to 50, so its middle is y -2, which the star and the red boss share.
  // The frame line is 11 inside the plate on every side, and the rivets sit at its corners.
  squareshield: (colour: string) =>
    join(
      form(box(-46, -54, 92, 104, 11), colour),
      stroke(box(-35, -43, 70, 82, 7), 5, '#3b3440'),
      form(soft(star(0, -2, 32, 15, 4), 3), '#443c48', 3),
      form(oval(0, -2, 9), '#e2433f', 2.6),
      ...[[-37, -45], [37, -45], [-37, 41], [37, 41]].map(([x, y]) =>
        form(oval(x, y, 4.5), palette.steel, 2.2)
      ),
    ),
  // The top edge drops from -58 to -42 twice, between x 19 and 36 on either side, which leaves
  // three teeth. The upright joints stand at other x values in each row, so the stones are
  // staggered. The door comes after the joints and hides those behind it; its knob is last.
  wallshield: (colour: string) =>
    join(
      form(
        soft([[-56, 54], [-56, -58], [-36, -58], [-36, -42], [-19, -42], [-19, -58], [19, -58], [19, -42], [
          36,
          -42,
        ], [36, -58], [56, -58], [56, 54]], 5),
        colour,
      ),
      stroke(
        'M-52 -24H52M-52 0H52M-52 26H52M-24 -24V0M16 -24V0M-4 0V26M34 0V26M-30 0V26M-18 26V50M22 26V50',
        3.4,
        shadeOf(colour),
      ),
      form(soft([[-15, 54], [-15, 18], [0, 6], [15, 18], [15, 54]], 6), '#8e2433', 3),
      patch(oval(7, 34, 2.6), palette.gold),
    ),
};

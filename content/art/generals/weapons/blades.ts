/** Spears, halberds, swords and knives. */
import { bar, blob, box, curve, form, join, lightOf, oval, palette, patch, place, shadeOf, soft, star, strand,
  stroke } from '../../board/index.ts';
import { collar, grip, leafBlade, pole, tassel } from './kit.ts';

/**
 * Each entry takes a colour and gives back one drawing, built round the origin with negative y
 * pointing up. The order inside join is the paint order: later parts lie over earlier ones, which
 * is why collars, tassels and grips that hide a joint come late. What the colour paints differs
 * from entry to entry, from the whole head of the spear to just the cap of the milkspear; the
 * other tones are fixed.
 */
export const blades = {
  // The two horns are one outline with x multiplied by side: at 1 it runs from 17 to 44, at -1
  // from -17 to -44, so an edit to one point changes both. Tassel and collar come last and cover
  // the place where blade, arms and pole meet.
  halberd: (colour: string) =>
    join(
      pole(-112, 52, '#7b2f3b'),
      leafBlade(-116, colour),
      ...[-1, 1].map((side) =>
        join(
          bar(curve([0, -104], [side * 18, -104]), 6, palette.gold),
          form(
            soft([
              [side * 17, -134],
              [side * 40, -122],
              [side * 44, -102],
              [side * 36, -82],
              [side * 17, -74],
              [side * 27, -104],
            ], 5),
            colour,
          ),
        )
      ),
      tassel(-98),
      collar(-112),
    ),
  // Pole, blade and collar share the height -118, so a change of length must move all three, and
  // the tassel at -116 with them. The tassel comes before the blade and thus hangs behind it.
  spear: (colour: string) =>
    join(pole(-118, 48, '#f1e6d4'), tassel(-116), leafBlade(-118, colour), collar(-118)),
  // The blade's outline and the green pole are repeated point for point in lampglaive; a change
  // here does not reach it.
  glaive: (colour: string) =>
    join(
      pole(-96, 52, '#3f7a55'),
      form(
        soft([[-8, -90], [-12, -122], [-34, -140], [-10, -150], [-6, -176], [-20, -206], [14, -196], [38,
          -166], [42, -132], [28, -106], [9, -90]], 8),
        colour,
      ),
      stroke(curve([8, -186], [25, -160], [28, -134], [18, -112]), 4, '#5fa98c'),
      patch(oval(4, -128, 5), '#e2433f'),
      collar(-90),
      tassel(-84),
    ),
  // A strand pairs each point with a width, so both lists need the same length, here six. The x
  // values swing 0, 11, -9, 11, -6, 2 to make the wave, and the last width of 3 draws the point.
  serpent: (colour: string) =>
    join(
      pole(-92, 52, '#5d3030'),
      form(
        strand(
          [[0, -88], [11, -104], [-9, -122], [11, -142], [-6, -160], [2, -184]],
          [18, 21, 21, 20, 17, 3],
        ),
        colour,
      ),
      tassel(-92, '#f2a23a'),
      collar(-92),
    ),
  // The gold arms go before the crescent, so that its inner edge covers their ends at x 36. The
  // straight point and the small blade on the left are separate shapes, painted after it in the
  // same colour. If the crescent moves outwards, the arms must grow with it or they will stop
  // short.
  crescent: (colour: string) =>
    join(
      pole(-122, 52, '#3b2a33'),
      bar(curve([0, -124], [36, -130]), 8, palette.gold),
      bar(curve([0, -84], [36, -78]), 8, palette.gold),
      form(
        soft(
          [[12, -166], [46, -152], [68, -104], [46, -56], [12, -42], [32, -74], [38, -104], [32, -134]],
          7,
        ),
        colour,
      ),
      stroke(curve([46, -138], [57, -104], [46, -70]), 4.5, '#ff6a5a'),
      form(soft([[0, -192], [17, -154], [8, -122], [-8, -122], [-17, -154]], 4), colour),
      stroke('M0 -176V-130', 3, shadeOf(colour)),
      form(soft([[-7, -124], [-28, -116], [-34, -100], [-24, -86], [-7, -90]], 5), colour),
      tassel(-78, '#e2433f'),
      collar(-122),
    ),
  // The outer prongs both start at (0, -98) and bend out to x -26 and 26. The middle one follows
  // them to cover their meeting point, and at -176 it stands 20 higher than they do. The collar
  // then hides all three roots.
  trident: (colour: string) =>
    join(
      pole(-100, 52, '#8a5a36'),
      ...[-1, 1].map((side) =>
        form(strand([[0, -98], [side * 26, -112], [side * 26, -156]], [12, 14, 3]), colour)
      ),
      form(strand([[0, -96], [0, -140], [0, -176]], [13, 15, 3]), colour),
      collar(-96),
      tassel(-88, '#2fa7a0'),
    ),
  // The winding stripe swings less as it climbs, from -10 and 8 to -4, because the cone narrows
  // from 34 wide at its foot to 8 at the top; a wider swing up there would leave the cone. The
  // gold guard comes last and hides the seam between cone and pole.
  lance: (colour: string) =>
    join(
      pole(-60, 56, '#f1e6d4'),
      form(soft([[-17, -58], [17, -58], [4, -208], [-4, -208]], 5), colour),
      stroke(curve([-10, -74], [8, -92], [-7, -112], [6, -132], [-4, -152]), 5, '#fff6e0'),
      form(soft([[-27, -62], [27, -62], [19, -44], [-19, -44]], 6), palette.gold),
    ),
  /** A map of the sky hangs from it; the way home is marked. */
  starspear: (colour: string) =>
    join(
      form(soft([[4, -122], [74, -112], [70, -22], [52, -32], [38, -16], [22, -30], [4, -20]], 6), '#2f4a8a'),
      stroke(curve([18, -100], [34, -82], [28, -60], [50, -48], [62, -66]), 2.6, '#bfe0ff'),
      ...([[18, -100, 7], [34, -82, 9], [28, -60, 6], [50, -48, 8], [62, -66, 6], [56, -94, 6]] as [
        number,
        number,
        number,
      ][]).map(([x, y, size]) => patch(soft(star(x, y, size, size * 0.42, 5), 1), '#ffe58a')),
      pole(-128, 52, '#f1e6d4'),
      bar(curve([0, -118], [76, -114]), 6, palette.gold),
      leafBlade(-128, colour),
      form(soft(star(0, -146, 15, 7, 5), 2), palette.gold, 2.6),
      collar(-126),
    ),
  // Pole and blade are those of glaive; the lantern is added on the right. Its centre is (58, -92)
  // with a half-height of 24, so it spans -116 to -68, and the two caps, at -120 and -72, close
  // its ends. Both caps start at x 46 and are 24 wide, which centres them on 58 too; move the
  // lantern and all four shapes and the hook must go along.
  lampglaive: (colour: string) =>
    join(
      pole(-96, 52, '#3f7a55'),
      form(
        soft([[-8, -90], [-12, -122], [-34, -140], [-10, -150], [-6, -176], [-20, -206], [14, -196], [38,
          -166], [42, -132], [28, -106], [9, -90]], 8),
        colour,
      ),
      collar(-90),
      stroke(curve([38, -140], [56, -136], [58, -118]), 4),
      form(oval(58, -92, 21, 24), '#ffb84a'),
      patch(oval(58, -92, 10, 18), '#fff0b0'),
      form(box(46, -120, 24, 8, 3), '#c9433f', 2.6),
      form(box(46, -72, 24, 7, 3), '#c9433f', 2.6),
    ),
  // The four pale puffs come first so that they stay behind the weapon. Each is 1.3 times as wide
  // as high: a size of 14 gives 18.2 by 14. The blade has the same number of points as that of
  // glaive but reaches further out, so the two outlines can't be swapped without moving the bright
  // line and the gold fitting.
  dragonglaive: (colour: string) =>
    join(
      ...([[46, -170, 14], [60, -146, 11], [52, -110, 13], [-34, -176, 10]] as [number, number, number][])
        .map(([x, y, size]) => patch(oval(x, y, size * 1.3, size), '#c9ffe9', 0.75)),
      pole(-96, 52, '#1f6a5a'),
      form(
        soft([[-10, -90], [-16, -122], [-44, -136], [-12, -152], [-10, -184], [-30, -222], [16, -208], [46,
          -172], [50, -132], [30, -104], [10, -90]], 8),
        colour,
      ),
      stroke(curve([8, -196], [32, -164], [36, -132], [22, -108]), 5, '#00ffa8'),
      form(blob([[-20, -92], [-24, -112], [0, -122], [24, -110], [22, -88], [0, -80]]), palette.gold),
      patch(oval(9, -104, 4), '#00ffa8'),
    ),
  // The colour goes to the cap alone; the bottle is white. The filling spans x -15 to 15 and y
  // -142 to -110, inside the bottle's -19 to 19 and -166 to -106, so a white rim stays visible.
  // Cap and teat come after the bottle to cover its top edge.
  milkspear: (colour: string) =>
    join(
      pole(-110, 48, '#f1e6d4'),
      form(box(-19, -166, 38, 60, 11), '#ffffff'),
      patch(box(-15, -142, 30, 32, 7), '#fff0c4'),
      form(box(-17, -176, 34, 13, 4), colour, 3),
      form(blob([[-9, -176], [-6, -190], [0, -200], [6, -190], [9, -176]]), '#f2a26a', 2.8),
      stroke('M-12 -146H-2M-12 -132H-2M-12 -118H-2', 2.4, '#7a8fb8'),
      collar(-104),
      tassel(-98, '#5f9fe0'),
    ),
  // The ice is uneven on purpose of its points: left and right don't mirror, so each side is
  // edited by itself. Both white cracks start at (0, -178). The twig follows the collar and so
  // crosses in front of it, and the berries come last, set near the twig's bends and its end.
  icespear: (colour: string) =>
    join(
      pole(-100, 50, '#dff1fa'),
      form(
        soft([[0, -196], [15, -160], [26, -168], [15, -118], [-15, -118], [-26, -150], [-13, -152]], 3),
        colour,
      ),
      stroke('M0 -178L4 -126M0 -178L-6 -140', 3, '#ffffff'),
      collar(-110),
      stroke(curve([2, -96], [26, -108], [38, -132]), 5, '#7b4a3a'),
      ...[[24, -108], [38, -134], [30, -122]].map(([x, y]) => form(oval(x, y, 7), '#e2334a', 2.4)),
    ),
  // The disc has its centre at -152 and a radius of 40, so it spans -192 to -112. That fixes the
  // other heights: the small blade stands at -190 on the upper rim and the collar at -110 under
  // the lower one. The colour paints the disc, and its shade at half strength makes the spots; the
  // blade keeps its own pale tone.
  moonspear: (colour: string) =>
    join(
      pole(-110, 50, '#d9e2f2'),
      form(oval(0, -152, 40), colour),
      patch(oval(-13, -160, 9, 7), shadeOf(colour), 0.5),
      patch(oval(14, -142, 7), shadeOf(colour), 0.5),
      patch(oval(6, -168, 5), shadeOf(colour), 0.5),
      leafBlade(-190, '#e9f3ff'),
      collar(-110),
    ),
  // The head's foot at -106 lies just above the pole's end at -104, and the tassel at that same
  // height covers the join.
  toyspear: (colour: string) =>
    join(
      pole(-104, 44, '#e0b070'),
      form(soft([[0, -158], [18, -126], [12, -106], [-12, -106], [-18, -126]], 6), colour),
      stroke('M0 -146V-112', 3, shadeOf(colour)),
      tassel(-104, '#5f9fe0'),
    ),
  // The foot of the pole is at 34, nearer to the hand than on any other pole in this table. The
  // axe blade sits on the right only, from x 6 to 54, and the light line runs inside its outer
  // edge.
  shorthalberd: (colour: string) =>
    join(
      pole(-104, 34, '#4b3a44'),
      leafBlade(-104, colour),
      form(soft([[6, -130], [38, -144], [54, -108], [38, -70], [6, -84]], 7), colour),
      stroke(curve([38, -132], [46, -108], [36, -82]), 4, lightOf(colour)),
      tassel(-78),
      collar(-76),
    ),
  // The blade keeps its width of 18 up to -88 and then tapers to the point at -106. The grip comes
  // last because it has to cover the blade's open foot at -16.
  sword: (colour: string) =>
    join(
      form(soft([[-9, -16], [-9, -88], [0, -106], [9, -88], [9, -16]], 4), colour),
      stroke('M0 -88L0 -22', 2.6, shadeOf(colour)),
      grip(),
    ),
  // Three nested shapes, from the widest to the narrowest: the flame in the given colour, a yellow
  // core, and a pale blade 14 wide. In another order the outer flame would hide the rest.
  flamesword: (colour: string) =>
    join(
      form(
        blob([[-18, -18], [-30, -52], [-20, -70], [-28, -98], [-10, -112], [-8, -146], [8, -166], [10, -136],
          [26, -118], [18, -96], [32, -70], [20, -48], [19, -18]]),
        colour,
      ),
      patch(blob([[-11, -20], [-17, -54], [-8, -92], [2, -128], [12, -92], [18, -56], [11, -20]]), '#ffb83c'),
      form(soft([[-7, -16], [-7, -88], [0, -108], [7, -88], [7, -16]], 4), '#fff0c0', 2.6),
      grip(),
    ),
  // The outline climbs to about -118 and then turns right and down to (78, -70), with the inner
  // edge coming back underneath. The barb near the hand is a shape of its own, and the grip
  // follows both so that it covers their lower ends.
  hookblade: (colour: string) =>
    join(
      form(
        soft([[-8, -18], [-10, -62], [6, -100], [42, -118], [70, -102], [78, -70], [58, -90], [36, -88], [18,
          -64], [10, -18]], 6),
        colour,
      ),
      stroke(curve([10, -86], [38, -104], [62, -96]), 4, lightOf(colour)),
      form(soft([[8, -34], [32, -46], [20, -20]], 2), colour, 3),
      grip('#394a7a'),
    ),
  /** Every notch is a chicken. He has lost count. */
  notched: (colour: string) =>
    join(
      form(
        soft([[-12, -16], [-20, -72], [-14, -144], [8, -180], [46, -186], [40, -158], [47, -150], [35, -142],
          [41, -122], [28, -114], [33, -94], [20, -86], [24, -66], [14, -56], [12, -16]], 4),
        colour,
      ),
      stroke(curve([2, -158], [-8, -110], [-4, -36]), 4, lightOf(colour)),
      form(oval(2, -140, 6), '#e2433f', 2.4),
      grip('#7b3a2c'),
    ),
  /** Wider than his plans. */
  cleaver: (colour: string) =>
    join(
      form(
        soft(
          [[-14, -16], [-22, -44], [-32, -168], [66, -184], [80, -154], [74, -46], [20, -40], [14, -16]],
          9,
        ),
        colour,
      ),
      stroke(curve([68, -164], [70, -110], [64, -54]), 7, lightOf(colour)),
      form(oval(-6, -146, 10), '#3b2a33', 2.6),
      patch(
        soft([[14, -118], [38, -122], [32, -104], [44, -84], [24, -92], [10, -78], [16, -98]], 4),
        '#a32a4a',
      ),
      grip('#5d2a4a'),
    ),
  // One ice shard is drawn upright round its own origin and then set four times as x, y and turn.
  // The left shards turn by -64 and -48, the right ones by 58 and 74, so that they point away from
  // the blade. This sword does not use the shared grip: guard, handle and pommel are drawn here,
  // the guard over the blade's foot.
  frostsword: (colour: string) =>
    join(
      form(
        soft([[-20, -18], [-28, -60], [-22, -132], [0, -172], [22, -132], [28, -60], [20, -18]], 6),
        colour,
      ),
      patch(soft([[-8, -24], [-10, -128], [0, -148], [10, -128], [8, -24]], 4), '#ffffff', 0.75),
      ...([[-28, -70, -64], [28, -88, 58], [-24, -112, -48], [25, -50, 74]] as [number, number, number][])
        .map(([x, y, turn]) => place(form(soft([[-8, 5], [0, -24], [8, 5]], 2), '#e6fbff', 2.8), x, y, turn)),
      form(soft([[-34, -24], [0, -16], [34, -24], [28, -8], [-28, -8]], 5), palette.gold),
      bar('M0 14L0 -8', 10, '#7b2a33'),
      form(oval(0, 20, 8), '#6fd0e8', 3),
    ),
  // For i = -1, 0 and 1 the claws start at x -10, 0 and 10, but the added 16 puts their tips at
  // -2, 16 and 34, so all three lean right. Math.abs(i) keeps the outer tips 16 lower, at -140
  // against -156. The white guard follows them to hide the three roots.
  clawsword: (colour: string) =>
    join(
      ...[-1, 0, 1].map((i) =>
        form(
          strand([[i * 10, -16], [i * 25, -82], [i * 18 + 16, -156 + Math.abs(i) * 16]], [16, 21, 3]),
          colour,
        )
      ),
      form(soft([[-38, -24], [0, -14], [38, -24], [30, -4], [-30, -4]], 6), '#ffffff'),
      bar('M0 16L0 -6', 10, '#2f5fa8'),
    ),
  // The plum spans -138 to -102 and is painted over the blade's point at -122, so the sword seems
  // stuck into it. The ridge line stops at -100, just under the fruit. The leaf is drawn upright
  // at the origin, then turned by 40 and moved to the top of the plum.
  plumsword: (colour: string) =>
    join(
      form(soft([[-9, -16], [-9, -104], [0, -122], [9, -104], [9, -16]], 4), colour),
      stroke('M0 -100L0 -22', 2.6, shadeOf(colour)),
      form(oval(0, -120, 18), '#8a4fb0'),
      stroke(curve([2, -134], [-2, -120], [2, -106]), 2.6, '#5a2f7a'),
      place(form(soft([[0, 4], [-7, -8], [0, -20], [7, -8]], 4), '#6fb04a', 2.6), 6, -136, 40),
      grip(),
    ),
  /** Looks like a poem. Is a sword. */
  scrollsword: (colour: string) =>
    join(
      form(soft([[-8, -54], [-8, -126], [0, -144], [8, -126], [8, -54]], 4), '#e3edf2'),
      stroke('M0 -126V-60', 2.6, '#8f9cab'),
      form(box(-17, -62, 34, 92, 9), colour),
      stroke('M-14 -46H14M-14 14H14', 6, '#2fa7a0'),
      form(soft([[-8, -32], [8, -32], [8, 2], [-8, 2]], 2), '#fff6e0', 2.4),
      stroke('M0 -26V-4', 3, '#4b3a44'),
    ),
  // Each knife is joined first and turned afterwards, so its red dot turns with it. All three turn
  // about the origin, which keeps their feet together while the points spread; the last one lies
  // on top.
  knives: (colour: string) => join(...[-32, 0, 32].map((angle) =>
    place(
      join(
        form(soft([[-7, -8], [-9, -44], [0, -66], [9, -44], [7, -8]], 4), colour, 3),
        patch(oval(0, -24, 3.5), '#e2433f'),
      ),
      0,
      0,
      angle,
    )
  )),
};

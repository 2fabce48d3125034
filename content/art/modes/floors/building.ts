/** The tower from outside: a storey's frame, the roof, and the ground floor with its gate. */
import { centred, type Drawing } from '../../../recipes.ts';
import { type Art, at, bar, blob, box, curve, drawn, finer, form, ink, join, oval, palette, patch, place,
  shadeOf, soft, stroke, text } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';
import { many } from '../../places/brush.ts';
import { bothSides } from '../../places/props/thing.ts';
import { prop } from '../scenery.ts';

/**
 * Storey, roof and ground share these colours, so the stacked pieces look like one building.
 */
const [tiles, lacquer, stone] = ['#4f8a86', '#c9452f', '#d8c8ae'];

/**
 * Gives the text of one finished layer. The callers join such layers with a plus, and a later one
 * covers an earlier one.
 */
const solid = (art: Art) => drawn(finer(art, 0.7));

/** A tiled roof from its `top`, where it is `narrow`, down to eaves whose corners turn up at `wide`. */
function eaves(top: number, bottom: number, narrow: number, wide: number): Art {
  // The corners turn up from this height, not from `bottom`. For a storey, whose eaves end at -80,
  // it is -104, and the corner tips lie at -110.
  const low = bottom - 24;
  // The slope bends at three tenths of the way out: from 292 to 356 that is about 311.
  const bend = narrow + (wide - narrow) * 0.3;
  // The path runs along the top, down the right side, back along the bottom and up the left side.
  // The left half repeats the right one with the signs of x turned, so a change to one side needs
  // the same change on the other.
  const outline = `M${at(-narrow, top)}L${at(narrow, top)}Q${at(bend, low + 6)} ${at(wide, low - 6)}`
    + `Q${at(wide - 6, bottom)} ${at(wide - 56, bottom)}L${at(56 - wide, bottom)}`
    + `Q${at(6 - wide, bottom)} ${at(-wide, low - 6)}Q${at(-bend, low + 6)} ${at(-narrow, top)}Z`;
  // About one rib for each 14 of half the width: 25 for a storey's 356, 17 for the upper roof's
  // 232. `across` divides by one less than this, so it must stay above 1.
  const count = Math.round(wide / 14);
  // Spreads the indexes evenly from -1 to 1. With 25 ribs, number 0 gives -1, number 12 gives 0
  // and number 24 gives 1.
  const across = (i: number) => 2 * i / (count - 1) - 1;
  // Each rib fans out from the narrow top to the wide bottom, staying 8 and 44 inside the two half
  // widths. The tile ends below use the same `across(i) * (wide - 44)`, so every rib runs into its
  // own tile end.
  const ribs = many(count, (i) => {
    const [from, to] = [across(i) * (narrow - 8), across(i) * (wide - 44)];
    return `M${at(from, top + 4)}Q${at(from + (to - from) * 0.25, low)} ${at(to, bottom - 6)}`;
  });
  // The tile ends come after the ribs and hide their lower ends. The empty `rim` replaces the one
  // that `form` gave them.
  return join(
    form(outline, tiles),
    stroke(ribs.join(''), 4, shadeOf(tiles)),
    ...many(count, (i) => ({
      ...form(oval(across(i) * (wide - 44), bottom - 4, 8), '#7fb8a8', 2.6),
      rim: '',
    })),
    bothSides((side) => form(oval(side * wide, low - 9, 8), palette.gold)),
  );
}

/**
 * `x` is the distance of each pillar's middle from the centre. The golden foot is the last 18 of
 * `height`, not an addition to it.
 */
const pillars = (x: number, top: number, height: number) =>
  bothSides((side) =>
    join(
      form(box(side * x - 15, top, 30, height, 3), lacquer),
      form(box(side * x - 19, top + height - 18, 38, 18, 4), palette.gold),
    )
  );

/**
 * At this scale the cord begins about 45 above `y`. Callers draw the eaves afterwards, so that its
 * upper end disappears behind them.
 */
const lanterns = (x: number, y: number) =>
  bothSides((side) => place(join(stroke('M0 -80V-40', 6), icons.lantern()), side * x, y, 0, 0.56));

/**
 * The eaves begin at -131 and the floor beam ends at 131, which is exactly the 262 of the piece's
 * height. Change either edge and stacked storeys gap or overlap.
 */
function storey(): string {
  const frame = join(
    form(box(-300, 107, 600, 24, 3), palette.wood),
    ...many(11, (i) => patch(oval(-250 + 50 * i, 119, 3.4), palette.gold)),
    pillars(280, -100, 209),
  );
  return solid(frame) + drawn(lanterns(330, -44)) + solid(eaves(-131, -80, 292, 356));
}

/** The golden hen on the top, who is nobody's demon. */
const hen = join(
  ...[-50, -24, 2].map((turn) => place(form(oval(0, -30, 11, 26), palette.amber), -22, -34, turn - 22)),
  ...[[10, -90], [22, -95], [33, -89]].map(([x, y]) => form(oval(x, y, 8, 10), palette.red)),
  form(
    blob([[-38, -34], [-8, -48], [2, -80], [30, -86], [42, -60], [40, -22], [4, 0], [-28, -8]]),
    palette.gold,
  ),
  form(soft([[38, -72], [58, -63], [39, -56]], 3), '#f4862f'),
  stroke(curve([-18, -32], [-4, -18], [14, -30]), 4, '#c98a2a'),
  patch(oval(27, -68, 4, 5), ink),
  patch(oval(20, -56, 6, 4), '#f79a7a'),
);

/** It stands on 0, 0. */
function roof(): string {
  // The loft reaches from -215 to -115. The lower eaves start at -136 and the upper ones end at
  // -202, so both of its edges are covered.
  const loft = join(
    form(box(-150, -215, 300, 100, 4), '#f8e2b4'),
    pillars(140, -215, 100),
    ...[-70, 0, 70].map((x) =>
      join(form(oval(x, -166, 22), '#ffd24a'), form(box(x - 7, -173, 14, 14, 2), palette.wine, 3))
    ),
  );
  // Drawn from the bottom up: each eaves hides the edge of what lies below it, and the hen comes
  // last, standing just above the ridge bar.
  return solid(loft) + drawn(lanterns(196, -166)) + solid(eaves(-136, -2, 176, 340))
    + solid(join(eaves(-292, -202, 44, 232), bar('M-52 -294H52', 16, palette.gold)))
    + solid(place(hen, -4, -298, 0, 0.95));
}

/**
 * Four courses of stone, each 46 high, from -70 to 114. Odd courses shift their upright joints by
 * 46, so that these do not line up from one course to the next.
 */
function ground(): string {
  const joints = many(4, (row) => {
    const y = -70 + 46 * row;
    return `M-304 ${y}H304` + many(6, (i) => `M${-270 + 100 * i + row % 2 * 46} ${y}v46`).join('');
  });
  // `side` is -1 or 1. The left leaf starts at -62 and the right one at 0, so they meet in the
  // middle. The six studs form two columns and three rows, mirrored by `side`.
  const leaf = (side: number) =>
    join(
      form(box(side < 0 ? -62 : 0, -14, 62, 130, 4), lacquer),
      ...many(6, (i) => patch(oval(side * (24 + i % 2 * 22), 6 + 22 * Math.floor(i / 2), 4), palette.gold)),
      stroke(oval(side * 18, 74, 8), 5, palette.gold),
    );
  // The dark frame comes after the joints and hides them behind the gate.
  const walls = join(
    form(box(-308, -100, 616, 216, 4), stone),
    stroke(joints.join(''), 2.6, shadeOf(stone)),
    form(box(-76, -28, 152, 144, 10), palette.woodDark),
    bothSides(leaf),
  );
  // The sign hangs over the lower edge of the eaves, so it has to follow them, and its words have
  // to follow the sign.
  return solid(walls) + solid(eaves(-115, -66, 292, 356))
    + solid(
      join(form(box(-92, -84, 184, 58, 10), palette.gold), form(box(-84, -77, 168, 44, 6), '#33456e', 3)),
    )
    + text('招财进宝', 0, -55, 32, { fill: palette.gold })
    + prop('lion', -134, 104, 0.62) + prop('lion', 134, 104, 0.62)
    + prop('crates', -250, 106, 0.6) + prop('cat', 244, 100, 0.6);
}

/** Across the top of the view: the title and the purses hang on it, and the tower passes behind it. */
const beam = () =>
  form(box(-20, -20, 780, 116, 0), palette.woodDark).paint + stroke('M-20 87H760', 3, palette.gold).paint;

/** The tower fills the view with pages to decode at one tap: large pieces are as fine as a backdrop, not as an icon. */
export const density = 1.3;

/**
 * The sizes repeat the extents used in the drawings. Storey and ground are measured from their
 * middle, but the roof from its foot, hence the `top` of -410, which leaves room for the hen.
 */
export const buildingPieces = (): Record<string, Drawing> => ({
  beam: { svg: beam(), width: 740, height: 100, density },
  storey: { ...centred(storey(), 740, 262), bleed: 4, density },
  roof: { svg: roof(), left: -370, top: -410, width: 740, height: 410, bleed: 8, density },
  ground: { ...centred(ground(), 740, 230), bleed: 4, density },
});

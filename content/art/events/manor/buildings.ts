/** The manor's six places. Each stands on 0, 0 and fits into 380 by 290. */
import { type Art, bar, blob, box, form, join, oval, palette, patch, place, soft, stroke,
  text } from '../../board/index.ts';
import { painted } from '../../effects/effect.ts';
import { fence, prop, several, solid } from '../../lord/ranch/pasture.ts';

const { gold, red, wine, bone, coal, wood } = palette;

/**
 * The ground under a building, painted first so that walls and props stand on it.
 */
const plot = (colour: string) =>
  patch(blob([[-164, 0], [-110, -44], [90, -48], [164, -4], [110, 40], [-100, 42]]), colour);

/** Its eaves lie at `y`, and turn up at both ends. */
function roof(half: number, y: number, rise: number, colour: string): Art {
  // Widths are shares of `half`, so a roof keeps its shape at any size. With half 126, y -100 and
  // rise 74, the ridge runs from -63 to 63 at -174, the tips lie at -116 and the lower edge at
  // -96; those 20 units between tip and edge are the upturn. The rise has to be more than 20, or
  // the ridge would sink to the shoulders.
  const outline = soft([[-half, y - 16], [-half * 0.72, y - 20], [-half * 0.5, y - rise], [half * 0.5,
    y - rise], [half * 0.72, y - 20], [half, y - 16], [half * 0.86, y + 4], [-half * 0.86, y + 4]], 6);
  // The seams spread from 0.14 of `half` apart at the top to 0.23 at the eaves, and the outermost
  // ends at 0.69, inside the lower edge at 0.86. Their see-through black darkens whatever colour
  // the roof has. The ridge beam goes on last and hides their upper ends' surroundings.
  return join(
    form(outline, colour),
    several(
      7,
      (i) =>
        stroke(
          `M${(i - 3) * half * 0.14} ${y - rise + 10}L${(i - 3) * half * 0.23} ${y - 2}`,
          2,
          '#00000038',
        ),
    ),
    form(box(-half * 0.56, y - rise - 8, half * 1.12, 13, 6), colour),
  );
}

/**
 * The wall's top at -104 is meant to go under a roof, so callers draw the roof after the hall and
 * give it a larger `half`: 126 over 82 in the stud farm, an overhang of 44 on both sides. The
 * pillars are centred on the wall's edges and reach 4 lower than the wall.
 */
const hall = (half: number, wall: string, pillars: string) =>
  join(
    form(box(-half, -104, 2 * half, 96, 4), wall),
    form(box(-half * 0.4, -78, half * 0.8, 70, 6), '#4a2a26'),
    ...[-half, half].map((x) => form(box(x - 8, -104, 16, 100, 4), pillars)),
  );

/**
 * x is the pole. The cloth hangs to its left, from x - 56 to x - 4, and the sign is centred on it
 * at x - 30, so a flag near the right edge stays within the width.
 */
const flag = (x: number, sign: string, colour: string) =>
  solid(join(
    bar(`M${x} 0V-206`, 7, wood),
    form(soft([[x - 56, -196], [x - 4, -196], [x - 4, -116], [x - 30, -128], [x - 56, -116]], 3), colour),
    painted(text(sign, x - 30, -162, 36, { fill: palette.white })),
  ));

const stone = '#b7a79a';

/**
 * Each entry is a function, so a drawing is made only when it is called for. The key type is any
 * string, so a misspelt name here still compiles.
 */
export const buildings: Record<string, () => Art> = {
  studfarm: () =>
    join(
      plot('#dcc07c'),
      place(solid(join(hall(82, '#c99a5c', wood), roof(126, -100, 74, '#eebf58'))), -26, -22),
      flag(152, '马', red),
      prop('horse', 40, 14, 1.35),
      prop('hay', -118, 6),
      place(solid(fence(8, 56)), -148, 42, 0, 0.75),
    ),

  // The dark opening comes before the posts, which overlap its sides by 2, and the tilted lintel
  // then covers the posts' tops. The pine is drawn between hill and gate, so it stands on the
  // slope behind the stones.
  yiji: () =>
    join(
      plot('#c9a06c'),
      solid(
        form(
          blob([[-150, -14], [-128, -110], [-50, -196], [40, -210], [122, -120], [150, -14], [0, -4]]),
          '#b98a62',
        ),
      ),
      prop('pine', 78, -150, 0.6),
      solid(join(
        form(box(-50, -118, 100, 112, 4), '#33204a'),
        patch(oval(0, -34, 34, 26), '#b58cff', 0.55),
        ...[-76, 48].map((x) => form(box(x, -124, 28, 122, 4), stone)),
        place(form(box(-94, -16, 188, 32, 6), stone), 0, -134, -4),
        form(oval(0, -136, 13), gold),
        stroke('M-68 -90l10 12l-8 14M58 -60l10 8l-6 16', 2.4),
      )),
      prop('crystals', -124, 16, 1.1),
      prop('mineCart', 108, 30, 1.15),
      prop('treasure', -44, 34, 0.9),
    ),

  // The chimney is drawn before hall and roof and stands out 26 above the ridge beam, below the
  // two puffs of smoke. The fire is painted after the hall to show in its doorway, which spans
  // about 38 to either side.
  tiejiang: () =>
    join(
      plot('#b9a58c'),
      ...[[84, -214, 17], [104, -232, 11]].map(([x, y, size]) =>
        patch(oval(x, y, size * 1.3, size), '#f2ece4', 0.85)
      ),
      solid(join(
        form(box(52, -196, 40, 100, 4), '#a8553a'),
        hall(96, stone, coal),
        patch(oval(0, -30, 28, 20), '#ff8a3c'),
        patch(oval(0, -24, 15, 11), gold),
        roof(136, -100, 62, palette.iron),
      )),
      place(
        solid(join(
          form(box(-22, -22, 44, 26, 5), wood),
          form(
            soft([[-46, -52], [32, -52], [30, -38], [12, -34], [18, -20], [-18, -20], [-12, -36]], 4),
            palette.steel,
          ),
        )),
        -92,
        30,
      ),
      prop('rack', 112, 28, 1.05),
    ),

  // The pond takes the place of the plot. The pavilion's posts go on below its floor, so it seems
  // to stand in the water, and its roof covers their tops.
  yutang: () =>
    join(
      solid(
        form(
          blob([[-158, -20], [-100, -84], [60, -92], [156, -40], [130, 28], [-20, 42], [-126, 26]]),
          '#6cc3dc',
        ),
      ),
      stroke('M-70 -20q14 8 28 0M-10 16q14 8 28 0M-110 -40q12 7 24 0', 3, '#e6fbff'),
      prop('willow', -90, -60, 0.95),
      place(
        solid(join(
          ...[-46, 46].map((x) => form(box(x - 6, -96, 12, 118, 4), red)),
          form(box(-66, -8, 132, 16, 4), '#c99a5c'),
          roof(84, -92, 58, '#3f9f8c'),
        )),
        74,
        -62,
      ),
      prop('lotus', -84, 18),
      prop('duck', 0, -8),
      prop('boat', 82, 30, 0.9),
      prop('reeds', -140, 30),
    ),

  // The signboard goes between hall and roof: its top at -100 meets the roof's lower edge, which
  // is -104 + 4.
  biaoju: () =>
    join(
      plot('#d6b98c'),
      place(
        solid(
          join(
            hall(92, bone, wine),
            form(box(-34, -100, 68, 18, 3), gold),
            roof(132, -104, 70, palette.blue),
          ),
        ),
        -22,
        -8,
      ),
      flag(156, '镖', palette.amber),
      prop('crates', 104, 32, 1.15),
      prop('lion', -112, 30, 0.95),
    ),

  // The upper storey is drawn first, so the lower roof hides its foot. The round sign follows that
  // roof, as its lower edge at -146 would otherwise vanish behind the ridge beam, which begins at
  // -152. The upper roof ends at -178, just clear of the sign's top at -174.
  daochang: () =>
    join(
      plot('#cfc6b0'),
      solid(join(
        form(box(-116, -14, 232, 26, 5), stone),
        form(box(-52, -186, 104, 60, 4), palette.white),
        hall(84, palette.white, red),
        roof(130, -100, 44, palette.plum),
        form(oval(0, -160, 14), palette.white),
        patch('M0 -174a14 14 0 0 1 0 28a7 7 0 0 1 0 -14a7 7 0 0 0 0 -14Z', coal),
        roof(88, -182, 40, palette.plum),
      )),
      prop('incense', 0, 38, 0.85),
      prop('bamboo', -140, 20, 0.9),
      prop('crane', 132, 30),
    ),
};

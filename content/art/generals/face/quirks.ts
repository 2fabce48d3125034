/** Marks on a face. */
import { blob, curve, form, join, oval, palette, patch, place, soft, star, strand,
  stroke } from '../../board/index.ts';
import { bothSides } from '../kit.ts';
import { dark, white } from './features.ts';

/**
 * Marks take neither colour nor gaze: they are drawn for a face looking straight ahead, and
 * nothing here passes them through `facing`. Those that belong on both cheeks go through
 * `bothSides`; the rest keep to the side their x gives.
 */
export const quirks = {
  bubble: () => join(form(oval(14, -113, 12, 13), '#bfe8f4', 2.5), patch(oval(18, -118, 3, 4), white)),
  scar: () =>
    join(
      stroke(curve([-46, -150], [-30, -124]), 4.5, '#b5443f'),
      stroke(curve([-46, -136], [-34, -143]), 3.4, '#b5443f'),
      stroke(curve([-42, -127], [-29, -133]), 3.4, '#b5443f'),
    ),
  // The strap comes first so that the cloth covers its middle. The key does not hide the imported
  // `patch`, which the other entries go on calling.
  patch: () =>
    join(
      stroke(curve([-60, -168], [0, -158], [58, -122]), 6, '#3b2430'),
      form(soft([[-40, -158], [-8, -154], [-10, -130], [-26, -122], [-42, -134]], 8), '#4a3040', 3.5),
      stroke(curve([-32, -144], [-18, -134]), 3, palette.gold),
    ),
  // Two cheeks and a smaller spot on the nose, all in the same red.
  tipsy: () =>
    join(
      bothSides((side) => patch(oval(side * 34, -120, 17, 9), '#ee5f5f', 0.6)),
      patch(oval(0, -124, 9, 6), '#ee5f5f', 0.6),
    ),
  tear: () => form('M-38 -129C-46 -116 -44 -108 -37 -108C-30 -108 -30 -118 -38 -129Z', '#a8e2f5', 2.2),
  freckles: () =>
    bothSides((side) =>
      join(
        ...[[30, -122], [38, -126], [37, -117]].map(([x, y]) => patch(oval(side * x, y, 2.2), '#b5623e')),
      )
    ),
  straw: () =>
    join(
      stroke(curve([10, -109], [28, -104], [42, -112]), 3.5, '#6b8f3a'),
      form(blob([[40, -112], [50, -122], [54, -110], [46, -106]]), '#8cc152', 2.5),
    ),
  mark: () => patch(blob([[0, -184], [5, -176], [0, -167], [-5, -176]]), '#e2433f'),
  // The petals are turned around the origin, a third of a circle apart, and then moved up to the
  // forehead. Drawn at -175 from the start, they would be flung around the origin instead.
  flower: () =>
    join(...[0, 120, 240].map((turn) => place(patch(oval(0, -5, 3.2, 5), '#e2433f'), 0, -175, turn))),
  paint: () => bothSides((side) =>
    join(
      stroke(curve([side * 36, -124], [side * 52, -128]), 4.5, '#e2433f'),
      stroke(curve([side * 36, -115], [side * 49, -117]), 4.5, '#e2433f'),
    )
  ),
  // Each stripe ends 5 higher than it starts, and since x is multiplied by `side` both cheeks rise
  // outwards.
  stripes: () =>
    bothSides((side) =>
      join(...[-126, -117].map((y) => stroke(curve([side * 38, y], [side * 54, y - 5]), 4.5, '#4b3a44')))
    ),
  wrinkles: () => bothSides((side) =>
    join(
      stroke(curve([side * 38, -127], [side * 47, -124]), 2.8, '#b5735a'),
      stroke(curve([side * 20, -121], [side * 26, -110]), 2.8, '#b5735a'),
    )
  ),
  sweat: () => form('M44 -176C36 -163 38 -156 45 -156C52 -156 52 -164 44 -176Z', '#a8e2f5', 2.2),
  beautyspot: () => patch(oval(30, -114, 2.8), dark),
  inkblot: () =>
    join(
      patch(blob([[-44, -122], [-34, -126], [-30, -118], [-38, -111], [-45, -115]]), '#3b3440'),
      patch(oval(-28, -109, 2.6), '#3b3440'),
    ),
  // At -78 and -58 the sparks are centred below the chin, not on the face.
  gleam: () =>
    join(
      patch(soft(star(26, -78, 17, 4, 4), 1), '#fff8dc'),
      patch(soft(star(-26, -58, 10, 2.5, 4), 1), '#fff8dc'),
    ),
  // The gold line repeats the first five points of the cloth, its upper edge. Change both
  // together, or the hem comes away.
  veil: () =>
    join(
      patch(
        blob([[-56, -124], [-20, -128], [0, -124], [20, -128], [56, -124], [40, -82], [0, -66], [-40, -82]]),
        '#e6ecff',
        0.62,
      ),
      stroke(curve([-56, -124], [-20, -128], [0, -124], [20, -128], [56, -124]), 3, '#ffe27a'),
    ),
  cold: () => bothSides((side) => patch(oval(side * 38, -120, 12, 8), '#7fb8e0', 0.6)),
};

export type Quirk = keyof typeof quirks;

/** Brows so long that they hang over the cheeks. */
export const longBrows = (colour: string) =>
  bothSides((side) =>
    form(
      strand(
        [[side * 10, -166], [side * 34, -172], [side * 56, -150], [side * 62, -112], [side * 56, -92]],
        [8, 13, 13, 10, 3],
      ),
      colour,
      2.8,
    )
  );

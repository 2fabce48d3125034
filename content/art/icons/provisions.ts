/** Food, drink, medicine, eggs and bait. */
import { bar, blob, box, curve, form, ink, join, mirrored, oval, palette, patch, soft, strand,
  stroke } from '../board/index.ts';
import { weapons } from '../generals/weapons/index.ts';
import { bothSides, face, gleam, type Icon, leaning, sparkle } from './pieces.ts';

/**
 * One width goes with each point of the path, as in the other strands here, so a path handed in
 * needs four points. The ends are thin (5 and 3) and the middle is wide.
 */
const leaf = (path: [number, number][], colour = '#7fb850') => form(strand(path, [5, 24, 22, 3]), colour, 3);
/**
 * Half an outline from the top at y -44 to the bottom at y 43; mirroring supplies the left side.
 * The widest point lies below the middle. egg and demonEgg share it, so a change here moves the
 * ground under both sets of speckles.
 */
const shell = blob(mirrored([[0, -44], [22, -28], [35, 8], [24, 36], [0, 43]]));
/**
 * Gives a list of patches, so callers spread it into join. The places are fixed to suit the shell,
 * which has to come earlier in the same join or it would cover them.
 */
const speckles = (colour: string) =>
  ([[-16, -10, 6], [17, 15, 7], [-8, 28, 4.4], [10, -24, 5]] as const).map(([x, y, size]) =>
    patch(oval(x, y, size), colour)
  );
/**
 * Relative curves climb 11 and then 10, so a wisp begun at (-4, -27) ends at (-4, -48), bending
 * first left and then right.
 */
const steam = (x: number, y: number) => stroke(`M${x} ${y}q-6 -6 0 -11q5 -5 0 -10`, 4, '#fff6e2');
/** Every bait hangs on the same hook. */
const hook = join(
  stroke('M0 -48V-22', 9),
  stroke('M0 -48V-22', 4, '#eaf1f8'),
  stroke('M20 14Q22 42 2 42Q-16 42 -16 26', 12),
  stroke('M20 14Q22 42 2 42Q-16 42 -16 26', 5.6, '#b9c4cf'),
  form(soft([[-24, 30], [-15, 14], [-8, 31]], 2), '#b9c4cf', 3),
);

/**
 * Each entry is a function, so its picture is put together when it is called. `satisfies` checks
 * the entries against Icon yet keeps the exact names as keys.
 */
export const provisions = {
  drumstick: () => leaning(weapons.drumstick('#d9813a'), 36, 0.96, -18, 26),
  drumstickLeaf: () =>
    join(
      form(blob([[-46, 20], [-20, 6], [14, 8], [46, 22], [20, 40], [-18, 40]]), '#6fb04a'),
      stroke('M-38 22Q0 16 38 24', 3, '#4a7f35'),
      leaning(weapons.drumstick('#e08a3a'), 58, 0.92, -28, 18),
      steam(-4, -27),
      steam(14, -30),
    ),
  // The three folds start at one point, (0, -30), and end by y -6, which leaves the lower half
  // free for the face.
  bun: () =>
    join(
      form(blob([[-42, 16], [-34, -12], [0, -34], [34, -12], [42, 16], [24, 32], [-24, 32]]), '#fff4e2'),
      stroke('M0 -30Q-4 -16 -16 -8M0 -30Q2 -14 0 -6M0 -30Q8 -16 18 -8', 3.2, '#d9b48a'),
      face(0, 11, 1.15),
      gleam('M26 -8Q31 -2 33 4', 5, '#ffffff'),
    ),
  // The outline starts at y -24 between shoulders at y -32, which makes the dip at the top. The
  // crease and both leaves begin in that dip, and they follow the fruit so as to lie on it.
  peach: () =>
    join(
      form(
        blob([[0, -24], [22, -32], [41, -8], [30, 24], [0, 44], [-30, 24], [-41, -8], [-22, -32]]),
        '#ff9f9a',
      ),
      stroke(curve([0, -24], [-8, 2], [2, 24]), 3.2, '#d85f72'),
      leaf([[0, -26], [14, -42], [28, -44], [42, -36]]),
      leaf([[0, -26], [-12, -40], [-22, -42], [-34, -36]], '#5fa04a'),
      gleam('M23 -21Q31 -14 31 -4', 6, '#ffe6dc'),
    ),
  // The lid reaches down to y -18 and the jar up to y -26, so they overlap; the gold line at y -22
  // then covers the seam.
  wine: () =>
    leaning(
      join(
        form(blob(mirrored([[0, -26], [16, -24], [20, -12], [38, 10], [32, 36], [0, 42]])), '#8a5240'),
        form(blob(mirrored([[0, -44], [20, -36], [22, -22], [0, -18]])), '#d8412f'),
        stroke('M-17 -22H17', 4, palette.gold),
        form(soft([[-20, 11], [0, -9], [20, 11], [0, 31]], 3), '#ffe9b0', 3),
        stroke('M-8 7H8M0 1V21M-7 15H7', 3.2, '#8e2433'),
        gleam('M27 4Q32 10 32 18', 4.6, '#e0a88a'),
      ),
      -6,
    ),
  gourd: () => leaning(weapons.gourd('#f2a23a'), 8, 1.05, -5, 38),
  // Each row holds a leaf's root on the stem and its tip. The middle point is halfway between,
  // raised by 5 to arch the leaf: from (-2, 22) to (-38, 6) it is (-20, 9).
  herb: () =>
    join(
      stroke(curve([0, 44], [-2, 10], [4, -20]), 9),
      stroke(curve([0, 44], [-2, 10], [4, -20]), 4, '#5f9a4a'),
      ...([
        [-2, 22, -38, 6],
        [0, 10, 36, -4],
        [0, -6, -34, -24],
        [3, -14, 28, -38],
        [3, -18, -4, -46],
      ] as const).map(([x, y, tipX, tipY]) =>
        form(strand([[x, y], [(x + tipX) / 2, (y + tipY) / 2 - 5], [tipX, tipY]], [5, 21, 4]), '#7fc45a', 3)
      ),
      form(oval(-16, 33, 9), '#e2483a', 3),
      form(oval(12, 37, 9), '#e2483a', 3),
    ),
  egg: () =>
    leaning(
      join(form(shell, '#fff0d2'), ...speckles('#e88a5a'), gleam('M15 -24Q21 -16 23 -8', 5.6, '#ffffff')),
      10,
    ),
  // The horns come before the shell, which hides their roots. `side` multiplies x alone, so one
  // description serves left and right.
  demonEgg: () =>
    join(
      bothSides((side) =>
        form(strand([[side * 17, -24], [side * 31, -32], [side * 34, -47]], [17, 14, 2]), '#9a62c0')
      ),
      form(shell, '#d9c2ee'),
      ...speckles('#a86fce'),
      face(0, 2, 1.1, 'grim'),
    ),

  // Order gives the depth: dark earth, then the worm, then the front of the vessel, which hides
  // the worm's lower end. The eyes sit either side of the strand's last point, (17, -34).
  baitWorm: () =>
    join(
      form(oval(0, 6, 33, 10), '#6b4a33'),
      form(
        strand([[-14, 12], [-20, -12], [-2, -20], [4, -2], [18, -10], [17, -34]], [19, 19, 19, 18, 18, 19]),
        '#ff9fa4',
      ),
      stroke('M-28 -4L-13 -8M-12 -24L-6 -13M10 -20L23 -17', 3, '#d8646e'),
      patch(oval(12, -33, 3, 4.2), ink),
      patch(oval(22, -33, 3, 4.2), ink),
      stroke('M13 -26Q17 -22 21 -26', 3),
      form(blob([[-34, 4], [0, 14], [34, 4], [29, 38], [0, 43], [-29, 38]]), '#9fb0c2'),
      stroke('M-29 22Q0 31 29 22', 3.4, '#6d7f95'),
      gleam('M24 14V20', 5),
    ),
  baitShrimp: () =>
    join(
      hook,
      form(soft([[-16, 34], [-34, 24], [-36, 40], [-22, 46]], 4), '#ff7a5a', 3),
      form(strand([[-12, 38], [14, 32], [24, 6], [10, -18], [-12, -22]], [14, 24, 30, 30, 22]), '#ff8f6a'),
      stroke('M8 22L28 36M10 12L38 14M8 0L32 -8', 3.2, '#d8502f'),
      patch(oval(-8, -22, 3.6, 4.6), ink),
      stroke('M-18 -24Q-34 -30 -36 -44M-18 -20Q-36 -18 -42 -28', 3.4, '#d8502f'),
      gleam('M18 -12Q24 -6 26 2', 4.4),
    ),
  // Legs go below the body and eyes above it. The white glint is moved by +2 and not by side * 2,
  // so both eyes catch the light from the same side: at x 20 and x -16.
  baitFrog: () =>
    join(
      hook,
      bothSides((side) =>
        form(
          strand([[side * 12, 24], [side * 38, 14], [side * 26, 34], [side * 42, 40]], [16, 18, 13, 12]),
          '#f2a92c',
        )
      ),
      form(blob(mirrored([[0, -14], [24, -10], [34, 8], [24, 28], [0, 33]])), '#ffcf3a'),
      bothSides((side) =>
        join(
          form(oval(side * 18, -15, 12), '#ffcf3a'),
          patch(oval(side * 18, -15, 5, 6.4), ink),
          patch(oval(side * 18 + 2, -18, 2), '#ffffff'),
        )
      ),
      stroke('M-17 9Q0 20 17 9', 4),
      sparkle(36, -32, 10),
    ),
  // The pieces are 19 high and 20 apart, so a sliver of 1 parts them: -34 to -15, -14 to 5, 6 to
  // 25. The stick comes first and shows at both ends.
  skewer: () =>
    leaning(
      join(
        bar('M0 -44V46', 5, '#b8703f'),
        ...([[-24, '#d9643a'], [-4, '#ffd06a'], [16, '#c9503a']] as const).map(([y, colour]) =>
          form(box(-19, y - 10, 38, 19, 8), colour)
        ),
        gleam('M8 -30H13M8 -10H13M8 10H13', 4),
      ),
      34,
    ),
} satisfies Record<string, Icon>;

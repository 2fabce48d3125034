/** What can be pressed, switched and typed into. */
import { box, curve, group, ink, mix, oval, soft } from '../board/index.ts';
import { cream, fill, flat, inner, line, outlined, piece, shadow, sliced, variants } from './surfaces.ts';

/**
 * The button compares the colour itself to find blue and grey, so another entry with the same
 * value would get their special treatment too.
 */
const buttonColours = { amber: '#f9ae2f', jade: '#45b586', red: '#e2503c', blue: '#5aa5d6', grey: '#b3a79c' };
/**
 * Button and round button take their lips from here, so both darken alike.
 */
const lipOf = (colour: string) => mix(colour, '#5a1a30', 0.5);

/** A lacquered button on a thick lip. It stretches both ways: its lights keep their place. */
function button(colour: string, width = 90, height = 86) {
  // The lip shows in what the face leaves free. At a height of 86 the face ends at 77 and the lip
  // at 88.
  const face = height - 9;
  // Used twice: as the ground of the lights and, at the very end, as the outline that closes over
  // their edges.
  const top = box(2, 0, width - 4, face, 20);
  // Blue is shaded with a deeper blue, because the red used for the others would pull it towards
  // purple.
  const depth = mix(colour, colour === buttonColours.blue ? '#3d4fa8' : '#b8452f', 0.2);
  // Painted from the bottom up: shadow, lip, face, shade, light, lines. The shade and the light
  // take their heights from the face, so at 77 the light is about 20 high and the shade about 31.
  // Shadow and lip reach below the given height, into the margin of 14.
  return piece(
    width,
    height,
    14,
    shadow(box(0, 4, width, height, 20), 0.28),
    flat(box(0, 4, width, height - 2, 20), lipOf(colour), 4),
    fill(top, mix(colour, '#fff2bd', 0.12)),
    fill(box(7, face * 0.54, width - 14, face * 0.4, 14), depth, 0.55),
    fill(box(9, 5, width - 18, face * 0.26, 12), '#fffbe0', colour === buttonColours.grey ? 0.2 : 0.5),
    line(box(5, 3, width - 10, face - 6, 17), 2, mix(colour, '#fff6c9', 0.6)),
    line(top),
  );
}

/**
 * Draws at the wanted size without slicing, while the set below slices the default size.
 */
export const amberButton = (width: number, height: number) => button(buttonColours.amber, width, height);

/**
 * The face is one smaller than its lip and sits 4 higher, which leaves the lip visible below.
 */
const roundButton = (colour: string) =>
  piece(
    72,
    72,
    10,
    shadow(oval(37, 35, 34)),
    flat(oval(36, 38, 34), lipOf(colour), 4),
    flat(oval(36, 34, 33), colour),
    fill(oval(36, 20, 22, 11), '#fffbe0', 0.5),
  );

/** Signs for round buttons, each in a box of 24 × 24 around 0, 0. */
const signPaths = {
  cross: 'M-10 -10L10 10M10 -10L-10 10',
  back: 'M5 -11L-7 0L5 11',
  next: 'M-5 -11L7 0L-5 11',
  plus: 'M-10 0H10M0 -10V10',
  minus: 'M-10 0H10',
  help: 'M-6 -6Q-6 -12 0 -12Q7 -12 7 -6Q7 -1 0 1V3M0 12V12.2',
  pause: 'M-6 -9V9M6 -9V9',
  menu: 'M-10 -9H10M-10 0H10M-10 9H10',
  tick: 'M-10 1L-3 8L10 -8',
  up: 'M-11 5L0 -7L11 5',
  down: 'M-11 -5L0 7L11 -5',
  again: 'M9 -5A10 10 0 1 0 10 3M10 -11V-4H3',
  look: 'M-3 -10A8 8 0 1 0 -2.9 -10M4 4L11 11',
  send: 'M-11 -1L11 -9L3 11L-1 3Z',
};

/**
 * The same path is drawn twice, a wide edge under a narrow stroke, so 2.8 of edge shows on each
 * side. The scale size / 24 applies to the strokes as well: at 48 everything doubles.
 */
const sign = (path: string, size: number, edge: string, colour: string) =>
  piece(
    size,
    size,
    size / 3,
    group(line(path, 12, edge) + line(path, 6.4, colour), size / 2, size / 2, size / 24),
  );

/** Dark enough for the yellow and white of its words. */
const tab = ([colour, seam]: string[]) =>
  piece(
    80,
    60,
    4,
    flat(soft([[0, 60], [5, 0], [75, 0], [80, 60]], 13), colour),
    line(soft([[6, 54.5], [10, 5.5], [70, 5.5], [74, 54.5]], 9), 2, seam),
  );

/** The knob is an egg: awake when on, asleep when off. */
function toggle(on: boolean) {
  // Both faces are drawn around x 0, so the egg can slide without new coordinates.
  const face = on
    ? fill(oval(-7, 21, 3, 4), ink) + fill(oval(7, 21, 3, 4), ink)
      + line(curve([-4, 28], [0, 31], [4, 28]), 2.6)
    : line('M-11 22q4 4 8 0M3 22q4 4 8 0', 2.6) + fill(oval(0, 30, 2.6, 2), ink);
  // Joined with an empty string, since an array added to text would bring commas into the markup.
  const cheeks = [-14, 14].map((x) => fill(oval(x, 28, 4, 2.6), '#f79a9a', 0.7)).join('');
  // 70 and 26 are equally far from the two ends of the 96 wide track. With a half width of 23 the
  // egg keeps 3 free on its outer side.
  return piece(
    96,
    48,
    6,
    flat(box(0, 2, 96, 44, 22), on ? buttonColours.jade : '#a08c80', 3.4),
    fill(box(10, 7, 76, 10, 5), '#ffffff', 0.22),
    group(outlined(oval(0, 23, 23, 25), '#fff0d2') + face + cheeks, on ? 70 : 26, 0),
  );
}

const field = () =>
  piece(70, 72, 4, flat(box(0, 0, 70, 72, 16), '#fff8e6'), fill(box(5, 5, 60, 9, 5), '#c79a68', 0.34));

/**
 * Everything is drawn anew on each call. The tick and the arrow called more reuse the sign paths
 * in their own sizes and colours, apart from the set at 28.
 */
export const controls = () => ({
  ...variants('button', buttonColours, (colour) => sliced(button(colour), 27, 30, 32)),
  ...variants('round', buttonColours, roundButton),
  ...variants('sign', signPaths, (path) => sign(path, 28, '#5a2430', cream)),
  ...variants(
    'tab',
    { on: ['#ad3a30', '#f3bd55'], off: ['#a87350', '#bd8a62'] },
    (colours) => sliced(tab(colours), 0, 30),
  ),
  ...variants('toggle', { on: true, off: false }, toggle),
  groove: sliced(
    piece(80, 84, 4, flat(box(0, 6, 80, 72, 20), '#7d4430'), line(box(5, 11, 70, 62, 16), 2, '#a3623f')),
    30,
  ),
  grooveKey: sliced(piece(60, 60, 4, outlined(box(0, 0, 60, 60, 16), '#ffd45c')), 22),
  check: piece(
    44,
    44,
    4,
    flat(box(0, 0, 44, 44, 11), '#fff8e6', 3.4),
    line(inner(44, 44, 5, 7), 2, '#dcb988'),
  ),
  tick: sign(signPaths.tick, 48, '#1f5a42', '#6bd9a0'),
  more: sign(signPaths.down, 26, '#c7a78b', buttonColours.red),
  field: sliced(field(), 24),
});

/** The angler with rod, line and float. He stands at 0, 0; the line follows the rod's tip and the float. */
import { bar, box, curve, form, join, type Key, oval, palette, patch, type Point, soft,
  stroke } from '../../board/index.ts';
import { acting, type Actor, painted } from '../../effects/effect.ts';
import { keys, later, polar } from '../../effects/keys.ts';
import { keeperArt } from '../../shop/keepers.ts';

/**
 * The angler's hand. The rod turns about this point, the hand is drawn on it, and `linePose`
 * measures the rod's tip from it, so the three move together when it changes.
 */
const GRIP: Point = [52, -62];
/**
 * Used both to draw the rod and to find its tip; the line would hang beside the rod if the two
 * lengths differed.
 */
const ROD = 310;
/**
 * The line's length as drawn, before `linePose` stretches it.
 */
const LINE = 100;
/** Where the float lies in the water. */
const SPOT: Point = [370, 140];

/** A moment of a clip: the rod's angle in degrees clockwise from the right, and the float's place. */
type Beat = [at: number, rod: number, floatX: number, floatY: number];

// dprint-ignore
const beats: Record<'loop' | 'fish', Beat[]> = {
  loop: [[0, -38, ...SPOT], [0.5, -35, 370, 147], [1, -38, ...SPOT]],
  // Back, out, wait, two nibbles, the dive, and the strike.
  fish: [
    [0, -38, ...SPOT], [0.1, -88, 150, -190], [0.18, -112, -130, -290], [0.26, -52, 290, -400], [0.38, -30, ...SPOT],
    [0.42, -36, 370, 152], [0.48, -38, ...SPOT], [0.58, -38, ...SPOT], [0.62, -35, 370, 156], [0.66, -38, ...SPOT],
    [0.72, -38, ...SPOT], [0.76, -33, 366, 160], [0.8, -38, ...SPOT], [0.88, -20, 384, 176], [0.95, -58, 366, 96],
    [1, -38, ...SPOT],
  ],
};

/** Keys so close together that the line never parts from what it joins. */
function sampled(clip: Beat[], pose: (rod: number, float: Point) => Omit<Key, 'at'>): Key[] {
  // 101 steps give the moments 0, 0.01 and so on up to 1, with both ends included.
  return Array.from({ length: 101 }, (_, step): Key => {
    const at = step / 100;
    // Finds the first beat at or after this moment. At 0 that is beat 0, which has none before it,
    // so the index is raised to 1. A clip has to start at 0 and end at 1, with its moments in
    // rising order.
    const next = Math.max(1, clip.findIndex(([moment]) => moment >= at));
    const [from, to] = [clip[next - 1], clip[next]];
    // How far this moment lies between the two beats. In "fish", 0.14 falls between 0.1 and 0.18,
    // so the share is 0.5, the rod is at -100 and the float at 10, -240.
    const share = (at - from[0]) / (to[0] - from[0]);
    const [, rod, x, y] = from.map((value, index) => value + (to[index] - value) * share);
    return { at, ...pose(rod, [x, y]), by: 'even' };
  });
}

/**
 * Builds both clips from the same beats for whichever part asks, which keeps rod, line, float and
 * body in step.
 */
const following = (pose: Parameters<typeof sampled>[1]) => ({
  loop: sampled(beats.loop, pose),
  fish: sampled(beats.fish, pose),
});

/**
 * Hangs the line from the rod's tip and stretches it to the float. At rest the tip is near 296,
 * -253 and the float at 370, 140, so the line turns by about -11.6 degrees and grows to about 3.66
 * times its drawn length.
 */
function linePose(rod: number, [floatX, floatY]: Point): Omit<Key, 'at'> {
  const [reach, rise] = polar(rod, ROD);
  const x = GRIP[0] + reach;
  const y = GRIP[1] + rise;
  const across = floatX - x;
  // The line ends 34 above the float's origin, just inside the stalk, whose top is at -36.
  const down = floatY - 34 - y;
  return { x, y, turn: -Math.atan2(across, down) * 180 / Math.PI, high: Math.hypot(across, down) / LINE };
}

const strawHat = join(
  form(soft([[-92, 0], [0, -58], [92, 0], [0, 14]], 8), '#e8c274'),
  stroke('M0 -52L-44 2M0 -52V8M0 -52L44 2', 2.5, '#b98a44'),
);
/**
 * Drawn along the x axis with the grip at 0, so that a turn of 0 points right, as the beats count
 * it. The stub to -24 sticks out behind the hand.
 */
const rod = join(
  bar(`M-24 0H${ROD}`, 7, '#d9b45c'),
  stroke('M70 -4V4M140 -4V4M210 -4V4', 3, '#8a5a36'),
  bar('M-24 0H22', 11, palette.wood),
);
const float = join(
  bar('M0 -36V-10', 4, palette.gold),
  form(oval(0, -6, 13, 17), palette.white),
  form(box(-12, -22, 24, 15, 7), palette.red, 2),
);
/**
 * The rod rests at -38, so the body is upright there and leans with the difference. At the
 * furthest back swing of -112 it turns by -74 / 6, about -12 degrees.
 */
const leaning = following((angle) => ({ turn: (angle + 38) / 6 }));

/**
 * `share` shifts the phase, so two ripples half a cycle apart follow one another. In "fish" they
 * wait until 0.38, the beat at which the float lands.
 */
const ripple = (share: number): Actor => [painted(stroke(oval(0, 0, 56, 19), 3, '#e8fbff').paint), {
  loop: later(keys.ring(), share),
  fish: keys.after(0.38, later(keys.ring(0.2, 1.7), share)),
}, [SPOT[0], SPOT[1] + 10]];

/**
 * The hand is listed after the rod so that it closes over the grip. The sounds belong to the
 * beats: 0.18 is the furthest back swing, 0.38 the landing, and 0.86 comes just before the dive at
 * 0.88. Move them when the beats move.
 */
export const angler = acting([
  ripple(0),
  ripple(0.5),
  [patch(curve([-60, 0], [0, 12], [60, 0], [0, -8]), '#5d2f22', 0.3), leaning],
  [keeperArt({ eyes: 'zen', beak: 'smile' }), leaning, [0, 0], 1.1],
  [strawHat, following((angle) => ({ turn: (angle + 38) / 5 - 8, x: (angle + 38) * 0.45 })), [4, -158]],
  [painted(stroke(`M0 0V${LINE}`, 2.5, '#fffaf0').paint), following(linePose)],
  [rod, following((turn) => ({ turn })), GRIP],
  [form(oval(0, 0, 20, 15), '#fff1d6'), leaning, GRIP],
  [float, following((_, [x, y]) => ({ x, y })), [0, 0]],
], {
  loop: [2.6],
  fish: [2.2, [0.18, 'sound_rodCast'], [0.38, 'sound_floatPlop'], [0.86, 'sound_floatPlop']],
});

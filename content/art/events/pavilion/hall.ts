/** Inside the pavilion: a lacquered cabinet under a roof of its own, between lattice windows. */
import { box, group, oval, palette, text } from '../../board/index.ts';
import { fill, flat, line, outlined, shadow } from '../../kit/surfaces.ts';
import { backdrop, prop, roof, wash } from '../../modes/scenery.ts';
import { drawMany, faded, glow } from '../../places/brush.ts';

const { gold, wine, woodDark } = palette;
/** The drawers fill a square of 620 around this point. */
const MIDDLE = { x: 370, y: 900 };
/**
 * The cabinet's body reaches 336 below its middle, and 900 + 336 = 1236, so its lower edge meets
 * the floor line. Change this together with `MIDDLE.y` or the body's size, or the cabinet will
 * float or sink.
 */
const FLOOR = 1236;

/**
 * The pane runs from 110 to 540. The bars stand 30 apart, and the frame comes last so that it
 * covers their ends.
 */
const lattice = (x: number) =>
  flat(box(x, 110, 150, 430, 4), '#f0b868')
  + line(
    drawMany(4, (i) => `M${x + 30 + i * 30} 110v430`) + drawMany(13, (i) => `M${x} ${140 + i * 30}h150`),
    5,
    woodDark,
  )
  + line(box(x, 110, 150, 430, 4), 10, woodDark);

/**
 * The boards fan out from the centre: at the wall they lie 86 apart, at the picture's foot 170.
 * Board 5 falls straight down at 370, while board 0 runs from -60 to -480, well outside the
 * picture.
 */
const boards = drawMany(11, (i) => `M${370 + (i - 5) * 86} ${FLOOR}L${370 + (i - 5) * 170} 1600`);

const corner = (x: number, y: number) => outlined(oval(x, y, 10), gold, 2.4);

/**
 * Drawn around 0, 0, so `hall` can place it by its middle.
 */
function cabinet(): string {
  const body = box(-336, -336, 672, 672, 12);
  // The feet begin at 320 and the body ends at 336, so the body, painted after them, hides their
  // upper 16.
  return drawMany(2, (i) => outlined(box(i * 580 - 326, 320, 72, 48, 12), woodDark))
    + shadow(body, 0.4) + outlined(body, wine, 4) + line(box(-322, -322, 644, 644, 6), 3, gold)
    + fill(box(-314, -314, 628, 628, 6), '#3a1a20')
    + drawMany(4, (i) => corner(i % 2 ? 324 : -324, i < 2 ? 324 : -324))
    + roof(-332, 372, 64, '#2f7f78')
    + outlined(box(-104, -406, 208, 60, 8), '#2f2440') + line(box(-97, -399, 194, 46, 4), 2.4, gold)
    + text('应有尽有', 0, -376, 38, { fill: gold });
}

/**
 * The four windows start at 34, 208, 382 and 556, and the last ends at 706, which leaves the same
 * margin of 34 on both sides.
 */
export const hall = () =>
  backdrop(
    wash(740, 1600, '#2a1626', '#5d2f2a', '#6b3a2a', '#3a1c22'),
    faded(drawMany(4, (i) => lattice(34 + i * 174)), 0.55),
    glow(370, 480, 420, 240, '#ffd98a', 0.4),
    group(wash(740, 1600 - FLOOR, '#8a5434', '#2a1420'), 0, FLOOR),
    faded(line(boards, 3, '#2a1420'), 0.5),
    line(`M0 ${FLOOR}H740`, 4),
    group(cabinet(), MIDDLE.x, MIDDLE.y),
    prop('cat', 590, 498, 0.9),
    prop('treasure', 84, 1450, 1),
    prop('incense', 668, 1460, 0.95),
  );

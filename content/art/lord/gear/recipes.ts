/** The pictures of the lord's gear: the tray of the five elements, the shards' furnace, the sky of the wings. */
import { atlas, centred, type Drawing, type Recipe } from '#content/recipes';
import { at, blob, box, drawn, form, gradient, group, join, oval, palette, patch, place, soft, star, stroke,
  text } from '../../board/index.ts';
import { icons, printed, raised } from '../../icons/index.ts';
import { bothSides, sparkle } from '../../icons/pieces.ts';
import { elements } from '../../icons/skills/elements.ts';
import { fill, line, outlined, piece } from '../../kit/surfaces.ts';

/**
 * Draws the images of the gear screen as vector art and hands them to one atlas recipe. Each
 * builder returns a finished Drawing with its own size, and pieces gathers them under the keys
 * they are filed by. Inside a builder the order of the shapes is the order of painting, so
 * whatever lies behind must come first.
 */
const lacquer = '#33284a';

/** The eight trigrams, on a ring that turns. */
function ring(): Drawing {
  const bar = (y: number, broken: number) => broken ? `M-15 ${y}H-4M4 ${y}H15` : `M-15 ${y}H15`;
  // The three low bits of the number choose the bars, from the outermost at -156 inwards to -140;
  // a set bit breaks its bar. Number 6, binary 110, has a whole outer bar and two broken ones, and
  // is turned by 270 degrees.
  const trigram = (number: number) =>
    group(
      line([0, 1, 2].map((bit) => bar(-156 + 8 * bit, number >> bit & 1)).join(''), 4, palette.gold),
      0,
      0,
      1,
      45 * number,
    );
  // Equal radii turn the star's tips and notches into eight points on one circle. The turn of 22.5
  // degrees sets them midway between the trigrams, which stand 45 degrees apart.
  const studs = star(0, 0, 148, 148, 4, 22.5).map(([x, y]) => outlined(oval(x, y, 5), palette.gold, 2));
  return centred(
    drawn(form(oval(0, 0, 168), palette.wine)) + [0, 1, 2, 3, 4, 5, 6, 7].map(trigram).join('')
      + studs.join(''),
    352,
  );
}

/** Each element overcomes the one at the far end of its line. */
function tray(): Drawing {
  // Taking every second corner makes the closed path a five-pointed star; in plain order it would
  // be a pentagon. Corner 0 is at the top, (0, -104), and corner 1 follows clockwise at about
  // (98.9, -32.1).
  const corners = [0, 2, 4, 1, 3].map((corner) => {
    const angle = 2 * Math.PI * corner / 5;
    return at(104 * Math.sin(angle), -104 * Math.cos(angle));
  });
  return centred(
    outlined(oval(0, 0, 130), palette.gold) + outlined(oval(0, 0, 122), lacquer)
      + line(oval(0, 0, 104), 3, '#8f86c9') + line(`M${corners.join('L')}Z`, 4, palette.gold)
      + fill(oval(0, 0, 44), palette.gold, 0.25),
    270,
  );
}

/**
 * The character is picked by position, so the order of the entries in elements must match the
 * string: the first becomes orb_1 with 金. Reordering either one alone would mislabel the orbs.
 */
const orbs = () =>
  Object.fromEntries(
    Object.values(elements).map(([tone, rim, [[sign]]], index) => [
      `orb_${index + 1}`,
      centred(
        drawn(
          join(
            form(oval(0, 0, 41), rim),
            form(oval(0, 0, 34), tone, 3),
            printed(sign, rim, tone, { size: 24, y: -19 }),
          ),
        )
          + text('金木水火土'[index], 0, 8, 38, { fill: palette.white, outline: palette.woodDark }),
        96,
      ),
    ]),
  );

function furnace(): Drawing {
  const bronze = '#5fa08c';
  const body = join(
    bothSides((side) =>
      form(soft([[side * 30, 50], [side * 62, 44], [side * 68, 86], [side * 46, 86]], 5), bronze)
    ),
    bothSides((side) => form(box(side * 76 - 11, -44, 22, 50, 8), palette.gold)),
    form(blob([[-70, -18], [70, -18], [76, 30], [42, 66], [-42, 66], [-76, 30]]), bronze),
    form(box(-78, -32, 156, 22, 9), palette.gold),
    form(oval(0, 26, 27), '#5a1f2a'),
    raised('flame', palette.amber, { y: 25, size: 38 }),
    bothSides((side) => printed('swirl', '#b9e8d4', bronze, { x: side * 50, y: 22, size: 28 })),
  );
  return centred(drawn(body), 208, 198);
}

/**
 * The side flames lean outwards by 14 degrees and are painted first, so the larger middle flame
 * overlaps them.
 */
const fire = () =>
  centred(
    drawn(join(
      bothSides((side) => raised('flame', palette.red, { x: side * 34, y: 12, size: 66, turn: side * 14 })),
      raised('flame', palette.amber, { size: 92 }),
      place(icons.diamond(), 0, 2, 0, 0.46),
      sparkle(46, -30, 8),
    )),
    164,
    136,
  );

function sky(): Drawing {
  const [width, height] = [592, 384];
  // Offsets and radii are multiples of size. At (296, 366) with size 92 the first circle has its
  // centre near (194.8, 384.4) and a radius of 55.2.
  const puff = (x: number, y: number, size: number, colour: string) =>
    [[-1.1, 0.2, 0.6], [-0.4, -0.2, 0.8], [0.45, 0, 0.7], [1.15, 0.25, 0.5]]
      .map(([dx, dy, radius]) => fill(oval(x + dx * size, y + dy * size, radius * size), colour)).join('');
  const bird = (x: number, y: number) => stroke(`M${x - 12} ${y}q7 -9 12 0q5 -9 12 0`, 3, '#fff6e6').paint;
  const peak = (x: number, top: number) =>
    patch(soft([[x - 70, height], [x, top], [x + 70, height]], 18), '#7f9fd6').paint;
  // The rect is filled through url(#sky), so that id must stay equal to the name given to
  // gradient. Sun, peaks, far clouds with birds, and near clouds follow from back to front.
  return piece(
    width,
    height,
    0,
    gradient('linear', 'sky', 'x2="0" y2="1"', [0, '#4f8fd9', 1], [0.6, '#a9dcf5', 1], [1, '#ffe9c0', 1]),
    `<rect width="${width}" height="${height}" fill="url(#sky)"/>`,
    fill(oval(296, 170, 150), '#fff6d6', 0.3) + fill(oval(296, 170, 112), '#fff6d6', 0.45),
    peak(60, 170) + peak(140, 240) + peak(520, 150) + peak(440, 250),
    puff(86, 96, 30, '#e9f4ff') + puff(512, 74, 24, '#e9f4ff') + bird(160, 56) + bird(196, 40)
      + bird(446, 128),
    puff(70, 350, 64, '#dbe6fa') + puff(520, 346, 66, '#dbe6fa') + puff(296, 366, 92, '#fffaf0'),
  );
}

const pieces = () => ({
  ring: ring(),
  tray: tray(),
  yinyang: centred(drawn(raised('yinyang', palette.white, { size: 60 })), 76),
  ...orbs(),
  furnace: furnace(),
  fire: fire(),
  sky: { ...sky(), density: 1.2 },
});

/**
 * The function itself is passed, not its result, so loading this module alone does not call the
 * builders here.
 */
export const recipes: Recipe[] = [atlas('UITextrue', 'gear', pieces)];

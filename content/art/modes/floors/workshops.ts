/** The five workshops, by the item that they make. A room lies around 0, 0; its worker stands at the left. */
import { centred, type Drawing } from '../../../recipes.ts';
import { type Art, bar, box, clipped, curve, drawn, finer, form, gradient, join, mix, oval, palette, patch,
  place, shadeOf, soft, stroke } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';
import { homeland } from '../../places/atlas/homeland.ts';
import { glow, many } from '../../places/brush.ts';
import { type PropName, props } from '../../places/props/index.ts';
import { flame } from '../../places/props/thing.ts';
import { prop } from '../scenery.ts';
import { density } from './building.ts';

/**
 * The size of a room, centred on 0, 0: it reaches 268 to each side and 98 up and down.
 */
const [WIDTH, HEIGHT] = [536, 196];
/**
 * The floor line for the station and the right prop, 16 above the lower edge of the room.
 */
const FEET = 82;

/**
 * Stands on 0, 0 like the furnace, so `room` can set any station on the floor by its origin.
 */
const stump = form(soft([[-44, -52], [44, -52], [52, 0], [-52, 0]], 8), '#a8623a');
/**
 * The iron ends at -50, just below the stump's top at -52, so no gap shows between them. Its flat
 * top at -104 is what the things on it are placed against.
 */
const anvil = join(
  stump,
  form(
    soft([[-78, -104], [56, -104], [56, -80], [26, -72], [38, -50], [-38, -50], [-26, -72], [-50, -80]], 6),
    palette.iron,
  ),
);
/**
 * The flame follows the dark mouth it burns in, and the hood covers the top of the body. The
 * bright oval at -140 is the melt over which the product floats.
 */
const furnace = join(
  form(soft([[-54, -96], [54, -96], [66, 0], [-66, 0]], 16), '#c9694a'),
  stroke('M-54 -66H54M-20 -96V-66M24 -96V-66', 3, '#8a3a30'),
  form(box(-32, -54, 64, 50, 22), '#3d1c22'),
  flame(0, -12, 0.6),
  form(soft([[-60, -140], [60, -140], [40, -94], [-40, -94]], 12), palette.coal),
  form(oval(0, -140, 58, 14), '#ffd24a'),
);

/**
 * Sets a thing above the base at `y`, measured from the base's foot. `room` scales the whole
 * station again by 0.52, so the thing ends at about 0.44 of its own size.
 */
const on = (base: Art, thing: Art, y: number, turn = 0) => join(base, place(thing, 0, y, turn, 0.85));

/**
 * The drawings are given as functions and run only when `workshopPieces` builds the atlas.
 */
interface Workshop {
  wall: string;
  /** What its station shines with. */
  light: string;
  /**
   * Must stand on 0, 0, because `room` puts that point on the floor.
   */
  station: () => Art;
  /**
   * Used for the heap only; a room shows its product through `station`.
   */
  product: () => Art;
  /** On the shelf above the box. */
  wares: (() => Art)[];
  /** In the right corner. */
  corner: [PropName, PropName];
}

/**
 * The keys end up in the names of the pieces, as in `room_11` and `heap_11`, so changing one
 * renames both.
 */
const workshops: Record<number, Workshop> = {
  1: {
    wall: '#f3c677',
    light: '#ffb52e',
    // 30 above the middle of the furnace's mouth at -140.
    station: () => on(furnace, icons.ingot(), -170),
    product: icons.coin,
    wares: [icons.coinBag, icons.ingot, icons.accountBook],
    corner: ['vase', 'treasure'],
  },
  5: {
    wall: '#8fc7bd',
    light: '#c8fff0',
    station: () => on(place(props.incense.draw(homeland.peach), 0, 0, 0, 1.05), icons.soulCoin(), -180),
    product: icons.soulCoin,
    wares: [icons.gourd, icons.demonEgg, icons.herb],
    corner: ['jar', 'henShrine'],
  },
  6: {
    wall: '#c3d391',
    light: '#fff6c0',
    // The scarecrow carries nothing, so it is placed directly and not through `on`.
    station: () => place(props.scarecrow.draw(homeland.peach), 0, 0, 0, 1.05),
    product: icons.lordScroll,
    wares: [icons.book, icons.helmet, icons.wine],
    corner: ['drum', 'target'],
  },
  9: {
    wall: '#e39a7c',
    light: '#ff8a4a',
    // The turn lays the sword across the anvil, 14 above its top.
    station: () => on(anvil, icons.sword(), -118, 42),
    product: icons.whetstone,
    wares: [icons.hammer, icons.shield, icons.armour],
    corner: ['brazier', 'rack'],
  },
  11: {
    wall: '#b9a0d6',
    light: '#f0b8ff',
    station: () => on(anvil, icons.meteorite(), -140),
    product: icons.meteorite,
    wares: [icons.pickIron, icons.gem, icons.compass],
    corner: ['crystals', 'mineCart'],
  },
};

/**
 * The bars reach 32 from the middle and end under the ring, which is drawn last and hides their
 * ends.
 */
const roundWindow = (x: number, y: number) =>
  join(
    form(oval(x, y, 36), '#fff0cf', 2.4),
    ...[-14, 14].map((d) => stroke(`M${x + d} ${y - 32}v64M${x - 32} ${y + d}h64`, 3.4, palette.wood)),
    stroke(oval(x, y, 34), 6, palette.wood),
  ).paint;

/**
 * Wall and floor are wider than the room, up to 280 to each side, and the clip cuts them to the
 * rounded outline. The outline is stroked after the clip, which would otherwise take away its
 * outer half.
 */
function room({ wall, light, station, wares, corner }: Workshop): Drawing {
  const outline = box(-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT, 14);
  const boards = '#c98a52';
  const whole = `x="${-WIDTH / 2}" y="${-HEIGHT / 2}" width="${WIDTH}" height="${HEIGHT}"`;
  // From back to front. The wares come before the shelf, so the shelf covers their lower edges,
  // and the glow comes before the station it shines behind. The floor lines lean by 5 more for
  // each step from the middle, from -30 to 30, which gives the depth. The shade under the ceiling
  // is last and darkens everything near the top.
  const inside = [
    patch(outline, wall).paint,
    patch(box(-270, 14, 540, 40, 0), shadeOf(wall)).paint,
    stroke('M-270 14H270' + many(9, (i) => `M${-240 + 60 * i} 14v38`).join(''), 2, mix(wall, '#43201a', 0.45))
      .paint,
    form(box(-280, 52, 560, 60, 0), boards, 2.4).paint,
    stroke(many(13, (i) => `M${-264 + 44 * i} 54l${(i - 6) * 5} 46`).join(''), 2, shadeOf(boards)).paint,
    roundWindow(-204, -36),
    roundWindow(168, -36),
    ...wares.map((ware, i) => drawn(place(ware(), -30 + 40 * i, -62, 0, 0.34))),
    drawn(finer(bar('M-54 -42H74', 11, palette.wood), 0.55)),
    glow(-104, 10, 110, 100, light, 0.75),
    prop(corner[0], 122, FEET - 8, 0.56),
    prop(corner[1], 210, FEET, 0.62),
    drawn(place(station(), -104, FEET, 0, 0.52)),
    gradient('linear', 'eaves', 'x1="0" y1="0" x2="0" y2="1"', [0, '#3a1640', 0.42], [0.3, '#3a1640', 0]),
    `<rect ${whole} fill="url(#eaves)"/>`,
  ];
  // The density is the tower's own, so a room is as sharp as the storey around it.
  return {
    ...centred(clipped('room', outline, inside.join('')) + stroke(outline, 3.4).paint, WIDTH, HEIGHT),
    bleed: 2,
    density,
  };
}

/**
 * Offset and turn of each piece: two at the bottom, two higher up, and one in the middle that
 * covers parts of the others.
 */
const heaped = [[-22, 12, -14], [22, 12, 16], [-12, -6, 10], [13, -9, -12], [0, 12, 0]];

const heap = ({ product }: Workshop) => ({
  ...centred(drawn(join(...heaped.map(([x, y, turn]) => place(product(), x, y, turn, 0.36)))), 76, 56),
  bleed: 6,
});

/**
 * Half size. The chest is 188 by 102 and becomes 94 by 51, which fits 96 by 54; anything larger
 * needs a larger frame here.
 */
const halved = (art: Art, width: number, height: number) => ({
  ...centred(drawn(place(art, 0, 0, 0, 0.5)), width, height),
  bleed: 4,
});

const chest = join(
  form(box(-88, -46, 176, 96, 12), palette.red),
  ...[-66, 46].map((x) => form(box(x, -46, 20, 96, 3), palette.gold, 3)),
  form(box(-94, -52, 188, 20, 8), palette.gold),
  form(oval(0, -14, 20), palette.gold),
  stroke(curve([0, -20], [0, -6]), 7),
);

/**
 * The inner shape is inset at the top and sides but ends at the same 54, so the gold border stays
 * open at the bottom.
 */
const lid = join(
  form(soft([[-92, -50], [92, -50], [82, 54], [-82, 54]], 22), palette.gold),
  form(soft([[-76, -34], [76, -34], [68, 54], [-68, 54]], 14), palette.wine),
);

export function workshopPieces(): Record<string, Drawing> {
  // Each workshop gives two name and drawing pairs, which `flatMap` lays into one list for
  // `fromEntries`: ten pieces from five workshops.
  const byItem = Object.entries(workshops).flatMap(([item, workshop]) => [
    [`room_${item}`, room(workshop)],
    [`heap_${item}`, heap(workshop)],
  ]);
  return { ...Object.fromEntries(byItem), box: halved(chest, 96, 54), lid: halved(lid, 96, 54) };
}

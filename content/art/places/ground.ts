/** The ground of a place: its floor between its margins. */
import { blob, box, clipped, curve, mix, oval, soft } from '../board/index.ts';
import { blurred, darker, dice, drawMany, faded, far, flat, line, many, paler, wobbly } from './brush.ts';
import { type Floor, floors, yardBox } from './floors.ts';
import { margins } from './margins.ts';
import { bleed, whole } from './layout.ts';
import type { Texture } from './look.ts';
import type { Place } from './place.ts';
import type { PropName } from './props/index.ts';

/** The tower's parapet: do not lean on it. */
const parapet: Texture = ({ wall }) =>
  [64, 652].map((x) =>
    flat(box(x - 2, 160, 30, 1060, 4), darker(wall, 0.3), 0.6)
    + drawMany(22, (i) => far(box(x, 156 + i * 49, 25, 40, 6), i % 3 ? wall : paler(wall, 0.14)))
  ).join('');

/**
 * In water these get rings alone from `footing`; a prop that is not listed gets an islet or a raft
 * under it.
 */
const swimmers: PropName[] = ['reeds', 'lotus', 'duck', 'crane', 'boat', 'bollard', 'sunkenHelmet'];

/**
 * Builds the ground from the bottom up as one string, where later parts cover earlier ones: grass,
 * margins, bank, yard, floor, outline, parapet.
 */
export function groundOf(place: Place): string {
  const { left, top, right, bottom } = yardBox;
  const floor: Floor = floors[place.floor];
  const { grass, earth, path } = place;
  const id = 'yard';
  // `box` wants a width and a height, `wobbly` the four edges, hence the subtraction in one branch
  // alone.
  const yard = floor.straight
    ? box(left, top, right - left, bottom - top, 10)
    : wobbly(left, top, right, bottom, 5);
  // Margins and floor textures draw from this one roll in turn. A margin that rolls once more
  // therefore shifts what the floor gets after it.
  const roll = dice(41);
  // Dice apart from `roll`, so the patches of shade do not disturb the margins or the floor.
  const clouds = dice(7);
  const worn = flat(wobbly(106, 150, 634, 1196, 11, 12), path);
  // Odd patches have the colour of the soil, even ones a paler path. Like `worn`, they are built
  // for each floor but used only where the floor is marked as worn.
  const shades = drawMany(
    16,
    (i) =>
      flat(
        oval(clouds(130, 610), clouds(180, 1180), clouds(50, 120), clouds(24, 60)),
        i % 2 ? earth : paler(path, 0.3),
        0.4,
      ),
  );
  const wet = place.margin === 'water' || place.margin === 'swamp';
  // Decides how far the lower copy of the yard slips down, 26 over the abyss and 7 on land, and
  // whether the parapet is drawn. The yard itself is painted later on top, so just the shifted
  // strip of that copy stays in sight.
  const deep = place.margin === 'abyss';
  /** The bank: foam on water, a drop above the mist, a worn lip on land. */
  const bank = wet
    ? faded(line(yard, 26, paler(grass, 0.6)), 0.5)
      + `<g transform="translate(-3 10)">${flat(yard, darker(earth, 0.4))}</g>`
    : `<g transform="translate(-4 ${deep ? 26 : 7})">${
      flat(yard, deep ? darker(earth, 0.46) : mix(grass, '#4a2a3a', 0.5))
    }</g>`;
  // Must be made before the floor textures, as both use up the same dice.
  const beside = (margins[place.margin] as Texture[]).map((texture) => texture(place, roll)).join('');
  // The floor is clipped to the yard's own outline, so textures may run over its edge. The outline
  // is drawn after that and covers the cut.
  return `<rect ${whole} fill="${grass}"/>` + beside + bank + flat(yard, earth)
    + clipped(
      id,
      yard,
      (floor.worn ? blurred(worn, 6) + blurred(shades, 20) : '')
        + floor.textures.map((texture) => texture(place, roll)).join(''),
    )
    + line(yard, 4, darker(earth, 0.32)) + (deep ? parapet(place, roll) : '');
}

/** Rings around what swims, islets or rafts under what does not, floating rocks high above the clouds. Foot at 0, 0, screen units. */
export function footing(place: Place, name: PropName): string {
  // The abyss is settled first, then dry land returns an empty string, and what is left is water
  // or swamp.
  const { margin, earth, grass, leaves } = place;
  if (margin === 'abyss') {
    // The rock tapers to a point at 44 and has a green oval as its top. The cloud comes last, so
    // it hides most of the taper and the rock seems to float.
    return far(soft([[-38, 2], [38, 2], [20, 26], [4, 44], [-14, 30]], 9), darker(place.wall, 0.14))
      + far(oval(0, 1, 41, 12), mix(leaves, grass, 0.3))
      + flat(
        blob([[-52, 34], [-40, 22], [-18, 24], [0, 16], [20, 24], [42, 20], [54, 34], [0, 42]]),
        '#ffffff',
        0.75,
      );
  }
  if (margin !== 'water' && margin !== 'swamp') return '';
  if (swimmers.includes(name)) {
    // Two flat rings, the inner one stronger, 0.8 against 0.55, so the ripple fades outwards.
    return [[40, 11, 0.55], [29, 7, 0.8]].map(([rx, ry, opacity]) =>
      faded(line(oval(0, 2, rx, ry), 2.6, '#eafcff'), opacity)
    ).join('');
  }
  // Foam first, wider than what lies on it: 52 to either side, against 48 for the raft and 47 for
  // the islet. A floor of planks gets the raft, other floors an islet with a worn patch.
  return faded(line(oval(0, 5, 52, 17), 5, '#eafcff'), 0.6)
    + (place.floor === 'planks'
      ? far(soft([[-44, -6], [44, -6], [48, 14], [-48, 14]], 4), darker(earth, 0.1))
        + line('M-45 1H45M-46 7H46', 2, darker(earth, 0.4))
      : far(oval(0, 5, 47, 14), earth) + flat(oval(4, 2, 36, 9), place.path));
}

/** Long strips of tiles along both sides, for places with a wall all round. */
export function sideWalls({ tiles, wall }: Place): string {
  // Sixty-one curved joints, 17.6 apart, run from 164 to 1220 and so stay within the strip, which
  // ends at 1242. The ridge is 8 wide and centred on x + 13, where the joints dip lowest.
  const strip = (x: number) =>
    far(box(x, 150, 26, 1092, 3), tiles)
    + many(
      61,
      (i) =>
        line(
          curve([x + 2, 164 + i * 17.6], [x + 13, 169 + i * 17.6], [x + 24, 164 + i * 17.6]),
          2.2,
          darker(tiles, 0.4),
        ),
    ).join('')
    + far(box(x + 9, 150, 8, 1092, 3), mix(tiles, wall, 0.25), 2);
  // The shadow lies on the right alone, inside that wall, because the light comes from the upper
  // right; it goes first so that the strip covers its outer part. The strips at -8 and 722 mirror
  // each other about 370. The two faint boxes join their outer edges and reach 10 beyond the
  // bleed, from -90 to -8 and from 748 to 830.
  return blurred(flat(box(700, 160, 30, 1070, 6), '#3a1640', 0.5), 7, [692, 152, 46, 1086]) + strip(-8)
    + strip(722)
    + [bleed.left - 10, 748].map((x) => flat(box(x, 150, 82, 1092, 2), '#3a1640', 0.16)).join('');
}

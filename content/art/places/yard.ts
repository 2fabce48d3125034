/** Puts a place together: ground, sky, walls, the lord's yard, scenery with its shadows, light, air. */
import { drawn, groundShadow, group, mix, oval, palette, shadeOf, shadowOf, soft } from '../board/index.ts';
import { blended, darker, drawMany, far, flat, glow, line, shadowLayer } from './brush.ts';
import { foreground } from './foreground.ts';
import { footing, groundOf, sideWalls } from './ground.ts';
import { airOf, mood } from './light.ts';
import { bleed, cellAt, exitColumn } from './layout.ts';
import type { Place, Placed } from './place.ts';
import { type PropName, props } from './props/index.ts';
import type { Thing } from './props/thing.ts';
import { skyOf } from './skies.ts';
import { northWall, southWings } from './walls/index.ts';

/**
 * Builds one background as a string of SVG, in which later pieces cover earlier ones, so the order
 * of joining is the depth order. courtyard first has standing turn the place's two prop lists and
 * its fringe into positioned drawings sorted by depth. It uses that one array for the shadows, the
 * props and both rounds of lamp light, which keeps them aligned. lordsYard paints the strip from
 * 1240 down, and its gateway, carpet, lions and dais are all measured from this x.
 */
const exit = cellAt(9, exitColumn)[0];

/** The lord's yard with the way up to his dais: where the run of every chicken should not end. */
function lordsYard(place: Place): string {
  const stone = mix(place.wall, '#c48f7c', 0.32);
  const planks = place.floor === 'planks';
  const high = planks ? 30 : 44;
  const { left, width } = bleed;
  // 420 / 30 makes 14 rows of planks, 420 / 44 rounds up to 10 rows of slabs, and both run past
  // the view's lower edge at 1600. Odd rows move their upright joints by 52, about half the slab
  // spacing of 106, so joints do not line up from row to row.
  const joints = drawMany(
    Math.ceil(420 / high),
    (row) =>
      line(`M${left} ${1262 + row * high}h${width}`, 2.2, shadeOf(stone))
      + drawMany(
        planks ? 4 : 9,
        (i) =>
          line(
            `M${left + i * (planks ? 260 : 106) + (row % 2) * 52} ${1262 + row * high}v${high}`,
            2.2,
            shadeOf(stone),
          ),
      ),
  );
  // The floor must come first and the carpet after the wings, because it runs through their
  // opening of 112. The three stripes grow from 88 to 100 long as the carpet widens.
  return flat(`M${left} 1240h${width}v${bleed.height}h${-width}Z`, stone) + joints
    + southWings(place, [exit - 56, exit + 56])
    + far(soft([[exit - 42, 1204], [exit + 42, 1204], [exit + 58, 1380], [exit - 58, 1380]], 4), '#d0432f')
    + line(`M${exit - 34} 1208L${exit - 49} 1380M${exit + 34} 1208L${exit + 49} 1380`, 4, palette.gold)
    + drawMany(3, (i) => line(`M${exit - 44 - i * 3} ${1226 + i * 24}h${88 + i * 6}`, 3, '#8e2433'))
    + [-1, 1].map((side) => group(drawn(props.lion.draw(place)), exit + side * 78, 1276, 0.44)).join('')
    + far(oval(exit, 1380, 116, 32), darker(stone, 0.2)) + far(oval(exit, 1371, 116, 32), '#f0c37a')
    + far(oval(exit, 1371, 94, 24), '#d0432f')
    + line(oval(exit, 1371, 84, 20), 2.6, palette.gold)
    + group(groundShadow(170) + drawn(props.feast.draw(place)), exit + 172, 1366, 0.5);
}

interface Standing {
  name: PropName;
  x: number;
  y: number;
  size: number;
  seen: string;
  /**
   * Kept apart from the visible drawing so that all shadows can lie beneath all props.
   */
  shadow: string;
}

/** How high things rise on the screen; the others are about 70. Whoever stands behind a tall thing gets room above it. */
const heights: Partial<Record<PropName, number>> = {
  tree: 165,
  peachTree: 165,
  pine: 160,
  willow: 150,
  palm: 160,
  deadTree: 138,
  bamboo: 140,
  column: 225,
  banner: 108,
  lantern: 98,
  scarecrow: 120,
  siegeTower: 136,
  crag: 112,
  tent: 92,
  stall: 94,
  statue: 94,
  throne: 112,
  henShrine: 96,
  camel: 96,
  horse: 102,
  crane: 100,
  catapult: 96,
  well: 84,
  coop: 72,
};

function standing(place: Place): Standing[] {
  const stand = (placed: Placed, side: 1 | -1, y: number): Standing => {
    // A bare name counts as a tuple without offsets, at size 1.
    const [name, inwards = 0, down = 0, size = 1] = typeof placed === 'string' ? [placed] : placed;
    const thing: Thing = props[name];
    const art = thing.draw(place);
    // Both sides measure inwards from their own edge of the 740 wide view, so a positive offset
    // moves towards the middle on either side.
    const x = side < 0 ? thing.inwards + inwards : 740 - thing.inwards - inwards;
    return { name, x, y: y + down, size: thing.size * size, seen: drawn(art), shadow: shadowOf(art) };
  };
  /** From the gate down to the lord's wall, with equal gaps. */
  const column = (list: Placed[], side: 1 | -1) => {
    const tall = list.map((placed) => heights[typeof placed === 'string' ? placed : placed[0]] ?? 70);
    const first = side < 0 ? 216 : 262;
    // The first thing stands at `first` and the last at 1168; the heights of all but the first are
    // taken off before the rest is shared out. West with heights 165, 70 and 98: (1168 - 216 -
    // 168) / 2 = 392, so they stand at 216, 678 and 1168. This needs at least two entries.
    const gap = (1168 - first - tall.slice(1).reduce((sum, high) => sum + high, 0)) / (list.length - 1);
    // Starts one step too early, since the map below adds height and gap before it places even the
    // first thing.
    let y = first - tall[0] - gap;
    return list.map((placed, i) => stand(placed, side, y += tall[i] + gap));
  };
  // Negative offsets push the fringe outwards, alternately by 92 and 108, to break up the straight
  // row.
  const beyond = ([-1, 1] as const).flatMap((side) =>
    [0, 1, 2, 3, 4, 5].map((i) => stand([place.fringe, -92 - (i % 2) * 16], side, 250 + i * 182))
  );
  // Smaller y is farther away, so whatever stands nearer is drawn later and overlaps it.
  return [...column(place.west, -1), ...column(place.east, 1), ...beyond].sort((a, b) => a.y - b.y);
}

/**
 * Height of the flame above the foot, and a factor for its reach. A prop without an entry gives no
 * light.
 */
const lampHeights: Partial<Record<PropName, [high: number, reach: number]>> = {
  lantern: [40, 1],
  campfire: [20, 1],
  brazier: [40, 0.9],
  crystals: [30, 0.5],
  stoneLamp: [50, 0.7],
  mineCart: [40, 0.5],
  pot: [10, 0.6],
  coffin: [40, 0.5],
};

const walled: Place['margin'][] = ['meadow', 'court'];

/** A whole place, 900 × 1700 around the view of 740 × 1600. */
export function courtyard(place: Place): string {
  const things = standing(place);
  const colour = place.lampColour ?? '#ff9a3a';
  /** Pools of light on the ground below the props, and a small halo around each flame. */
  const lamps = (reach: number, strength: number, high: number) =>
    place.lamps
      ? things.map(({ name, x, y }) => {
        const lamp = lampHeights[name];
        return lamp
          ? blended(
            glow(
              x,
              y - lamp[0] * high,
              250 * lamp[1] * reach,
              190 * lamp[1] * reach,
              colour,
              Math.min(1, place.lamps * strength),
            ),
            'screen',
          )
          : '';
      }).join('')
      : '';
  // The yard comes after the shadows and covers those that reach it. Pools of light lie below the
  // props, while the halos follow the mood so that they shine over it.
  return groundOf(place) + (walled.includes(place.margin) && place.walls === 'tiled' ? sideWalls(place) : '')
    + skyOf(place) + northWall(place)
    + shadowLayer(things.map(({ shadow, x, y, size }) => group(shadow, x, y, size)), 0.34) + lordsYard(place)
    + lamps(1.1, 1.1, 0.3)
    + things.map(({ name, seen, x, y, size }) =>
      group(footing(place, name), x, y) + group(groundShadow(130) + seen, x, y, size)
    ).join('')
    + mood(place) + lamps(0.42, 0.8, 1) + foreground(place) + airOf(place);
}

/** The stargazers' terrace at night, and the sky in which a draw's stars come to rest. */
import { blob, box, curve, group, oval, palette, soft, text } from '../../board/index.ts';
import { fill, line, outlined } from '../../kit/surfaces.ts';
import { cloud, hills, pagoda, starfield, wash } from '../../modes/scenery.ts';
import { drawMany, faded, glow } from '../../places/brush.ts';

/**
 * Composes pictures as strings of SVG, where whatever is added later covers what came before. The
 * terrace is therefore put together from the sky forward: wash and stars, moon and clouds, hills,
 * balustrade, floor and at last the signboard. The rooster and the meteor are drawn around 0, 0
 * and not from a corner, and in white.
 */
const marble = '#aeb4dc';

const milkyWay = () => glow(560, 260, 330, 200, '#8a6fe0', 0.5) + glow(170, 640, 330, 240, '#3fa6d9', 0.4);

/**
 * The rails and posts reach down to 938 and 942, while the floor starts at 936, so the floor has
 * to be drawn afterwards to cover their ends. The top rail overruns the picture by 10 on both
 * sides to keep its outlined ends out of sight.
 */
const balustrade = () =>
  outlined(box(-10, 872, 760, 16, 4), marble)
  + drawMany(24, (i) => outlined(box(i * 32 - 4, 888, 12, 50, 3), '#8d93c4', 2))
  + drawMany(6, (i) => {
    // Six posts stand at 10, 154 and so on to 730, evenly across the width of 740.
    const x = 10 + i * 144;
    return outlined(box(x - 13, 850, 26, 92, 4), marble) + outlined(oval(x, 840, 15, 17), '#d9dcf5');
  });

/** A round floor with the eight trigrams' spokes. */
const floor = () =>
  group(wash(740, 200, '#4a4f94', '#6f74b5'), 0, 936) + line('M0 936H740', 4)
  + outlined(oval(370, 1020, 290, 66), '#8d93c4') + outlined(oval(370, 1008, 290, 62), marble)
  + line(oval(370, 1008, 250, 50), 4, palette.gold)
  + drawMany(16, (i) => {
    // Sixteen directions, 22.5 degrees apart. The spokes are flattened to about a fifth of their
    // width, like the gilded oval of 250 by 50 around them, so they end inside it at 240 by 48.
    const [x, y] = [Math.cos(i * Math.PI / 8), Math.sin(i * Math.PI / 8)];
    return line(`M${370 + 200 * x} ${1008 + 39 * y}L${370 + 240 * x} ${1008 + 48 * y}`, 4, '#6f74b5');
  });

const signboard = () =>
  outlined(soft([[190, 170], [225, 116], [515, 116], [550, 170], [515, 224], [225, 224]], 12), '#cfd6ff', 4)
  + outlined(soft([[206, 170], [233, 128], [507, 128], [534, 170], [507, 212], [233, 212]], 8), '#27307a')
  + text('占 星', 370, 170, 66, { fill: '#dff3ff', outline: '#141a4a', width: 8 });

/** 740 by 1600. */
export const terrace = (): string =>
  wash(740, 950, '#0f1240', '#232a78', '#4f56ad') + milkyWay() + starfield(740, 800, 70)
  + glow(640, 330, 110, 110, '#fff3c9', 0.5)
  + fill('M652 280A52 52 0 1 0 690 352A44 44 0 0 1 652 280Z', '#fff3c9')
  + faded(cloud(90, 400, 0.9, '#6f78cf') + cloud(670, 640, 0.8, '#6f78cf'), 0.7)
  + hills(800, 36, 150, '#303682') + faded(group(pagoda(3, '#3d74b8'), 660, 850, 0.62), 0.75)
  + hills(870, 20, 110, '#252a6b') + balustrade() + floor()
  + group(wash(740, 480, '#1f2460', '#0f1036'), 0, 1120) + outlined(box(-10, 1106, 760, 34, 4), '#4a4f94')
  + drawMany(10, (i) => outlined(oval(37 + i * 74, 1123, 6), '#dff3ff', 2))
  + signboard();

/** 740 by 1600. */
export const deepSky = (): string =>
  wash(740, 1600, '#0b0d33', '#1d2168', '#3a2470') + group(milkyWay(), 0, 260) + starfield(740, 1400, 110)
  + hills(1470, 30, 160, '#141445');

/** The constellation that ten stars trace: a rooster, 740 by 1000 around 0, 0. */
export function rooster(): string {
  const body = blob([[-215, -330], [-140, -370], [-80, -300], [-40, -190], [90, -110], [200, -130], [255, 50],
    [130, 180], [-70, 180], [-240, 0], [-225, -170]]);
  // Each plume is given by its tip and a bend that pushes the curve outwards. For 170, -420, 20 it
  // leaves the body at 150, -90, passes 110, -315, reaches the tip and droops to 210, -350.
  const plumes = [[170, -420, 20], [265, -370, 70], [320, -220, 130]].map(([x, y, bend]) =>
    line(curve([150, -90], [90 + bend, y * 0.75], [x, y], [x + 40, y + 70]), 54, '#ffffff')
  );
  const comb = [[-205, -395], [-150, -425], [-98, -392]].map(([x, y]) => fill(oval(x, y, 34, 46), '#ffffff'));
  // The parts are joined first and faded as one, so that their overlaps do not show as brighter
  // patches.
  return faded(
    plumes.join('') + comb.join('') + fill(body, '#ffffff')
      + fill(soft([[-215, -315], [-320, -270], [-215, -235]], 6), '#ffffff')
      + fill(oval(-238, -195, 26, 42), '#ffffff')
      + line(
        'M70 170L90 350M90 350L30 380M90 350L140 380M-20 170L-30 340M-30 340L-95 368M-30 340L10 372',
        16,
        '#ffffff',
      ),
    0.24,
  );
}

/** A shooting star, to be tinted. Its head is at 0, 0 and it flies to the right. */
export const meteor = (): string =>
  fill(soft([[-250, 0], [0, -20], [0, 20]], 2), '#ffffff', 0.3)
  + fill(soft([[-170, 0], [0, -11], [0, 11]], 2), '#ffffff', 0.7)
  + glow(0, 0, 40, 40, '#ffffff', 0.9) + fill(oval(0, 0, 15), '#ffffff');

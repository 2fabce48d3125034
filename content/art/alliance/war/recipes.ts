/** The alliance war: two camps at dusk, the teams' badges, and the plan of a formation. */
import { atlas, centred, picture } from '../../../recipes.ts';
import { box, drawn, group, oval, palette, soft, star, text } from '../../board/index.ts';
import { raised } from '../../icons/index.ts';
import { fill, flat, line, outlined, piece } from '../../kit/surfaces.ts';
import { backdrop, cloud, hills, prop, wash } from '../../modes/scenery.ts';
import { drawMany, glow } from '../../places/brush.ts';

/**
 * Within each string the later piece covers the earlier one, so the glow has to precede the sun's
 * disc or it would veil it.
 */
const field = () =>
  backdrop(
    wash(740, 480, '#3a1d4e', '#a83a4a', '#f6a04c'),
    glow(370, 330, 330, 240, '#ffd98a', 0.6) + fill(oval(370, 300, 112), '#ffe2a0', 0.9),
    cloud(110, 130, 0.8, '#7a3058') + cloud(640, 170, 0.7, '#94385a'),
    hills(380, 34, 90, '#7a2f4a') + hills(440, 10, 160, '#56263f') + hills(560, 6, 200, '#3d1d36'),
    prop('siegeTower', 26, 450, 0.8) + prop('catapult', 716, 450, 0.7),
    prop('tent', 296, 444, 0.5) + prop('tent', 446, 444, 0.5) + prop('campfire', 370, 462, 0.5),
  );

/**
 * Drawn around 0, 0 so that it serves twice: as a picture of its own, 152 across in a frame of
 * 160, and scaled to about 100 in the middle of the plan.
 */
const clash = () =>
  centred(
    outlined(soft(star(0, 0, 76, 52, 10), 3), palette.red)
      + drawn(raised('swords', palette.steel, { size: 118 })),
    160,
  );

/**
 * The lower edge rises to 62 in the middle between corners at 92, which gives the cloth its
 * swallowtail. The rod is painted last and overlaps the cloth's top by 3 units.
 */
const unknown = () =>
  centred(
    outlined(soft([[-62, -84], [62, -84], [62, 92], [0, 62], [-62, 92]], 5), '#5a4a66')
      + outlined(box(-74, -95, 148, 14, 7), palette.wood) + text('?', 0, -8, 100, { fill: '#b9a8c8' }),
    154,
    198,
  );

/**
 * The text sits at -4, a little above the centre, because the shield narrows to a point below.
 */
const teamBadge = (team: number, colour: string) =>
  centred(
    outlined(soft([[-40, -26], [40, -26], [40, 12], [0, 28], [-40, 12]], 5), colour, 2.8)
      + text(`${team}队`, 0, -4, 30, { fill: palette.white }),
    86,
    60,
  );

/** Six positions, the front three nearest to the middle. `side` is -1 at the left. */
const ranks = (side: number, colour: string) =>
  drawMany(6, (place) => {
    // Places 0 to 2 stand 104 from the middle and 3 to 5 stand 200 away, in rows at 98, 174 and
    // 250. Place 4 at the left lands on 68, 174. The captions use the same distances, 104 + 96 *
    // row, so change both together.
    const [x, y] = [268 + side * (place < 3 ? 104 : 200), 98 + place % 3 * 76];
    return outlined(oval(x, y, 31), colour) + text(String(place + 1), x, y, 36, { fill: palette.white });
  })
  + ['前排', '后排'].map((name, row) =>
    text(name, 268 + side * (104 + 96 * row), 38, 28, { fill: palette.woodDark })
  ).join('');

/**
 * Measured from a corner at 0, 0, unlike the centred pictures. The clash sits at 268, 174, level
 * with the middle row; it reaches about 50 to each side, and the front ovals begin 73 from the
 * middle.
 */
const plan = () =>
  piece(
    536,
    304,
    3,
    flat(box(0, 0, 536, 304, 18), palette.paperDark),
    ranks(-1, palette.blue),
    ranks(1, palette.red),
    group(clash().svg, 268, 174, 0.66),
  );

export const recipes = [
  picture('UITextrue', 'image/allianceWar/field', field),
  atlas('UITextrue', 'allianceWar', () => ({
    clash: clash(),
    unknown: unknown(),
    plan: plan(),
    emptySlot: centred(
      fill(box(-39, -39, 78, 78, 14), '#c9a06a') + line(box(-39, -39, 78, 78, 14), 2.6, '#a87a48'),
      88,
    ),
  })),
  atlas('UITextrue', 'image/lianmeng', () => ({
    team_1: teamBadge(1, palette.red),
    team_2: teamBadge(2, palette.blue),
    team_3: teamBadge(3, palette.jade),
  })),
];

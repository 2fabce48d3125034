/** The expedition hub: the camp before the march, its flag, and a view of each mode's place for its card. */
import { atlas, type Drawing, picture } from '../../../recipes.ts';
import { box, clipped, drawn, gradient, group, mix, oval, palette } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';
import { fill, inner, line, piece, shadow } from '../../kit/surfaces.ts';
import { goldMine } from '../../places/atlas/mines.ts';
import { special } from '../../places/atlas/special.ts';
import { glow } from '../../places/brush.ts';
import { flame } from '../../places/props/thing.ts';
import { backdrop, cloud, gatehouse, hills, pagoda, prop, standard, starfield, wash } from '../scenery.ts';

/**
 * The size of every card; the dusk in `card` is set in fractions of it.
 */
const [WIDTH, HEIGHT] = [672, 188];

/** Words stand on the dark left half, the landmark in the middle, and a living figure at the right. */
function card(dark: string, sky: string, horizon: string, ...landmarks: string[]): Drawing {
  // One outline serves the shadow, the clip, the dusk and the border, so they keep the same
  // rounded corners.
  const outline = box(0, 0, WIDTH, HEIGHT, 20);
  // The dusk is laid over the landmarks, not under them. It is nearly opaque up to 0.3 of the
  // width, about 202, and gone at 0.56, about 376. A landmark further left is dimmed: at 338 the
  // dark still has about a fifth of full strength.
  const view = wash(WIDTH, HEIGHT, sky, horizon) + glow(570, 90, 170, 130, '#fff3c0', 0.7)
    + hills(112, 22, 90, mix(sky, dark, 0.3)) + hills(156, 7, 130, mix(horizon, dark, 0.55))
    + landmarks.join('')
    + gradient('linear', 'dusk', 'x1="0" y1="0" x2="1" y2="0"', [0.3, dark, 0.94], [0.56, dark, 0])
    + fill(outline, 'url(#dusk)');
  // The shadow stays outside the clip, which would cut it off, and the two borders come last so
  // that the view cannot cover them.
  const layers = [
    shadow(outline),
    clipped('card', outline, view),
    line(outline, 4),
    line(inner(WIDTH, HEIGHT, 7, 14), 2.4, '#f6c867'),
  ];
  return { ...piece(WIDTH, HEIGHT, 10, ...layers), density: 1.3 };
}

/**
 * The keys name the pieces in the atlas. Each card gives its dark, sky and horizon colours, then
 * its landmarks from back to front; in `campWar` the middle flag is last and so stands before the
 * other two. Apart from the stars, landmarks are placed from 338 to 480 or from 620 on, which
 * leaves the lit space around 570 to the living figure. Keep that gap when adding one.
 */
const cards = () => ({
  trial: card(
    '#3d2a78',
    '#6a62c8',
    '#f0c4d8',
    starfield(WIDTH, 80, 14),
    group(pagoda(3, '#7a4f9e'), 420, 186, 0.86),
    cloud(400, 176, 0.6),
    cloud(640, 60, 0.45),
  ),
  bossChallenge: card(
    '#6e1a2a',
    '#c9483b',
    '#ffb46a',
    prop('rack', 410, 172, 0.8),
    prop('brazier', 478, 182, 0.55),
    prop('banner', 630, 180, 0.75),
  ),
  caverns: card(
    '#4a2c1e',
    '#7a5440',
    '#e0a85a',
    prop('crystals', 372, 176, 0.8, special.cavern),
    prop('mineCart', 446, 180, 0.75, goldMine),
    prop('crystals', 646, 180, 0.7, goldMine),
  ),
  campWar: card(
    '#1f4a5e',
    '#5fa8c9',
    '#ffe6b0',
    group(standard('魏', palette.blue), 338, 190, 0.62, -8),
    group(standard('吴', palette.jade), 436, 200, 0.62, 8),
    group(standard('蜀', palette.amber), 388, 178, 0.74),
  ),
  invasion: card(
    '#34142e',
    '#7a1f3a',
    '#ff8a3a',
    flame(372, 186, 1.1).paint,
    prop('deadTree', 430, 184, 0.7),
    flame(480, 192, 0.8).paint,
    flame(650, 190, 1.2).paint,
  ),
  arena: card(
    '#7a3416',
    '#f0a03a',
    '#ffeab0',
    prop('drum', 396, 178, 0.85),
    prop('target', 470, 178, 0.6),
    prop('lantern', 644, 184, 0.7),
  ),
  crossArena: card(
    '#182c66',
    '#2f5ab8',
    '#a8e6f0',
    starfield(WIDTH, 90, 20),
    group(drawn(icons.gloryCoin()), 410, 84, 1.05),
    cloud(410, 156, 0.7),
    cloud(620, 176, 0.7),
  ),
  dragon: card(
    '#12463c',
    '#2f9a7c',
    '#e4f5b0',
    prop('column', 384, 186, 0.78),
    prop('treasure', 456, 180, 0.75, goldMine),
    group(drawn(icons.dragonPearl()), 462, 60, 0.55),
  ),
  gates: card(
    '#34405a',
    '#7f9fc9',
    '#f6e3d0',
    cloud(620, 50, 0.5),
    group(gatehouse(palette.jade, true), 416, 180, 0.62),
  ),
  kingRoad: card(
    '#6a2050',
    '#d0587a',
    '#ffd98a',
    prop('throne', 414, 180, 0.85),
    group(drawn(icons.crown()), 476, 44, 0.5, 14),
    prop('lion', 646, 182, 0.55),
  ),
});

/**
 * The ground is laid over the scene from 262 down, after the tents and the rest, so it hides the
 * lower part of the sky and trims what reaches below that line. The stroke at 262 then covers the
 * seam. Things stand at 262 for this reason, and the ground's 1340 carries it past the foot of a
 * view 1600 high.
 */
const camp = () =>
  backdrop(
    wash(740, 340, '#5a4a9a', '#f08a6a', '#ffd9a0') + glow(370, 220, 300, 170, '#fff3c0', 0.8)
      + fill(oval(370, 214, 70), '#ffedb0') + cloud(130, 130, 0.6) + cloud(620, 150, 0.5)
      + hills(196, 26, 110, '#b8708a') + hills(236, 10, 150, '#7a4a6a')
      + prop('tent', 250, 262, 0.7) + prop('tent', 500, 262, 0.62) + prop('campfire', 376, 262, 0.55)
      + prop('horse', 660, 262, 0.6) + prop('spikes', 60, 264, 0.6)
      + group(wash(740, 1340, '#5d3646', '#3a2038'), 0, 262) + line('M0 262H740', 5),
  );

/**
 * The flag joins the cards under its own name, so no card may be called `flag`. Its frame puts 0,
 * 0 at the middle of the lower edge, the point on which the standard is placed.
 */
export const recipes = [
  picture('UITextrue', 'image/hub/camp', camp),
  atlas('UITextrue', 'hub', () => ({
    ...cards(),
    flag: { svg: standard('征', palette.red), left: -100, top: -216, width: 200, height: 216 },
  })),
];

/** The lord's puppet, with a skin for every dress, mount and weapon, and the puppet of his wings. */
import { puppet, type PuppetDrawing, type Recipe } from '#content/recipes';
import { type Figure, join, type Part } from '../board/index.ts';
import { cycle } from '../motion/acting.ts';
import { shadowed, withShadow } from '../motion/actors.ts';
import { crownOf, marked } from '../motion/marks.ts';
import { withUsualStance } from '../motion/stance.ts';
import { lordClips } from './clips.ts';
import { held, lordFigure, mountFigure } from './figure.ts';
import { mounts, saddlePoint } from './mounts/index.ts';
import { skins } from './skins.ts';
import { tools } from './tools.ts';
import { divineWeapons } from './weapons.ts';
import { wings, wingsFigure } from './wings/index.ts';

const scale = 0.56;
/** Windows show him twice as large as the field does. */
const density = 2.6;

/** The glove is worn over the hand that holds the other weapons. */
const gloveNumber = 9;

function lordPuppet(): PuppetDrawing {
  const dresses = skins.map((skin) => withUsualStance(lordFigure(skin)));
  const [rider] = dresses;
  const [crownX, crownY] = crownOf(rider);
  const figures: Record<string, Figure> = {};

  skins.forEach(({ body }, i) => figures[body] = withShadow(marked(dresses[i], lordClips), 130));
  for (const mount of mounts) {
    const figure = marked(mountFigure(mount, rider), lordClips, [
      crownX + saddlePoint[0],
      crownY + saddlePoint[1],
    ]);
    figures[mount.skin] = withShadow(figure, 230);
  }

  const lends = (name: string, weapon: Part) => figures[name] = { parts: [weapon] };
  for (const { number, draw, size } of divineWeapons)
    lends(`t${number}`, held(draw(), size, number === gloveNumber ? 53 : 50));
  lends('t00', held(join()));
  lends('t0', held(tools.ironPickaxe()));
  lends('t01', held(tools.silverPickaxe()));
  lends('t02', held(tools.goldPickaxe()));

  return { scale, density, skins: figures, clips: shadowed(lordClips) };
}

const wingsPuppet = (): PuppetDrawing => ({
  // They are shown at 0.7 of the lord's scale, with their roots between his shoulders.
  scale: scale / 0.7,
  density: density * 0.7,
  skins: Object.fromEntries(wings.map((pair) => [pair.skin, wingsFigure(pair)])),
  clips: { idle: cycle(1.7, [[0, {}], [0.5, { wingL: { turn: 9 }, wingR: { turn: -9 } }], [1, {}]]) },
});

export const recipes: Recipe[] = [
  puppet('resources', 'textrue/heropkSkin/zhugong', lordPuppet),
  puppet('resources', 'textrue/heropkSkin/wings', wingsPuppet),
];

/** The chat's emotes: a face that moves, and a thing beside it. */
import { emoteNames, emotePath } from '#rules/alliance/chat';
import { atlas, centred, type PuppetDrawing, troupe } from '../../../recipes.ts';
import { drawn, join, place } from '../../board/index.ts';
import { single } from '../../effects/combine.ts';
import { burst } from '../../effects/effect.ts';
import { blush, eyes, heads, mouths } from './faces.ts';
import { motions } from './motions.ts';
import { things } from './things.ts';

/**
 * One row of choices, read by position. The first five entries are keys of the tables of parts, so
 * a name that no table has fails to compile.
 */
type Emote = [
  who: keyof typeof heads,
  eyes: keyof typeof eyes,
  mouth: keyof typeof mouths,
  thing: keyof typeof things,
  motion: keyof typeof motions,
  /** A colour that the whole head takes on. */
  tint?: string,
];

/**
 * An emote name from the rules without a row here is a type error. The order of the rows doesn't
 * matter, since the numbering follows emoteNames.
 */
const emotes: Record<typeof emoteNames[number], Emote> = {
  点赞: ['lord', 'wink', 'laugh', 'thumb', 'nod'],
  敬礼: ['chicken', 'open', 'flat', 'salute', 'breathe'],
  生气: ['chicken', 'angry', 'roar', 'temper', 'shake', '#ff6a4a'],
  哭了: ['lord', 'tears', 'cry', 'tears', 'shake'],
  鸡你太美: ['chicken', 'wink', 'smirk', 'ball', 'dance'],
  滑稽: ['lord', 'side', 'smirk', 'shine', 'sway', '#ffd94f'],
  爱了: ['chicken', 'hearts', 'laugh', 'hearts', 'jump'],
  枪毙: ['lord', 'aiming', 'none', 'pistol', 'breathe'],
  石化: ['lord', 'dots', 'flat', 'cracks', 'breathe', '#8f98a6'],
  可爱: ['lord', 'wet', 'cat', 'paws', 'sway'],
  刀他: ['chicken', 'angry', 'smirk', 'cleaver', 'nod'],
  害怕: ['lord', 'wet', 'chatter', 'shivers', 'shake', '#8fd4ff'],
  吃瓜: ['lord', 'side', 'none', 'melon', 'nod'],
  害羞: ['chicken', 'happy', 'smile', 'shy', 'sway', '#ffb0b8'],
  相信光: ['chicken', 'glowing', 'flat', 'beam', 'breathe', '#b9c4cf'],
  汗: ['lord', 'flat', 'flat', 'sweat', 'breathe'],
  '？？？': ['chicken', 'odd', 'smile', 'questions', 'sway'],
  惊讶: ['lord', 'dots', 'oh', 'alarm', 'jump'],
  吐了: ['lord', 'cross', 'oh', 'sick', 'heave', '#b5dc8a'],
  Hi: ['chicken', 'happy', 'laugh', 'wave', 'sway'],
  鄙视: ['lord', 'flat', 'sad', 'thumbDown', 'breathe'],
  无所谓: ['chicken', 'shut', 'flat', 'shrug', 'nod'],
  炸弹: ['chicken', 'dots', 'oh', 'bomb', 'shake'],
  抠鼻: ['lord', 'smug', 'flat', 'finger', 'breathe'],
  Varnook: ['chicken', 'shades', 'smirk', 'notes', 'dance'],
  大笑: ['chicken', 'joy', 'roar', 'laughter', 'jump'],
};

/**
 * The keys of the motions run from 0 to 1 and are shares of this time: a single swing turns back
 * after 0.8 seconds, and one that is repeated twice is done by then.
 */
const ROUND_SECONDS = 1.6;
/** The box of 100 and its outlines fill 150 of the view. */
const SCALE = 1.32;

/**
 * Blush lies over the head and under the mouth and the eyes. The gaps in the pattern skip the
 * thing and the motion, which puppetOf reads. The size of 0.92 leaves some room for what moves
 * beside the head.
 */
const faceOf = ([who, look, mouth, , , tint]: Emote) =>
  place(join(heads[who](tint), blush(0.5), mouths[mouth][who](), eyes[look]()), 0, 3, 0, 0.92);

/**
 * The face is a single sprite with the emote's motion. The sprites of the thing follow it in the
 * list with motions of their own, so they don't nod or shake along with the head.
 */
function puppetOf(emote: Emote): PuppetDrawing {
  const [, , , thing, motion] = emote;
  const effect = burst(ROUND_SECONDS, [[faceOf(emote), motions[motion]], ...things[thing]()]);
  return { ...single(effect, 'animation', SCALE), density: 1.5 };
}

/**
 * Clip numbers start at 1 and come from the place in emoteNames, so a name put in the middle
 * renumbers those after it. The atlas gets the still face of Hi, without its wing or its word.
 */
export const recipes = [
  troupe(
    'resources',
    'emotes',
    () => Object.fromEntries(emoteNames.map((name, index) => [emotePath(index + 1), puppetOf(emotes[name])])),
  ),
  atlas('UITextrue', 'chat', () => ({ emotes: centred(drawn(faceOf(emotes.Hi)), 104) })),
];

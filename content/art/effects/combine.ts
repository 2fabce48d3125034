/** How effects are put together into the puppets that the game asks for. */
import type { PuppetDrawing } from '#content/recipes';
import { type Clip, ink, mapValues, mix, type Part, rimWidth } from '../board/index.ts';
import { type Effect, painted, shifted, still } from './effect.ts';

/** The same effect under other joint names, so that it can share a puppet. */
function renamed({ parts, clips }: Effect, prefix: string): Effect {
  const own = (name: string) => name === 'all' ? name : prefix + name;
  return {
    parts: parts.map((part) => ({ ...part, name: own(part.name), parent: part.parent && own(part.parent) })),
    clips: mapValues(clips, (clip) => ({
      ...clip,
      tracks: Object.fromEntries(Object.entries(clip.tracks).map(([name, keys]) => [own(name), keys])),
    })),
  };
}

/** What an effect plays when it is asked for a clip that it has under another name. */
const clipOf = ({ clips }: Effect, name: string): Clip => clips[name] ?? clips.animation ?? clips.loop;

/** Several effects in one, each under the names of the clips that it plays, parted by blanks. */
export function together(acts: Record<string, Effect>): Effect {
  const effects = Object.entries(acts).map(([plays, effect], i) => ({ plays, ...renamed(effect, `e${i}`) }));
  return {
    parts: effects.flatMap(({ parts }) => parts.map((part) => ({ ...part, hidden: true }))),
    clips: Object.fromEntries(
      effects.flatMap((effect) => effect.plays.split(' ').map((name) => [name, clipOf(effect, name)])),
    ),
  };
}

/** How far above the feet the game places a hit, in units of a drawing at its usual size. */
export const bodyHeight = 80;

/** The same effect further down; for what stands on the ground but is placed at the height of a body. */
export const lowered = ({ parts, clips }: Effect, depth: number): Effect => ({
  parts,
  clips: mapValues(clips, (clip) => ({
    ...clip,
    tracks: { ...clip.tracks, all: shifted(clip.tracks.all ?? still, [0, depth]) },
  })),
});

function inColour(found: string, colour: string): string {
  const [red, green, blue] = [1, 3, 5].map((at) => parseInt(found.slice(at, at + 2), 16));
  const light = (red * 0.3 + green * 0.59 + blue * 0.11) / 255;
  if (found === ink || Math.max(red, green, blue) - Math.min(red, green, blue) < 26) return found;
  return light < 0.6 ? mix(ink, colour, 0.3 + light * 1.16) : mix(colour, '#ffffff', (light - 0.6) * 2.2);
}

/** The same effect in another colour: light and dark stay, outlines too. */
export const dyed = ({ parts, clips }: Effect, colour: string): Effect => ({
  parts: parts.map((part) => ({
    ...part,
    art: painted(part.art.paint.replace(/#[0-9a-f]{6}\b/g, (found) => inColour(found, colour))),
  })),
  clips,
});

/** The skins of a general's effect: `t1`, then one colour for each of his costumes. */
export const costumes = (effect: Effect, ...colours: string[]): Record<string, Effect> => ({
  t1: effect,
  ...Object.fromEntries(colours.map((colour, i) => [`t${i + 2}`, dyed(effect, colour)])),
});

/** Line weight belongs to the screen: the larger an effect is shown, the finer its rim is drawn. */
function withRimFor(scale: number, part: Part): Part {
  const width = Math.max(6.5, 5.2 / scale).toFixed(1);
  return {
    ...part,
    art: painted(part.art.paint.replaceAll(`stroke-width="${rimWidth}"/>`, `stroke-width="${width}"/>`)),
  };
}

/**
 * A puppet whose skins may be different effects: each has joints of its own, and the first sets the pace.
 * `plays` are the names of its clips, parted by blanks; `scale` is view units for one unit of the drawing.
 */
export function skinned(looks: Record<string, Effect>, plays = 'animation', scale = 0.62): PuppetDrawing {
  const motions = [...new Set(Object.values(looks).map(({ clips }) => clips))];
  const skins = mapValues(
    looks,
    (effect) => renamed(effect, motions.length > 1 ? `s${motions.indexOf(effect.clips)}` : ''),
  );
  const merged = (name: string): Clip => {
    const clips = Object.values(skins).map((skin) => clipOf(skin, name));
    return { ...clips[0], tracks: Object.fromEntries(clips.flatMap(({ tracks }) => Object.entries(tracks))) };
  };
  return {
    scale,
    // What is shown large is soft anyway, and would fill a texture by itself.
    density: Math.min(1.5, 1 / scale + 0.1),
    skins: mapValues(skins, ({ parts }) => ({ parts: parts.map((part) => withRimFor(scale, part)) })),
    clips: Object.fromEntries(plays.split(' ').map((name) => [name, merged(name)])),
  };
}

/** A puppet with one look. */
export const single = (effect: Effect, plays?: string, scale?: number) =>
  skinned({ t1: effect }, plays, scale);

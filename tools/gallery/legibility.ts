/** Reports what a player on a small phone could not read or hit: small text, weak contrast, small touch areas. */
import {
  blend,
  centreOf,
  contains,
  contrast,
  FINGER,
  hexOf,
  Label,
  LEGIBLE,
  luminance,
  type Node,
  type Point,
  touch,
} from '#engine';
import { Matrix } from '#engine/geometry';
import { paintTree } from '#engine/views/paintTree';
import { LEAST_CONTRAST } from '#kit';
import { lineageOf, pathOf } from '#testing/Player';
import type { Photo } from './Camera.ts';
import { buttonsAmong, frontNodes, isMoving, isOnField, masksOf, quoted } from './front.ts';
import { type GlyphStroke, Recorder } from './recording.ts';

/** The least size of the count on an item cell. */
const LEAST_COUNT = 14;
/** The least size of what opens a locked button of the main screen, whose picture says more. */
const LEAST_LOCK = 18;
/** What a size may lack by rounding, and a touch area by the steps in which it is measured. */
const SIZE_TOLERANCE = 0.5;
const REACH_TOLERANCE = 2;

interface Character {
  fill: GlyphStroke;
  outline: GlyphStroke | undefined;
  /** The map from the space of the label's strokes to the world. */
  place: Matrix;
}

/** The characters of a label as they are drawn, without those that a mask hides. */
function charactersOf(node: Node): Character[] {
  const recorder = new Recorder();
  const masks = masksOf(node);
  paintTree(node, recorder);
  const strokes = recorder.strokes.filter((stroke) => 'character' in stroke);
  const place = lineageOf(node).reduceRight(
    (outer, one) => one.placeWithin(outer, new Matrix()),
    new Matrix(),
  );
  const layers = new Map<string, GlyphStroke[]>();
  for (const stroke of strokes) {
    const spot = `${stroke.x} ${stroke.y}`;
    layers.set(spot, [stroke, ...layers.get(spot) ?? []]);
  }
  // Outlines are drawn first; one alone is the shadow that an outline drops.
  return [...layers.values()].map(([fill, outline]) => ({ fill, outline, place }))
    .filter(({ fill }) => fill.shape.stroke < fill.shape.size / 40)
    .filter(({ fill }) => masks.every((mask) => contains(mask, place.apply(fill))));
}

const isCellCount = (node: Node) => node.name === 'num' && !!node.parent?.getChildByName('icon');

function leastSizeOf(node: Node): number {
  if (isCellCount(node)) return LEAST_COUNT;
  return node.name === 'label_unlock' ? LEAST_LOCK : LEGIBLE;
}

function smallText(node: Node, characters: Character[]): string[] {
  const sizes = characters.map(({ fill, place }) =>
    fill.shape.size * (isMoving(node) ? 1 : Math.hypot(place.c, place.d))
  );
  const size = Math.min(...sizes);
  const least = leastSizeOf(node);
  if (size >= least - SIZE_TOLERANCE) return [];
  const cause = size < node.require(Label).style.size - SIZE_TOLERANCE ? ', shrunk to fit' : '';
  return [`the text ${quoted(node)} is ${size.toFixed(0)} high${cause}; the least is ${least}`];
}

/** What a character stands on: the middle one, by lightness, of the colours above and below it. */
function groundOf({ fill: { x, y, shape }, place }: Character, photo: Photo): number {
  const around = [-0.4, 0, 0.4].flatMap((across) =>
    [-0.56, 0.56].map((up) =>
      photo.colourAt(place.apply({ x: x + across * shape.size, y: y + up * shape.size }))
    )
  );
  return around.sort((a, b) => luminance(a) - luminance(b))[around.length / 2];
}

/** Whether a character's colour shows anywhere across it; it doesn't below a banner or a shade. */
function isSeen({ fill: { x, y, shape }, place }: Character, colour: number, photo: Photo): boolean {
  const isAlike = (other: number) =>
    [16, 8, 0].every((shift) => Math.abs((colour >> shift & 255) - (other >> shift & 255)) <= 6);
  return [-0.2, 0, 0.2].some((up) =>
    Array.from({ length: shape.size }, (_, i) => ({ x: x + i - shape.size / 2, y: y + up * shape.size }))
      .some((point) => isAlike(photo.colourAt(place.apply(point))))
  );
}

function weakContrast(node: Node, characters: Character[], photo: Photo): string[] {
  const opacity = isMoving(node) ? 1 : lineageOf(node).reduce((share, one) => share * one.opacity / 255, 1);
  const weak = characters.flatMap((character) => {
    const { fill, outline } = character;
    const ground = outline?.tint ?? groundOf(character, photo);
    const shown = outline ? fill.tint : blend(ground, fill.tint, opacity);
    const ratio = contrast(shown, ground);
    return ratio < LEAST_CONTRAST && isSeen(character, shown, photo)
      ? { ratio, colour: fill.tint, ground, outline }
      : [];
  });
  // Single characters may touch a border or a picture; a colour is at fault when most of its characters are.
  const fault = weak.find(({ colour }) =>
    2 * weak.filter((one) => one.colour === colour).length
    > characters.filter(({ fill }) => fill.tint === colour).length
  );
  if (!fault) return [];
  const against = `${fault.outline ? 'outline' : 'ground'} ${hexOf(fault.ground)}`;
  return [
    `the text ${quoted(node)} in ${hexOf(fault.colour)} has a contrast of ${
      fault.ratio.toFixed(1)
    } on its ${against}`,
  ];
}

/** How far touches reach a button along a line through its middle, up to what a finger needs. */
function reachOf(button: Node, direction: Point): number {
  const middle = centreOf(button.getWorldBox());
  const masks = masksOf(button);
  const reaches = (distance: number) => {
    const point = { x: middle.x + direction.x * distance, y: middle.y + direction.y * distance };
    // The edge of a list is not the button's fault.
    return masks.some((mask) => !contains(mask, point)) || lineageOf(touch.targetAt(point)).includes(button);
  };
  let length = 0;
  for (const side of [-1, 1])
    for (let at = 1; length < FINGER && reaches(side * at); at += 2) length += 2;
  return length;
}

function smallTouchArea(button: Node): string[] {
  const width = reachOf(button, { x: 1, y: 0 });
  const height = reachOf(button, { x: 0, y: 1 });
  // A button that can't be reached at all is reported as covered.
  if (!width || Math.min(width, height) >= FINGER - REACH_TOLERANCE) return [];
  return [`the control ${pathOf(button)} is crowded: its touch area is ${width} × ${height}, not ${FINGER}`];
}

/** `photo` is the picture of what is shown now. */
export function findIllegible(photo: Photo): string[] {
  const nodes = frontNodes().filter((node) => !isOnField(node));
  const texts = nodes.filter(({ view }) => view instanceof Label).flatMap((node) => {
    const characters = charactersOf(node);
    return [...smallText(node, characters), ...weakContrast(node, characters, photo)];
  });
  return [...texts, ...buttonsAmong(nodes).flatMap(smallTouchArea)];
}

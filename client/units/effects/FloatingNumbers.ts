/**
 * All the numbers that rise from units, drawn by one view. A number is only a note of what and when: where it
 * is follows from its age when it is painted, so a hit costs no node and no action.
 */
import { assets, easings, type GlyphShape, Matrix, Node, type Painter, timers, View } from '#engine';
import { NumberKind } from '../records.ts';
import { type Flight, hasRoom, launch, presence, risen } from './numberFlight.ts';

interface Look {
  size: number;
  fill: number;
  outline: number;
  sign?: string;
  /** What is added to the thickness of the digits' strokes. */
  weight?: number;
  /** The scale that the number springs to. */
  grown: number;
}

const looks: Record<NumberKind, Look> = {
  [NumberKind.plain]: { size: 15, fill: 0xfff6df, outline: 0x8e2433, grown: 1.2 },
  [NumberKind.skill]: { size: 17, fill: 0xffd84a, outline: 0x6b2a14, grown: 1.2 },
  [NumberKind.poison]: { size: 13, fill: 0xd9a6ff, outline: 0x45205e, grown: 1.2 },
  [NumberKind.critical]: { size: 17, fill: 0xf0281e, outline: 0xfff6df, grown: 1.3, weight: 0.4 },
  [NumberKind.bleed]: { size: 13, fill: 0xff7a6e, outline: 0x571018, grown: 1.2 },
  [NumberKind.heal]: { size: 15, fill: 0x9bf078, outline: 0x1f5426, grown: 1.2, sign: '+' },
  [NumberKind.miss]: { size: 18, fill: 0xdfe8f2, outline: 0x43506a, grown: 1 },
  [NumberKind.fire]: { size: 13, fill: 0xffa640, outline: 0x6b1c10, grown: 1.2 },
};

const GROW_SECONDS = 0.25;

interface Line {
  readonly text: string;
  /** Where the middle of each character is, from the line's left end. */
  readonly middles: readonly number[];
  readonly width: number;
}

interface Note extends Flight {
  readonly kind: NumberKind;
  readonly text: string;
  /** The text with its measures, taken when the number is first painted. */
  line: Line | undefined;
}

const origin = new Matrix();
const shape: GlyphShape = { font: 'display', size: 0, stroke: 0 };

export class FloatingNumbers extends View {
  private readonly notes: Note[] = [];
  /** All digits are equally wide. */
  private readonly digitWidth = advanceOf('0');

  /** The view of a layer, made when it is first needed. */
  static on(layer: Node): FloatingNumbers {
    for (const { view } of layer.children) if (view instanceof FloatingNumbers) return view;
    return layer.addChild(new Node('piaozi')).addComponent(new FloatingNumbers());
  }

  /** The numbers that are in the air, oldest first. */
  get shown(): readonly Readonly<Note>[] {
    const { notes } = this;
    while (notes.length > 0 && presence(timers.now - notes[0].born) === 0) notes.shift();
    return notes;
  }

  showNumBytype(value: number, kind: NumberKind, x: number, y: number): void {
    if (!hasRoom(value, timers.now, this.shown)) return;
    const { size, grown, sign = '' } = looks[kind];
    const text = kind === NumberKind.miss ? '闪避' : sign + value;
    const textWidth = text.length * size * (kind === NumberKind.miss ? 1 : this.digitWidth);
    const width = (textWidth + 12) * grown;
    const height = (size + 3) * grown;
    launch({ value, kind, text, line: undefined, width, height, x, y, born: timers.now }, this.notes);
  }

  paint(painter: Painter): void {
    const { matrix, alpha } = painter;
    origin.compose(matrix, 1, 0, 0, 1, 0, 0);
    for (const note of this.shown) paintNote(painter, note, alpha);
  }
}

function paintNote(painter: Painter, note: Note, alpha: number): void {
  const { size, grown, fill, outline, weight = 0 } = looks[note.kind];
  const line = note.line ??= lineOf(note.text, size);
  const age = timers.now - note.born;
  const scale = age < GROW_SECONDS ? 0.1 + (grown - 0.1) * easings.elasticOut(age / GROW_SECONDS) : grown;
  painter.matrix.compose(origin, scale, 0, 0, scale, note.x, note.y + risen(age));
  const fade = presence(age);
  // The outline fades first, or it would darken the digits through which it then shows.
  painter.alpha = alpha * fade * fade;
  paintLine(painter, line, size, outline, size * 0.15 + weight);
  painter.alpha = alpha * fade;
  paintLine(painter, line, size, fill, weight);
}

function paintLine(painter: Painter, line: Line, size: number, tint: number, stroke: number): void {
  const { text, middles, width } = line;
  shape.size = size;
  shape.stroke = stroke;
  painter.tint = tint;
  for (let index = 0; index < middles.length; index++)
    painter.glyph(text[index], shape, middles[index] - width / 2, 0);
}

function lineOf(text: string, size: number): Line {
  let width = 0;
  const middles = Array.from(text, (character) => {
    const advance = advanceOf(character) * size;
    width += advance;
    return width - advance / 2;
  });
  return { text, middles, width };
}

const advanceOf = (character: string) => assets.fonts?.display.advances[character] ?? 1;

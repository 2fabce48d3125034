/**
 * All the numbers that rise from units, drawn by one view. A number is only a note of what and when: where it
 * is follows from its age when it is painted, so a hit costs no node and no action.
 */
import { assets, easings, type GlyphShape, Matrix, Node, type Painter, timers, View, whim } from '#engine';
import { NumberKind } from '../records.ts';

interface Look {
  size: number;
  fill: number;
  outline: number;
  sign?: string;
  /** The scale that it springs to. */
  grown: number;
}

const looks: Record<NumberKind, Look> = {
  [NumberKind.plain]: { size: 22, fill: 0xfff6df, outline: 0x8e2433, grown: 1.2 },
  [NumberKind.skill]: { size: 25, fill: 0xffd84a, outline: 0x6b2a14, grown: 1.2 },
  [NumberKind.poison]: { size: 19, fill: 0xd9a6ff, outline: 0x45205e, grown: 1.2 },
  [NumberKind.critical]: { size: 25, fill: 0xfff6df, outline: 0x8e2433, grown: 1.3 },
  [NumberKind.bleed]: { size: 19, fill: 0xff7a6e, outline: 0x571018, grown: 1.2 },
  [NumberKind.heal]: { size: 22, fill: 0x9bf078, outline: 0x1f5426, grown: 1.2, sign: '+' },
  [NumberKind.miss]: { size: 24, fill: 0xdfe8f2, outline: 0x43506a, grown: 1 },
  [NumberKind.fire]: { size: 19, fill: 0xffa640, outline: 0x6b1c10, grown: 1.2 },
};

const RISE = 80;
const RISE_SECONDS = 0.5;
const GROW_SECONDS = 0.25;
const FADE_SECONDS = 0.25;
/** More than these nobody can read; the oldest give way. */
const MOST = 40;

type Drift = readonly [x: number, y: number];

/** Numbers that start from one spot at one time fan out like this, or a volley would read as one. */
const fan: Drift[] = [[0, 0], [-64, -26], [64, -26], [0, -54], [-56, 26], [56, 26], [-72, -80], [72, -80]];

interface Note {
  value: number;
  kind: NumberKind;
  x: number;
  y: number;
  born: number;
  /** Made when it is first painted. */
  text: string;
  drift: Drift;
}

const origin = new Matrix();
const place = new Matrix();
const shape: GlyphShape = { font: 'display', size: 0, stroke: 0 };

export class FloatingNumbers extends View {
  private readonly notes: Note[] = [];
  private oldest = 0;

  /** The view of a layer, made when it is first needed. */
  static on(layer: Node): FloatingNumbers {
    const own = layer.getChildByName('piaozi') ?? layer.addChild(new Node('piaozi'));
    return own.view instanceof FloatingNumbers ? own.view : own.addComponent(new FloatingNumbers());
  }

  /** What is in the air, oldest first. */
  get shown(): readonly Readonly<Note>[] {
    const { notes, oldest } = this;
    return [...notes.slice(oldest), ...notes.slice(0, oldest)]
      .filter(({ born }) => timers.now - born < RISE_SECONDS + FADE_SECONDS);
  }

  showNumBytype(value: number, kind: NumberKind, x: number, y: number): void {
    this.notes[this.oldest] = { value, kind, x, y, born: timers.now, text: '', drift: fan[0] };
    this.oldest = (this.oldest + 1) % MOST;
  }

  paint(painter: Painter): void {
    const { matrix, alpha } = painter;
    origin.compose(matrix, 1, 0, 0, 1, 0, 0);
    const { shown } = this;
    for (const note of shown) {
      if (!note.text) layOut(note, shown);
      paintNote(painter, note, alpha);
    }
  }
}

function layOut(note: Note, others: readonly Note[]): void {
  const rivals = others.filter(({ text, x, y, born }) => {
    return text && Math.abs(x - note.x) < 60 && Math.abs(y - note.y) < 40 && note.born - born < 0.3;
  });
  note.drift = fan.find((drift) => rivals.every((rival) => rival.drift !== drift)) ?? whim.pick(fan);
  note.text = note.kind === NumberKind.miss ? '闪避' : (looks[note.kind].sign ?? '') + shortened(note.value);
}

function paintNote(painter: Painter, note: Note, alpha: number): void {
  const look = looks[note.kind];
  const age = timers.now - note.born;
  const risen = easings.sineOut(Math.min(1, age / RISE_SECONDS));
  const scale = 0.1 + (look.grown - 0.1) * easings.elasticOut(Math.min(1, age / GROW_SECONDS));
  painter.matrix.compose(
    origin,
    scale,
    0,
    0,
    scale,
    note.x + note.drift[0] * risen,
    note.y + (RISE + note.drift[1]) * risen,
  );
  const fade = Math.min(1, (RISE_SECONDS + FADE_SECONDS - age) / FADE_SECONDS);
  // The outline fades first, or it would darken the digits through which it then shows.
  painter.alpha = alpha * fade * fade;

  let width = 0;
  for (const character of note.text) width += advanceOf(character) * look.size;
  if (note.kind === NumberKind.critical) paintBurst(painter, width + 34, look.size * 2.5);
  paintText(painter, note.text, look.size, -width / 2, look.outline, look.size * 0.14);
  painter.alpha = alpha * fade;
  paintText(painter, note.text, look.size, -width / 2, look.fill, 0);
}

function paintBurst(painter: Painter, width: number, height: number): void {
  const frame = assets.frame('textrue/units/burst');
  if (!frame || !painter.has(frame)) return;
  painter.tint = 0xffffff;
  painter.picture(frame, place.compose(painter.matrix, width, 0, 0, -height, -width / 2, height / 2));
}

function paintText(
  painter: Painter,
  text: string,
  size: number,
  left: number,
  tint: number,
  stroke: number,
): void {
  shape.size = size;
  shape.stroke = stroke;
  painter.tint = tint;
  let x = left;
  for (const character of text) {
    const advance = advanceOf(character) * size;
    painter.glyph(character, shape, x + advance / 2, 0);
    x += advance;
  }
}

const advanceOf = (character: string) => assets.fonts?.display.advances[character] ?? 1;

function shortened(value: number): string {
  if (value < 1e5) return String(value);
  const [amount, unit] = value < 1e8 ? [value / 1e4, '万'] : [value / 1e8, '亿'];
  return (amount < 100 ? amount.toFixed(1) : Math.floor(amount)) + unit;
}

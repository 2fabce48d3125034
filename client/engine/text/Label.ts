import type { FontName } from '../assets/format.ts';
import { hexOf, multiply, rgb } from '../colour.ts';
import { type GlyphShape, type Painter, View } from '../views/View.ts';
import { parseMarkup, type Span, type SpanStyle } from './markup.ts';
import { type Line, typeset, withDots } from './typeset.ts';

/** `width` lies outside the characters; `drop` draws the outline once more, that much lower. */
export interface Outline {
  colour: string;
  width: number;
  drop?: number;
}

/** The least size that can be read on a small phone. */
export const LEGIBLE = 24;

export interface TextStyle {
  font: FontName;
  size: number;
  colour: string;
  /** Chooses what is drawn in place of each colour. */
  fitColour: ((colour: number, given: Outline | undefined) => number) | undefined;
  outline: Outline | undefined;
  /** Chooses the outline of each character by its colour, in place of the one that it was given. */
  fitOutline: ((colour: number, size: number, given: Outline | undefined) => Outline | undefined) | undefined;
  align: 'left' | 'center' | 'right';
  /** The height of a line, as a multiple of its size. */
  lineHeight: number;
  /** The text is markup; see `parseMarkup`. */
  rich: boolean;
  /** The box's fixed width. Without one, the box is as wide as the text. */
  width: number | undefined;
  /** Without a fixed width: the box is as wide as the text, up to this. */
  maxWidth: number | undefined;
  /** The most lines within a width; `Infinity` for a paragraph. More text shrinks by a fifth, then ends in dots. */
  lines: number;
  /** The text is a player's or a preview, so it ends in dots rather than become illegible. */
  mayCut: boolean;
}

const usualStyle: TextStyle = {
  font: 'plain',
  size: 22,
  colour: '#ffffff',
  outline: undefined,
  fitColour: undefined,
  fitOutline: undefined,
  align: 'center',
  lineHeight: 1.3,
  rich: false,
  width: undefined,
  maxWidth: undefined,
  lines: 1,
  mayCut: false,
};

const SHRINKS = [1, 0.93, 0.86, 0.8];
const UNSTYLED = {};

/** The fill or the outline of one character, placed from the lower left of the label's box. */
interface Mark extends GlyphShape {
  character: string;
  colour: number;
  x: number;
  y: number;
}

/** Plain or rich text. The node's size follows the text at once. */
export class Label extends View {
  /** The text didn't fit and ends in dots. */
  isCut = false;
  /** The width of the longest line. */
  textWidth = 0;
  private look: TextStyle;
  private spans: Span[] = [];
  private lines: Line[] = [];
  private marks: Mark[] | undefined = undefined;
  private fitting = false;

  constructor(private source = '', style: Partial<TextStyle> = {}) {
    super();
    this.look = { ...usualStyle, ...style };
  }

  override onAttach(): void {
    super.onAttach();
    this.fit();
  }

  get text(): string {
    return this.source;
  }

  set text(text: string) {
    if (text === this.source) return;
    this.source = text;
    this.fit();
  }

  /** The text without its markup. */
  get plainText(): string {
    return this.spans.map((span) => span.text).join('');
  }

  get style(): Readonly<TextStyle> {
    return this.look;
  }

  restyle(changes: Partial<TextStyle>): void {
    this.look = { ...this.look, ...changes };
    this.fit();
  }

  /** A width that a layout gives the node becomes the label's own. */
  override resized(): void {
    if (!this.fitting) this.restyle({ width: this.node.width });
  }

  paint(painter: Painter): void {
    const { tint } = painter;
    const { left, bottom } = this.node;
    this.marks ??= this.placeMarks();
    for (const mark of this.marks) {
      painter.tint = multiply(mark.colour, tint);
      painter.glyph(mark.character, mark, left + mark.x, bottom + mark.y);
    }
  }

  /** All outlines lie below all fills, or each would bite into the character before it. */
  private placeMarks(): Mark[] {
    const drop = this.look.outline?.drop;
    return [...drop ? this.layer(true, drop) : [], ...this.layer(true, 0), ...this.layer(false, 0)];
  }

  private layer(outlines: boolean, drop: number): Mark[] {
    const { node, look } = this;
    const marks: Mark[] = [];
    const indent = look.align === 'left' ? 0 : look.align === 'center' ? 0.5 : 1;
    let top = node.height - drop;
    for (const line of this.lines) {
      let x = (node.width - line.width) * indent;
      const height = this.heightOf(line);
      for (const { character, font, size, advance, style } of line.glyphs) {
        const outline = outlines ? this.outlineOf(style, size) : undefined;
        const stroke = outline?.width ?? 0;
        const colour = outline ? rgb(outline.colour) : this.colourOf(style);
        if (character !== ' ' && (stroke > 0 || !outlines)) {
          marks.push({ character, font, size, stroke, colour, x: x + advance / 2, y: top - height / 2 });
        }
        x += advance;
      }
      top -= height;
    }
    return marks;
  }

  private colourOf(span: SpanStyle): number {
    const { fitColour, colour } = this.look;
    const given = span.colour ?? rgb(colour);
    return fitColour ? fitColour(given, this.givenOutline(span)) : given;
  }

  private givenOutline({ outlineWidth: width, outlineColour }: SpanStyle): Outline | undefined {
    const { outline } = this.look;
    if (width === undefined) return outline;
    return { colour: hexOf(outlineColour ?? rgb(outline?.colour ?? '#000000')), width };
  }

  private outlineOf(span: SpanStyle, size: number): Outline | undefined {
    const { fitOutline } = this.look;
    const given = this.givenOutline(span);
    return fitOutline ? fitOutline(this.colourOf(span), size, given) : given;
  }

  private heightOf(line: Line): number {
    // A shrunk line keeps its height, so that its neighbours stay where they are.
    return Math.max(line.size, this.look.rich ? 0 : this.look.size) * this.look.lineHeight;
  }

  private fit(): void {
    const { rich, font, size, width, maxWidth, lines: most, mayCut } = this.look;
    const room = width ?? maxWidth;
    this.spans = rich ? parseMarkup(this.source) : [{ text: this.source, style: UNSTYLED }];
    let lines: Line[] = [];
    for (const shrink of SHRINKS) {
      if (mayCut && shrink < 1 && size * shrink < LEGIBLE) break;
      lines = typeset(this.spans, font, size, room, shrink, most > 1);
      // A broken word is better than smaller text.
      if (most > 1 && lines.length > most) lines = typeset(this.spans, font, size, room, shrink, false);
      this.isCut = room !== undefined && lines.length > most;
      if (!this.isCut) break;
    }
    if (this.isCut) lines = [...lines.slice(0, most - 1), withDots(lines[most - 1], font, room ?? 0)];
    this.lines = lines;
    this.marks = undefined;
    let widest = 0;
    let height = 0;
    for (const line of lines) {
      widest = Math.max(widest, line.width);
      height += this.heightOf(line);
    }
    this.textWidth = widest;
    this.fitting = true;
    this.node.setSize(width ?? widest, height);
    this.fitting = false;
  }
}

/** Characters, drawn once in white onto shared pages; text is then quads like everything else. */
import { CanvasSource, type WebGLRenderer } from 'pixi.js';
import type { FontName } from '../assets/format.ts';
import { clamp, type Matrix, type Rect } from '../geometry.ts';
import { hasEmoji } from '../text/characters.ts';
import type { GlyphShape } from '../views/View.ts';
import { fontFamilies, type Fonts } from './Fonts.ts';
import { Page } from './Pages.ts';
import { Stamp } from './Stamp.ts';
import { writeInto } from './Upload.ts';

/** The fonts for characters that a player types and the shipped fonts lack. */
const FALLBACK = '"Game Plain", sans-serif';
const DIGITS = '0123456789';
const SIDE = 1024;
/** When there are more sheets than this, all are dropped, and new ones begin with what is shown then. */
const MOST_SHEETS = 6;
/** The way from the middle of the em box down to the baseline, in em. */
const BASELINE = 0.38;

export interface GlyphCell {
  stamp: Stamp;
  /** The character's box around its middle, in em, y down. */
  left: number;
  top: number;
  width: number;
  height: number;
  /** The character has colours of its own, as an emoji has, and so takes neither the text's colour nor an outline. */
  isColoured: boolean;
}

interface Style extends GlyphShape {
  /** So many times larger than the text's size the characters are written. */
  scale: number;
  pixels: number;
  /** The outline's width in half pixels. */
  halves: number;
  cells: Map<string, GlyphCell>;
}

class Sheet {
  readonly page = new Page();
  readonly pen: CanvasRenderingContext2D;
  /** What was drawn since the last upload, a strip for each row. */
  readonly fresh: Rect[] = [];
  private x = 0;
  private top = 0;
  private bottom = 0;

  constructor() {
    const canvas = Object.assign(document.createElement('canvas'), { width: SIDE, height: SIDE });
    this.pen = canvas.getContext('2d', { willReadFrequently: true })!;
    Object.assign(this.pen, {
      fillStyle: '#fff',
      strokeStyle: '#fff',
      lineJoin: 'round',
      textAlign: 'center',
    });
    this.page.source = new CanvasSource({ resource: canvas, transparent: true });
  }

  /** Takes a free place, if there is one, and gives its top left corner. */
  take(width: number, height: number): [x: number, y: number] | undefined {
    if (this.x + width > SIDE) [this.x, this.top] = [0, this.bottom];
    if (this.top + height > SIDE) return undefined;
    this.bottom = Math.max(this.bottom, this.top + height);
    const strip = this.fresh.at(-1);
    if (strip?.y === this.top) {
      strip.width += width;
      strip.height = Math.max(strip.height, height);
    } else this.fresh.push({ x: this.x, y: this.top, width, height });
    return [(this.x += width) - width, this.top];
  }
}

/**
 * How many times larger text is written for a place that enlarges it, since a 2D canvas would blur it. In steps, so that
 * text which grows is not written anew for each frame.
 */
function writingScale({ a, b }: Matrix): number {
  const enlarged = Math.hypot(a, b);
  return enlarged < 1.2 ? 1 : Math.ceil(enlarged * 2) / 2;
}

/** Whether an emoji came in colours depends on the device's fonts, so the drawing itself has to tell. */
function hasColours(pen: CanvasRenderingContext2D, { x, y, width, height }: Rect): boolean {
  const { data } = pen.getImageData(x, y, width, height);
  const isDeep = (value: number) => value < 200;
  for (let at = 0; at < data.length; at += 4)
    if (data[at + 3] > 200 && data.subarray(at, at + 3).some(isDeep)) return true;
  return false;
}

export class Glyphs {
  private sheets: Sheet[] = [];
  private readonly styles = new Map<number, Style>();
  private density = 1;
  /** The style that was asked for last: the characters of a text come one after another. */
  private last: Style | undefined = undefined;

  /** Without a `renderer`, the sheets' canvases are drawn as they are. */
  constructor(private readonly fonts: Fonts, private readonly renderer?: WebGLRenderer) {}

  get bytes(): number {
    return this.sheets.length * SIDE * SIDE * 4;
  }

  /**
   * Drops all sheets when there are too many, or when the `density` has changed: the screen's pixels for a view unit.
   */
  beginFrame(density: number): void {
    if (density === this.density && this.sheets.length <= MOST_SHEETS) return;
    this.density = density;
    for (const { page } of this.sheets) page.source?.destroy();
    this.sheets = [];
    this.styles.clear();
    this.last = undefined;
  }

  /** The drawing of a character for the given place; none while its part of the font is on its way. */
  cell(character: string, { font, size, stroke }: GlyphShape, place: Matrix): GlyphCell | undefined {
    const scale = this.renderer ? 1 : writingScale(place);
    let style = this.last;
    if (style?.size !== size || style.stroke !== stroke || style.font !== font || style.scale !== scale)
      style = this.last = this.styleOf(font, size, stroke, scale);
    return style.cells.get(character) ?? this.add(character, style);
  }

  /** Sends what is new to the graphics chip, and no more: a whole sheet would take longer than a frame. */
  upload(): void {
    for (const { page: { source }, pen, fresh } of this.sheets) {
      if (!source || fresh.length === 0) continue;
      const strips = fresh.splice(0);
      if (!this.renderer) source.update();
      else {
        // PixiJS has set the context to multiply by the opacity, as for all our textures.
        writeInto(this.renderer, source, (gl) => {
          for (const { x, y, width, height } of strips)
            gl.texSubImage2D(
              gl.TEXTURE_2D,
              0,
              x,
              y,
              gl.RGBA,
              gl.UNSIGNED_BYTE,
              pen.getImageData(x, y, width, height),
            );
        });
      }
    }
  }

  /**
   * Draws a character, or for a digit all ten: a number that changes will want them, and one frame that draws ten
   * costs less than ten that draw one.
   */
  private add(character: string, { font, pixels, halves, cells }: Style): GlyphCell | undefined {
    if (!this.fonts.has(font, character)) return undefined;
    for (const one of DIGITS.includes(character) ? DIGITS : [character])
      cells.set(one, this.draw(one, font, pixels, halves / 2));
    return cells.get(character);
  }

  private styleOf(font: FontName, size: number, stroke: number, scale: number): Style {
    // A 2D canvas shows characters as large as they are written.
    const pixels = clamp((this.renderer ? Math.ceil : Math.round)(size * scale * this.density), 1, 400);
    const halves = Math.round(stroke * pixels / size * 2);
    const key = (pixels * 1024 + halves) * 2 + (font === 'display' ? 1 : 0);
    let style = this.styles.get(key);
    if (!style) this.styles.set(key, style = { font, size, stroke, scale, pixels, halves, cells: new Map() });
    return style;
  }

  private draw(character: string, font: FontName, pixels: number, stroke: number): GlyphCell {
    const sheet = this.sheets.at(-1) ?? this.newSheet();
    const { pen } = sheet;
    const isEmoji = hasEmoji(character);
    const inkAt = (size: number) => {
      pen.font = `${size}px "${fontFamilies[font]}", ${FALLBACK}`;
      return pen.measureText(character);
    };
    let ink = inkAt(pixels);
    // A family that the device's font doesn't know comes as its members side by side, in the place of one character.
    if (isEmoji && ink.width > pixels * 1.5) ink = inkAt(pixels * pixels * 1.2 / ink.width);
    const margin = Math.ceil(stroke) + 2;
    const left = Math.ceil(ink.actualBoundingBoxLeft) + margin;
    const above = Math.ceil(ink.actualBoundingBoxAscent) + margin;
    const width = Math.min(SIDE, left + Math.ceil(ink.actualBoundingBoxRight) + margin);
    const height = Math.min(SIDE, above + Math.ceil(ink.actualBoundingBoxDescent) + margin);
    const place = sheet.take(width, height);
    if (!place) {
      this.newSheet();
      return this.draw(character, font, pixels, stroke);
    }
    const [x, y] = place;
    pen.lineWidth = stroke * 2;
    if (stroke) pen.strokeText(character, x + left, y + above);
    pen.fillText(character, x + left, y + above);
    return {
      stamp: new Stamp(sheet.page).cut(x, y, width, height, SIDE, SIDE),
      left: -left / pixels,
      top: BASELINE - above / pixels,
      width: width / pixels,
      height: height / pixels,
      isColoured: isEmoji && hasColours(pen, { x, y, width, height }),
    };
  }

  private newSheet(): Sheet {
    const sheet = new Sheet();
    this.sheets.push(sheet);
    return sheet;
  }
}

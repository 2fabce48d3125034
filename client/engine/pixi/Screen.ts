// Mini-game hosts forbid code that is generated at run time; this makes PixiJS do without.
import 'pixi.js/unsafe-eval';
import { WebGLRenderer } from 'pixi.js';
import type { DrawingNeeds, FontName } from '../assets/format.ts';
import type { Downloads } from '../browser/Downloads.ts';
import { VIEW } from '../geometry.ts';
import type { ScenePainter } from '../views/paintTree.ts';
import { CanvasOutput } from './CanvasOutput.ts';
import { Fonts } from './Fonts.ts';
import { GlOutput } from './GlOutput.ts';
import { Glyphs } from './Glyphs.ts';
import { usesWebGl } from './graphicsCard.ts';
import { BACKGROUND, type Output } from './Output.ts';
import { Pages } from './Pages.ts';
import { Quads } from './Quads.ts';

const MOST_TEXTURE_UNITS = 32;
/** A 2D canvas binds nothing, so one batch takes as many pages as a vertex can name. */
const UNITS_OF_CANVAS = 256;

/** The canvas on which the view is drawn. */
export class Screen {
  readonly pages: Pages;
  readonly fonts: Fonts;
  private readonly glyphs: Glyphs;
  private readonly quads: Quads;
  private readonly output: Output;

  /** `renderer` is the setting of that name. */
  static async open(canvas: HTMLCanvasElement, downloads: Downloads, renderer?: string): Promise<Screen> {
    if (!usesWebGl(renderer)) return new Screen(canvas, downloads);
    const webGl = new WebGLRenderer();
    await webGl.init({
      canvas,
      ...VIEW,
      background: BACKGROUND,
      antialias: false,
      skipExtensionImports: true,
    });
    return new Screen(canvas, downloads, webGl);
  }

  private constructor(canvas: HTMLCanvasElement, downloads: Downloads, webGl?: WebGLRenderer) {
    const units = webGl
      ? Math.min(MOST_TEXTURE_UNITS, webGl.limits.maxBatchableTextures || MOST_TEXTURE_UNITS)
      : UNITS_OF_CANVAS;
    this.pages = new Pages(downloads, webGl);
    this.fonts = new Fonts(downloads);
    this.glyphs = new Glyphs(this.fonts, webGl);
    this.quads = new Quads(this.pages, this.glyphs, units);
    this.output = webGl ? new GlOutput(webGl, this.quads, units) : new CanvasOutput(canvas, this.quads);
  }

  /** How many pictures, characters and puppets can't be drawn yet; asking fetches and keeps them. */
  countMissing({ frames, characters, documents }: DrawingNeeds): number {
    let missing = documents.size;
    for (const { page } of frames) if (this.pages.lacks(page)) missing++;
    for (const font of Object.keys(characters) as FontName[])
      for (const character of characters[font]) if (!this.fonts.has(font, character)) missing++;
    return missing;
  }

  /** What it took to draw the last frame. */
  get load(): { quads: number; pages: number; drawCalls: number; textureBytes: number } {
    const { quads, pages, glyphs } = this;
    const shown = new Set(quads.batches.flatMap((batch) => batch.pages.filter(Boolean)));
    return {
      quads: quads.count,
      pages: shown.size,
      drawCalls: quads.batches.length,
      textureBytes: pages.bytes + glyphs.bytes,
    };
  }

  /** `density` is the device's pixels for a view unit. */
  setDensity(density: number): void {
    this.output.setDensity(density);
  }

  draw(paint: (painter: ScenePainter) => void): void {
    this.glyphs.beginFrame(this.output.density);
    this.quads.clear();
    paint(this.quads);
    this.glyphs.upload();
    this.output.draw();
  }
}

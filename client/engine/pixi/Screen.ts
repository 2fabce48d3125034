// Mini-game hosts forbid code that is generated at run time; this makes PixiJS do without.
import 'pixi.js/unsafe-eval';
import { CanvasRenderer, type Container, isWebGLSupported, type Renderer, WebGLRenderer } from 'pixi.js';
import type { DrawingNeeds, FontName } from '../assets/format.ts';
import type { Downloads } from '../browser/Downloads.ts';
import { clamp, VIEW } from '../geometry.ts';
import type { ScenePainter } from '../views/paintTree.ts';
import { CanvasOutput } from './CanvasOutput.ts';
import { Fonts } from './Fonts.ts';
import { GlOutput } from './GlOutput.ts';
import { Glyphs } from './Glyphs.ts';
import { Pages } from './Pages.ts';
import { Quads } from './Quads.ts';

const MOST_TEXTURE_UNITS = 32;

/** The canvas on which the view is drawn. */
export class Screen {
  readonly pages: Pages;
  readonly fonts: Fonts;
  private readonly glyphs: Glyphs;
  private readonly quads: Quads;
  private readonly output: { root: Container; update(): void };

  static async open(canvas: HTMLCanvasElement, downloads: Downloads, useWebGl = true): Promise<Screen> {
    const renderer = useWebGl && isWebGLSupported() ? new WebGLRenderer() : new CanvasRenderer();
    await renderer.init({
      canvas,
      ...VIEW,
      background: '#2a1420',
      antialias: false,
      skipExtensionImports: true,
    });
    return new Screen(renderer, downloads);
  }

  private constructor(readonly renderer: Renderer, downloads: Downloads) {
    const units = Math.min(MOST_TEXTURE_UNITS, renderer.limits.maxBatchableTextures || MOST_TEXTURE_UNITS);
    const webGl = renderer instanceof WebGLRenderer ? renderer : undefined;
    this.pages = new Pages(downloads, webGl);
    this.fonts = new Fonts(downloads);
    this.glyphs = new Glyphs(this.fonts, webGl);
    this.quads = new Quads(this.pages, this.glyphs, units);
    this.output = webGl ? new GlOutput(webGl, this.quads, units) : new CanvasOutput(this.quads);
    // Phones take the context from a page in the background. PixiJS then loads all textures anew, but still believes that
    // the old ones are bound to the units from the 16th on, which would draw black.
    renderer.canvas.addEventListener('webglcontextrestored', () => webGl?.texture.resetState());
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

  /** `density` is the device's pixels for a view unit. Below 1 the browser scales down, which keeps text whole. */
  setDensity(density: number): void {
    const resolution = clamp(Math.round(density * 20) / 20, 1, 2);
    if (resolution !== this.renderer.resolution) this.renderer.resize(VIEW.width, VIEW.height, resolution);
  }

  draw(paint: (painter: ScenePainter) => void): void {
    this.glyphs.beginFrame(this.renderer.resolution);
    this.quads.clear();
    paint(this.quads);
    this.glyphs.upload();
    this.output.update();
    this.renderer.render(this.output.root);
  }
}

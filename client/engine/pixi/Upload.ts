import { ImageSource, type TextureSource, type WebGLRenderer } from 'pixi.js';

/** Writes into a texture behind the back of PixiJS, which uploads only whole ones. */
export function writeInto(
  renderer: WebGLRenderer,
  source: TextureSource,
  write: (gl: WebGL2RenderingContext) => void,
): void {
  const { gl } = renderer;
  const { texture } = renderer.texture.getGlSource(source);
  const bound = gl.getParameter(gl.TEXTURE_BINDING_2D);
  gl.bindTexture(gl.TEXTURE_2D, texture);
  write(gl);
  gl.bindTexture(gl.TEXTURE_2D, bound);
}

/** The size of a strip. The browser stands still while one is copied, but not while the chip takes it in. */
const PIXELS_A_STRIP = 100_000;

/** A picture on its way to the graphics chip, strip by strip: a large one at once would take several frames' time. */
export class Upload {
  readonly source: ImageSource;
  private row = 0;

  /** Without a `renderer` that can take strips, the upload is left to the first drawing. */
  constructor(private readonly bitmap: ImageBitmap, private readonly renderer?: WebGLRenderer) {
    this.source = new ImageSource({ resource: bitmap, autoGenerateMipmaps: true, autoGarbageCollect: false });
  }

  get isDone(): boolean {
    return this.row === this.bitmap.height;
  }

  /** Uploads about so many pixels more, and tells how many that was. */
  advance(pixels: number): number {
    const { bitmap, renderer, source, row: first } = this;
    const { width, height } = bitmap;
    if (renderer?.context.webGLVersion !== 2) return width * (this.row = height);
    if (first === 0) this.allocate(renderer);
    const end = Math.min(height, first + Math.ceil(pixels / width));
    writeInto(renderer, source, (gl) => {
      while (this.row < end) {
        const rows = Math.min(end - this.row, Math.ceil(PIXELS_A_STRIP / width));
        gl.pixelStorei(gl.UNPACK_SKIP_ROWS, this.row);
        gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, this.row, width, rows, gl.RGBA, gl.UNSIGNED_BYTE, bitmap);
        this.row += rows;
      }
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
      gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MAX_LEVEL, 0);
    });
    return width * (end - first);
  }

  /** Adds the smaller versions, a third of the whole cost: until then the picture can be drawn, but shimmers. */
  refine(): void {
    const { renderer, source } = this;
    if (renderer?.context.webGLVersion !== 2) return;
    writeInto(renderer, source, (gl) => {
      gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MAX_LEVEL, source.mipLevelCount - 1);
      gl.generateMipmap(gl.TEXTURE_2D);
    });
  }

  /**
   * PixiJS leaves a texture empty when it knows no way to fill it, but would still clear it and compute its mipmaps, a
   * third of the whole cost. PixiJS needs both settings again after a lost context.
   */
  private allocate(renderer: WebGLRenderer): void {
    const { source } = this;
    const { uploadMethodId, width, height } = source;
    source.mipLevelCount = Math.floor(Math.log2(Math.max(width, height))) + 1;
    Object.assign(source, { uploadMethodId: 'none', autoGenerateMipmaps: false });
    renderer.texture.initSource(source);
    Object.assign(source, { uploadMethodId, autoGenerateMipmaps: true });
  }
}

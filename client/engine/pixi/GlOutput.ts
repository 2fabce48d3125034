/** Draws the quads with WebGL. Grey and rings are in the shader, so they don't end a batch; a mask is the scissor. */
import {
  Buffer,
  BufferUsage,
  Geometry,
  getBatchSamplersUniformGroup,
  GlProgram,
  RenderContainer,
  Shader,
  State,
  type VertexFormat,
  type WebGLRenderer,
} from 'pixi.js';
import { clamp, VIEW } from '../geometry.ts';
import type { Output } from './Output.ts';
import { QUAD_SIZE, type Quads, VERTEX } from './Quads.ts';

/**
 * Positions are in view units: x 0 becomes -1 and `VIEW.width` becomes 1. Both view sizes must be
 * even, as a half would make `.0` a malformed number. The last byte of `aLook` holds a signed
 * share: 0 gives -1, 127 gives 0 and 254 gives 1. Corner 3 becomes (0.5, 0.5), so `vCorner` is
 * measured from the quad's middle.
 */
const vertex = `
in vec2 aPosition; in vec2 aUv; in vec4 aColour; in vec4 aLook;
out vec2 vUv; out vec4 vColour; out vec3 vLook; out vec2 vCorner;
void main() {
  vUv = aUv;
  vColour = aColour;
  vLook = vec3(aLook.xy, aLook.w / 127.0 - 1.0);
  vCorner = vec2(mod(aLook.z, 2.0), floor(aLook.z / 2.0)) - 0.5;
  gl_Position = vec4(aPosition / vec2(${VIEW.width / 2}.0, ${VIEW.height / 2}.0) - 1.0, 0.0, 1.0);
}`;

/** Finds the vertex's texture by halving, since samplers can't be indexed by a variable. */
function sampling(from: number, to: number): string {
  // The range must hold at least one unit, or the halving would never end. The limits lie halfway
  // between whole numbers, so a slightly inexact interpolated unit still picks its own texture:
  // with 16 units, the first question is whether it is below 7.5.
  if (to - from === 1) return `texel = texture2D(uTextures[${from}], vUv, -0.7);`;
  const middle = (from + to) >> 1;
  return `if (vLook.x < ${middle - 0.5}) { ${sampling(from, middle)} } else { ${sampling(middle, to)} }`;
}

/**
 * A look of 2 or 3 is flat, and taking 2 off leaves 0 for coloured or 1 for grey. The discard
 * keeps a flat quad's transparent texels from marking the stencil. For a ring, the angle as a
 * share of a full turn is compared with the size of `vLook.z`, whose sign gives the direction:
 * 0.25 shows a quarter.
 */
const fragment = (units: number) => `
in vec2 vUv; in vec4 vColour; in vec3 vLook; in vec2 vCorner;
out vec4 finalColor;
uniform sampler2D uTextures[${units}];
void main() {
  vec4 texel;
  ${sampling(0, units)}
  float isFlat = step(1.5, vLook.y);
  if (isFlat > 0.5 && texel.a < 0.5) discard;
  vec3 colour = texel.rgb * vColour.rgb;
  colour = mix(colour, vec3(dot(colour, vec3(0.3, 0.59, 0.11))), vLook.y - 2.0 * isFlat);
  float shown = 1.0;
  if (vLook.z < 0.999) {
    shown = step(fract(sign(vLook.z) * atan(vCorner.x, -vCorner.y) / 6.2831853), abs(vLook.z));
  }
  finalColor = vec4(colour, texel.a) * vColour.a * shown;
}`;

/**
 * Two triangles that share the diagonal from corner 1 to corner 2. The second quad's indices are
 * therefore 4, 5, 6, 5, 7, 6.
 */
const CORNERS = [0, 1, 2, 1, 3, 2];

export class GlOutput implements Output {
  private readonly root = new RenderContainer({ render: () => this.render() });
  private readonly vertices = new Buffer({
    data: new Float32Array(QUAD_SIZE),
    usage: BufferUsage.VERTEX | BufferUsage.COPY_DST,
    shrinkToFit: false,
  });
  private readonly indices = new Buffer({
    data: new Uint32Array(6),
    usage: BufferUsage.INDEX | BufferUsage.COPY_DST,
  });
  private readonly state = State.for2d();
  private readonly geometry: Geometry;
  private readonly shader: Shader;

  constructor(private readonly renderer: WebGLRenderer, private readonly quads: Quads, units: number) {
    // `VERTEX` counts in words of four bytes, while the geometry wants bytes.
    const attribute = (format: VertexFormat, word: number) => ({
      buffer: this.vertices,
      format,
      stride: VERTEX.size * 4,
      offset: word * 4,
    });
    this.geometry = new Geometry({
      indexBuffer: this.indices,
      attributes: {
        aPosition: attribute('float32x2', VERTEX.position),
        aUv: attribute('unorm16x2', VERTEX.uv),
        aColour: attribute('unorm8x4', VERTEX.colour),
        aLook: attribute('uint8x4', VERTEX.look),
      },
    });
    this.shader = new Shader({
      glProgram: GlProgram.from({
        name: 'quads',
        vertex,
        fragment: fragment(units),
        preferredFragmentPrecision: 'highp',
      }),
      resources: { batchSamplers: getBatchSamplersUniformGroup(units) },
    });
    // Phones take the context from a page in the background. PixiJS then loads all textures anew, but still believes that
    // the old ones are bound to the units from the 16th on, which would draw black.
    renderer.canvas.addEventListener('webglcontextrestored', () => renderer.texture.resetState());
  }

  get density(): number {
    return this.renderer.resolution;
  }

  /** Below 1 the browser scales down, which keeps text whole. */
  setDensity(density: number): void {
    // Steps of 0.05 keep small changes from resizing the canvas: 1.33 becomes 1.35, and 0.8 is
    // raised to 1.
    const resolution = clamp(Math.round(density * 20) / 20, 1, 2);
    if (resolution !== this.density) this.renderer.resize(VIEW.width, VIEW.height, resolution);
  }

  /**
   * The buffers are filled first, because rendering the root calls `render` below, which draws
   * from them.
   */
  draw(): void {
    this.update();
    this.renderer.render(this.root);
  }

  private update(): void {
    const { floats, count } = this.quads;
    // Indices are made for all quads that `floats` has room for, not just this frame's, so they
    // are built anew only after that array has grown.
    const room = floats.length / QUAD_SIZE * 6;
    if (this.indices.data.length < room) {
      this.indices.data = Uint32Array.from(
        { length: room },
        (_, i) => Math.floor(i / 6) * 4 + CORNERS[i % 6],
      );
    }
    if (count) this.vertices.setDataWithSize(floats, count * QUAD_SIZE, true);
  }

  private render(): void {
    const { renderer, quads: { batches, count } } = this;
    if (!count) return;
    renderer.shader.bind(this.shader);
    renderer.state.set(this.state);
    renderer.geometry.bind(this.geometry, this.shader.glProgram);
    const { gl, resolution } = renderer;
    const pixels = (units: number) => Math.round(units * resolution);
    // The clear comes before the scissor test is enabled, which would confine it to one clip.
    gl.clear(gl.STENCIL_BUFFER_BIT);
    gl.stencilOp(gl.KEEP, gl.KEEP, gl.REPLACE);
    gl.enable(gl.SCISSOR_TEST);
    batches.forEach(({ first, pages, clip, flat }, index) => {
      if (flat) gl.enable(gl.STENCIL_TEST);
      else gl.disable(gl.STENCIL_TEST);
      // A pixel passes only if `flat` is greater than what the stencil holds, and then stores it.
      // Overlapping quads with the same number thus colour a pixel once, while a later batch with
      // a higher number can draw over it.
      gl.stencilFunc(gl.GREATER, flat, 0xff);
      gl.scissor(pixels(clip.x), pixels(clip.y), pixels(clip.width), pixels(clip.height));
      // Compares the arrays themselves, so batches that share one `pages` array keep their
      // bindings. A page's place in it is its texture unit.
      if (pages !== batches[index - 1]?.pages)
        pages.forEach((page, unit) => page?.source && renderer.texture.bind(page.source, unit));
      // A batch ends where the next begins, the last one at `count`: from quad 3 up to quad 5,
      // that is 12 indices from the 18th on.
      renderer.geometry.draw('triangle-list', ((batches[index + 1]?.first ?? count) - first) * 6, first * 6);
    });
    gl.disable(gl.SCISSOR_TEST);
    gl.disable(gl.STENCIL_TEST);
  }
}

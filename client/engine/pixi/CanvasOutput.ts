/** Draws the quads as PixiJS sprites, for browsers without WebGL. Grey is only darker here. */
import { Container, Graphics, Matrix, Rectangle, Sprite, Texture, type TextureSource } from 'pixi.js';
import { type Rect, VIEW } from '../geometry.ts';
import { QUAD_SIZE, type Quads, VERTEX } from './Quads.ts';

const GRAY = 0x8c8c8c;

/** Reads a quad back from its vertices, with y down. */
function quadAt({ floats }: Quads, index: number) {
  const at = (word: number) => (index * QUAD_SIZE + word) * 4;
  const { buffer } = floats;
  const corner = (i: number) => new Float32Array(buffer, at(i * VERTEX.size), 2);
  const shares = (word: number) =>
    Array.from(new Uint16Array(buffer, at(word), 2), (value) => value / 0xffff);
  const [x, y] = corner(0);
  const right = corner(1);
  const below = corner(2);
  const [red, green, blue, alpha, unit, effects, , sweep] = new Uint8Array(buffer, at(VERTEX.colour), 8);
  return {
    place: new Matrix(right[0] - x, y - right[1], below[0] - x, y - below[1], x, VIEW.height - y),
    uv: [...shares(VERTEX.uv), ...shares(VERTEX.size * 3 + VERTEX.uv)],
    tint: effects & 1 ? GRAY : red << 16 | green << 8 | blue,
    alpha: alpha / 255,
    sweep: sweep / 127 - 1,
    unit,
  };
}

export class CanvasOutput {
  readonly root = new Container();
  private readonly sprites: Sprite[] = [];
  private readonly textures = new WeakMap<TextureSource, Map<string, Texture>>();
  private masks: Container[] = [];

  constructor(private readonly quads: Quads) {}

  update(): void {
    const { batches, count } = this.quads;
    this.root.removeChildren();
    for (const mask of this.masks.splice(0)) mask.destroy();
    batches.forEach(({ first, clip, pages, flat }, batch) => {
      const group = this.clipped(clip);
      const end = batches[batch + 1]?.first ?? count;
      for (let step = 0; step < end - first; step++) {
        // The quads of a flat collage come front to back, but sprites are added back to front.
        const index = flat ? end - 1 - step : first + step;
        const quad = quadAt(this.quads, index);
        const source = pages[quad.unit]?.source;
        if (source) this.show(index, quad, source, group);
      }
    });
  }

  private clipped({ x, y, width, height }: Rect): Container {
    if (width >= VIEW.width && height >= VIEW.height) return this.root;
    return this.masked(this.root, new Graphics().rect(x, VIEW.height - y - height, width, height));
  }

  private masked(parent: Container, shape: Graphics): Container {
    const group = parent.addChild(new Container());
    group.mask = parent.addChild(shape.fill());
    this.masks.push(group, shape);
    return group;
  }

  private show(
    index: number,
    quad: ReturnType<typeof quadAt>,
    source: TextureSource,
    group: Container,
  ): void {
    const { place: { a, b, c, d, tx, ty }, sweep } = quad;
    const sprite = this.sprites[index] ??= new Sprite();
    const { width, height } = sprite.texture = this.textureOf(source, quad.uv);
    sprite.setFromMatrix(new Matrix(a / width, b / width, c / height, d / height, tx, ty));
    sprite.tint = quad.tint;
    sprite.alpha = quad.alpha;

    const middleX = tx + (a + c) / 2;
    const middleY = ty + (b + d) / 2;
    if (sweep < 1) {
      const top = -Math.PI / 2;
      const reach = Math.hypot(a + c, b + d);
      const sector = new Graphics().moveTo(middleX, middleY);
      group = this.masked(
        group,
        sector.arc(middleX, middleY, reach, top, top + sweep * 2 * Math.PI, sweep < 0),
      );
    }
    group.addChild(sprite);
  }

  private textureOf(source: TextureSource, [u0, v0, u1, v1]: number[]): Texture {
    const { width, height } = source;
    const x = Math.round(u0 * width);
    const y = Math.round(v0 * height);
    const rect = [x, y, Math.max(1, Math.round(u1 * width) - x), Math.max(1, Math.round(v1 * height) - y)];
    let known = this.textures.get(source);
    if (!known) this.textures.set(source, known = new Map());
    let texture = known.get(rect.join());
    if (!texture) known.set(rect.join(), texture = new Texture({ source, frame: new Rectangle(...rect) }));
    return texture;
  }
}

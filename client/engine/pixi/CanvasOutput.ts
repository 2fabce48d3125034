/** Draws the quads as PixiJS sprites, for browsers without WebGL. Grey is only darker here. */
import { Container, Graphics, Matrix, Rectangle, Sprite, Texture, type TextureSource } from 'pixi.js';
import { VIEW } from '../geometry.ts';
import { QUAD_SIZE, type Quads, VERTEX } from './Quads.ts';

const GRAY = 0x8c8c8c;

export class CanvasOutput {
  readonly root = new Container();
  private readonly sprites: Sprite[] = [];
  private readonly textures = new WeakMap<TextureSource, Map<string, Texture>>();
  private masks: Container[] = [];

  constructor(private readonly quads: Quads) {}

  update(): void {
    const { batches, count, floats } = this.quads;
    this.root.removeChildren();
    for (const mask of this.masks.splice(0)) mask.destroy();
    let batch = 0, group = this.root, groupClip = '';
    for (let index = 0; index < count; index++) {
      while (index >= batches[batch + 1]?.first) batch++;
      const quad = floats.subarray(index * QUAD_SIZE, (index + 1) * QUAD_SIZE);
      const source = batches[batch].pages[quad[VERTEX.unit]].source;
      const clip = quad.subarray(VERTEX.clip, VERTEX.size);
      if (clip.join() !== groupClip) [group, groupClip] = [this.clipped(clip), clip.join()];
      if (source) this.show(index, quad, source, group);
    }
  }

  private clipped([left, bottom, right, top]: Float32Array): Container {
    if (right - left >= VIEW.width && top - bottom >= VIEW.height) return this.root;
    return this.masked(this.root, new Graphics().rect(left, VIEW.height - top, right - left, top - bottom));
  }

  private masked(parent: Container, shape: Graphics): Container {
    const group = parent.addChild(new Container());
    group.mask = parent.addChild(shape.fill());
    this.masks.push(group, shape);
    return group;
  }

  private show(index: number, quad: Float32Array, source: TextureSource, group: Container): void {
    const [x, y, u0, v0] = quad,
      last = VERTEX.size * 3 + VERTEX.uv,
      colour = this.quads.words[index * QUAD_SIZE + VERTEX.colour];
    const a = quad[VERTEX.size] - x, b = y - quad[VERTEX.size + 1];
    const c = quad[VERTEX.size * 2] - x, d = y - quad[VERTEX.size * 2 + 1];
    const sprite = this.sprites[index] ??= new Sprite();
    const { width, height } = sprite.texture = this.textureOf(source, u0, v0, quad[last], quad[last + 1]);
    sprite.setFromMatrix(new Matrix(a / width, b / width, c / height, d / height, x, VIEW.height - y));
    sprite.tint = quad[VERTEX.gray]
      ? GRAY
      : ((colour & 0xff) << 16) | (colour & 0xff00) | ((colour >> 16) & 0xff);
    sprite.alpha = (colour >>> 24) / 255;

    const sweep = quad[VERTEX.sweep], middleX = x + (a + c) / 2, middleY = VIEW.height - y + (b + d) / 2;
    if (sweep < 1) {
      const top = -Math.PI / 2, reach = Math.hypot(a + c, b + d);
      const sector = new Graphics().moveTo(middleX, middleY);
      group = this.masked(
        group,
        sector.arc(middleX, middleY, reach, top, top + sweep * 2 * Math.PI, sweep < 0),
      );
    }
    group.addChild(sprite);
  }

  private textureOf(source: TextureSource, u0: number, v0: number, u1: number, v1: number): Texture {
    const { width, height } = source, x = Math.round(u0 * width), y = Math.round(v0 * height);
    const rect = [x, y, Math.max(1, Math.round(u1 * width) - x), Math.max(1, Math.round(v1 * height) - y)];
    let known = this.textures.get(source);
    if (!known) this.textures.set(source, known = new Map());
    let texture = known.get(rect.join());
    if (!texture) known.set(rect.join(), texture = new Texture({ source, frame: new Rectangle(...rect) }));
    return texture;
  }
}

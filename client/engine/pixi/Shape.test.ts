/*
 * Sends one picture through `Quads`, `ShapeReader` and `Changes`, the way to a 2D canvas, and
 * expects an equal second frame to yield no changed parts. Then one property is altered, and the
 * third frame must yield some.
 */
import type { TextureSource } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { Downloads } from '../browser/Downloads.ts';
import { Matrix } from '../geometry.ts';
import { Changes } from './Changes.ts';
import { Fonts } from './Fonts.ts';
import { Glyphs } from './Glyphs.ts';
import { Pages } from './Pages.ts';
import { Quads } from './Quads.ts';
import { ShapeReader } from './Shape.ts';

// PixiJS loads in a browser only. The stand-in is that of Pages.test.ts, since tests share their modules.
vi.mock('pixi.js', () => ({ Texture: { WHITE: { source: {} } }, ImageSource: class {} }));

const canvas = { width: 370, height: 800 };

// The picture spans 300 to 500 across, so the mask that ends at 480 cuts off its last 20 units.
test.each<[what: string, change: (quads: Quads) => void, sweep?: number]>([
  ['opacity', (quads) => quads.alpha = 0.9],
  ['colour', (quads) => quads.tint = 0xfff0ff],
  ['greyness', (quads) => quads.gray = true],
  ['mask', (quads) => quads.clip = { x: 0, y: 0, width: 480, height: 1600 }],
  ['ring', () => {}, 0.9],
])('a picture is drawn anew when its %s changes', (_, change, sweep) => {
  const downloads = new Downloads('');
  const pages = new Pages(downloads);
  // Set by hand, since `Quads` adds no quad for a page without a source.
  pages.get('chicken').source = { uid: 1, pixelWidth: 8, pixelHeight: 8 } as TextureSource;
  const quads = new Quads(pages, new Glyphs(new Fonts(downloads)), 1);
  const changes = new Changes(canvas.width, canvas.height);
  const reader = new ShapeReader();
  const place = new Matrix().compose(new Matrix(), 200, 0, 0, 200, 300, 600);
  const draw = (sweep?: number) => {
    quads.clear();
    // An undefined sweep falls back to 1, stored as 254; 0.9 becomes 241, which alters the shape's
    // number.
    quads.picture({ page: 'chicken', rect: [0, 0, 8, 8], width: 8, height: 8 }, place, 0, 0, 1, 1, sweep);
    return changes.find(reader.read(quads, canvas)).length;
  };
  draw();
  expect(draw(), 'parts of a frame without changes').toBe(0);
  // `clear` leaves alpha, tint, gray and clip alone, so this change lasts into the next draw.
  change(quads);
  expect(draw(sweep)).toBeGreaterThan(0);
});

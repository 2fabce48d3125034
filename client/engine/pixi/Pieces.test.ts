import type { TextureSource } from 'pixi.js';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Pieces } from './Pieces.ts';
import { Shape } from './Shape.ts';

// PixiJS loads in a browser only. The stand-in is that of Pages.test.ts, since tests share their modules.
vi.mock('pixi.js', () => ({ Texture: { WHITE: { source: {} } }, ImageSource: class {} }));

const SIDE = 10_000;

/** A large picture that is shown much smaller, for which a copy is made. */
function shapeOf(uid: number): Shape {
  const source = { uid, pixelWidth: SIDE, pixelHeight: SIDE, destroyed: false } as TextureSource;
  return Object.assign(new Shape(), { source, to: -1, tint: 0xffffff, a: SIDE / 4, d: SIDE / 4 });
}

test('copies of pictures go with their source, and if they take much memory, once they are not shown', () => {
  onTestFinished(() => void vi.unstubAllGlobals());
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => ({ drawImage() {} }) }) });
  const pieces = new Pieces();
  const [shown, hidden, lost] = [1, 2, 3].map(shapeOf);
  const copies = new Map([shown, hidden, lost].map((shape) => [shape, pieces.get(shape)]));
  const isKept = (shape: Shape) => pieces.get(shape) === copies.get(shape);
  pieces.beginFrame();
  expect([shown, hidden, lost].map(isKept)).toEqual([true, true, true]);
  lost.source.destroyed = true;
  pieces.beginFrame();
  expect([shown, lost].map(isKept)).toEqual([true, false]);
  for (let frame = 0; frame < 300; frame++) {
    pieces.beginFrame();
    pieces.get(shown);
  }
  expect([shown, hidden].map(isKept)).toEqual([true, false]);
});

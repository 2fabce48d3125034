/*
 * Compares what the 2D canvas draws with what WebGL draws, and checks its enlarged text. Both
 * cameras are opened once and shared by the tests, which shoot whatever scene was shown last into
 * a temporary folder and read the pixels back.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { afterAll, expect, test } from 'vitest';
import { jsx } from '#engine/jsx-runtime';
import { gallery as fights } from '#client/battle/hud/hud.gallery';
import { gallery as signIn } from '#client/shop/signIn/signIn.gallery';
import { SETTLE } from '#testing/shapes';
import { current, show, startEngine } from '#testing/engine';
import { Camera } from '#tools/gallery/Camera';
import { gallery as views } from '../engine.gallery.tsx';

const folder = mkdtempSync(join(tmpdir(), 'pictures-'));
const cameras = await Promise.all([Camera.open('webgl'), Camera.open('canvas')]);
afterAll(async () => {
  await Promise.all(cameras.map((camera) => camera.close()));
  rmSync(folder, { recursive: true });
});

/**
 * An error reported by the camera fails the test here, before pixels are compared.
 */
async function pictureBy(camera: Camera, name: string): Promise<Sharp> {
  const file = join(folder, name);
  expect((await camera.shoot(file)).errors).toEqual([]);
  return sharp(file).removeAlpha();
}

/** The mean colours of spots that are about as large as a character. */
const spotsBy = async (camera: Camera, name: string) =>
  (await pictureBy(camera, name)).resize(37, 80, { fit: 'fill' }).raw().toBuffer();

// One after another on the same canvas, where each leaves in place what the next doesn't change.
test.each([
  ['engine-views', views],
  ['hud-stage', fights],
  ['hud-home', fights],
  ['signIn-first-day', signIn],
])('the 2D canvas shows "%s" as WebGL does', async (name, gallery) => {
  gallery[name]();
  current.player?.wait(SETTLE);
  const [webGl, canvas] = await Promise.all(
    cameras.map((camera, index) => spotsBy(camera, `${name}-${index}.png`)),
  );
  // Small differences at edges average out in the spots, so the limit holds for the worst channel
  // of the worst spot: 200 against 221 passes, 200 against 222 fails.
  expect(Math.max(...webGl.map((value, index) => Math.abs(value - canvas[index])))).toBeLessThan(22);
});

test('on the 2D canvas, enlarged text is as sharp as text of that size', async () => {
  const pictures: Buffer[] = [];
  // Both pairs give letters 40 units high, 20 × 2 and 40 × 1, so the pictures must match byte for
  // byte.
  for (const [size, scale] of [[20, 2], [40, 1]]) {
    startEngine();
    show(jsx('label', { text: '恭喜获得', size, scale }));
    pictures.push(await (await pictureBy(cameras[1], `text-${size}.png`)).raw().toBuffer());
  }
  expect(pictures[0].equals(pictures[1])).toBe(true);
});

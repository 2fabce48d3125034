/*
 * Holds the content tools to the rules that their callers lean on: packing, patches between
 * drawings, looping sound, staleness, merging into manifests and the glyphs of the fonts. The
 * tests share no state, and those before the last feed small made-up inputs straight to the
 * functions. The last one reads the fonts and tables in the assets folder, so a build has to have
 * filled that folder first.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createFont } from 'fonteditor-core';
import { expect, onTestFinished, test } from 'vitest';
import type { BundleManifest, Frame } from '#engine/assets/format';
import { difference, rasterise, trimmed } from './bitmaps.ts';
import { assetsFolder, manifestOf } from './bundles.ts';
import { charactersInUse } from './characters.ts';
import type { Asset } from './jobs.ts';
import { arrange, largestPage } from './pages.ts';
import { runningOn } from './sounds.ts';
import { Sources } from './sources.ts';

test('frames are packed apart from each other, on pages that any graphics chip takes', () => {
  // Widths stay within 5 to 404 and heights within 5 to 304, far more area in all than one page
  // holds.
  const sizes = Array.from({ length: 300 }, (_, i) => ({
    width: 5 + i * 37 % 400,
    height: 5 + i * 91 % 300,
  }));
  const pages = arrange(sizes);
  expect(pages.length).toBeGreaterThan(1);
  // The set compares the objects themselves, so it reaches 300 only if no item was left out.
  expect(new Set(pages.flatMap(({ spots }) => spots.map(({ item }) => item))).size).toBe(sizes.length);
  for (const { width, height, spots } of pages) {
    expect(Math.max(width, height)).toBeLessThanOrEqual(largestPage);
    // The 2 repeats `padding` of `pages.ts`, which isn't exported; the repeated edges must fit and
    // stay apart too.
    const boxes = spots.map(({ item, x, y }) => ({
      left: x - 2,
      top: y - 2,
      right: x + item.width + 2,
      bottom: y + item.height + 2,
    }));
    expect(boxes.filter((box) => box.left < 0 || box.top < 0 || box.right > width || box.bottom > height))
      .toEqual([]);
    // The comparisons are strict because neighbours in a row may touch.
    const overlapping = boxes.filter((one) =>
      boxes.some((other) =>
        one !== other && one.left < other.right && other.left < one.right && one.top < other.bottom
        && other.top < one.bottom
      )
    );
    expect(overlapping).toEqual([]);
  }
  // Padding counts: 2048 + 2 × 2 = 2052 is over the limit.
  expect(() => arrange([{ width: largestPage, height: 10 }])).toThrow('fit on no page');
});

test('another face is a patch over the first, unless the first would show around it', () => {
  const draw = (svg: string) => rasterise(svg, { x: 0, y: 0, width: 20, height: 20 }, 1);
  const head = '<rect x="2" y="2" width="16" height="16" fill="red"/>';
  const patch = difference(draw(head), draw(head + '<rect x="8" y="8" width="2" height="2"/>'));
  // The patch reaches 2 pixels beyond the changed square on each side: 8 − 2 = 6, and 2 + 2 × 2 =
  // 6.
  expect(patch && trimmed(patch)).toMatchObject({ x: 6, y: 6, width: 6, height: 6 });
  // A patch laid on top can't take away the red around the small square, so there is none.
  expect(difference(draw(head), draw('<rect x="8" y="8" width="2" height="2"/>')))
    .toBeUndefined();
});

test('a loop runs on beyond both of its ends', () => {
  expect([...runningOn(Float32Array.of(1, 2, 3, 4), 2)]).toEqual([3, 4, 1, 2, 3, 4, 1, 2]);
  // Here 3 is more than the loop's length, so the run wraps round more than once at each end.
  expect([...runningOn(Float32Array.of(1, 2), 3)]).toEqual([2, 1, 2, 1, 2, 1, 2, 1]);
});

test('a family is stale when anything that it runs has changed, and only then', () => {
  const folder = mkdtempSync(join(tmpdir(), 'family-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const write = (name: string, text: string) => writeFileSync(join(folder, name), text);
  // A new `Sources` each time, so that nothing read before an edit is carried over.
  const fingerprint = () => new Sources().fingerprint(join(folder, 'recipes.ts'));
  write(
    'recipes.ts',
    `import {\n  type Hat,\n  hats,\n} from './hats.ts';\nimport type { Row } from './rows.ts';\nimport '#rules/roles';`,
  );
  write('hats.ts', `export * from './colours.ts';`);
  write('colours.ts', 'red');
  write('rows.ts', 'one');
  const before = fingerprint();
  // `rows.ts` is imported for its types alone, which are gone at run time.
  write('rows.ts', 'two');
  expect(fingerprint()).toBe(before);
  // `colours.ts` is reached only through `hats.ts`, so this shows that imports are followed
  // further than one step.
  write('colours.ts', 'blue');
  expect(fingerprint()).not.toBe(before);
});

test('families may add to one atlas, but none replaces what another made', () => {
  const frame: Frame = { page: 'page.webp', rect: [0, 0, 1, 1], width: 1, height: 1 };
  const asset = (entry: Asset['entry']): Asset => ({
    bundle: 'preBundle',
    path: 'props',
    entry,
    files: {},
    recipe: { family: '', index: 0 },
  });
  const atlas = (name: string) => asset({ kind: 'atlas', frames: { [name]: frame } });
  expect(manifestOf('preBundle', [atlas('coin'), atlas('wing')]).assets.props).toEqual({
    kind: 'atlas',
    frames: { coin: frame, wing: frame },
  });
  expect(() => manifestOf('preBundle', [atlas('coin'), atlas('coin')])).toThrow('frame coin');
  // Only two atlases can merge; another kind under the same path is refused.
  expect(() => manifestOf('preBundle', [atlas('coin'), asset({ kind: 'picture', frame })])).toThrow(
    'preBundle/props',
  );
});

test.each(['display', 'plain'] as const)('the %s font has what the game and players say', async (name) => {
  const tables = readdirSync(join(assetsFolder, 'resources'), { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('.json'))
    .map((path) => readFileSync(join(assetsFolder, 'resources', path), 'utf8'));
  const characters = [charactersInUse(new Sources()), '哈哈哼，猫咪昊萱', ...tables].join('');
  const { fonts }: BundleManifest = JSON.parse(readFileSync(join(assetsFolder, 'resources.json'), 'utf8'));
  const { cmap } = createFont(readFileSync(join(assetsFolder, fonts?.[name].file ?? '')), { type: 'ttf' })
    .get();
  // Spaces, emoji and other signs outside this list are not demanded of the fonts.
  const letters = characters.match(/[\p{Script=Han}!-~，。！？：；、（）…×]/gu) ?? [];
  // A character counts as lacking when it has no glyph or maps to glyph 0, the one for missing
  // characters.
  expect([...new Set(letters)].filter((letter) => !cmap[letter.codePointAt(0) ?? 0])).toEqual([]);
});

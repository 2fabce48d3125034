/*
 * Holds random marks against a reckoning made pixel by pixel. In each frame one of ten marks is
 * replaced, and every pixel whose list of marks changed must lie in a part that `find` returns. No
 * pixel may lie in two parts, since it would be drawn twice.
 */
import { expect, test } from 'vitest';
import { Chance } from '#rules/chance';
import { contains, type Rect } from '../geometry.ts';
import { Changes, type Mark } from './Changes.ts';

/**
 * Neither side divides evenly into the 10 columns and 20 rows of tiles, so rounded edges are tried
 * too: the columns begin at 0, 8, 17, 25 and so on.
 */
const WIDTH = 83;
const HEIGHT = 171;

/** The middles of all pixels. */
const pixels = Array.from({ length: WIDTH * HEIGHT }, (_, i) => ({
  x: i % WIDTH + 0.5,
  y: Math.floor(i / WIDTH) + 0.5,
}));

const chance = new Chance();

function anyMark(): Mark {
  const left = chance.int(0, WIDTH - 1);
  const top = chance.int(0, HEIGHT - 1);
  const right = chance.int(left + 1, WIDTH);
  const bottom = chance.int(top + 1, HEIGHT);
  return { left, top, right, bottom, number: chance.int(1, 1e9) };
}

/** For each pixel, all that is drawn there. */
const drawnBy = (marks: Mark[]) =>
  pixels.map((pixel) =>
    marks.filter(({ left, top, right, bottom }) =>
      contains({ x: left, y: top, width: right - left, height: bottom - top }, pixel)
    ).map(({ number }) => number).join()
  );

const timesIn = (parts: Rect[]) =>
  pixels.map((pixel) => parts.filter((part) => contains(part, pixel)).length);

test('what differs from the frame before is drawn anew, once', () => {
  const changes = new Changes(WIDTH, HEIGHT);
  const marks = Array.from({ length: 10 }, anyMark);
  expect(changes.find(marks), 'the first frame').toEqual([{ x: 0, y: 0, width: WIDTH, height: HEIGHT }]);
  for (let frame = 0; frame < 30; frame++) {
    const before = drawnBy(marks);
    marks[chance.int(0, 9)] = anyMark();
    const after = drawnBy(marks);
    const times = timesIn(changes.find(marks));
    expect(pixels.filter((_, i) => before[i] !== after[i] && times[i] === 0), 'forgotten pixels').toEqual([]);
    expect(Math.max(...times), 'times that a pixel is drawn').toBe(1);
    // `find` has stored the tiles of these same marks just before, so a second call must find
    // nothing.
    expect(changes.find(marks), 'parts of a frame without changes').toEqual([]);
  }
});

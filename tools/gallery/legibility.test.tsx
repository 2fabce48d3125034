/*
 * Checks the legibility report on small scenes, without a browser. Each case builds one node and
 * pairs it with a made-up photo, then matches the joined report against a pattern.
 */
import { expect, test } from 'vitest';
import { type Node, VIEW } from '#engine';
import { show, startEngine } from '#testing/engine';
import { findIllegible } from './legibility.ts';

const WHITE = 0xffffff;
const PALE = 0xdddddd;

/** White paper, with ink across the middle of the view, where the text stands. */
const photoOf = (ink: number) => ({
  // The ink is a thin band, so the ground samples, about 13 units above and below the centre of a
  // text of 24, still find white.
  colourAt: ({ y }: { y: number }) => Math.abs(y - VIEW.height / 2) < 3 ? ink : WHITE,
  errors: [],
});

const buttons = (pitch: number) => (
  <node>{[-pitch, 0, pitch].map((x) => <node x={x} width={60} height={60} button />)}</node>
);

// The pattern /^$/ expects no report at all. A scale of 0.8 makes 24 into 19.2, reported as 19.
test.each<[string, () => Node, number, RegExp]>([
  ['black text of 24', () => <label text="鸡" size={24} colour="#000" />, 0, /^$/],
  [
    'text that is scaled down',
    () => <label text="鸡" size={24} colour="#000" scale={0.8} />,
    0,
    /is 19 high/,
  ],
  ['text that has shrunk', () => <label text="鸡鸡" size={24} colour="#000" width={40} />, 0, /shrunk/],
  [
    'pale text on paper',
    () => <label text="鸡" size={24} colour="#ddd" />,
    PALE,
    /contrast of 1.4 on its ground/,
  ],
  ['pale text that something hides', () => <label text="鸡" size={24} colour="#ddd" />, WHITE, /^$/],
  [
    'pale text in a pale outline',
    () => <label text="鸡" size={24} colour="#ddd" outline={{ colour: '#aaa', width: 2 }} />,
    PALE,
    /on its outline/,
  ],
  ['small buttons with room', () => buttons(88), 0, /^$/],
  ['small buttons in a crowd', () => buttons(70), 0, /touch area is 70 × 88/],
])('the report on %s', (_, build, ink, report) => {
  // The rows hold functions so that their nodes are built only after the engine has started.
  startEngine();
  show(build());
  expect(findIllegible(photoOf(ink)).join('\n')).toMatch(report);
});

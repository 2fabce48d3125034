/*
 * Checks prices on buttons and the colours of text. The price tests start a player with a known
 * purse, show a button and read back its label; the last one runs plain colour functions and needs
 * no player.
 */
import { expect, test } from 'vitest';
import { contrast, Label, type Node, rgb } from '#engine';
import {
  Button,
  fitColour,
  fitOutline,
  LEAST_CONTRAST,
  type PriceTerms,
  rim,
  setPrice,
  tones,
  tooDear,
} from '#kit';
import { show, startCore } from '#testing';
import { setPinfoBy } from '../store/counters.ts';

const isRed = (button: Node) => button.nameMap().num.require(Label).style.colour === tooDear;

test.each<[PriceTerms, string, boolean]>([
  [[1, 100], '100', false],
  [[1, 101], '101', true],
  [[1, 0], '免费', false],
  [{ of: 1, amount: 101, text: 'x101' }, 'x101', true],
  [{ of: 'kit/icon_bun', amount: 3, held: 2 }, '3', true],
  [{ of: 'kit/icon_bun', amount: 3, held: 3 }, '3', false],
  [{ money: 650 }, '6.5元', false],
  ['video', '免费', false],
])('with 100 coins, the price %j reads %s, and is red: %s', (terms, text, red) => {
  const player = startCore({ coin: 100 });
  // The first price, 999, is beyond the purse of 100, so a case that expects no red also proves
  // that `setPrice` takes the new terms.
  const button = show(<Button price={[1, 999]} />);
  setPrice(button, terms);
  expect({ texts: player.texts(button), red: isRed(button) }).toEqual({ texts: [text], red });
});

test('a price follows the purse, also while it is hidden, and its button answers when it is too dear', () => {
  const player = startCore({ coin: 10 });
  const button = show(<Button price={[1, 50]}>升级</Button>);
  let taps = 0;
  button.on('click', () => taps++);
  player.tap(button);
  expect({ taps, red: isRed(button) }).toEqual({ taps: 1, red: true });
  // The amounts are added to the purse: 10 + 40 = 50 just meets the price, and the later -1 leaves
  // 49, one short.
  setPinfoBy({ coin: 40 });
  expect(isRed(button)).toBe(false);
  button.active = false;
  setPinfoBy({ coin: -1 });
  button.active = true;
  expect(isRed(button)).toBe(true);
});

test('every colour stands out from its outline, whatever outline it was given', () => {
  // Each three-digit hex colour once: 16 × 16 × 16 = 4096.
  const colours = Array.from({ length: 4096 }, (_, i) => rgb(`#${i.toString(16).padStart(3, '0')}`));
  for (const given of [undefined, { colour: rim, width: 3 }, { colour: tones.cream, width: 3 }]) {
    // `fitColour` goes first, because the outline must suit the colour that is finally drawn. The
    // size 24 affects only an outline's width.
    const weak = colours.map((colour) => fitColour(colour, given)).filter((colour) =>
      contrast(colour, rgb(fitOutline(colour, 24, given)?.colour ?? '')) < LEAST_CONTRAST
    );
    expect(weak).toEqual([]);
  }
});

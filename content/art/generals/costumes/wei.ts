/** Costumes of the generals of 魏. */
import { bare, beast, type Costume } from './costume.ts';

/**
 * Costumes as plain data: an `id`, a `skin` and a `look` made of named shapes with their colours.
 * The `skin` must be read from its own field and not from the `id`: 123003 has 't3', but so has
 * 120004. `quirks: []` is a list that is present and empty, which differs from a look without
 * `quirks`. In 123003 `hat: undefined` has to follow `...bare`, or a hat from there would win. The
 * white tiger takes both `iris` and the colour of its embers from `beast.tiger`, so a change to
 * that constant moves both together.
 */
export const wei: Costume[] = [
  // 洛水凌波
  {
    id: 104002,
    skin: 't2',
    look: {
      hat: ['pearls', '#5fd0c8', '#e9fbfb'],
      hair: ['wings', '#2f6f80'],
      robe: ['fishtail', '#2fb0a8', '#f4fffd'],
      seat: ['wave', '#8fdcee'],
      weapon: ['crystal', '#8ff0e4'],
      air: ['bubbles', '#d8f8fa'],
    },
  },
  // 虎痴掌勺
  {
    id: 120002,
    skin: 't2',
    look: {
      hat: ['chef', '#ffffff', '#e2433f'],
      robe: ['apron', '#ffffff', '#e2433f'],
      weapon: ['ladle', '#c3ccd6', 1.1],
      offhand: ['ladle', '#c3ccd6', 1.1],
      temper: 'hungry',
      quirks: [],
    },
  },
  // 白虎
  {
    id: 120004,
    skin: 't3',
    look: {
      hat: ['tigerhood', '#f8f8ff', '#ffffff'],
      robe: ['belly', '#e9e6f6', '#8a6ac0'],
      pads: ['paw', '#f8f8ff', '#4b3a5a'],
      shoes: 'paws',
      weapon: ['tigermelon', '#f4f2ff', 1.1],
      offhand: ['tigermelon', '#f4f2ff', 1.1],
      temper: 'wild',
      iris: beast.tiger,
      quirks: ['stripes'],
      air: ['embers', beast.tiger],
    },
  },
  // 望梅止渴
  {
    id: 123002,
    skin: 't2',
    look: {
      hat: ['plums', '#5fa04a', '#8a4fb0'],
      robe: ['robe', '#6fae4a', '#8a4fb0'],
      cape: ['short', '#8a4fb0'],
      weapon: ['plumsword', '#dce6f4', 1.3],
      temper: 'hungry',
      hair: ['knot', '#3a2d3f'],
      quirks: ['sweat'],
    },
  },
  // 割须弃袍
  {
    id: 123003,
    skin: 't3',
    look: {
      ...bare,
      hat: undefined,
      hair: ['topknot', '#3a2d3f'],
      beard: ['half', '#3a2d3f'],
      robe: ['insideout', '#f2c94a', '#8d919c'],
      stance: 'run',
      weapon: ['sword', '#dce6f4'],
      hold: 'low',
      free: 'up',
      temper: 'startled',
      quirks: ['sweat', 'tear'],
      gaze: 1,
    },
  },
  // 千里追风
  {
    id: 154002,
    skin: 't2',
    look: {
      robe: ['scales', '#fbfdff', '#2fa7a0'],
      cape: ['flying', '#2fa7a0'],
      hat: ['helm', '#fbfdff', '#2fa7a0'],
      weapon: ['hawkbow', '#ffffff', 0.9],
      air: ['feathers', '#ffffff'],
      pads: ['wing', '#ffffff', '#2fa7a0'],
      temper: 'fiery',
    },
  },
];

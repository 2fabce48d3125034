/** The game's name, and the signboard under it that a chicken fails to see. */
import { centred, type Drawing, type PuppetDrawing } from '#content/recipes';
import { atRest, box, form, group, join, oval, palette, place, stroke, text } from '../board/index.ts';
import { demonChicken } from '../chickens/figure.ts';
import { flock } from '../chickens/flock/index.ts';
import { acted, cycle, type Stance } from '../motion/acting.ts';

const name = '三国打鸡';

/** Letter by letter, none of them quite straight. */
export function title(): Drawing {
  const size = 132;
  const letters = Array.from(name, (letter, i) => {
    // Counts from the middle of the word: five letters give -2, -1, 0, 1, 2. The first letter thus
    // stands at x -269, y 6 and turns by -6.8, while the middle one stands upright at y -12, which
    // bows the row upwards.
    const side = i - (name.length - 1) / 2;
    // The drop `y` is applied inside the group, so it tilts with the letter. `width` is a share of
    // the letter's size: 0.34 gives an outline of about 45.
    const layer = (y: number, fill: string, outline: string, width: number) =>
      group(
        text(letter, 0, y, size, { fill, outline, width: size * width }),
        side * size * 1.02,
        Math.abs(side) * 9 - 12,
        1,
        side * 3.4,
      );
    return {
      under: layer(7, '#5a1420', '#5a1420', 0.34),
      over: layer(0, i % 2 ? '#ffd45c' : '#fff3cf', palette.red, 0.17),
    };
  });
  // All the dark under layers go first. Joined letter by letter, the wide outline of one would
  // cover the face of the letter before it.
  return centred(
    letters.map(({ under }) => under).join('') + letters.map(({ over }) => over).join(''),
    600,
    260,
  );
}

/** It hangs from 0, 0. */
const signboard = () =>
  join(
    ...[-110, 110].flatMap((x) => [stroke(`M${x} 36V-14`, 11), stroke(`M${x} 36V-14`, 5, '#e0b46a')]),
    form(box(-170, 30, 340, 78, 14), '#c9352f'),
    stroke(box(-159, 40, 318, 58, 8), 3, palette.gold),
    ...[-110, 110].map((x) => form(oval(x, 34, 7), palette.gold, 2.6)),
    { rim: '', paint: text('鸡来了，别慌', 0, 68, 42, { fill: '#fff3cf', outline: '#5a1420' }) },
  );

export function logo(): PuppetDrawing {
  const [chick] = flock.filter(({ id }) => id === 2001);
  // Both moods differ in the eyes alone, so swapping them does not shift the bird.
  const bird = (eyes: typeof chick.eyes) => place(atRest(demonChicken({ ...chick, eyes })), 0, 36, 0, 0.62);
  const hop = (x: number, y: number): Stance => ({ chick: { x, y, turn: 10 } });
  // It ends on the board's corner, and rides along from then on.
  const perched = (turn: number): Stance => ({ board: { turn }, chick: { x: -150, y: -4, turn: turn * -2 } });
  // The somersault ends at -360, which looks like 0. The last step cuts to `perched(0)` so that
  // the bird does not spin back.
  const arriving = acted(1.6, [
    [0, { chick: { x: -440, y: 70, alpha: 0 } }],
    [0.08, hop(-380, 40), 'even'],
    [0.16, hop(-320, 70), 'even'],
    [0.24, hop(-260, 40), 'even'],
    [0.32, hop(-205, 66), 'even'],
    [0.36, { board: { x: 16, turn: -9 }, chick: { x: -196, y: 62, wide: 0.6, high: 1.2 } }, 'snap'],
    [0.6, { board: { turn: 6 }, chick: { x: -230, y: -70, turn: -200 } }, 'snap'],
    [0.8, { board: { y: 8, turn: -3 }, chick: { x: -150, y: 4, turn: -360, wide: 1.2, high: 0.75 } }, 'fall'],
    [0.999, { chick: { x: -150, y: -4, turn: -360 } }],
    [1, perched(0), 'cut'],
  ]);
  // The board's pivot is level with the upper ends of its cords, so it swings from there. `a2`
  // begins and ends on the stance that closes `a1`, and so follows it and repeats without a jump.
  return {
    scale: 1,
    skins: {
      t1: {
        parts: [
          { name: 'board', z: 0, pivot: [0, -14], art: signboard() },
          {
            name: 'chick',
            z: 1,
            parent: 'board',
            pivot: [0, 0],
            art: bird('red'),
            moods: { dizzy: bird('dizzy') },
          },
        ],
      },
    },
    clips: {
      a1: { ...arriving, moods: [{ at: 0.34, name: 'dizzy' }] },
      a2: cycle(3, [[0, perched(0)], [0.25, perched(1.6)], [0.75, perched(-1.6)], [1, perched(0)]]),
    },
  };
}

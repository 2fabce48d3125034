/** Wings of skin or paper, stretched between ribs. */
import { type Art, bar, curve, form, join, oval, palette, patch, type Point, soft,
  strand } from '../../board/index.ts';
import { gem, glow, spark } from '../bits.ts';

/** The ribs run from the wrist to the tips; between two tips the edge sags towards the wrist. */
function web(wrist: Point, tips: Point[], sag: number, colours: string[], rib: string): Art {
  const ends: Point[] = [...tips, [0, 10]];
  const panels = tips.map(([x, y], i) => {
    const [nextX, nextY] = ends[i + 1];
    const sagging = (middle: number, towards: number) => middle + (towards - middle) * sag;
    const edge = `Q${sagging((x + nextX) / 2, wrist[0])} ${
      sagging((y + nextY) / 2, wrist[1])
    } ${nextX} ${nextY}`;
    return form(`M${wrist.join(' ')}L${x} ${y}${edge}Z`, colours[i % colours.length], 3);
  });
  return join(
    ...panels,
    ...tips.map((tip) => bar(curve(wrist, tip), 5, rib)),
    bar(curve([0, 6], wrist), 10, rib),
  );
}

const claw = ([x, y]: Point, colour: string) =>
  form(strand([[x, y], [x - 2, y - 18], [x - 14, y - 30]], [14, 10, 2]), colour, 3);

export const webbed = {
  /** Bamboo, paper, and a tail with bows in it. */
  kite: () =>
    join(
      bar(curve([120, 30], [134, 52], [124, 76]), 3, palette.red),
      ...[[133, 50], [125, 74]].map(([x, y]) =>
        form(soft([[x - 11, y - 7], [x + 11, y + 7], [x + 11, y - 7], [x - 11, y + 7]], 2), palette.gold, 2.4)
      ),
      web([58, -58], [[150, -112], [164, -36], [120, 30]], 0.08, ['#fff3d8', '#f0705a'], '#9fb85a'),
      patch(oval(128, -68, 13), palette.red),
      patch(oval(128, -68, 6), palette.gold),
    ),
  bat: () =>
    join(
      web([74, -104], [[190, -112], [182, -30], [118, 22]], 0.5, ['#6a4a9a', '#5a3c86'], '#3d2b5a'),
      claw([74, -104], palette.bone),
    ),
  /** The dragon who brings the rain. */
  rainDragon: () =>
    join(
      glow(120, -80, 220, '#b8fff0', 0.85),
      web(
        [92, -138],
        [[232, -186], [258, -96], [220, -12], [134, 34]],
        0.42,
        ['#3fbf9f', '#2f9f96'],
        palette.gold,
      ),
      spark([[168, -128], [192, -122], [184, -108], [210, -102]]),
      claw([92, -138], '#fff3d0'),
      gem(92, -136, 12, palette.red),
    ),
};

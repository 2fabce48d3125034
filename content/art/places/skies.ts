/** What one sees above the northern wall: a strip of 120 units, so one idea each, in flat soft colours. */
import { blob, box, curve, group, mix, oval, type Point, soft, star } from '../board/index.ts';
import { darker, dice, drawMany, far, flat, glow, line, many, paler } from './brush.ts';
import { bleed } from './layout.ts';
import type { Look } from './look.ts';

type Sky = (place: Look, high: string, low: string) => string;

const ridge = (y: number, swing: number, stride: number, colour: string, seed: number) => {
  const roll = dice(seed);
  const count = Math.ceil(960 / stride);
  return flat(
    blob([
      [-120, 150],
      ...many(count, (i): Point => [-100 + i * stride, y + (i % 2 ? -swing : swing) + roll(-5, 5)]),
      [880, 150],
    ]),
    colour,
  );
};
const peaks = (y: number, height: number, stride: number, colour: string, seed: number, cap?: string) => {
  const roll = dice(seed);
  return drawMany(Math.ceil(1000 / stride), (i) => {
    const x = -90 + i * stride + roll(-14, 14);
    const top = y - height * roll(0.7, 1.15);
    const half = stride * 0.72;
    return flat(
      soft([
        [x - half, 130],
        [x - half * 0.34, top + 22],
        [x, top],
        [x + half * 0.4, top + 30],
        [x + half, 130],
      ], 9),
      colour,
    )
      + (cap
        ? flat(
          soft([
            [x - half * 0.4, top + 30],
            [x, top],
            [x + half * 0.4, top + 30],
            [x + 7, top + 22],
            [x - 8, top + 31],
          ], 5),
          cap,
        )
        : '');
  });
};
const cloudBank = (y: number, colour: string, opacity: number, seed: number) => {
  const roll = dice(seed);
  return drawMany(8, (i) => {
    const x = -60 + i * 128 + roll(-30, 30);
    const size = roll(0.7, 1.3);
    return group(
      flat(
        blob([[-58, 8], [-44, -6], [-20, -8], [-4, -20], [20, -12], [40, -8], [58, 8], [0, 12]]),
        colour,
        opacity,
      ),
      x,
      y + roll(-8, 8),
      size,
    );
  });
};
const stars = (colour: string) => {
  const roll = dice(9);
  return drawMany(
    34,
    (i) =>
      i % 5
        ? flat(oval(roll(-70, 810), roll(-46, 60), roll(1, 2.2)), colour, 0.8)
        : flat(soft(star(roll(-70, 810), roll(-40, 50), 7, 2.2, 4), 1), colour),
  );
};
const sail = (x: number, y: number, size: number, colour: string, hull: string) =>
  group(
    flat(soft([[-40, 0], [40, 0], [30, 18], [-28, 18]], 5), hull)
      + flat(soft([[-4, -6], [-22, -58], [22, -66], [30, -8]], 6), colour)
      + line('M-12 -22L28 -26M-17 -40L26 -46', 2.4, darker(colour, 0.3)),
    x,
    y,
    size,
  );

export const skies = {
  hills: ({ leaves, grass }, high, low) =>
    glow(640, 10, 170, 90, '#fff3c4', 0.8) + cloudBank(4, '#fff8e8', 0.5, 3)
    + ridge(26, 8, 120, mix(leaves, low, 0.5), 3) + ridge(48, 9, 90, mix(grass, high, 0.3), 11),
  peaks: ({ wall, cover }, high, low) =>
    cloudBank(-14, '#ffffff', 0.5, 5)
    + peaks(44, 78, 118, mix(low, darker(wall, 0.3), 0.35), 4, cover && mix(cover, low, 0.3))
    + cloudBank(34, '#ffffff', 0.45, 8) + peaks(72, 58, 96, mix(high, darker(wall, 0.4), 0.6), 13, cover),
  canes: ({ leaves }, high) => drawMany(52, (i) => {
    const x = -78 + i * 18 + (i * 7) % 9;
    const tone = mix(leaves, high, 0.2 + ((i * 5) % 4) * 0.16);
    return line(`M${x} -50L${x + 3} 90`, 8 + (i % 3) * 3, tone)
      + line(`M${x - 4} ${-20 + (i * 17) % 60}h10`, 2, darker(tone, 0.3));
  }),
  river: (_, high, low) =>
    ridge(8, 7, 130, mix(high, '#5f8f7a', 0.5), 21) + flat(box(-90, 22, 920, 90, 2), mix(low, '#5fb3c9', 0.6))
    + drawMany(22, (i) => line(`M${-70 + (i * 97) % 860} ${32 + (i * 13) % 44}q12 -5 24 0`, 2.4, '#eafcff'))
    + sail(112, 26, 0.6, '#f6e2b8', '#7d4a38')
    + sail(610, 34, 0.8, '#e88a5f', '#6d3b34'),
  fleet: (_, high, low) =>
    flat(box(-90, 24, 920, 90, 2), mix(low, '#4f9fb8', 0.66))
    + drawMany(20, (i) => line(`M${-70 + (i * 97) % 860} ${34 + (i * 13) % 44}q12 -5 24 0`, 2.4, '#e3fbff'))
    + ([
      [-30, 20, 0.9, '#f0cf96'],
      [92, 34, 1.15, '#d8604a'],
      [600, 32, 1.1, '#f0cf96'],
      [700, 20, 0.9, '#d8604a'],
      [776, 34, 1, '#5f9fae'],
    ] as const).map(([x, y, size, colour]) => sail(x, y, size, colour, mix('#5d2f22', high, 0.2))).join(''),
  roofs: ({ tiles, wall }, high, low) =>
    cloudBank(-20, '#fff6e6', 0.5, 6)
    + [[14, 170, 0.55, 31], [40, 128, 0.3, 12]].map(([y, stride, haze, shift]) =>
      drawMany(8, (i) => {
        const x = -110 + shift + i * stride;
        const half = stride * 0.42;
        return flat(box(x - half * 0.7, y, half * 1.4, 70, 2), mix(wall, low, haze))
          + flat(
            soft([
              [x - half * 0.55, y - 20],
              [x + half * 0.55, y - 20],
              [x + half * 1.16, y - 2],
              [x + half, y + 6],
              [x - half, y + 6],
              [x - half * 1.16, y - 2],
            ], 5),
            mix(tiles, high, haze),
          );
      })
    ).join(''),
  night: ({ grass }, high) =>
    stars('#fff3c9') + glow(620, 4, 120, 90, '#fff1c4', 0.7) + flat(oval(620, 4, 25), '#fff3cf')
    + flat(oval(611, -3, 20), mix('#fff3cf', '#e8d6b0', 0.6), 0.5)
    + ridge(34, 8, 110, mix(high, grass, 0.3), 3) + ridge(54, 8, 84, mix(high, grass, 0.5), 17),
  fire: (_, high, low) =>
    glow(370, 70, 480, 110, '#ffd06a', 0.9) + drawMany(9, (i) => {
      const x = -70 + i * 112;
      const size = 0.8 + (i * 3 % 4) * 0.16;
      return group(
        flat(
          'M-38 60Q-46 10 -26 -8Q-22 6 -14 8Q-20 -34 6 -62Q6 -30 22 -18Q28 -26 26 -38Q50 -4 38 60Z',
          '#f0642f',
        ) + flat('M-20 60Q-24 26 -8 8Q0 20 8 -8Q26 24 20 60Z', '#ffc64a'),
        x,
        34,
        size,
      );
    })
    + drawMany(
      6,
      (i) =>
        group(
          line('M0 44V-40M-20 -30L20 -36M-16 -8L18 -12', 6, mix('#3a1a2c', high, 0.2))
            + flat(soft([[-34, 40], [36, 40], [26, 58], [-24, 58]], 5), mix('#3a1a2c', low, 0.1)),
          -20 + i * 160,
          30 + i % 2 * 8,
          0.9,
        ),
    ),
  dunes: (_, high, low) =>
    flat(oval(560, 6, 34), '#fff1c0') + glow(560, 6, 130, 90, '#fff1c0', 0.7)
    + ridge(30, 12, 190, mix(low, '#d99a5a', 0.4), 2)
    + ridge(52, 13, 150, mix(high, '#c98a52', 0.6), 9),
  cave: ({ wall, blossom }, high) =>
    drawMany(26, (i) => {
      const x = -70 + i * 34;
      const length = 26 + (i * 29) % 54;
      return far(
        soft([[x - 20, -60], [x + 22, -60], [x + 4, length], [x - 2, length]], 5),
        mix(wall, high, 0.2 + (i % 3) * 0.16),
        2,
      );
    })
    + drawMany(
      9,
      (i) =>
        far(
          soft([[-50 + i * 104, -60], [-30 + i * 104, -60], [-36 + i * 104, 14 + i % 3 * 12]], 2),
          blossom,
          1.8,
        ),
    ),
  hall: ({ pillars, tiles }, high) =>
    drawMany(
      8,
      (i) =>
        far(box(-84 + i * 118, -60, 104, 54, 3), mix(high, '#3a1640', 0.3), 2)
        + drawMany(4, (k) => line(`M${-70 + i * 118 + k * 25} -50v38`, 3, mix(high, '#ffcf8a', 0.35))),
    )
    + far(box(-90, -8, 920, 26, 3), pillars)
    + drawMany(23, (i) => far(oval(-70 + i * 40, 5, 8, 7), i % 2 ? '#ffcf4a' : tiles, 2))
    + drawMany(8, (i) => far(box(-34 + i * 118, 18, 18, 60, 3), darker(pillars, 0.14), 2)),
  heights: (_, high) =>
    stars(paler(high, 0.6)) + cloudBank(10, '#ffffff', 0.5, 4)
    + peaks(74, 40, 140, mix(high, '#6a5a9a', 0.3), 7)
    + cloudBank(46, '#ffffff', 0.75, 9)
    + cloudBank(62, '#ffffff', 0.9, 15),
  moonless: (_, high) =>
    glow(180, 0, 150, 90, '#d6ffe9', 0.6) + flat(oval(180, 0, 26), '#e3fff0')
    + cloudBank(-6, mix(high, '#ffffff', 0.3), 0.5, 7)
    + drawMany(
      7,
      (i) =>
        group(
          line(curve([0, 60], [4, 20], [-6, -18]), 8, darker(high, 0.35))
            + line(curve([2, 24], [22, 6], [30, -16]), 5, darker(high, 0.35))
            + line(curve([0, 6], [-20, -8], [-24, -26]), 4, darker(high, 0.35)),
          -40 + i * 140,
          30,
          0.9,
        ),
    ),
} satisfies Record<string, Sky>;

export type SkyName = keyof typeof skies;

export function skyOf(place: Look & { sky: [SkyName, string, string] }): string {
  const [name, high, low] = place.sky;
  return `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient>`
    + `<rect x="${bleed.left}" y="${bleed.top}" width="${bleed.width}" height="170" fill="url(#sky)"/>`
    + (skies[name] as Sky)(place, high, low);
}

/** The head of the dragon that 关羽 calls down. */
import { blob, curve, form, ink, join, lightOf, oval, palette, patch, soft, strand,
  stroke } from '../board/index.ts';

/** More puppy than terror, and very fast. */
export const dragonHead = (colour: string, mane: string) =>
  join(
    ...[[-58, -44], [-82, -14], [-84, 20], [-62, 44]].map(([x, y], i) =>
      form(
        strand([[-20, y * 0.4], [(x - 20) / 2, y * 0.8], [x - 18, y + 4]], [34, 27, 4]),
        i % 2 ? mane : lightOf(mane),
        3,
      )
    ),
    ...[-20, 6].map((x) =>
      form(strand([[x, -40], [x - 10, -66], [x - 40, -84]], [17, 14, 4]), palette.gold, 3)
    ),
    form(
      blob([
        [-52, 6],
        [-44, -36],
        [-8, -56],
        [30, -46],
        [52, -24],
        [84, -22],
        [104, -6],
        [98, 14],
        [58, 18],
        [30, 20],
        [4, 42],
        [-38, 36],
      ]),
      colour,
    ),
    form(blob([[18, 18], [56, 20], [90, 16], [80, 34], [44, 44], [14, 36]]), '#b8303a', 3),
    form(blob([[6, 34], [40, 42], [82, 32], [68, 48], [28, 56], [-2, 48]]), lightOf(colour), 3),
    form(blob([[34, 34], [56, 30], [74, 34], [56, 42]]), '#ff9db5', 2.4),
    ...[44, 64, 84].map((x) => form(soft([[x - 6, 15], [x + 6, 15], [x, 28]], 1), '#ffffff', 2.4)),
    patch(oval(16, -20, 15, 17), '#ffffff'),
    patch(oval(21, -18, 10, 12), ink),
    patch(oval(25, -23, 4), '#ffffff'),
    patch(oval(18, -12, 2.4), '#ffffff'),
    stroke(curve([2, -42], [16, -46], [32, -38]), 8),
    patch(oval(90, -12, 4, 3), ink),
    patch(oval(-10, 4, 10, 6), '#ff8a8a', 0.6),
    stroke(curve([92, 2], [114, 16], [134, 2], [146, 8]), 9),
    stroke(curve([92, 2], [114, 16], [134, 2], [146, 8]), 5, palette.gold),
  );

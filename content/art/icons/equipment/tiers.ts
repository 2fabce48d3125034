/** What makes a piece of equipment look richer from tier to tier. */
import { type Art, blob, form, join, type Point, soft, star, strand } from '../../board/index.ts';
import { bothSides } from '../pieces.ts';

export interface Tier {
  name: string;
  main: string;
  trim: string;
  cloth: string;
  gem: string;
}

export type Drawer = (level: number, tier: Tier) => Art;
export const wings = (level: number, x: number, y: number, size: number, colour: string) =>
  level >= 5
  && bothSides((side) =>
    join(
      ...[0, 1, 2].slice(0, level - 3).map((i) =>
        form(
          strand(
            [
              [side * x, y + i * 7],
              [side * (x + 12 * size), y - 4 + i * 8],
              [side * (x + 25 * size - i * 4), y - 17 + i * 10],
            ],
            [9, 13, 3],
          ),
          colour,
          3,
        )
      ),
    )
  );
export const flames = (level: number, spots: Point[], colour: string) =>
  level >= 7
  && join(
    ...spots.map(([x, y], i) =>
      form(
        blob([
          [x - 8, y + 8],
          [x - 9, y - 3],
          [x + (i % 2 ? 4 : -4), y - 19],
          [x + 9, y - 3],
          [x + 8, y + 8],
        ]),
        colour,
        3,
      )
    ),
  );
export const halo = (level: number) => level === 8 && form(soft(star(0, 0, 48, 38, 12), 3), '#9be4fa', 3);
export const jewel = (level: number, x: number, y: number, colour: string, size = 7) =>
  level >= 3 && form(soft([[x, y - size], [x + size, y], [x, y + size], [x - size, y]], 2), colour, 3);

export const tiers: Tier[] = [
  { name: '新兵', main: '#c9995a', trim: '#8a5a36', cloth: '#b89a72', gem: '#8a5a36' },
  { name: '青铜', main: '#d8935a', trim: '#9a5a34', cloth: '#6f9a5a', gem: '#5fae8a' },
  { name: '精铁', main: '#a3b0c2', trim: '#5f6d85', cloth: '#4a7fb5', gem: '#5fb3e9' },
  { name: '寒玉', main: '#86dcb4', trim: '#2f8f6c', cloth: '#3f9f86', gem: '#e9fff2' },
  { name: '银月', main: '#dbe7f5', trim: '#5a7fd0', cloth: '#4a62b5', gem: '#7fd9ff' },
  { name: '紫电', main: '#b98ae6', trim: '#ffc93f', cloth: '#6a3f9f', gem: '#ff8ad0' },
  { name: '赤焰', main: '#ff7a4a', trim: '#ffc93f', cloth: '#b8302f', gem: '#fff0a8' },
  { name: '天神', main: '#ffe27a', trim: '#ffffff', cloth: '#e04a3a', gem: '#5fe0ff' },
];

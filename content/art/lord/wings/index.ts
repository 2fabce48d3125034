/** The wings that hang behind the lord. */
import type { Art, Figure, Part } from '../../board/index.ts';
import { moved } from '../bits.ts';
import { drawings } from './drawings.ts';
import { webbed } from './webbed.ts';

export interface Wings {
  id: number;
  skin: string;
  draw: () => Art;
}

const all = { ...drawings, ...webbed };

/** In the order of their ids, 401101, 401201 and so on; their skins are `t1`, `t2` and so on. */
const order = ['fivefold', 'eagle', 'phoenix', 'sash', 'whale', 'bluebird', 'cicada', 'butterfly', 'crow',
  'clockwork', 'white', 'kite', 'bat', 'rainDragon'] as const;

export const wings: Wings[] = order.map((name, i) => ({
  id: 401101 + 100 * i,
  skin: `t${i + 1}`,
  draw: all[name],
}));

/** Both wings, with their roots at 0, 0. */
export function wingsFigure({ draw }: Wings): Figure {
  const wing = (name: string, side: 1 | -1): Part => ({
    name,
    z: 0,
    pivot: [side * 14, 0],
    art: moved(draw(), side * 14, 0, side),
  });
  return { parts: [wing('wingL', -1), wing('wingR', 1)] };
}

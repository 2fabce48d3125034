/** What a place is made of: a look, and the drawings that it picks by name. */
import type { Look } from './look.ts';
import type { FloorName } from './floors.ts';
import type { FrontName } from './foreground.ts';
import type { AirName } from './light.ts';
import type { MarginName } from './margins.ts';
import type { PropName } from './props/index.ts';
import type { SkyName } from './skies.ts';
import type { WallName } from './walls/index.ts';

/** A prop's name, or the name with a shift towards the field, a shift down and a size. */
export type Placed = PropName | [name: PropName, inwards?: number, down?: number, size?: number];

export interface Place extends Look {
  /** The texture of the walkable middle, and what lies beside it. */
  floor: FloorName;
  margin: MarginName;
  /** The wall with the two gates; the lord's yard below has the same. */
  walls: WallName;
  /** Behind the wall: drawing, upper colour, lower colour. */
  sky: [SkyName, string, string];
  /** What drifts through the air, and what stands close to the eye. */
  air: [AirName, string];
  front: FrontName;
  /** From top to bottom at the left and the right margin; `fringe` grows beyond both. */
  west: Placed[];
  east: Placed[];
  fringe: PropName;
}

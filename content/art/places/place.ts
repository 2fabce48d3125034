/** What a place is made of, and where the field lies in it. */
import type { Point } from '../board/index.ts';
import type { FloorName } from './floors.ts';
import type { FrontName } from './foreground.ts';
import type { AirName } from './light.ts';
import type { MarginName } from './margins.ts';
import type { PropName } from './props/index.ts';
import type { SkyName } from './skies.ts';
import type { WallName } from './walls/index.ts';

/** Places are drawn larger than the view, so that blurred things have no edge in it. */
export const bleed = { left: -80, top: -50, width: 900, height: 1700 };
export const whole = `x="${bleed.left}" y="${bleed.top}" width="${bleed.width}" height="${bleed.height}"`;

/** The middle of a cell in the drawing; whoever stands there has his feet 40 lower. */
export const cellAt = (row: number, column: number): Point => [134 + 78 * column, 108 + 116 * row];
export const gateColumns = [2, 4];
export const exitColumn = 3;

/** A prop's name, or the name with a shift towards the field, a shift down and a size. */
export type Placed = PropName | [name: PropName, inwards?: number, down?: number, size?: number];

export interface Place {
  /** The walkable middle: its texture, the soil and what feet have made of it. */
  floor: FloorName;
  earth: string;
  path: string;
  /** What lies beside it. */
  margin: MarginName;
  grass: string;
  /** The wall with the two gates; the lord's yard below has the same. */
  walls: WallName;
  wall: string;
  tiles: string;
  pillars: string;
  /** Behind the wall: drawing, upper colour, lower colour. */
  sky: [SkyName, string, string];
  leaves: string;
  blossom: string;
  /** Light from the upper right and dusk in the corners: colour and strength. */
  sun: [colour: string, strength: number];
  dusk: [colour: string, strength: number];
  /** How strongly lanterns, fires and crystals throw pools of light. */
  lamps: number;
  lampColour?: string;
  /** What drifts through the air, and what stands close to the eye. */
  air: [AirName, string];
  front: FrontName;
  /** Snow, moss or sand that lies on roofs. */
  cover?: string;
  /** From top to bottom at the left and the right margin; `fringe` grows beyond both. */
  west: Placed[];
  east: Placed[];
  fringe: PropName;
}

export type Roll = (from: number, to: number) => number;

/** Paints a floor or a margin, with dice of its own. */
export type Texture = (place: Place, roll: Roll) => string;

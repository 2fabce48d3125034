/** The colours and the light of a place: all that a single drawing needs to know of it. */
export interface Look {
  /** The soil of the walkable middle, what feet have made of it, and what grows beside it. */
  earth: string;
  path: string;
  grass: string;
  wall: string;
  tiles: string;
  pillars: string;
  leaves: string;
  blossom: string;
  /** Snow, moss or sand that lies on roofs. */
  cover?: string;
  /** Light from the upper right and dusk in the corners: colour and strength. */
  sun: [colour: string, strength: number];
  dusk: [colour: string, strength: number];
  /** How strongly lanterns, fires and crystals throw pools of light. */
  lamps: number;
  lampColour?: string;
}

export type Roll = (from: number, to: number) => number;

/** Paints a floor or a margin, with dice of its own. */
export type Texture = (place: Look, roll: Roll) => string;

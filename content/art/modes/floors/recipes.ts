/** The tower of workshops. */
import { atlas, picture } from '../../../recipes.ts';
import { buildingPieces } from './building.ts';
import { garden, sky } from './landscape.ts';
import { workshopPieces } from './workshops.ts';

/**
 * Both sets of pieces share one atlas and so one set of names; on a clash the workshop's piece
 * would win.
 */
export const recipes = [
  atlas('UITextrue', 'floors', () => ({ ...buildingPieces(), ...workshopPieces() })),
  picture('resources', 'image/floors/sky', sky),
  picture('resources', 'image/floors/garden', garden),
];

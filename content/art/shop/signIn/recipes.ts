/** The sign-in: calendar leaves, their seal, and the layers of the dawn at the head of the window. */
import { atlas } from '../../../recipes.ts';
import { dawnLayers } from './dawn.ts';
import { leafPieces } from './leaves.ts';

export const recipes = [atlas('UITextrue', 'signIn', () => ({ ...dawnLayers(), ...leafPieces() }))];

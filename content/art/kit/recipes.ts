import { atlas } from '../../recipes.ts';
import { controls } from './controls.ts';
import { frames } from './frames.ts';
import { hud } from './hud.ts';
import { lights } from './lights.ts';
import { marks } from './marks.ts';

const pieces = () => ({ ...frames(), ...controls(), ...marks(), ...lights(), ...hud() });

/** The name of a frame of the atlas "kit". */
export type KitPicture = keyof ReturnType<typeof pieces>;

export const recipes = [atlas('UITextrue', 'kit', pieces)];

/** What covers the trunk. */
import { armours } from './armours.ts';
import { garments } from './garments.ts';

/** `main` covers most, `second` is the trim. Bare bodies get the skin as `main` and their own main colour as the third. */
export const robes = { ...armours, ...garments };

export type Robe = keyof typeof robes;

/** These show the skin; `main` stays for boots and gear. */
export const bareRobes: Robe[] = ['bare', 'belly', 'vest', 'scarred', 'pelt', 'leaves'];

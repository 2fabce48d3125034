/** What one can say about a general. Every list below is a drawer: the editor offers what is in it. */
import type { Blow } from '../motion/acting.ts';
import type { Manner } from '../motion/deeds.ts';
import type { WeaponName } from './weapons/index.ts';
import type { Quirk, Skull, Temper } from './faces.ts';
import type { Beard, Hair } from './hair.ts';
import type { Hat, Plume } from './hats.ts';
import type { Gaze } from './kit.ts';
import type { Air, Front, Pack, Pet, Seat } from './packs.ts';
import type { Shoe } from './legs.ts';
import type { Cape, Pad, Robe } from './robes.ts';
import type { BuildName, FreeHandName, HoldName, StanceName } from './stances.ts';

export type Held = [name: WeaponName, colour?: string, size?: number];

export interface Person {
  skin: string;
  /** A whole face: eyes, brows, mouth, and the tilt of the head. */
  temper: Temper;
  iris?: string;
  skull?: Skull;
  /** 0 looks at us, 1 and -1 three quarters to the right and to the left. */
  gaze?: Gaze;
  quirks?: Quirk[];
  /** Very long brows, in this colour. */
  brows?: string;
  /** Ears that reach down to the shoulders. */
  lobes?: boolean;
  hair: [style: Hair, colour: string];
  beard?: [style: Beard, colour: string];
  hat?: [style: Hat, colour: string, second?: string];
  plume?: [style: Plume, colour: string];

  build?: BuildName;
  robe: [style: Robe, main: string, second: string];
  /** Sleeves that trail behind every gesture. */
  trailing?: boolean;
  shoes?: Shoe;
  pads?: [style: Pad, colour: string, second?: string];
  cape?: [style: Cape, colour: string];
  /** On the back. */
  pack?: [style: Pack, colour: string];
  /** Over the chest. */
  front?: [style: Front, colour: string];
  /** Seen from behind: what hangs on the back lies on top. */
  turnedAway?: boolean;

  weapon: Held;
  /** How the right hand holds it. */
  hold?: HoldName;
  offhand?: Held;
  /** What the left hand does. */
  free?: FreeHandName;
  /** How one fights, if the weapon doesn't tell. */
  manner?: Manner;

  stance?: StanceName;
  seat?: [style: Seat, colour: string];
  pet?: [style: Pet, colour: string, x?: number];
  /** Small things that float around the splendid. */
  air?: [style: Air, colour: string];
}

export interface General extends Person {
  id: number;
  /** The event at which each clip takes effect. Without `skill` there is no big skill. */
  blows: { attack: Blow; skill?: Blow };
  /** What is heard at the blow, if the manner doesn't tell. */
  sounds?: { attack?: string; skill?: string };
  /** Of those who also walk the lanes as bosses: their further clips. */
  asBoss?: { bskill?: Blow; bskill2?: Blow };
}

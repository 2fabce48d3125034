/** What one can say about a general. Every list below is a drawer: the editor offers what is in it. */
import type { Blow } from '../motion/acting.ts';
import type { Manner } from '../motion/deeds/index.ts';
import type { Pad } from './clothes/arms.ts';
import type { Cape } from './clothes/capes.ts';
import type { Robe } from './clothes/robes.ts';
import type { Air } from './extras/airs.ts';
import type { Front } from './extras/fronts.ts';
import type { Pack } from './extras/packs.ts';
import type { Pet } from './extras/pets.ts';
import type { Seat } from './extras/seats.ts';
import type { Beard } from './face/beards.ts';
import type { Skull, Temper } from './face/faces.ts';
import type { Hair } from './face/hair.ts';
import type { Quirk } from './face/quirks.ts';
import type { Hat } from './hats/index.ts';
import type { Plume } from './hats/plumes.ts';
import type { Gaze } from './kit.ts';
import type { Shoe } from './legs.ts';
import type { BuildName, FreeHandName, HoldName, StanceName } from './stances.ts';
import type { WeaponName } from './weapons/index.ts';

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
  /** A demon's horns, through whatever hat. */
  horned?: boolean;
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
  asBoss?: { bskill: Blow; bskill2?: Blow };
}

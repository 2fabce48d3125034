import type { Frame } from '../assets/format.ts';
import type { Joint, Piece, Skin } from './format.ts';

/** A piece with nothing left out: all of one shape, which keeps posing fast. */
interface Worn extends Required<Pick<Piece, 'mood' | 'away' | 'below'>> {
  joint: number;
  left: number;
  top: number;
  width: number;
  height: number;
}

/** What a puppet wears: its pieces and their frames, both in drawing order. */
export interface Outfit {
  joints: readonly Joint[];
  pieces: readonly Worn[];
  frames: readonly Frame[];
}

function wornOn(
  joint: number,
  { x, y, frame: { width, height }, mood = '', away = [], below = false }: Piece,
): Worn {
  return { joint, left: x - width / 2, top: y - height / 2, width, height, mood, away, below };
}

/** Slots that show the pieces of another skin. */
export type Borrowed = ReadonlyMap<string, Skin>;

const ownOutfits = new WeakMap<Skin, Outfit>();

/** Puts together a skin and the pieces that it borrows, which bring along the joints that the skin lacks. */
function compose(skin: Skin, borrowed: Borrowed): Outfit {
  const joints = [...skin.joints];
  const indexOf = (name: string, lender: Skin): number => {
    const known = joints.findIndex((joint) => joint.name === name);
    const lent = lender.joints.find((joint) => joint.name === name);
    if (known >= 0 || !lent) return Math.max(0, known);
    const parent = lent.parent < 0 ? 0 : indexOf(lender.joints[lent.parent].name, lender);
    return joints.push({ ...lent, parent }) - 1;
  };
  const worn = (lender: Skin, wanted: (slot: string) => boolean) =>
    lender.pieces.filter(({ slot }) => wanted(slot)).map((piece) => ({
      piece,
      joint: indexOf(piece.joint, lender),
    }));
  const pieces = worn(skin, (slot) => !borrowed.has(slot));
  for (const [slot, lender] of borrowed) pieces.push(...worn(lender, (other) => other === slot));
  pieces.sort((a, b) => a.piece.order - b.piece.order);
  return {
    joints,
    pieces: pieces.map(({ joint, piece }) => wornOn(joint, piece)),
    frames: pieces.map(({ piece }) => piece.frame),
  };
}

export function outfitOf(skin: Skin, borrowed: Borrowed | undefined): Outfit {
  if (borrowed?.size) return compose(skin, borrowed);
  let outfit = ownOutfits.get(skin);
  if (!outfit) ownOutfits.set(skin, outfit = compose(skin, new Map()));
  return outfit;
}

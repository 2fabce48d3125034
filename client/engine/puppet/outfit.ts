import type { Joint, Piece, Skin } from './format.ts';

/** What a puppet wears: its pieces in drawing order, each with the index of its joint. */
export interface Outfit {
  joints: readonly Joint[];
  pieces: readonly { piece: Piece; joint: number }[];
}

/** Slots that show the pieces of another skin; nothing for `undefined`. */
export type Borrowed = ReadonlyMap<string, Skin | undefined>;

const ownOutfits = new WeakMap<Skin, Outfit>();

/** Borrowed pieces bring along the joints that the skin lacks. */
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
  for (const [slot, lender] of borrowed) if (lender) pieces.push(...worn(lender, (other) => other === slot));
  return { joints, pieces: pieces.sort((a, b) => a.piece.order - b.piece.order) };
}

export function outfitOf(skin: Skin, borrowed: Borrowed | undefined): Outfit {
  if (borrowed?.size) return compose(skin, borrowed);
  let outfit = ownOutfits.get(skin);
  if (!outfit) ownOutfits.set(skin, outfit = compose(skin, new Map()));
  return outfit;
}

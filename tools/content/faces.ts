/** Where the two whole typefaces are found, once `typefaces.ts` has assembled them. */
import type { FontName } from '#engine/assets/format';
import { hashOf, recall } from './cache.ts';
import { versionOf } from './sources.ts';

export interface Face {
  /** A TrueType file in the cache. */
  file: string;
  /** The widths in em of the characters that are not one em wide. */
  advances: Record<string, number>;
}

export type Faces = Record<FontName, Face>;

export const facesKey = hashOf(versionOf('typefaces.ts'), 'faces');

/** A drawing with lettering was begun while another process is still assembling the faces. */
export class FacesPending extends Error {}

let faces: Faces | undefined;

export function assembledFaces(): Faces {
  faces ??= recall<Faces>(facesKey);
  if (!faces) throw new FacesPending('The typefaces are not assembled yet.');
  return faces;
}

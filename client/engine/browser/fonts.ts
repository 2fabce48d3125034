/*
 * Loads the file of each font family from the assets and adds the faces only once all have loaded,
 * so a single failure adds none.
 */
import type { Font, FontName } from '../assets/format.ts';
import { fontFamilies } from '../pixi/Glyphs.ts';

export async function loadFonts(assetsUrl: string, fonts: Record<FontName, Font>): Promise<void> {
  const names = Object.keys(fontFamilies) as FontName[];
  const faces = names.map((name) =>
    new FontFace(fontFamilies[name], `url("${assetsUrl}${fonts[name].file}")`)
  );
  for (const face of await Promise.all(faces.map((face) => face.load()))) document.fonts.add(face);
}

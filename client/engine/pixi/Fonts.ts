/** The fonts come in parts: the first before anything is shown, the others when one of their characters is. */
import { assets } from '../assets/assets.ts';
import type { Font, FontName, FontPart } from '../assets/format.ts';
import type { Downloads } from '../browser/Downloads.ts';

export const fontFamilies: Record<FontName, string> = { display: 'Game Display', plain: 'Game Plain' };

export class Fonts {
  /** The characters that are still to come, with the part that has each. */
  private readonly absent: Record<FontName, Map<string, FontPart>> = { display: new Map(), plain: new Map() };
  private readonly asked = new Set<FontPart>();

  constructor(private readonly downloads: Downloads) {}

  async load(fonts: Record<FontName, Font>): Promise<void> {
    const names = Object.keys(fontFamilies) as FontName[];
    await Promise.all(names.map((name) => this.add(name, fonts[name].file)));
    for (const name of names) {
      for (const part of fonts[name].laterParts ?? [])
        for (const character of part.characters) this.absent[name].set(character, part);
    }
  }

  /** Whether a character can be drawn as it should look; asking fetches it. */
  has(name: FontName, character: string): boolean {
    const part = this.absent[name].get(character);
    if (part && !this.asked.has(part)) this.fetch(name, part);
    return !part;
  }

  private fetch(name: FontName, part: FontPart): void {
    this.asked.add(part);
    const characters = [...part.characters];
    const unicodeRange = characters.map((character) => `U+${character.codePointAt(0)?.toString(16)}`).join();
    const arrived = () => characters.forEach((character) => this.absent[name].delete(character));
    assets.persist(
      part.file,
      (failed) => void this.add(name, part.file, { unicodeRange }).then(arrived, failed),
    );
  }

  private async add(name: FontName, file: string, descriptors?: FontFaceDescriptors): Promise<void> {
    const face = await this.downloads.read(
      file,
      async (content) => new FontFace(fontFamilies[name], await content.arrayBuffer(), descriptors).load(),
    );
    document.fonts.add(face);
  }
}

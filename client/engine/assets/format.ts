/** What the content build writes and the client reads. File names count from the assets folder. */

export const bundleNames = ['resources', 'UITextrue', 'preBundle', 'roleBundle', 'sound'] as const;
export type BundleName = (typeof bundleNames)[number];

/** A rectangle of a picture file. Its pixels are fetched only when it is about to be shown. */
export interface Frame {
  page: string;
  /** Where the frame lies on the page, in pixels from the top left. */
  rect: [x: number, y: number, width: number, height: number];
  /** The frame's natural size in view units, without the bleed. */
  width: number;
  height: number;
  /** Borders that keep their size when the picture is stretched, in view units from the node's box. */
  slice?: [top: number, right: number, bottom: number, left: number];
  /** View units that the drawing reaches beyond the node's box on every side: rims, shadows, glows. */
  bleed?: number;
}

export type Atlas = Record<string, Frame>;

export interface Sound {
  /**
   * The sound's files, one a take; a sound that is heard all the time has several. "file#10-20" is those bytes of a
   * pack.
   */
  takes: string[];
  seconds: number;
  /** Marks a great moment: no crowd of effects lowers it, and music gives way to it. */
  fanfare?: boolean;
  /**
   * For a loop: the second of the file at which it begins. It is `seconds` long, and the file runs on beyond both of
   * its ends, so that it closes seamlessly.
   */
  loopStart?: number;
}

export type AssetEntry =
  | { kind: 'picture'; frame: Frame }
  | { kind: 'atlas'; frames: Atlas }
  | { kind: 'sound'; sound: Sound }
  /** Any JSON document. */
  | { kind: 'json' } & Stored
  /** A JSON document that holds `PuppetData`. */
  | { kind: 'puppet' } & Stored;

export interface Stored {
  file: string;
  /** A JSON file that holds this document among others, each under its `file`, and is read in its place. */
  pack?: string;
}

/** `display` shouts (names, numbers, buttons), `plain` explains. */
export type FontName = 'display' | 'plain';

export interface FontPart {
  file: string;
  characters: string;
}

export interface Font {
  /** The part of the font that is loaded before the first scene. */
  file: string;
  laterParts?: FontPart[];
  /** Widths in em of the characters that are not one em wide, so that text is laid out without a browser. */
  advances: Record<string, number>;
}

/** What a bundle holds, as the file `<bundle name>.json` says. */
export interface BundleManifest {
  assets: Record<string, AssetEntry>;
  /** The game's fonts. Only the manifest of "resources" has them. */
  fonts?: Record<FontName, Font>;
  /** The files that a screen is known to need, by the name under which `assets.fetchAhead` asks for them. */
  ahead?: Record<string, string[]>;
}

/** What a tree of nodes is drawn from. */
export interface DrawingNeeds {
  frames: ReadonlySet<Frame>;
  characters: Record<FontName, ReadonlySet<string>>;
  /** The paths of puppets that are still being loaded. */
  documents: ReadonlySet<string>;
}

/** What puts a frame's quads onto the canvas. */
export interface Output {
  /** The canvas's pixels for a view unit. */
  readonly density: number;
  /** Hears how many pixels of the device the page has for a view unit. */
  setDensity(density: number): void;
  draw(): void;
}

/** Shows where nothing is drawn. */
export const BACKGROUND = '#2a1420';

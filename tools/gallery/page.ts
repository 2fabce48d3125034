/** The camera's side in the browser. */
import type { BundleManifest } from '#engine';
import { Downloads } from '#engine/browser/Downloads';
import { Screen } from '#engine/pixi/Screen';
import { replay, type Stroke } from './recording.ts';

declare global {
  /** Draws recorded strokes, given as JSON, and returns the picture as a data address. */
  var develop: (strokes: string) => Promise<string>;
}

const canvas = document.createElement('canvas');

async function open(): Promise<Screen> {
  const { fonts }: BundleManifest = await (await fetch('assets/resources.json')).json();
  const screen = await Screen.open(canvas, new Downloads('assets/'), location.search.slice(1));
  if (fonts) await screen.fonts.load(fonts);
  // A 2D canvas takes no more than 0.85; the spots that tests compare are of whole pixels then. WebGL stays at 1.
  screen.setDensity(0.8);
  return screen;
}

const opening = open();

globalThis.develop = async (text) => {
  const strokes: Stroke[] = JSON.parse(text);
  const screen = await opening;
  const files = strokes.flatMap((stroke) =>
    'frame' in stroke && !/^https?:/.test(stroke.frame.page) ? stroke.frame.page : []
  );
  const uploading = setInterval(() => screen.pages.upload(Infinity));
  await new Promise((ready) => screen.pages.prepare([...new Set(files)], ready));
  clearInterval(uploading);
  screen.draw((painter) => replay(strokes, painter));
  return canvas.toDataURL();
};

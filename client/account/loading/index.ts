/** The scene "Loading", with the server list and the agreements. */
import { defineScene } from '#engine';
import { type ByPath, registerPopups } from '#core/screens/popups';
import { loadingPrefab } from './Loading.prefab.tsx';
import { Loading } from './Loading.ts';
import { xyTxt } from './xyTxt.ts';

/**
 * This gives the popup its types only; the call of `registerPopups` makes it known at run time.
 */
declare module '#core/screens/popups' {
  interface Popups extends ByPath<xyTxt> {}
}

registerPopups(xyTxt);

defineScene('Loading', () => {
  const canvas = loadingPrefab.instantiate();
  // Binds the nodes of this instance, so each opening has its own controller.
  canvas.addComponent(new Loading(loadingPrefab.bind(canvas)));
  return canvas;
});

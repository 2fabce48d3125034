// The settings of this copy of the client. It is read when the page opens: change it without building again.
globalThis.gameSettings = {
  // Where the asset bundles lie, with a "/" at the end.
  assetsUrl: 'assets/',
  // "canvas" draws without WebGL even where there is some.
  renderer: 'webgl',
};

// The settings of this copy of the client. It is read when the page opens: change it without building again.
globalThis.gameSettings = {
  // Where the asset bundles lie, with a "/" at the end.
  assetsUrl: 'assets/',
  // "canvas" draws without WebGL even where there is some.
  renderer: 'webgl',
  // The server-list service, with a "/" at the end. A build may have its own, such as serverList_wx.
  serverList: '/list/',
  // The account that a browser logs in with.
  autoLoginId: '1',
  // Game servers to which a browser is kept, with commas between; empty for whichever the list names.
  developmentServers: '',
  // The line at the foot of the start panel that says where the site's registration can be looked up.
  registrationLine: '',
  // signWord: the word that keys the signature of battle results; the server must have the same.
};

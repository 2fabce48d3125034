// The settings of this copy of the client, read when the page opens. Change them where the page is served from, since
// every build writes dist/ anew.
globalThis.gameSettings = {
  // Where the asset bundles lie, with a "/" at the end.
  assetsUrl: 'assets/',
  // "webgl" or "canvas" draws so everywhere. If empty, it is WebGL where a graphics card computes it.
  renderer: '',
  // The server-list service, with a "/" at the end. A build may have its own, such as serverList_wx.
  serverList: '/list/',
  // The account that a browser logs in with, unless the page's address names one, as in /#2.
  autoLoginId: '1',
  // Game servers to which a browser is kept, with commas between; empty for whichever the list names.
  developmentServers: '',
  // The line at the foot of the start panel that says where the site's registration can be looked up.
  registrationLine: '备案信息（示例，请由运营方替换）',
  // The name under which the game is registered with the hosts, for their privacy dialog.
  registeredName: 'Varnook',
  // signWord: the word that keys the signature of battle results; the server must have the same (SIGN_WORD).

  // ---- Analytics

  // The analytics service, with a "/" at the end; empty turns reports off.
  analyticsUrl: '/analytics/',
  // The game's id there, and the secret that signs reports; the service must have the same (ANALYTICS_SECRET).
  analyticsAppId: 'development000000000',
  analyticsSecret: 'development000000000000000000000',
  // The access token of the user-acquisition SDK on WeChat and ByteDance.
  acquisitionToken: '',

  // ---- Mini-game hosts

  // The rewarded-video unit of WeChat, ByteDance, vivo, Huawei and OPPO. Without one, no video plays.
  videoId_wx: 'video-unit',
  videoId_tt: '',
  videoId_qg: 'video-unit',
  videoId_HUAWEI_Runtime: 'video-unit',
  videoId_OPPO: 'video-unit',
  // The address of the picture that a share shows.
  shareImage: '',
  // WeChat's template of the message that reminds a player to sign in.
  signInTemplateId: '',
  // The advertising back-end, with a "/" at the end, and a JSON document in remote storage. Both may stay empty.
  advertisingUrl: '',
  remoteJsonUrl: '',
  // The game's offer id at the host's game payment.
  offerId: '',
  // Link and picture of the card with which a payment opens WeChat's customer service on iOS.
  payCardPath: '',
  payCardImage: '',
  // The game's application ids.
  oppoAppId: '',
  huaweiAppId: '',
  // Huawei's public keys in Base64: for purchases and their consumption, and for the list of owned ones.
  huaweiPurchaseKey: '',
  huaweiQueryKey: '',

  // ---- Native apps

  // Whose SDK the app carries: "Brind" (the publisher's), "x7" or "tapTap".
  nativeChannel: 'Brind',
  // The page where a site's registration can be looked up.
  registrationUrl: 'https://example.com/',
  // The game's names at the publisher's SDK on iOS.
  publisherGameName: 'Varnook【0.1折】（Corvel专服）',
  publisherShortName: 'vrnkqxmtbplowe',
  // The x7 channel's app key, and its notify ids for live and for test servers.
  x7AppKey: '00000000000000000000000000000000',
  x7NotifyId_ios: '0',
  x7NotifyId_android: '0',
  x7TestNotifyId_ios: '0',
  x7TestNotifyId_android: '0',
  // Stands for a player whose x7 user id is not known. It is apart from signWord, which the channel needn't see.
  x7FallbackGuid: 'peachy',
};

/*
 * Gives each setting by name, preferring what the host holds in `host.settings` to the fallback
 * kept here. The keys of the fallback object also form the type of the names that can be asked
 * for, so a new setting has to be entered there before other code can read it.
 */
import { host } from '#engine';
import { developmentAnalyticsSecret } from '#protocol/analytics';
import { developmentSignWord } from '#protocol/signature';

/** The settings of hosts and services. config.js, beside the page, explains each and overrides it. */
export const defaultSettings = {
  analyticsUrl: '/analytics/',
  analyticsAppId: 'development000000000',
  analyticsSecret: developmentAnalyticsSecret,
  acquisitionToken: '',

  videoId_wx: 'video-unit',
  videoId_tt: '',
  videoId_qg: 'video-unit',
  videoId_HUAWEI_Runtime: 'video-unit',
  videoId_OPPO: 'video-unit',
  shareImage: '',
  signInTemplateId: '',
  advertisingUrl: '',
  remoteJsonUrl: '',
  offerId: '',
  payCardPath: '',
  payCardImage: '',

  oppoAppId: '',
  huaweiAppId: '',
  huaweiPurchaseKey: '',
  huaweiQueryKey: '',

  nativeChannel: 'Brind',
  registrationUrl: 'https://example.com/',
  publisherGameName: 'Varnook【0.1折】（Corvel专服）',
  publisherShortName: 'vrnkqxmtbplowe',
  x7AppKey: '00000000000000000000000000000000',
  x7NotifyId_ios: '0',
  x7NotifyId_android: '0',
  x7TestNotifyId_ios: '0',
  x7TestNotifyId_android: '0',
  x7FallbackGuid: developmentSignWord,
};

/**
 * `??` passes over null and undefined but not an empty string, so a setting that the host holds as
 * '' stays empty.
 */
export const setting = (name: keyof typeof defaultSettings): string =>
  host.settings[name] ?? defaultSettings[name];

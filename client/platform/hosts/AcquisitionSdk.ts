import type { Answer } from './common.ts';

export interface AcquisitionConfig {
  accessToken: string;
  clientId: string;
  autoTrack: { appLaunch: boolean; appShow: boolean; appHide: boolean };
  name: string;
}

export interface AcquisitionTracker {
  register(user: { name: string; version: number; wx_openid: string }, answer: Answer): void;
  adShown(kind: 'reward', unitId: string): void;
}

/** The SDK that tells which advertisement brought a player; on WeChat and ByteDance only. */
export interface AcquisitionSdk {
  start(config: AcquisitionConfig): AcquisitionTracker;
}

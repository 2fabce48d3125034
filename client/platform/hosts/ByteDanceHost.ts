import type { Answer, AppHost } from './common.ts';

export interface ByteDanceHost extends AppHost {
  /** Whether this version of the host has the side bar. */
  hasSideBar(answer: Answer<boolean>): void;
  openSideBar(answer: Answer): void;
  /** Whether the player's latest way into the game, at launch or back from the background, was the side bar. */
  cameFromSideBar(): boolean;
  openCustomerService(answer: Answer): void;
  saveImage(url: string, answer: Answer): void;
}

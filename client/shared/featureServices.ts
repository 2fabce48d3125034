/** What one feature does for another. Each is filled as its feature loads, and is missing without that feature. */
import type { LordTabName } from './lord/lordWindow.ts';

/** The blessings and invitations that raise what the floors of the tower make. */
export interface ProductionBonus {
  percent(): number;
  /** Takes what the server said as the tower opened. */
  init(state: { yieldIndex: number; inviteList: string[] }): void;
  /** A collection has used the invitations up. */
  collected(): void;
  openScreen(): void;
}

export interface FeatureServices {
  /** Opens the rename dialog; `G.event` tells of the new name with "renamed". */
  openRename(): void;
  /** Whether the camp war is open, for the reminders that scroll over the main screen. */
  isWarOpen(): boolean;
  /** Whether the cross-server arena is open, for the same reminders. */
  isCrossArenaOpen(): boolean;
  /** Fetches a seated general's record and opens its window. */
  openGeneral(id: number): void;
  /** Shows what a general becomes when fully raised. */
  previewGeneral(id: number): void;
  /** Lets any general fight at full strength on the practice field. */
  showSkills(id: number): void;
  /** Opens the recruiting hall at a page, given by its number in `HallPage`. */
  openRecruitHall(page: number): void;
  openStarSoulShop(): void;
  /** The steps of forging of a general's four pieces of equipment. */
  forgeSteps(id: number): readonly number[] | undefined;
  /** Opens the lord's window, at this tab if one is named. */
  openLord(tab?: LordTabName): void;
  /** Opens the exchange of weapons' shards for diamonds. */
  openShardExchange(): void;
  productionBonus: ProductionBonus;
}

export const featureServices: Partial<FeatureServices> = {};

import type { Answer, AppHost, HostButton, ScreenBox } from './common.ts';

export interface UserInfo {
  nickName: string;
  avatarUrl: string;
}

export type Permission = 'scope.userInfo' | 'scope.gameClubData';

export interface Share {
  title: string;
  imageUrl: string;
  /** Comes back in the launch options of whoever follows the share. */
  query: string;
}

/** The card with which a customer-service conversation opens. */
export interface ServiceCard {
  sessionFrom: string;
  showMessageCard: boolean;
  sendMessageTitle: string;
  sendMessagePath: string;
  sendMessageImg: string;
}

/** Encrypted data that only the game's server can read. */
export interface SealedData {
  encryptedData: string;
  iv: string;
  signature: string;
}

export interface WeChatHost extends AppHost {
  /** Calls back when a new version has been fetched; `apply` restarts the game with it. */
  watchForUpdate(ready: (apply: () => void) => void): void;
  /** Asks the player something, and succeeds with whether he confirmed. */
  showDialog(title: string, content: string, answer: Answer<boolean>): void;

  isGranted(permission: Permission, answer: Answer<boolean>): void;
  authorize(permission: Permission, answer: Answer): void;
  getUserInfo(answer: Answer<UserInfo>): void;
  /** An invisible button, whose tap asks the player for his profile. */
  showUserInfoButton(box: ScreenBox, tapped: (info?: UserInfo) => void): HostButton;

  /** Opens the share sheet. The host doesn't tell whether anything was shared. */
  share(share: Share): void;
  /** Offers both ways of sharing, with a share ticket, in the host's own menu. */
  showShareMenu(entries: readonly string[], asked: () => Share): void;

  openCustomerService(card: ServiceCard, answer: Answer): void;
  /** Opens a page of the host's own, such as the one for ratings. Older versions lack this. */
  openBusinessView?(businessType: string, answer: Answer): void;
  isAddedToMyGames(answer: Answer<boolean>): void;
  /** Asks whether the game may send messages of that template, and succeeds with whether the player accepted. */
  requestSubscribeMessage(templateId: string, answer: Answer<boolean>): void;

  getGameClubData(dataTypes: readonly number[], answer: Answer<SealedData>): void;
  /** An invisible button, whose tap opens the game's club. */
  showGameClubButton(box: ScreenBox, tapped: () => void): HostButton;

  openMiniGame(target: { appId: string; path: string; adv_id?: string; extraData?: object }): void;
  setUserCloudStorage(pairs: readonly { key: string; value: string }[], answer: Answer): void;
  /** Sends a message to the open-data context, which draws the ranking of friends. */
  postMessage(message: { message: string; data: unknown }): void;
}

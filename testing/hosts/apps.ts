/*
 * Plays the WeChat and ByteDance hosts, each adding its own calls to those that the two share.
 * Questions are answered from public fields, which a test sets to describe the player, or with a
 * fixed yes where there is no field. Calls without an answer are only recorded, for a test to read
 * with `asked`. The double outlives a reload of the page, and so do its fields and its record.
 */
import type { ByteDanceHost } from '#platform/hosts/ByteDanceHost';
import type { Answer, HostButton, ScreenBox } from '#platform/hosts/common';
import type {
  Permission,
  SealedData,
  ServiceCard,
  Share,
  UserInfo,
  WeChatHost,
} from '#platform/hosts/WeChatHost';
import { AppDouble } from './MiniGameDouble.ts';

export class WeChatDouble extends AppDouble implements WeChatHost {
  /** What the player hands over when he is asked; `undefined` when he refuses. */
  profile: UserInfo | undefined = { nickName: '微信玩家', avatarUrl: '' };
  /**
   * Starts empty and grows as `authorize` succeeds; a test can also fill it beforehand.
   */
  readonly granted = new Set<Permission>();
  /** What the player has done in the game's club, by the club's data type. */
  clubActivity: Record<number, number> = {};
  hasUpdate = false;
  /** The player has saved the game in his list. */
  isInMyGames = true;
  /** Shares the game as the player does through the host's menu. */
  shareFromMenu: (() => Share) | undefined = undefined;

  protected hosts() {
    // One object serves as host and as acquisition SDK, so the calls to both share one record and
    // one set of scripts.
    return { wx: this, acquisition: this };
  }

  watchForUpdate(ready: (apply: () => void) => void): void {
    // `hasUpdate` is read once, at this call, so it must be set before the game asks. Applying the
    // update is recorded but reloads nothing.
    if (this.hasUpdate) this.later(() => ready(() => this.note('applyUpdate')));
  }

  showDialog(title: string, content: string, answer: Answer<boolean>): void {
    this.respond('showDialog', [title, content], answer, () => true);
  }

  isGranted(permission: Permission, answer: Answer<boolean>): void {
    // Looked up when the call succeeds, so a permission granted while the answer is held still
    // counts.
    this.respond('isGranted', permission, answer, () => this.granted.has(permission));
  }

  authorize(permission: Permission, answer: Answer): void {
    // A call that fails grants nothing, while "muddled" grants after it has reported failure.
    this.respond('authorize', permission, answer, () => void this.granted.add(permission));
  }

  getUserInfo(answer: Answer<UserInfo>): void {
    const { profile } = this;
    // A refusal bypasses `respond`: it isn't recorded, and it uses up no scripted outcome.
    if (profile) this.respond('getUserInfo', undefined, answer, () => profile);
    else this.later(() => answer.failed());
  }

  showUserInfoButton(box: ScreenBox, tapped: (info?: UserInfo) => void): HostButton {
    // The profile is read at the tap, so a test can change it while the button is showing.
    return this.showButton('userInfo', box, () => tapped(this.profile));
  }

  share(share: Share): void {
    this.note('share', share);
  }

  showShareMenu(_entries: readonly string[], asked: () => Share): void {
    // Keeps the callback instead of calling it, so the share is put together only when a test
    // calls `shareFromMenu`.
    this.shareFromMenu = asked;
  }

  openCustomerService(card: ServiceCard, answer: Answer): void {
    this.confirm('openCustomerService', card, answer);
  }

  openBusinessView(businessType: string, answer: Answer): void {
    this.confirm('openBusinessView', businessType, answer);
  }

  requestSubscribeMessage(templateId: string, answer: Answer<boolean>): void {
    this.respond('requestSubscribeMessage', templateId, answer, () => true);
  }

  isAddedToMyGames(answer: Answer<boolean>): void {
    this.respond('isAddedToMyGames', undefined, answer, () => this.isInMyGames);
  }

  getGameClubData(dataTypes: readonly number[], answer: Answer<SealedData>): void {
    // Types without activity count as 0: asked for [1, 3] with `clubActivity` { 3: 5 }, the list
    // holds value 0 for type 1 and 5 for type 3. It is built at the call, so later changes don't
    // show in a held answer.
    const dataList = dataTypes.map((type) => ({ dataType: { type }, value: this.clubActivity[type] ?? 0 }));
    // The data is plain JSON in Base64, not encrypted, and the other two fields are fixed text.
    const sealed = { encryptedData: btoa(JSON.stringify({ dataList })), iv: 'iv', signature: 'signature' };
    this.respond('getGameClubData', dataTypes, answer, () => sealed);
  }

  showGameClubButton(box: ScreenBox, tapped: () => void): HostButton {
    return this.showButton('gameClub', box, tapped);
  }

  openMiniGame(target: object): void {
    this.note('openMiniGame', target);
  }

  setUserCloudStorage(pairs: readonly object[], answer: Answer): void {
    this.confirm('setUserCloudStorage', pairs, answer);
  }

  postMessage(message: object): void {
    this.note('postMessage', message);
  }
}

export class ByteDanceDouble extends AppDouble implements ByteDanceHost {
  protected hosts() {
    return { tt: this, acquisition: this };
  }

  hasSideBar(answer: Answer<boolean>): void {
    this.respond('hasSideBar', undefined, answer, () => true);
  }

  openSideBar(answer: Answer): void {
    this.confirm('openSideBar', undefined, answer);
  }

  /** A player who went to the side bar comes back through it. */
  cameFromSideBar(): boolean {
    // Judged by the record, which is written before the outcome is known, so even an `openSideBar`
    // that failed counts, and it still counts after a reload.
    return this.asked('openSideBar').length > 0;
  }

  openCustomerService(answer: Answer): void {
    this.confirm('openCustomerService', undefined, answer);
  }

  saveImage(url: string, answer: Answer): void {
    this.confirm('saveImage', url, answer);
  }
}

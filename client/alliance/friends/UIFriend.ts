/*
 * Runs the friends window: turning to a tab requests that page's list, and the page appears when
 * the request has ended. The lists themselves live in the shared `friends` record, from which draw
 * fills the window. Buttons send requests and don't touch the lists; the window is drawn again on
 * `FriendChange`.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { vv } from '#core/vv';
import { settleLayout } from '#engine';
import { setPrice } from '#kit';
import { refresh, request } from '#net/request';
import { refreshPrice } from '#rules/alliance/friends';
import { itemType } from '#rules/items';
import { friends } from '#shared/friends/index';
import { applicantList, celebrateGift, friendList, recommendedList, showGold } from './lists.tsx';
import { checkFreeRefreshRed, checkFriendRequestRed, checkGetGoldRed, giftStateOf } from './record.ts';
import { friendPrefab } from './UIFriend.prefab.tsx';

/** Each page, and the request that brings its list. */
const pages = {
  friendsPage: 'FriendList',
  recommendedPage: 'GetFriendRecommendList',
  requestsPage: 'BeAddFriendList',
  weChatPage: undefined,
} as const;
type PageName = keyof typeof pages;

export class UIFriend extends BaseUI {
  readonly prefab = friendPrefab;
  protected override readonly pausesBattle = true;
  private page: PageName = 'friendsPage';

  protected override onCreated(): void {
    this.onTabs({
      tab_friends: () => this.turnTo('friendsPage'),
      tab_recommended: () => this.turnTo('recommendedPage'),
      tab_requests: () => this.turnTo('requestsPage'),
      tab_weChat: () => this.turnTo('weChatPage'),
    });
    // A new day or a new login can make the lists stale, so the current page is requested again.
    for (const event of ['PushDailyUpdate', 'loggedIn'] as const)
      this.on(event, () => this.turnTo(this.page));
    this.follow(['FriendChange'], this.draw);
    this.onButtons({
      btn_giftAll: () =>
        request('GetAllFriendGold', {}, ({ coin }) => {
          showGold(coin);
          celebrateGift('一键领取和赠送成功');
        }),
      btn_refresh: this.refresh,
      btn_acceptAll: () => request('AcceptAllAddFriend', {}),
      btn_refuseAll: () => request('RefuseAllAddFriend', {}),
    });
  }

  /** A page is shown once its list has come, so that it never says "nobody" in error. */
  private turnTo(page: PageName): void {
    // `page` is set before the request goes out, and `show` reads it afterwards. If two tabs are
    // tapped quickly, a late reply to the first still shows the second.
    const call = pages[this.page = page];
    const show = this.whileOpen(() => {
      for (const name of Object.keys(pages) as PageName[]) this.nodes[name].active = name === this.page;
      // A list's cells are as wide as the list, and a hidden page doesn't have its width yet.
      settleLayout();
      this.draw();
    });
    // A failed request shows the page too, with what the record holds. The WeChat page has no
    // request and appears at once.
    if (call) refresh(call, {}, show, show);
    else show();
  }

  private draw(): void {
    const { nodes } = this;
    const { maxNum, beAddFriendList: applicants = [] } = friends;
    // toSorted makes a copy, so the shared record keeps its order.
    const strongestFirst = friends.friendList.toSorted((one, other) => other.power - one.power);
    // A list is filled only while its page is active, because its cells take their width from it.
    // Counts, feet and red dots are set whichever page is on show.
    if (nodes.friendsPage.active) friendList.fill(nodes.friends, strongestFirst);
    nodes.friendsFoot.active = strongestFirst.length > 0;
    nodes.count.setString(`${strongestFirst.length}/${maxNum}`);
    nodes.btn_giftAll.setInteractable(strongestFirst.some(({ id }) => giftStateOf(id) !== 'done'));

    // A price of 0 means a free refresh: the button then says so and gets no price.
    const price = refreshPrice(friends.updateNum);
    if (nodes.recommendedPage.active) recommendedList.fill(nodes.recommended, friends.recommendList);
    nodes.btn_refresh.setString(price ? '刷新' : '免费刷新');
    setPrice(nodes.btn_refresh, price ? [itemType.yxCoin, price] : undefined);

    if (nodes.requestsPage.active) applicantList.fill(nodes.applicants, applicants);
    nodes.requestsFoot.active = applicants.length > 0;

    nodes.red_friends.active = nodes.red_gifts.active = checkGetGoldRed();
    nodes.red_recommended.active = nodes.red_refresh.active = checkFreeRefreshRed();
    nodes.red_requests.active = checkFriendRequestRed();
  }

  /**
   * Checks the purse before asking. With a price of 0 the comparison is never true, so a free
   * refresh goes through even with an empty purse.
   */
  private refresh(): void {
    if (g_DataMgr.pinfo.yxCoin < refreshPrice(friends.updateNum)) vv.configMgr.addTips('妖鸡玉不够');
    else request('FriendFindRecommend', {});
  }
}

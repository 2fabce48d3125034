/*
 * Lays out the friends window: a poster, four tabs and one node for each tab's page. The four
 * pages start inactive, and UIFriend.ts activates the chosen one once its request has ended, so no
 * page shows before that. The lists come from lists.tsx, whose same objects place the `Piece` here
 * and later fill it. The controller reaches the nodes by the names listed here, so a renamed node
 * has to change in the list, the layout and the controller.
 */
import { definePrefab } from '#engine';
import { Button, Buttons, Column, Empty, Icon, Line, Page, Poster, Row, Tab, Tabs } from '#kit';
import { itemType } from '#rules/items';
import { applicantList, friendList, recommendedList } from './lists.tsx';

// dprint-ignore
const names = [
  'tab_friends', 'tab_recommended', 'tab_requests', 'tab_weChat', 'red_friends', 'red_recommended', 'red_requests',
  'red_gifts', 'red_refresh', 'friendsPage', 'recommendedPage', 'requestsPage', 'weChatPage', 'friends',
  'recommended', 'applicants', 'friendsFoot', 'requestsFoot', 'count', 'btn_giftAll', 'btn_refresh', 'btn_acceptAll',
  'btn_refuseAll',
] as const;

/**
 * The two feet have names of their own because the controller hides them while their lists are
 * empty. The refresh button stands in an unnamed row and stays. The WeChat page is a plain notice
 * with no list, so it is never filled.
 */
export const friendPrefab = definePrefab(
  'prefab/uipre/UIFriend',
  names,
  () => (
    <Page title="好友" purse={[itemType.coin, itemType.yxCoin]} gap="small">
      <Poster
        colour="jade"
        picture="image/friends/pavilion"
        title="煮酒论英雄"
        words="每天互送金币，分文不花。"
      >
        <node />
      </Poster>
      <Tabs>
        <Tab name="tab_friends" red="red_friends">游戏好友</Tab>
        <Tab name="tab_recommended" dot="red_recommended">好友推荐</Tab>
        <Tab name="tab_requests" dot="red_requests">好友申请</Tab>
        <Tab name="tab_weChat">微信好友</Tab>
      </Tabs>
      <Column name="friendsPage" grow={1} active={false}>
        <friendList.Piece name="friends" />
        <Row name="friendsFoot">
          <Icon of="friend" />
          <Line name="count" size="headline" grow={1} />
          <Button name="btn_giftAll" red="red_gifts" width={330}>一键领取和赠送</Button>
        </Row>
      </Column>
      <Column name="recommendedPage" grow={1} active={false}>
        <recommendedList.Piece name="recommended" />
        <Buttons>
          <Button name="btn_refresh" dot="red_refresh" price="free">刷新</Button>
        </Buttons>
      </Column>
      <Column name="requestsPage" grow={1} active={false}>
        <applicantList.Piece name="applicants" />
        <Buttons name="requestsFoot">
          <Button name="btn_refuseAll" colour="blue">一键忽略</Button>
          <Button name="btn_acceptAll">一键同意</Button>
        </Buttons>
      </Column>
      <Empty
        name="weChatPage"
        title="这里还没有好友"
        words="先到好友推荐里结识几位主公吧。"
        grow={1}
        active={false}
      />
    </Page>
  ),
);

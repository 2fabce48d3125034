/** The three lists of the friends' window, whose rows begin alike. */
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { type Node, Prefab } from '#engine';
import {
  Avatar,
  Board,
  Button,
  type ButtonColour,
  Column,
  Line,
  Medal,
  Note,
  Row,
  setPlace,
  setTone,
} from '#kit';
import { request } from '#net/request';
import type { FriendUserData } from '#protocol/messages/alliance/friends';
import { friendStatus } from '#rules/alliance/friends';
import { zgpk } from '#shared/duels/index';
import { factList } from '#shared/activity/index';
import { nameOf } from '#shared/ranks/index';
import { giftStateOf } from './record.ts';

const MATCHING_SECONDS = 0.1;
const personNames = ['head', 'nickname', 'power', 'online'] as const;

const person = () => [
  <Avatar name="head" />,
  <Column gap="none" grow={1}>
    <Line name="nickname" size="body" mayCut />
    <Note name="power" />
    <Note name="online" />
  </Column>,
];

const RowButton = ({ name, colour, children }: { name: string; colour: ButtonColour; children?: string }) => (
  <Button name={name} size="small" colour={colour} width={104}>{children}</Button>
);

function drawPerson(nodes: Record<string, Node>, player: FriendUserData): void {
  Tool.setHeadIcon(nodes.head, player.headIcon, player.id);
  nodes.nickname.setString(nameOf(player));
  nodes.power.setString(`战力：${g_getBigNumAbb(player.power)}`);
  nodes.online.setString(player.online ? '在线' : '不在线');
  setTone(nodes.online, player.online ? 'good' : 'soft');
}

export function showGold(coin: number): void {
  if (coin > 0) Tool.showAward({ coin });
}

export function celebrateGift(tip: string): void {
  vv.configMgr.addTips(tip);
  vv.gameMgr.playEffect('sound/friendGift');
}

const giftButtons = {
  collect: {
    words: '领取',
    send: (id: number) => request('GetFriendGold', { id }, ({ coin }) => showGold(coin)),
  },
  give: {
    words: '赠送',
    send: (id: number) => request('SendFriendGold', { id }, () => celebrateGift('赠送金币成功')),
  },
  done: { words: '已送', send: () => {} },
};

// A replay doesn't pause the battle, which the player may have gone on with before the reply.
const duel = (id: number, button: Node) =>
  request(
    'FriendPk',
    { id },
    (fightData) => button.activeInHierarchy && zgpk.show({ fightData, matchTime: MATCHING_SECONDS }),
  );

export const friendList = factList(
  new Prefab([...personNames, 'place', 'btn_duel', 'btn_gift'], () => (
    <Board name="friend" height={128} gap="hair" padding={[8, 12, 8, 4]}>
      <Medal name="place" />
      {person()}
      <Row gap="hair">
        <RowButton name="btn_duel" colour="blue">切磋</RowButton>
        <RowButton name="btn_gift" colour="jade" />
      </Row>
    </Board>
  )),
  (nodes, friend: FriendUserData, index) => {
    const state = giftStateOf(friend.id);
    const { words, send } = giftButtons[state];
    drawPerson(nodes, friend);
    setPlace(nodes.place, index + 1);
    nodes.btn_gift.setString(words);
    nodes.btn_gift.setInteractable(state !== 'done');
    Tool.setClickEvent(nodes.btn_gift, () => send(friend.id));
    Tool.setClickEvent(nodes.btn_duel, (button) => duel(friend.id, button));
  },
  { empty: { title: '暂时没有好友', words: '到好友推荐里看看，英雄总要有人捧场。' } },
);

export const recommendedList = factList(
  new Prefab([...personNames, 'btn_add'], () => (
    <Board name="stranger" height={128}>
      {person()}
      <Button name="btn_add" size="small" colour="jade" width={168} />
    </Board>
  )),
  (nodes, player: FriendUserData) => {
    const mayAsk = player.status === friendStatus.stranger;
    drawPerson(nodes, player);
    nodes.btn_add.setString(mayAsk ? '加好友' : '等待同意');
    nodes.btn_add.setInteractable(mayAsk);
    Tool.setClickEvent(nodes.btn_add, () => request('AddFriend', { id: player.id }));
  },
  { empty: { title: '暂时没有推荐', words: '刷新一下，再请一批主公来。' } },
);

export const applicantList = factList(
  new Prefab([...personNames, 'btn_refuse', 'btn_accept'], () => (
    <Board name="applicant" height={128}>
      {person()}
      <RowButton name="btn_refuse" colour="blue">忽略</RowButton>
      <RowButton name="btn_accept" colour="jade">同意</RowButton>
    </Board>
  )),
  (nodes, player: FriendUserData) => {
    const { id } = player;
    drawPerson(nodes, player);
    Tool.setClickEvent(nodes.btn_refuse, () => request('RefuseAddFriend', { id }));
    Tool.setClickEvent(
      nodes.btn_accept,
      () => request('AcceptAddFriend', { id }, () => vv.gameMgr.playEffect('sound/allianceToast')),
    );
  },
  { empty: { title: '暂时没有申请', words: '门前冷落，正好打鸡。' } },
);

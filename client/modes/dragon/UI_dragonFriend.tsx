/*
 * Lets the player choose companions for one raid and sends the raid off. The picks are kept as
 * friend ids, and draw() turns them, together with the friend list and the dragon record, into the
 * party, its strength and the list. A tap changes the picks and draws again, and so does news
 * about friends or the record. The request carries the same ids, and its reply closes the window
 * and opens the fight.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { definePrefab, Prefab } from '#engine';
import {
  Avatar,
  Board,
  Button,
  Buttons,
  Column,
  Heading,
  Line,
  Note,
  Page,
  Row,
  setBoard,
  setTone,
  Showcase,
  Stamp,
  Tag,
} from '#kit';
import type { FriendUserData } from '#protocol/messages/alliance/friends';
import { FRIEND_IS_RESTING, MOST_RAID_FRIENDS } from '#rules/dragon';
import { factList } from '#shared/activity/index';
import { requestDuel, teamFightKind, UI_LianmengPk } from '#shared/duels/index';
import { friends } from '#shared/friends/index';
import { dragonBox } from './record.ts';

/**
 * Asked of the record each time and not stored with the friend, so a new record changes the answer
 * at the next draw.
 */
const isResting = ({ id }: FriendUserData) => dragonBox.record.usedFriend.includes(id);

const row = new Prefab(['head', 'nickname', 'level', 'power', 'resting', 'picked'], () => (
  <Board name="btn_pick" height={112} padding={[8, 20]} button={1}>
    <Avatar name="head" />
    <Column gap="none" grow={1}>
      <Line name="nickname" mayCut />
      <Row>
        <Note name="level" width={130} />
        <Note name="power" grow={1} />
      </Row>
    </Column>
    <Stamp name="resting" tone="soft">休息中</Stamp>
    <Stamp name="picked">已上阵</Stamp>
  </Board>
));

const list = factList(
  row,
  (nodes, { friend, isPicked, tap }: { friend: FriendUserData; isPicked: boolean; tap(): void }) => {
    // draw() drops resting friends from the picks before it fills the list, so a row is either
    // picked or resting, not both.
    setBoard(nodes.cell, isPicked ? 'chosen' : isResting(friend) ? 'done' : 'plain');
    Tool.setHeadIcon(nodes.head, friend.headIcon);
    nodes.nickname.setString(friend.nikeName || '主公');
    nodes.level.setString(`等级：${friend.lv}`);
    nodes.power.setString(`战力：${g_getBigNumAbb(friend.power)}`);
    nodes.resting.active = isResting(friend);
    nodes.picked.active = isPicked;
    Tool.setClickEvent(nodes.cell, tap);
  },
  { empty: { title: '暂时没有好友', words: '单枪匹马也能夺宝，只是疼一点。' } },
);

/**
 * The words for an empty seat lie beneath the member node. When draw() switches the member off,
 * they come into view.
 */
const Seat = ({ x, isCaptain }: { x: number; isCaptain?: boolean }) => (
  <node x={x} y={16}>
    <Board kind="glass" width={132} height={132} justify="center">
      <Line size="body" tone="cream">空位</Line>
    </Board>
    <node name="member">
      <Avatar name="head" size={140} rim={isCaptain ? 'gold' : 'wood'} />
      <Line name="level" tone="cream" align="center" y={-92} />
    </node>
    {isCaptain && <Tag x={-48} y={60} angle={12}>队长</Tag>}
  </node>
);

/**
 * The order of the seats matters: draw() matches them to the party by index, and the player comes
 * first there. So the captain's seat must stay the first child, although it stands in the middle.
 */
const prefab = definePrefab(
  'prefab/ui/dragonTreasure/UIdragonFriend',
  ['party', 'strength', 'friends', 'btn_true'],
  () => (
    <Page title="布阵" gap="small">
      <Showcase colour="jade" height={250}>
        <node name="party">
          <Seat x={0} isCaptain />
          <Seat x={-190} />
          <Seat x={190} />
        </node>
      </Showcase>
      <Line name="strength" align="center" />
      <Heading>邀请至多两位好友</Heading>
      <list.Piece name="friends" />
      <Buttons>
        <Button name="btn_true" size="large">确定</Button>
      </Buttons>
    </Page>
  ),
);

/** Picks the friends for the raid on one treasure, named by its place too, since two of one kind may be offered. */
export class UI_dragonFriend extends UIController<{ place: number; cfgId: number }> {
  readonly prefab = prefab;
  /** The ids of the friends who come along. */
  private picks: number[] = [];
  /** Whether the list of friends may be shown. It waits for the answer, so that it never says "nobody" in error. */
  private knowsFriends = false;

  protected override onCreated(): void {
    this.follow(['dragonBox_change', 'FriendChange'], this.draw);
    this.onButtons({ btn_true: this.raid });
    // An answer lost with the connection would leave knowsFriends false and the list unfilled, so
    // a login asks again.
    this.on('loggedIn', this.fetchFriends);
    this.fetchFriends();
  }

  private fetchFriends(): void {
    friends.getFriendList(this.whileOpen(() => {
      this.knowsFriends = true;
      this.draw();
    }));
  }

  private draw(): void {
    // A place past the end gives undefined, whose cfgId cannot match, so a treasure that is gone
    // closes the window too.
    const treasure = dragonBox.record.treasure.at(this.data.place);
    // The raid may be over although its reply was lost, or a new day has taken the treasure away.
    if (treasure?.cfgId !== this.data.cfgId || treasure.hasDefeated) return this.hide();
    const { friendList } = friends;
    // Goes from ids to the friends as they are now, so that level and power are current. An id
    // that is no longer in the list becomes [] and vanishes in flatMap.
    const companions = this.picks.flatMap((id) => friendList.find((friend) => friend.id === id) ?? [])
      .filter((friend) => !isResting(friend));
    // Writing the rest back frees the places of those who dropped out: if 7 of [7, 9] now rests,
    // the picks become [9], and another friend can be tapped.
    this.picks = companions.map(({ id }) => id);
    const party = [{ headIcon: g_DataMgr.pinfo.headIcon, lv: g_DataMgr.zhugData.level }, ...companions];
    this.nodes.party.children.forEach((seat, index) => {
      const { member, head, level } = seat.nameMap();
      const lord = party.at(index);
      member.active = lord !== undefined;
      Tool.setHeadIcon(head, lord?.headIcon);
      level.setString(`lv:${lord?.lv ?? 0}`);
    });
    // The player's own power counts as well: 500 with companions of 200 and 100 makes 800. Against
    // a treasure of 900 that is drawn in 'ink', against one of exactly 800 in 'good'.
    const strength = [g_DataMgr.pinfo, ...companions].reduce((sum, { power }) => sum + power, 0);
    this.nodes.strength.setString(
      `队伍战力：${g_getBigNumAbb(strength)}（推荐${g_getBigNumAbb(treasure.power)}）`,
    );
    setTone(this.nodes.strength, strength < treasure.power ? 'ink' : 'good');
    // Nothing above needs the friend list, so the player sees his own party and can raid alone
    // before the answer is there.
    if (!this.knowsFriends) return;
    list.fill(
      this.nodes.friends,
      friendList.map((friend) => (
        { friend, isPicked: this.picks.includes(friend.id), tap: () => this.toggle(friend) }
      )),
    );
  }

  private toggle(friend: FriendUserData): void {
    // Taking a friend out is tried first, so it works when the party is full. A tap on one more
    // friend then matches no branch and only draws again.
    if (this.picks.includes(friend.id)) this.picks = this.picks.filter((id) => id !== friend.id);
    else if (isResting(friend)) return vv.configMgr.addTips(FRIEND_IS_RESTING);
    else if (this.picks.length < MOST_RAID_FRIENDS) this.picks.push(friend.id);
    this.draw();
  }

  /**
   * The last draw() has already removed resting and departed friends from the picks. An empty list
   * is a raid alone.
   */
  private raid(): void {
    requestDuel(
      this,
      'RaidTreasure',
      { id: this.data.cfgId, friendIds: this.picks },
      (pkdata) => {
        this.hide();
        UI_LianmengPk.show({ pkdata, pkType: teamFightKind.raid });
      },
    );
  }
}

/*
 * Lists the members it is handed and reports the tapped one through the `place` callback. It
 * changes no formation itself: the opener supplies the members, the team to be filled and a
 * `teamOf` lookup, by which the rows of seated members are marked. A member who sits in another
 * team is moved only after a confirmation; otherwise the dialog hides and calls `place` at once.
 */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { closeOnBackground } from '#core/screens/closeOnBackground';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { definePrefab, Prefab } from '#engine';
import { Art, Avatar, Board, Column, Dialog, Line, List, Note, setBoard } from '#kit';
import type { FormationSlot } from '#protocol/messages/alliance/war';
import { teamBadge } from './teams.tsx';

interface Choice {
  members: FormationSlot[];
  /** The team of the slot that is to be filled, and the one in which a member sits; from 0. */
  team: number;
  /**
   * Undefined for a member without a seat. Team 0 is a valid answer, so test the result against
   * undefined and not for truthiness.
   */
  teamOf(member: FormationSlot): number | undefined;
  place(member: FormationSlot): void;
}

const prefab = definePrefab('prefab/ui/lianmeng/UICampMember', ['bg', 'members'], () => (
  <Dialog title="选择盟友上阵吧">
    <List name="members" height={880} />
    <Line size="body" tone="cream" align="center" floating stretch={{ bottom: -170 }}>点击空白区域关闭</Line>
  </Dialog>
));

const memberRow = new Prefab(['head', 'nickname', 'power', 'badge', 'tick'], () => (
  <Board name="member" height={108} button={0.98}>
    <Avatar name="head" />
    <Column gap="none" grow={1}>
      <Line name="nickname" mayCut />
      <Note name="power" />
    </Column>
    <sprite name="badge" frame={teamBadge(0)} />
    <Art name="tick" of="tick" size={40} />
  </Board>
));

/** Picks a member for a slot of the formation, among those who have signed up for the war. */
export class UI_CampMember extends UIController<Choice> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    closeOnBackground(this, this.nodes.bg);
    new TableView(this.nodes.members, {
      cellPrefab: memberRow,
      setItemFun: ({ cell, head, nickname, power, badge, tick }, member: FormationSlot) => {
        const team = this.data.teamOf(member);
        Tool.setHeadIcon(head, member.headIcon);
        nickname.setString(member.nickName || '主公');
        power.setString(`战力:${g_getBigNumAbb(member.power ?? 0)}`);
        badge.active = tick.active = team !== undefined;
        // The fallback to team 0 is never seen, because the badge of an unseated member was
        // switched off just above.
        badge.setSpriteFrame(teamBadge(team ?? 0));
        setBoard(cell, team === undefined ? 'plain' : 'chosen');
        this.onButtonEvent(cell, () => this.choose(member, team));
      },
    }).show(this.data.members);
  }

  /**
   * The default lets an unseated member count as one of the target team, so he is placed without a
   * question. If a member of team 0 is chosen for team 1, the question names teams 1 and 2, as the
   * texts count from 1.
   */
  private choose(member: FormationSlot, formerTeam = this.data.team): void {
    const { team, place } = this.data;
    const confirm = () => {
      this.hide();
      place(member);
    };
    if (formerTeam === team) return confirm();
    UI_Alert.show({
      title: '提示',
      content: `<b>确定把${formerTeam + 1}队成员变更到${team + 1}队？</b>`,
      showCancel: true,
      cbClick: (ok) => ok && confirm(),
    });
  }
}

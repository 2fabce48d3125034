/*
 * Lets the president fill and rearrange his alliance's teams, while other members see the same
 * boards with slots that only answer that they lack the right. Edits go into a `Draft` copied from
 * the formation passed in, and after each one `draw` rebuilds the boards from it and attaches the
 * handlers anew. An empty slot opens the member list, and a head can be dragged. The server hears
 * of the draft only through `save`.
 */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab, distance, intersects, type Node, type Rect } from '#engine';
import { Button, Buttons, Column, Line, Note, Page, setChildren, slamIn } from '#kit';
import { refresh, request } from '#net/request';
import type { FormationSlot } from '#protocol/messages/alliance/war';
import { alliance } from '#shared/alliance/index';
import { examineCampData, type Formation, hasFullTeams } from '../record.ts';
import { Draft, type Position } from './Draft.ts';
import { Head, slotNode, teamBoards } from './teams.tsx';
import { UI_CampMember } from './UI_CampMember.tsx';
import { UIFormation } from './views.tsx';

const prefab = definePrefab('prefab/ui/lianmeng/UIMyCamp', [
  'teams',
  'btn_cancel',
  'btn_formation',
  'btn_confirm',
], () => (
  <Page title="我方阵容" close="btn_cancel" height="fit" gap="small">
    <Line size="headline" tone="strong" align="center">选择盟友上阵吧</Line>
    <Column name="teams" gap="small" />
    <Note align="center">按住头像拖动可调整阵型</Note>
    <Buttons>
      <Button name="btn_formation" colour="blue">阵型说明</Button>
      <Button name="btn_confirm">确定</Button>
    </Buttons>
  </Page>
));

const denyEditing = () => vv.configMgr.addTips('您没有权限');

/** The own alliance's formation, which every member may see and the president may change. */
export class UI_MyCamp extends UIController<Formation> {
  readonly prefab = prefab;
  private draft!: Draft;
  /** The copy of a head that follows the finger. */
  private dragged: Node | undefined = undefined;

  protected override onCreated(): void {
    this.draft = new Draft(this.data);
    // Puts out the dot of an ordinary member, which asks only whether he has looked. The
    // president's dot stays until his teams are filled.
    examineCampData();
    this.nodes.btn_confirm.active = alliance.isPresident();
    this.onButtons({
      btn_cancel: this.cancel,
      btn_confirm: this.save,
      btn_formation: () => UIFormation.show(),
    });
    this.draw();
  }

  private slotAt(position: Position): Node {
    return slotNode(this.nodes.teams, ...position);
  }

  private draw(): void {
    const { teams } = this.nodes;
    setChildren(teams, teamBoards(this.draft.teams, true));
    for (const position of this.draft.positions) {
      const slot = this.slotAt(position);
      // A slot has a `head` child only while a member sits in it, which is how filled and empty
      // slots are told apart here.
      const head = slot.getChildByName('head');
      if (!alliance.isPresident()) this.onButtonEvent(slot, denyEditing);
      else if (head) this.letDrag(head, position);
      else this.onButtonEvent(slot, () => this.pickFor(position));
    }
  }

  private pickFor(position: Position): void {
    refresh(
      'LeagueWarApplyUser',
      {},
      this.whileOpen(({ data: members }) =>
        UI_CampMember.show({
          members,
          team: position[0],
          teamOf: (member) => this.draft.positionOf(member)?.[0],
          place: this.whileOpen((member: FormationSlot) => {
            this.draft.goIntoCamp(position, member);
            this.draw();
            // The slot is looked up after `draw`, since the node that was tapped has been replaced
            // by a new one.
            slamIn(this.slotAt(position).nameMap().head);
          }),
        })
      ),
    );
  }

  private letDrag(head: Node, position: Position): void {
    head.on('touchstart', () => {
      if (!this.node) return;
      // A second touch may start before the first has ended; without this its copy would stay on
      // the screen.
      this.dragged?.destroy();
      this.dragged = this.node.addChild(<Head of={this.draft.at(position)} />);
      // The head and the copy have different parents, so the position goes through world
      // coordinates to start the copy exactly over the head.
      this.dragged.position = this.node.toLocal(head.toWorld());
      // The head is hidden and not removed, because the handlers that move and end the drag hang
      // on it.
      head.opacity = 0;
    });
    head.on('touchmove', ({ delta }) => {
      const { dragged } = this;
      const at = dragged?.toWorld();
      if (dragged?.parent && at)
        dragged.position = dragged.parent.toLocal({ x: at.x + delta.x, y: at.y + delta.y });
    });
    for (const end of ['touchend', 'touchcancel'] as const) head.on(end, () => this.drop(position));
  }

  private drop(from: Position): void {
    const { dragged } = this;
    if (!dragged || !this.isOpen) return;
    // Cleared first, so that a second end event finds nothing left to drop.
    this.dragged = undefined;
    // The box is measured before the copy is destroyed. A mere tap ends here too: the copy still
    // lies over its own slot, so the draft takes the member out, just as when no slot is under it.
    this.draft.drop(from, this.slotUnder(dragged.getWorldBox()));
    dragged.destroy();
    this.draw();
  }

  /** The nearest of the slots that the box overlaps. */
  private slotUnder(box: Rect): Position | undefined {
    const boxOf = (position: Position) => this.slotAt(position).getWorldBox();
    // A head can overlap two neighbouring slots at once, so the overlapping ones are sorted by
    // distance and the first is taken. With no overlap the result is undefined.
    return this.draft.positions.filter((position) => intersects(boxOf(position), box))
      .sort((one, other) => distance(boxOf(one), box) - distance(boxOf(other), box)).at(0);
  }

  private save(): void {
    if (!hasFullTeams(this.draft.teams)) return vv.configMgr.addTips('每队至少出战1名成员');
    // The window closes only on the reply, so a draft whose request fails is still there to be
    // saved again.
    request('LeagueWarFormate', { data: this.draft.ids }, () => {
      vv.gameMgr.playEffect('sound/allianceFlag');
      vv.configMgr.addTips('布阵完成');
      this.hide();
    });
  }

  private cancel(): void {
    if (!this.draft.isChangeCamp) return this.hide();
    UI_Alert.show({
      title: '提示',
      content: '<b>退出当前修改将不会保存,是否退出？</b>',
      showCancel: true,
      cbClick: (ok) => ok && this.hide(),
    });
  }
}

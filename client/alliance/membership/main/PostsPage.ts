/*
 * Shows the members with their posts and lets officers set the join rule, while removing members
 * and changing posts is left to the president. A tap on a row or a post merely changes the local
 * `selection` and redraws; the server hears of it when a button below is pressed and the question
 * is confirmed. After the reply the selection is cleared. The list itself is taken from
 * `alliance.leagueUserData` at every draw.
 */
import { type CellNodes, TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { EditBox } from '#engine';
import { chooseTab, setBoard } from '#kit';
import { request } from '#net/request';
import type { LeagueMember } from '#protocol/messages/alliance/membership';
import { joinRule, MOST_VICE_PRESIDENTS, post } from '#rules/alliance/membership';
import { alliance } from '#shared/alliance/index';
import { nameOf } from '#shared/ranks/index';
import { isSelf } from '../record.ts';
import { setMemberLine } from './MemberLine.tsx';
import { bindRestricted, confirm, type MainWindow, tip } from './page.ts';
import { managedRow } from './UI_LianmengMain.prefab.tsx';

type RowName = keyof ReturnType<typeof managedRow.bind>;

/**
 * A rule unknown here shows as an empty line.
 */
const ruleNames: Record<number, string | undefined> = {
  [joinRule.closed]: '禁止任何人加入',
  [joinRule.approval]: '需要验证审批',
  [joinRule.open]: '允许任何人加入',
};

/** The president's page of members, their posts, and the join rule. */
export class PostsPage {
  /** The selected member, and the post that was chosen for him if it is not his own. */
  private selection: { id: number; position?: number } | undefined = undefined;
  private readonly members: TableView<LeagueMember, RowName>;

  constructor(private readonly window: MainWindow) {
    this.members = new TableView(window.nodes.managed, {
      cellPrefab: managedRow,
      setItemFun: (row, member: LeagueMember) => this.drawRow(row, member),
    });
    window.follow(['leagueUserData_change'], () => this.draw());
    bindRestricted(window, {
      // Steps to the neighbouring rule and sends the present threshold along, so that it isn't
      // lost. This relies on the rules being consecutive numbers, from closed to open.
      btn_left: () => this.setRule(alliance.enterType - 1, alliance.enterMinPower),
      btn_right: () => this.setRule(alliance.enterType + 1, alliance.enterMinPower),
      btn_threshold: () => this.setThreshold(),
    }, () => alliance.isOfficer());
    bindRestricted(window, {
      btn_kick: () => this.withSelected((member, name) => this.kick(member, name)),
      btn_appoint: () => this.withSelected((member, name) => this.appoint(member, name)),
    }, () => alliance.isPresident());
  }

  draw(): void {
    const { nodes } = this.window;
    const { enterType, enterMinPower } = alliance;
    // Sorts a copy by post, lowest number first, and leaves the shared list in its order.
    this.members.show(alliance.leagueUserData.toSorted((one, other) => one.position - other.position));
    nodes.rule.setString(ruleNames[enterType] ?? '');
    // The arrows stop at both ends, which keeps `setRule` from stepping outside the known rules.
    nodes.btn_left.setInteractable(enterType > joinRule.closed);
    nodes.btn_right.setInteractable(enterType < joinRule.open);
    nodes.threshold.active = enterType === joinRule.approval;
    // The present threshold is a placeholder, so the box stays empty for a new number.
    nodes.minPower.require(EditBox).placeholder = enterMinPower ? `${enterMinPower}` : '请输入限制战力';
  }

  private drawRow(row: CellNodes<RowName>, member: LeagueMember): void {
    const { id } = member;
    const selection = this.selection?.id === id ? this.selection : undefined;
    setMemberLine(row.line, member);
    setBoard(row.cell, selection ? 'chosen' : 'plain');
    row.chosen.active = selection !== undefined;
    Tool.setClickEvent(row.cell, () => this.select({ id }));
    for (const name of ['president', 'vice', 'member'] as const) {
      const position = post[name];
      const toggle = row[`post_${name}`];
      // A post chosen but not yet sent takes precedence over the member's own.
      if (position === (selection?.position ?? member.position)) chooseTab(toggle);
      // Tapping a post selects its member as well. His own post is stored as no choice, which
      // makes `appoint` do nothing.
      Tool.setClickEvent(toggle, () => this.select(position === member.position ? { id } : { id, position }));
    }
  }

  private select(selection: PostsPage['selection']): void {
    this.selection = selection;
    this.draw();
  }

  private setRule(enterType: number, power: number): void {
    request(
      'ChangeLeagueIsEnter',
      { enterType, power },
      this.window.whileOpen(() => {
        this.window.nodes.minPower.setString('');
        this.draw();
      }),
    );
  }

  /**
   * Empty input becomes 0 and is refused, as are 1.5 and text that isn't a number. A valid
   * threshold is sent together with the approval rule, the one under which this row is shown.
   */
  private setThreshold(): void {
    const power = Number(this.window.nodes.minPower.getString());
    if (Number.isSafeInteger(power) && power > 0) this.setRule(joinRule.approval, power);
    else tip('请输入正整数');
  }

  /** Hands on the selected member, with his name as markup, or tells the player why it can't. */
  private withSelected(callback: (member: LeagueMember, name: string) => void): void {
    // Looked up by id at the moment of the press, so a member who has gone meanwhile counts as not
    // selected.
    const member = alliance.leagueUserData.find(({ id }) => id === this.selection?.id);
    if (!member) tip('请选择一位成员');
    else if (isSelf(member.id)) tip('不能操作自己');
    else callback(member, X.escape(nameOf(member)));
  }

  private kick({ id }: LeagueMember, name: string): void {
    const done = this.window.whileOpen(() => this.select(undefined));
    confirm(`是否确定将玩家${name}请离联盟?`, () => request('KickOutLeagueUser', { id }, done));
  }

  /**
   * Handles three cases by the chosen post: handing over the presidency, promotion to vice
   * president and demotion to member.
   */
  private appoint({ id }: LeagueMember, name: string): void {
    const position = this.selection?.position;
    const isAppoint = position === post.vice;
    const done = this.window.whileOpen(() => this.select(undefined));
    if (position === undefined) return;
    if (position === post.president)
      return confirm(`是否确认转让盟主给${name}`, () => request('PresidentLeagueMakeOver', { id }, done));
    const vicePresidents = alliance.leagueUserData.filter((member) => member.position === post.vice);
    // The limit concerns promotions alone; with the places full, a demotion still goes through.
    if (isAppoint && vicePresidents.length >= MOST_VICE_PRESIDENTS) return tip('最多可以设置两名副盟主');
    confirm(
      `是否将${name}${isAppoint ? '升职为副盟主' : '降职为成员'}`,
      () => request('AppointViceChairmanLeague', { id, isAppoint }, done),
    );
  }
}

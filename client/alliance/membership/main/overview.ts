/** The page on which every member sees his alliance, signs in, and leaves. */
import { G } from '#core/G';
import { TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { levelText, popIn, setBoard, setCount } from '#kit';
import { request } from '#net/request';
import type { LeagueMember } from '#protocol/messages/alliance/membership';
import { alliance, setAllianceFlag } from '#shared/alliance/index';
import { checkSignRed, isSelf } from '../record.ts';
import { UI_LianmengRename, UI_LianmengRenotice } from './editors.tsx';
import { setMemberLine } from './MemberLine.tsx';
import { bindRestricted, confirm, type MainWindow, tip } from './page.ts';
import { type MainNodes, memberRow } from './UI_LianmengMain.prefab.tsx';

/**
 * Sorts by the lower position number first, then online before offline, then the latest leaveTime.
 * For two members of equal position, an online `one` against an offline `other` gives 0 - 1 = -1,
 * so `one` comes first and leaveTime is not looked at.
 */
const byStanding = (one: LeagueMember, other: LeagueMember) =>
  one.position - other.position || Number(other.isOnline) - Number(one.isOnline)
  || other.leaveTime - one.leaveTime;

function draw(nodes: MainNodes): void {
  // A level with no entry in the table, or none with an exp, gives 0, which is treated below as
  // the highest level.
  const needed = G.gc.unionlv[alliance.level]?.exp ?? 0;
  setAllianceFlag(nodes.flag, alliance.headIcon);
  nodes.leagueName.setString(alliance.name);
  nodes.level.setString(levelText(alliance.level));
  nodes.number.setString(`ID:${alliance.enterLeague}`);
  nodes.people.setString(`${alliance.peopleNum}/${alliance.peopleMaxNum}`);
  nodes.notice.setString(alliance.notice);
  // At the highest level the bar is filled as 1 of 1, so that it never counts towards 0; the text
  // set next then takes the place of the numbers.
  setCount(nodes.exp, needed ? alliance.exp : 1, needed || 1);
  if (!needed) nodes.exp.setString('已满级');
  nodes.btn_signIn.setInteractable(alliance.signCount > 0);
  nodes.btn_exit.active = !alliance.isPresident();
  for (const button of [nodes.btn_dissolve, nodes.btn_rename, nodes.btn_notice])
    button.active = alliance.isPresident();
}

function signIn({ flag }: MainNodes): void {
  request('LeagueSign', {}, ({ leagueExp, award }) => {
    tip(`获得联盟经验${leagueExp}`);
    vv.gameMgr.playEffect('sound/allianceToast');
    // The reply may come after the window was closed, when the flag node can no longer be
    // animated. The award is shown either way.
    if (flag.isValid) popIn(flag);
    Tool.showAward(award);
  });
}

function dissolve(): void {
  // The head count is checked at the tap, so a president with members left gets a tip and no
  // question.
  if (alliance.peopleNum > 1) tip('联盟内尚有其他成员。');
  else confirm('是否解散联盟?', () => request('DissolveLeague', {}));
}

export function setUpOverview(window: MainWindow): void {
  const { nodes } = window;
  const members = new TableView(nodes.members, {
    cellPrefab: memberRow,
    setItemFun({ cell, line }, member: LeagueMember) {
      setBoard(cell, isSelf(member.id) ? 'chosen' : 'plain');
      setMemberLine(line, member);
    },
  });
  // `sort` orders the array in place, and the table is given that same array.
  window.follow(['leagueUserData_change'], () => members.show(alliance.leagueUserData.sort(byStanding)));
  window.follow(
    [
      'name_change',
      'notice_change',
      'headIcon_change',
      'position_change',
      'signCount_change',
      'leagueUserData_change',
    ],
    () => draw(nodes),
  );
  window.onRedEvent(nodes.red_signIn, checkSignRed, ['signCount_change']);
  // No right is passed here, so `bindRestricted` falls back on its default and lets each of these
  // taps through.
  bindRestricted(window, {
    btn_signIn: () => signIn(nodes),
    btn_exit: () => confirm('是否退出联盟?', () => request('ExitLeague', {})),
    btn_dissolve: dissolve,
  });
  // `draw` already hides these two from others, but presidency is asked again at the tap.
  bindRestricted(
    window,
    { btn_rename: () => UI_LianmengRename.show(), btn_notice: () => UI_LianmengRenotice.show() },
    () => alliance.isPresident(),
  );
}

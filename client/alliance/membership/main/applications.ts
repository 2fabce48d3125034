/** The page on which the officers answer those who ask to join. */
import { TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { request } from '#net/request';
import type { LeagueApplicant } from '#protocol/messages/alliance/membership';
import { alliance } from '#shared/alliance/index';
import { checkApplyRed } from '../record.ts';
import { setMemberLine } from './MemberLine.tsx';
import { bindRestricted, type MainWindow } from './page.ts';
import { requestRow } from './UI_LianmengMain.prefab.tsx';

/** Admits or refuses the applicant with that id, or all of them without one. */
function answer(isConsent: boolean, id?: number): void {
  // With no applicants held nothing is sent, which matters for the two buttons that answer
  // everyone, since they can be tapped on an empty list.
  if (alliance.leagueRequestData.length === 0) return;
  // A missing id is what makes the answer count for everyone: `answer(true, 7)` sends isAll false
  // with id 7, while `answer(false)` sends isAll true and no id.
  request('ApprovalAddLeague', { id, isAll: id === undefined, isConsent }, () => {
    if (isConsent) vv.gameMgr.playEffect('sound/allianceToast');
  });
}

export function setUpApplications(window: MainWindow): void {
  const { nodes } = window;
  const requests = new TableView(nodes.requests, {
    cellPrefab: requestRow,
    setItemFun(row, applicant: LeagueApplicant) {
      setMemberLine(row.line, applicant);
      // Both handlers are bound while the row is being filled, so they carry the id of the
      // applicant drawn in it.
      Tool.setClickEvent(row.btn_accept, () => answer(true, applicant.id));
      Tool.setClickEvent(row.btn_refuse, () => answer(false, applicant.id));
    },
  });
  // `answer` redraws nothing itself; the count and the list change only through this event.
  window.follow(['leagueRequestData_change'], () => {
    nodes.requestCount.setString(`申请人数：${alliance.leagueRequestData.length}`);
    requests.show(alliance.leagueRequestData);
  });
  window.onRedEvent(nodes.red_applications, checkApplyRed, ['position_change', 'leagueRequestData_change']);
  bindRestricted(
    window,
    { btn_acceptAll: () => answer(true), btn_refuseAll: () => answer(false) },
    () => alliance.isOfficer(),
  );
}

/*
 * Lets the player search for alliances and apply to them, or found one. Replies are read from the
 * shared `alliance.matchList`, which the table shows again after a search, a recommendation or an
 * application. Success isn't handled where the requests are sent: the window closes when
 * `enterLeague_change` finds the player a member.
 */
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { refresh, request } from '#net/request';
import type { LeagueMatch } from '#protocol/messages/alliance/membership';
import { faultOfName, FOUNDING_PRICE } from '#rules/alliance/membership';
import { itemType } from '#rules/items';
import { alliance, setAllianceFlag } from '#shared/alliance/index';
import { joinPrefab, matchRow } from './UI_LianmengJoin.prefab.tsx';

/** Finds an alliance to apply to, or founds one. */
export class UI_LianmengJoin extends UIController {
  readonly prefab = joinPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { nodes } = this;
    const matches = new TableView(nodes.matches, {
      cellPrefab: matchRow,
      setItemFun: (row, { id, name, headIcon, curPeople, maxPeople, isapply }: LeagueMatch) => {
        setAllianceFlag(row.flag, headIcon);
        row.leagueName.setString(name);
        row.people.setString(`${curPeople}/${maxPeople}`);
        row.number.setString(`ID:${id}`);
        row.btn_apply.setInteractable(!isapply);
        row.btn_apply.setString(isapply ? '已申请' : '申请');
        Tool.setClickEvent(row.btn_apply, () => {
          // The row isn't changed by hand. The list is shown again after the reply, and `isapply`
          // in it decides the button's state.
          request('RequestJoinLeague', { id }, this.whileOpen(() => matches.show(alliance.matchList)));
        });
      },
    });
    const list = this.whileOpen(() => matches.setData(alliance.matchList).reload());
    const recommend = () => refresh('RecommendLeague', {}, list);

    setAllianceFlag(nodes.flag, '');
    this.onTabs({ tab_join: () => this.showPage(false), tab_create: () => this.showPage(true) });
    // The event alone isn't enough to close the window; the player must be a member after it.
    this.on('enterLeague_change', () => alliance.isMember() && this.hide());
    this.onButtons({
      btn_clear: () => nodes.search.setString(''),
      // An empty box sends nothing and leaves the list as it is.
      btn_search: () =>
        nodes.search.getString() && refresh('FindLeague', { name: nodes.search.getString() }, list),
      btn_refresh: recommend,
      btn_create: this.create,
    });
    // Fills the list at the start, before any search.
    recommend();
  }

  private showPage(creates: boolean): void {
    this.nodes.title.setString(creates ? '创建联盟' : '加入联盟');
    this.nodes.createPage.active = creates;
    this.nodes.joinPage.active = !creates;
  }

  /**
   * Checks the coins first, then the name, then the notice, and stops at the first failure. A
   * notice of mere spaces trims to nothing and is refused, but an accepted one is sent untrimmed.
   */
  private create(): void {
    if (!Tool.isEnough([itemType.yxCoin, FOUNDING_PRICE], true)) return;
    const name = this.nodes.nameBox.getString();
    const notice = this.nodes.noticeBox.getString();
    const fault = faultOfName(name) ?? (notice.trim() ? undefined : '联盟公告不能为空。');
    if (fault) return vv.configMgr.addTips(fault);
    // The callback touches no nodes, so it needs no `whileOpen`, and the tip appears even if the
    // window has closed.
    request('CreateLeague', { name, notice }, () => {
      vv.configMgr.addTips('创建成功');
      vv.gameMgr.playEffect('sound/allianceFlag');
    });
  }
}

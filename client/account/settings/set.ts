/*
 * Runs the settings panel, which shows the player and his server and leads to renaming, the legal
 * pages, the feedback form and the deletion of the account. Its switches take effect at the moment
 * they are toggled, with no step to confirm. Renaming happens in another window; the server's
 * message then updates pinfo and emits "renamed", on which this panel draws the player again. The
 * form for gift codes is part of the panel and is shown and hidden in place.
 */
import type { Node } from '#engine';
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { BaseUI } from '#core/screens/BaseUI';
import { UIManager } from '#core/screens/UIManager';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { setChecked } from '#kit';
import { overlays } from '#net/overlays';
import { noteChange } from '#net/recordChanges';
import { request } from '#net/request';
import { settingsPrefab } from './set.prefab.tsx';
import { view_editName } from './view_editName.ts';

/**
 * Must equal the path in viewerPrefab, by which showPrefab finds the page.
 */
const viewer = 'prefab/hall/xyTxt';

/**
 * The first state is set before the listener is added, so that showing it cannot reach the
 * handler. On a toggle the new value is applied before the click is played, and the click thus
 * falls under the new sound setting.
 */
function bindSwitch(toggle: Node, on: boolean, set: (on: boolean) => void): void {
  setChecked(toggle, on);
  toggle.on('toggle', (now) => {
    set(now);
    vv.gameMgr.playEffect('sound/click');
  });
}

// Both switches are stored at once, because a page may be closed with the panel still open.
function setMusic(on: boolean): void {
  vv.gameMgr.setMusic(on);
  // Stored as a number: 1 for on, 0 for off.
  X.cache('musicVolume', Number(on));
}

function setSound(on: boolean): void {
  vv.gameMgr.setSound(on);
  X.cache('soundVolume', Number(on));
}

/** Deletes the account. */
function setSignOUT(): void {
  // The blocking overlay comes only on success; a reply without it changes nothing on the screen.
  request(
    'DeleteAccount',
    {},
    ({ success }) => success && overlays.creatblocking('账号注销', '账号注销成功'),
  );
}

/** The settings panel, with the form for gift codes. */
export class set extends BaseUI {
  readonly prefab = settingsPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { nodes } = this;
    const { gameMgr } = vv;
    const { genneralSkill } = PDA;
    this.follow(['renamed'], this.drawPlayer);
    bindSwitch(nodes.checkMusic, gameMgr.musicValue, setMusic);
    bindSwitch(nodes.checkSound, gameMgr.soundValue, setSound);
    // The arrow keeps genneralSkill as "this"; the bare method would lose it when bindSwitch calls
    // it.
    bindSwitch(nodes.btn_piaozi, genneralSkill.piaozi, (on) => genneralSkill.setHarmPiaozi(on));
    // Two buttons depend on the platform: customer service shows on "wx" only, deletion on
    // "HUAWEI_Runtime" only.
    nodes.btn_gm.active = session.platformName === 'wx';
    nodes.btn_zxzh.active = session.platformName === 'HUAWEI_Runtime';
    this.onButtons({
      btn_rename: () => view_editName.show(),
      // The three viewer buttons open the same page and differ in the init method called on it,
      // which picks the content.
      btn_yh: () => UIManager.showPrefab(viewer, (page) => page.inityh()),
      btn_ys: () => UIManager.showPrefab(viewer, (page) => page.initys()),
      btn_gm: () => UIManager.showPrefab(viewer, (page) => page.initGM()),
      btn_zxzh: this.askToDelete,
      btn_dhm: this.openRedemption,
      btn_closedum: () => nodes.dhm.active = false,
      btn_fs: this.fasong,
      btn_close: this.hide,
    });
  }

  /** Has the server state all counters, so that they are fresh as the panel goes. */
  protected override onDispose(): void {
    noteChange('GetCoin');
  }

  private drawPlayer(): void {
    const { head, nickname, playerId, server } = this.nodes;
    const { pinfo } = g_DataMgr;
    Tool.setHeadIcon(head, pinfo.headIcon);
    nickname.setString(pinfo.nickname);
    // Pads to five digits: 42 becomes 00042, while a longer number stays whole.
    playerId.setString(`编号 ${String(pinfo.playerId).padStart(5, '0')}`);
    server.setString(PDA.Server.serverName);
  }

  private openRedemption(): void {
    this.nodes.dhm.active = true;
    // Empties the field on each opening, so a code typed earlier and not sent is gone.
    this.nodes.inputNode.setString('');
  }

  /** Sends the gift code. */
  private fasong(): void {
    const { inputNode } = this.nodes;
    const cdk = inputNode.getString();
    // Input of nothing but blanks ends here with a tip and sends no request.
    if (!cdk.trim()) return vv.configMgr.addTips('请输入合法的兑换码');
    request('GetCdkAward', { cdk }, ({ award }) => {
      // The reply may arrive after the panel has closed. The field is then left alone, but the
      // award is still shown.
      if (this.isOpen) inputNode.setString('');
      Tool.showAward(award);
    });
  }

  private askToDelete(): void {
    UI_Alert.show({
      title: '提示',
      content: '<b>是否确定注销账号？注销后将删除账号所有数据</b>',
      showCancel: true,
      // Cancelling passes a false value, so the request goes out only after the player confirms.
      cbClick: (ok) => ok && setSignOUT(),
    });
  }
}

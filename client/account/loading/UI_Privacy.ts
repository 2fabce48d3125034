/*
 * Opens the agreements on request and lets the confirm button through only when the box is ticked,
 * after which the opener hears of it through `accepted`.
 */
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import { hostGlue } from '#net/hostGlue';
import { noteConsent } from '#platform/consent';
import { privacyPrefab } from './UI_Privacy.prefab.tsx';

/** Asks for consent on the hosts that want a dialog for it. Who declines leaves the game. */
export class UI_Privacy extends UIController<{ accepted(): void }> {
  readonly prefab = privacyPrefab;

  protected override onCreated(): void {
    this.onButtons({
      btn_User: () => UIManager.showPrefab('prefab/hall/xyTxt', (viewer) => viewer.inityh()),
      btn_Privacy: () => UIManager.showPrefab('prefab/hall/xyTxt', (viewer) => viewer.initys()),
      btnCancel: () => hostGlue.leaveGame(true),
      btnOK: this.accept,
    });
  }

  private accept(): void {
    // The dialog stays open after the tip, so the player can tick the box and confirm again.
    if (!this.nodes.Oncliktrue.active) return vv.configMgr.addTips('请先阅读并同意用户协议和隐私协议');
    // Noted first, ahead of whatever the opener starts in `accepted`.
    noteConsent();
    this.hide();
    this.data.accepted();
  }
}

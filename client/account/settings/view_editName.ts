import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { request } from '#net/request';
import { g_platformConfig } from '#platform/glue';
import { itemType } from '#rules/items';
import { longestName, renamePrice } from '#rules/names';
import { renamePrefab } from './view_editName.prefab.tsx';

declare module '#core/events' {
  interface GameEvents {
    /** The player has a new name. */
    renamed: void;
  }
}

/** A random name, each of whose three parts comes from a row of its own. */
function editName(): string {
  const rows = Object.values(G.gc.nameGroup);
  const anyRow = () => rows[X.rand(0, rows.length - 1)];
  return anyRow().prefix + anyRow().middle + anyRow().suffix;
}

/** The rename dialog. */
export class view_editName extends UIController {
  readonly prefab = renamePrefab;
  /** The candidate: the last name that was drawn or typed. */
  private palyName = '';
  /** The name for which the server was asked. */
  private asked = '';

  protected override onCreated(): void {
    this.nodes.terms.setString(`最多${longestName}个字`);
    this.onButtons({ btn_random: this.drawName, btn_edit: this.confirm, btn_close: this.hide });
    this.follow(['renamed'], this.closeOnceRenamed);
  }

  /** The new name may also come with a login, when the reply was lost. */
  private closeOnceRenamed(): void {
    if (g_DataMgr.pinfo.nickname === this.asked) this.hide();
  }

  private drawName(): void {
    this.nodes.inputNode.setString(this.palyName = editName());
  }

  private confirm(): void {
    if (!Tool.isEnough([itemType.yxCoin, renamePrice], true)) return;
    const Name = this.palyName = this.nodes.inputNode.getString().trim() || this.palyName;
    if (!Name) return vv.configMgr.addTips('您的昵称不合法请重新输入');
    g_platformConfig.wxLogin((_ok, profile) => {
      const HeadIcon = profile?.avatarUrl ?? g_DataMgr.pinfo.headIcon;
      this.asked = Name;
      request('SetUserInfo', { Name, HeadIcon }, () => this.hide());
    });
  }
}

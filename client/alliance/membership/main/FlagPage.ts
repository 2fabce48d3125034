/*
 * Lets the president choose a flag's background or emblem from a grid, see it on a preview and
 * send it to the server. One page serves both kinds, with `kind` telling which part is being
 * changed. The choice in `tried` is local until `hoist` sends it, while `hoisted` is read from
 * `alliance.headIcon`.
 */
import { TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { popIn, setBoard } from '#kit';
import { request } from '#net/request';
import { partsOfFlag } from '#rules/alliance/membership';
import { alliance, flagPictures, setAllianceFlag } from '#shared/alliance/index';
import { bindRestricted, type MainWindow, tip } from './page.ts';
import { partCell } from './UI_LianmengMain.prefab.tsx';

/** The parts of a flag that can be chosen. `type` is the part's place in the flag's text, from 1. */
const partSets = {
  background: {
    type: 1,
    caption: '背景颜色：',
    names: ['暗红', '地黄', '海蓝', '橘黄', '龙紫', '梅红', '明黄', '深绿', '深紫', '天蓝', '叶绿', '紫粉'],
  },
  emblem: {
    type: 2,
    caption: '名称：',
    names: ['双刃', '太极', '弓箭', '斯巴达', '朱雀', '浪花', '海盗', '玄机', '玄武', '白虎', '皇冠', '青龙'],
  },
};

/** The president tries the backgrounds or the emblems on the flag, and hoists the one that he likes. */
export class FlagPage {
  private kind: keyof typeof partSets = 'background';
  private tried = 1;
  private readonly parts: TableView<string, keyof ReturnType<typeof partCell.bind>>;

  constructor(private readonly window: MainWindow) {
    this.parts = new TableView(window.nodes.parts, {
      cellPrefab: partCell,
      // Ids count from 1 and the names from 0. The board marks the part being tried, the tick the
      // one on the present flag, so two cells may be marked.
      setItemFun: ({ cell, picture, title, current }, name: string, index) => {
        const id = index + 1;
        setBoard(cell, id === this.tried ? 'chosen' : 'plain');
        picture.setSpriteFrame(flagPictures[this.kind](id));
        title.setString(name);
        current.active = id === this.hoisted;
        Tool.setClickEvent(cell, () => this.tryOn(id));
      },
    });
    // Redraws with the same `tried`, so a change among the members doesn't discard the choice.
    window.follow(['leagueUserData_change'], () => this.tryOn(this.tried));
    bindRestricted(window, { btn_flag: () => this.hoist() }, () => alliance.isPresident());
  }

  show(kind: keyof typeof partSets): void {
    this.kind = kind;
    // `kind` must be set before this, since `hoisted` picks its part by it.
    this.tryOn(this.hoisted);
  }

  private get hoisted(): number {
    return partsOfFlag(alliance.headIcon)[partSets[this.kind].type - 1];
  }

  private tryOn(id: number): void {
    const { nodes } = this.window;
    const { type, caption, names } = partSets[this.kind];
    this.tried = id;
    // Replaces one part in a copy: on the flag "3-5", trying emblem 7 gives "3-7".
    setAllianceFlag(nodes.preview, partsOfFlag(alliance.headIcon).with(type - 1, id).join('-'));
    nodes.partName.setString(caption + names[id - 1]);
    this.parts.show(names);
  }

  private hoist(): void {
    // The present part needs no request.
    if (this.tried === this.hoisted) return;
    const part = { type: partSets[this.kind].type, headIcon: String(this.tried) };
    request(
      'ChangeLeagueHeadIcon',
      part,
      this.window.whileOpen(() => {
        tip('修改成功');
        vv.gameMgr.playEffect('sound/allianceFlag');
        popIn(this.window.nodes.preview);
        this.show(this.kind);
      }),
    );
  }
}

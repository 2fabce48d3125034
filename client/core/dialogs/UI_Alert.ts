import type { Picture } from '#engine';
import { setChecked, setPrice } from '#kit';
import type { AwardPair } from '#rules/items';
import { g_DataMgr } from '../g_DataMgr.ts';
import { UIController } from '../screens/UIController.ts';
import { questionPrefab } from './UI_Alert.prefab.tsx';

export interface Question {
  title?: string;
  titleImg?: Picture;
  /** Markup: what a player wrote goes through `X.escape` first. */
  content?: string;
  showCancel?: boolean;
  cost?: Readonly<AwardPair>;
  /** 1 offers to skip this question for the rest of the day; see `pinfo.isBuyJump`. */
  jump?: number;
  /** Called after the dialog has closed, so it may open another. */
  cbClick?: (ok: boolean) => void;
}

/** The question before a purchase or a loss: `UI_Alert.show({ … })`. */
export class UI_Alert extends UIController<Question> {
  readonly prefab = questionPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { nodes } = this;
    const { title, titleImg, content = '', showCancel = false, cost, jump } = this.data;
    nodes.title.active = title !== undefined;
    nodes.title.setString(title ?? '');
    nodes.titleImg.active = titleImg !== undefined;
    nodes.titleImg.setSpriteFrame(titleImg);
    nodes.content.setString(content);
    nodes.cost.active = cost !== undefined;
    if (cost) setPrice(nodes.cost, cost);
    nodes.btnCancel.active = showCancel;
    nodes.jump.active = jump === 1;
    this.onButtons({
      btnOK: () => this.answer(true),
      btnCancel: () => this.answer(false),
      btn_back: () => this.answer(false),
    });
    setChecked(nodes.jump, g_DataMgr.pinfo.isBuyJump);
    nodes.jump.on('toggle', g_DataMgr.setBuyJump);
  }

  private answer(ok: boolean): void {
    this.hide();
    this.data.cbClick?.(ok);
  }
}

/*
 * Asks for confirmation before the lord's skills are reset, naming the price and the points that
 * come back. Both are worked out once, as the dialog is created, from the number of earlier resets
 * and the present skill levels. Confirming checks the purse and sends the request; the dialog
 * itself changes no skill or currency.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Board, Button, Buttons, Dialog, Line, Note, Prose, setPrice } from '#kit';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { spentPoints } from '#rules/lord/skills';
import { skillResetPrice } from '#rules/scriptTables';
import { LordIcon } from '#shared/lord/index';

const resetPrefab = definePrefab('prefab/hall/TCspym', ['tsy', 'refund', 'btn_cancel', 'btn_true'], () => (
  <Dialog title="提示">
    <Prose name="tsy" size="label" tone="ink" align="center" />
    <Board justify="center">
      <LordIcon of="point" size={64} />
      <Line name="refund" size="headline" tone="good" />
    </Board>
    <Note align="center">已学会的技能回到1级，装备的技能不变</Note>
    <Buttons>
      <Button name="btn_cancel" colour="blue">取消</Button>
      <Button name="btn_true" colour="red" price={[itemType.yxCoin, 1]}>确定</Button>
    </Buttons>
  </Dialog>
));

/** The question before the lord's skills are reset. */
export class TCspym extends BaseUI {
  readonly prefab = resetPrefab;

  protected override onCreated(): void {
    const { tsy, refund, btn_true } = this.nodes;
    const { zSkillList, zgList } = vv.gameMgr;
    const { pointCZNum, skillLvMap } = g_DataMgr.zhugData;
    // This one value goes into the question, the button and the check of the purse, so the three
    // cannot disagree.
    const price = skillResetPrice(pointCZNum);
    tsy.setString(`是否花费${price}妖鸡玉重置主公技能点?`);
    refund.setString(`返还技能点 x${spentPoints(zSkillList, zgList.zgSSXList, skillLvMap)}`);
    setPrice(btn_true, [itemType.yxCoin, price]);
    this.onButtons({ btn_cancel: this.hide, btn_true: () => this.reset(price) });
  }

  private reset(price: number): void {
    // Success closes the dialog, and so does the reason 'lost'. After any other failure it stays
    // open, and the player can try again or cancel.
    if (Tool.isEnough([itemType.yxCoin, price], true))
      request('ResetSkill', {}, () => this.hide(), (why) => why === 'lost' && this.hide());
  }
}

/** The small dialogs of the invasion's window. */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Awards, Button, Buttons, Centre, Dialog, Line, Note, Prose, setAwards } from '#kit';
import { request } from '#net/request';
import { fatigue } from '#rules/invasion';
import { type AwardPair, itemType } from '#rules/items';
import { invasion } from './record.ts';

const boxPrefab = definePrefab('prefab/ui/xs/awardtips', ['caption', 'awards'], () => (
  <Dialog title="宝箱奖励">
    <Prose name="caption" align="center" />
    <Awards name="awards" size="medium" />
  </Dialog>
));

/**
 * The daily ladder opens this with a reward alone, the world boss's row also with a caption that
 * tells the damage needed.
 */
export class UI_BoxTip extends UIController<{ caption?: string; reward: readonly AwardPair[] }> {
  readonly prefab = boxPrefab;

  protected override onCreated(): void {
    const { nodes, data: { caption, reward } } = this;
    // Only an absent caption hides the line. The text is set in both cases, so nothing from the
    // prefab is left in it.
    nodes.caption.active = caption !== undefined;
    nodes.caption.setString(caption ?? '');
    setAwards(nodes.awards, reward);
  }
}

/**
 * Only the price is taken from the rules. The amounts and the recovery time in the texts are
 * written out, so a change of those rules has to be made here as well.
 */
const fatiguePrefab = definePrefab('prefab/ui/xs/buyFatigue', ['bought', 'btn_buy'], () => (
  <Dialog title="补充疲劳">
    <Centre>
      <sprite frame="image/yjrq/drumstick" width={150} height={150} />
    </Centre>
    <Line tone="strong" align="center">购买30鸡腿可补充30疲劳值</Line>
    <Note align="center">疲劳值每5分钟回复1点，每挑战1次消耗30点</Note>
    <Line name="bought" align="center" />
    <Buttons>
      <Button name="btn_buy" price={[itemType.yxCoin, fatigue.price]}>购买</Button>
    </Buttons>
  </Dialog>
));

export class UI_BuyFatigue extends UIController {
  readonly prefab = fatiguePrefab;

  protected override onCreated(): void {
    // A purchase ends in `takeDaily`, which emits this event, so the count moves on while the
    // window stays open for another purchase.
    this.follow(['invasion_change'], () => {
      const { tiredBuyCount, tiredMaxBuyCount } = invasion.daily;
      this.nodes.bought.setString(`今日购买次数（${tiredBuyCount}/${tiredMaxBuyCount}）`);
    });
    this.onButtons({
      // The tap only asks. The question and the button take the price from the same rule, so they
      // can't disagree.
      btn_buy: () =>
        UI_Alert.show({
          title: '提示',
          content: `<b>是否花费${fatigue.price}妖鸡玉进行购买</b>`,
          showCancel: true,
          // A refusal gives a false `ok` and nothing is sent. The reply is booked by the record,
          // which first adds the points that have come back by themselves and then the bought
          // ones. Here it only earns a message.
          cbClick: (ok) =>
            ok && request('BuyFatigue', { num: 1 }, () => vv.configMgr.addTips('体力购买成功')),
        }),
    });
  }
}

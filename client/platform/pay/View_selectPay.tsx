/*
 * Asks for the pay method and passes the answer to the callback that is the screen's data. Only a
 * choice runs that callback, so a player who leaves without one places no order.
 */
import { definePrefab } from '#engine';
import { UIController } from '#core/screens/UIController';
import { Button, Centre, Column, Dialog, gaps, Prose } from '#kit';

const prefab = definePrefab('prefab/ui/hallUI/selectPay', ['btn_weixi', 'btn_zfb', 'btn_back'], () => (
  <Dialog title="选择支付方式">
    <Prose align="center">主公，这一单怎么结账？</Prose>
    <Column padding={[gaps.hair, 0]}>
      <Centre>
        <Button name="btn_weixi" colour="jade" size="large">微信支付</Button>
      </Centre>
      <Centre>
        <Button name="btn_zfb" colour="blue" size="large">支付宝</Button>
      </Centre>
    </Column>
  </Dialog>
));

/** The TapTap channel's question before an order. Its data places the order with the chosen pay method. */
export class View_selectPay extends UIController<(payType: number) => void> {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    // These are the numbers that the orders keep as their pay type: 1 for WeChat Pay, 2 for
    // Alipay.
    this.onButtons({ btn_weixi: () => this.choose(1), btn_zfb: () => this.choose(2) });
  }

  private choose(payType: number): void {
    // The question is hidden before the callback starts the order.
    this.hide();
    this.data(payType);
  }
}

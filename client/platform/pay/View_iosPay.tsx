/*
 * Holds both the layout and the controller of the payment picture. The reply to the order is the
 * screen's data: it fills the price line at once and starts the load of the picture, whose
 * callback ends the waiting state. Closing the screen hands over to the orders, which ask the
 * server what has been paid.
 */
import { definePrefab } from '#engine';
import { loadHttpSp } from '#core/display/remotePictures';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { Art, Centre, Dialog, Icon, Key, Keys, Line, Prose } from '#kit';
import type { ReplyCreateOrder } from '#protocol/messages/pay';
import { g_platformConfig } from '../glue.ts';
import { orders } from './orders.ts';

const prefab = definePrefab(
  'prefab/ui/hallUI/iosPay',
  ['load2', 'payImg', 'price', 'btn_save', 'btn_back'],
  () => (
    <Dialog title="扫码支付">
      <Line name="price" size="headline" tone="strong" align="center" />
      <Centre>
        <Art of="board_deep" width={380} height={380}>
          <Icon name="load2" of="hourglass" size={96} />
          <sprite name="payImg" width={340} height={340} />
        </Art>
      </Centre>
      <Prose align="center">保存图片后扫码付款，回到游戏即可到账。</Prose>
      <Keys>
        <Key name="btn_save">保存图片</Key>
      </Keys>
    </Dialog>
  ),
);

/** ByteDance on iOS: the picture with which the player pays outside the game. */
export class View_iosPay extends UIController<ReplyCreateOrder> {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { load2, payImg, price, btn_save } = this.nodes, { imgUrl, billNo, amount, remark } = this.data;
    price.setString(`${remark} · ${amount / 100}元`);
    // Saving stays off until the load has succeeded.
    btn_save.setInteractable(false);
    this.onButtons({
      btn_save: () => g_platformConfig.saveImage(imgUrl, () => vv.configMgr.addTips('图片已保存')),
    });
    loadHttpSp(
      imgUrl,
      payImg,
      billNo,
      this.whileOpen((loaded) => {
        // The hourglass goes after a failed load as well.
        load2.active = false;
        btn_save.setInteractable(loaded);
      }),
    );
  }

  protected override onDispose(): void {
    // This does nothing while the game is loading or the connection is down; the next login
    // catches up instead.
    orders.catchUp();
  }
}

/*
 * Turns the reply to an order into a price and a loaded picture, and offers to save that picture.
 * No payment result comes back through this screen, so its disposal makes the orders look for one.
 */
import { loadHttpSp } from '#core/display/remotePictures';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import type { ReplyCreateOrder } from '#protocol/messages/pay';
import { g_platformConfig } from '../glue.ts';
import { orders } from './orders.ts';
import { iosPayPrefab } from './View_iosPay.prefab.tsx';

/** ByteDance on iOS: the picture with which the player pays outside the game. */
export class View_iosPay extends UIController<ReplyCreateOrder> {
  readonly prefab = iosPayPrefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const { load2, payImg, price, btn_save } = this.nodes;
    const { imgUrl, billNo, amount, remark } = this.data;
    // The amount is in hundredths of a yuan: 600 shows as 6元.
    price.setString(`${remark} · ${amount / 100}元`);
    btn_save.setInteractable(false);
    this.onButtons({
      btn_save: () => g_platformConfig.saveImage(imgUrl, () => vv.configMgr.addTips('图片已保存')),
    });
    loadHttpSp(
      imgUrl,
      payImg,
      billNo,
      this.whileOpen((loaded) => {
        load2.active = false;
        // A failed load leaves the button disabled.
        btn_save.setInteractable(loaded);
      }),
    );
  }

  protected override onDispose(): void {
    orders.catchUp();
  }
}

import { UIController } from '#core/screens/UIController';

/** One page of the shop. It lives as long as the shop, and is only hidden while another is shown. */
export abstract class ShopPage<Data = void> extends UIController<Data> {
  override readonly isView = true;

  /** Called when the page's tab is chosen again. */
  reshow(): void {}
}

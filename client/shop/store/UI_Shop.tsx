import { definePrefab } from '#engine';
import type { JumpPage } from '#core/navigation/jumpTable';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { Page } from '#kit';
import { View_DemonChicken } from './View_DemonChicken.ts';

const prefab = definePrefab('prefab/ui/shop/UIShop', ['page', 'btn_back'], () => (
  <Page title="代金商城" purse={[2, 49]} height={1090}>
    <node name="page" grow={1} />
  </Page>
));

/** The shop, which so far has one page. Its data is a jump's page and sub-page. */
export class UI_Shop extends UIController<JumpPage> {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    const [, subPage = 0] = [this.data].flat();
    UIManager.showView(View_DemonChicken, { parent: this.nodes.page, owner: this }, subPage);
  }
}

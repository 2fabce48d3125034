/*
 * Asks the player to confirm a trip to the card shop, with one button that goes there and closes
 * the popup. The name btn_go must match in the prefab's list, the Button and the handler.
 */
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { definePrefab } from '#engine';
import { Button, Buttons, Dialog, Prose } from '#kit';
import { CARD_SHOP } from '../controls/View_Fight.tsx';

/**
 * Merges this popup's path and class into the shared Popups type.
 */
declare module '#core/screens/popups' {
  interface Popups {
    'prefab/hall/jiasu': jiasu;
  }
}

const prefab = definePrefab('prefab/hall/jiasu', ['btn_go'], () => (
  <Dialog title="提示">
    <Prose tone="ink" align="center">试用结束，成为尊享特权金卡用户即可开启加速功能，是否前往购买</Prose>
    <Buttons>
      <Button name="btn_go">前往</Button>
    </Buttons>
  </Dialog>
));

/** Offers the privilege cards when a trial of the higher speeds has ended. */
export class jiasu extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    this.onButtons({
      btn_go: () => {
        Tool.jumpTo(CARD_SHOP);
        this.hide();
      },
    });
  }
}

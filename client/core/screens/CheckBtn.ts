import { CheckBox, type Node } from '#engine';

/** A check box that shows a mark while it is checked. Its node emits "toggle" when the player changes it. */
export class CheckBtn extends CheckBox {
  /** For screens that group and order their check boxes. */
  groupId = -1;
  orderId = -1;

  constructor(readonly checkedSprite: Node, checked = false) {
    super(checked, (on) => checkedSprite.active = on);
  }

  check(checked: boolean): void {
    this.checked = checked;
  }
}

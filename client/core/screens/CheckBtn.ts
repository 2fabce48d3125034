import { CheckBox, type Node } from '#engine';

/** A check box that shows a mark while it is checked. Its node emits "toggle" when the player changes it. */
export class CheckBtn extends CheckBox {
  /** The group of the check box, for screens that group theirs. */
  groupId = -1;
  /** The place of the check box, for screens that order theirs. */
  orderId = -1;

  constructor(readonly checkedSprite: Node, checked = false) {
    super(checked, (on) => checkedSprite.active = on);
  }

  check(checked: boolean): void {
    this.checked = checked;
  }
}

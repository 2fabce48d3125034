import { clamp, type Rect, settleLayout, VIEW } from '#engine';
import { gaps, setCell, setColour } from '#kit';
import { G } from '../G.ts';
import { BaseUI } from '../screens/BaseUI.ts';
import { itemTipsPrefab } from './UIItemTips.prefab.tsx';

/** An item's name and description over its icon, whose box in the world is `itemRect`. */
export class UIItemTips extends BaseUI<{ itemRect: Rect; itemId: number }> {
  readonly prefab = itemTipsPrefab;

  protected override onCreated(): void {
    const { block, prop, name, tips } = this.nodes;
    const { itemId } = this.data;
    const tip = G.gc.tips[itemId];
    setCell(prop, [itemId, 0], { clickable: false });
    name.setString(tip.name);
    setColour(name, `#${tip.wordsize}`);
    tips.setString(tip.describe);
    this.onButtonEvent(block, this.hide);
    this.place();
  }

  /** Places the bubble above the icon and to its left; to the right, or below, where the view has no room for that. */
  private place(): void {
    settleLayout();
    const bubble = this.nodes.bg_tip;
    const { width, height } = bubble;
    const icon = this.data.itemRect;
    const middle = icon.x + icon.width / 2;
    const top = icon.y + icon.height + gaps.hair;
    const left = clamp(middle >= width ? middle - width : middle, gaps.hair, VIEW.width - width - gaps.hair);
    const bottom = top + height <= VIEW.height ? top : icon.y - height - gaps.hair;
    bubble.setPosition(left + (width - VIEW.width) / 2, bottom + (height - VIEW.height) / 2);
  }
}

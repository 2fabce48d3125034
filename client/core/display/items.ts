/** Item cells and icons. A cell is a node that shows the frame, with the children "icon" and, if wanted, "num". */
import { type Node, type Prefab, type Sizing, Sprite } from '#engine';
import { AttrMap, type CurrencyKey } from '#rules/items';
import { G } from '../G.ts';
import { services } from '../services.ts';
import { g_getBigNumAbb } from '../util/text.ts';
import { clearClickEvent, setClickEvent } from './clicks.ts';
import { bareIconOf, lookOf, tipIdOf } from './itemLook.ts';

type Pair = readonly [type: number, count: number];

/** Shows a picture within the size that the node has, if it has one. */
export function showWithin(
  node: Node,
  picture: Parameters<Sprite['show']>[0],
  sizing: Sizing = 'contain',
): void {
  const sprite = node.require(Sprite);
  if (sprite.sizing === 'natural' && node.width > 0) sprite.sizing = sizing;
  sprite.show(picture);
}

function bindTooltip(node: Node, itemId: number, clickable: boolean): void {
  if (!clickable || !G.gc.tips[itemId]) return clearClickEvent(node);
  setClickEvent(node, () => services.showItemTips?.({ itemRect: node.getWorldBox(), itemId }));
}

export function setItem(cell: Node, [type, count]: Pair, clickable = true): void {
  const { frame, icon, size, shifted } = lookOf(type);
  const shift = shifted ? 0.02 : 0;
  showWithin(cell, frame, 'stretch');
  const iconNode = cell.getChildByName('icon');
  if (iconNode) {
    iconNode.scale = 1;
    iconNode.setSize(size * cell.width, size * cell.height);
    iconNode.setPosition(-shift * cell.width, shift * cell.height);
    showWithin(iconNode, icon);
  }
  cell.getChildByName('num')?.setString(`×${g_getBigNumAbb(count)}`);
  bindTooltip(cell, tipIdOf(type), clickable);
}

/** Replaces the children of `parent` with one cell for each pair. */
export function createItem(
  pairs: readonly Pair[],
  parent: Node,
  template: Prefab<string> | (() => Node),
  options: { initItem?: (cell: Node, pair: Pair) => void } = {},
): void {
  parent.destroyAllChildren();
  for (const pair of pairs) {
    const cell = typeof template === 'function' ? template() : template.instantiate();
    cell.active = true;
    cell.setPosition(0, 0);
    setItem(parent.addChild(cell), pair);
    options.initItem?.(cell, pair);
  }
}

/** Shows an icon without a frame, for an item type or the key of a currency. */
export function setItemIcon(node: Node, item: number | CurrencyKey, clickable = true): void {
  const type = typeof item === 'number' ? item : AttrMap[item].ptype;
  showWithin(node, bareIconOf(type));
  bindTooltip(node, tipIdOf(type), clickable);
}

/** Shows a cost in a node that has the children "prop" and "num". */
export function setCost(node: Node, [type, count]: Pair): void {
  const { prop, num } = node.nameMap();
  setItemIcon(prop, type);
  num.setString(`×${count}`);
}

/** Shows a star soul, with its level in the child "image_lv". */
export function setMingwenIcon(node: Node, id: number, clickable = false): void {
  const soul = G.gc.davids[id];
  if (!soul) return;
  showWithin(node, `image/mingwen/${soul.icon}`);
  const badge = node.getChildByName('image_lv');
  if (badge) showWithin(badge, `image/mingwen/lv${soul.types}_${soul.lv}`);
  bindTooltip(node, id, clickable);
}

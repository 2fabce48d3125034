/*
 * Lists the lord's skins as cards, three across, that open the panel `skinInfo`. The tab stores
 * nothing about them: on the events it follows, the rows are handed to the table again and
 * `drawCard` reads level, lock and red dot afresh from the record. A card shows a skin as owned,
 * locked or for sale.
 */
import type { LordSkinRow } from '#content/tables/lord/skins';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_loadPrefab, g_skinAtlas } from '#core/resPath';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Button, Column, Currency, FINGER, List, Row, setPrice, Spring } from '#kit';
import { itemType } from '#rules/items';
import { FIRST_SKIN } from '#rules/lord/skins';
import { gearCard, type GearCardNodes, setGearCard } from '#shared/lord/index';
import { isWorn, levelOfSkin, wantsRaising } from './record.ts';
import { skinInfo } from './skinInfo.ts';

const prefab = definePrefab('prefab/ui/zhugong/skinsTab', ['btn_skinad', 'pfContent'], () => (
  <Column gap="hair" width={608} stretch>
    <Row height={FINGER}>
      <Currency name="skinCion" of={itemType.skinCoin} />
      <Spring />
      <Button name="btn_skinad" size="small" colour="blue">去获取</Button>
    </Row>
    <List name="pfContent" across={3} />
  </Column>
));

/** What keeps a skin from being bought, if anything does. */
function conditionOf({ unlock, switch: words }: LordSkinRow): string | undefined {
  // A negative `unlock` is no lord level, so the row's own words are the condition. Otherwise the
  // level decides: with `unlock` 30, a lord of level 29 sees the condition and one of level 30
  // does not.
  if (unlock < 0) return `解锁条件:\n${words}`;
  return g_DataMgr.zhugData.level < unlock ? `解锁条件:\n${unlock}级` : undefined;
}

export class SkinsTab extends UIController {
  readonly prefab = prefab;
  override readonly isView = true;

  protected override onCreated(): void {
    const cards = new TableView(this.nodes.pfContent, {
      cellPrefab: gearCard,
      setItemFun: (nodes, row: LordSkinRow) => this.drawCard(nodes, row),
    });
    // The first skin gets no card; it is what the lord falls back to when another is taken off.
    const rows = vv.gameMgr.zSkinList.filter(({ id }) => id !== FIRST_SKIN);
    this.follow(['updateHeroSx', 'skinCoin_change', 'lord_change'], () => cards.show(rows));
    this.onButtons({
      btn_skinad: () => {
        UIManager.showPrefab(g_loadPrefab.UIyjzl);
        this.ui?.hide();
      },
    });
  }

  private drawCard(nodes: GearCardNodes, row: LordSkinRow): void {
    const level = levelOfSkin(row.id);
    // Ownership goes first: a skin already held is not shown as locked, whatever its condition.
    const locked = level ? undefined : conditionOf(row);
    const forSale = !level && !locked;
    setGearCard(nodes, {
      quality: row.quality,
      picture: `${g_skinAtlas.head}/skin_${row.skinID}`,
      name: forSale ? '' : row.name,
      level: level ? `Lv:${level}` : undefined,
      worn: isWorn(row) ? '使用中' : undefined,
      locked,
      red: wantsRaising(row),
    });
    nodes.btn_dh.active = forSale;
    setPrice(nodes.btn_dh, { of: itemType.skinCoin, amount: row.js, text: `x${row.js}` });
    this.onButtonEvent(nodes.cell, () => skinInfo.show({ row }));
    // The same panel as for the card itself, with the row for buying added.
    this.onButtonEvent(nodes.btn_dh, () => skinInfo.show({ row, exchanges: true }));
  }
}

/*
 * Lists the divine weapons as cards, three to a row, under the player's two currencies. The cards
 * are drawn again when the lord's stats, his relic coins or the lord himself change, and each
 * drawing asks the store anew which weapons are owned. Tapping a card opens `godEquipInfo` for
 * that weapon. The tab doesn't use its own data, the window's back button, but hands it on to that
 * panel for the tutorial.
 */
import type { WeaponRow } from '#content/tables/lord/weapons';
import { jumpTo } from '#core/navigation/jumps';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { ownedWeapon } from '#core/store/weapons';
import { vv } from '#core/vv';
import { definePrefab, type Node } from '#engine';
import { Button, Column, Currency, FINGER, List, Row, Spring } from '#kit';
import { itemType } from '#rules/items';
import { WEAPON_RANKS, weaponSource } from '#rules/lord/weapons';
import { gearCard, type GearCardNodes, setGearCard } from '#shared/lord/index';
import { godEquipInfo } from './godEquipInfo.ts';
import { lesson } from './lesson.ts';
import { canRaiseWorn, isWorn, pictureOf } from './record.ts';
import { UI_SbFenjie } from './UI_SbFenjie.tsx';

const FUND_SHOP = 20003;

const prefab = definePrefab(
  'prefab/ui/zhugong/weaponsTab',
  ['btn_addAdamaCoin', 'btn_godad', 'godContent'],
  () => (
    <Column gap="hair" width={608} stretch>
      <Row height={FINGER}>
        <Currency name="godCoin" of={itemType.relicCoin} width={190} />
        <Currency name="label_adamaCoin" of={itemType.adamaCoin} plus="btn_addAdamaCoin" width={190} />
        <Spring />
        <Button name="btn_godad" size="small" colour="blue">去获取</Button>
      </Row>
      <List name="godContent" across={3} />
    </Column>
  ),
);

/**
 * The divine weapons' tab. Its data is the back button of the lord's window, at which the tutorial points in the end.
 */
export class WeaponsTab extends UIController<Node> {
  readonly prefab = prefab;
  override readonly isView = true;

  protected override onCreated(): void {
    const cards = new TableView(this.nodes.godContent, {
      cellPrefab: gearCard,
      setItemFun: (nodes, row: WeaponRow) => this.drawCard(nodes, row),
    });
    // Relic coins are among the events because they pay for levels, so a change in them can turn
    // the red dot on or off.
    this.follow(
      ['updateHeroSx', 'relicCoin_change', 'lord_change'],
      () => cards.show(vv.gameMgr.zgEquipList),
    );
    this.onButtons({
      btn_addAdamaCoin: () => UI_SbFenjie.show(),
      // Leaves the lord's window as well, so that it doesn't stay open over the place jumped to.
      btn_godad: () => {
        jumpTo(FUND_SHOP);
        this.ui?.hide();
      },
    });
    // Offered as a function because the first cell may not exist yet. It gives undefined as long
    // as the table has none.
    lesson.open.offer(() => cards.cellAt(0)?.cell);
  }

  private drawCard(nodes: GearCardNodes, { id, name, quality }: WeaponRow): void {
    // Undefined for a weapon that the player lacks: its card then has no level or stars, and tells
    // where the weapon comes from. Rank 1 lights no star, so an owned weapon of rank 3 shows 2 lit
    // ones. The red dot is kept to the worn weapon, as `canRaiseWorn` speaks of that one alone.
    const weapon = ownedWeapon(id);
    setGearCard(nodes, {
      quality,
      name,
      picture: pictureOf(id),
      level: weapon && `lv:${weapon.Level}`,
      stars: weapon && [weapon.JjLevel - 1, WEAPON_RANKS - 1],
      worn: isWorn(id) ? '已装备' : undefined,
      locked: weapon ? undefined : weaponSource({ quality }),
      red: isWorn(id) && canRaiseWorn(),
    });
    // `id` is the row's prime id, which stays the same when the weapon gains a rank.
    this.onButtonEvent(nodes.cell, () => godEquipInfo.show({ id, zhugBack: this.data }));
  }
}

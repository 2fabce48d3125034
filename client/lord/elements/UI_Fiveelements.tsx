/*
 * Runs the page of the five elements: shows one element at a time, raises it step by step and
 * resets it. What is reached lives in `elements`, while this class keeps only the type on display;
 * tiers, prices and button states are worked out from the two at each drawing. Raising and
 * resetting go to the server as requests, and 'updateHeroSx' draws the page again. `turnTo` is the
 * way to change the element, since it sets the type, draws, and scrolls to the current tier.
 */
import type { ElementRow } from '#content/tables/lord/elements';
import { prefetchBanners } from '#core/growth/jjcg';
import { showReset } from '#core/growth/TCchongz';
import { UI_UpdateSuccess } from '#core/growth/UI_UpdateSuccess';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { tween } from '#engine';
import { heldOf, Note, setButtonColour, setChildren, setColour, setPrice } from '#kit';
import { request } from '#net/request';
import { type AwardPair, itemType } from '#rules/items';
import { nextStep, stonesOf } from '#rules/lord/elements';
import { bounce } from '#shared/lord/index';
import { AllElements, TierTips } from './overviews.tsx';
import { elements, rowsOf } from './record.ts';
import { iconOf, LEVELS_A_TIER, setTierCell, socketOf, tierCell } from './tierCell.tsx';
import { trayPrefab } from './UI_Fiveelements.prefab.tsx';
import { attributeLines, elementLooks } from './wording.ts';

const CHOSEN_SCALE = 1.16;

/**
 * A row of order 0 opens a tier and the three rows after it belong to it, so the rows must come in
 * table order. Orders 0, 1, 2, 3, 0, 1, 2, 3 give two tiers, cut at 0 and at 4.
 */
function tiersOf(type: number): ElementRow[][] {
  const rows = rowsOf(type);
  return rows.flatMap(({ order }, index) =>
    order === 0 ? [rows.slice(index, index + LEVELS_A_TIER + 1)] : []
  );
}

/**
 * Counts the last levels among the reached rows: orders 0, 1, 2, 3, 0, 1 give 1. The result is
 * also the index of the tier in progress.
 */
const completedTiers = (type: number) =>
  elements.reachedOf(type).filter(({ order }) => order === LEVELS_A_TIER).length;
/** What the tier had given before this row's step: nothing at its start, since each tier counts anew. */
const textBefore = (row: ElementRow) => rowsOf(row.type).findLast(({ id }) => id < row.id)?.des ?? '';
const stepName = (row: ElementRow | undefined, none: string) => row ? `${row.wxName}${row.order}级` : none;

const priceOf = ([of, amount]: AwardPair) => ({ of, amount, text: getBigNumAbb(amount) });

export class UI_Fiveelements extends UIController {
  readonly prefab = trayPrefab;
  /** The element that is shown. */
  private type = 1;

  /**
   * Worked out at each access, so it follows both the shown type and the record. The page treats
   * `undefined` as fully raised.
   */
  private get nextRow(): ElementRow | undefined {
    return nextStep(rowsOf(this.type), elements.typeIdMap[this.type]);
  }

  protected override onCreated(): void {
    const { nodes } = this;
    const list = new TableView(nodes.tiers, {
      cellPrefab: tierCell,
      setItemFun: (item, tier: ElementRow[], index) => {
        setTierCell(item, tier, elements.typeIdMap[this.type], index === completedTiers(this.type));
        // The height of the tip is measured at the tap and not at the drawing, because the list
        // may have scrolled in between.
        this.onButtonEvent(
          item.cell,
          () => TierTips.show({ tier, y: nodes.tiers.y + nodes.tiers.toLocal(item.cell.toWorld()).y }),
        );
      },
    });
    const draw = () => {
      list.show(tiersOf(this.type));
      this.drawElement();
    };
    const turnTo = (type: number) => {
      this.type = type;
      draw();
      // With all tiers complete the count is one past the last index, hence the minimum: 5 of 5
      // tiers scrolls to index 4.
      list.ScrollToCell(Math.min(completedTiers(type), tiersOf(type).length - 1), 0.1);
    };
    prefetchBanners();
    this.follow(['updateHeroSx'], draw);
    turnTo(this.type);
    // The orbs lie in the order of the types, so index 0 is type 1. A tap on the element already
    // shown does nothing.
    nodes.btn_jmsht.children.forEach((orb, index) =>
      this.onButtonEvent(orb, () => this.type === index + 1 || turnTo(index + 1))
    );
    this.onButtons({
      btn_sxAll: () => AllElements.show(),
      btn_edit: this.raise,
      btn_chongz: () => this.reset(this.whileOpen(turnTo)),
    });
  }

  private drawElement(): void {
    const { nodes, type, nextRow } = this;
    const [name, colour] = elementLooks[type];
    nodes.btn_jmsht.children.forEach(({ children: [rays, orb] }, index) => {
      rays.active = index + 1 === type;
      // Without this, quick changes between elements would leave two tweens pulling at the same
      // scale.
      orb.stopAllActions();
      tween(orb).to(0.2, { scale: rays.active ? CHOSEN_SCALE : 0.88 }, 'backOut').start();
    });
    nodes.element.setString(`${name}属性`);
    setColour(nodes.element, colour);
    setChildren(nodes.xzsx, attributeLines(type).map((line) => <Note tone="ink">{line}</Note>));
    // The first cost of a row is the gold and the second the stones. Without a next row both
    // prices are passed as `undefined`.
    setPrice(nodes.gold, nextRow && priceOf(nextRow.costNum[0]));
    setPrice(nodes.stones, nextRow && priceOf(nextRow.costNum[1]));
    nodes.btn_edit.setString(nextRow ? '升级' : '已满级');
    setButtonColour(nodes.btn_edit, nextRow ? 'amber' : 'grey');
  }

  private raise(): void {
    const { type, nextRow } = this;
    // Taken before the request, since the reply moves the record on and the old level could no
    // longer be read from it. `type` is held for the same reason: the player may turn to another
    // element meanwhile.
    const before = elements.reachedOf(type).at(-1);
    if (!nextRow) return vv.configMgr.addTips('已满级');
    // Each cost is compared with what is held, so a lack of either gold or stones stops here with
    // a tip and no request is sent.
    if (nextRow.costNum.some(([item, count]) => heldOf(item) < count))
      return vv.configMgr.addTips('道具不足');
    request(
      'RaiseElement',
      { type },
      this.whileOpen(({ nextId }) => {
        const after = rowsOf(type).find(({ id }) => id === nextId);
        vv.gameMgr.playEffect('sound/elementRaise');
        bounce(this.nodes.heart);
        UI_UpdateSuccess.show({
          type: 2,
          deltaArr: [
            { key: 'levelJJ', old: stepName(before, '0级'), new: stepName(after, '满级'), notSTR: true },
            { key: 'wxStr', old: after ? textBefore(after) : '', new: after?.des ?? '', notSTR: true },
          ],
        });
      }),
    );
  }

  private reset(turnTo: (type: number) => void): void {
    const { type } = this;
    const reached = elements.reachedOf(type);
    const row = reached.at(-1);
    const stones = stonesOf(reached);
    // Two cases are refused: an element never raised, which has no row, and one whose reached rows
    // cost no stones, so that nothing would come back.
    if (!row || stones === 0) return vv.configMgr.addTips('还未升级，无法重置');
    showReset({
      question: '是否重修当前分支，重修全额返还天地灵石，金币不予返还',
      name: `${elementLooks[type][0]}行`,
      frame: socketOf(row),
      icon: iconOf(row),
      facts: [`等阶：${row.wxName}`, `等级：${row.order}`],
      refund: [[itemType.wxStone, stones]],
      reset: (done) =>
        request('ResetElement', { type }, ({ award }) => {
          done();
          // More than a redraw is needed: with the record back at 0 the first tier is the current
          // one, and `turnTo` also scrolls there.
          turnTo(type);
          Tool.showAward(award);
        }),
    });
  }
}

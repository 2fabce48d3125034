/*
 * Lets the player move star souls between the bag and a tray, and melts what lies in the tray.
 * PickTray holds the split between the two, and both lists and the sum of fragments are drawn from
 * it. A tap changes the tray first and then redraws everything. Melting sends the picked pieces to
 * Mingwen, and the bag's change event empties the tray.
 */
import { G } from '#core/G';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { type Node, tween } from '#engine';
import { setCell, setPrice } from '#kit';
import { soulLevelColours } from '#rules/generals/starSouls';
import { type AwardPair, itemType } from '#rules/items';
import { PickTray, setOfferedGrade } from '#shared/picking/index';
import { Mingwen } from './record.ts';
import { decomposePrefab, tilePrefab } from './UI_FenjieMW.prefab.tsx';

const levelOf = (id: number) => G.gc.davids[id].lv;

/** Melts star souls into fragments. */
export class UI_FenjieMW extends UIController {
  readonly prefab = decomposePrefab;
  /**
   * The tray is given a function and not a list, so it can read the current bag again.
   */
  private readonly tray = new PickTray(
    () => Mingwen.getListByTypeAndLv().map(({ sID, sNum }) => [sID, sNum]),
    levelOf,
  );
  /**
   * Does nothing until onCreated has built both tables, since it needs them to draw.
   */
  private drawLists = (): void => {};

  protected override onCreated(): void {
    // The sign gives the direction: a tap in the tray takes one piece out, and a tap in the bag
    // puts one in.
    const tray = this.tiles(this.nodes.fjcontent, -1);
    const bag = this.tiles(this.nodes.listContent, 1);
    this.drawLists = () => {
      tray.show(this.tray.picked);
      // Highest levels come first, whereas the quick pick starts from the lowest.
      bag.show(this.tray.spare.sort(([one], [other]) => levelOf(other) - levelOf(one)));
    };
    this.onButtons({ btn_all: this.takeLowest, btn_fj: this.decompose });
    // Whenever the bag changes, the tray's pieces may be gone from it.
    this.follow(['starSoulData_change'], () => {
      this.tray.clear();
      this.draw();
    });
  }

  /** A tap on one of the tiles moves `moved` pieces into the tray, or out of it if that is negative. */
  private tiles(list: Node, moved: number) {
    return new TableView(list, {
      cellPrefab: tilePrefab,
      setItemFun: ({ cell, soul }, [id, count]: AwardPair) => {
        setCell(soul, [id, count], { clickable: false });
        // Not debounced: players tap as fast as they can.
        cell.off('click');
        // A cell that is drawn again would otherwise keep its earlier listener, and one tap would
        // then move several pieces.
        cell.on('click', () => {
          this.tray.move(id, moved);
          this.showMove();
        });
      },
    });
  }

  /**
   * Shared by single taps and the quick pick, so both give the same sound and squeeze of the
   * furnace before the redraw.
   */
  private showMove(): void {
    vv.gameMgr.playEffect('sound/starLands');
    tween(this.nodes.furnace).to(0.06, { scaleX: 1.08, scaleY: 0.92 }).to(
      0.2,
      { scaleX: 1, scaleY: 1 },
      'backOut',
    ).start();
    this.draw();
  }

  private takeLowest(): void {
    const lowestLevel = this.tray.offeredGrade();
    // A grade of 0 means that there is nothing left to offer, so only the tip is shown.
    if (!lowestLevel) return vv.configMgr.addTips('没有可选择的神兵');
    this.tray.pickGrade(lowestLevel);
    this.showMove();
  }

  private draw(): void {
    const { nodes, tray } = this;
    const lowestLevel = tray.offeredGrade();
    // Each soul is worth the decompose value of its row in davids. The sum also decides whether
    // the melt button or the tray's hint is visible, never both.
    const amount = tray.worth((id) => G.gc.davids[id].decompose);
    this.drawLists();
    setPrice(nodes.fjLabel, { of: itemType.starSoulCoin, amount, text: `x${amount}` });
    nodes.btn_fj.active = amount > 0;
    nodes.trayHint.active = amount === 0;
    // Levels count from 1 and the colours from 0, so level 3 takes the colour at index 2. At level
    // 0 this offer is built but not used.
    const offer = { name: `${lowestLevel}级符文`, colour: soulLevelColours[lowestLevel - 1] };
    setOfferedGrade(nodes.pzzi, lowestLevel > 0 ? offer : undefined);
  }

  private decompose(): void {
    Mingwen.resolveStarSoul(this.tray.picked.map(([id, num]) => ({ id, num })), ({ starSoulCoin }) => {
      // The award waits for done, which the tween calls once the furnace has swung back to angle
      // 0. Without that call the reveal would not go on.
      this.reveal({ starSoulCoin }, (done) => {
        vv.gameMgr.playEffect('sound/soulsMelt');
        tween(this.nodes.furnace).append(tween().to(0.05, { angle: 6 }).to(0.05, { angle: -6 }).repeat(4))
          .to(0.05, { angle: 0 }).call(done).start();
      });
    });
  }
}

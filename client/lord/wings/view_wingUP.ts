/*
 * Runs the window of one pair of wings: wearing, taking off, and feeding with others. One `Meal`
 * holds the marks for as long as the window is open, whether they come from the drawer or from
 * `markAll`, and `draw` derives what is shown from it and from `wings`. Devouring passes the
 * checks in `devour`, perhaps a question, then `send`, whose reply empties the meal.
 */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { prefetchBanners } from '#core/growth/jjcg';
import { UI_UpdateSuccess } from '#core/growth/UI_UpdateSuccess';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { setCount, setPrice } from '#kit';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { LAST_WING_LEVEL } from '#rules/lord/wings';
import { bounce } from '#shared/lord/index';
import { expendWing } from './expendWing.tsx';
import { Meal } from './Meal.ts';
import { levelsOf, wings } from './record.ts';
import { setLevelPanel, wingPrefab, WINGS_SCALE } from './view_wingUP.prefab.tsx';
import { setWingName } from './wingCell.tsx';
import { showWings } from './wingItem.tsx';

const tip = (words: string) => vv.configMgr.addTips(words);

/** One kind of wings, by its id: what it gives now and next, and its devouring of others. */
export class view_wingUP extends UIController<number> {
  readonly prefab = wingPrefab;

  protected override onCreated(): void {
    const { nodes, data: id } = this;
    const meal = new Meal(id);
    const draw = () => this.draw(meal);
    prefetchBanners();
    showWings(nodes.figure, id);
    setWingName(nodes.name, id);
    // After a reconnect the marked copies may have been devoured, and others would stand in their places.
    this.on('loggedIn', () => meal.clear());
    this.follow(['updateHeroSx'], draw);
    this.onButtons({
      btn_sz: () => request('WearWings', { wingId: id }, this.whileOpen(() => this.beat())),
      // Wing id 0 stands for wearing none.
      btn_xz: () => request('WearWings', { wingId: 0 }),
      btn_tjcl: () => UIManager.showView(expendWing, { owner: this }, { meal, changed: draw }),
      btn_yjtj: () => this.markAll(meal),
      btn_qh: () => this.devour(meal),
    });
  }

  private draw(meal: Meal): void {
    const { nodes, data: id } = this;
    const { level } = meal.eater;
    const { level: reached, total, gold } = meal.preview();
    const grows = level < LAST_WING_LEVEL;
    setLevelPanel(nodes.current, id, level);
    // With nothing marked this shows the next level, otherwise the level that the marks reach: at
    // level 3 that is 4, or 6 if they suffice. At the last level both panels show that same level.
    setLevelPanel(nodes.next, id, Math.min(Math.max(reached, level + 1), LAST_WING_LEVEL));
    nodes.owned.active = wings.WingMap[id] !== undefined;
    nodes.bar.active = nodes.btn_tjcl.active = nodes.btn_yjtj.active = grows;
    // Measured against the present level alone, unlike the drawer's bar, so marks can push the
    // count past the need, such as 200 of 150.
    if (grows) setCount(nodes.bar, total, levelsOf(id)[level - 1].upExp);
    nodes.btn_sz.active = id !== wings.inUse;
    nodes.btn_xz.active = id === wings.inUse;
    nodes.btn_qh.setInteractable(grows);
    nodes.btn_qh.setString(grows ? '吞噬' : '已满级');
    setPrice(nodes.btn_qh, grows ? { of: itemType.coin, amount: gold, text: `x${gold}` } : undefined);
  }

  private beat(): void {
    vv.gameMgr.playEffect('sound/wingBeat');
    bounce(this.nodes.figure, WINGS_SCALE);
  }

  private ask(content: string, agreed: () => void): void {
    UI_Alert.show({
      title: '提示',
      content,
      showCancel: true,
      cbClick: this.whileOpen((ok) => ok && agreed()),
    });
  }

  /**
   * Looks at the unworn alone, so the tip appears even if the drawer still offers the worn pair.
   * Agreeing replaces earlier marks, as `Meal.markAll` clears first.
   */
  private markAll(meal: Meal): void {
    if (meal.unworn.length === 0) return tip('暂无升级材料');
    this.ask('是否选择所有神翼进行升级？', () => {
      meal.markAll();
      this.draw(meal);
    });
  }

  /**
   * The question about wasted experience comes last, so that nobody is asked about a meal that is
   * empty or can't be paid for.
   */
  private devour(meal: Meal): void {
    const { gold, wastes } = meal.preview();
    if (meal.marked.length === 0) return tip('请先选择消耗神翼');
    if (!Tool.isEnough([itemType.coin, gold], true)) return;
    if (wastes) this.ask('经验值超出，是否继续升级?', () => this.send(meal));
    else this.send(meal);
  }

  private send(meal: Meal): void {
    // Kept before the request, since the record may hold the new level by the time of the reply.
    // The reply's `level` is added to it as the levels gained: from 3, a reply of 2 shows 5.
    const from = meal.eater.level;
    request(
      'DevourWings',
      meal.toRequest(),
      this.whileOpen(({ coin, level }) => {
        // Spare copies are keyed by their position: when two of three copies of wings 7 are
        // devoured, the one left is `7 spare 0` and would still count as marked. So the marks must
        // go before the redraw.
        meal.clear();
        this.draw(meal);
        this.beat();
        if (coin === 0) return tip('吞噬成功');
        UI_UpdateSuccess.show({
          type: 1,
          deltaArr: [{ key: 'level', old: from, new: from + level, notSTR: true }],
        });
      }),
    );
  }
}

/*
 * Runs the relic's floor: the player or the automatic mode picks a tile, the lord walks there and
 * swings, and the server's reply decides what is found. The tiles, the door and the counters are
 * drawn from the record, so a new floor appears when the record brings it. The tile at work, the
 * walk and the leaving of a floor are the shared states that keep actions from crossing. In
 * automatic mode the end of each action leads back to a single method that picks the next one, and
 * any failure to dig switches the mode off.
 */
import { pairsOf } from '#core/awards/format';
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { guideSteps } from '#core/guide';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { countDown } from '#core/util/countdown';
import { vv } from '#core/vv';
import { type Node, Puppet, tween } from '#engine';
import { heldOf, popIn, setAwards } from '#kit';
import { request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { tileStatus } from '#rules/dig';
import { nextLocalMonday, type TaskFacts } from '#shared/activity/index';
import { playOnce } from '#shared/effects/Effect';
import { View_houseTask } from '#shared/manor/index';
import { Digger } from './Digger.ts';
import { setChances, setPickaxes } from './panels.tsx';
import { COMPASS, pickaxes, relic } from './record.ts';
import { UI_relicLb, UI_relicShop } from './sideWindows.ts';
import { DOOR, fitField, raiseFind, setTile, shake, Tile } from './tiles.tsx';
import { puppets, relicPrefab } from './UI_relic.prefab.tsx';
import { setWeekBoxes } from './WeekBoxes.tsx';

const RULES_PAGE = 16;
/**
 * Seconds between the end of one action and the next automatic step.
 */
const AUTO_PAUSE = 0.5;
const SEARCH_SECONDS = 2;

/**
 * The first step is offered when the screen opens, the second when a dig uncovers a box.
 */
const lesson = guideSteps({ uncover: 324, open: 325 });
const tip = (words: string) => vv.configMgr.addTips(words);
const sound = (name: string) => vv.gameMgr.playEffect(`sound/${name}`);
/**
 * A function, so that each use sees the list as the record now has it.
 */
const tiles = () => relic.record.relicTreasures;

/** One floor of the relic, on which the lord digs. Tiles are named by their place in the record's list. */
export class UI_relic extends UIController {
  readonly prefab = relicPrefab;
  private digger!: Digger;
  /** The item type of the chosen pickaxe. */
  private pickSelect: number | undefined = undefined;
  /** The tile that the lord walks to or digs at. */
  private mapSelect: number | undefined = undefined;
  private isAuto = false;
  /** Whether the door to the next floor stands open. */
  private isNext = false;
  /**
   * Set while the lord heads for the door and while the next floor is asked for. Neither taps on
   * tiles nor automatic steps act during that time.
   */
  private isLeavingFloor = false;

  protected override getRes(): string[] {
    return Object.values(puppets);
  }

  protected override onCreated(): void {
    const { nodes } = this;
    // Wraps the actions that would cross the automatic digging; while it runs, they only give a
    // tip.
    const byHand = (callback: () => void) => () => this.isAuto ? tip('请先暂停自动') : callback();
    this.digger = new Digger(nodes.role);
    // Takes over the state in which the floor is found, so that a door already open doesn't play
    // its opening again.
    this.isNext = relic.isFloorComplete;
    nodes.open.require(Puppet).setAnimation(0, this.isNext ? 'opened' : 'closed', true);
    this.setAuto(false);
    this.follow(['UIrelic'], this.draw);
    this.follow(
      ['UIrelic', 'dayChange'],
      () => countDown(nodes.weektime, { until: nextLocalMonday(), text: '奖励刷新倒计时：{1} ' }),
    );
    // The buttons were made from `pickaxes` in the same order, so the index joins the two.
    nodes.pick.children.forEach((button, index) =>
      this.onButtonEvent(button, byHand(() => this.choose(pickaxes[index])))
    );
    this.onButtons({
      btn_back: byHand(() => this.hide()),
      btn_next: byHand(() => this.walkThroughDoor()),
      btn_tanbao: this.askCompass,
      btn_autoTrue: () => this.pickSelect ? this.setAuto(true) : tip('请先选择矿镐'),
      btn_autoFalse: () => this.setAuto(false),
      btn_task: () => View_houseTask.show({ type: 2, tasks: () => relic.dailyTasks(), events: ['UIrelic'] }),
      btn_buy: () => UI_relicLb.show(),
      btn_shop: () => UI_relicShop.show(),
      btn_exp: () => UI_Wanfa.show(RULES_PAGE),
      tips: () => nodes.tips.active = false,
    });
    // Comes last because it needs the laid tiles and the chosen pickaxe, both of which come from
    // drawing.
    this.beginLesson();
  }

  private draw(): void {
    const { nodes } = this;
    const { floor, boxNum } = relic.record;
    // The tiles come first, since a new floor lets them pop in when the door is drawn.
    this.layTiles();
    // When the chosen pickaxe has run out, the first one still held takes its place. With none
    // left the old choice stays, and counts as used up.
    if (!this.hasPickaxe) this.pickSelect = relic.firstPickaxe ?? this.pickSelect;
    this.drawPickaxes();
    setChances(nodes.gl);
    setWeekBoxes(nodes, relic.tasks(), (task, box) => this.explain(task, box));
    nodes.red.active = relic.hasDailyTaskReady();
    nodes.titleLb.setString(`遗迹第${floor}层`);
    nodes.boxNum.setString(`本层宝箱：${relic.openedBoxes}/${boxNum}`);
    nodes.btn_tanbao.nameMap().num.setString(`x${heldOf(COMPASS)}`);
    this.drawDoor();
  }

  /** Lays the floor's tiles: as many as the server says. */
  private layTiles(): void {
    const { field, tableView } = this.nodes;
    const count = tiles().length;
    // Tiles are added but not removed, so each handler keeps its index for good. After a floor of
    // 30, one of 24 just hides the last six.
    for (let index = tableView.children.length; index < count; index++)
      this.onButtonEvent(tableView.addChild(Tile({ index })), () => this.tapTile(index));
    tableView.children.forEach((tile, index) => tile.active = index < count);
    tiles().forEach((tile, index) => setTile(this.tileNode(index), tile));
    fitField(field, count);
  }

  private drawDoor(): void {
    this.nodes.btn_next.active = relic.isFloorComplete;
    // The record changes with every dig; without this check each draw would start the door's clip
    // afresh.
    if (this.isNext === relic.isFloorComplete) return;
    this.isNext = relic.isFloorComplete;
    const door = this.nodes.open.require(Puppet);
    // The door shuts when the record has moved on to an unfinished floor. The tiles then pop in
    // one after another, and the lord is free to dig again.
    if (!this.isNext) {
      door.setAnimation(0, 'closed', true);
      this.nodes.tableView.children.forEach((tile, index) => popIn(tile, index * 0.012));
      return this.settle();
    }
    door.setAnimation(0, 'open');
    door.addAnimation(0, 'opened', true);
    sound('opendoor');
    // Automatic mode skips the walk to the door and asks for the next floor at once.
    if (this.isAuto) this.leaveFloor();
  }

  private explain({ reward }: TaskFacts, box: Node): void {
    const { tips, awardtips, weekAwards } = this.nodes;
    tips.active = true;
    // Takes a point 120 above the box's origin into the cover's own coordinates. The board's x is
    // then kept within 240 of the middle: a box at 300 gets its board at 240.
    const { x, y } = tips.toLocal(box.toWorld({ x: 0, y: 120 }));
    Object.assign(awardtips, { x: Math.min(240, Math.max(-240, x)), y });
    setAwards(weekAwards, reward.slice(0, 2), { clickable: false });
  }

  private tileNode(index: number): Node {
    return this.nodes.tableView.children[index];
  }

  // ---- Pickaxes

  private get hasPickaxe(): boolean {
    return this.pickSelect !== undefined && heldOf(this.pickSelect) > 0;
  }

  private choose(pickaxe: number): void {
    if (heldOf(pickaxe) < 1) return tip('道具数量不足');
    this.pickSelect = pickaxe;
    this.drawPickaxes();
  }

  private drawPickaxes(): void {
    setPickaxes(this.nodes.pick, this.pickSelect);
    // A pickaxe that has run out may still be the chosen one, but the lord must not be seen
    // holding it.
    this.digger.hold(this.hasPickaxe ? this.pickSelect : undefined);
  }

  // ---- Digging

  private tapTile(index: number): void {
    // A second tap on the tile at work is dropped, or its swing would start over. A tap on another
    // tile is let through, and sends the lord there in the middle of his work.
    if (this.isAuto || this.isLeavingFloor || this.digger.isWalking || index === this.mapSelect) return;
    for (const step of Object.values(lesson)) if (step.isShown) step.done();
    if (this.pickSelect && tiles()[index].status !== tileStatus.finished) return this.digAt(index);
    // On a finished tile there is nothing to dig, so he just goes there. Clearing the choice keeps
    // a late reply for the former tile from stopping him.
    this.mapSelect = undefined;
    this.digger.approach(this.tileNode(index), () => this.autoStep());
  }

  private digAt(index: number): void {
    // Must be set before the approach, which calls back at once if the lord is already near
    // enough.
    this.mapSelect = index;
    this.digger.approach(this.tileNode(index), () => this.swing(index));
  }

  private swing(index: number): void {
    // Checked before the swing and again at its end, because the reply to an earlier dig can use
    // up the last pickaxe in between.
    if (!this.hasPickaxe) return this.giveUp('道具不足');
    const tile = this.tileNode(index);
    const isBox = tiles()[index].status === tileStatus.standing;
    // By hand, a box gets the flurry, which goes on until something is found. Automatic mode
    // strikes single blows and returns to its next step after each.
    const isFlurry = isBox && !this.isAuto;
    const landed = () => {
      sound(isBox ? 'pickOnBox' : 'pickOnStone');
      shake(tile);
      playOnce(tile, puppets.chips);
    };
    this.digger.swing(isFlurry ? 'dig2' : 'dig', landed, () => {
      if (!this.hasPickaxe) return this.giveUp('道具不足');
      // The server knows a tile by its id, while this screen goes by the place in the list.
      const stroke = { position: tiles()[index].id, goodsId: this.pickSelect };
      request(
        'DigTile',
        stroke,
        (reply) => this.struck(index, reply, isFlurry),
        this.whileOpen(() => {
          // If the lord has been sent to another tile since, the failure of this dig must not stop
          // him there.
          if (this.mapSelect === index) this.giveUp();
        }),
      );
    });
  }

  private struck(
    index: number,
    { award, isBox, isBoxFirstTime }: ReplyOf<'DigTile'>,
    isFlurry: boolean,
  ): void {
    // With the screen closed there are no tiles to play on, but the player should still learn what
    // he got.
    if (!this.isOpen) return Tool.showAwardTips(award);
    const tile = this.tileNode(index);
    const find = pairsOf(award).at(0);
    // Automatic mode shows its finds without the window that a box opens by hand. Any other find
    // rises from its tile, and then only the first item is shown rising.
    if (find && this.isAuto) (isBox ? Tool.gameOverAward : Tool.showAwardTips)(award);
    else if (find && isBox) Tool.showAward(award);
    else if (find) this.reveal(award, (done) => raiseFind(this.nodes.field, tile, find, done));
    if (isBoxFirstTime) {
      playOnce(tile, puppets.uncovered);
      sound('levelup');
      tip('恭喜获得宝箱');
      lesson.open.offer(tile);
    }
    // The lord may have been sent elsewhere while the reply was on its way.
    if (this.mapSelect !== index) return;
    // The box hasn't given anything yet, so the flurry repeats. The tile stays chosen, and further
    // taps on it remain without effect.
    if (isFlurry && !find && !this.isAuto) return this.swing(index);
    this.mapSelect = undefined;
    this.digger.rest();
    // Does nothing by hand, since the step itself checks the mode.
    this.scheduleOnce(this.autoStep, AUTO_PAUSE);
  }

  private giveUp(why?: string): void {
    // Comes first, so that freeing the tile below can't lead to another automatic dig.
    this.setAuto(false);
    this.mapSelect = undefined;
    // A walk under way goes on, and brings the lord to rest when it ends.
    if (!this.digger.isWalking) this.digger.rest();
    if (why) tip(why);
  }

  /**
   * Keeps the two buttons opposite, so that just one shows, and begins digging at once when
   * switched on.
   */
  private setAuto(isAuto: boolean): void {
    this.isAuto = this.nodes.btn_autoFalse.active = isAuto;
    this.nodes.btn_autoTrue.active = !isAuto;
    this.autoStep();
  }

  /** The next step of automatic digging. Whatever keeps the lord busy calls this again as it ends. */
  private autoStep(): void {
    // Compared with undefined because 0 is a real tile, the first of the list.
    if (!this.isAuto || this.isLeavingFloor || this.digger.isWalking || this.mapSelect !== undefined) return;
    if (relic.isFloorComplete) return this.leaveFloor();
    if (!this.hasPickaxe) return this.giveUp('道具不足');
    // Takes the first unfinished tile in the record's order. A box that needs more blows is still
    // unfinished, so the next step comes back to it.
    this.digAt(tiles().findIndex(({ status }) => status !== tileStatus.finished));
  }

  // ---- The next floor

  private walkThroughDoor(): void {
    if (this.isLeavingFloor) return;
    const { jumpSkin } = this.nodes;
    this.isLeavingFloor = true;
    // Lets go of the tile at work, so that a reply still on its way doesn't put the lord to rest
    // during his walk.
    this.mapSelect = undefined;
    this.digger.walkTo(DOOR, () => {
      jumpSkin.active = true;
      sound('relicStairs');
      // The page is dark after half a second, and only then is the next floor asked for. The 0.3
      // seconds before the cover lifts give the new tiles time to come unseen.
      tween(jumpSkin).set({ opacity: 0 }).to(0.5, { opacity: 255 }).call(() => this.leaveFloor()).delay(0.3)
        .to(0.4, { opacity: 0 }).call(() => jumpSkin.active = false).start();
    });
  }

  private leaveFloor(): void {
    // A refusal and a failed call end alike: the lord stays on this floor and may dig again.
    const stay = this.whileOpen(() => this.settle());
    // Automatic mode comes here without the walk to the door, so the flag has to be set here too.
    this.isLeavingFloor = true;
    // A success needs nothing more: the next floor comes with the record, and shuts the door.
    request('NextRelicFloor', {}, ({ success }) => success || stay(), stay);
  }

  private settle(): void {
    this.isLeavingFloor = false;
    this.scheduleOnce(this.autoStep, AUTO_PAUSE);
  }

  // ---- The compass

  private get whyNoSearch(): string | undefined {
    // The first reason that applies is the one the player is told; undefined means that a search
    // may begin.
    if (heldOf(COMPASS) <= 0) return '探宝器不足';
    // A search finds one box, so once all are known it would waste a compass.
    if (relic.knownBoxes.length >= relic.record.boxNum) return '已找到全部宝箱';
    return this.nodes.leida.active ? '正在探宝中' : undefined;
  }

  private askCompass(): void {
    if (this.whyNoSearch) return tip(this.whyNoSearch);
    UI_Alert.show({
      title: '提示',
      content: '是否消耗罗盘进行一次探宝，一次探宝只能发现一个宝箱',
      showCancel: true,
      cbClick: this.whileOpen((ok) => ok && this.search()),
    });
  }

  private search(): void {
    const { leida } = this.nodes;
    // The visible sweep is also the sign that a search is running, which blocks a second one.
    leida.active = true;
    sound('guangjian');
    // Two full turns in two seconds; the compass is used only when they are done.
    tween(leida).by(SEARCH_SECONDS, { angle: -720 }).call(() => {
      leida.active = false;
      request('UseCompass', {});
    }).start();
  }

  /** Begins the lesson, which points at a marked tile, and spends a compass to have one. */
  private beginLesson(): void {
    // Tiles left over from a larger floor are hidden but still children, and have no entry in the
    // record.
    const marked = () =>
      this.nodes.tableView.children.find((_, index) => tiles().at(index)?.status === tileStatus.marked);
    // The lord waits beside the marked tile, or the finger would lose its patience during his walk.
    const stepUp = this.whileOpen(() => this.digger.standAt(marked() ?? DOOR));
    // Passed as a function, because the marked tile may come only later, after the compass has
    // been used.
    lesson.uncover.offer(() => this.isOpen ? marked() : undefined);
    if (!lesson.uncover.isShown) return;
    // Without a pickaxe the marked tile couldn't be dug, and without a marked tile or a way to
    // find one there is nothing to point at. Only if a search is possible is a compass spent.
    if (!this.hasPickaxe || (!marked() && this.whyNoSearch)) lesson.uncover.giveUp();
    else if (marked()) stepUp();
    else request('UseCompass', {}, stepUp, () => lesson.uncover.giveUp());
  }
}

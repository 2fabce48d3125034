/*
 * Runs the chest screen: it draws `precious.record` whenever that changes, and sends the calls
 * that open or replace boxes. While a call or its animation is under way, `isOpening` or
 * `isRefreshing` makes the screen busy: taps on boxes do nothing, and `draw` leaves chests and
 * preview alone. The record may thus already hold the result while the player still sees the old
 * state. Each flag has to be cleared after a failure too, or the screen would stay locked.
 */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { popIn, setPrice } from '#kit';
import { refresh, request } from '#net/request';
import { closedBoxes } from '#rules/treasureBoxes';
import { EventScreen } from '#shared/activity/index';
import { GOLD_KEY, precious, prizeOf } from './record.ts';
import { burstOpen, RATTLE_SECONDS, setChest, setStrip, stampede } from './pieces.tsx';
import {
  boxesCountdown,
  UI_PreciousDaily,
  UI_PreciousHighest,
  UI_PreciousRunner,
  UI_PreciousUnpack,
} from './sideWindows.tsx';
import { preciousPrefab } from './UI_PreciousDeposits.prefab.tsx';

const RULES_PAGE = 6;
/** In seconds: between two chests that open together, and from the last one to the popup. */
const NEXT_CHEST = 0.12;
const POPUP_DELAY = 0.55;
/** The new chests begin to grow while the last porters run off. */
const NEW_CHESTS_DELAY = 0.6;

/** Whether the player has the keys for so many boxes. If not, he is told so and offered the packs. */
function hasKeysFor(boxes: number): boolean {
  // The price depends on how many boxes are open already: the eight cost 0, 1, 2, 4, 8, 16, 32 and
  // 64 keys in turn, so opening them together costs 127.
  const isEnough = Tool.isEnough([GOLD_KEY, precious.keysFor(boxes)], true);
  if (!isEnough) UI_PreciousUnpack.show();
  return isEnough;
}

/** The chickens' cave with the eight boxes. */
export class UI_PreciousDeposits extends EventScreen {
  readonly prefab = preciousPrefab;
  protected readonly event = precious;
  protected readonly coin = GOLD_KEY;
  /** True from the request for new boxes until they stand there. */
  private isRefreshing = false;
  /** True until an opening's reply has been played: so long, the preview must not tick what the chest holds. */
  private isOpening = false;

  static override getServerData(done: () => void): void {
    refresh('TreasureBoxes', {}, done);
  }

  protected override onCreated(): void {
    const { chests, timeLb } = this.nodes;
    const { text, format } = boxesCountdown;
    this.follow([precious.change], this.draw);
    // A new login brings no `openList` or `payBox`, so a screen that is already up asks for the
    // record again.
    this.on('loggedIn', () => refresh('TreasureBoxes'));
    chests.children.forEach((chest, box) => {
      // The chest itself and the button below it do the same. Busy is tested first, so a tap
      // during an animation does not bring up the packs.
      for (const name of ['btn_box', 'btn_open'])
        this.onButtonEvent(
          chest.nameMap()[name],
          () => this.isBusy || hasKeysFor(1) && this.openBoxes([box]),
        );
    });
    this.onButtons({
      btn_all: this.askToOpenAll,
      btn_refresh: this.refresh,
      btn_daily: () => UI_PreciousDaily.show(),
      btn_task: () => UI_PreciousRunner.show(),
      btn_buy: () => UI_PreciousUnpack.show(),
      btn_highest: () => UI_PreciousHighest.show(),
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
    });
    this.countDown(timeLb, { text, format });
  }

  private get isBusy(): boolean {
    return this.isOpening || this.isRefreshing;
  }

  private draw(): void {
    const { nodes } = this;
    const { openList, bonusPreview } = precious.record;
    nodes.signRed.active = precious.isSignInDue();
    nodes.taskRed.active = precious.hasTaskReady();
    nodes.btn_refresh.setInteractable(!this.isRefreshing);
    // The red dots and the refresh button are set above this line and stay current during an
    // animation; what follows would give the result away.
    if (this.isBusy) return;
    const closed = closedBoxes(openList).length;
    const refreshPrice = precious.refreshPrice();
    nodes.chests.children.forEach((chest, box) => setChest(chest, openList[box] ?? 0));
    // Prizes that this client's table lacks are dropped before the strips are filled from the
    // front. With six known prizes, strips 0 to 5 are filled and the last two are hidden.
    const prizes = bonusPreview.filter(({ id }) => prizeOf(id));
    nodes.preview.children.forEach((strip, index) => {
      const prize = prizes.at(index);
      strip.active = prize !== undefined;
      if (prize) setStrip(strip, prize);
    });
    nodes.btn_refresh.setString(refreshPrice ? '刷新' : '免费刷新');
    setPrice(nodes.btn_refresh, refreshPrice, '');
    setPrice(nodes.cost, [GOLD_KEY, precious.keysFor(1)]);
    // With no box left to open there is no price, and the button goes dead.
    setPrice(nodes.btn_all, closed ? [GOLD_KEY, precious.keysFor(closed)] : undefined, '');
    nodes.btn_all.setInteractable(closed > 0);
  }

  private askToOpenAll(): void {
    const boxes = closedBoxes(precious.record.openList);
    if (this.isBusy || !hasKeysFor(boxes.length)) return;
    UI_Alert.show({
      title: '提示',
      content: `<b>是否花费${precious.keysFor(boxes.length)}黄金钥匙一键全开?</b>`,
      showCancel: true,
      cbClick: (ok) => ok && this.openBoxes(boxes),
    });
  }

  /**
   * The flag is set before the call goes out, so the record's update from the reply cannot redraw
   * the chests early. `finish` is used twice: after the animation, and as the last argument of
   * `request`, so that a failed opening also unlocks the screen.
   */
  private openBoxes(boxes: number[]): void {
    this.isOpening = true;
    const finish = this.whileOpen(() => {
      this.isOpening = false;
      this.draw();
    });
    request('OpenBoxes', { id: boxes }, ({ award, openList }) =>
      this.reveal(award, (done) => {
        const chests = this.nodes.chests.children;
        // The delay goes by the turn in the list, not by the box number: boxes 1 and 4 burst at 0
        // and 0.12 seconds.
        boxes.forEach((box, turn) => burstOpen(chests[box], openList[box], turn * NEXT_CHEST));
        vv.gameMgr.playEffect('sound/chestBurst');
        // Waits for the last chest: 0.87 seconds for one box, 7 × 0.12 + 0.87 = 1.71 for eight.
        this.scheduleOnce(() => {
          done();
          finish();
        }, (boxes.length - 1) * NEXT_CHEST + RATTLE_SECONDS + POPUP_DELAY);
      }), finish);
  }

  private refresh(): void {
    const price = precious.refreshPrice();
    // No price means a free refresh, for which the purse is not looked at.
    if (this.isBusy || (price && !Tool.isEnough(price, true))) return;
    this.setRefreshing(true);
    request(
      'RefreshBoxes',
      {},
      this.whileOpen(() => this.swapChests()),
      this.whileOpen(() => this.setRefreshing(false)),
    );
  }

  /**
   * Setting the flag only disables the refresh button, as `draw` then stops early; clearing it
   * draws the whole screen from the record.
   */
  private setRefreshing(isRefreshing: boolean): void {
    this.isRefreshing = isRefreshing;
    this.draw();
  }

  private swapChests(): void {
    const { ledges, chests, preview } = this.nodes;
    chests.active = false;
    stampede(ledges);
    vv.gameMgr.playEffect('sound/chestsCarried');
    // The new chests are drawn while they are still hidden, and only then shown, so the old ones
    // do not flash up. In each row of nodes the eighth starts to grow 0.21 seconds after the
    // first.
    this.scheduleOnce(() => {
      this.setRefreshing(false);
      chests.active = true;
      for (const { children } of [chests, preview])
        children.forEach((node, index) => popIn(node, index * 0.03));
    }, NEW_CHESTS_DELAY);
  }
}

/*
 * Runs the wishing board: it shows the prizes of one layer, sends off wishes and plays their
 * outcome round the ring. A change of the record reaches `refresh`, which picks a layer for
 * `view`; the tabs call `view` themselves. A wish goes from `wish` through the request to `reveal`
 * and `sweep`, and then to `refresh` once more, since refreshes are ignored while `isPlaying`.
 * `viewed` is both the layer drawn and the layer wished on.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { chooseTab, setPrice } from '#kit';
import { request } from '#net/request';
import type { AwardPair } from '#rules/items';
import { ALL_LAYERS, LAST_LAYER, mayWishOn, wishCosts } from '#rules/secretArea';
import { EventScreen } from '#shared/activity/index';
import { secretArea, WISH_STONE } from './record.ts';
import { darken, lightSpot, setPrizes, stirStone } from './PrizeRing.tsx';
import { UI_sAaward, UI_secretAreaLb, UI_secretAreaShop, UI_secretAreaTask } from './sideWindows.ts';
import { layerTabs, secretAreaPrefab } from './UI_secretArea.prefab.tsx';

const RULES_PAGE = 19;
/** How long the light takes to the next prize, and how long it rests on the last hit before the popup covers it. */
const STEP_SECONDS = 0.1;
const REST_SECONDS = 0.35;

/**
 * The place of a row in this list is also its spot in the ring. `setPrizes` and `sweep` both count
 * on that, so they must use the same order.
 */
const prizesOf = (layer: number) => Object.values(G.gc.uncharted).filter((row) => row.layer === layer);

/** The wishing board. */
export class UI_secretArea extends EventScreen {
  readonly prefab = secretAreaPrefab;
  protected readonly event = secretArea;
  protected readonly coin = WISH_STONE;
  private viewed = 1;
  /** Whether the view goes with the player's layer. Once all are open, his own choice of tab stays. */
  private followsLayer = true;

  protected override onCreated(): void {
    const { nodes } = this;
    secretArea.isjump = false;
    this.bindSkip(nodes.btn_jump);
    this.follow([secretArea.change], this.refresh);
    this.onRedEvent(nodes.taskRed, () => secretArea.hasTaskReady(), [secretArea.change]);
    // The pass also depends on wish experience, a counter outside the record, and so needs a
    // second event.
    this.onRedEvent(nodes.passRed, () => secretArea.hasPassReward(), [secretArea.change, 'wishExp_change']);
    layerTabs.forEach((tab, index) =>
      this.onButtonEvent(nodes[tab], this.whenIdle(() => this.view(index + 1)))
    );
    this.onButtons({
      btn_one: this.whenIdle(() => this.wish(1)),
      btn_ten: this.whenIdle(() => this.wish(10)),
      btn_back: this.whenIdle(() => this.hide()),
      btn_task: () => UI_secretAreaTask.show(),
      btn_buy: () => UI_secretAreaLb.show(),
      btn_shop: () => UI_secretAreaShop.show(),
      btn_pass: () => secretArea.fetch(this.whileOpen(() => UI_sAaward.show())),
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
    });
    this.countDown(nodes.timeLb);
  }

  /**
   * `isPlaying` is read at the tap, not when the handler is bound, because binding happens once in
   * `onCreated`.
   */
  private whenIdle(act: () => void): () => void {
    return () => this.isPlaying ? vv.configMgr.addTips('正在许愿中') : act();
  }

  private refresh(): void {
    if (this.isPlaying) return;
    const { layer } = secretArea.record;
    this.view(this.followsLayer ? Math.min(layer, LAST_LAYER) : this.viewed);
    // Set after the view has moved: the refresh that first finds all layers open still goes to the
    // last one, and later refreshes keep the tab the player chose.
    this.followsLayer = layer !== ALL_LAYERS;
  }

  private view(layer: number): void {
    const { nodes } = this;
    const reached = secretArea.record.layer;
    const cost = wishCosts[layer - 1];
    // Drawing the same layer again leaves the lights alone, so the prizes just won stay lit
    // through the refresh that ends a wish.
    if (layer !== this.viewed) darken(nodes.ring);
    this.viewed = layer;
    chooseTab(nodes[layerTabs[layer - 1]]);
    const prizes = prizesOf(layer).map(({ rewardId, rewardNum }): AwardPair => [rewardId, rewardNum]);
    setPrizes(nodes.ring, layer, prizes, layer > reached);
    nodes.wishing.active = mayWishOn(layer, reached);
    nodes.closed.active = !nodes.wishing.active;
    nodes.closed.setString(layer > reached ? '获得上一层大奖后开启' : '本层已通过，通关五层后可再来');
    setPrice(nodes.btn_one, [WISH_STONE, cost]);
    setPrice(nodes.btn_ten, [WISH_STONE, 10 * cost]);
  }

  private wish(times: 1 | 10): void {
    const layer = this.viewed;
    if (!Tool.isEnough([WISH_STONE, times * wishCosts[layer - 1]], true)) return;
    darken(this.nodes.ring);
    request('MakeWish', { layer, times }, ({ cfgId, isSenior, award }) => {
      if (isSenior && times === 10) vv.configMgr.addTips('恭喜获得本层超级大奖！');
      this.reveal(
        award,
        (done) =>
          this.sweep(prizesOf(layer).map(({ id }) => cfgId.includes(id)), times, () => {
            // `refresh` returns at once while `isPlaying`, so the reveal has to be finished first.
            done();
            this.refresh();
          }),
        // The grand prize has opened the next layer, which not every server says by itself.
        () => isSenior && secretArea.fetch(),
      );
    });
  }

  /** Sends the light round the ring: up to the prize of one wish, all the way for ten. */
  private sweep(won: readonly boolean[], times: number, done: () => void): void {
    const { ring } = this.nodes;
    // For one wish that hits spot 4, spots 0 to 4 light up from 0 to 0.4 seconds, and `done`
    // follows at 0.4 + 0.35 = 0.75. For ten wishes the light visits the whole ring, but `done` is
    // still timed from the last hit.
    const lastHit = won.lastIndexOf(true);
    stirStone(ring);
    vv.gameMgr.playEffect('sound/wishMade');
    won.slice(0, times === 1 ? lastHit + 1 : undefined).forEach((isWon, spot) =>
      this.scheduleOnce(() => {
        lightSpot(ring, spot, isWon, STEP_SECONDS);
        vv.gameMgr.playEffect(isWon ? 'sound/wishGranted' : 'sound/wishStep');
      }, spot * STEP_SECONDS)
    );
    this.scheduleOnce(done, lastHit * STEP_SECONDS + REST_SECONDS);
  }
}

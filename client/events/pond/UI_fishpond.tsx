/*
 * Runs the fishing itself, by hand or automatically. `cast` plays the swing, asks the server for
 * the catch when the swing is over, and `caught` shows it and decides what comes next: a bottle's
 * question, another cast or nothing. `isCasting` lets only one cast run at a time, and `isAuto`
 * decides whether `castAgain` goes on. When a question interrupts the automatic mode, the
 * 'autoFishNext' event takes it up again.
 */
import { pairsOf } from '#core/awards/format';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Puppet, tween } from '#engine';
import { heldOf, setBoard, setButtonColour } from '#kit';
import { request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { playOnce } from '#shared/effects/Effect';
import { bareIconOf } from '#core/display/itemLook';
import { baits, fishpond, pondEvents } from './record.ts';
import { UI_fishBuy, UI_fishShop, UI_fishTask } from './sideWindows.ts';
import { UI_fishMap } from './UI_fishMap.tsx';
import { fishpondPrefab, puppets } from './UI_fishpond.prefab.tsx';
import { View_answer } from './View_answer.tsx';

const RULES_PAGE = 18;
/** The way of a catch from the float into the angler's basket. */
const TO_BASKET = { x: -480, y: 180 };

const tip = (words: string) => vv.configMgr.addTips(words);

/** The jetty with its angler. */
export class UI_fishpond extends UIController {
  readonly prefab = fishpondPrefab;
  /** The item type of the chosen bait. */
  private bait = baits[0];
  private isAuto = false;
  /** True from the swing of the rod until its catch has been shown. */
  private isCasting = false;

  protected override getRes(): string[] {
    return Object.values(puppets);
  }

  protected override onCreated(): void {
    const { nodes } = this;
    // The mode is looked up at the tap, not when the buttons are bound, so one binding serves both
    // modes.
    const byHand = (callback: () => void) => () => this.isAuto ? tip('请先关闭自动') : callback();
    this.angler.onEvent = (_entry, name) => Tool.playEffectWithTrackEvent(name);
    this.angler.setAnimation(0, 'loop', true);
    this.follow(pondEvents, this.draw);
    this.on('autoFishNext', this.castAgain);
    nodes.btnBait.children.forEach((button, index) =>
      this.onButtonEvent(
        button,
        byHand(() => heldOf(baits[index]) > 0 ? this.choose(baits[index]) : tip('鱼饵不足')),
      )
    );
    this.onButtons({
      btn_back: byHand(() => this.hide()),
      btn_diaoyu: byHand(() => this.cast()),
      // Not wrapped in `byHand`, as this button is the way out of the automatic mode.
      btn_autoTrue: () => this.setAuto(!this.isAuto),
      btn_map: () => UI_fishMap.show(),
      btn_task: () => UI_fishTask.show(),
      btn_pay: () => UI_fishBuy.show(),
      btn_shop: () => UI_fishShop.show(),
      btn_exp: () => UI_Wanfa.show(RULES_PAGE),
    });
  }

  private get angler(): Puppet {
    return this.nodes.diaoyuAni.require(Puppet);
  }

  private draw(): void {
    const { btnBait, taskred, mapred } = this.nodes;
    baits.forEach((type, index) => {
      const button = btnBait.children[index];
      const { num, xz } = button.nameMap();
      num.setString(`x${heldOf(type)}`);
      xz.active = type === this.bait;
      setBoard(button, xz.active ? 'chosen' : heldOf(type) > 0 ? 'plain' : 'done');
    });
    taskred.active = fishpond.hasTaskReady();
    mapred.active = fishpond.hasCodexRed();
  }

  private choose(bait: number): void {
    this.bait = bait;
    this.draw();
  }

  /**
   * Turning the mode on casts at once. Turning it off starts nothing, because `castAgain` looks at
   * the flag just set, and a cast under way still runs to its end.
   */
  private setAuto(isAuto: boolean): void {
    this.isAuto = isAuto;
    this.nodes.btn_autoTrue.setString(isAuto ? '关闭自动' : '自动钓鱼');
    setButtonColour(this.nodes.btn_autoTrue, isAuto ? 'red' : 'blue');
    this.castAgain();
  }

  private castAgain(): void {
    if (this.isAuto) this.cast();
  }

  private cast(): void {
    if (this.isCasting) return;
    // The automatic mode moves on to another bait when the chosen one runs out. If there is none,
    // the old bait stays chosen and the next check ends the mode.
    if (this.isAuto && heldOf(this.bait) < 1) this.choose(fishpond.firstBait ?? this.bait);
    if (heldOf(this.bait) < 1) {
      tip('鱼饵不足');
      return this.setAuto(false);
    }
    const swing = this.angler.setAnimation(0, 'fish');
    // Returns before `isCasting` is set; otherwise a swing that never began would block every
    // later cast.
    if (!swing) return;
    this.isCasting = true;
    swing.onComplete = () => {
      this.angler.setAnimation(0, 'loop', true);
      request(
        'CastLine',
        { goodsId: this.bait },
        (reply) => this.caught(reply),
        this.whileOpen(() => {
          // Without this reset the flag would stay set, as `caught` doesn't run here. The mode is
          // turned off too, so casts don't go on repeating.
          this.isCasting = false;
          this.setAuto(false);
        }),
      );
    };
  }

  private caught({ award, bottleId }: ReplyOf<'CastLine'>): void {
    // With the window closed there is no float to leap from, so the award is only told in tips.
    if (!this.isOpen) return Tool.showAwardTips(award);
    // The last pair of the award is the one that leaps. An empty award gives `undefined`, and the
    // leap is left out.
    const type = pairsOf(award).at(-1)?.[0];
    // `isCasting` must fall before `castAgain`, or `cast` would return at once. After a bottle
    // nothing is cast here: the question's closing does that.
    const goOn = () => {
      this.isCasting = false;
      if (bottleId) View_answer.show({ bottleId, isAuto: this.isAuto });
      else this.castAgain();
    };
    // The award's popup would cover a bottle's question while its time runs.
    if (type && !this.isAuto) return this.reveal(award, (done) => this.leap(type, done), goOn);
    // In the automatic mode nobody waits for the leap: `goOn` follows directly, so the next swing
    // can start while the catch is still in the air.
    if (type) {
      this.leap(type);
      Tool.showAwardTips(award);
    }
    goOn();
  }

  /** Lets the catch jump out of the water. */
  private leap(type: number, done = () => {}): void {
    const { float } = this.nodes;
    const prize = float.addChild(
      <sprite frame={bareIconOf(type)} width={100} height={100} sizing="contain" scale={0.5} angle={-60} />,
    );
    playOnce(float, puppets.splash);
    vv.gameMgr.playEffect('sound/fishSplash');
    // The jump takes 0.8 seconds and the two scalings 0.4 each, so both tracks end together.
    // `done` is called after them, just before the sprite is destroyed.
    tween(prize).parallel(
      tween().jumpTo(0.8, TO_BASKET, 300),
      tween().to(0.4, { scale: 1.7, angle: 0 }, 'sineOut').to(0.4, { scale: 0.5, angle: 70 }, 'sineIn'),
    ).call(done).destroyNode().start();
  }
}

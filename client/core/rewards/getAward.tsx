/*
 * Shows a reward's prizes in a popup and runs the reward's callbacks when it closes. `onCreated`
 * fills the window and starts a lock; until `allowClosing` lifts it, `accept` ignores taps. A
 * confirmed reward or a watched video ends in `finish`, while `autoClose` leads to
 * `closeByItself`. Both timers belong to the window, so `hide` drops whichever is still pending.
 */
import { popIn } from '#kit';
import { tellExchange } from '../awards/show.ts';
import { BaseUI } from '../screens/BaseUI.ts';
import { watchVideo } from '../util/video.ts';
import { rewardPrefab } from './getAward.prefab.tsx';
import { BANNER, gridPlace, PITCH, playBanner, Prize } from './pieces.tsx';
import type { Reward } from './showReward.ts';
import { vv } from '../vv.ts';

/** Up to this many prizes stand large, three in a row; more go on a shelf of five in a row that scrolls. */
const FEW = 5;
/**
 * The shelf grows with its rows up to this many: 20 prizes make 4 rows and a height of 524, while
 * 40 make 8 rows and stop at 851.5.
 */
const SHELF_ROWS = 6.5;

/** The window of every reward. Open it through `Tool.showAward` or `showReward`. */
export class getAward extends BaseUI<Reward> {
  readonly prefab = rewardPrefab;
  /** Whether the player can close the popup already. */
  private _continuousbtn = false;

  protected override getRes(): string[] {
    return [BANNER];
  }

  protected override onCreated(): void {
    const { entries, banner, double, autoClose } = this.data;
    const { nodes } = this;
    vv.configMgr.giveWay();
    vv.gameMgr.playEffect('sound/congratulations');
    playBanner(nodes.effect, banner);
    this.showPrizes();
    nodes.btn_double.active = !!double;
    nodes.btn_true.setInteractable(false);
    this.onButtons({ brn_des: this.accept, btn_true: this.accept, btn_double: this.takeTwice });
    nodes.shelf.find('scroller')?.on('touchend', this.accept, this);
    // The lock lasts 0.2 seconds per prize and at least 0.4, so 1 prize holds the window for 0.4
    // and 7 prizes for 1.4.
    this.scheduleOnce(this.allowClosing, Math.max(0.4, 0.2 * entries.length));
    if (autoClose) this.scheduleOnce(this.closeByItself, 1);
  }

  protected override onDispose(): void {
    // This stands here and not in `finish`, so that it also runs when `hideAll` or a change of
    // scene closes the window.
    tellExchange(this.data.award ?? []);
  }

  private showPrizes(): void {
    const { entries, multiplier = 1 } = this.data;
    const { holder, award, shelf, content } = this.nodes;
    const few = entries.length <= FEW;
    const across = few ? 3 : 5;
    const rows = Math.ceil(entries.length / across);
    holder.active = few;
    award.scale = entries.length === 1 ? 1.9 : 1.45;
    // The scale of `award` is part of the height: 5 prizes make 2 rows, and 2 × 131 × 1.45 gives
    // 379.9.
    holder.height = rows * PITCH * award.scale;
    shelf.active = !few;
    shelf.height = Math.min(rows, SHELF_ROWS) * PITCH;
    content.setSize(across * PITCH, rows * PITCH);
    entries.forEach(({ propType, getNum }, index) => {
      const prize = (
        <Prize
          item={[propType, getNum * multiplier]}
          glow={few ? undefined : PITCH}
          {...gridPlace(index, entries.length, across)}
        />
      );
      (few ? award : content).addChild(popIn(prize, 0.1 * index));
    });
  }

  private allowClosing(): void {
    this._continuousbtn = true;
    this.nodes.djdestroy.active = true;
    this.nodes.btn_true.setInteractable(true);
  }

  private accept(): void {
    if (this._continuousbtn) this.finish();
  }

  private takeTwice(): void {
    watchVideo({ label: '再领一次', record: 'doubleVideo', double: true }, () => {
      this.data.double?.();
      this.finish();
    });
  }

  private closeByItself(): void {
    this.hide();
    this.data.gameOver?.();
  }

  private finish(): void {
    // The video's callback can come after the window has closed. Without this check `gameOver` and
    // `onClose` would run for a popup that is already gone.
    if (!this.isOpen) return;
    this.data.gameOver?.();
    this.hide();
    this.data.onClose?.();
  }
}

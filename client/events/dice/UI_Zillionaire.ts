/*
 * Runs the dice board: it sends a throw, plays the roll and the walk, and then shows the prize or
 * the event. The record is already updated by the reply while the figure is still under way, so
 * the gain is withheld from the purse and parts of the drawing wait for the landing. Every throw
 * goes through one method that refuses to start unless the board is idle. In automatic mode each
 * landing leads to the next throw, directly or through the event dialog.
 */
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Puppet } from '#engine';
import { setChecked, slamIn } from '#kit';
import { request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import type { AwardPair } from '#rules/items';
import { diceTasks, dieItem, dieKinds, START_CELL } from '#rules/dice';
import { EventScreen, playToy } from '#shared/activity/index';
import { zillionaire } from './record.ts';
import { UI_RandomEvent } from './UI_RandomEvent.tsx';
import { UI_SelectPoints } from './UI_SelectPoints.tsx';
import {
  UI_CreditsExchange,
  UI_DailyTask,
  UI_LapRunner,
  UI_Plutocracy,
  UI_RegalGift,
} from './sideWindows.ts';
import { DIE_PUPPET, WALKER_PUPPET, zillionairePrefab } from './UI_Zillionaire.prefab.tsx';
import { Walker } from './Walker.ts';

/**
 * For an event the reply only names which prize came up, so the gain is the one worked out as the
 * call is booked.
 */
type Throw = ReplyOf<'ThrowDie'> & { gain: AwardPair[] };

/** Whether the player has a die of this kind. If not, he is told so. */
const hasDie = (kind: number) => Tool.isEnough([dieItem(kind), 1], true);

/** The dice board. A throw goes from the request over the die's roll and the walk to the landing. */
export class UI_Zillionaire extends EventScreen {
  readonly prefab = zillionairePrefab;
  protected readonly event = zillionaire;
  protected readonly coin = dieItem(dieKinds.random);
  protected override readonly music = 'sound/newyear';
  private walker!: Walker;
  private isAsking = false;
  private isAuto = false;

  /**
   * Idle means that no reply is awaited and no throw is playing. Both matter, because the request
   * ends before the roll begins.
   */
  private get isIdle(): boolean {
    return !this.isAsking && !this.isPlaying;
  }

  protected override getRes(): string[] {
    return [DIE_PUPPET, WALKER_PUPPET];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    this.walker = new Walker(nodes.myself, nodes.road);
    // The die stays hidden until the first throw.
    nodes.touzi.active = false;
    // The pass's points are among the player's counters, so the pass's red dot needs the second
    // event as well.
    this.follow(['zillionaire_change', 'diceScore_change'], () => this.draw());
    nodes.btn_jump.on('toggle', (checked) => {
      // Without a random die the tap changes nothing: the old state is written back to the box,
      // and the player is told why.
      this.setAuto(hasDie(dieKinds.random) ? checked : this.isAuto);
      this.autoStep();
    });
    this.onButtons({
      btn_randomDice: () => this.throwDie(dieKinds.random),
      // Checked here so that the dialog doesn't open in vain, and again in the throw itself, since
      // things may change while the player chooses.
      btn_fixedDice: () =>
        this.isIdle && hasDie(dieKinds.fixed)
        && UI_SelectPoints.show(this.whileOpen((point) => this.throwDie(dieKinds.fixed, point))),
      btn_back: () =>
        this.isPlaying
          ? vv.configMgr.addTips(this.isAuto ? '请先关闭自动投掷' : '财神正在行动中')
          : this.hide(),
      btn_regalGift: () => UI_RegalGift.show(),
      btn_dailyTask: () => UI_DailyTask.show(),
      btn_lapRunner: () => UI_LapRunner.show(),
      btn_creditsExchange: () => UI_CreditsExchange.show(),
      btn_plutocracy: () => UI_Plutocracy.show(),
    });
    this.countDown(nodes.timeLb);
  }

  /** Draws the record. While a throw plays, the record is ahead of the figure, and so are its laps, so these wait. */
  private draw(): void {
    const { nodes } = this;
    nodes.taskRed.active = zillionaire.hasTaskReady(diceTasks.daily);
    nodes.passRed.active = zillionaire.hasPassReward();
    if (!this.isIdle) return;
    nodes.lapRed.active = zillionaire.hasTaskReady(diceTasks.laps);
    nodes.quanlb.setString(`当前圈数：${zillionaire.laps}`);
    this.walker.standOn(zillionaire.record.position);
  }

  private setAuto(isAuto: boolean): void {
    const { btn_jump, btn_randomDice, btn_fixedDice } = this.nodes;
    this.isAuto = isAuto;
    setChecked(btn_jump, isAuto);
    // The check box stays usable, as the way out of the automatic mode.
    for (const button of [btn_randomDice, btn_fixedDice]) button.setInteractable(!isAuto);
  }

  private autoStep(): void {
    // A call during a throw may be dropped, because the landing calls this again.
    if (!this.isAuto || !this.isIdle) return;
    if (hasDie(dieKinds.random)) this.throwDie(dieKinds.random);
    else this.setAuto(false);
  }

  /**
   * A random throw sends the point 0; the face that came up is read from the reply.
   */
  private throwDie(type: number, point = 0): void {
    if (!this.isIdle || !hasDie(type)) return;
    this.isAsking = true;
    request(
      'ThrowDie',
      { type, point },
      (reply, { gain }) => {
        this.isAsking = false;
        // The board may have been closed while the request was out. Then nothing is played, and
        // the gain appears as a tip.
        if (this.isOpen) this.roll(type, { ...reply, gain });
        else Tool.showAwardTips(gain);
      },
      this.whileOpen(() => {
        // No landing follows a failed throw, so nothing would call the next automatic step; the
        // mode is switched off instead.
        this.isAsking = false;
        this.setAuto(false);
      }),
    );
  }

  private roll(type: number, thrown: Throw): void {
    const { touzi, steps } = this.nodes;
    // The gain is already booked, but the purse must not show it until the figure has arrived.
    const release = this.withhold(thrown.gain);
    steps.setString('');
    touzi.active = true;
    touzi.require(Puppet).setSkin(`t${type}`);
    // The clip is chosen by the face, so a three plays `a3`, in the skin of the kind of die.
    playToy(touzi, `a${thrown.point}`, undefined, () => {
      steps.setString(`走${thrown.point}步！`);
      slamIn(steps);
      this.walker.walkTo(thrown.position, () => {
        release();
        this.land(thrown);
      });
    });
  }

  private land({ position, randomEvent, gain }: Throw): void {
    // Catches up on what draws during the throw left out: the laps, their red dot and the figure's
    // cell.
    this.draw();
    if (randomEvent) {
      // The event dialog receives the next automatic step, so this method must return without
      // taking it itself.
      const next = this.isAuto ? this.whileOpen(() => this.autoStep()) : undefined;
      return void UI_RandomEvent.show({ cell: G.gc.yjMonopoly[position], randomEvent, next });
    }
    // Automatic mode makes do with a tip, as the next throw follows at once. By hand, a landing on
    // the start opens no award window.
    if (this.isAuto) Tool.showAwardTips(gain);
    else if (position !== START_CELL) Tool.showAward(gain);
    this.autoStep();
  }
}

/** Taps, drags and types at whatever it can reach. It knows no feature but the dice's automatic mode. */
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { STEP_OF_FREEDOM } from '#core/guide';
import { getLayerNode } from '#core/screens/openWindows';
import { vv } from '#core/vv';
import { type Node, type Point, ScrollView, stage, touch, VIEW } from '#engine';
import type { Chance } from '#rules/chance';
import { controller, followFinger, type Game, seesFinger } from '#testing';
import type { MiniGameDouble } from '#testing/hosts/index';
import { lineageOf, shownBelow, textOf } from '#testing/Player';
import { type Control, look, type Sight } from './controls.ts';
import { Curiosity } from './Curiosity.ts';
import type { Journal } from './Journal.ts';

const typed = [
  '1',
  '3',
  '0',
  '-5',
  '99999',
  '',
  '小鸡快跑',
  'DAJI666',
  'TAOYUAN',
  '<b>鸡</b>',
  '咯'.repeat(60),
];
/** Seconds after a tap: mostly until a window has come to rest, at times too short for that or long enough for a show. */
const pauses = [0.05, 0.35, 0.35, 0.35, 0.35, 0.35, 0.6, 1.5];
const waysOut = /back|close|cancel|tuichu/i;

/** The names of the windows and of the end screen that lie over the field. */
export function openWindowNames(): string[] {
  const layers = [getLayerNode(), controllers.g_gameContol && controller().nodes.resultNode];
  return layers.flatMap((layer) => layer?.children ?? []).filter((node) => node.active && !node.isDestroyed)
    .map(({ name }) => name);
}

export const seesField = (): boolean => stage.scene.name === 'Game' && openWindowNames().length === 0;

export class Monkey {
  private readonly curiosity: Curiosity;
  private lastLook: { at: number; sight: Sight } | undefined;

  constructor(
    private readonly game: Game,
    private readonly chance: Chance,
    private readonly journal: Journal,
    focus: readonly string[],
    private readonly host?: MiniGameDouble,
  ) {
    this.curiosity = new Curiosity(chance, focus);
  }

  /** Does one thing. */
  play(): void {
    const { game, chance } = this;
    if (this.host?.playing) return this.endVideo();
    if (seesFinger(game) && chance.percent(75)) return this.followFinger();
    if (this.seesBattle && chance.percent(40)) return this.fight();
    const before = this.look();
    if (!before.controls.length) return this.wait(2);
    const control = this.curiosity.choose(before.controls);
    const askedServer = this.use(control);
    game.wait(chance.pick(pauses));
    this.curiosity.learn(control, before, this.look(), askedServer);
  }

  /**
   * Does one thing to get back to the field: by what looks like a way out, and otherwise by what the monkey has
   * learnt.
   */
  retreat(): void {
    if (this.host?.playing) return this.endVideo();
    if (seesFinger(this.game)) return this.followFinger();
    const { chance, curiosity } = this;
    const before = this.look();
    const taps = before.controls.filter(({ use }) => use === 'tap');
    const stop = this.automaticSwitch;
    // A question that comes up on the way out must be answered, or the monkey goes back and forth.
    const way = taps.find(({ node }) => lineageOf(stop).includes(node))
      ?? (chance.percent(75) ? taps.findLast(({ node }) => waysOut.test(node.name)) : undefined)
      ?? taps.findLast(({ words }) => words === '确定');
    if (!taps.length) return this.wait(3);
    const control = way && chance.percent(80)
      ? way
      : curiosity.chooseWayOut(taps);
    const askedServer = this.use(control);
    this.game.wait(0.5);
    curiosity.learn(control, before, this.look(), askedServer);
  }

  /** What switches off a window's automatic mode. While that runs, the window stays and keeps asking the server. */
  get automaticSwitch(): Node | undefined {
    return this.game.find('UIZillionaire/btn_jump/auto_k')
      ?? shownBelow(stage.scene).find((node) => textOf(node) === '关闭自动');
  }

  private get seesBattle(): boolean {
    return seesField() && vv.gameMgr.gameModel !== GameMode.idle;
  }

  /** Battles take minutes, so most are ended at once; the tutorial's are watched, since its lessons need them. */
  private fight(): void {
    if (g_DataMgr.pinfo.guideNum < STEP_OF_FREEDOM || this.chance.percent(30)) return this.wait(4);
    const win = this.chance.percent(75);
    this.journal.note(win ? 'wins the battle' : 'loses the battle');
    controller().setGameOver(win);
    this.game.wait(2);
  }

  private endVideo(): void {
    const isEnded = this.chance.percent(80);
    this.journal.note(isEnded ? 'watches the video' : 'breaks the video off');
    this.host?.endVideo({ isEnded });
    this.game.wait(0.5);
  }

  private followFinger(): void {
    this.journal.note(`follows the finger at step ${g_DataMgr.pinfo.guideNum}`);
    followFinger(this.game);
  }

  private wait(seconds: number): void {
    this.journal.note(`waits ${seconds} s`);
    this.game.wait(seconds);
  }

  /**
   * Finds what can be used, and notes which windows are there. The look after one deed serves the next too, unless
   * time has passed.
   */
  look(): Sight {
    const { now } = this.game.device.clock;
    if (this.lastLook?.at === now) return this.lastLook.sight;
    const sight = look();
    this.lastLook = { at: now, sight };
    for (const path of sight.prefabs) this.journal.findings.reached.add(path);
    return sight;
  }

  /** Uses a control, and tells whether a request has gone out. */
  private use({ node, point, use, kind, words }: Control): boolean {
    const { game, chance } = this;
    const { inFlight } = game.network;
    this.journal.note(`${use}s ${kind} ${words}`);
    this.journal.findings.taps++;
    touch.down(point);
    const goal = use === 'scroll'
      ? this.swipeFrom(point, node.require(ScrollView))
      : use === 'drag' && chance.percent(60)
      ? this.dropPlace()
      : point;
    if (goal !== point) {
      for (const share of [0.2, 0.4, 0.6, 0.8, 1]) {
        touch.move({ x: point.x + share * (goal.x - point.x), y: point.y + share * (goal.y - point.y) });
        game.step(3);
      }
    }
    touch.up(goal);
    const askedServer = game.network.inFlight > inFlight;
    this.type();
    return askedServer;
  }

  private swipeFrom({ x, y }: Point, { axis }: ScrollView): Point {
    const way = this.chance.pick([400, 400, 150, -400]);
    return axis === 'vertical' ? { x, y: y + way } : { x: x - way, y };
  }

  /**
   * Where to drop what is dragged: on another thing that can be dragged, such as a general on his seat, or anywhere.
   */
  private dropPlace(): Point {
    const { chance } = this;
    const others = look().controls.filter(({ use }) => use === 'drag');
    return others.length && chance.percent(50)
      ? chance.pick(others).point
      : { x: chance.int(0, VIEW.width), y: chance.int(0, VIEW.height) };
  }

  private type(): void {
    const { device } = this.game;
    const { editing } = device;
    if (!editing) return;
    const text = this.chance.pick(typed);
    this.journal.note(`types "${text}"`);
    device.editing = undefined;
    editing.onChange(text);
    editing.onEnd();
  }
}

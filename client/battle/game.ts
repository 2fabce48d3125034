import type { LevelData } from '#content/tables/battle/types';
import { type BattleSettings, GameMode } from '#core/battleModes';
import { type BattleController, controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import { log, type Node, timers } from '#engine';
import { connection } from '#net/connection';
import { setZlAttSpeed } from '../units/defenders/index.ts';
import { prefetchEffects } from '../units/effects/index.ts';
import { BattleField } from './BattleField.ts';
import { Countdown } from './Countdown.ts';
import { favoursNations } from './modes/favours.ts';
import { modes } from './modes/index.ts';
import type { Setting } from './modes/Mode.ts';
import { nextStage, tryChapter, yardOf } from './modes/stage.ts';
import { Outcome } from './Outcome.ts';
import { changeBg, closeGates, openGates, prefetchBanner, showBossComing } from './scenery.ts';
import { enemiesOf, prefetchEnemies, type Spawn, Waves } from './Waves.ts';
import './mainScreen.ts';

/** After the first stage the tutorial leads to the recruiting hall instead of the next stage. */
const STEP_OF_RECRUITING = 2;

/** The battle controller, known as `g_gameContol`: it starts, pauses and ends every battle on the one field. */
export class game extends BattleField implements BattleController {
  _pauseCount = 0;
  /** The lord's skills cast themselves, and the end screen goes on by itself. */
  isAutoSkill = false;
  /** The open hall, if any, whose music plays when the page comes back. */
  _isScene: 'lianmeng' | 'machang' | undefined = undefined;
  /** Set from the moment a battle is decided until the next one starts. */
  outcome: Outcome | undefined = undefined;
  readonly countdown = new Countdown();
  readonly waves = new Waves({
    spawn: (spawn) => this.createMonster(spawn),
    bossComing: () => showBossComing(this.nodes, this.mode === GameMode.war ? this._curLevel : undefined),
    spent: () => this.checkField(),
  });

  private setting: Setting | undefined = undefined;
  private given: Partial<BattleSettings> = {};
  private _endcall: (() => void) | undefined = undefined;
  private background = '';
  /** The war and the camp gates favour some generals, during their battles only. */
  private favouring = false;

  get layerNode(): Node {
    return this.nodes.layerNode;
  }

  get guide(): Node {
    return this.nodes.guide;
  }

  get _levelData(): LevelData | undefined {
    return this.setting?.level;
  }

  get _curLevel(): number {
    return this.setting?.curLevel ?? 0;
  }

  /** Whether the battle has ended in a win. No screen uses it. */
  get _isGameWin(): boolean {
    return this.outcome?.win ?? false;
  }

  /** Seconds left in a trial, and against a shared boss. */
  get _playTime(): number {
    return this.countdown.left;
  }

  get _playWodrBossTime(): number {
    return this.countdown.left;
  }

  // ---- Starts

  /** Starts the idle battle between the stages, on the next stage's ground. */
  startGJGame(): void {
    vv.gameMgr.setGameModel(GameMode.idle);
    this.g_skillNum = 0;
    this.begin(undefined, nextStage()?.maptype, g_audios.hallBg);
    this.waves.startIdle();
    controllers.g_UIControl?.showGameUI();
    const endcall = this._endcall;
    this._endcall = undefined;
    endcall?.();
  }

  /** Starts the main stage that `levelList` holds. */
  startGame(): void {
    this.g_skillNum = 0;
    this.data({ gameModel: GameMode.stage, maptype: nextStage()?.maptype ?? 1 }).startGameBy();
  }

  data(settings: BattleSettings): this {
    vv.gameMgr.setGameModel(settings.gameModel);
    this.given = settings;
    this._endcall = settings.endcall ?? this._endcall;
    return this;
  }

  /** Starts the battle that `data` has chosen. */
  startGameBy(): void {
    const mode = modes[this.mode];
    const setting = mode?.open(this.given);
    if (!mode || !setting || enemiesOf(setting.level).size === 0) return this.dropBattle('it has no waves');
    this.begin(setting, this.given.maptype, mode.music ?? g_audios.gameBg);
    this.countdown.start(mode.clock, setting.level.timi);
    this.waves.start(setting.level);
    controllers.g_UIControl?.showGameUI();
  }

  private begin(setting: Setting | undefined, terrain = 1, music: string): void {
    this.setting = setting;
    this.progress = setting?.progress ?? 0;
    this.sharedBoss = setting?.sharedBoss;
    this.outcome = undefined;
    this._isOver = false;
    // The reply that starts a battle may come while a general is being dragged: the battle then begins paused.
    this.setPause(this.swapLayerOpen);
    connection.DamageMax = 0;
    for (const general of this._szwjArr) general.harmDone = 0;
    this.nodes.resultNode.destroyAllChildren();
    this.countdown.start();
    this.prepareField(terrain, setting?.level.roadhp);
    this.changeBg();
    prefetchEffects();
    prefetchBanner();
    this._zgHero.resetHP();
    const wasFavouring = this.favouring;
    this.favouring = favoursNations(this.mode);
    if (this.favouring || wasFavouring) this.updataWJJban();
    if (vv.gameMgr._curMusicPath !== music) vv.gameMgr.playBGMusic(music);
  }

  changeBg(): void {
    const path = this.background = this.setting?.background ?? yardOf(nextStage()?.chapter);
    changeBg(this.nodes, path, () => this.background === path);
  }

  /** Clears the field and lays the ground of what comes next: a trial's floor, or else the next stage. */
  setRoad(): void {
    const stage = this.mode === GameMode.trial ? undefined : nextStage();
    this.prepareField(stage?.maptype ?? 1);
    if (stage) prefetchEnemies(enemiesOf(stage));
  }

  // ---- While it runs

  update(): void {
    if (!this.running) return;
    this.waves.step();
    this.countdown.step(this.speedRate);
    if (this.countdown.ranOut && !this.outcome) this.setGameOver(false);
    this.G_refreshZindex();
  }

  private createMonster({ enemy, level, lane }: Spawn): void {
    const unit = this.make.enemy(this, enemy, level, this.grid.lanes[lane], lane);
    if (unit) this._monsterArr.push(unit);
    else if (enemy >= 100) this.dropBattle(`its boss ${enemy} cannot come`);
  }

  /** The plain pause. When it ends, the windows that are open still hold the battle. */
  override setPause(on: boolean): void {
    this._isGamePause = on || this._pauseCount > 0;
  }

  setPauseByui(on: boolean): void {
    this._pauseCount = Math.max(0, this._pauseCount + (on ? 1 : -1));
    this._isGamePause = this._pauseCount > 0;
  }

  setSpeed(speedRate: number): void {
    this.speedRate = speedRate;
    for (const enemy of this._monsterArr) enemy.setTfBuff();
    setZlAttSpeed(this);
  }

  turnAutoSkill(on: boolean): void {
    this.isAutoSkill = on;
  }

  // ---- Ends

  protected override checkField(): void {
    if (this._monsterArr.length === 0 && this.waves.isSpent) this.setGameOver(true);
  }

  protected lordFell(): void {
    this.setGameOver(false);
  }

  setGameOver(win = false): void {
    const mode = modes[this.mode];
    if (!mode || !this.setting) return;
    if (this.outcome) return void (this.outcome.left ||= !win);
    this.outcome = new Outcome(this, mode, this.setting, win);
    this.outcome.settle();
  }

  /** Bad data must neither hand out a win nor leave the player waiting. */
  private dropBattle(reason: string): void {
    log.warn(`The battle of mode ${this.mode} is dropped: ${reason}.`);
    vv.configMgr.addTips('关卡数据异常，请稍后再试');
    this.startGJGame();
  }

  /** Leads on from the end screen: to the next stage, or the boss or trial once more; with 0 to the idle battle. */
  setNextLevel(go?: number): void {
    const { outcome } = this;
    this.g_skillNum = 0;
    const recruiting = g_DataMgr.pinfo.guideNum === STEP_OF_RECRUITING;
    if (go === 0 || recruiting) this.startGJGame();
    else if (this.mode !== GameMode.stage) this.startGameBy();
    else outcome?.attempt((failed) => tryChapter(() => this.outcome === outcome && this.startGame(), failed));
  }

  /** Returns to the idle battle from whatever runs, unless an end screen is waiting for the player. */
  setGameChongzhi(): void {
    if (this.nodes.resultNode.children.some((screen) => !screen.isDestroyed)) return;
    controllers.g_UIControl?.setSkillOff();
    controllers.g_UIControl?.retraction();
    this.startGJGame();
  }

  /** After a reconnect: the field follows the store, and a result that was never answered is sent again. */
  anew(): void {
    this.setWjPos();
    for (const general of this._szwjArr) general.setWjSkin();
    this.outcome?.repeatIfLost();
  }

  // ---- The gates between scenes

  setJumpSkin(): void {
    openGates(this.nodes);
  }

  setJumpPk(): void {
    closeGates(this.nodes);
  }

  setJumpCrossPk(behindGates: () => void): void {
    closeGates(this.nodes, () => {
      behindGates();
      timers.scheduleOnce(this, this.setJumpSkin, 0.4);
    });
  }
}

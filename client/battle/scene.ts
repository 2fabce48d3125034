/*
 * Builds the battle's scene and ties one battle controller to its life. buildGameScene()
 * instantiates the prefab and adds the component, whose onLoad binds the nodes, creates the
 * controller, lays out the field and then opens the HUD and the fight view. From then on every
 * update drives the controller, while events and the stage's return to view call back into it.
 * onDestroy undoes the registrations made here.
 */
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { G_gameEvent } from '#core/G_gameEvent';
import { PDA } from '#core/PDA';
import { g_audios } from '#core/resPath';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import { Component, type Node, stage, timers } from '#engine';
import { View_Fight } from './controls/View_Fight.tsx';
import { gamePrefab } from './Game.prefab.tsx';
import { game } from './game.ts';
import { UIcontrol } from './hud/UIcontrol.ts';
import { setGameHide } from './ThrottleGuard.ts';

declare module '#core/events' {
  interface GameEvents {
    /** Another member has killed the alliance's boss. */
    bossId_change: void;
  }
}

/**
 * A gap above about 0.167 s, slower than 6 frames a second, counts as slow.
 */
const SLOW_FRAME_SECONDS = 1 / 6;

const hallMusic = { lianmeng: g_audios.lianmeng, machang: g_audios.houser };

/** Ties the controller to the life of the scene. */
class GameScene extends Component {
  private battle!: game;

  override onLoad(): void {
    const nodes = gamePrefab.bind(this.node);
    G_gameEvent.init();
    PDA.genneralSkill.setHarmPiaozi();
    const battle = this.battle = controllers.g_gameContol = new game(this.node, nodes);
    battle.changeBg();
    battle.setRoad();
    battle.setWjPos();
    battle._zgHero.initHero();
    battle.setJumpSkin();
    G.event.on('bossId_change', this.onBossIdChange, this);
    setGameHide(battle);
    stage.on('show', this.onGameShow, this);
    // The HUD comes before View_Fight, because its slots are handed to that view.
    const screen = nodes.uiControl.addComponent(new UIcontrol(battle));
    UIManager.showView(View_Fight, { parent: nodes.layer_fight }, { battle, slots: screen.slots });
  }

  /**
   * While the battle isn't running, _fpsNot keeps its last value; the controller is updated either
   * way.
   */
  override update(): void {
    const { battle } = this;
    if (battle.running) battle._fpsNot = stage.frameGap > SLOW_FRAME_SECONDS;
    battle.update();
  }

  /**
   * Another scene may have registered its own controller by now, so the shared reference is
   * cleared only if it is still this one.
   */
  override onDestroy(): void {
    if (controllers.g_gameContol === this.battle) controllers.g_gameContol = undefined;
    G.event.offOwner(this);
    stage.offOwner(this);
    timers.unscheduleAll(this.battle);
  }

  private onBossIdChange(): void {
    if (this.battle.mode === GameMode.allianceBoss) this.battle.setGameOver();
  }

  private onGameShow(): void {
    const { _isScene } = this.battle;
    vv.gameMgr.playBGMusic(_isScene ? hallMusic[_isScene] : 1);
  }
}

export function buildGameScene(): Node {
  const canvas = gamePrefab.instantiate();
  canvas.addComponent(new GameScene());
  return canvas;
}

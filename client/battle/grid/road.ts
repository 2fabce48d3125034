/*
 * Gives each grid cell its look and behaviour. The cells outlive the terrains: `initRoad` turns
 * one into whatever the new code says, and `recoverLZroad` renews a fence. A fence loses health
 * through `byAttack` until it becomes a path and reports that through `broke`, unless a general
 * has armed it. A seat shows its general's frame, or beckons by a timer while it is free.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { g_audios, g_loadPrefab } from '#core/resPath';
import { hasPopup } from '#core/screens/popups';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Clickable, Component, type Node, type NodesOf, Puppet } from '#engine';
import { playStanding } from '../../units/effects/index.ts';
import type { Field } from '../../units/field.ts';
import { cellX, cellY } from '../../units/geometry.ts';
import { type Cell, CellCode, type Enemy, type General } from '../../units/unit.ts';
import { ArmedFence } from './ArmedFence.ts';
import { roadPre } from './road.prefab.tsx';

export const USUAL_FENCE_HEALTH = 10;
/** Free seats beckon from this step of the tutorial on. Before it, the finger shows which one to take. */
const HINTS_FROM_STEP = 25;
const HINT_SECONDS = 10;
const HINT_REST_SECONDS = 120;
const RING_SECONDS = 2;

/**
 * The looping clip that follows each one-off clip. `broke` has no entry, which tells `playFence`
 * to hide the fence afterwards.
 */
const afterClip: Record<string, string | undefined> = { build: 'idle1', behit1: 'idle1', behit2: 'idle2' };

/** One cell of the grid: path, wall, seat, fence or barrier. */
export class road extends Component implements Cell {
  readonly side = 'cell';
  readonly onField = true;
  _roadType: number = CellCode.path;
  _curHP = 0;
  _maxHP = 0;
  _wjObj: General | undefined = undefined;
  /** The general who armed this fence. */
  _wjNode: General | undefined = undefined;
  /** Below half its health the fence looks cracked. */
  private cracked = false;
  private readonly nodes: NodesOf<typeof roadPre>;
  private readonly armed: ArmedFence;

  constructor(
    private readonly field: Field,
    layer: Node,
    readonly _row: number,
    readonly _col: number,
    private readonly broke: (cell: road) => void,
  ) {
    super();
    const node = roadPre.instantiate();
    this.nodes = roadPre.bind(node);
    this.armed = this.nodes.attackZl.addComponent(new ArmedFence(field, node, this.nodes.dartPar));
    node.setPosition(cellX(_col), cellY(_row));
    node.addComponent(this);
    layer.addChild(node);
    Tool.setClickEvent(this.nodes.icon5, () => this.onBtnClick());
  }

  initRoad(code: number): void {
    const { icon5, icon7, zlicon } = this.nodes;
    // Disarming goes by the old `_roadType` and may show the plain fence again, so it has to come
    // before the new code is set and `zlicon` is hidden.
    this.setzl();
    this._roadType = code;
    // Zero health also makes `recoverLZroad` treat a new fence as rebuilt and play its `build`
    // clip.
    this._curHP = this._maxHP = 0;
    this.node.zIndex = code === CellCode.seat || code === CellCode.barrier ? 10 : 1;
    icon5.active = code === CellCode.seat;
    icon7.active = code === CellCode.barrier;
    zlicon.active = false;
    if (code === CellCode.seat) this.getSz();
    if (code === CellCode.fence) this.recoverLZroad();
  }

  // ---- Fences

  recoverLZroad(): void {
    const { zlicon } = this.nodes;
    // This has to be read before the flag and the health are reset. A fence at 6 of 10 is refilled
    // without a clip, while one at 4 is cracked and gets built anew.
    const rebuilt = this._curHP === 0 || this.cracked;
    this._roadType = CellCode.fence;
    this.cracked = false;
    this.resetHP(USUAL_FENCE_HEALTH);
    zlicon.active = !this._wjNode;
    if (rebuilt) this.playFence('build');
  }

  /**
   * Sets the maximum too, because `byAttack` measures the cracks against it: with 30 health they
   * show below 15.
   */
  resetHP(health: number): void {
    this._curHP = this._maxHP = health;
  }

  byAttack(attacker: Enemy): void {
    const blow = attacker._heroSxData.roadatk;
    // Zero health covers broken fences as well as cells that never were one; an armed fence takes
    // no damage.
    if (this._curHP === 0 || this._wjNode) return;
    this._curHP = Math.max(0, this._curHP - blow);
    // With blows of 2 a fence of 10 goes to 8, 6 and 4, and cracks at 4. Exactly half is not
    // cracked yet.
    this.cracked ||= this._curHP < this._maxHP / 2;
    if (this._curHP > 0) return this.playFence(this.cracked ? 'behit2' : 'behit1');
    this._roadType = CellCode.path;
    // The grid searches its own table of codes, not `_roadType`, so it must be told before the
    // lanes can use the gap.
    this.broke(this);
    this.playFence('broke');
    vv.gameMgr.playEffect(g_audios.sunhuai);
  }

  private playFence(clip: string): void {
    const { zlicon } = this.nodes;
    zlicon.require(Puppet).load('skeleton_data/zlspine', (zlspine) => {
      const next = afterClip[clip];
      // Set for every clip, since a handler left over from `broke` would hide a rebuilt fence as
      // soon as its next clip ended.
      zlspine.onComplete = next ? undefined : () => zlicon.active = false;
      zlspine.setAnimation(0, clip);
      if (next) zlspine.addAnimation(0, next, true);
    });
  }

  setAtt(general: General, skillLevel: number): void {
    this._wjNode = general;
    this.nodes.zlicon.active = false;
    this.armed.arm(general, skillLevel);
  }

  setAttZlStatus(general: General, boosted: boolean, charges: number): void {
    this.armed.boost(general, boosted, charges);
  }

  setZlSpeed(): void {
    this.armed.setZlSpeed();
  }

  setzl(): void {
    // Lets `initRoad` call this on any cell, armed or not.
    if (!this._wjNode) return;
    this._wjNode = undefined;
    this.armed.disarm();
    this.nodes.zlicon.active = this._roadType === CellCode.fence;
  }

  // ---- Seats

  showSZWJ(general: General | undefined): void {
    this._wjObj = general;
    // Only a free seat takes clicks.
    this.nodes.icon5.require(Clickable).enabled = !general;
    this.nodes.seatFrame.setSpriteFrame('textrue/pzk', `r${general?._curHero.quality ?? 0}`);
    // Seating a general changes who still waits, so the other seats' hints have to be worked out
    // again too.
    for (const seat of this.field._ztArr) seat.getSz();
  }

  /** Lets a free seat beckon now and then, while a general waits on the bench. */
  getSz(): void {
    const beckons = g_DataMgr.pinfo.guideNum >= HINTS_FROM_STEP && !this._wjObj
      && !PDA.genneralSkill.getWjSz(this._row, this._col);
    this.nodes.isHave.active = beckons;
    // Drops the pending step of the hint, so repeated calls never run two cycles side by side.
    // Undisturbed, the hint shows for 10 seconds, rests for 120 and is then decided afresh.
    this.unscheduleAllCallbacks();
    if (beckons) this.scheduleOnce(this.restHint, HINT_SECONDS);
  }

  private restHint(): void {
    this.nodes.isHave.active = false;
    this.scheduleOnce(this.getSz, HINT_REST_SECONDS);
  }

  /** Shows for a moment how far the seated general reaches. */
  showSelectAni(): void {
    const { roadselect } = this.nodes;
    if (!this._wjObj) return;
    roadselect.active = true;
    // A second call within two seconds replaces the ring instead of stacking another on it.
    roadselect.destroyAllChildren();
    playStanding(roadselect, 'skeleton_data/roadselect', {
      scale: this._wjObj._heroSxData.range / 100,
      seconds: RING_SECONDS,
    });
  }

  private onBtnClick(): void {
    const seating = g_loadPrefab.UIIwjsz;
    if (!this._wjObj && hasPopup(seating)) UIManager.showPrefab(seating, undefined, this);
  }
}

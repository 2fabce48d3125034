/** A seated general, spelt like its prefab. Attacks, buffs, controls, cooldown and touches are components beside it. */
import type { GeneralRow } from '#content/tables/generals/types';
import type { LordSkillRow } from '#content/tables/lord/skills';
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import { playerRoster } from '#shared/generals/generalRoster';
import { CLEANSE } from '#shared/lord/lordSkills';
import { clamp, Component, type NodesOf, Puppet, tween } from '#engine';
import type { Raised } from '#rules/generals/roster';
import { battleStats, BIG_SKILL_RANK } from '#rules/generals/stats';
import { auraOn } from '#rules/generals/team';
import { rolePath } from '#rules/roles';
import { type Effect, playStanding, showHitEffect, skillEffectPath } from '../effects/index.ts';
import type { Field } from '../field.ts';
import { hides } from '../geometry.ts';
import type { GeneralStats } from '../records.ts';
import { skillRules } from '../registry.ts';
import { buffRow, levelBuffs, skillRow } from '../rows.ts';
import type { Attacker, Cell, Enemy, General } from '../unit.ts';
import { AttackCycle } from './attackCycle.ts';
import { Buffs } from './buffs.tsx';
import { CdPro } from './cdpro.ts';
import { Controls } from './controls.ts';
import { Dragging } from './dragging.ts';
import { genneralPrefab } from './genneral.prefab.tsx';
import { type GeneralRules, generalRules } from './moments.ts';
import { genneralSkill } from './genneralSkill.ts';
import { sourcesOf } from './stats.ts';

/** The opacity of a general who stands before a chicken, and how fast it changes. */
const SHEER = 145;
const FADE_A_STEP = 10;

const VETERAN_RANK = 30;
const VETERAN_BUFF = 1000001;

/**
 * The constructor builds the node from the prefab, joins the helper components to it, puts it on
 * the field and then works out stats and looks. After that `update` only decides whether the
 * general may act in a step: its special behaviour comes from `rules` and its attacks from
 * `cycle`. `updateSX` replaces the stats as a whole and can be run again when what they come from
 * has changed.
 */
export class Genneral extends Component implements General {
  readonly side = 'general';
  readonly general = this;
  /** Generals cannot be hurt. */
  readonly _curHP = 100;
  readonly _ID: number;
  readonly rules: GeneralRules;
  readonly nodes: NodesOf<typeof genneralPrefab>;
  readonly body: Puppet;
  readonly buffs: Buffs;
  readonly controls: Controls;
  readonly cdpro: CdPro;
  readonly cycle: AttackCycle;

  /**
   * One list for the general's whole life. `updateSX` puts this same array into each new
   * `_heroSxData`, so ids must be added and removed in place; a fresh array would leave the two
   * out of step.
   */
  readonly _buffArr: number[] = [];
  _heroSxData!: GeneralStats;
  /** The attack and attack speed that stacking buffs build on. */
  _generalData!: { attack: number; aspd: number };
  baseAttack = 0;
  _curSaveHero!: Raised;
  _wjSkinId = 't1';
  _target: Enemy | undefined = undefined;
  harmDone = 0;
  _isTouched = false;
  /** Counts attacks, for generals whose every third or fourth is special. */
  _attNum = 0;
  _glvJF = false;
  _jfCount = 0;
  _xyBuffOpen = true;
  /** A shield that the next hit breaks instead of doing anything else. */
  _didangKZ: Effect | undefined = undefined;
  /** Tenths of a second of battle since its automatic skill. */
  private zuocitime = 0;

  constructor(
    readonly field: Field,
    readonly _curHero: GeneralRow,
    public _roadTarget: Cell,
    /** A general of the practice field: fully raised, without the player's bonuses, deaf to touches. */
    readonly _isskillShow = false,
  ) {
    super();
    this._ID = _curHero.id;
    this.rules = generalRules.of(this._ID);
    const node = genneralPrefab.instantiate();
    this.nodes = genneralPrefab.bind(node);
    this.body = this.nodes.body.require(Puppet);
    this.body.flat = true;
    node.addComponent(this);
    this.buffs = node.addComponent(new Buffs(this));
    this.controls = node.addComponent(new Controls(this));
    this.cdpro = node.addComponent(new CdPro(this));
    this.cycle = node.addComponent(new AttackCycle(this));
    if (!_isskillShow) node.addComponent(new Dragging(this));
    node.position = _roadTarget.node.position;
    field.monsterNode.addChild(node);
    // Has to follow the components, since it calls `buffs` straight away. It also gives the fields
    // declared with `!` their first values.
    this.updateSX();
    this.setWjSkin();
  }

  get onField(): boolean {
    return !this.node.isDestroyed;
  }

  get rank(): number {
    return this._curSaveHero.jjLevel;
  }

  get _sLevel(): number {
    return this._heroSxData._sLevel;
  }

  /** Whether the general's talent of rank 1 is at work. */
  get trained(): boolean {
    return this._sLevel >= 1;
  }

  /** The id of its big skill; -1 while it has none. */
  get bigSkill(): number {
    return this.rank >= BIG_SKILL_RANK ? this._curHero.Skill[1] : -1;
  }

  get _addSkillDistance(): number {
    return this.buffs._zyBuffData.addSkillDistance;
  }

  override update(seconds: number): void {
    // Stands before the check of `running`, so that controls are cleared even when the field has
    // stopped.
    if (this.field._isOver) this.controls.clearBuff();
    if (!this.field.running) return;
    // A held general gets past this only if its rules allow it and the cooldown is ready. With the
    // cooldown still going, both its own step and the attack check are skipped.
    if (this.controls.isHeld && !(this.rules.castsWhileHeld && this.cdpro.isReady)) return;
    this.rules.step?.(this, seconds);
    this.cycle.checkAttack();
  }

  override onDestroy(): void {
    this.rules.leaves?.(this);
  }

  // ---- Stats and looks

  updateSX(): void {
    const sources = sourcesOf(this._ID, this._isskillShow);
    const stats = battleStats(sources);
    this._heroSxData = { ...stats, _buffArr: this._buffArr, _skillBuffOpen: false, shResult: 0 };
    // The attack is the computed one, but the speed is just the row's plus the equipment's,
    // without whatever else `battleStats` adds.
    this._generalData = { attack: stats.attack, aspd: sources.row.aspd + sources.equipment.aspd };
    this._curSaveHero = sources.raised;
    this.baseAttack = sources.base;
    // `bigSkill` reads the rank from `_curSaveHero`, so that field must be set before this line.
    this.nodes.cdpro.active = this.bigSkill !== -1;
    if (this.rank >= VETERAN_RANK) this.buffs.keep(VETERAN_BUFF);
    else this.buffs.drop(VETERAN_BUFF);
    // Folds only after the veteran buff has been kept or dropped, so the result fits the present
    // rank, and before `restated`, so a general's own rule runs on top of it.
    this.getZYBuffData();
    this.rules.restated?.(this);
    this.setAuraBuff();
    this.showInfo();
    this.setAutoSkill();
  }

  setWjSkin(): void {
    this.wear(this._isskillShow ? 't1' : genneralSkill.getwjSkin(this._ID));
    if (this.body.data) return;
    // Loading happens once, while the body has no data. The callback wears `_wjSkinId` as it is by
    // then, so a skin chosen during the load is not overwritten by the earlier one.
    this.body.load(rolePath(this._ID), () => {
      this.wear(this._wjSkinId);
      this.cycle.rest();
    }, 'roleBundle');
  }

  wear(skin: string): void {
    this._wjSkinId = skin;
    this.body.setSkin(skin);
  }

  setAuraBuff(): void {
    // A general without an aura partner gives 0, and so does one of the practice field; both marks
    // then stay off.
    const side = this._isskillShow ? 0 : auraOn(playerRoster(), this._ID)?.side ?? 0;
    this.nodes.zuo.active = side < 0;
    this.nodes.you.active = side > 0;
  }

  showUpgradeMark(on: boolean): void {
    this.nodes.ks.active = on;
  }

  shineThrough(enemies: readonly Enemy[]): void {
    const { node, nodes: { body } } = this;
    const wanted = enemies.some((enemy) => hides(node, enemy.node)) ? SHEER : 255;
    // Moves at most one step a call and stops exactly at the goal: from 255 down to 145 takes 11
    // calls of 10.
    body.opacity += clamp(wanted - body.opacity, -FADE_A_STEP, FADE_A_STEP);
  }

  showOnSwapLayer(on: boolean): void {
    this.nodes.body.opacity = 255;
    this.nodes.td.active = on;
    this.nodes.lv.active = !on;
    if (on) this.nodes.cry.active = false;
  }

  showHitEffect(effectId: number): void {
    showHitEffect(this.node, effectId);
  }

  /** Shows a big skill's name. Many only make the general stronger; the name tells the player that one has come. */
  callOut(name: string): void {
    const { cry, cryWords } = this.nodes;
    cryWords.setString(name);
    cry.active = true;
    // A name called within the 1.2 seconds of the last one would otherwise be hidden halfway by
    // the older tween's final call.
    cry.stopAllActions();
    tween(cry).set({ scale: 0.4, opacity: 255 }).to(0.2, { scale: 1.1 }, 'backOut').delay(0.8)
      .to(0.2, { opacity: 0 }).call(() => cry.active = false).start();
  }

  private showInfo(): void {
    const level = this._curSaveHero.level + 1;
    this.nodes.num.setString(`等级:${level}`);
    this.nodes.lv.setString(`LV.${level}`);
    // The index starts at 0, so a quality of 3 lights the stars 0, 1 and 2.
    this.nodes.star.children.forEach((star, index) => star.active = index < this._curHero.quality);
  }

  private setAutoSkill(): void {
    // Each new computation of the stats starts the count over, so time already gathered towards
    // the next automatic skill is lost.
    this.zuocitime = 0;
    if (this.rules.automatic && this.trained) this.schedule(this.countToAutoSkill, 0.1);
    else this.unschedule(this.countToAutoSkill);
  }

  private countToAutoSkill(): void {
    const { automatic } = this.rules;
    if (!automatic || !this.field.running) return;
    // Ticks come every 0.1 seconds and add the speed rate. With `every` at 8 the goal is 80: 80
    // ticks at rate 1, but 40 ticks, or 4 real seconds, at rate 2.
    this.zuocitime += this.field.speedRate;
    if (this.zuocitime < 10 * automatic.every) return;
    this.zuocitime = 0;
    automatic.fire(this);
  }

  // ---- What others do to it

  byAttack(attacker: Enemy, skillId: number): void {
    // A standing shield swallows the whole hit, so neither the hit effect nor the skill's buffs
    // follow.
    if (this.breakShield()) return;
    this.showHitEffect(skillRow(skillId)?.hitEffectID ?? 1);
    this.setSkillBuff(skillId, attacker);
  }

  byLordSkill(row: LordSkillRow, buffId: number): void {
    if (this.breakShield()) return;
    if (row.id !== CLEANSE) return this.addBuff(buffId);
    this.setClearBuff();
    const path = skillEffectPath(row.hitEffectID) ?? '';
    const showHalo = () => playStanding(this.node, path, { clip: 'a1', next: 'a2', around: true });
    this.controls.halveFor(buffRow(buffId)?.value ?? 0, showHalo);
  }

  setSkillBuff(skillId: number, source: Attacker | Enemy): void {
    const skill = skillRow(skillId);
    // A general's skill counts at the level in the source's own stats, which for a shot are those
    // of its launch. An enemy has no such level, so the level of the general who is hit is used.
    const level = 'general' in source ? source._heroSxData._sLevel : this._sLevel;
    if (skill) skillRules.of(skillId).onGeneral?.(this, levelBuffs(skill, level), skill, source);
  }

  showWGTskill(): void {
    this.cdpro.setSybCd(100);
  }

  setClearBuff(): void {
    this.controls.endAll();
    this.buffs.dropDebuffs();
  }

  getZYBuffData(): void {
    this.buffs.fold();
  }

  addBuff(buffId: number): void {
    this.buffs.add(buffId);
  }

  setTfBuff(skillId: number): void {
    const skill = skillRow(skillId);
    // May be called again and again, as on every critical hit, so it goes through `addOnce` rather
    // than `add`.
    if (skill) { for (const buffId of levelBuffs(skill, this._sLevel)) this.buffs.addOnce(buffId); }
  }

  setTokenSkillAdd(buffId: number): void {
    this.buffs.addOnce(buffId);
  }

  showXY(seconds: number): void {
    this.controls.stunFor(seconds);
  }

  setBingD(seconds: number): void {
    this.controls.freezeFor(seconds);
  }

  setJiaoxie(seconds: number): void {
    this.controls.disarmFor(seconds);
  }

  paralyse(seconds: number): void {
    this.controls.paralysis.start(seconds);
  }

  lock(seconds: number): void {
    this.controls.lockFor(seconds);
  }

  setChaoFeng(taunter: Enemy, seconds = 3.5): void {
    this._target = taunter;
    vv.gameMgr.playEffect(g_audios.chaofeng);
    this.controls.tauntFor(seconds, taunter);
  }

  setAttackXY(): void {
    this._xyBuffOpen = false;
    // The gate closes at once and opens again after the general's own spacing, or after 5 seconds
    // if its rules name none.
    this.scheduleOnce(this.openStunGate, this.rules.stunSpacing ?? 5);
  }

  private openStunGate(): void {
    this._xyBuffOpen = true;
  }

  private breakShield(): boolean {
    // Must be read before the field is emptied. Without a shield the comparison is with undefined
    // and gives false, and an effect already gone gives false too, so in both cases the hit goes
    // through.
    const stood = this._didangKZ?.isGone === false;
    this._didangKZ?.fadeOut();
    this._didangKZ = undefined;
    return stood;
  }
}

import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { LordTitle } from '#core/display/LordTitle';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { lordLook, riddenMount } from '#core/lordLook';
import { learntLevel } from '#shared/lord/lordSkills';
import { g_heroRes } from '#core/resPath';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Component, cosmeticChance, type Node, type NodesOf, Puppet, tween } from '#engine';
import type { Field } from '../field.ts';
import type { Lord } from '../unit.ts';
import { heroPrefab } from './hero.prefab.tsx';
import { reminderAt } from './reminders.ts';
import { type SkinSkill, skinSkills } from './skinSkills.ts';

declare module '#core/events' {
  interface GameEvents {
    /** The lord's bubble is shown for that many seconds. */
    lordSpeaks: number;
  }
}

/** The lord speaks from this step of the tutorial on. Before it, he leaves the talking to the guide. */
const SPEAKS_FROM_STEP = 40;
const AFTER_DEFEAT = 2;
/** How long the lord's bubble takes to open, stays, and takes to close. */
const SPEECH = { opens: 0.2, stays: 3, closes: 0.12 };

const lookOf = () =>
  [g_DataMgr.zhugData.skinID, g_DataMgr.zhugData.relicId, riddenMount(), lordLook.wing?.()].join();

/** The lord at the lanes' end. He has one life. */
export class hero extends Component implements Lord {
  _curHP = 1;
  private readonly nodes: NodesOf<typeof heroPrefab>;
  private readonly body: Puppet;
  private readonly title: LordTitle;
  private skinSkill: SkinSkill | undefined = undefined;
  /** Seconds of battle time until the skin's skill. It carries over from battle to battle. */
  private _ldsTime = 0;
  private _countTime = 0;
  private look = '';
  /** The level for which the skill slots were drawn last. */
  private slotsLevel = g_DataMgr.zhugData.level;

  constructor(private readonly field: Field, holder: Node, private readonly fell: () => void) {
    super();
    const node = heroPrefab.instantiate();
    this.nodes = heroPrefab.bind(node);
    this.body = this.nodes.body.require(Puppet);
    this.title = this.nodes.chenhao.addComponent(new LordTitle());
    node.addComponent(this);
    holder.addChild(node);
    G.event.on('updatehero', this.initHero, this);
    G.event.on('lord_change', this.showLevel, this);
    G.event.on('loggedIn', () => this.look === lookOf() ? this.showLevel() : this.initHero(), this);
    this.schedule(this.updataHero, 1);
  }

  override onDestroy(): void {
    G.event.offOwner(this);
  }

  get isSpeaking(): boolean {
    return this.nodes.speek.active;
  }

  /** Dresses the lord as his record says. */
  initHero(): void {
    const { skinID, relicId } = g_DataMgr.zhugData;
    const mount = riddenMount();
    this.look = lookOf();
    this.body.load(g_heroRes[0].spinePath, (body) => {
      Tool.dressLord(body, skinID, relicId, mount);
      body.setAnimation(0, 'idle', true);
    });
    Tool.setzgWing(this.nodes.body, lordLook.wing?.(), this.nodes.body.scale, !!mount, 1);
    this.nodes.chenhao.y = mount ? 200 : 165;
    this.title.refresh();
    this.skinSkill = skinSkills[skinID];
    this._ldsTime = this.skinSkill?.first ?? this.skinSkill?.period ?? 0;
    this.schedule(this.setSkill, 1);
    this.resetHP();
  }

  resetHP(): void {
    this._curHP = 1;
    this.showLevel();
  }

  private showLevel(): void {
    const { level } = g_DataMgr.zhugData;
    // A slot that has opened is shown when the end screen has gone.
    if (level > this.slotsLevel && !this.field._isOver) {
      this.slotsLevel = level;
      controllers.g_UIControl?.setSkillBtn();
    }
    this.nodes.zglv.setString(`lv.${level}`);
    for (const row of vv.gameMgr.zSkillList) {
      const mark = this.nodes.aura.getChildByName(`aura_${row.id}`);
      if (!mark || mark.active || learntLevel(row) === 0) continue;
      mark.active = true;
      mark.require(Puppet).load(
        'textrue/skilleffect/lord_8',
        (ring) => ring.setAnimation(0, 'animation', true),
      );
    }
  }

  setAddHp(damage: number): void {
    if (this._curHP === 0 || damage <= 0) return;
    this._curHP = 0;
    this.act('behit');
    this.fell();
  }

  /** Shows what the lord says after a lost stage. */
  setOverSpeek(): void {
    this.speak(AFTER_DEFEAT);
  }

  private setSkill(): void {
    const { field, skinSkill: skill } = this;
    if (!skill || !field.running || field.mode === GameMode.idle) return;
    this._ldsTime -= field.speedRate;
    if (this._ldsTime > 0) return;
    this._ldsTime = skill.period;
    this.act('skill');
    skill.show?.(field);
    if (field._monsterArr.length === 0) return;
    this.say(skill.cry);
    skill.cast(field);
  }

  private updataHero(): void {
    const speech = reminderAt(++this._countTime);
    if (speech) this.speak(speech);
  }

  private act(clip: string): void {
    if (this.body.setAnimation(0, clip)) this.body.addAnimation(0, 'idle', true);
  }

  private speak(speech: number): void {
    const lines = vv.gameMgr.stringList.zgSpeekStr.find(({ id }) => id === speech)?.speekArr;
    if (lines && g_DataMgr.pinfo.guideNum >= SPEAKS_FROM_STEP) this.say(cosmeticChance.pick(lines));
  }

  private say(words: string): void {
    const { speek } = this.nodes;
    speek.active = true;
    speek.setString(words);
    speek.stopAllActions();
    const { opens, stays, closes } = SPEECH;
    tween(speek).set({ scale: 0 }).to(opens, { scale: 1 }, 'backOut').delay(stays)
      .to(closes, { scale: 0 }).call(() => speek.active = false).start();
    G.event.emit('lordSpeaks', opens + stays + closes);
  }
}

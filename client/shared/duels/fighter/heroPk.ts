/** One lord in a replay. He plays what he is told, and knows nothing of the log's order. */
import { dressLord } from '#core/display/figures';
import { G } from '#core/G';
import { g_audios } from '#core/resPath';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { type Node, type NodesOf, type Point, Puppet, type Run, tween } from '#engine';
import { Tag } from '#kit';
import type { CombatData, ZgUserData } from '#protocol/messages/combatLog';
import { buffKind, endedWhenNamed } from '#rules/duels';
import { playOnce } from '../../effects/Effect.ts';
import { showMark, type Stature } from '../../effects/marks.ts';
import { floatNumber, type NumberLook } from './floating.tsx';
import { fighterPrefab } from './heroPk.prefab.tsx';
import { hitLooks, thornsLook, weaponIcon } from './looks.ts';
import { States } from './States.tsx';
import { shoot } from './zgbullet.tsx';

/** What differs between the lords of a duel and those of a team fight. */
export interface FighterStyle {
  scale: number;
  /** The scale of a lord's puppet within `scale`. */
  bodyScale: number;
  /** A lord's scale while he is immune to control. */
  grownScale: number;
  /** The kind of place that `Tool.setzgWing` is told. */
  wingPlace: number;
  /** The kinds of buffs that the lords don't show. */
  unshown: readonly number[];
}

export interface Strike {
  target: heroPk;
  isSkill: boolean;
  landed(): void;
  /** The clip of the lord who strikes has ended, or he has died in it. */
  ended(): void;
}

const SPEAR = 301201;
const DASH = { gap: 190, seconds: 0.05, stay: 0.5 };
const DRAIN = { delay: 0.35, seconds: 0.35 };
const layers = { standing: 1, acting: 10 };

export class heroPk {
  readonly node = fighterPrefab.instantiate();
  readonly maxHp: number;
  private readonly nodes: NodesOf<typeof fighterPrefab> = fighterPrefab.bind(this.node);
  private readonly body = this.nodes.body.require(Puppet);
  private readonly stature: Stature;
  private readonly states: States;
  private home: Point = { x: 0, y: 0 };
  private shownShare = 1;
  /** Drains the amber part of the bar, which shows for a moment what a blow has taken. */
  private draining: Run | undefined = undefined;
  private striking: Strike | undefined = undefined;

  constructor(
    readonly entry: ZgUserData,
    public hp: number,
    readonly isOwn: boolean,
    private readonly style: FighterStyle,
  ) {
    const { nodes, body } = this;
    const { skinId, weaponryId, horseId, wingId } = entry;
    const height = (horseId ? 220 : 180) * style.bodyScale;
    this.maxHp = hp;
    this.stature = { head: height - 50, scale: horseId ? 1.6 : 1.3 };
    this.states = new States(nodes, this.stature);
    this.node.scale = style.scale;
    nodes.overhead.y = height;
    // A lord who strikes stands before the other's body, and would hide a number there.
    nodes.piaozi.y = height + 30;
    // Bars and numbers stay legible on a small figure.
    nodes.overhead.scale = Math.max(1, 0.75 / style.scale);
    nodes.hpnum.scale = 1 / (style.scale * nodes.overhead.scale);
    nodes.figure.scale = style.bodyScale;
    nodes.figure.scaleX = isOwn ? style.bodyScale : -style.bodyScale;
    nodes.hpbule.active = isOwn;
    nodes.hpred.active = !isOwn;
    nodes.skillcd.active = this.weapon !== undefined;
    nodes.skillcd.x *= isOwn ? -1 : 1;
    nodes.skillCd.setProgress(1);
    if (this.weapon) nodes.weapon.setSpriteFrame(weaponIcon(this.weapon.base));

    dressLord(body, skinId, weaponryId, horseId);
    Tool.setzgWing(nodes.body, wingId, 1, horseId > 0, style.wingPlace);
    body.onEvent = (_, event) => this.onEvent(event);
    body.onComplete = ({ name }) => this.onClipEnd(name);
    this.play('idle');
    this.drawHp();
  }

  get isAlive(): boolean {
    return this.hp > 0;
  }

  /** The name and the cooldown of his weapon's skill. */
  get skill() {
    return vv.gameMgr.stringList.godEquipstr.find(({ id }) => id === this.entry.weaponryId);
  }

  private get weapon() {
    return G.gc.heroEquip[this.entry.weaponryId] as typeof G.gc.heroEquip[number] | undefined;
  }

  standOn(stage: Node, place: Point): this {
    this.home = place;
    this.node.setPosition(place.x, place.y);
    this.node.zIndex = this.restingLayer;
    stage.addChild(this.node);
    return this;
  }

  /** Plays his attack or skill. Returns false and does nothing when he can't. */
  strike(strike: Strike): boolean {
    const clip = this.clipOf(strike);
    if (!this.isAlive || !strike.target.isAlive || !this.body.hasClip(clip)) return false;
    this.striking = strike;
    this.node.zIndex = layers.acting;
    if (strike.isSkill) this.nodes.skillCd.setProgress(0);
    this.play(clip);
    return true;
  }

  /** Marks him as the player's own with "我", since lords in the same gear look alike. */
  nameOwn(): void {
    const { overhead, hpnum: { scale } } = this.nodes;
    overhead.addChild(Tag({ colour: 'blue', children: '我', x: -58, y: 17 + 20 * scale, scale }));
  }

  markTurn(isActing: boolean): void {
    this.nodes.jiantou.active = isActing;
  }

  /** Shows a buff or a passive; `kind` is its `touchId`. */
  setBuff(kind: number, count: number): void {
    if (this.style.unshown.includes(kind)) return;
    if (kind === buffKind.immune) this.growTo(this.style.grownScale);
    this.states.show(kind, count || 1);
  }

  setBoutEnd({ boutEnd: { weaponry, buff } }: CombatData): void {
    const cooldown = this.skill?.round;
    for (const { key, targetId, value } of weaponry) {
      if (cooldown && key === 'weaponry_cd' && targetId === this.entry.id)
        this.nodes.skillCd.setProgress(1 - value / cooldown);
    }
    for (const { touchId, value } of buff) {
      if (touchId === buffKind.cowed || (value > 0 && !endedWhenNamed.includes(touchId))) continue;
      if (touchId === buffKind.immune) this.growTo(this.style.scale);
      this.states.end(touchId);
    }
  }

  injured(value: number, look: NumberLook): void {
    floatNumber(this.nodes.piaozi, value, look);
    this.setHp(this.hp - value);
  }

  addHp(value: number): void {
    showMark(this.nodes.effect, 'heal', this.stature);
    floatNumber(this.nodes.piaozi, value, 'heal');
    this.setHp(this.hp + value);
  }

  showThorns(): void {
    playOnce(this.node, thornsLook.path, thornsLook);
  }

  /** Sets his health; at 0 he falls. The dead stay dead. */
  setHp(hp: number): void {
    if (!this.isAlive) return;
    this.hp = Math.max(0, hp);
    this.drawHp();
    if (this.isAlive) return;
    const { effect, overhead } = this.nodes;
    effect.active = overhead.active = false;
    this.play('die');
    this.endStrike();
  }

  /** His drawing level while he doesn't strike. Who stands lower on the screen is nearer. */
  private get restingLayer(): number {
    return layers.standing - this.home.y / 1000;
  }

  private clipOf({ isSkill }: Strike): string {
    return (isSkill ? 'skill' : 'attack') + (this.weapon?.action[0] ?? 1);
  }

  private play(clip: string): void {
    this.body.setAnimation(0, clip, clip === 'idle');
  }

  private drawHp(): void {
    const { hpbule, hpred, hplost, hpnum } = this.nodes;
    const share = Math.min(1, this.hp / this.maxHp);
    const before = this.shownShare;
    this.shownShare = share;
    (this.isOwn ? hpbule : hpred).setProgress(share);
    hpnum.setString(this.hp);
    this.draining?.stop();
    this.draining = tween(hplost).delay(DRAIN.delay)
      .during(DRAIN.seconds, (done) => hplost.setProgress(before + (share - before) * done)).start();
  }

  private growTo(scale: number): void {
    tween(this.node).to(0.2, { scale }, 'sineOut').start();
  }

  private onEvent(event: string): void {
    const { striking: strike, entry, style } = this;
    Tool.playEffectWithTrackEvent(event);
    if (!strike) return;
    if (event === 'buff') strike.landed();
    else if (event === 'hit') this.land(strike);
    else if (event === 'move') this.dashTo(strike.target.home);
    else if (event === 'shoot') {
      shoot(this.node, {
        target: strike.target.node,
        skin: this.weapon?.skin ?? '',
        height: (entry.horseId ? 120 : 70) * style.scale,
        speed: entry.weaponryId === SPEAR ? 100 : 50,
        arrived: () => {
          vv.gameMgr.playEffect(g_audios.hit1);
          this.land(strike);
        },
      });
    }
  }

  private dashTo({ x, y }: Point): void {
    const gap = DASH.gap * this.style.scale * (this.isOwn ? -1 : 1);
    tween(this.node).to(DASH.seconds, { x: x + gap, y }).delay(DASH.stay).to(DASH.seconds, this.home).start();
  }

  private land(strike: Strike): void {
    const { target } = strike;
    const look = hitLooks[this.clipOf(strike)];
    if (!target.isAlive) return;
    if (look) {
      const { node } = playOnce(target.node, look.path, look);
      if (look.hasDirection && !this.isOwn) node.scaleX *= -1;
    }
    target.play('behit');
    strike.landed();
  }

  private onClipEnd(clip: string): void {
    if (clip === 'idle') return;
    // The clip "die" fades the lord but not his wings, so the whole figure is hidden at its end.
    if (clip === 'die') return void (this.nodes.figure.active = false);
    this.play('idle');
    this.endStrike();
  }

  private endStrike(): void {
    const { striking } = this;
    this.striking = undefined;
    this.node.zIndex = this.restingLayer;
    striking?.ended();
  }
}

/** What all shots share: their look, their way through the air, and when they end. */
import type { SkillRow } from '#content/tables/generals/skillTypes';
import { g_audios, g_skinAtlas } from '#core/resPath';
import { vv } from '#core/vv';
import { Component, Node, type Point, Puppet, RADIANS, Sprite, timers } from '#engine';
import { skillEffectPath } from '../../effects/index.ts';
import type { Field } from '../../field.ts';
import { aimHeight, raisedDistance } from '../../geometry.ts';
import { perUnit } from '../../registry.ts';
import type { Unit } from '../../unit.ts';
import type { ShotRules } from '../moments.ts';

/** Shots leave this far above their shooter's feet. */
const MUZZLE = 30;
const USUAL_SPEED = 15;
const USUAL_BOX = [50, 50] as const;
/** How far a shot flies beyond its reach. */
const OVERSHOOT = 50;
/** By how many degrees a spinning shot turns at each step. */
const SPIN = 24;

/** What is heard where a shot lands, by the hit that its skill shows. All others land lightly. */
const landings: Record<number, string | undefined> = { 4: g_audios.baozha, 5: g_audios.hithuo };

const SECONDS_BETWEEN_LANDINGS = 0.2;
const lastLanding = perUnit(() => ({ at: -Infinity }));

/** Anything that a unit shoots or throws. It ends with its shooter, the battle, or any pause. */
export abstract class Missile extends Component {
  readonly field: Field;

  constructor(protected readonly shooter: Unit, readonly skill: SkillRow) {
    super();
    this.field = shooter.field;
    new Node('bullet').addComponent(this);
    this.node.setPosition(shooter.node.x, shooter.node.y + MUZZLE);
  }

  override update(): void {
    if (this.field.running && this.shooter.onField) this.advance?.();
    else this.node.destroy();
  }

  /** What the shot does at each step. One that only stands on the ground needs nothing here. */
  protected advance?(): void;

  protected showPuppet(path: string | undefined, skin: string, play: (puppet: Puppet) => void): void {
    if (!path) return;
    this.node.addComponent(new Puppet()).load(path, (puppet) => {
      puppet.setSkin(skin);
      play(puppet);
    });
  }
}

export abstract class Projectile extends Missile {
  /** Pixels a step at battle speed 1. */
  protected readonly _speed: number;
  protected readonly _startPos: Point;
  /** The shot's reach. */
  protected readonly _fxLen: number;
  private hasLanded = false;
  /** The direction of the flight, as a vector of length 1. */
  private across = 0;
  private up = 0;

  constructor(shooter: Unit, skill: SkillRow, protected readonly rules: ShotRules, range: number) {
    super(shooter, skill);
    this._speed = skill.bulletSpeed ?? USUAL_SPEED;
    this._startPos = shooter.node.position;
    this._fxLen = rules.reach ?? range + (rules.extraReach ?? 0);
    const [width, height] = rules.box ?? USUAL_BOX;
    this.node.setSize(width, height);
  }

  protected showLook(skin = '', number = ''): void {
    const { bulletID, bSpineID } = this.skill;
    const { clip = 'animation', scale = 1 } = this.rules;
    this.node.scale = scale;
    if (!bulletID)
      return this.showPuppet(skillEffectPath(bSpineID), skin, (puppet) => puppet.setAnimation(0, clip, true));
    this.node.addChild(new Node('icon')).addComponent(
      new Sprite(`${g_skinAtlas.zdIcon}/${bulletID}${number}`),
    );
  }

  /** Turns towards the point above a unit's feet that shots aim at, and tells how far that is. */
  protected aimAt({ x, y }: Node): number {
    const across = x - this.node.x;
    const up = y + aimHeight - this.node.y;
    const distance = Math.sqrt(across * across + up * up);
    if (distance > 0) this.head(across / distance, up / distance);
    return distance;
  }

  protected head(across: number, up: number): void {
    this.across = across;
    this.up = up;
    const { node, rules } = this;
    if (rules.upright || rules.spins) return;
    node.angle = Math.atan2(up, across) / RADIANS;
    // The picture is flipped, since a raven that flies to the left would otherwise lie on its back.
    node.scaleY = across < 0 ? -node.scaleX : node.scaleX;
  }

  /** Flies on, and ends beyond its reach. It may still hit in the step in which it ends. */
  protected fly(pixels: number): void {
    const { node } = this;
    node.setPosition(node.x + this.across * pixels, node.y + this.up * pixels);
    this.spin();
    if (raisedDistance(this._startPos, node) > this._fxLen + OVERSHOOT) node.destroy();
  }

  /** Flies one step towards the target; never past it, however fast the battle runs. */
  protected home(target: Node): void {
    this.fly(Math.min(this.aimAt(target), this._speed * this.field.speedRate));
  }

  /** Plays the sound of a hit. Of a volley one is heard, and of a shot that strikes dozens of times the first hit. */
  protected soundLanding(sound = landings[this.skill.hitEffectID ?? 0] ?? g_audios.hit1): void {
    const last = lastLanding(this.field);
    if (this.hasLanded || timers.now - last.at < SECONDS_BETWEEN_LANDINGS) return;
    this.hasLanded = true;
    last.at = timers.now;
    vv.gameMgr.playEffect(sound);
  }

  protected spin(): void {
    if (this.rules.spins) this.node.angle -= SPIN;
  }
}

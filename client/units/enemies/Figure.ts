/** What is seen of an enemy: its puppet on a body that can be thrown up, and where its bar and marks sit. */
import type { EnemyRow } from '#content/tables/enemies/types';
import { clamp, Node, Puppet, type PuppetData, Sprite, thinned, timers } from '#engine';
import { DEMON_SKIN } from '#rules/roles';
import type { Stature } from '../effects/index.ts';
import { boardBottom } from '../geometry.ts';
import { type Build, buildOf, fixedBarHeightOf, headHeightOf, isCommon } from './builds.ts';
import type { EnemyNode } from './makeRoom.ts';

const DRAWN_AS_GENERAL = 5;
/** A wider boss would hide a whole row of generals. */
const WIDEST = 270;
const FLASH_SECONDS = 0.15;
/** From the top of the head to the middle of the bar. */
const BAR_GAP = { common: 5, boss: 10 };
/** A tint multiplies: at full strength, blue would turn a yellow chick nearly black. A boss keeps its colours. */
const TINT_STRENGTH = { common: 0.3, boss: 0.12 };

/** A struck figure is squashed by so much for a moment, and not again before it has rested. */
const SQUASH = { common: 0.16, boss: 0.05 };
const SQUASH_SECONDS = 0.18;
const SQUASH_REST = 0.35;

/** A boss comes out of the gate no smaller than this share of its full size. */
const LEAST_AT_THE_GATE = 0.35;

/** Shows where a boss stands, whoever is drawn over it. */
function demonRing(): Node {
  const ring = new Node('yz');
  ring.zIndex = -2;
  ring.addComponent(new Sprite('textrue/units/demonRing'));
  return ring;
}

export class Figure implements Stature {
  readonly body = new Node('body');
  readonly puppet = new Puppet();
  /** The name of the clip that plays. */
  _curAni = '';
  readonly barWidth: number;
  /** False when the main screen's boss bar shows its health instead. */
  hasBar = true;
  readonly isSmall: boolean;
  /** The scale of the enemy's marks. */
  readonly scale: number;
  /** When each hit effect was last shown. */
  private readonly flashes = new Map<number, number>();
  /** The scale of the body and the height of the bar once a boss has grown to its full size. */
  private readonly grown = { scale: 1, barHeight: 100 };
  /** The share of its full size that a boss has reached on its way out of the gate; else 1. */
  private growth = 1;
  /** 1, or -1 when the figure is mirrored. */
  private facing = 1;
  private struckAt = -Infinity;
  private readonly ring: Node | undefined;
  private readonly build: Build;
  private readonly rank: 'common' | 'boss';

  constructor(readonly root: EnemyNode, private readonly row: EnemyRow) {
    const build = this.build = buildOf(row);
    this.isSmall = isCommon(row);
    this.rank = this.isSmall ? 'common' : 'boss';
    root.setSize(build.box[0], build.box[1]);
    root.anchorY = 0.1;
    this.ring = this.isSmall ? undefined : root.addChild(demonRing());
    root.addChild(this.body).addComponent(this.puppet);
    this.scale = build.marks;
    this.barWidth = build.barWidth;
  }

  get barHeight(): number {
    return this.grown.barHeight * this.growth;
  }

  get head(): number {
    return this.barHeight + 24;
  }

  get crown(): number {
    return this.barHeight - 10;
  }

  /** Loads the figure, at once if it is known, and then calls `ready` unless the enemy has died meanwhile. */
  load(path: string, ready: () => void): void {
    this.puppet.load(path, ({ data }) => {
      if (data) this.fit(data);
      this.puppet.setSkin(this.row.kind === DRAWN_AS_GENERAL ? DEMON_SKIN : 't1');
      const dead = this._curAni === 'die';
      this.puppet.setAnimation(0, this._curAni = dead ? 'die' : 'idle', !dead);
      if (!dead) ready();
    }, 'roleBundle');
  }

  /** Changes the clip, unless the enemy is dying. */
  setChangeAnimate(name: string, loop: boolean): void {
    if (name === this._curAni || this._curAni === 'die') return;
    this._curAni = name;
    this.puppet.setAnimation(0, name, loop);
  }

  /** The same hit effect twice within a moment would only hide the figure, so a volley flashes once. */
  takesFlash(effectId = 0): boolean {
    if (timers.now - (this.flashes.get(effectId) ?? -Infinity) < FLASH_SECONDS) return false;
    this.flashes.set(effectId, timers.now);
    return true;
  }

  flinch(): void {
    if (timers.now - this.struckAt > SQUASH_REST) this.struckAt = timers.now;
  }

  face(right: boolean): void {
    this.facing = right ? 1 : -1;
    this.pose();
  }

  /**
   * Sizes the body for this step. A boss swells as it comes out of the gate: at its full size, the board at the top
   * would hide its head.
   */
  pose(): void {
    const { body, grown, ring } = this;
    const age = (timers.now - this.struckAt) / SQUASH_SECONDS;
    if (ring) {
      const room = boardBottom - this.root.y;
      this.growth = ring.scale = clamp(room / grown.barHeight, LEAST_AT_THE_GATE, 1);
    }
    const size = grown.scale * this.growth;
    const squash = age < 1 ? SQUASH[this.rank] * Math.sin(Math.PI * age) : 0;
    body.scaleX = this.facing * size * (1 + squash);
    body.scaleY = size * (1 - squash);
  }

  tint(colour: string): void {
    this.body.color = thinned(colour, TINT_STRENGTH[this.rank]);
  }

  /**
   * The bar follows the head; where the bar has a fixed height, the figure grows towards it instead. A small
   * chicken does so with all that it carries; a boss would shrink by that, so its load may tower over the bar.
   */
  private fit(data: PuppetData): void {
    const { height, scales, scalesToBar } = this.build;
    const gap = BAR_GAP[this.rank];
    const headHeight = headHeightOf(data);
    const [left, , right, top] = data.bounds;
    const fixed = fixedBarHeightOf(this.row);
    const { grown } = this;
    if (fixed === undefined) {
      grown.scale = clamp(Math.min(height / headHeight, WIDEST / (right - left)), ...scales);
      grown.barHeight = Math.round(headHeight * grown.scale + gap);
    } else {
      grown.scale = clamp((fixed - gap) / (this.isSmall ? top : headHeight), ...scalesToBar);
      grown.barHeight = fixed;
    }
    this.pose();
  }
}

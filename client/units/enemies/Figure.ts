/** What is seen of an enemy: its puppet on a body that can be thrown up, and where its bar and marks sit. */
import type { EnemyRow } from '#content/tables/enemies/types';
import { Node, Puppet, Sprite, thinned, timers } from '#engine';
import type { Stature } from '../effects/index.ts';
import { isBigBoss, isPlain } from './stats.ts';

/** `box` is what shots must reach and fingers may tap. */
const builds = {
  plain: { scale: 1, marks: 1, bar: 46, box: [70, 100] },
  midBoss: { scale: 1.5, marks: 1.5, bar: 84, box: [100, 140] },
  bigBoss: { scale: 1.5, marks: 1.5, bar: 104, box: [100, 160] },
} as const;

/** By figure: the health bar's height on a plain chicken and on a mid boss. Others have it just above their top. */
const tall = [145, 195];
const barHeights: Record<number, number[] | undefined> = {
  2005: tall,
  2006: tall,
  2007: tall,
  2008: [110, 150],
  2011: tall,
  2013: tall,
};

const SUMMONED_BONES = 499;
const DRAWN_AS_GENERAL = 5;
const FLASH_SECONDS = 0.15;
/** A tint multiplies: at full strength, blue would turn a yellow chick nearly black. */
const TINT_STRENGTH = 0.4;

/** Tells a hostile general from the player's own. */
function demonRing(): Node {
  const ring = new Node('yz');
  ring.zIndex = -2;
  ring.addComponent(new Sprite('textrue/units/demonRing'));
  return ring;
}

export class Figure implements Stature {
  readonly body = new Node('body');
  readonly puppet = new Puppet();
  /** The clip that plays. */
  _curAni = '';
  barHeight = 100;
  readonly barWidth: number;
  /** False when the main screen's boss bar shows its health instead. */
  hasBar = true;
  readonly isSmall: boolean;
  /** The size of its marks. */
  readonly scale: number;
  /** When each hit effect was last shown. */
  private readonly flashes = new Map<number, number>();

  constructor(root: Node, private readonly row: EnemyRow) {
    this.isSmall = isPlain(row.id) || row.id === SUMMONED_BONES;
    const build = builds[this.isSmall ? 'plain' : isBigBoss(row.id) ? 'bigBoss' : 'midBoss'];
    root.setSize(build.box[0], build.box[1]);
    root.anchorY = 0.1;
    if (row.kind === DRAWN_AS_GENERAL) root.addChild(demonRing());
    root.addChild(this.body).addComponent(this.puppet);
    this.body.scale = build.scale;
    this.scale = build.marks;
    this.barWidth = build.bar;
  }

  get head(): number {
    return this.barHeight + 24;
  }

  get crown(): number {
    return this.barHeight - 10;
  }

  /** At once when the figure is already loaded. */
  load(path: string, ready: () => void): void {
    this.puppet.load(path, ({ data }) => {
      const top = (data?.bounds[3] ?? 0) * this.body.scaleY;
      this.barHeight = barHeights[this.row.skin]?.[this.isSmall ? 0 : 1]
        ?? Math.round(top + 10);
      this.puppet.setSkin('t1');
      const dead = this._curAni === 'die';
      this.puppet.setAnimation(0, this._curAni = dead ? 'die' : 'idle', !dead);
      if (!dead) ready();
    }, 'roleBundle');
  }

  /** Nothing replaces a death. */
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

  face(right: boolean): void {
    this.body.scaleX = right ? this.body.scaleY : -this.body.scaleY;
  }

  tint(colour: string): void {
    this.body.color = thinned(colour, TINT_STRENGTH);
  }
}

/** Blades that are fired at nobody: they cut whoever touches them, once a pass. */
import { assets, Component, type Node, Streak, tween } from '#engine';
import type { GeneralStats } from '../../records.ts';
import type { Attacker, Blade, Enemy, General } from '../../unit.ts';
import { copyStats } from './bullet.ts';

const ORBIT = 160;
const THRUST = 110;
const THRUST_SECONDS = 0.2;
const TRAIL = 'image/game/towei';

abstract class DartItem extends Component implements Attacker {
  _heroSxData: GeneralStats;
  /** The enemies that the blade has cut and not left yet. */
  protected readonly inside = new Set<Enemy>();

  constructor(readonly general: General, private readonly _skillID: number) {
    super();
    this._heroSxData = copyStats(general);
  }

  /** Cuts whoever the blade has come to touch. Both count as boxes that reach right and up from their origins. */
  protected bulletPenetration(): void {
    const { field } = this.general;
    const { width, height } = this.node;
    const { x, y } = field.monsterNode.toLocal(this.node.toWorld());
    for (const enemy of field._monsterArr) {
      const { node } = enemy;
      const meets = x <= node.x + node.width && node.x <= x + width && y <= node.y + node.height
        && node.y <= y + height;
      if (!meets) {
        if (this.inside.size > 0) this.inside.delete(enemy);
        continue;
      }
      // An enemy that the blade still touches, or finds dead, covers those who came later.
      if (this.inside.has(enemy) || enemy._curHP === 0) return;
      this.inside.add(enemy);
      enemy.byAttack(this, this._skillID);
    }
  }
}

/** A blade on a holder that its general turns, for some seconds of battle. */
class OrbitingDart extends DartItem {
  constructor(general: General, skillId: number, private _cxTime: number) {
    super(general, skillId);
  }

  override update(seconds: number): void {
    const { field } = this.general;
    if (!field.running) return;
    this.bulletPenetration();
    this._cxTime -= seconds * field.speedRate;
    if (this._cxTime <= 0) this.node.destroy();
  }
}

export function addOrbitingDarts(holder: Node, general: General, skillId: number, seconds: number): void {
  for (const side of [1, -1]) {
    const trail = <node name="towei" opacity={0} use={new Streak(30, 0.35, assets.frame(TRAIL))} />;
    const dart = new OrbitingDart(general, skillId, seconds);
    holder.addChild(
      <node name="dartItem" y={ORBIT * side} width={80} height={80} scaleY={side} use={dart}>
        {trail}
        <puppet name="sbody" path="skeleton_data/sbody" clip="animation" />
      </node>,
    );
    tween(trail).to(0.15, { opacity: 255 }).start();
  }
}

/** A blade that is pushed out of an armed fence and pulled back. */
class FenceBlade extends DartItem implements Blade {
  override update(): void {
    if (this.general.field.running) this.bulletPenetration();
  }

  openAttack(speed: number): void {
    this.moveTo(THRUST * this.node.scaleY, speed).start();
  }

  pauseAttack(speed: number): void {
    this.moveTo(0, speed).call(() => this.inside.clear()).start();
  }

  setheroSxData(general: General): void {
    this._heroSxData = copyStats(general);
  }

  /** The blade keeps pace with its fence: one that never came to rest would never cut the same chicken again. */
  private moveTo(y: number, speed: number) {
    this.node.stopAllActions();
    return tween(this.node).to(THRUST_SECONDS / speed, { y });
  }
}

export function addFenceBlade(holder: Node, general: General, direction: number): Blade {
  const blade = new FenceBlade(general, general._curHero.Skill[0]);
  holder.addChild(
    <node name="dartItem" width={60} height={60} scaleY={direction} use={blade}>
      <sprite name="icon" frame="image/game/dart" />
    </node>,
  );
  return blade;
}

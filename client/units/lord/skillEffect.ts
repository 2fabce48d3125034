/*
 * Puts a lord skill on the field as a node with a puppet and turns the "hit" events of its clips
 * into strikes on the enemies in reach. The constructor already adds the node to its layer and
 * fixes the attack from the skill's level and the worn skin; `play` or `stand` must follow to load
 * the clips and, in the end, remove the node. Enemies receive the component itself as the
 * attacker, with its stats, row and moments.
 */
import type { LordSkillRow } from '#content/tables/lord/skills';
import { lordSkillLevelRow } from '#shared/lord/lordSkills';
import { Tool } from '#core/Tool';
import { Component, Node, type Point, Puppet } from '#engine';
import { fadeBy, type Hue, layUnder, showWave } from '../effects/index.ts';
import type { Field } from '../field.ts';
import { raisedDistance } from '../geometry.ts';
import type { HitMoments } from '../moments.ts';
import type { AttackStats } from '../records.ts';
import { buffRow, levelBuffs } from '../rows.ts';
import type { LordCast } from '../unit.ts';
import { castLevel, wornSkinSkill } from './rows.ts';

/** By how much the worn skin multiplies a skill's damage or reach. */
function skinFactor(row: LordSkillRow, kind: 'skillAttack' | 'skillDistance'): number {
  const skill = wornSkinSkill();
  if (!skill || (skill.pfskill !== -1 && skill.pfskill !== row.id)) return 1;
  // A skin skill's `pfskill` of -1 fits every lord skill. Buffs of the same kind don't add up: the
  // last one counts, and its value of 50 gives a factor of 1.5.
  return 1 + (levelBuffs(skill).map(buffRow).findLast((buff) => buff?.type === kind)?.value ?? 0) / 100;
}

/** A lord skill on the field. It strikes everyone in reach at each "hit" of its clips. */
export class skillEffect extends Component implements LordCast {
  readonly general = undefined;
  readonly _heroSxData: AttackStats;
  /**
   * Read anew at each strike, so a change between two strikes counts from the next one.
   */
  reach: number;
  /** Runs after each strike. */
  struck: (() => void) | undefined = undefined;
  /** Each strike shows its reach in this colour. */
  wave: Hue | undefined = undefined;
  readonly body = new Puppet();
  private underlay: Node | undefined = undefined;

  constructor(
    private readonly field: Field,
    readonly row: LordSkillRow,
    readonly moments: HitMoments,
    { x, y }: Point,
    layer = field.gameNode,
  ) {
    super();
    const attack = lordSkillLevelRow(row.sx + castLevel(row))?.attack ?? 0;
    this._heroSxData = { attack: attack * skinFactor(row, 'skillAttack'), crit: 0, critdmg: 0, _buffArr: [] };
    this.reach = row.distance * skinFactor(row, 'skillDistance');
    const node = new Node('skillEffect');
    node.setPosition(x, y);
    node.addComponent(this.body);
    node.addComponent(this);
    layer.addChild(node);
    this.body.onEvent = (_, event) =>
      event === 'hit' ? this.checkAttack() : Tool.playEffectWithTrackEvent(event);
  }

  /** Plays a clip of the skill once, and then removes the skill. */
  play(path: string | undefined, clip = 'animation'): this {
    this.body.onComplete = () => this.node.destroy();
    if (path) this.body.load(path, () => this.begin(clip));
    else this.node.destroy();
    return this;
  }

  /** Lets the skill appear, stand for some real seconds, and disappear. */
  stand(path: string | undefined, seconds: number): this {
    const { body } = this;
    const leave = () => body.hasClip('disappear') ? body.setAnimation(0, 'disappear') : this.node.destroy();
    this.play(path, 'appear');
    // Replaces the handler that `play` has just set, which would remove the skill as soon as
    // "appear" ends. The seconds count from the end of "appear". Without a "disappear" clip the
    // node fades over that same time, and `leave` then destroys it.
    body.onComplete = ({ name }) => {
      if (name === 'disappear') this.node.destroy();
      if (name !== 'appear') return;
      body.setAnimation(0, 'loop', true);
      this.scheduleOnce(leave, seconds);
      if (!body.hasClip('disappear')) fadeBy(this.node, seconds);
    };
    return this;
  }

  checkAttack(): void {
    // Loops over a copy: if a strike took an enemy off the live list, the loop would skip the next
    // one.
    for (const enemy of this.field._monsterArr.slice()) {
      if (raisedDistance(this.node, enemy.node) <= this.reach) enemy.byLordSkill(this);
    }
    if (this.wave) showWave(this.field.groundNode, this.node, this.reach, this.wave);
    this.struck?.();
  }

  /**
   * The underlay is made for the ground layer, outside this node, so it has to be removed
   * separately when the skill ends.
   */
  override onDestroy(): void {
    this.underlay?.destroy();
  }

  private begin(clip: string): void {
    const { groundNode } = this.field;
    this.body.setAnimation(0, clip);
    if (this.node.parent !== groundNode) this.underlay = layUnder(this.body, groundNode);
  }
}

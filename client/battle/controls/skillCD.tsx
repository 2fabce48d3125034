import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_skinAtlas } from '#core/resPath';
import { Component, type NodesOf, Prefab, Puppet } from '#engine';
import { Art, Line, night } from '#kit';
import { type Effect, playOnce } from '../../units/effects/index.ts';
import type { Field } from '../../units/field.ts';

/** Up to this stage, a finger points at a skill that is ready. */
const FINGER_UNTIL_STAGE = 5;
/** What the server says of a slot that has just opened. */
const JUST_OPENED = -2;

const slotPrefab = new Prefab(['icon', 'suo', 'jia', 'select', 'cdpro', 'seconds', 'finger'], () => (
  <node width={96} height={96} button={0.92}>
    <Art name="select" of="round_amber" width={108} height={108} active={false} />
    <Art of="sidePlate" width={96} height={96} />
    <sprite name="icon" width={80} height={80} />
    <Art name="jia" of="sign_plus" size={44} />
    <Art
      name="cdpro"
      of="round_grey"
      width={82}
      height={82}
      color={night}
      opacity={190}
      fill="counterclockwise"
    />
    <Line name="seconds" size="headline" tone="cream" align="center" />
    <puppet name="suo" path="skeleton_data/suo" />
    {/* The finger points from above, since the novice task's board stands right below. */}
    <puppet
      name="finger"
      path="skeleton_data/finger"
      clip="animation"
      x={12}
      y={12}
      scaleY={-1}
      active={false}
    />
  </node>
));

/** One slot of the lord's skills, with its cooldown. */
export class skillCD extends Component {
  /** The id of the slot's skill; 0 when the slot is empty, below 0 while it is locked. */
  _skillId = -1;
  /** What is left of the cooldown, in seconds of battle time. */
  _curTime = 0;
  private _maxTime = 1;
  private cd_ok: Effect | undefined = undefined;
  private readonly nodes: NodesOf<typeof slotPrefab>;

  constructor(private readonly field: Field, readonly index: number) {
    super();
    const node = slotPrefab.instantiate();
    node.name = `skill_${index}`;
    this.nodes = slotPrefab.bind(node);
    node.addComponent(this);
    this.showTime();
  }

  get isReady(): boolean {
    return this._skillId > 0 && this._curTime <= 0;
  }

  /** Whether the skill has only just become ready. Automatic casting waits, so that the player sees it. */
  get flashing(): boolean {
    return this.cd_ok?.isGone === false;
  }

  /** Shows what the lord's record has in this slot. */
  updataSkillId(): void {
    const { szSkill } = g_DataMgr.zhugData;
    const { icon, suo, jia } = this.nodes;
    const opening = szSkill[this.index] === JUST_OPENED;
    if (opening) szSkill[this.index] = 0;
    const id = this._skillId = szSkill[this.index] ?? -1;
    icon.active = id > 0;
    if (id > 0) icon.setSpriteFrame(g_skinAtlas.skill, `skill_${id}`);
    suo.active = id < 0 || opening;
    jia.active = id === 0 && !opening;
    const lock = suo.require(Puppet);
    if (!opening) return;
    lock.onComplete = () => this.updataSkillId();
    if (!lock.setAnimation(0, 'open')) this.updataSkillId();
  }

  select(on: boolean): void {
    this.nodes.select.active = on;
    if (on) this.nodes.finger.active = false;
  }

  setCD(seconds: number): void {
    this._curTime = this._maxTime = seconds;
    this.nodes.finger.active = false;
    this.showTime();
  }

  override update(seconds: number): void {
    // The finger hides while the tutorial shows its own, and while the lord speaks.
    const hides = g_DataMgr.pinfo.gkNum >= FINGER_UNTIL_STAGE
      || controllers.g_UIControl?._guideObj || this.field._zgHero.isSpeaking;
    this.nodes.finger.opacity = hides ? 0 : 255;
    if (this._curTime <= 0 || !this.field.running) return;
    this._curTime -= seconds * this.field.speedRate;
    this.showTime();
    if (this._curTime > 0) return;
    this.cd_ok = playOnce(this.node, 'skeleton_data/cd_ok');
    this.nodes.finger.active = this.isReady;
  }

  private showTime(): void {
    const { cdpro, seconds } = this.nodes;
    cdpro.active = seconds.active = this._curTime > 0;
    cdpro.setProgress(this._curTime / this._maxTime);
    seconds.setString(Math.ceil(this._curTime));
  }
}

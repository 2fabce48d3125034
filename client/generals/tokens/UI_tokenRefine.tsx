import { UI_UpdateSuccess } from '#core/growth/UI_UpdateSuccess';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab, tween } from '#engine';
import { Art, Button, Buttons, Centre, Note, Page, popIn, Price, setBoard, setPrice } from '#kit';
import type { TokenEntry } from '#protocol/messages/generals/tokens';
import { mostLocks, refinePrice } from '#rules/generals/tokens';
import { itemType } from '#rules/items';
import { heroToken } from './record.ts';
import { setSkills, setTokenStage, SkillRows, TokenStage } from './pieces.tsx';

const STONE = itemType.tokenStone;
const TOKEN_BANNER = 7;

const Lock = () => (
  <node name="btn_lock" width={88} height={88} button>
    <Art of="lock" size={32} y={24} />
    <Art of="check" y={-16}>
      <Art name="tick" of="tick" size={34} x={2} y={2} />
    </Art>
  </node>
);

const refinePrefab = definePrefab('prefab/ui/heroToken/UItokenRefine', [
  'stage',
  'skills',
  'hint',
  'cost',
  'btn_xilian',
], () => (
  <Page title="令牌洗练" ribbon="jade" purse={[STONE]} height="fit">
    <TokenStage name="stage" colour="jade" picture="image/tokens/spring" height={360} />
    <SkillRows name="skills" tail={Lock} />
    <Note name="hint" align="center" />
    <Centre>
      <Note size="label">消耗：</Note>
      <Price name="cost" tone="cream" />
    </Centre>
    <Buttons>
      <Button name="btn_xilian" size="large">洗练</Button>
    </Buttons>
  </Page>
));

/** Rolls a token's skills anew, but for the locked ones. */
export class UI_tokenRefine extends UIController<TokenEntry> {
  readonly prefab = refinePrefab;
  /** The locked places of the skill list, in the order in which they were locked. */
  private refineIndex: number[] = [];

  private get skills(): number[] {
    return (heroToken.heroTokenMap[this.data.id] ?? this.data).skillGroup;
  }

  private get price(): number {
    return refinePrice(this.refineIndex.length);
  }

  protected override onCreated(): void {
    const { stage, skills } = this.nodes;
    setTokenStage(stage, this.data.cfgId);
    skills.children.forEach((row, place) =>
      this.onButtonEvent(row.nameMap().btn_lock, () => this.toggle(place))
    );
    this.onButtons({ btn_xilian: this.refine });
    this.follow(['heroTokenSkill_change'], this.draw);
  }

  private toggle(place: number): void {
    const locks = this.refineIndex;
    if (locks.includes(place)) this.refineIndex = locks.filter((other) => other !== place);
    else if (locks.length < mostLocks(this.skills.length)) locks.push(place);
    this.draw();
  }

  private draw(): void {
    const { nodes, skills, price } = this;
    const locks = mostLocks(skills.length);
    setSkills(nodes.skills, skills);
    nodes.skills.children.forEach((row, place) => {
      const isLocked = this.refineIndex.includes(place);
      row.nameMap().tick.active = isLocked;
      setBoard(row, isLocked ? 'chosen' : 'plain');
    });
    nodes.hint.setString(
      locks
        ? `最多锁定${locks}条技能，每锁一条消耗翻倍`
        : skills.length
        ? '洗练将替换现有的技能'
        : '还没有技能，洗一洗就有了',
    );
    setPrice(nodes.cost, { of: STONE, amount: price, text: `x${price}` });
  }

  private refine(): void {
    if (!Tool.isEnough([STONE, this.price], true)) return;
    const locks = [...this.refineIndex];
    heroToken.refineToken(this.data.id, locks, this.whileOpen(() => this.celebrate(locks)));
  }

  /** The token spins in the spring, and its new skills come up. */
  private celebrate(locks: readonly number[]): void {
    const { stage, skills } = this.nodes;
    vv.gameMgr.playEffect('sound/tokenWashed');
    tween(stage.nameMap().token).to(0.1, { scaleX: 0 }).to(0.1, { scaleX: 1 }).repeat(3).start();
    skills.children.forEach((row, place) => locks.includes(place) || popIn(row.nameMap().grade, 0.1 * place));
    UI_UpdateSuccess.show({ type: TOKEN_BANNER });
  }
}

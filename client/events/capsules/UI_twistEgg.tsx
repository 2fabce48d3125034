import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import {
  Button,
  Buttons,
  Centre,
  Check,
  Column,
  heldOf,
  Row,
  ScenePage,
  SideButton,
  Spring,
  Timer,
} from '#kit';
import { request } from '#net/request';
import { EventScreen, playToy } from '#shared/activity/index';
import { LUCKY_COIN, twistEgg } from './Data_twistEgg.ts';
import { UI_twistEggBuy, UI_twistEggRank, UI_twistEggTask } from './sideWindows.ts';

const RULES_PAGE = 14, MACHINE_PUPPET = 'skeleton_data/niudan';

const Workshop = () => (
  <sprite frame="image/capsules/workshop">
    <puppet name="tequan" path={MACHINE_PUPPET} y={-440} />
  </sprite>
);

const prefab = definePrefab(
  'prefab/ui/twistEgg/UItwistEgg',
  [
    'tequan',
    'timeLb',
    'taskRed',
    'btn_one',
    'btn_ten',
    'btn_jump',
    'btn_buy',
    'btn_task',
    'btn_rank',
    'btn_wf',
    'btn_back',
  ],
  () => (
    <ScenePage title="幸运扭蛋" scene={<Workshop />} purse={[LUCKY_COIN]} help="btn_wf" gap="small">
      <Centre>
        <Timer name="timeLb" />
      </Centre>
      <Spring />
      <Row padding={[0, 0, 110, 0]}>
        <Spring />
        <Column gap="medium" width={88}>
          <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
          <SideButton name="btn_buy" icon="gift">礼包</SideButton>
          <SideButton name="btn_rank" icon="rank">排行</SideButton>
        </Column>
      </Row>
      <Centre>
        <Check name="btn_jump" mark="duigou" tone="cream">跳过动画</Check>
      </Centre>
      <Buttons>
        <Button name="btn_one" size="large" colour="jade" price={[LUCKY_COIN, 1]}>扭一次</Button>
        <Button name="btn_ten" size="large" price={[LUCKY_COIN, 10]}>扭十次</Button>
      </Buttons>
    </ScenePage>
  ),
);

/** The workshop with the clockwork hen that lays capsules. */
export class UI_twistEgg extends EventScreen {
  readonly prefab = prefab;
  protected readonly event = twistEgg;

  protected override getRes(): string[] {
    return [MACHINE_PUPPET];
  }

  protected override onCreated(): void {
    const { tequan, timeLb, taskRed, btn_jump } = this.nodes;
    playToy(tequan, 'appear', 'idle');
    this.follow([twistEgg.change], () => {
      taskRed.active = twistEgg.hasTaskReady();
    });
    this.bindSkip(btn_jump);
    this.onButtons({
      btn_one: () => this.turn(1),
      btn_ten: () => this.turn(10),
      btn_buy: () => UI_twistEggBuy.show(),
      btn_task: () => UI_twistEggTask.show(),
      btn_rank: () => UI_twistEggRank.open(),
      btn_wf: () => UI_Wanfa.show(RULES_PAGE),
      btn_back: () => this.isPlaying || this.hide(),
    });
    this.countDown(timeLb);
  }

  private turn(times: 1 | 10): void {
    if (this.isPlaying) return;
    if (heldOf(LUCKY_COIN) < times) {
      vv.configMgr.addTips('道具不足');
      return void UI_twistEggBuy.show();
    }
    request(
      'TurnCapsules',
      { times },
      ({ award }) => this.revealDraw(award, this.nodes.tequan, times, 'idle'),
    );
  }
}

/*
 * Lays out the capsule machine's screen and connects it to the event's record. The prefab names
 * the nodes, `onCreated` gives them their behaviour, and the inherited `draw` handles both draw
 * buttons with the number of turns. `request` and `refuse` supply what is particular to this
 * machine: the call that turns it, and where a player short of coins is led.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Column, Row, SideButton, Spring } from '#kit';
import { request } from '#net/request';
import { type Drawn, DrawPage, DrawScreen, type DrawTimes } from '#shared/activity/index';
import { LUCKY_COIN, twistEgg } from './record.ts';
import { UI_twistEggBuy, UI_twistEggRank, UI_twistEggTask } from './sideWindows.ts';

const RULES_PAGE = 14;
/**
 * Used twice: the scene draws this puppet, and `getRes` lists it among the screen's resources.
 * Both have to name the same path.
 */
const MACHINE_PUPPET = 'skeleton_data/niudan';

const Workshop = () => (
  <sprite frame="image/capsules/workshop">
    <puppet name="tequan" path={MACHINE_PUPPET} y={-440} />
  </sprite>
);

/**
 * The listed names are the keys of `this.nodes` and of `onButtons`, so renaming a node means
 * changing it in the list, the layout and the handlers together.
 */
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
    <DrawPage
      title="幸运扭蛋"
      scene={<Workshop />}
      help="btn_wf"
      coin={LUCKY_COIN}
      one={{ name: 'btn_one', words: '扭一次' }}
      ten={{ name: 'btn_ten', words: '扭十次' }}
    >
      <Row padding={[0, 0, 110, 0]}>
        <Spring />
        <Column gap="medium" width={88}>
          <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
          <SideButton name="btn_buy" icon="gift">礼包</SideButton>
          <SideButton name="btn_rank" icon="rank">排行</SideButton>
        </Column>
      </Row>
    </DrawPage>
  ),
);

/** The workshop with the clockwork hen that lays capsules. */
export class UI_twistEgg extends DrawScreen {
  readonly prefab = prefab;
  protected readonly event = twistEgg;
  protected readonly coin = LUCKY_COIN;

  protected override getRes(): string[] {
    return [MACHINE_PUPPET];
  }

  protected override onCreated(): void {
    const { tequan, timeLb, taskRed, btn_jump } = this.nodes;
    this.setToy(tequan, 'idle');
    // The dot is worked out again from the record on the event's change, so nothing else here has
    // to switch it.
    this.follow([twistEgg.change], () => taskRed.active = twistEgg.hasTaskReady());
    this.bindSkip(btn_jump);
    this.onButtons({
      btn_one: () => this.draw(1),
      btn_ten: () => this.draw(10),
      btn_buy: () => UI_twistEggBuy.show(),
      btn_task: () => UI_twistEggTask.show(),
      btn_rank: () => UI_twistEggRank.open(this),
      btn_wf: () => UI_Wanfa.show(RULES_PAGE),
    });
    this.countDown(timeLb);
  }

  protected request(times: DrawTimes, drawn: Drawn): void {
    request('TurnCapsules', { times }, drawn);
  }

  /**
   * Names the shortage in a tip and opens the packs at once, where coins can be had.
   */
  protected refuse(): void {
    vv.configMgr.addTips('道具不足');
    UI_twistEggBuy.show();
  }
}

/*
 * Shows the side bar's gift, the steps towards it and one of two buttons: one leads to the side
 * bar, the other claims the reward. The state in sideBar decides between them, and perks_change
 * has the choice made again.
 */
import { definePrefab } from '#engine';
import { UIController } from '#core/screens/UIController';
import { Awards, Button, Buttons, Dialog, Note, Prose } from '#kit';
import { g_platformConfig } from '#platform/glue';
import { sideReward } from '#rules/perks';
import { sideBar } from './sideBar.ts';
import { type Step, Steps } from './Steps.tsx';

const steps: Step[] = [
  ['home', '进入侧边栏', '点击下方按钮即可前往'],
  ['share', '从侧边栏回到游戏', '在常用小程序里找到本游戏'],
  ['gift', '领取奖励', '每位主公限领一次'],
];

const prefab = definePrefab('prefab/ui/hallUI/ViewSide', ['btn_go', 'btn_lq', 'btn_back'], () => (
  <Dialog title="领取限量道具">
    <Awards items={sideReward} size="large" />
    <Prose align="center">从抖音主界面左上角的侧边栏进入游戏，即可领取限量道具礼包</Prose>
    <Note>侧边栏示意：</Note>
    <Steps of={steps} />
    <Buttons>
      <Button name="btn_go" size="large">进入侧边栏</Button>
      <Button name="btn_lq" size="large" colour="jade">领取奖励</Button>
    </Buttons>
  </Dialog>
));

/** ByteDance's gift for a player who comes through its side bar. */
export class View_Side extends UIController {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    this.follow(['perks_change'], this.draw);
    this.onButtons({
      // The window is hidden from the callback handed to the claim, whereas btn_go hides it at
      // once.
      btn_lq: () => sideBar.getSideAward(() => this.hide()),
      btn_go: () => {
        g_platformConfig.ToScene();
        this.hide();
      },
    });
  }

  private draw(): void {
    // A ttSideBar of 1 means that the gift is taken. With 0 and isTrue set, the claim button
    // shows; with 1, btn_go shows whatever isTrue says.
    const isDue = sideBar.ttSideBar !== 1 && sideBar.isTrue;
    this.nodes.btn_lq.active = isDue;
    this.nodes.btn_go.active = !isDue;
  }
}

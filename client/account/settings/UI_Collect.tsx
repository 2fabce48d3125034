import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { definePrefab, stage } from '#engine';
import { Awards, Button, Buttons, Dialog, Keeper, Note, Poster } from '#kit';
import { request } from '#net/request';
import { g_platformConfig } from '#platform/glue';
import { collectReward } from '#rules/welfare';
import { review } from './review.ts';
import { Steps } from './Steps.tsx';

const prefab = definePrefab('prefab/ui/game/UICollect', ['btnOK'], () => (
  <Dialog title="收藏游戏">
    <Poster colour="jade" title="给鸡一个窝" words="收藏游戏，好礼相送" width={536}>
      <Keeper frame="gifts/stray" y={-96} />
    </Poster>
    <Steps of={[['heart', '添加到我的小程序', '点右上角的菜单，再回来领取']]} />
    <Awards items={collectReward} size="large" />
    <Buttons>
      <Button name="btnOK" size="large" colour="jade">确定</Button>
    </Buttons>
    <Note align="center">微信版本9.0.30 以上有效</Note>
  </Dialog>
));

/** WeChat's gift for a player who has saved the game in his list. */
export class UI_Collect extends UIController {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    this.nodes.btnOK.setInteractable(false);
    this.follow(['perks_change'], this.askHost);
    stage.on('show', this.askHost, this);
    this.onButtons({
      btnOK: () =>
        request('CollectAward', {}, ({ award }) => {
          Tool.showAward(award);
          this.hide();
        }),
    });
  }

  protected override onDispose(): void {
    stage.offOwner(this);
  }

  /**
   * Asks the host whether the player has saved the game. He does so in the host's menu, and leaves the window open
   * meanwhile.
   */
  private askHost(): void {
    g_platformConfig.wxAddMyMini(
      this.whileOpen((added) => this.nodes.btnOK.setInteractable(added && !review.collected)),
    );
  }
}

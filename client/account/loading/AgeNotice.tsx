import { definePrefab } from '#engine';
import { UIController } from '#core/screens/UIController';
import { Dialog, Prose } from '#kit';

const text = [
  '1. 本游戏是一款塔防类游戏，适用于年满12周岁及以上的用户，建议未成年人在家长监护下使用。',
  '2. 本游戏以架空的三国故事为背景，画风卡通，不会与真实历史相混淆。玩家招募武将、排兵布阵，抵挡来袭的妖鸡。',
  '3. 正式运营的版本设有实名认证。未成年人仅可在周五、周六、周日和法定节假日的20时至21时游戏；未满8周岁不能付费，8至16周岁单次不超过50元、每月不超过200元，16至18周岁单次不超过100元、每月不超过400元。',
  '4. 本游戏有助于锻炼观察、规划和随机应变的能力。',
].join('\n');

const prefab = definePrefab('prefab/ui/loading/age', ['btn_closeage'], () => (
  <Dialog name="age" title="适龄提示" close="btn_closeage">
    <Prose>{text}</Prose>
  </Dialog>
));

/** For whom the game is suited. */
export class AgeNotice extends UIController {
  readonly prefab = prefab;

  protected override onCreated(): void {
    this.onButtons({ btn_closeage: this.hide });
  }
}

import { points, setChildren } from '#kit';
import { BaseUI } from '../screens/BaseUI.ts';
import { modeRulesPrefab } from './rules.prefab.tsx';

/** The rules of the boss challenge, the trial, the arena (whose scene gives its own) and the caverns. */
const panels = [
  '1：每位首领在通关指定关卡后开放。\n2：每位首领每天的*挑战次数*有限，次日恢复。\n3：在首领走到主公面前之前击败它，即可获得奖励。',
  '1：试炼逐层挑战，须在*限定时间*内消灭全部妖鸡。\n2：每天有免费次数，用完后可消耗*屠魔令*继续挑战。\n3：通过的层数越高，奖励越丰厚，排名越靠前。',
  '',
  '1：妖鸡矿洞、黄金矿洞和远古战场各有*三种难度*，随通关进度开放。\n2：通过一种难度后，才能挑战下一种。\n3：每种难度每天的次数有限，次日恢复。',
];

/** The rules of the expedition's modes and of the arena. */
export class TCwf extends BaseUI {
  readonly prefab = modeRulesPrefab;

  protected override onCreated(): void {
    this.onButtons({ btn_true: this.hide, btn_cancel: this.hide });
  }

  setShow(panel: number): void {
    this.setLb(panels[panel]);
  }

  setLb(text: string): void {
    setChildren(this.nodes.lb, points(text));
  }
}

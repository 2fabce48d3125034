import { points, setChildren } from '#kit';
import { BaseUI } from '../screens/BaseUI.ts';
import { modeRulesPrefab } from './rules.prefab.tsx';
import { vv } from '../vv.ts';

/** The rules of the expedition's modes and of the arena. */
export class TCwf extends BaseUI {
  readonly prefab = modeRulesPrefab;

  protected override onCreated(): void {
    this.onButtons({ btn_true: this.hide, btn_cancel: this.hide });
  }

  /** Shows the rules of one mode: 0 the boss challenge, 1 and 4 the trial, 2 the arena, 3 the caverns. */
  setShow(panel: number): void {
    setChildren(this.nodes.lb, points(vv.gameMgr.stringList.modeRules[panel] ?? ''));
  }
}

import { UIController } from '../screens/UIController.ts';
import { rulesPrefabs } from './rules.prefab.tsx';

/** The rules of a feature by the number of their page: `UI_Wanfa.show(3)`. The texts are in `content/texts/rules.ts`. */
export class UI_Wanfa extends UIController<number> {
  get prefab() {
    return rulesPrefabs[this.data - 1];
  }

  protected override onCreated(): void {
    this.onButtons({ btn_true: this.hide });
  }
}

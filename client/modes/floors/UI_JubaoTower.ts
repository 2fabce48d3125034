import { UIController } from '#core/screens/UIController';
import { towerPrefab } from './UIchuz.prefab.tsx';

/** The tower's grounds without the tower. No button opens it. */
export class UI_JubaoTower extends UIController {
  readonly prefab = towerPrefab;

  protected override onCreated(): void {
    this.nodes.btn_lq.active = false;
  }
}

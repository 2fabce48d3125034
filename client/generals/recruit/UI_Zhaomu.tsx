import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { definePrefab, VIEW } from '#engine';
import { RoundButton, Veil } from '#kit';
import { DECK } from './Deck.tsx';
import { UIzhaomu } from './UIzhaomu.ts';

/** By page number. Each page is a view that fills the hall. */
const pages = [UIzhaomu];

const hallPrefab = definePrefab('prefab/ui/zhaomu/UIZhaomu', ['panel_nr', 'btn_back', 'obstruct'], () => (
  <Veil shade={1} clips>
    <node name="panel_nr" {...VIEW} />
    <RoundButton name="btn_back" sign="cross" colour="red" stretch={{ right: 20, top: 20 }} />
    <node name="obstruct" stretch blocks active={false} />
  </Veil>
));

/** The recruit hall, opened with the number of its page. */
export class UI_Zhaomu extends UIController<number | undefined> {
  readonly prefab = hallPrefab;
  protected override readonly pausesBattle = true;

  protected override getRes(): string[] {
    return [DECK];
  }

  protected override onCreated(): void {
    const { panel_nr, btn_back, obstruct } = this.nodes;
    UIManager.showView(
      pages[this.data ?? 0] ?? UIzhaomu,
      { parent: panel_nr, owner: this },
      { btn_back, obstruct },
    );
  }
}

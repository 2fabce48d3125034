import { pointAt } from '#core/guide';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { definePrefab, VIEW } from '#engine';
import { FINGER, RoundKey, Veil } from '#kit';
import { DECK } from './Deck.tsx';
import { UIzhaomu } from './UIzhaomu.ts';

/** The tutorial goes on to seat the new general. */
const STEP_OF_LEAVING = 5;

/** By page number. Each page is a view that fills the hall. */
const pages = [UIzhaomu];

const hallPrefab = definePrefab('prefab/ui/zhaomu/UIZhaomu', ['panel_nr', 'btn_back', 'guanbi', 'obstruct'], () => (
  <Veil shade={1} clips>
    <node name="panel_nr" {...VIEW} />
    <node name="guanbi" width={FINGER} height={FINGER} stretch={{ right: 20, top: 20 }}>
      <RoundKey name="btn_back" sign="cross" colour="red" />
    </node>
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
    const { panel_nr, guanbi, obstruct } = this.nodes;
    UIManager.showView(pages[this.data ?? 0] ?? UIzhaomu, { parent: panel_nr, owner: this }, { guanbi, obstruct });
    this.onButtons({
      btn_back: () => {
        pointAt(STEP_OF_LEAVING);
        this.hide();
      },
    });
  }
}

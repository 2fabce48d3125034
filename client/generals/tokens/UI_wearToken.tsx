import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Drawer } from '#kit';
import { heroToken } from './record.ts';
import { askToChange, setTokens, TokenList, tokensInOrder } from './pieces.tsx';

const changePrefab = definePrefab('prefab/ui/heroToken/UIwearToken', ['list'], () => (
  <Drawer title="令牌更换" height={900}>
    <TokenList name="list" empty={{ title: '空空如也' }} />
  </Drawer>
));

/** Changes the token of the general `onClickWj` for any other, and calls `cbClick` on `clickArg`. */
export class UI_wearToken extends UIController<{ cbClick?(hasChanged: true): void; clickArg?: unknown }> {
  readonly prefab = changePrefab;

  protected override onCreated(): void {
    this.follow(['heroToken_change'], () =>
      setTokens(
        this.nodes.list,
        tokensInOrder().filter(({ generalId }) => generalId !== heroToken.onClickWj).map((
          token,
        ) => ({
          token,
          tapped: () => askToChange(() => this.wear(token.id)),
        })),
      ));
  }

  private wear(id: number): void {
    heroToken.wearToken(id, () => {
      this.data.cbClick?.call(this.data.clickArg, true);
      this.hide();
    });
  }
}

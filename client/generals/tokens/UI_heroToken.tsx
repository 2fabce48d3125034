import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Note, Page, Poster } from '#kit';
import { heroToken } from './record.ts';
import { setTokens, TokenList, tokensInOrder } from './pieces.tsx';
import { UI_tokenDetails } from './UI_tokenDetails.tsx';

const bagPrefab = definePrefab('prefab/ui/heroToken/UIheroToken', ['list'], () => (
  <Page title="令牌背包">
    <Poster colour="red" general={23} title="军令如山" words={'一将佩一令，\n五令合一更威风。'} />
    <TokenList name="list" empty={{ title: '空空如也', words: '令牌和洗练石来自真龙宝藏的商店与排行。' }} />
    <Note align="center">黄金虎符及以上的令牌可以洗练出技能</Note>
  </Page>
));

/** All tokens, for the general `onClickWj` to choose from. */
export class UI_heroToken extends UIController {
  readonly prefab = bagPrefab;

  protected override onCreated(): void {
    this.follow(['heroToken_change'], () =>
      setTokens(
        this.nodes.list,
        tokensInOrder().map((token) => ({
          token,
          isTicked: token.generalId === heroToken.onClickWj,
          tapped: () => UI_tokenDetails.show(token),
        })),
      ));
  }
}

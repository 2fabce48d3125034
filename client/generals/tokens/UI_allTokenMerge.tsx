import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Button, Buttons, Grid, Heading, NamedCell, nameOfItem, Note, Page, Scroll, setChildren } from '#kit';
import type { TokenEntry } from '#protocol/messages/generals/tokens';
import { heroToken } from './record.ts';
import { isRefined } from './pieces.tsx';

const mergeAllPrefab = definePrefab(
  'prefab/ui/heroToken/UIallTokenMerge',
  ['list', 'cost', 'btn_yjhc'],
  () => (
    <Page title="一键合成" height="fit">
      <Heading>将会获得</Heading>
      <Scroll upTo={420}>
        <Grid name="list" across={4} justify="center" />
      </Scroll>
      <Note name="cost" align="center" />
      <Buttons>
        <Button name="btn_yjhc">一键合成</Button>
      </Buttons>
    </Page>
  ),
);

/** Asks before merging several groups of five tokens, each of which `yields` one of that kind. */
export class UI_allTokenMerge extends UIController<{ yields: number; groups: TokenEntry[][] }> {
  readonly prefab = mergeAllPrefab;

  protected override onCreated(): void {
    const { nodes, data: { yields, groups } } = this;
    setChildren(nodes.list, groups.map(() => <NamedCell item={[yields, 0]} />));
    const tokens = groups.flat();
    const refined = tokens.filter(isRefined).length;
    nodes.cost.setString(
      `消耗${tokens.length}个${nameOfItem(yields - 1)}${refined ? `，其中${refined}个已洗练` : ''}`,
    );
    // The tokens may be merged although the reply was lost.
    this.on('heroToken_change', () => tokens.every(({ id }) => heroToken.heroTokenMap[id]) || this.hide());
    this.onButtons({
      btn_yjhc: () =>
        heroToken.mergeToken(groups.map((group) => group.map(({ id }) => id)), ({ award }) => {
          vv.gameMgr.playEffect('sound/tokenStrike');
          Tool.showAward(award, undefined, 't1');
          this.hide();
        }),
    });
  }
}

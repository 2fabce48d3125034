import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Button, Buttons, Grid, Heading, NamedCell, nameOfItem, Note, Page, Scroll, setChildren } from '#kit';
import { heroToken } from './Data_heroToken.ts';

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

/** Asks before merging several groups of five token ids, each of which `yields` one of that kind. */
export class UI_allTokenMerge extends UIController<{ yields: number; groups: number[][] }> {
  readonly prefab = mergeAllPrefab;

  protected override onCreated(): void {
    const { nodes, data: { yields, groups } } = this;
    setChildren(nodes.list, groups.map(() => <NamedCell item={[yields, 0]} />));
    nodes.cost.setString(`消耗${groups.flat().length}个${nameOfItem(yields - 1)}`);
    this.onButtons({
      btn_yjhc: () =>
        heroToken.mergeToken(groups, ({ award }) => {
          vv.gameMgr.playEffect('sound/tokenStrike');
          Tool.showAward(award, undefined, 't1');
          this.hide();
        }),
    });
  }
}

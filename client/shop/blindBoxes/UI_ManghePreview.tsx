import { BaseUI } from '#core/screens/BaseUI';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Centre, Feast, GeneralCard, Grid, Line, popIn, setChildren } from '#kit';
import { generalOfType } from '#rules/items';
import { manghe } from './record.ts';

const prefab = definePrefab('prefab/ui/manghe/UIManghePreview', ['btn_back', 'first', 'others'], () => (
  <Feast title="盲盒武将" anywhere="btn_back">
    <Centre name="first" height={254} />
    <Grid name="others" across={5} justify="center" height={308} />
    <Line size="body" tone="cream" align="center">点击空白区域关闭</Line>
  </Feast>
));

/** The generals of the box numbered `mId` jump out, one after another. */
export class UI_ManghePreview extends BaseUI<{ mId: number }> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const cards = manghe.blindBoxData[this.data.mId - 1].map((type, index) =>
      popIn(
        <GeneralCard size={index ? 'small' : 'large'} of={{ id: generalOfType(type), nation: true }} />,
        0.1 * index,
      )
    );
    setChildren(this.nodes.first, cards.slice(0, 1));
    setChildren(this.nodes.others, cards.slice(1));
    vv.gameMgr.playEffect('sound/unbox');
  }
}

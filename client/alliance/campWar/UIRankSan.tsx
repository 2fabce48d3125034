import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import { Empty, Page } from '#kit';
import { RankRow } from '#shared/ranks/index';

const prefab = definePrefab('prefab/ui/sanguo/UIRankSan', ['rankItem', 'btn_close'], () => (
  <Page title="阵营排行" close="btn_close" height="fit">
    <RankRow name="rankItem" active={false} />
    <Empty title="榜单尚未张贴" words="三家的师爷还在数鸡毛。" />
  </Page>
));

/** A ranking popup that has its row's template but no rows, and that no button opens. */
export class UIRankSan extends BaseUI {
  readonly prefab = prefab;

  protected override onCreated(): void {
    this.onButtons({ btn_close: this.hide });
  }
}

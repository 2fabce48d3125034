/*
 * Shows the ranking handed over as `data`, without a request of its own. The order of the rows is
 * taken as the order of the places: nothing is sorted here, so the caller must pass them best
 * first. The first three rows fill the podium and the tier tags below it, and the list repeats
 * them with the rest.
 */
import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import { Centre, Dialog, Page, points, Tag } from '#kit';
import type { ZgTopData } from '#protocol/messages/pvp/arena';
import { getTier } from '#shared/duels/index';
import { Podium, RankList, setPodium, setRanks } from '#shared/ranks/index';

const help =
  '1：总榜不分段位，按*胜点*从高到低排列\n2：胜点相同时，先达到者居前\n3：每日和赛季奖励按*本段位内*的排名发放';

const prefab = definePrefab(
  'prefab/pk/UIpkRank',
  ['wen', 'podium', 'grades', 'ranks', 'help', 'btn_cancel'],
  () => (
    <node>
      <Page title="竞技场总榜" help="wen" gap="small">
        <Podium name="podium" colour="red" />
        <Centre name="grades" gap="huge">{[1, 2, 3].map(() => <Tag colour="blue" width={148} />)}</Centre>
        <RankList name="ranks" />
      </Page>
      <Dialog name="help" title="总榜说明" close="btn_cancel" active={false}>{points(help)}</Dialog>
    </node>
  ),
);

/** The best players of all tiers. */
export class UIpkRank extends BaseUI<ZgTopData[]> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes, data } = this;
    const ranked = (nikeName: string, { relicId, ...row }: ZgTopData) => ({
      ...row,
      nikeName,
      weaponryId: relicId,
      detail: getTier(row.score).name,
    });
    setPodium(nodes.podium, data.slice(0, 3).map((row) => ranked(row.name, row)), '胜点');
    // A row with an empty `nikeName` is named by its index, which counts from 0: the fifth row
    // becomes 主公4.
    setRanks(nodes.ranks, data.map((row, index) => ranked(row.nikeName || `主公${index}`, row)), '胜点');
    // The podium has the second place at the left.
    [1, 0, 2].forEach((place, index) => {
      // `index` counts the tags from the left and `place` the rows, so the left tag gets
      // `data[1]`.
      const tag = nodes.grades.children[index];
      const row = data.at(place);
      // With fewer than three players a tag turns transparent instead of inactive, which keeps it
      // among the children.
      tag.opacity = row ? 255 : 0;
      tag.setString(getTier(row?.score ?? 0).name);
    });
    this.onButtons({ wen: () => nodes.help.active = true, btn_cancel: () => nodes.help.active = false });
  }
}

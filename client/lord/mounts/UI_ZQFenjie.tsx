import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import {
  Art,
  Board,
  Empty,
  Flag,
  Grid,
  Heading,
  ItemCell,
  Line,
  Note,
  Page,
  Prose,
  Row,
  setChildren,
  Spring,
} from '#kit';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { g_heroRes, g_skinAtlas } from '#core/resPath';
import { mountQualities } from '#shared/lord/mountQualities';
import { OfferedGrade, PickButtons, PickTray, setOfferedGrade, showHint } from '#shared/picking/index';
import { GALLOP_SECONDS, Meadow } from './Meadow.tsx';
import { zuoqi } from './record.ts';

/** Three rows of six hold all sixteen mounts. */
const HELD_HEIGHT = 318;

/** The steppe of the ranch, from its hills down. */
const Steppe = () => (
  <Art of="plate_jade" width={608} height={500}>
    <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
      <sprite frame="image/ranch/pasture" y={-218} />
      <Prose name="hint" tone="cream" align="center" width={440} lines={2}>
        {'用不着的碎片，放归山野，\n都能化作坐骑精魄。'}
      </Prose>
      <node name="chosen" />
    </node>
    <Flag colour="jade">将要分解</Flag>
  </Art>
);

const prefab = definePrefab(
  'prefab/ui/zuoqi/UIZQFenjie',
  ['btn_back', 'hint', 'chosen', 'held', 'nothing', 'offered', 'preview', 'btn_all', 'btn_fj'],
  () => (
    <Page title="坐骑分解" purse={[itemType.horseSoul]} gap="small" height="fit">
      <Steppe />
      <Heading>坐骑碎片</Heading>
      <Board kind="deep" column height={HELD_HEIGHT} padding={[10, 16]}>
        <Grid name="held" across={6} gap="none" lineGap={4} />
        <Empty name="nothing" title="没有多余的碎片" floating stretch scale={0.9} />
      </Board>
      <Row height={56}>
        <OfferedGrade name="offered" />
        <Spring />
        <Note size="body">可获得</Note>
        <sprite frame={`${g_skinAtlas.prop}/prop_${itemType.horseSoul}`} width={52} height={52} />
        <Line name="preview" size="headline" tone="good" />
      </Row>
      <PickButtons all="一键选择" melt="分解" />
    </Page>
  ),
);

/** Turns shards into horse soul. */
export class UI_ZQFenjie extends UIController {
  readonly prefab = prefab;
  private readonly tray = new PickTray(
    () => zuoqi.known.map(({ sID, sNum }) => [sID, sNum]),
    (id) => G.gc.mount[id].quality,
  );

  private meadow!: Meadow;

  protected override getRes(): string[] {
    return [g_heroRes[0].spinePath];
  }

  protected override onCreated(): void {
    this.meadow = new Meadow(this.nodes.chosen, (id) => this.move(id, -1));
    this.meadow.expect(this.tray.spare.map(([id]) => id));
    // The picked shards may be gone: decomposed, even if the reply was lost.
    this.follow(['updatezqItem'], () => {
      this.tray.clear();
      this.draw();
    });
    this.onButtons({ btn_all: this.pickQuality, btn_fj: this.decompose });
  }

  /** The quality that the button takes next, or 0. It leaves the finest one alone. */
  private get offered(): number {
    return this.tray.offeredGrade(mountQualities.length);
  }

  private move(id: number, count: number): void {
    this.tray.move(id, count);
    this.showMove();
  }

  private showMove(): void {
    vv.gameMgr.playEffect('sound/shardPick');
    this.draw();
  }

  private draw(): void {
    const { nodes, tray, offered } = this;
    const { picked, spare } = tray;
    this.meadow.show(picked);
    const cells = spare.map((item) => {
      const cell = <ItemCell name="shard" size="small" item={item} clickable={false} button={0.92} />;
      // Without the usual debounce: shards are picked one by one, and quickly.
      cell.on('click', () => this.move(item[0], 1));
      return cell;
    });
    setChildren(nodes.held, cells);
    nodes.nothing.active = spare.length + picked.length === 0;
    showHint(nodes.hint, picked.length === 0, GALLOP_SECONDS);
    const soul = tray.worth((id) => G.gc.mount[id].spirit);
    nodes.preview.setString(`x${soul}`);
    nodes.btn_fj.active = soul > 0;
    setOfferedGrade(nodes.offered, mountQualities[offered - 1]);
  }

  private pickQuality(): void {
    if (this.offered === 0) return vv.configMgr.addTips('没有可选择的坐骑');
    this.tray.pickGrade(this.offered);
    this.showMove();
  }

  private decompose(): void {
    request('DecomposeMounts', { horses: this.tray.picked }, ({ award }) =>
      this.reveal(award, (done) => {
        vv.gameMgr.playEffect('sound/majiao');
        this.scheduleOnce(done, GALLOP_SECONDS);
      }));
  }
}

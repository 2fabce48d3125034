import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab, type Node } from '#engine';
import {
  Board,
  Button,
  Buttons,
  Empty,
  Grid,
  Heading,
  ItemCell,
  Line,
  Note,
  Page,
  Poster,
  Row,
  setChildren,
  setColour,
  Spring,
} from '#kit';
import { request } from '#net/request';
import { type AwardPair, itemType } from '#rules/items';
import { g_skinAtlas } from '#core/resPath';
import { mountQualities } from '#shared/lord/mountQualities';
import { zuoqi } from './MountData.ts';

const SHUI_JING = 46;

/** Three rows of six hold all sixteen mounts. */
const Tray = ({ name, children }: { name: string; children?: Node }) => (
  <Board kind="deep" column height={318} padding={[10, 6]}>
    <Grid name={name} across={6} gap="none" lineGap={4} />
    {children}
  </Board>
);

const prefab = definePrefab(
  'prefab/ui/zuoqi/UIZQFenjie',
  ['btn_back', 'held', 'nothing', 'chosen', 'offered', 'preview', 'btn_all', 'btn_fj'],
  () => (
    <Page title="坐骑分解" purse={[itemType.horseSoul]} gap="small" height="fit">
      <Poster
        colour="blue"
        general={SHUI_JING}
        title="放马归山"
        words={'用不着的碎片，\n都能化作坐骑精魄。'}
      />
      <Heading>坐骑碎片</Heading>
      <Tray name="held">
        <Empty name="nothing" title="没有多余的碎片" floating stretch />
      </Tray>
      <Heading>将要分解</Heading>
      <Tray name="chosen" />
      <Row height={56}>
        <Line name="offered" size="headline" />
        <Spring />
        <Note>可获得</Note>
        <sprite frame={`${g_skinAtlas.prop}/prop_${itemType.horseSoul}`} width={52} height={52} />
        <Line name="preview" size="headline" tone="good" />
      </Row>
      <Buttons>
        <Button name="btn_all" colour="blue">一键选择</Button>
        <Button name="btn_fj">分解</Button>
      </Buttons>
    </Page>
  ),
);

const qualityOf = ([id]: AwardPair) => G.gc.mount[id].quality;

/** Turns shards into horse soul. */
export class UI_ZQFenjie extends UIController {
  readonly prefab = prefab;
  /** Shards by mount, in the order in which they were picked. */
  private readonly selection = new Map<number, number>();

  protected override onCreated(): void {
    this.follow(['updatezqItem'], this.draw);
    this.onButtons({ btn_all: this.pickQuality, btn_fj: this.decompose });
  }

  /** Never more than is held, whatever has happened to the shards meanwhile. */
  private get chosen(): AwardPair[] {
    return Array.from(
      this.selection,
      ([id, count]): AwardPair => [id, Math.min(count, zuoqi.getzuoqi(id)?.sNum ?? 0)],
    )
      .filter(([, count]) => count > 0);
  }

  /** The shards that are not picked, the plainest first. */
  private get spare(): AwardPair[] {
    return zuoqi.horseData.map(({ sID, sNum }): AwardPair => [sID, sNum - (this.selection.get(sID) ?? 0)])
      .filter(([, count]) => count > 0).sort((one, other) => qualityOf(one) - qualityOf(other));
  }

  /** The quality that the button takes next, or 0. It leaves the finest one alone. */
  private get offered(): number {
    return this.spare.map(qualityOf).find((quality) => quality <= mountQualities.length) ?? 0;
  }

  private move(id: number, count: number): void {
    this.selection.set(id, (this.selection.get(id) ?? 0) + count);
    this.draw();
  }

  private draw(): void {
    const { nodes, chosen, spare, offered } = this;
    const cells = (items: AwardPair[], step: number) =>
      items.map((item) => {
        const cell = <ItemCell name="shard" size="small" item={item} clickable={false} button={0.92} />;
        // Without the usual debounce: shards are picked one by one, and quickly.
        cell.on('click', () => {
          vv.gameMgr.playEffect('sound/click');
          this.move(item[0], step);
        });
        return cell;
      });
    setChildren(nodes.held, cells(spare, 1));
    setChildren(nodes.chosen, cells(chosen, -1));
    nodes.nothing.active = spare.length + chosen.length === 0;
    const soul = chosen.reduce((sum, [id, count]) => sum + count * G.gc.mount[id].spirit, 0);
    nodes.preview.setString(`x${soul}`);
    nodes.btn_fj.active = soul > 0;
    nodes.offered.active = offered > 0;
    if (offered === 0) return;
    nodes.offered.setString(mountQualities[offered - 1].name);
    setColour(nodes.offered, mountQualities[offered - 1].colour);
  }

  private pickQuality(): void {
    const { offered, spare } = this;
    if (offered === 0) vv.configMgr.addTips('没有可选择的坐骑');
    for (const item of spare) if (qualityOf(item) === offered) this.move(...item);
  }

  private decompose(): void {
    request('DecomposeMounts', { horses: this.chosen }, ({ award }) => {
      this.selection.clear();
      if (this.isOpen) this.draw();
      Tool.showAward(award);
    });
  }
}

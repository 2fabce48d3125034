import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab, type Node, Puppet, tween } from '#engine';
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
  Spring,
} from '#kit';
import { request } from '#net/request';
import { type AwardPair, itemType } from '#rules/items';
import { g_heroRes, g_skinAtlas } from '#core/resPath';
import { mountQualities } from '#shared/lord/mountQualities';
import { OfferedGrade, PickTray, setOfferedGrade } from '#shared/picking/index';
import { zuoqi } from './MountData.ts';

/** The horse on the poster, and how far it runs to leave it. */
const GRAZING = { skin: 'horse2', x: -10, y: -72, away: 640 };
const GALLOP_SECONDS = 0.7;

/** Three rows of six hold all sixteen mounts. */
const Tray = ({ name, children }: { name: string; children?: Node }) => (
  <Board kind="deep" column height={318} padding={[10, 6]}>
    <Grid name={name} across={6} gap="none" lineGap={4} />
    {children}
  </Board>
);

const prefab = definePrefab(
  'prefab/ui/zuoqi/UIZQFenjie',
  ['btn_back', 'horse', 'hint', 'held', 'nothing', 'chosen', 'offered', 'preview', 'btn_all', 'btn_fj'],
  () => (
    <Page title="坐骑分解" purse={[itemType.horseSoul]} gap="small" height="fit">
      <Poster
        colour="blue"
        title="放马归山"
        words={'用不着的碎片，\n都能化作坐骑精魄。'}
      >
        <puppet name="horse" x={GRAZING.x} y={GRAZING.y} scale={0.95} />
      </Poster>
      <Heading>坐骑碎片</Heading>
      <Tray name="held">
        <Empty name="nothing" title="没有多余的碎片" floating stretch />
      </Tray>
      <Heading>将要分解</Heading>
      <Tray name="chosen">
        <Note name="hint" align="center" floating>点击上面的碎片，选它出栏</Note>
      </Tray>
      <Row height={56}>
        <OfferedGrade name="offered" />
        <Spring />
        <Note size="body">可获得</Note>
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

/** Turns shards into horse soul. */
export class UI_ZQFenjie extends UIController {
  readonly prefab = prefab;
  private readonly tray = new PickTray(
    () => zuoqi.horseData.map(({ sID, sNum }) => [sID, sNum]),
    (id) => G.gc.mount[id].quality,
  );

  protected override getRes(): string[] {
    return [g_heroRes[0].spinePath];
  }

  protected override onCreated(): void {
    this.nodes.horse.require(Puppet).load(g_heroRes[0].spinePath, (horse) => {
      horse.setSkin(GRAZING.skin);
      horse.setAnimation(0, 'idle', true);
    });
    // The shards that were picked may be gone: decomposed, also where the reply was lost.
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

  private showMove(): void {
    vv.gameMgr.playEffect('sound/shardPick');
    this.draw();
  }

  private draw(): void {
    const { nodes, tray, offered } = this, { picked, spare } = tray;
    const cells = (items: AwardPair[], step: number) =>
      items.map((item) => {
        const cell = <ItemCell name="shard" size="small" item={item} clickable={false} button={0.92} />;
        // Without the usual debounce: shards are picked one by one, and quickly.
        cell.on('click', () => {
          tray.move(item[0], step);
          this.showMove();
        });
        return cell;
      });
    setChildren(nodes.held, cells(spare, 1));
    setChildren(nodes.chosen, cells(picked, -1));
    nodes.nothing.active = spare.length + picked.length === 0;
    nodes.hint.active = picked.length === 0;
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
    request(
      'DecomposeMounts',
      { horses: this.tray.picked },
      ({ award }) => this.reveal(award, (done) => this.setFree(done)),
    );
  }

  /** The horse gallops off, and another walks up in its place. */
  private setFree(done: () => void): void {
    const { horse } = this.nodes, puppet = horse.require(Puppet), { x, away } = GRAZING;
    const play = (clip: string) => () => puppet.setAnimation(0, clip, true);
    vv.gameMgr.playEffect('sound/majiao');
    horse.stopAllActions();
    tween(horse).call(play('run')).to(GALLOP_SECONDS, { x: away }, 'sineIn').call(done)
      .set({ x: x - 240 }).call(play('walk')).to(1.5, { x }).call(play('idle')).start();
  }
}

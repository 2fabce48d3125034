import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { type Node, tween } from '#engine';
import { ItemCell, setCell, setPrice } from '#kit';
import { request } from '#net/request';
import { type AwardPair, itemType, primeWeaponId } from '#rules/items';
import { bounce } from '#shared/lord/index';
import { PickTray, setOfferedGrade, showHint } from '#shared/picking/index';
import { isKnown } from './record.ts';
import { exchangePrefab, FURNACE_X, ShardButton } from './UI_SbFenjie.prefab.tsx';

/** The qualities that one tap may pick. */
const groups: Record<number, { name: string; colour: string } | undefined> = {
  3: { name: '经典神兵', colour: '#76cd34' },
  4: { name: '优秀神兵', colour: '#3cfdff' },
  5: { name: '史诗神兵', colour: '#ff19e7' },
  6: { name: '传说神兵', colour: '#ffd200' },
  7: { name: '神话神兵', colour: '#ff0202' },
};

const FINEST_GROUP = 7;

const FALL_SECONDS = 0.35;
const SMELT_SECONDS = 0.8;

/** Exchanges spare shards of weapons for diamonds. Shards are named by the id of their weapon's rank. */
export class UI_SbFenjie extends UIController {
  readonly prefab = exchangePrefab;
  private readonly tray = new PickTray(
    () => g_DataMgr.pinfo.weaponry.filter(isKnown).map(({ WeaponryId, ChipNum }) => [WeaponryId, ChipNum]),
    (id) => G.gc.weaponry[id].quality,
  );

  protected override onCreated(): void {
    this.follow(['updateHeroSx'], this.draw);
    this.onButtons({ btn_all: this.pickGroup, btn_fj: this.exchange });
  }

  private draw(): void {
    const { nodes, tray } = this;
    const total = tray.worth((id) => G.gc.weaponry[id].dhnum);
    this.fillShelf(nodes.listContent, tray.spare, 1);
    this.fillShelf(nodes.fjcontent, tray.picked, -1);
    nodes.noShards.active = tray.spare.length + tray.picked.length === 0;
    showHint(nodes.noPick, total === 0, SMELT_SECONDS);
    nodes.btn_fj.active = total > 0;
    setPrice(nodes.fjLabel, { of: itemType.adamaCoin, amount: total, text: `x${total}` });
    setOfferedGrade(nodes.pzzi, groups[tray.offeredGrade(FINEST_GROUP)]);
  }

  /** A tap moves one shard to the other shelf. It has no debounce, so that one can tap quickly. */
  private fillShelf(shelf: Node, shards: readonly AwardPair[], step: number): void {
    shelf.children.forEach((button, index) => button.active = index < shards.length);
    shards.forEach(([id, count], index) => {
      const button = shelf.children.at(index) ?? shelf.addChild(<ShardButton />);
      setCell(button.children[0], [id, count], { clickable: false });
      button.off('click');
      button.on('click', () => {
        this.tray.move(id, step);
        this.showMove();
      });
    });
  }

  private showMove(): void {
    vv.gameMgr.playEffect('sound/shardPick');
    this.draw();
  }

  private pickGroup(): void {
    const offered = this.tray.offeredGrade(FINEST_GROUP);
    if (!offered) return vv.configMgr.addTips('没有可选择的神兵');
    this.tray.pickGrade(offered);
    this.showMove();
  }

  private exchange(): void {
    const melted = this.tray.picked.map(([id]) => id);
    const weaponry = this.tray.picked.map(([id, value]) => ({ key: primeWeaponId(id), value }));
    const emptyPick = this.whileOpen(() => {
      this.tray.clear();
      this.draw();
    });
    request('ResolveWeaponry', { weaponry }, (_reply, { gain }) => {
      emptyPick();
      this.reveal(gain, (done) => {
        vv.gameMgr.playEffect('sound/shardSmelt');
        melted.forEach((id, place) => this.drop(id, place / melted.length));
        this.scheduleOnce(() => bounce(this.nodes.fire), FALL_SECONDS);
        this.scheduleOnce(done, SMELT_SECONDS);
      });
      // The server may have taken a pick whose reply was lost: it must not be sent twice unseen.
    }, (why) => why === 'lost' && emptyPick());
  }

  /** Lets a shard fall into the fire, from the left at a `share` of 0 and from the right at 1. */
  private drop(id: number, share: number): void {
    const shard = <ItemCell size="small" item={[id, 0]} clickable={false} x={560 * share - 240} y={140} />;
    tween(this.nodes.falling.addChild(shard)).delay(0.2 * share)
      .to(FALL_SECONDS, { x: FURNACE_X, y: -50, scale: 0.3, angle: 180 }, 'quadIn').destroyNode().start();
  }
}

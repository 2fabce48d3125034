import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { setCell, setColour, setPrice } from '#kit';
import { request } from '#net/request';
import { itemType, primeWeaponId } from '#rules/items';
import { bounce } from '#shared/lord/index';
import { exchangePrefab, ShardButton } from './UI_SbFenjie.prefab.tsx';

/** The qualities that one tap may pick. The finest is not among them. */
const groups: Record<number, [name: string, colour: string] | undefined> = {
  3: ['经典神兵', '#76cd34'],
  4: ['优秀神兵', '#3cfdff'],
  5: ['史诗神兵', '#ff19e7'],
  6: ['传说神兵', '#ffd200'],
  7: ['神话神兵', '#ff0202'],
};

const SMELT_SECONDS = 0.6;

/** The shards of one weapon, by the id of its rank. */
interface Heap {
  id: number;
  quality: number;
  left: number;
  picked: number;
}

/** Exchanges spare shards of weapons for diamonds. The pick exists only here, until it is sent. */
export class UI_SbFenjie extends UIController {
  readonly prefab = exchangePrefab;
  private readonly picks = new Map<number, number>();

  protected override onCreated(): void {
    this.follow(['updateHeroSx'], this.draw);
    this.onButtons({ btn_all: this.pickGroup, btn_fj: this.exchange });
  }

  private get heaps(): Heap[] {
    return g_DataMgr.pinfo.weaponry.map(({ WeaponryId: id, ChipNum }) => {
      const picked = Math.min(ChipNum, this.picks.get(id) ?? 0);
      return { id, quality: G.gc.weaponry[id].quality, left: ChipNum - picked, picked };
    }).sort((one, other) => one.quality - other.quality);
  }

  private get offeredQuality(): number {
    return this.heaps.find(({ left, quality }) => left > 0 && groups[quality])?.quality ?? 0;
  }

  private draw(): void {
    const { nodes, heaps } = this, group = groups[this.offeredQuality];
    const total = heaps.reduce((sum, { id, picked }) => sum + picked * G.gc.weaponry[id].dhnum, 0);
    this.fillShelf(nodes.listContent, heaps, 'left');
    this.fillShelf(nodes.fjcontent, heaps, 'picked');
    nodes.noShards.active = !heaps.some(({ left }) => left > 0);
    nodes.noPick.active = total === 0;
    nodes.btn_fj.active = total > 0;
    setPrice(nodes.fjLabel, { of: itemType.adamaCoin, amount: total, text: `x${total}` });
    nodes.pzzi.active = group !== undefined;
    if (!group) return;
    nodes.pzzi.setString(group[0]);
    setColour(nodes.pzzi, group[1]);
  }

  /** A tap moves one shard to the other shelf. It has no debounce, so that one can tap quickly. */
  private fillShelf(shelf: Node, heaps: readonly Heap[], count: 'left' | 'picked'): void {
    heaps.forEach((heap, index) => {
      const button = shelf.children.at(index) ?? shelf.addChild(<ShardButton />);
      button.active = heap[count] > 0;
      setCell(button.children[0], [heap.id, heap[count]], { clickable: false });
      button.off('click');
      button.on('click', () => this.pick([[heap.id, heap.picked + (count === 'left' ? 1 : -1)]]));
    });
  }

  private pick(counts: [id: number, count: number][]): void {
    for (const [id, count] of counts) this.picks.set(id, count);
    vv.gameMgr.playEffect('sound/shardPick');
    this.draw();
  }

  private pickGroup(): void {
    const offered = this.offeredQuality;
    if (!offered) return vv.configMgr.addTips('没有可选择的神兵');
    this.pick(
      this.heaps.filter(({ quality }) => quality === offered).map((
        { id, left, picked },
      ) => [id, left + picked]),
    );
  }

  private exchange(): void {
    const weaponry = this.heaps.filter(({ picked }) => picked > 0)
      .map(({ id, picked }) => ({ key: primeWeaponId(id), value: picked }));
    const emptyPick = this.whileOpen(() => {
      this.picks.clear();
      this.draw();
    });
    request('ResolveWeaponry', { weaponry }, (_reply, { gain }) => {
      emptyPick();
      this.reveal(gain, (done) => {
        vv.gameMgr.playEffect('sound/shardSmelt');
        bounce(this.nodes.fire);
        this.scheduleOnce(done, SMELT_SECONDS);
      });
      // The server may have taken a pick whose reply was lost: it must not be sent twice unseen.
    }, (why) => why === 'lost' && emptyPick());
  }
}

import { G } from '#core/G';
import { g_heroRes } from '#core/resPath';
import { assets, type Node, Puppet, tween } from '#engine';
import { backing, Centre, Line, tones } from '#kit';
import type { AwardPair } from '#rules/items';

/** The puppet of the lord, whose skins the mounts are. */
const FIGURES = g_heroRes[0].spinePath;

export const GALLOP_SECONDS = 0.7;

/** The grass on which horses stand, around the middle of the picture. */
const GRASS = { width: 572, height: 372, middle: -36 };

/** The fewer horses there are, the larger they stand. The last has room for all sixteen mounts. */
const formations = [
  { most: 3, across: 3, lines: 1, scale: 0.78 },
  { most: 8, across: 4, lines: 2, scale: 0.64 },
  { most: Infinity, across: 4, lines: 4, scale: 0.5 },
];

/** How high the neck of a horse of scale 1 lies above its hoofs. */
const NECK = 76;

interface Horse {
  node: Node;
  body: Node;
  count: Node;
}

/** The open steppe on which a horse stands for each mount whose shards are picked. Those that leave gallop off. */
export class Meadow {
  private readonly horses = new Map<number, Horse>();
  private readonly herd: Node;
  /** The layer of the numbers: above the whole herd, so that no horse covers one. */
  private readonly counts: Node;

  /** A tap on a horse runs `callBack`, which takes one of its shards out of the selection. */
  constructor(field: Node, private readonly callBack: (id: number) => void) {
    this.herd = field.addChild(<node />);
    this.counts = field.addChild(<node />);
  }

  /** Fetches the pictures of these mounts, so that each is there at the tap that picks it. */
  expect(mounts: readonly number[]): void {
    assets.load('puppet', 'resources', FIGURES, (figures) => {
      for (const id of mounts) assets.prefetchPuppet(figures, G.gc.mount[id].skinID);
    });
  }

  show(picked: readonly AwardPair[]): void {
    const staying = new Set(picked.map(([id]) => id));
    for (const [id, horse] of this.horses) if (!staying.has(id)) this.leave(id, horse);
    const { across, lines, scale } = formations.find(({ most }) => picked.length <= most)!;
    const inLine = Math.min(across, Math.ceil(picked.length / lines));
    const last = Math.ceil(picked.length / inLine) - 1;
    picked.forEach(([id, count], index) => {
      const horse = this.horses.get(id) ?? this.arrive(id);
      const line = Math.floor(index / inLine);
      const inThisLine = Math.min(inLine, picked.length - line * inLine);
      const x = (index % inLine - (inThisLine - 1) / 2) * GRASS.width / across;
      const y = GRASS.middle + (last / 2 - line) * GRASS.height / lines;
      const hoofs = -scale * NECK;
      horse.node.setPosition(x, y);
      horse.body.y = hoofs;
      tween(horse.body).to(0.2, { scale }).start();
      horse.count.setString(`x${count}`);
      horse.count.setPosition(x, y + hoofs - 8);
    });
  }

  private arrive(id: number): Horse {
    const body = <puppet x={-8} scale={0.3} />;
    const count = this.counts.addChild(
      <Centre padding={[0, 10]} height={32} color={tones.ink} use={backing('rounded')}>
        <Line name="label" size="note" tone="cream" />
      </Centre>,
    );
    const node = this.herd.addChild(
      <node name="shard" width={136} height={96} button={0.92}>{body}</node>,
    );
    node.on('click', () => this.callBack(id));
    body.require(Puppet).load(FIGURES, (horse) => {
      horse.setSkin(G.gc.mount[id].skinID);
      horse.setAnimation(0, 'idle', true);
    });
    const horse = { node, body, count };
    this.horses.set(id, horse);
    return horse;
  }

  private leave(id: number, { node, body, count }: Horse): void {
    this.horses.delete(id);
    node.name = 'gone';
    node.off('click');
    count.destroy();
    body.require(Puppet).setAnimation(0, 'run', true);
    tween(node).by(GALLOP_SECONDS, { x: 2 * GRASS.width }, 'sineIn').call(() => node.destroy()).start();
  }
}

/*
 * Lists the brands, soul and horses of one haul and puts the best horse on show above them. When
 * the screen is created, the horses are counted by kind and joined to the other goods as pairs of
 * id and count. The number of pairs decides the size of the cells, and the kinds of horse decide
 * what the showcase holds. `onClose` runs when the screen is disposed of, not when the button is
 * pressed.
 */
import { definePrefab, Puppet } from '#engine';
import { Button, Buttons, Centre, Feast, Grid, NamedCell, setChildren, Showcase } from '#kit';
import { type AwardPair, itemType } from '#rules/items';
import { G } from '../G.ts';
import { guideSteps } from '../guide.ts';
import { g_heroRes } from '../resPath.ts';
import { UIController } from '../screens/UIController.ts';
import { Prize } from './pieces.tsx';

export interface Haul {
  /** Copper, silver and gold horse brands and horse soul, then the horses that were caught. */
  haul: [copper?: number, silver?: number, gold?: number, soul?: number, horses?: { sID: number }[][]];
  onClose?: () => void;
}

const { copperHorseBrand, silverHorseBrand, goldHorseBrand, horseSoul } = itemType;
/** How many large cells fit side by side. */
const FEW = 3;
const lesson = guideSteps({ accept: 315 });

const haulPrefab = definePrefab(
  'prefab/ui/hallUI/UIobtained',
  ['showcase', 'horse', 'content', 'btn_true'],
  () => (
    <Feast title="套马收获">
      <Centre name="showcase">
        <Showcase colour="jade">
          <puppet name="horse" x={-12} y={-150} scale={1.55} />
        </Showcase>
      </Centre>
      <Grid name="content" across={5} gap="none" justify="center" />
      <Buttons>
        <Button name="btn_true" colour="jade">确定</Button>
      </Buttons>
    </Feast>
  ),
);

/** Shows what a visit to the ranch has brought. */
export class UI_obtained extends UIController<Haul> {
  readonly prefab = haulPrefab;

  protected override onCreated(): void {
    const [copper = 0, silver = 0, gold = 0, soul = 0, horses = []] = this.data.haul;
    const { content, btn_true } = this.nodes;
    const mounts = new Map<number, number>();
    // Only the first horse of each group is read, so a group must not be empty. Groups that start
    // with 4, 4 and 7 give `4 → 2` and `7 → 1`.
    for (const [{ sID }] of horses) mounts.set(sID, (mounts.get(sID) ?? 0) + 1);
    const counted: AwardPair[] = [
      [copperHorseBrand, copper],
      [silverHorseBrand, silver],
      [goldHorseBrand, gold],
      [horseSoul, soul],
    ];
    // A spread map yields pairs of id and count, the same shape as the awards. Goods with a count
    // of 0 are left out.
    const items = [...counted.filter(([, count]) => count > 0), ...mounts];
    // Three items still get large named cells; a fourth switches them all to small ones.
    const isFew = items.length <= FEW;
    setChildren(
      content,
      items.map((item) =>
        isFew ? <NamedCell item={item} size="large" tone="cream" /> : <Prize item={item} clickable />
      ),
    );
    this.showBestOf([...mounts.keys()]);
    this.onButtons({ btn_true: this.hide });
    lesson.accept.offer(btn_true);
  }

  /**
   * Ids without a row in the mount table are skipped. Among equals in quality the one caught first
   * wins, as the sort is stable; with no horse the showcase is hidden.
   */
  private showBestOf(mounts: number[]): void {
    const best = mounts.flatMap((id) => G.gc.mount[id] ?? []).sort((a, b) => b.quality - a.quality).at(0);
    this.nodes.showcase.active = best !== undefined;
    if (!best) return;
    // The horses are skins of the lord's puppet, so the skin can be set only once that has loaded.
    this.nodes.horse.require(Puppet).load(g_heroRes[0].spinePath, (horse) => {
      horse.setSkin(best.skinID);
      horse.setAnimation(0, 'idle', true);
    });
  }

  protected override onDispose(): void {
    this.data.onClose?.();
  }
}

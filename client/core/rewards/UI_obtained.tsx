import { definePrefab } from '#engine';
import { Button, Buttons, Feast, Grid, setChildren } from '#kit';
import type { AwardPair } from '#rules/items';
import { guideSteps } from '../guide.ts';
import { UIController } from '../screens/UIController.ts';
import { Prize } from './pieces.tsx';

export interface Haul {
  /** Copper, silver and gold horse brands and horse soul, then the horses that were caught. */
  haul: [copper?: number, silver?: number, gold?: number, soul?: number, horses?: { sID: number }[][]];
  onClose?: () => void;
}

const COPPER_BRAND = 23;
const lesson = guideSteps({ accept: 315 });

const haulPrefab = definePrefab('prefab/ui/hallUI/UIobtained', ['content', 'btn_true'], () => (
  <Feast title="套马收获">
    <Grid name="content" across={5} gap="none" justify="center" />
    <Buttons>
      <Button name="btn_true" colour="jade">确定</Button>
    </Buttons>
  </Feast>
));

/** What a visit to the ranch has brought. */
export class UI_obtained extends UIController<Haul> {
  readonly prefab = haulPrefab;

  protected override onCreated(): void {
    const [copper, silver, gold, soul, horses = []] = this.data.haul, { content, btn_true } = this.nodes;
    const mounts = new Map<number, number>();
    for (const [{ sID }] of horses) mounts.set(sID, (mounts.get(sID) ?? 0) + 1);
    const counted = [copper, silver, gold, soul].map((count = 0, i): AwardPair => [COPPER_BRAND + i, count]);
    const items = [...counted.filter(([, count]) => count > 0), ...mounts];
    setChildren(content, items.map((item) => <Prize item={item} clickable />));
    this.onButtons({ btn_true: this.hide });
    lesson.accept.offer(btn_true);
  }

  protected override onDispose(): void {
    this.data.onClose?.();
  }
}

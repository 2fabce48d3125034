/** The bars of all enemies, drawn by one view above the units: a chicken behind a general still shows its bar. */
import { assets, type Frame, Matrix, Node, type Painter, View } from '#engine';
import type { Field } from '../field.ts';
import { perUnit } from '../registry.ts';
import type { EnemyUnit } from './EnemyUnit.ts';

const pictureOf = (name: string) => assets.frame(`textrue/units/${name}`);

interface BarLook {
  back: Frame | undefined;
  height: number;
  rim: number;
}

const CROWN = 46;
const SHIELD = 0x8fdcff;
const BOSS = 0xff4a4a;
/** An unhurt chicken's bar has nothing to tell. */
const FULL_BAR_ALPHA = 0.35;

const colourOf = (share: number) => share > 0.5 ? 0x78ec66 : share > 0.2 ? 0xffa43c : 0xff5646;

const place = new Matrix();

export class HealthBars extends View {
  private readonly units = new Set<EnemyUnit>();
  private readonly thin: BarLook = { back: pictureOf('barBack'), height: 9, rim: 2 };
  private readonly framed: BarLook = { back: pictureOf('bossBar'), height: 26, rim: 6 };
  private readonly fill = pictureOf('barFill');
  private readonly crown = pictureOf('crown');

  /** Shows the unit's bars for as long as it is on the field. */
  static watch(unit: EnemyUnit): void {
    const { units } = barsOf(unit.field);
    units.add(unit);
    unit.whenGone(() => units.delete(unit));
  }

  paint(painter: Painter): void {
    // The bosses' bars come last, so that nothing covers them.
    for (const unit of this.units) if (unit.figure.isSmall) this.paintBarsOf(unit, painter);
    for (const unit of this.units) if (!unit.figure.isSmall) this.paintBarsOf(unit, painter);
  }

  private paintBarsOf(
    { pictureX, pictureY, figure, health, _curHP, onField }: EnemyUnit,
    painter: Painter,
  ): void {
    if (_curHP === 0 || !onField || !figure.puppet.data) return;
    const { share, _hdNode: shield } = health;
    const { isSmall, barWidth } = figure;
    const { alpha } = painter;
    const look = isSmall ? this.thin : this.framed;
    const left = pictureX - barWidth / 2;
    const y = pictureY + figure.body.y + figure.barHeight;
    if (shield) {
      const above = y + (look.height + this.thin.height) / 2 - this.thin.rim;
      this.paintBar(painter, this.thin, left, above, barWidth, shield.share, SHIELD);
    }
    if (!figure.hasBar) return;
    if (isSmall && share === 1) painter.alpha *= FULL_BAR_ALPHA;
    this.paintBar(painter, look, left, y, barWidth, share, isSmall ? colourOf(share) : BOSS);
    painter.alpha = alpha;
    if (!isSmall) paintStrip(painter, this.crown, 0xffffff, left - CROWN * 0.7, y + 4, CROWN, CROWN, 1);
  }

  private paintBar(
    painter: Painter,
    { back, height, rim }: BarLook,
    left: number,
    y: number,
    width: number,
    share: number,
    colour: number,
  ): void {
    paintStrip(painter, back, 0xffffff, left, y, width, height, 1);
    // The last sliver stays visible for as long as its owner lives.
    const shown = Math.max(0.06, share);
    paintStrip(painter, this.fill, colour, left + rim, y, width - 2 * rim, height - 2 * rim, shown);
  }
}

function paintStrip(
  painter: Painter,
  frame: Frame | undefined,
  tint: number,
  left: number,
  y: number,
  width: number,
  height: number,
  share: number,
): void {
  if (!frame) return;
  painter.tint = tint;
  place.compose(painter.matrix, width * share, 0, 0, -height, left, y + height / 2);
  painter.picture(frame, place, 0, 0, share, 1);
}

const barsOf = perUnit(createOn);

/** Makes the view of a field's bars, just below the numbers. */
function createOn({ numberNode }: Field): HealthBars {
  const node = numberNode.addChild(new Node('hp'));
  node.zIndex = -1;
  return node.addComponent(new HealthBars());
}

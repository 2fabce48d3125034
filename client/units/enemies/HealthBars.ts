/** The bars of all enemies, drawn by one view above the units: a chicken behind a general still shows its bar. */
import { assets, type Frame, Matrix, Node, type Painter, View } from '#engine';
import type { Field } from '../field.ts';
import { perUnit } from '../registry.ts';
import type { EnemyUnit } from './EnemyUnit.ts';

const HEIGHT = 11;
const RIM = 2;
const CROWN = 34;
const SHIELD = 0x8fdcff;

const colourOf = (share: number) => share > 0.5 ? 0x78ec66 : share > 0.2 ? 0xffa43c : 0xff5646;

const place = new Matrix();

export class HealthBars extends View {
  private readonly units = new Set<EnemyUnit>();
  private readonly back = assets.frame('textrue/units/barBack');
  private readonly fill = assets.frame('textrue/units/barFill');
  private readonly crown = assets.frame('textrue/units/crown');

  /** Shows the unit's bars for as long as it is on the field. */
  static watch(unit: EnemyUnit): void {
    const views = ofField(unit.field);
    const { units } = views.bars ??= createOn(unit.field);
    units.add(unit);
    unit.whenGone(() => units.delete(unit));
  }

  paint(painter: Painter): void {
    for (const { node, figure, health, _curHP, onField } of this.units) {
      if (_curHP === 0 || !onField || !figure.puppet.data) continue;
      const { share, _hdNode: shield } = health;
      const y = node.y + figure.body.y + figure.barHeight;
      if (figure.hasBar) this.paintBar(painter, node.x, y, figure.barWidth, share, colourOf(share));
      if (shield) this.paintBar(painter, node.x, y + HEIGHT - RIM, figure.barWidth, shield.share, SHIELD);
      if (figure.hasBar && !figure.isSmall) {
        const left = node.x - figure.barWidth / 2 - CROWN + 3 * RIM;
        paintStrip(painter, this.crown, 0xffffff, left, y + RIM, CROWN, CROWN, 1);
      }
    }
  }

  private paintBar(
    painter: Painter,
    x: number,
    y: number,
    width: number,
    share: number,
    colour: number,
  ): void {
    const left = x - width / 2;
    paintStrip(painter, this.back, 0xffffff, left, y, width, HEIGHT, 1);
    // The last sliver stays visible for as long as its owner lives.
    paintStrip(
      painter,
      this.fill,
      colour,
      left + RIM,
      y,
      width - 2 * RIM,
      HEIGHT - 2 * RIM,
      Math.max(0.06, share),
    );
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

const ofField = perUnit((): { bars?: HealthBars } => ({}));

/** Just below the numbers. */
function createOn({ numberNode }: Field): HealthBars {
  const node = numberNode.addChild(new Node('hp'));
  node.zIndex = -1;
  return node.addComponent(new HealthBars());
}

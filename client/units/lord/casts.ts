/** The lord's seven active skills. The five passive ones are read where generals' stats and hits are computed. */
import type { LordSkillRow } from '#content/tables/lord/skills';
import { CLEANSE } from '#shared/lord/lordSkills';
import { Component, Node, type Point } from '#engine';
import { Aura, showRim, skillEffectPath } from '../effects/index.ts';
import type { Field } from '../field.ts';
import type { HitMoments } from '../moments.ts';
import { buffRow } from '../rows.ts';
import { levelBuff } from './rows.ts';
import { skillEffect } from './skillEffect.ts';

type Cast = (field: Field, row: LordSkillRow, place: Point) => void;

const middle = { x: 0, y: 0 };

function strike(field: Field, row: LordSkillRow, place: Point, moments: HitMoments = {}): skillEffect {
  return new skillEffect(field, row, moments, place).play(skillEffectPath(row.spineEffect));
}

/** 万箭齐发 */
const arrows: Cast = (field, row, place) => strike(field, row, place).wave = 'blood';

/** 雷电术 */
const lightning: Cast = (field, row, place) =>
  strike(field, row, place, { beforeFormula: ({ target }) => target.showXY(buffRow(row.buffid)?.time ?? 0) });

const meteors = [[0, 458], [-156, 226], [156, 226], [-156, -5], [156, -5], [0, -226]];
const SKY = 'meteors';
const METEOR_GAP = 0.2;
const BURN_SECONDS = 5;

function burnGround(field: Field, row: LordSkillRow, place: Point): void {
  const share = (buffRow(row.buffid)?.value ?? 100) / 100;
  const moments: HitMoments = { beforeNumber: (hit) => void (hit.damage = Math.floor(hit.damage * share)) };
  const zone = new skillEffect(field, row, moments, place, field.groundNode);
  zone.stand(skillEffectPath(row.effectID), BURN_SECONDS).schedule(zone.checkAttack, 1);
}

/** 火攻: the fire balls still to fall wait on the skills' layer, so that they go when that is cleared. */
const fireAttack: Cast = (field, row) => {
  const sky = field.gameNode.addChild(new Node(SKY)).addComponent(new Component());
  for (const [index, [x, y]] of meteors.entries()) {
    sky.scheduleOnce(() => {
      strike(field, row, { x, y }).struck = () => burnGround(field, row, { x, y });
      if (index === meteors.length - 1) sky.node.destroy();
    }, index * METEOR_GAP);
  }
};

/** 战鼓齐鸣 and 净化 */
const blessGenerals: Cast = (field, row) => {
  strike(field, row, { x: 0, y: 150 });
  for (const general of field._szwjArr) general.byLordSkill(row, levelBuff(row)?.id ?? 0);
};

function freezing(seconds: number): HitMoments {
  return {
    beforeFormula({ target }) {
      if (target._curHP > 0 && (target.isBigBoss || target._mianyTime <= 0)) target.freeze(seconds);
    },
  };
}

/** 冰冻 */
const frost: Cast = (field, row) => strike(field, row, middle, freezing(levelBuff(row)?.time ?? 0));

/** The small frost of a skin. A big boss stays frozen as long as by the whole skill. */
export function frostNova(field: Field, row: LordSkillRow, place: Point): void {
  const [small, whole] = [freezing(2), freezing(levelBuff(row)?.time ?? 0)];
  const moments: HitMoments = {
    beforeFormula: (hit) => (hit.target.isBigBoss ? whole : small).beforeFormula?.(hit),
  };
  new skillEffect(field, row, moments, place).play('textrue/skilleffect/bingdong', 'boom').reach = 100;
}

/** Slows whoever is inside, for no longer than it stands. */
class Whirlwind extends Component {
  constructor(private readonly field: Field, private readonly aura: Aura) {
    super();
  }

  override update(): void {
    this.aura.spread(this.field._monsterArr);
  }

  override onDestroy(): void {
    this.aura.withdraw(this.field._monsterArr);
  }
}

/** 飓风 */
const tornado: Cast = (field, row, place) => {
  const slow = levelBuff(row);
  if (!slow) return;
  const { node } = new skillEffect(field, row, {}, place)
    .stand(skillEffectPath(row.spineEffect), slow.time / field.speedRate);
  showRim(node, row.distance, 'ice');
  node.addComponent(new Whirlwind(field, new Aura(node, row.distance, [slow.id])));
};

const casts: Record<number, Cast | undefined> = {
  1: arrows,
  2: lightning,
  3: fireAttack,
  4: blessGenerals,
  5: frost,
  6: tornado,
  [CLEANSE]: blessGenerals,
};

export function castLordSkill(field: Field, row: LordSkillRow, place: Point = middle): void {
  casts[row.id]?.(field, row, place);
}

/** Takes away the lord's skills that still play above the units. Ground that burns goes on burning. */
export function endLordSkills({ gameNode }: Field): void {
  for (const node of gameNode.children.slice()) {
    if (node.name === SKY || node.getComponent(skillEffect)) node.destroy();
  }
}

/** The cleanse comes back sooner with every level. */
export const cooldownOf = (row: LordSkillRow) =>
  row.CD - (row.id === CLEANSE ? levelBuff(row)?.time ?? 0 : 0);

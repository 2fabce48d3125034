import type { WingEntry } from '#protocol/messages/lord/wings';
import { afterDevouring, foodValue, LAST_WING_LEVEL, type WingGrowth } from '#rules/lord/wings';
import { levelsOf, wings } from './record.ts';

/** One pair that can be devoured: raised wings themselves, or a spare copy. */
export interface Material extends WingGrowth {
  id: number;
  isWorn: boolean;
  /** The same whenever the list is rebuilt, so that a mark stays with its material. */
  key: string;
}

function materialsOf({ cfgId: id, chip, level, exp }: WingEntry, eater: number): Material[] {
  const spares = Array.from({ length: chip }, (_, copy) => ({
    id,
    level: 1,
    exp: 0,
    isWorn: false,
    key: `${id} spare ${copy}`,
  }));
  return id !== eater && level > 1
    ? [{ id, level, exp, isWorn: id === wings.inUse, key: `${id} raised` }, ...spares]
    : spares;
}

/** What the player has marked for one pair of wings to devour. */
export class Meal {
  private readonly marks = new Set<string>();

  constructor(private readonly wingId: number) {}

  /** All that this pair could devour, the highest levels first. */
  get materials(): Material[] {
    return wings.owned.flatMap((entry) => materialsOf(entry, this.wingId)).sort((one, other) =>
      other.level - one.level
    );
  }

  /** The materials without the worn pair, which is devoured only when it is marked by hand. */
  get unworn(): Material[] {
    return this.materials.filter(({ isWorn }) => !isWorn);
  }

  get marked(): Material[] {
    return this.materials.filter((material) => this.isMarked(material));
  }

  isMarked({ key }: Material): boolean {
    return this.marks.has(key);
  }

  toggle({ key }: Material): void {
    if (!this.marks.delete(key)) this.marks.add(key);
  }

  clear(): void {
    this.marks.clear();
  }

  /** Marks the unworn materials in their order, until the last level would be reached. */
  markAll(): void {
    this.clear();
    let food = 0;
    for (const material of this.unworn) {
      if (afterDevouring(levelsOf(this.wingId), this.eater, food).level >= LAST_WING_LEVEL) return;
      this.marks.add(material.key);
      food += foodValue(levelsOf(material.id), material);
    }
  }

  /** The growth of the pair that devours. Wings that are not owned are shown at their first level. */
  get eater(): WingGrowth {
    return wings.WingMap[this.wingId] ?? { level: 1, exp: 0 };
  }

  /** `total` is the experience with that of the marked; `span` is what fills the levels up to the one after `level`. */
  preview() {
    const { eater } = this;
    const rows = levelsOf(this.wingId);
    const food = this.marked.reduce((sum, material) => sum + foodValue(levelsOf(material.id), material), 0);
    const { level, exp, gold } = afterDevouring(rows, eater, food);
    const span = rows.slice(eater.level - 1, level).reduce((sum, { upExp }) => sum + upExp, 0);
    return { level, gold, span, total: eater.exp + food, wastes: level >= LAST_WING_LEVEL && exp > 0 };
  }

  toRequest() {
    const wingList: number[] = [];
    const wingChipMap: Record<number, number> = {};
    for (const { id, level } of this.marked) {
      if (level > 1) wingList.push(id);
      else wingChipMap[id] = (wingChipMap[id] ?? 0) + 1;
    }
    return { wingId: this.wingId, wingList, wingChipMap };
  }
}

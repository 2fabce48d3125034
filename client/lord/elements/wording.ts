/** How the tray names its elements and attributes. */
import { G } from '#core/G';
import { attributesOf } from '#rules/lord/elements';
import { elements, rowsOf } from './record.ts';

export const elementLooks: Record<number, [name: string, colour: string]> = {
  1: ['金', '#ffe400'],
  2: ['木', '#6bff43'],
  3: ['水', '#27f2ff'],
  4: ['火', '#ff0000'],
  5: ['土', '#ff8160'],
};

/** The attributes for which the tray has other words than the table `enumeration`. */
const ownWords: Record<number, string | undefined> = { 3: '防御', 18: '防御加成', 27: '暴击抵抗' };

function attributeLine(attribute: number, value: number): string {
  const { remark, valueType } = G.gc.enumeration[attribute];
  return `${ownWords[attribute] ?? remark.replace(':', '')}+${
    valueType === '万分比' ? `${value / 100}%` : value
  }`;
}

/** One line for each attribute that an element can give, with what it gives so far. */
export function attributeLines(type: number): string[] {
  const sums = attributesOf(elements.reachedOf(type));
  return Object.keys(attributesOf(rowsOf(type))).map(Number).map((key) => attributeLine(key, sums[key] ?? 0));
}

/** The name of one of the lord's attributes in duels. */
export interface AttributeNameRow {
  enumeration: string;
  remark: string;
  /** A plain value, or ten-thousandths. */
  valueType: '固定值' | '万分比';
}

const names = {
  1: '生命',
  2: '攻击',
  3: '护甲',
  4: '暴击率',
  5: '暴击伤害',
  6: '破甲',
  7: '速度',
  8: '生命吸取',
  9: '反伤',
  10: '命中',
  11: '闪避',
  12: '技能减伤',
  13: '技能增伤',
  14: '普攻减伤',
  15: '爆伤减少',
  16: '生命加成',
  17: '攻击加成',
  18: '护甲加成',
  20: '技能减伤加成',
  21: '普攻减伤加成',
  22: '反伤加成',
  23: '技能增伤加成',
  25: '速度加成',
  26: '最终伤害加成',
  27: '暴击抗性',
};

const plainValues = [1, 2, 3, 7, 9, 12, 13, 14];

export const attributeNames = Object.entries(names).map(([enumeration, name]): AttributeNameRow => ({
  enumeration,
  remark: `${name}:`,
  valueType: plainValues.includes(Number(enumeration)) ? '固定值' : '万分比',
}));

/** An attribute with its value in words, such as "护甲+10" or "生命加成+30%". */
export function attributeText(attribute: number, value: number): string {
  const amount = plainValues.includes(attribute) ? value : `${value / 100}%`;
  return `${names[attribute as keyof typeof names]}+${amount}`;
}

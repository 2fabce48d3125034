import { noRows } from './rows.ts';

export interface TokenRow {
  id: number;
  name: string;
  star: number;
}

export const token = ['黑铁令牌', '青铜令牌', '黄金虎符', '朱雀令牌', '玄武令牌', '圣龙令牌', '帝王圣令'].map(
  (name, index): TokenRow => ({ id: 3000 + index, name, star: index + 1 }),
);

/** A skill that refining can put on a token. */
export interface RefinementRow {
  skillGroup: number;
  skillId: number;
  skillName: string;
  skillQuality: number;
  des: string;
  /** The buff of a triggered skill. */
  TokenSkillId: number | '';
  /** Kind 0 is a triggered skill; the others are numbers of `Generalsx`. */
  skillValue: [kind: number, value: number];
}

export const tokenTables = { token, Refinement: noRows<RefinementRow>() };

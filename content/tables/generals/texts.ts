/** What the skill pages say of each rank, made from the same kits and gifts that the battle uses. */
import { generalSayings } from '../items/sayings.ts';
import { generalNpc } from './cast.ts';
import { giftsOf, type RankGift } from './growth.ts';
import { kits } from './kits/index.ts';
import { sparesBosses } from './kits/kit.ts';
import { veteranBuff } from './skills.ts';
import type { GeneralRow, SkillTextRow } from './types.ts';

const GIFT_TEXTS: Record<RankGift['stat'], string> = {
  atkB: '攻击加成+#%',
  crit: '暴击率+#%',
  critdmg: '暴击伤害+#%',
  aspd: '攻速+#%',
  penetrate: '破甲+#%',
  range: '射程+#码',
};

const MILESTONES: [rank: number, text: string][] = [
  [30, `技能范围+${veteranBuff.value}码`],
  [35, `对首领伤害+10%${sparesBosses}`],
  [40, '技能冷却-10%'],
  [45, '暴击率+10%'],
  [50, '暴击伤害+40%'],
  [55, '暴击率+20%'],
  [60, '射程+30码'],
];

/** What the skill pages call a big skill whose name in the table says nothing. */
const spokenNames: Record<number, string | undefined> = { 63: '陷阵冲锋' };

export const wjSkillStr: SkillTextRow[] = kits.map(({ id, text, talentText, big }) => {
  const { quality } = generalNpc[id - 1];
  const row: SkillTextRow = { id };
  const tell = (rank: number, order: string, icon = `talent_${id}`) => {
    row[`order${rank}`] = order;
    row[`icon${rank}`] = icon;
  };
  tell(0, text, `attack_${id}`);
  if (talentText) tell(1, talentText);
  if (big) {
    const ranks = quality === 5 ? [3, 5] : [3, 5, 7];
    ranks.forEach((rank, grade) =>
      tell(rank, `${spokenNames[id] ?? big.name}：${big.grade(grade).text}冷却${big.CD}秒。`, `great_${id}`)
    );
  }
  for (const { rank, stat, value } of giftsOf(quality))
    tell(rank, GIFT_TEXTS[stat].replace('#', String(value)));
  for (const [rank, order] of MILESTONES) tell(rank, order);
  return row;
});

const soldForEssence = [53, 54, 55];

/** The event that gives each of the other generals who can't be recruited. */
const events: Record<number, string | undefined> = {
  56: '金龙送福',
  57: '妖鸡宝藏',
  58: '秘境',
  59: '藏宝阁',
  60: '妖鸡宝藏',
  61: '大富翁',
  62: '砸金蛋',
  63: '幸运扭蛋',
};

function sourceOf({ id, quality }: GeneralRow): string {
  if (quality < 7) return '招募获得';
  return soldForEssence.includes(id) ? '精华商店兑换' : `${events[id]}获得`;
}

/** `get` says where a general comes from. */
export const heroNameStr = generalNpc.map((general) => ({
  id: general.id,
  name: general.name,
  get: sourceOf(general),
  saying: generalSayings[general.id - 1],
}));

/** The lord's titles. */
import { type AwardPair, itemType } from '#rules/items';
import { type TitleGoal, titleGoals, type TitleLine, titleTargets } from '#rules/lord/titles';
import { generalNpc } from '../generals/cast.ts';

export interface TitleRow {
  id: number;
  name: string;
  /** One of `titleGoals`. */
  type: number;
  skin: string;
  /** The goal in words, and its numbers. Generals are named by their item types. */
  Content: string;
  /**
   * Their meaning depends on the goal: a count, the id of an arena grade, the item types of the
   * generals, or two numbers for `mythical`, 5 generals and rank 3.
   */
  jdNum: number[];
  /** The text of the bonus. */
  price: string;
  Reward: AwardPair[];
  /** Who gets a bonus, joined by "&", and the bonuses in the same order. */
  value_type: string;
  /**
   * A bonus is written as "key,value", and several are joined by "|". The whole list is repeated
   * for each target, so a title for both the generals and the lord has
   * "harmbonus,10&harmbonus,10".
   */
  bonutype: string;
}

type Bonuses = Partial<Omit<TitleLine, 'id'>>;
type Target = keyof typeof titleTargets;
/**
 * The words end up in `Content` and the numbers in `jdNum`. Where a goal is written out by hand,
 * nothing checks that the two agree, so change them together.
 */
type Goal = [kind: TitleGoal, words: string, ...numbers: number[]];

/**
 * The words count in units of 10,000: 50,000 reads as 5. A count that is no multiple of 10,000
 * would show a fraction.
 */
const kills = (count: number): Goal => ['kills', `消灭${count / 10_000}万只妖鸡`, count];
const stage = (count: number): Goal => ['stage', `通过第${count}关`, count];
/**
 * The words cannot be derived from the id here, so each call has to pass a matching pair.
 */
const grade = (id: number, words: string): Goal => ['arenaGrade', `竞技场达到${words}`, id];
const generals = (count: number): Goal => ['generals', `拥有${count}名武将`, count];

/** `worth` sizes the reward. */
const entries: [name: string, skin: number, goal: Goal, worth: number, who: Target[], bonuses: Bonuses][] = [
  ['杀鸡学徒', 1, kills(10_000), 1, ['generals'], { atkpro: 3 }],
  ['拔毛能手', 2, kills(50_000), 2, ['generals'], { atkpro: 6 }],
  ['鸡见愁', 3, kills(100_000), 3, ['generals'], { atkpro: 10 }],
  ['万鸡克星', 4, kills(500_000), 5, ['generals'], { atkpro: 12 }],
  ['初出茅庐', 5, stage(300), 1, ['lord'], { hppro: 5 }],
  ['过五关', 6, stage(1000), 2, ['lord'], { hppro: 10 }],
  ['斩六将', 7, stage(5000), 4, ['lord'], { hppro: 15 }],
  ['千里走单鸡', 8, stage(10_000), 6, ['lord'], { hppro: 20 }],
  ['擂台新秀', 20, grade(20201, '校尉段位'), 1, ['lord'], { atkpro: 5, hppro: 5 }],
  ['擂台好手', 19, grade(20301, '督尉段位'), 2, ['lord'], { atkpro: 8, hppro: 8 }],
  ['擂台霸主', 18, grade(20401, '将军段位'), 3, ['lord'], { atkpro: 12, hppro: 12 }],
  ['擂台之王', 17, grade(20501, '统帅段位'), 5, ['lord'], { atkpro: 15, hppro: 15 }],
  ['求贤若渴', 10, generals(45), 2, ['lord'], { atkpro: 5, aspdpro: 5 }],
  ['群英荟萃', 16, generals(60), 4, ['lord'], { atkpro: 10, critpro: 10, aspdpro: 10 }],
  ['义薄云天', 9, ['named', `拥有${names(9)}`, 109], 2, ['lord'], { critpro: 5, critdmgpro: 5 }],
  ['人中吕布', 11, ['named', `拥有${names(7)}`, 107], 2, ['warriors'], { critpro: 5, critdmgpro: 5 }],
  ['三国聚首', 12, ['named', `拥有${names(10, 23, 33)}`, 110, 123, 133], 3, ['generals'], {
    atkpro: 5,
    critpro: 5,
    critdmgpro: 5,
  }],
  ['五虎上将', 13, ['mythical', '5名神话武将达到3阶', 5, 3], 4, ['generals'], {
    atkpro: 5,
    critdmgpro: 5,
    aspdpro: 5,
  }],
  ['百战百胜', 14, ['arenaWin', '竞技场获胜100场', 100], 2, ['lord'], { hppro: 5, atkpro: 5, critpro: 5 }],
  ['屠魔勇士', 21, ['worldBossKill', '击杀1次世界BOSS', 1], 2, ['generals'], { increaseBpro: 10 }],
  ['名片印不下', 22, ['titles', '拥有20个称号', 20], 6, ['generals', 'lord'], { harmbonus: 10 }],
  ['绝世三杰', 24, ['peerless', '拥有3名至尊武将', 3], 5, ['generals'], {
    atkpro: 10,
    critpro: 10,
    critdmgpro: 10,
  }],
  ['一统天下', 15, ['warFirst', '三国争霸夺得第1名', 1], 6, ['generals'], {
    atkpro: 15,
    penetratepro: 15,
    aspdpro: 15,
  }],
  ['四海独尊', 23, ['ladderFirst', '跨服竞技夺得第1名', 1], 6, ['lord'], {
    atkpro: 15,
    hppro: 15,
    aspdpro: 15,
  }],
];

/**
 * This has to stay a function declaration: `entries` calls it from further up while the module
 * loads, when a `const` would not be ready yet. An id that no general has leaves a gap in the text
 * instead of an error.
 */
function names(...ids: number[]): string {
  return ids.map((id) => generalNpc.find((general) => general.id === id)?.name).join('、');
}

const targetWords: Record<Target, string> = { generals: '全体武将', lord: '主公', warriors: '战士' };
/**
 * The `Record` type makes the compiler ask for a word here as soon as `TitleLine` gains a bonus.
 */
const bonusWords: Record<keyof Bonuses, string> = {
  atkpro: '攻击',
  hppro: '生命',
  critpro: '暴击率',
  critdmgpro: '暴击伤害',
  aspdpro: '攻速',
  penetratepro: '破甲',
  armorpro: '护甲',
  harmbonus: '对妖鸡伤害',
  increaseBpro: '对妖鸡首领伤害',
};

/** The lord's speed grows by points, and his damage by no title: the text names the first target alone. */
function bonusText([target]: Target[], bonuses: Bonuses): string {
  // The parts keep the order in which the bonuses are written in `entries`. For the lord, an
  // `aspdpro` of 5 reads as speed +5 without a percent sign; for the generals it is attack speed
  // with one.
  const parts = Object.entries(bonuses).map(([key, value]) =>
    key === 'aspdpro' && target === 'lord' ? `速度+${value}` : `${bonusWords[key as keyof Bonuses]}+${value}%`
  );
  return targetWords[target] + parts.join('，');
}

/**
 * Stands below the word tables because `bonusText` reads them as soon as this runs. The id follows
 * the index while the skin is given: the ninth title has the id 1000109 and the skin `t20`. A
 * title inserted higher up therefore shifts the ids of those after it. A `worth` of 6 pays 300,
 * 1200 and 1200 coins.
 */
export const title = entries.map((
  [name, skin, [kind, Content, ...jdNum], worth, who, bonuses],
  index,
): TitleRow => ({
  id: 1000101 + index,
  name,
  type: titleGoals[kind],
  skin: `t${skin}`,
  Content,
  jdNum,
  price: bonusText(who, bonuses),
  Reward: [
    [itemType.yxCoin, 50 * worth],
    [itemType.skinCoin, 200 * worth],
    [itemType.relicCoin, 200 * worth],
  ],
  value_type: who.map((target) => titleTargets[target]).join('&'),
  bonutype: who.map(() => Object.entries(bonuses).join('|')).join('&'),
}));

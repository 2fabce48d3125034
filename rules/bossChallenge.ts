import type { AwardPair } from './items.ts';

export interface BossRow extends Record<`${'skill' | 'describe'}${1 | 2 | 3}`, string> {
  id: number;
  name: string;
  /** The general whose figure the boss wears. */
  skin: number;
  /** The chapter on whose map the boss is fought. */
  chapter: number;
  /** How many main stages must be cleared to open the boss. */
  chapterA: number;
  /** The boss's one spawn entry: enemy, level, delay, lane. */
  lvArr1: [number, number, number, number][];
  reward: AwardPair[];
  /** The recommended power. */
  recommend: number;
  /** Tries a day without privileges. */
  maxCount: number;
  /** The boss's row in the table of enemies. */
  base: number;
}

type Entry = [
  name: string,
  skin: number,
  stage: number,
  level: number,
  gold: number,
  exp: number,
  power: number,
  skills: string,
];

const entries: Entry[] = [
  ['黄巾首领:张角', 12, 60, 480, 30000, 1000, 46000, '五雷轰顶 闪电护盾'],
  ['黑暗魔君:董卓', 5, 120, 3080, 50000, 2000, 103000, '醉拳 豪饮'],
  ['绝世舞姬:貂蝉', 11, 300, 6680, 70000, 3000, 226000, '分身 群体魅惑'],
  ['昭甄皇后:甄姬', 4, 500, 10980, 90000, 4000, 349000, '寒冰护甲 霜冻'],
  ['赤练仙子:小乔', 3, 700, 27980, 110000, 5000, 472000, '飓风 御风'],
  ['仁德义枪:刘备', 8, 900, 50980, 140000, 6000, 595000, '仁德 冲刺 帝王血脉'],
  ['召虎将军:张辽', 22, 1200, 75980, 170000, 7000, 861600, '奇袭 刀盾'],
  ['横刀立马:张飞', 6, 1500, 95980, 200000, 8000, 1128200, '狮子吼 铁布衫 屏障'],
  ['苍天翔龙:赵云', 10, 1800, 110980, 230000, 9000, 1394800, '横扫千军 冲阵 吸血枪'],
  ['天下无敌:吕布', 7, 2100, 135980, 260000, 10000, 1661400, '霸体 威慑 无双'],
  ['天籁弦音:蔡文姬', 18, 2600, 186980, 300000, 12000, 1928000, '快速治疗 自愈 悲歌'],
  ['黄须狂狮:曹彰', 28, 3100, 238980, 340000, 14000, 2194000, '疾风步 禁锢之箭 狙击'],
  // 曹操's low level is intended: he is a breather between two harder bosses.
  ['命世之才:曹操', 23, 3600, 28980, 380000, 16000, 2461200, '枭雄 王之霸气'],
  ['千伤战神:周泰', 19, 4100, 320980, 420000, 18000, 2727800, '出生入死 不屈'],
  ['冢虎鬼才:司马懿', 24, 4600, 370980, 460000, 20000, 2994000, '邪术 诡道 绝唱'],
  ['虎痴将军:许褚', 20, 5400, 420980, 550000, 22000, 3261000, '鲁莽 双锤击'],
  ['古之恶来:典韦', 25, 6200, 470000, 640000, 24000, 3527000, '狂暴 致命投掷'],
  ['一时瑜亮:周瑜', 13, 7000, 520000, 730000, 26000, 3701000, '火焰护盾 炎爆新星'],
  ['卧龙先生:诸葛亮', 26, 7800, 570000, 820000, 28000, 4066000, '奇门遁甲 占星术'],
  ['江东帝王:孙权', 31, 8600, 620000, 910000, 30000, 4327000, '制衡 重甲'],
];

const descriptions: Record<string, string> = {
  五雷轰顶: '召来五道天雷，眩晕附近的武将',
  闪电护盾: '雷光缠身，护甲比在主线中更厚',
  醉拳: '借着酒劲乱打，降低附近武将的攻击',
  豪饮: '酒肉养出一身厚膘，走得慢却很耐打',
  分身: '幻化出两个分身，持续5秒',
  群体魅惑: '分身与真身一同起舞，引得武将打错目标',
  寒冰护甲: '以寒冰为甲，受到的伤害降低',
  霜冻: '冰甲在身时，攻击她的武将可能被寒气拖慢',
  飓风: '放出三道旋风，大幅降低武将的攻速',
  御风: '乘风而行，脚步比多数首领轻快',
  仁德: '好言相劝，让两名武将放下武器',
  冲刺: '短时间内大幅提升移动速度',
  帝王血脉: '汉室之后，护甲比在主线中更厚',
  奇袭: '行军迅速，比其他首领走得更快',
  刀盾: '举起刀盾，格挡受到的攻击',
  狮子吼: '一声怒吼，眩晕附近的武将',
  铁布衫: '皮糙肉厚，受到的伤害降低',
  屏障: '八尺之躯就是屏障，护甲比在主线中更厚',
  横扫千军: '长枪横扫，降低附近武将的攻速',
  冲阵: '挺枪冲锋，短时间内大幅加速',
  吸血枪: '枪锋饮血，越战越勇，是脚程最快的首领之一',
  霸体: '5秒内难以被控制，受到的伤害降低',
  威慑: '怒目而视，降低附近武将的攻击',
  无双: '人中吕布，护甲比在主线中更厚',
  快速治疗: '弹奏一曲，偶尔恢复一丝生命',
  自愈: '受到攻击时有几率恢复生命',
  悲歌: '琴声不绝，拖得越久，她恢复的生命越多',
  疾风步: '疾行如风，短时间内大幅加速',
  禁锢之箭: '射出带牢笼的箭，困住三名武将',
  狙击: '能从很远的地方射中武将',
  枭雄: '获得一面吸收伤害的护盾，破碎时眩晕附近的武将',
  王之霸气: '霸气外露，受到的减速效果减半',
  出生入死: '身经百战，持续恢复生命',
  不屈: '受到致命伤害后，仍能再战片刻',
  邪术: '诅咒附近的武将，降低他们的攻击',
  诡道: '受到攻击时有几率召唤鸡肋',
  绝唱: '鸡肋倒下时，恢复自身生命',
  鲁莽: '伤得越重，跑得越快',
  双锤击: '掷出双锤，眩晕被砸中的武将',
  狂暴: '陷入狂暴，移速提高，受到的伤害降低',
  致命投掷: '掷出短戟，摧毁最近的栅栏',
  火焰护盾: '烈焰环身，降低身边武将的攻击',
  炎爆新星: '引爆烈焰，定住武将并烧毁栅栏',
  奇门遁甲: '受到攻击时有几率遁入八门，3秒内不受伤害',
  占星术: '召来流星，眩晕至多三名武将',
  制衡: '伤得越重走得越快，护甲也越薄',
  重甲: '身披重甲，护甲提高50%',
};

/** The bosses of the boss challenge, in the order in which they open. */
export const g_BOSSArr: readonly BossRow[] = entries.map(
  ([name, skin, chapterA, level, gold, exp, recommend, skills], index) => {
    const base = 520 + index;
    const [skill1, skill2, skill3 = ''] = skills.split(' ');
    return {
      id: index + 1,
      name,
      skin,
      chapter: index + 1,
      chapterA,
      lvArr1: [[base, level, 1, 0]],
      reward: [[1, gold], [2, 60], [6, exp]],
      recommend,
      maxCount: 1,
      base,
      skill1,
      skill2,
      skill3,
      describe1: descriptions[skill1],
      describe2: descriptions[skill2],
      describe3: descriptions[skill3] ?? '',
    };
  },
);

/** The tries at a boss of whom the server has said nothing. */
const UNKNOWN_TRIES = 3;

/** How many tries are left at a boss. `tries` has what the server has said, by the boss's id. */
export const triesLeft = (tries: Readonly<Record<number, number | undefined>>, bossId: number): number =>
  tries[bossId] ?? UNKNOWN_TRIES;

/** The price in jade of a sweep beyond the day's free ones. */
export const SWEEP_PRICE = 20;

export const sweepCost = (count: number, freeSweeps: number) => SWEEP_PRICE * Math.max(0, count - freeSweeps);

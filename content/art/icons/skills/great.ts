/** The signs of the generals' great skills and of the lord's skills. */
import { blood, flame, frost, gold, ivory, skin, steel } from './colours.ts';
import { rain, type SkillLook } from './medallion.ts';

/** The great skills, by the general's number. */
export const greatSkills: Record<number, SkillLook> = {
  // 咆哮
  6: { tone: 'strike', effect: 'sound', signs: [], face: 'beard' },
  // 无双
  7: { tone: 'strike', effect: 'spin', signs: [['halberd', steel, 0, 0, 82, 40]] },
  // 武圣
  9: {
    tone: 'heal',
    effect: 'rise',
    signs: [['glaive', steel, 14, -4, 58, 26], ['dragon', gold, -9, 8, 50]],
  },
  // 破军
  10: {
    tone: 'strike',
    effect: 'speed',
    signs: [
      ['spear', '#f2b0a0', -11, -9, 66, 58],
      ['spear', '#ffd8c8', -4, 2, 70, 58],
      ['spear', steel, 3, 14, 74, 58],
    ],
  },
  // 烈焰击
  13: { tone: 'fire', effect: 'burst', signs: [['flame', flame, 2, 0, 70, 30]] },
  // 火神
  16: { tone: 'fire', effect: 'rise', signs: [['flame', flame, 0, -1, 66], ['sword', steel, 0, 6, 54]] },
  // 地动山摇
  19: { tone: 'quake', effect: 'cracks', signs: [['anchor', steel, 0, -4, 62]] },
  // 裸衣
  20: { tone: 'boost', effect: 'rays', signs: [['arm', skin, 0, 0, 68]] },
  // 王之剑道
  23: { tone: 'strike', effect: 'fall', signs: rain('sword', steel, 44, 200) },
  // 天纵鬼才
  24: { tone: 'curse', effect: 'field', signs: [['claw', '#e6dcf2', 0, -3, 70]] },
  // 杀神再临
  25: { tone: 'strike', effect: 'burst', signs: [['axes', '#c9d2de', 0, 0, 68], ['drop', blood, 0, 22, 24]] },
  // 借东风
  26: { tone: 'wind', effect: 'rise', signs: [['fan', ivory, 0, -9, 56], ['wind', '#bff0e6', 0, 20, 46]] },
  // 百步穿杨
  27: {
    tone: 'boost',
    effect: 'flat',
    signs: [['target', '#ff8a6a', -4, 4, 66], ['arrow', steel, 11, -11, 56, 180]],
  },
  // 急速射击
  28: {
    tone: 'boost',
    effect: 'speed',
    signs: [
      ['arrow', '#ffe9b0', 4, -17, 46, 45],
      ['arrow', ivory, 10, 0, 52, 45],
      ['arrow', '#ffe9b0', 4, 17, 46, 45],
    ],
  },
  // 流星乱舞
  32: {
    tone: 'curse',
    effect: 'spin',
    signs: [['spikeball', '#c9d2de', -12, 10, 46], ['spikeball', gold, 15, -12, 38, 160]],
  },
  // 大杀四方
  33: { tone: 'boost', effect: 'burst', signs: [['swords', steel, 0, 0, 74]] },
  // 厚积薄发
  34: { tone: 'wind', effect: 'rays', signs: [['scroll', ivory, 0, 8, 56], ['up', gold, 0, -16, 44]] },
  // 蛮族之力
  35: { tone: 'quake', effect: 'rays', signs: [['bull', '#ffd9a8', 0, 0, 66]] },
  // 轮刃舞
  36: { tone: 'fire', effect: 'spin', signs: [['wheel', '#ffe9b0', 0, 0, 62]] },
  // 横扫千军
  37: { tone: 'strike', effect: 'slash', signs: [['spear', steel, 0, 5, 72, 68]] },
  // 铁索连环
  38: {
    tone: 'shadow',
    effect: 'flat',
    signs: [['chain', '#c3cbd8', 0, -13, 62, 28], ['chain', '#eaf1f8', 0, 13, 62, -28]],
  },
  // 天妒英才
  39: {
    tone: 'shadow',
    effect: 'flat',
    signs: [['cloud', '#b9b4cc', 0, -9, 64], ['star', frost, -14, 22, 22], ['star', frost, 13, 25, 18]],
  },
  // 无懈可击
  40: { tone: 'guard', effect: 'ring', signs: [['shield', steel, 0, 0, 54]] },
  // 江东霸主
  44: { tone: 'boost', effect: 'rise', signs: [['tiger', ivory, 0, 2, 56]] },
  // 八卦奇门
  46: { tone: 'wind', effect: 'ring', signs: [['yinyang', ivory, 0, 0, 50]] },
  // 济世名医
  47: {
    tone: 'heal',
    effect: 'rays',
    signs: [['gourd', '#ffb04a', -4, 0, 66, 10], ['plus', ivory, 17, 17, 28]],
  },
  // 护身利刃
  48: { tone: 'guard', effect: 'spin', signs: [['saw', steel, 0, -17, 48], ['saw', steel, 0, 17, 48, 180]] },
  // 狂杀刀法
  49: { tone: 'strike', effect: 'cuts', signs: [['sword', '#ffe9c9', 0, 0, 80, 32]] },
  // 万人敌
  50: { tone: 'strike', effect: 'speed', signs: [], face: 'eyepatch' },
  // 强化障碍
  51: { tone: 'guard', effect: 'rays', signs: [['saw', '#ff8a6a', 0, -3, 72]] },
  // 盟主之威
  52: {
    tone: 'boost',
    effect: 'rays',
    signs: [['flag', blood, 4, 3, 62], ['crown', '#ffe9a0', -17, -21, 30]],
  },
  // 精湛射术
  53: { tone: 'strike', effect: 'rays', signs: [['heart', '#ff9ab4', 0, 2, 62], ['arrow', steel, 0, 0, 66]] },
  // 终极猎杀
  54: {
    tone: 'boost',
    effect: 'flat',
    signs: [['wing', ivory, 17, -2, 44], ['wing', ivory, -17, -2, 44], ['arrow', blood, 0, 0, 60, -45]],
  },
  // 冻结大地
  55: {
    tone: 'ice',
    effect: 'cracks',
    signs: [['snow', '#bfe9ff', 0, -14, 48], ['sword', steel, 0, 0, 72, 180]],
  },
  // 五雷天心诀
  56: { tone: 'storm', effect: 'ring', signs: [['bolt', gold, 0, 0, 64]] },
  // 斗转星移
  57: { tone: 'storm', effect: 'spin', signs: [['dipper', '#ffe27a', 0, 0, 62]] },
  // 天籁之音
  58: { tone: 'curse', effect: 'sound', signs: [['note', '#ffe0f0', 0, 0, 54, -8]] },
  // 断魂枪
  59: { tone: 'curse', effect: 'fall', signs: rain('spear', '#f6eaff', 42, 200) },
  // 七步成诗
  60: {
    tone: 'shadow',
    effect: 'flat',
    signs: [
      ['foot', '#8f86a8', -21, 19, 25, 40],
      ['foot', '#b5acc9', -20, -10, 23, 70],
      ['brush', ivory, 9, 3, 70],
    ],
  },
  // 天降甘露
  61: { tone: 'heal', effect: 'fall', signs: rain('drop', '#aef0ff', 30) },
  // 嗜血狂暴
  62: { tone: 'shadow', effect: 'rays', signs: [], face: 'fangs' },
  // 高顺技能
  63: { tone: 'quake', effect: 'cracks', signs: [['shield', steel, 0, -6, 62]] },
};

/**
 * Keyed apart from the great skills: 6, 7, 9 and 10 occur in both tables with different looks, so
 * the two cannot be merged by number. The numbers in a sign are x, y, size and turn, and later
 * signs cover earlier ones. In skill 5 the chicken of size 34 has to follow the block of size 68,
 * or it would vanish behind it. Where rain is used, one call makes the whole list: for skill 3 it
 * gives flames of size 38 at (-19, -12) and (16, -18) and one of 45.6 at (1, 17), each turned by
 * 32.
 */
export const lordSkills: Record<number, SkillLook> = {
  // 万箭齐发
  1: { tone: 'strike', effect: 'fall', signs: rain('arrow', steel, 42, 180) },
  // 雷电术
  2: { tone: 'storm', effect: 'burst', signs: [['bolt', gold, 0, 0, 68]] },
  // 火攻
  3: { tone: 'fire', effect: 'fall', signs: rain('flame', '#ffcf4a', 38, 32) },
  // 战鼓齐鸣
  4: {
    tone: 'boost',
    effect: 'sound',
    signs: [['drum', blood, 0, 6, 56], ['drumstick', '#e8a05a', 12, -19, 38, 150]],
  },
  // 冰冻
  5: { tone: 'ice', effect: 'rays', signs: [['block', '#a9e2fb', 0, 0, 68], ['chicken', ivory, 1, 4, 34]] },
  // 飓风
  6: { tone: 'wind', effect: 'field', signs: [['tornado', '#d9fff4', 0, 0, 64]] },
  // 净化
  7: { tone: 'heal', effect: 'ring', signs: [['lotus', '#ffffff', 0, 0, 58]] },
  // 命令光环
  8: { tone: 'strike', effect: 'field', signs: [['flag', ivory, 4, -7, 58]] },
  // 致命光环
  9: { tone: 'curse', effect: 'field', signs: [['skull', '#f2e2ff', 0, -7, 58]] },
  // 惩罚光环
  10: { tone: 'boost', effect: 'field', signs: [['broken', '#dfe7f0', 0, -7, 56]] },
  // 洞悉弱点
  11: {
    tone: 'guard',
    effect: 'rays',
    signs: [['chicken', '#ffdc5e', 0, 15, 42], ['eye', ivory, 0, -15, 54]],
  },
  // 巨人杀手
  12: {
    tone: 'quake',
    effect: 'burst',
    signs: [
      ['chicken', '#e8b4f0', 2, 3, 72],
      ['bandage', '#fff0c9', 12, -20, 26],
      ['sword', steel, -22, 18, 46, 40],
    ],
  },
};

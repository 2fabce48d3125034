/*
 * Defines the skills numbered from 1033 to 1064, which the invasion bosses use as attacks,
 * lifelong buffs and auras. Each call to `skill` gives a row together with its buffs, whose ids
 * follow from the skill's number and the effect's place. Which part a skill plays is settled by
 * the list of the boss that names it, not here. `lordsGlory` is a buff without a skill row and
 * joins the buff table separately.
 */
import type { BuffRow } from '../generals/skillTypes.ts';
import { faster, hits, immune, share, skill, sluggish, stun, tougher, weaker } from './skillRow.ts';

/**
 * These three serve either as the whole extras argument or spread beside a `bulletID`; in both
 * cases they replace the default hit effect 1.
 */
const claws = { hitEffectID: hits.claws };
const quake = { hitEffectID: hits.quake };
const flame = { hitEffectID: hits.flame };

/** What the weekly bosses carry in place of the daily bosses' 军团精英. */
export const lordsGlory: BuffRow = { id: 100441, name: '领主荣耀', type: 'jianbj', value: 30, time: 0 };

/**
 * Skill 1044 sets its buff id by hand: the computed one would be 100441, which `lordsGlory` holds.
 * `skill` spreads the effect after the computed id, so 100442 wins, and the row's `buffid` is read
 * from the finished buff and follows. Where a skill has two effects their order fixes the ids: in
 * 1053 the speed gain is 100531 and the slowing of the generals 100532. The numbers in `mid` are
 * enemy ids, one for each summoned enemy, so 1037 lists 17 three times; each must have a row in
 * the enemy table.
 */
export const invaderSkills = [
  skill(1033, '吞噬', 'hdbuff', [300, 20], '为自己和身边的妖鸡套上岩石护盾', [share(0.02)]),
  skill(1034, '巨石投掷', 'dfbuff', [1000, 9], '巨石砸晕最近的武将', [stun(3)], {
    bulletID: 'zd_m_034',
    ...quake,
  }),
  skill(1035, '石肤', 'bdbuff', [0, 0], '有一成机会不受伤害', [{ type: 'wd', value: 0, time: 0, glv: 11 }]),
  skill(1036, '金主光环', 'bdbuff', [150, 0], '身边的妖鸡受到的伤害降低15%', [tougher(15)]),
  skill(1037, '召唤矿工', 'zjbuff', [0, 20], '召唤三只挖掘鸡', [{
    ...share(0),
    zhNum: 3,
    mid: [17, 17, 17],
    cd: 8,
  }]),
  skill(1038, '乱射', 'dfbuff', [300, 11], '连发三炮，各眩晕一名武将', [stun(1.5)], {
    bulletID: 'zd_m_038',
    ...claws,
  }),
  skill(1039, '重甲', 'bdbuff', [0, 0], '受到的伤害降低15%，减速效果减半', [
    tougher(15),
    { type: 'jsDef', value: 50, time: 0 },
  ]),
  skill(1040, '旋风斩', 'dfbuff', [150, 8], '附近武将的攻速降低40%', [sluggish(40, 5)]),
  skill(1041, '多重火弹', 'dfbuff', [300, 14], '三颗火弹各眩晕一名武将', [stun(2)], {
    bulletID: 'zd_m_041',
    ...flame,
  }),
  skill(1042, '军团精英', 'bdbuff', [0, 0], '受到的暴击伤害降低20%，控制时间缩短', [{
    type: 'jianbj',
    value: 20,
    time: 0,
  }]),
  skill(1043, '蓄力重击', 'dfbuff', [200, 12], '重锤震晕附近的武将', [stun(2.5)], quake),
  skill(1044, '骨盾', 'zjbuff', [0, 18], '6秒内受到的伤害降低40%', [{ ...tougher(40, 6), id: 100442 }]),
  skill(1045, '死亡光环', 'bdbuff', [175, 0], '身边武将的攻速降低20%', [sluggish(20)]),
  skill(1046, '灵能冲击', 'dfbuff', [220, 11], '附近武将的攻速降低35%', [sluggish(35, 5)], claws),
  skill(1047, '复仇亡魂', 'dfbuff', [1000, 16], '四只亡魂各眩晕一名武将', [stun(2)], {
    bulletID: 'zd_m_047',
    ...claws,
  }),
  skill(1048, '衰弱光环', 'bdbuff', [175, 0], '身边武将的攻击降低20%', [weaker(20)]),
  skill(1049, '熔岩震击', 'dfbuff', [220, 10], '附近武将的攻击降低30%', [weaker(30, 5)], flame),
  skill(1050, '大地崩裂', 'dfbuff', [160, 0], '受击时偶尔震晕附近的武将', [stun(0.5)], quake),
  skill(1051, '战争践踏', 'dfbuff', [220, 13], '踩晕附近的武将', [stun(2)], quake),
  skill(1052, '断魂枪', 'dfbuff', [1000, 9], '最近的武将攻击降低50%', [weaker(50, 6)], {
    bulletID: 'zd_m_052',
    ...claws,
  }),
  skill(1053, '战争号角', 'zjbuff', [200, 20], '自己加速，附近武将的攻速降低30%', [
    faster(30, 4),
    sluggish(30, 5),
  ], claws),
  skill(1054, '灰烬之刃', 'zjbuff', [200, 11], '挥剑灼烧附近的武将，自己受到的伤害降低15%', [tougher(15, 4)]),
  skill(1055, '灰烬之刃', 'dfbuff', [200, 0], '被灼烧的武将攻击降低30%', [weaker(30, 5)], flame),
  skill(1056, '火焰护盾', 'zjbuff', [0, 18], '挣脱控制，4秒内无法被控制', [immune(4), tougher(20, 4)], {
    effectID: 5014,
  }),
  skill(1057, '流星火雨', 'dfbuff', [2000, 25], '火雨眩晕全场武将', [stun(2)], flame),
  skill(1058, '暗影之刃', 'dfbuff', [300, 10], '三名武将的攻击降低35%', [weaker(35, 5)], {
    bulletID: 'zd_m_058',
    ...claws,
  }),
  skill(1059, '替身幻象', 'zjbuff', [0, 22], '留下一个嘲讽武将的替身', [{
    ...share(0),
    zhNum: 1,
    mid: [498],
    cd: 7,
  }]),
  skill(1060, '暗影尖啸', 'dfbuff', [250, 16], '附近武将的攻速降低40%', [sluggish(40, 5)], claws),
  skill(1061, '急速冻结', 'dfbuff', [220, 14], '冻住附近的武将', [{ type: 'bd', value: 0, time: 2.5 }], {
    hitEffectID: hits.ice,
  }),
  skill(1062, '寒冰护体', 'bdbuff', [175, 0], '身边武将的攻速降低25%', [sluggish(25)]),
  skill(1063, '寒冰护体', 'bdbuff', [0, 0], '受到的伤害降低10%，减速效果减半', [
    tougher(10),
    { type: 'jsDef', value: 50, time: 0 },
  ]),
  skill(1064, '天灾降临', 'dfbuff', [300, 24], '风暴中武将的攻击降低25%', [weaker(25, 7)]),
];

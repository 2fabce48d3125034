/*
 * Defines the skills numbered from 1001 to 1032, which the mid bosses draw on; 1001 is the plain
 * attack that `enemyRows` puts first in each enemy's slots. `skill` turns each call into a row and
 * its buffs, numbering the buffs by skill and place. The effect helpers fill in the buff type, and
 * effects without a helper are written out as objects. Enemies refer to a skill by id alone, so
 * two skills may share a name, as 1002 and 1009 do.
 */
import { faster, hits, immune, share, skill, sluggish, stun, tougher, weaker } from './skillRow.ts';

/**
 * Ids are written out, so the gap at 1003 shifts nothing, and a test pins the exact list. Skill
 * 1028 yields buff 100281 for the armour and 100282 against slowing; with ten ids to a skill, an
 * eleventh effect would run into the buffs of 1029. A helper called without a time gives 0, as in
 * the `bdbuff` rows here, which also have cooldown 0. `tougher(40, 4)` instead lasts four seconds.
 * Extras replace the defaults, which is how 1001 gets `result` 1.
 */
export const chickenSkills = [
  skill(1001, '普攻', 'hurt', [0, 0], '敲打挡路的栅栏', [], { result: 1 }),
  skill(1002, '铜墙铁壁', 'bdbuff', [130, 0], '身边的妖鸡受到的伤害降低15%', [tougher(15)]),
  skill(1004, '盾墙', 'buff', [0, 12], '举起铁门，4秒内受到的伤害降低40%', [tougher(40, 4)]),
  skill(1005, '战吼', 'zjbuff', [1000, 14], '全场妖鸡4秒内受到的伤害降低10%', [tougher(10, 4)]),
  skill(1006, '咸鱼打击', 'dfbuff', [300, 14], '掷出咸鱼，眩晕最近的武将', [stun(1.5)], {
    bulletID: 'zd_m_006',
    hitEffectID: hits.fish,
  }),
  skill(1007, '帆板一击', 'dfbuff', [300, 14], '附近武将的攻击降低15%', [weaker(15, 3)]),
  skill(1008, '恐怖尖啸', 'dfbuff', [200, 12], '附近武将的攻速降低30%', [sluggish(30, 4)]),
  skill(1009, '铜墙铁壁', 'bdbuff', [160, 0], '身边的妖鸡受到的伤害降低20%', [tougher(20)]),
  skill(1010, '离子护盾', 'hdbuff', [140, 15], '蒸汽罩内的妖鸡受到的伤害降低25%', [tougher(25, 5)], {
    bSpineID: 1010,
  }),
  skill(1011, '爆破', 'dfbuff', [200, 20], '向前投出炸弹，眩晕附近的武将', [stun(1)], {
    bulletID: 'zd_m_009',
    hitEffectID: hits.flame,
    zdDistance: 200,
  }),
  skill(1012, '盾阵', 'hdbuff', [120, 15], '身边的妖鸡获得20%生命的护盾', [share(20)]),
  skill(1013, '奶四海', 'zjbuff', [150, 9], '身边的妖鸡恢复12%生命', [share(12)]),
  skill(1014, '轰炸', 'dfbuff', [300, 15], '射出臭蛋，眩晕最近的武将', [stun(2)], {
    bulletID: 'zd_m_014',
    hitEffectID: hits.blast,
  }),
  skill(1015, '嘲讽', 'dfbuff', [120, 8], '附近的武将只能攻击它'),
  skill(1016, '铁锤', 'hurt', [1000, 20], '掷出铁锤，砸毁最近的栅栏', [], { bulletID: 'zd_m_016' }),
  skill(1017, '超能铁拳', 'dfbuff', [200, 12], '附近武将的攻击降低25%', [weaker(25, 4)], {
    hitEffectID: hits.quake,
  }),
  skill(1018, '鞭策', 'zjbuff', [150, 10], '身边的妖鸡移速提高40%', [faster(40, 3)]),
  skill(1019, '金主光环', 'bdbuff', [150, 0], '身边的妖鸡每3秒恢复2%生命', [share(0), share(2)]),
  skill(1020, '加速', 'zjbuff', [0, 10], '一脚油门，移速提高70%', [faster(70, 3)]),
  skill(1021, '吞噬', 'zjbuff', [0, 15], '生命低于一半时恢复20%生命', [share(20)]),
  skill(1022, '高空飞行', 'bdbuff', [0, 0], '不会被减速', [{ type: 'mianyiJs', value: 0, time: 0 }]),
  skill(1023, '黄金炸弹', 'dfbuff', [200, 20], '黄金炸弹震晕附近的武将', [stun(1.5)], {
    hitEffectID: hits.blast,
  }),
  skill(1024, '专注光环', 'bdbuff', [150, 0], '身边的妖鸡受到的暴击伤害降低30%', [{
    type: 'jianbj',
    value: 30,
    time: 0,
  }]),
  skill(1025, '旋风斩', 'dfbuff', [150, 8], '附近武将的攻速降低35%', [sluggish(35, 4)]),
  skill(1026, '龙息', 'dfbuff', [300, 9], '最近的武将攻击降低40%', [weaker(40, 5)], {
    bulletID: 'zd_m_026',
    hitEffectID: hits.flame,
  }),
  skill(1027, '龙族血统', 'bdbuff', [0, 0], '每4秒恢复1%生命', [{
    type: 'AddHP',
    value: 1,
    time: 0,
    interval: 4,
  }]),
  skill(1028, '盾牌格挡', 'zjbuff', [0, 15], '顶盾冲锋5秒，受到的伤害降低45%且不会被减速', [
    tougher(45, 5),
    { type: 'mianyiJs', value: 0, time: 5 },
  ]),
  skill(1029, '坚韧护盾', 'zjbuff', [175, 14], '身边的妖鸡5秒内受到的伤害降低30%', [tougher(30, 5)]),
  skill(1030, '狙击', 'dfbuff', [1000, 10], '远远射晕最近的武将', [stun(3)], {
    bulletID: 'zd_m_030',
    hitEffectID: hits.arrow,
  }),
  skill(1031, '重甲', 'bdbuff', [0, 0], '受到的伤害降低20%，减速效果减半', [
    tougher(20),
    { type: 'jsDef', value: 50, time: 0 },
  ]),
  skill(1032, '突进', 'zjbuff', [0, 12], '挺枪冲刺，移速提高120%且无法被控制', [
    faster(120, 1.5),
    immune(1.5),
  ], {
    effectID: 5014,
  }),
];

/*
 * Defines the skills numbered from 5001, with which the big bosses fight. Each `skill` call yields
 * a pair: a row with reach, cooldown and text, and the buffs made from its effects, which the row
 * names by id. Those ids come from the skill's number and the effect's place, so the order inside
 * an effect list is part of the data. `frostbite` stands apart from the pairs, since no row names
 * it.
 */
import type { BuffRow } from '../generals/skillTypes.ts';
import { faster, hits, immune, share, skill, sluggish, stun, tougher, weaker } from './skillRow.ts';

/**
 * `skill` spreads this over the row's defaults, so `hitEffectID` becomes 16 instead of 1. Nothing
 * is written back to it, so many skills can share the one object.
 */
const claws = { hitEffectID: hits.claws };

/** What 寒冰护甲 puts on the general who strikes it. */
export const frostbite: BuffRow = {
  id: 500402,
  name: '寒冰护甲',
  type: 'sattackspeed',
  value: 30,
  time: 3,
  glv: 30,
};

/**
 * Skill 5020 shows the numbering: its shield of 8 becomes buff 502001 and its stun of 2 seconds
 * 502002, and the row lists both. Skill 5004 has a single effect, 500401; a second would take
 * 500402, which `frostbite` holds already. A skill without effects, such as 5003, gets `buffid` 0
 * instead of a list. The summon in 5024 names enemy 499, which must exist in the enemy table.
 */
export const bigBossSkills = [
  skill(5001, '五雷轰顶', 'dfbuff', [160, 10], '雷击眩晕附近的武将', [stun(2)], claws),
  skill(5002, '醉拳', 'dfbuff', [160, 8], '附近武将的攻击降低35%', [weaker(35, 5)], claws),
  skill(5003, '分身', 'zjbuff', [0, 12], '变出两个存在5秒的分身'),
  skill(5004, '寒冰护甲', 'buff', [0, 11], '受到的伤害降低20%，攻击她的武将可能被冻僵', [tougher(20, 6)]),
  skill(5005, '飓风', 'dfbuff', [400, 10], '三道旋风使武将的攻速降低60%', [sluggish(60, 3)], {
    bSpineID: 1011,
  }),
  skill(5006, '仁德', 'dfbuff', [220, 10], '劝两名武将放下兵器', [{ type: 'jx', value: 0, time: 3.5 }]),
  skill(5007, '冲刺', 'buff', [0, 14], '移速提高60%', [faster(60, 3)]),
  skill(5008, '刀盾', 'zjbuff', [0, 5], '举盾时格挡大部分攻击', [{ type: 'wd', value: 0, time: 0, glv: 80 }]),
  skill(5009, '奇袭', 'bdbuff', [200, 0], '走得比别人快', [weaker(20, 3)]),
  skill(5010, '狮子吼', 'dfbuff', [200, 12], '吼晕附近的武将', [stun(2)], claws),
  skill(5011, '铁布衫', 'bdbuff', [0, 0], '受到的伤害降低20%', [tougher(20)]),
  skill(5012, '横扫千军', 'dfbuff', [200, 9], '附近武将的攻速降低40%', [sluggish(40, 4)], {
    hitEffectID: hits.cut,
  }),
  skill(5013, '冲阵', 'buff', [0, 13], '移速提高80%', [faster(80, 2.5)]),
  skill(5014, '霸体', 'buff', [0, 14], '5秒内难以被控制，受到的伤害降低25%', [immune(5), tougher(25, 5)], {
    effectID: 5014,
  }),
  skill(5015, '威慑', 'dfbuff', [240, 10], '附近武将的攻击降低35%', [weaker(35, 5)], claws),
  skill(5016, '快速治疗', 'zjbuff', [0, 9], '抚琴为自己疗伤', [share(10)]),
  skill(5017, '自愈', 'bdbuff', [0, 0], '受击时可能恢复所受伤害的150%', [{ ...share(150), gl: 13 }]),
  skill(5018, '疾风步', 'buff', [0, 13], '移速提高70%', [faster(70, 3)]),
  skill(5019, '禁锢之箭', 'dfbuff', [400, 11], '把三名武将关进笼子', [{ type: 'th', value: 0, time: 2.5 }], {
    bulletID: 'zd_m_519',
    hitEffectID: 15,
  }),
  skill(5020, '枭雄', 'hdbuff', [220, 14], '获得护盾，护盾破碎时眩晕附近的武将', [share(8), stun(2)], claws),
  skill(5021, '王之霸气', 'bdbuff', [0, 0], '减速效果减半', [{ type: 'control', value: 50, time: 0 }]),
  skill(5022, '出生入死&&不屈', 'bdbuff', [0, 0], '每5秒恢复2%生命，倒下前再撑4秒', [share(2), share(0, 4)]),
  skill(5023, '邪术', 'dfbuff', [240, 10], '附近武将的攻击降低30%', [weaker(30, 5)], claws),
  skill(5024, '诡道', 'bdbuff', [0, 0], '受击时可能召唤鸡肋，鸡肋倒下时他恢复生命', [
    { ...share(0), glv: 3, zhNum: 2, zhID: 499, hxValue: 0.5 },
  ]),
  skill(5025, '鲁莽', 'bdbuff', [0, 0], '伤得越重，跑得越快'),
  skill(5026, '双锤击', 'dfbuff', [400, 10], '双锤各砸晕一名武将', [stun(2.5)], {
    bulletID: 'zd_m_526',
    hitEffectID: hits.quake,
  }),
  skill(5027, '狂暴', 'buff', [0, 14], '移速提高40%，受到的伤害降低20%', [faster(40, 4), tougher(20, 4)]),
  skill(5028, '致命投掷', 'hurt', [1000, 12], '掷戟毁掉最近的栅栏', [], { bulletID: 'zd_m_528' }),
  skill(5029, '火焰盾', 'cxbuff', [170, 0], '身边武将的攻击降低20%', [{ ...weaker(20), distance: 170 }], {
    effectID: 5029,
  }),
  skill(5030, '炎爆新星', 'dfbuff', [220, 15], '定住附近的武将，烧毁附近的栅栏', [{
    type: 'th',
    value: 0,
    time: 2,
  }], {
    hitEffectID: hits.flame,
  }),
  skill(5031, '奇门遁甲', 'hdbuff', [0, 12], '受击时可能遁入八门，3秒内不受伤害', [{
    ...share(0, 3),
    glv: 11,
  }], {
    effectID: 5033,
  }),
  skill(5032, '星落', 'dfbuff', [350, 11], '落星眩晕三名武将', [stun(2.5)], { effectID: 5032 }),
  skill(5033, '制衡&重甲', 'bdbuff', [0, 0], '护甲提高50%；伤得越重，走得越快，护甲越薄', [
    share(0),
    share(50),
  ]),
  skill(5034, '苦肉', 'bdbuff', [0, 0], '护甲提高30%', [{ type: 'jdefence', value: 30, time: 0 }]),
  skill(5035, '抗暴', 'bdbuff', [0, 0], '受到的暴击伤害降低30%', [{ type: 'jianbj', value: 30, time: 0 }]),
];

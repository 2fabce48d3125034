/*
 * Describes the generals of the highest list, whose talents go beyond a stronger blow: some cut
 * away a share of life, deal true damage or set off an attack that comes by itself. That last kind
 * is a second attack under `automatic`, with its own result, reach and buffs, beside the normal
 * one and the big skill. Buffs reach the rows from `buffs`, `talent`, `steps`, `extras` or the
 * grade function, and those under `spare` wait to be asked for by id. The texts state how often
 * such things happen; several of these intervals and chances appear in the kit as words alone.
 */
import {
  big,
  buff,
  chill,
  daze,
  drain,
  freeze,
  haste,
  keen,
  might,
  pierce,
  poison,
  slow,
  sparesBosses,
  times,
} from './kit.ts';
import type { Kit } from './kit.ts';

/**
 * `drain` takes its time before the last object, so a 0 is passed to reach `max`, the cap in
 * multiples of the attack: general 58 takes 2% capped at 4 times at grade 0, and 3% capped at 6
 * times at grade 2. General 57's `automatic` has a `result` of 0 and works through its buffs
 * alone. General 55 uses 15501 and 15502 outside his big skill and 15503 to 15505 in it, so a new
 * buff needs a number beyond these. For generals 59 and 60 the grade changes just the count in the
 * text, while `result` stays the same.
 */
export const quality7: Kit[] = [
  {
    id: 53,
    text: '同时射向5只妖鸡。',
    talentText: '箭矢留下印记；第3层引爆，短暂眩晕并削减2%生命上限，不超过攻击的15倍。',
    attack: { result: 1, bSpineID: 10014, hitEffectID: 10, talent: [drain(15301, 2, 0, { max: 15 })] },
    big: big(['精湛射术', 'buff', 195, 20], (g) => ({
      text: `闭上一只眼：攻速+50%，攻击+${30 + 20 * g}%，持续8秒。`,
      buffs: [might(15311 + g, 30 + 20 * g, 8), haste(15310, 50, 8)],
    })),
  },
  {
    id: 54,
    text: '一弦四箭，接连射出；妖鸡不够分，就多挨几箭。',
    talentText: '虎步关右：箭矢贯穿一条直线上的所有妖鸡。',
    attack: { result: [0.9, 0.42], bSpineID: 10015, bulletSpeed: 20, hitEffectID: 10 },
    big: big(['终极猎杀', 'buff', 200, 22], (g) => ({
      text: `化身鹰翼猎手8秒：每次多射${2 + g}箭，攻击+30%。`,
      buffs: [buff(15401 + g, '终极猎杀', 'glAttack', { value: 2 + g, time: 8 }), might(15410, 30, 8)],
    })),
  },
  {
    id: 55,
    text: '每第4刀放出寒冰，伤害身边所有妖鸡，自己攻击+20%，持续5秒。',
    talentText: '江东猛虎：每有一名吴国武将上阵，攻击+10%；寒冰冻住妖鸡0.5秒。',
    attack: {
      result: 1.7,
      distance: 200,
      hitEffectID: 8,
      hitEffectID_2: 12,
      extras: [[0], [freeze(15502, 0.5)]],
    },
    big: big(['冻结大地', 'hurt', 190, 25], (g) => ({
      text: `冰封身边大地，造成两次${times(4 + g)}伤害，无视护甲，并冰冻${2 + g / 2}秒。`,
      result: 4 + g,
      buffs: [freeze(15503 + g, 2 + g / 2)],
    }), { TD: 1, hitEffectID: 2 }),
    spare: [might(15501, 20, 5)],
  },
  {
    id: 56,
    text: '每第4颗雷球炸开，伤害附近妖鸡并减速30%，自己攻击+30%，持续3秒。',
    talentText: '天雷：每5秒劈向生命最低的妖鸡，造成300%范围伤害。',
    attack: { result: 1.5, bSpineID: 10016, hitEffectID_2: 13, buffs: [chill(15601, 30, 2)] },
    automatic: { result: 3, distance: 100, bSpineID: 41, skinID: 56 },
    big: big(['五雷天心诀', 'cxbuff', 250, 32], (g) => ({
      text: `雷鼓连响5声，每声对身边妖鸡造成${times(2 + g / 2)}伤害，30%几率眩晕0.8秒。`,
      result: 2 + g / 2,
      buffs: [daze(15610, 30, 0.8)],
    }), { effectID: 41, hitEffectID: 10 }),
    spare: [might(15602, 30, 3)],
  },
  {
    id: 57,
    text: '摘星砸向一只妖鸡；20%几率改为伤害身边所有妖鸡，并眩晕0.8秒。',
    talentText: '九伐中原：每15秒把最多3只小妖鸡送回起点，并削减25%生命上限。',
    attack: {
      result: 2.3,
      hitEffectID: 10,
      hitEffectID_2: 13,
      extras: [[buff(15701, '星落', 'fjxy', { time: 0.8 })]],
    },
    automatic: { result: 0, distance: 1000, buffs: [drain(15702, 25)] },
    big: big(['斗转星移', 'hurt', 400, 40], (g) => ({
      text: `把最多${6 + 3 * g}只妖鸡${sparesBosses}挪到自己面前，造成${times(8 + 3 * g)}伤害。`,
      result: 8 + 3 * g,
      buffs: [buff(15711 + g, '斗转星移', 'ds', { distance: 400, csnum: 6 + 3 * g })],
    }), { hitEffectID: 4 }),
  },
  {
    id: 58,
    text: '跑调的音符有19%几率震痛目标周围的妖鸡，造成150%攻击的真实伤害。',
    talentText: '乐不思蜀：真实伤害提高到250%，并眩晕1.5秒。',
    attack: { result: 1.9, bSpineID: 10017, steps: [[pierce(15801, 150)], [pierce(15802, 250)]] },
    big: big(['天籁之音', 'hurt', 250, 40], (g) => ({
      text: `连唱7句，每句使身边妖鸡减速30%，并损失${2 + g / 2}%生命上限，不超过攻击的${4 + g}倍。`,
      result: 1,
      buffs: [slow(15810, 30, 1.5), drain(15811 + g, 2 + g / 2, 0, { max: 4 + g })],
    }), { skinID: 56 }),
  },
  {
    id: 59,
    text: '向3只妖鸡各掷一支贯穿的短枪，每次命中附带20%攻击的真实伤害。',
    talentText: '谁敢杀我：命中时9%几率对附近最多5只妖鸡造成200%真实伤害并眩晕。',
    attack: { result: 1, bSpineID: 10018, hitEffectID: 17, buffs: [pierce(15901, 20)] },
    big: big(['断魂枪', 'hurt', 1000, 25], (g) => ({
      text: `${6 + 2 * g}支长枪从天而降，每支震动全场，造成${times(0.6)}伤害。`,
      result: 0.6,
    }), { hitEffectID_2: 17, skinID: 56 }),
  },
  {
    id: 60,
    text: '墨迹第5次命中同一目标时炸开，伤害附近妖鸡并减速30%；每第5笔攻击+30%。',
    talentText: '才高八斗：每10秒荡开一圈墨浪，对身边妖鸡造成400%伤害。',
    attack: { result: 2, bSpineID: 10019, hitEffectID: 19, buffs: [chill(16001, 30, 2)] },
    automatic: { result: 4, distance: 200, hitEffectID: 19, hitEffectID_2: 19 },
    big: big(['七步成诗', 'hurt', 1000, 30], (g) => ({
      text: `走${3 + 2 * g}步，每步一句诗落向一只妖鸡，造成${times(2.5)}范围伤害。`,
      result: 2.5,
    }), { hitEffectID_2: 19 }),
    spare: [might(16005, 30, 3)],
  },
  {
    id: 61,
    text: '苦露同时洒向10只妖鸡，使其每秒受到30%攻击的毒伤，持续4秒。',
    talentText: '丈母娘的眼光：毒伤提高到45%，并减速15%。',
    attack: {
      result: 1,
      bSpineID: 10020,
      steps: [[0, poison(16101, 30, 4)], [slow(16102, 15, 2), poison(16103, 45, 4)]],
    },
    big: big(['天降甘露', 'buff', 1000, 48], (g) => ({
      text: `全体武将攻击+${20 + 10 * g}%，自己两倍，持续10秒；其他武将的无双技能立即就绪。`,
      buffs: [might(6101 + g, 20 + 10 * g, 10)],
    })),
  },
  {
    id: 62,
    text: '约每4刀有一刀爆发，伤害周围所有妖鸡，自己暴击率+10%，持续5秒。',
    talentText: '爆发还削减2%生命上限，对濒死者加倍，不超过攻击的2倍。',
    attack: {
      result: 1.2,
      distance: 250,
      hitEffectID: 8,
      hitEffectID_2: 18,
      talent: [drain(16201, 2, 0, { max: 2 })],
    },
    big: big(['嗜血狂暴', 'buff', 195, 20], (g) => ({
      text: `双眼通红：攻速+50%，攻击+${30 + 20 * g}%，持续8秒。`,
      buffs: [might(6201 + g, 30 + 20 * g, 8), haste(6200, 50, 8)],
    })),
    spare: [keen(16202, 10, 5)],
  },
  {
    id: 63,
    text: '两刺一掷：飞盾贯穿并击飞沿途妖鸡；掷过一次盾后，攻击+20%。',
    talentText: '陷阵之志：飞盾飞得更远，并附带100%攻击的真实伤害。',
    attack: { result: 1.35, bSpineID: 10021, bulletSpeed: 8, hitEffectID: 8, talent: [pierce(16301, 100)] },
    big: big(['高顺技能', 'hurt', 200, 40], (g) => ({
      text: `每秒对身边妖鸡造成${times(1 + g / 2)}伤害，将其击飞并减速30%，最多10次。`,
      result: 1 + g / 2,
      buffs: [slow(6301, 30, 1.5)],
    })),
    spare: [might(16302, 20)],
  },
];

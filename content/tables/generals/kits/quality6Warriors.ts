/*
 * Describes generals who mostly fight at close quarters, with buffs that pile up, wounds that
 * bleed and big skills that strengthen the fighter or hit those around him. The normal attack
 * lists its buffs either as `buffs` plus `talent`, where rank 1 adds to what is there, or as
 * `steps`, where the second list replaces the first entirely. Rows that no attack carries by
 * itself sit in `spare` and are found by id, as with generals 44, 50 and 51. The grade functions
 * compute text and effect side by side, so the two have to be changed together.
 */
import {
  big,
  bleed,
  buff,
  chill,
  combo,
  crack,
  haste,
  keen,
  might,
  slow,
  sparesBosses,
  splash,
  stun,
  times,
  zone,
} from './kit.ts';
import type { Kit } from './kit.ts';

/**
 * Some numbers in the texts differ from the rows on purpose of counting. General 7 shows 400% at
 * grade 0 for a `result` of 2, and general 10 shows 4 stabs for a `combonum` of 3. Stacks
 * multiply: general 20 reaches 20 × 8 = 160% attack, and the bleeding of general 25 goes from 3 ×
 * 20 = 60% to 5 × 30 = 150% a second. The big skill of general 51 points to the stun in his own
 * `spare` through `buffId: [15110]`, so both ids must change together; its `num` of 1, 1.5 and 2
 * matches the +100%, +150% and +200% in the text.
 */
export const quality6Warriors: Kit[] = [
  {
    id: 7,
    text: '掷出戟刃，每第3击炸开，伤害附近所有妖鸡。',
    talentText: '人中吕布：暴击后攻击+100%，持续3秒。',
    attack: { result: 1.3, bSpineID: 10002, hitEffectID: 6, talent: [might(10702, 100, 3)] },
    big: big(['无双', 'buff', 200, 20], (g) => ({
      // The +50% counts twice in the blow: he has it by then, and the skill brings it, too.
      text: `方天画戟回旋，造成${times(2 * (2 + g))}伤害，击飞妖鸡并使其护甲降低${
        30 + 10 * g
      }%${sparesBosses}；此后5秒攻击+50%且无视护甲。`,
      result: 2 + g,
      buffs: [crack(701 + g, 30 + 10 * g, 5), might(7, 50, 5, { attType: 'Trueinjury' })],
    }), { hitEffectID: 6, hitEffectID_2: 20 }),
  },
  {
    id: 9,
    text: '一刀引下青龙，重创目标并溅射周围40%伤害。',
    talentText: '青龙偃月：溅射提高到70%。',
    attack: { result: 1.9, distance: 130, bSpineID: 109, steps: [[splash(10901, 40)], [splash(10902, 70)]] },
    big: big(['武圣', 'buff', 155, 20], (g) => ({
      text: `青龙化金：攻击+${40 + 20 * g}%，暴击率+30%，攻速+30%，持续8秒。`,
      buffs: [might(901 + g, 40 + 20 * g, 8), keen(911, 30, 8), haste(912, 30, 8)],
    })),
  },
  {
    id: 10,
    text: '九道枪影向四面刺出，伤害沿途的妖鸡。',
    talentText: '七进七出：每次出枪有39%几率使破军的冷却缩短2秒。',
    attack: {
      result: 0.55,
      bulletID: 'zd_010',
      hitEffectID: 10,
      talent: [buff(11001, '七进七出', 'subCD', { glv: 40, value: 2 })],
    },
    big: big(['破军', 'hurt', 200, 30], (g) => ({
      text: `枪出如龙，对身边所有妖鸡连刺${4 + g}次，每次造成${times(2 + g / 2)}伤害。`,
      result: 2 + g / 2,
      buffs: [combo(1011 + g, 100, 3 + g)],
    }), { hitEffectID: 10 }),
  },
  {
    id: 20,
    text: '每一锤使攻击和攻速+8%，最多20层；停手2.5秒后消失。',
    talentText: '虎痴：15%几率伤害+50%并眩晕目标1秒。',
    attack: {
      result: 0.7,
      hitEffectID: 3,
      buffs: [
        buff(12001, '虎痴', 'Addattack', { value: 8, max: 20, time: 2.5 }),
        buff(12002, '虎痴', 'Addattackspeed', { value: 8, max: 20, time: 2.5 }),
      ],
      talent: [buff(12003, '震荡', 'glvAttackXy', { glv: 15, value: 50, time: 1 })],
    },
    big: big(['裸衣', 'buff', 155, 22], (g) => ({
      text: `脱掉上衣，攻击+${60 + 30 * g}%，持续8秒。`,
      buffs: [might(2001 + g, 60 + 30 * g, 8)],
    })),
  },
  {
    id: 23,
    text: '连发5柄飞剑；妖鸡不够分，就多挨几剑。',
    talentText: '挟天子：飞剑增加到10柄，但每柄较轻。',
    attack: { result: [0.65, 0.4], bSpineID: 10006, hitEffectID: 7 },
    big: big(['王之剑道', 'hurt', 200, 30], (g) => ({
      text: `剑雨落下，造成${times(4 + 2 * g)}范围伤害并减速40%${sparesBosses}，剑阵此后每秒再造成一半伤害。`,
      result: 4 + 2 * g,
      buffs: [zone(2301, 50, 4), slow(2302, 40, 3)],
    }), { effectID: 23, zdDistance: 150 }),
  },
  {
    id: 25,
    text: '双戟使目标流血，每秒20%攻击，可叠3层；29%几率旋斩身边所有妖鸡。',
    talentText: '古之恶来：流血提高到每秒30%，可叠5层。',
    attack: {
      result: 1,
      distance: 180,
      hitEffectID: 8,
      hitEffectID_2: 20,
      steps: [
        [bleed(12501, 20, 4, { attType: 'add', max: 3 })],
        [bleed(12502, 30, 4, { attType: 'add', max: 5 })],
      ],
    },
    big: big(['杀神再临', 'hurt', 200, 15], (g) => ({
      text: `对身边妖鸡造成${times(2 + g)}伤害，并使其每秒流血${50 + 25 * g}%攻击，持续5秒。`,
      result: 2 + g,
      buffs: [bleed(2501 + g, 50 + 25 * g, 5)],
    }), { hitEffectID: 8, hitEffectID_2: 20 }),
  },
  {
    id: 44,
    text: '每第4枪掀起寒潮，伤害身边妖鸡并减速35%，自己攻击+15%，持续5秒。',
    talentText: '小霸王：寒潮还使自己暴击率+25%，持续5秒。',
    attack: { result: 1.25, distance: 198, hitEffectID: 8, hitEffectID_2: 12, buffs: [chill(14401, 35, 2)] },
    big: big(['江东霸主', 'buff', 198, 20], (g) => ({
      text: `5秒内攻速+50%；每有一名吴国武将上阵，基础攻击+${40 + 20 * g}%，最多5名。`,
      buffs: [haste(4400, 50, 5)],
      extras: [might(4401 + g, 40 + 20 * g, 5)],
    })),
    spare: [might(10441, 15, 5), keen(10443, 25, 5)],
  },
  {
    id: 50,
    text: '拔出身上的箭掷回去，每轮多射1只妖鸡，直到6只；随后攻击+30%，持续3秒。',
    talentText: '拔矢啖睛：第6轮后改为攻击+60%，并获得抵挡一次攻击的护盾。',
    attack: { result: 1.4, bulletID: 'zd_050', hitEffectID: 10 },
    big: big(['万人敌', 'hurt', 200, 20], (g) => ({
      text: `冲入敌阵，对身边妖鸡造成${times(3 + 1.5 * g)}伤害，并眩晕${1.5 + g / 2}秒。`,
      result: 3 + 1.5 * g,
      buffs: [stun(5001 + g, 1.5 + g / 2)],
    }), { hitEffectID: 10, hitEffectID_2: 3 }),
    spare: [might(15001, 30, 3), might(15002, 60, 3)],
  },
  {
    id: 51,
    text: '用城门撞击一只妖鸡；座位左右的栅栏变成打不坏的刀刃栅栏。',
    talentText: '固若金汤：攻击+20%，刀刃转得更快。',
    attack: { result: 0.8, hitEffectID: 8 },
    big: big(['强化障碍', 'buff', 200, 30], (g) => ({
      text: `10秒内攻击+${30 + 20 * g}%，刀刃速度+${100 + 50 * g}%，每一刀都使妖鸡短暂眩晕。`,
      buffs: [might(15101 + g, 30 + 20 * g, 10, { buffId: [15110], num: 1 + g / 2 })],
    })),
    spare: [stun(15110, 0.2)],
  },
];

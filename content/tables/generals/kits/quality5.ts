/*
 * Describes generals who have both a normal attack and a big skill that grows with its grade.
 * `big` takes the fixed facts first, then a function that receives the grade 0, 1 or 2 and returns
 * the text together with the numbers, and last the columns that stay the same at every grade. Most
 * texts are computed from the same formula as the effect, so the formula has to be changed in both
 * places of the function. The generals 48 and 49 share a bond buff: its row is in the `spare` of
 * 49 here, while the kit of 48 refers to it by id from another list.
 */
import {
  big,
  buff,
  burn,
  combo,
  crack,
  disarm,
  frail,
  grind,
  haste,
  keen,
  might,
  root,
  slow,
  sparesBosses,
  stun,
  times,
} from './kit.ts';
import type { Kit } from './kit.ts';

/**
 * For general 6, `3 + 1.5 * g` gives 3, 4.5 and 6, shown as 300%, 450% and 600%, with stuns 601 to
 * 603 of 2, 3 and 4 seconds. A buff whose values change with the grade needs `+ g` in its id, or
 * rows with different values would share one id; constant ones such as 3200 and 3500 do without.
 * General 38 starts his two series ten apart, 3801 and 3811, so they cannot meet. Generals 32 and
 * 38 keep `result` as a pair in the columns, so their texts spell out both percentages by hand.
 */
export const quality5: Kit[] = [
  {
    id: 6,
    text: '丈八蛇矛横扫身边所有妖鸡。',
    talentText: '越战越勇：连续命中同一目标，每次伤害+10%，最多+100%。',
    attack: {
      result: 0.9,
      distance: 170,
      hitEffectID: 8,
      talent: [buff(10601, '越战越勇', 'djAtt', { value: 10, Max: 100, time: 3 })],
    },
    big: big(['咆哮', 'hurt', 155, 20], (g) => ({
      text: `一声怒吼，对身边妖鸡造成${times(3 + 1.5 * g)}伤害，并眩晕${2 + g}秒。`,
      result: 3 + 1.5 * g,
      buffs: [stun(601 + g, 2 + g)],
    }), { hitEffectID: 10 }),
  },
  {
    id: 16,
    text: '火星点燃目标，每秒造成60%攻击的伤害，持续4秒。',
    talentText: `火烧连营：目标受到的伤害提高15%${sparesBosses}。`,
    attack: {
      result: 1.3,
      bulletID: 'zd_016',
      hitEffectID: 5,
      buffs: [burn(11601, 60, 4)],
      talent: [frail(11602, 15, 4)],
    },
    big: big(['火神', 'wfbuff', 220, 25], (g) => ({
      text: `点燃自己和左右、下方邻座武将的兵器，攻击+${50 + 25 * g}%，持续10秒。`,
      buffs: [might(1601 + g, 50 + 25 * g, 10)],
    })),
  },
  {
    id: 19,
    text: '铁锚砸向身边所有妖鸡，25%几率把它们震上半空。',
    talentText: '不屈：一旦砸出火气，此后每一击都使小妖鸡眩晕0.5秒。',
    attack: {
      result: 1.1,
      distance: 170,
      hitEffectID: 10,
      hitEffectID_2: 21,
      buffs: [buff(11901, '击飞', 'jf', { glv: 25 })],
      talent: [buff(11902, '群体眩晕', 'qtjfglxy', { glv: 20, time: 0.5 })],
    },
    big: big(['地动山摇', 'hurt', 155, 25], (g) => ({
      text: `连砸三下，每下造成${times(1.5 + g / 2)}伤害并击飞，最后眩晕${2 + g}秒。`,
      result: 1.5 + g / 2,
      buffs: [buff(1901 + g, '落地眩晕', 'jfxy', { time: 2 + g })],
    }), { hitEffectID: 10, hitEffectID_2: 21 }),
  },
  {
    id: 24,
    text: '暗鸦每次啄击使自己对目标破甲+15%，最多3层。',
    talentText: '鹰视狼顾：每层破甲+20%，最多5层。',
    attack: { result: [1.6, 1.8], bSpineID: 10010, steps: [[grind(12401, 15, 3)], [grind(12402, 20, 5)]] },
    big: big(['天纵鬼才', 'hurt', 200, 32], (g) => ({
      text: `鬼手破土而出，造成${times(6 + 3 * g)}范围伤害，并使护甲降低${40 + 20 * g}%，持续8秒。`,
      result: 6 + 3 * g,
      buffs: [crack(2401 + g, 40 + 20 * g, 8)],
    }), { bSpineID: 24, zdDistance: 200, hitEffectID: 8 }),
  },
  {
    id: 28,
    text: '黄须儿的猎弓又快又准。',
    talentText: '手格猛兽：暴击率+25%。',
    attack: { result: 1.45, bulletID: 'zd_028', hitEffectID: 10, talent: [keen(12801, 25)] },
    big: big(['急速射击', 'buff', 200, 15], (g) => ({
      text: `攻速+${80 + 40 * g}%，持续7秒。`,
      buffs: [haste(2801 + g, 80 + 40 * g, 7)],
    })),
  },
  {
    id: 32,
    text: '铃铛一响，流星锤已到。',
    talentText: '锦帆贼：同时砸向2只妖鸡。',
    attack: { result: 1.65, bulletID: 'zd_032', hitEffectID: 10 },
    big: big(['流星乱舞', 'buff', 200, 15], (g) => ({
      text: `挥舞流星锤，对身边妖鸡造成${g ? '400%' : '300%（4阶起400%）'}伤害并减速40%，自己攻速+${
        30 + 20 * g
      }%，持续4秒。`,
      buffs: [slow(3200, 40, 3), haste(3201 + g, 30 + 20 * g, 4)],
    }), { result: [3, 4], hitEffectID: 8, hitEffectID_2: 11 }),
  },
  {
    id: 34,
    text: '白衣渡江，一叉一个准。',
    talentText: '刮目相看：24%几率掀起水浪，伤害身边所有妖鸡。',
    attack: { result: 1.6, distance: 190, hitEffectID: 8, hitEffectID_2: 14 },
    big: big(['厚积薄发', 'buff', 200, 17], (g) => ({
      text: `读完一页兵书，攻击+${70 + 40 * g}%，持续8秒。`,
      buffs: [might(3401 + g, 70 + 40 * g, 8)],
    })),
  },
  {
    id: 35,
    text: '象牙棒有19%几率震动大地，伤害身边所有妖鸡并眩晕1秒。',
    talentText:
      `七擒不服：被震晕过的妖鸡受到的伤害永久提高15%${sparesBosses}；再次被震晕时，那一击再提高15%。`,
    attack: {
      result: 1.7,
      distance: 180,
      hitEffectID: 10,
      hitEffectID_2: 3,
      buffs: [buff(13501, '震地', 'Attackxy', { time: 1 })],
      talent: [frail(13502, 15)],
    },
    big: big(['蛮族之力', 'buff', 200, 25], (g) => ({
      text: `捶胸怒吼，攻击+${50 + 30 * g}%，攻速+40%，持续10秒。`,
      buffs: [might(3501 + g, 50 + 30 * g, 10), haste(3500, 40, 10)],
    })),
  },
  {
    id: 37,
    text: '枪风横扫，伤害沿途的妖鸡。',
    talentText: '锦马超：攻击+20%，暴击后再+20%，持续3秒。',
    attack: { result: 0.85, bulletID: 'zd_037', hitEffectID: 8, talent: [might(13701, 20, 3)] },
    big: big(['横扫千军', 'hurtBuff', 200, 20], (g) => ({
      text: `长枪扫过一周，造成${times(4 + 2 * g)}伤害，无视一半护甲，并使目标4秒内无法施放技能。`,
      result: 4 + 2 * g,
      buffs: [crack(3701, 50), disarm(3702, 100, 4)],
    }), { hitEffectID: 8, hitEffectID_2: 11 }),
  },
  {
    id: 38,
    text: '铁索同时缠向3只妖鸡，14%几率将其箍住1.5秒。',
    talentText: '连环计：被箍住的妖鸡受到的伤害提高25%。',
    attack: {
      result: 1,
      hitEffectID: 15,
      buffs: [root(13801, 15, 1.5)],
      talent: [frail(13802, 25, 3)],
    },
    big: big(['铁索连环', 'hurt', 200, 25], (g) => ({
      text: `铁链缠住身边所有妖鸡，造成${g ? '200%' : '150%（4阶起200%）'}伤害；6秒内每秒再受到${
        60 + 30 * g
      }%攻击的伤害，受到的伤害提高${20 + 10 * g}%${sparesBosses}。`,
      buffs: [
        buff(3801 + g, '锁链', 'cxbuff', { value: 60 + 30 * g, time: 6 }),
        frail(3811 + g, 20 + 10 * g, 6),
      ],
    }), { result: [1.5, 2], hitEffectID: 15 }),
  },
  {
    id: 39,
    text: '杯中的电光有15%几率使目标麻痹1.5秒，这一击伤害+50%。',
    talentText: '十胜十败：39%几率看破目标，伤害+50%，并驱散它的增益。',
    attack: {
      result: 1.8,
      bulletID: 'zd_039',
      hitEffectID: 10,
      buffs: [buff(13901, '麻痹', 'glvmb', { glv: 40, time: 1.5 })],
    },
    big: big(['天妒英才', 'cxbuff', 200, 20], (g) => ({
      text: `愁云笼罩身边8秒，云中的妖鸡减速${45 + 15 * g}%。`,
      buffs: [slow(3901 + g, 45 + 15 * g, 8, { distance: 230 })],
    }), { effectID: 39 }),
  },
  {
    id: 40,
    text: '石印把一只妖鸡顶上半空。',
    talentText: '走马荐贤：石印还使目标减速30%，持续2秒。',
    attack: { result: 2.1, bSpineID: 10011, talent: [slow(14001, 30, 2)] },
    big: big(['无懈可击', 'wfbuff', 1000, 25], (g) => ({
      text: `解除全体武将的控制与减益，${5 + 3 * g}秒内免疫眩晕和冰冻；自己被控制时也能施放${
        g ? '，首次施放提前5秒' : ''
      }。`,
      buffs: [buff(4001 + g, '免疫控制', 'miany', { time: 5 + 3 * g, distance: 1000 })],
    }), { effectID: 40 }),
  },
  {
    id: 49,
    text: '大刀猛砍，每第4刀横扫身边所有妖鸡。',
    talentText: '河北双雄：与颜良同时上阵时，暴击率+20%，暴击伤害+40%。',
    attack: {
      result: 1.25,
      distance: 180,
      hitEffectID: 8,
      hitEffectID_2: 11,
      jban: [48, 49],
      jbanBuff: 14901,
    },
    big: big(['狂杀刀法', 'hurt', 180, 15], (g) => ({
      text: `一阵乱刀，对身边妖鸡造成${times(2.5 + g)}伤害，并对目标追加${2 + g}刀。`,
      result: 2.5 + g,
      buffs: [combo(4901 + g, 100, 2 + g)],
    }), { hitEffectID: 8, hitEffectID_2: 11 }),
    spare: [buff(14901, '河北双雄', 'crit', { crit: 20, critdmg: 40 })],
  },
];

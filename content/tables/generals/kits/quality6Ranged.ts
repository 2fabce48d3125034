/*
 * Describes generals who mostly strike from afar or strengthen their comrades, each with a normal
 * attack, a talent text and a big skill. The buffs are built once when the module loads, while
 * those of a big skill are built anew whenever its grade function is called. General 48 names the
 * bond buff 14901, whose row is in the kit of general 49 in `quality5.ts`: renumbering it there
 * means changing it here as well.
 */
import {
  big,
  buff,
  burn,
  crack,
  grind,
  haste,
  keen,
  might,
  poison,
  slow,
  smite,
  times,
  zone,
} from './kit.ts';
import type { Kit } from './kit.ts';

/**
 * Both steps of general 13 hold this very object, so a change made to it in place would show in
 * both. The reach of 90 has no argument of its own in `burn` and goes in through the last object.
 */
const embers = burn(11303, 45, 3, { distance: 90 });

/**
 * The value of a `zone` is a percentage of the first hit: at grade 0 general 13 hits for 200%, and
 * a pulse of 40 then deals 80%; general 36 has 100, so his pulses are as strong as the hit.
 * General 47 gives the same 40% haste at every grade, yet his id moves with `g` because `wjNum`
 * does: 3, 4, then 5 generals. The second list in the `aura` of general 46 repeats the attack
 * buff, since it is a whole list and not an addition.
 */
export const quality6Ranged: Kit[] = [
  {
    id: 13,
    text: '火球点燃目标和它身边的妖鸡，每秒造成45%攻击的伤害，持续3秒。',
    talentText: '赤壁余焰：火球在地上留下一小片火海，燃烧2秒。',
    attack: {
      result: 1,
      distance: 155,
      bSpineID: 10009,
      effectID: 13,
      zdDistance: 70,
      hitEffectID: 5,
      hitPZType: 7,
      steps: [[0, embers], [zone(11301, 60, 2), embers]],
    },
    big: big(['烈焰击', 'hurt', 300, 30], (g) => ({
      text: `巨大火球连击3次，每次${times(2 + g)}伤害，并留下燃烧6秒的大片火海。`,
      result: 2 + g,
      buffs: [zone(1301, 40, 6)],
    }), { bSpineID: 10009, effectID: 13, zdDistance: 170, hitEffectID: 5, hitPZType: 7 }),
  },
  {
    id: 26,
    text: '羽扇一挥，25%几率使目标倒着走2秒，同一目标每6秒至多一次。',
    talentText: '空城计：倒着走的妖鸡每秒损失10%生命（首领1%），不超过基础攻击的20倍。',
    attack: {
      result: 1.6,
      bSpineID: 10007,
      buffs: [buff(12601, '倒行', 'qx', { glv: 25, time: 2, nCD: 6 })],
    },
    big: big(['借东风', 'wfbuff', 1000, 35], (g) => ({
      text: `东风起，全体武将攻击+${40 + 15 * g}%，持续12秒。`,
      buffs: [might(2601 + g, 40 + 15 * g, 12)],
    })),
  },
  {
    id: 27,
    text: '势大力沉的重箭，20%几率造成2.5倍伤害。',
    talentText: '老当益壮：重击同时无视80%护甲。',
    attack: {
      result: 2.5,
      bulletID: 'zd_027',
      bulletSpeed: 30,
      hitEffectID: 10,
      buffs: [smite(12701, 20, 250, { Unlock: 1, typeA: 'pdefence', valueA: 80 })],
    },
    big: big(['百步穿杨', 'buff', 200, 17], (g) => ({
      text: `屏息瞄准6秒：每一箭都是重击，且攻击+${20 + 20 * g}%。`,
      buffs: [buff(12703, '瞄准', 'glAttack', { time: 6 }), might(2701 + g, 20 + 20 * g, 6)],
    })),
  },
  {
    id: 33,
    text: '同时射向5只妖鸡，偶尔再来一轮；每箭使自己对目标破甲+10%，最多3层。',
    talentText: '猿臂善射：每层破甲+15%，最多5层。',
    attack: {
      result: [1, 1.1],
      bulletID: 'zd_033',
      hitEffectID: 10,
      steps: [[grind(13301, 10, 3)], [grind(13302, 15, 5)]],
    },
    big: big(['大杀四方', 'buff', 200, 20], (g) => ({
      text: `攻击+${70 + 30 * g}%，持续8秒。`,
      buffs: [might(3301 + g, 70 + 30 * g, 8)],
    })),
  },
  {
    id: 36,
    text: '火轮在妖鸡间弹射，最多命中6次。',
    talentText: '火神后裔：目标护甲降低25%，持续3秒。',
    attack: {
      result: [1, 1.1],
      distance: 200,
      bulletID: 'zd_036',
      hitEffectID: 5,
      talent: [crack(13601, 25, 3)],
    },
    big: big(['轮刃舞', 'hurt', 300, 25], (g) => ({
      text: `巨轮在目标脚下旋转5秒，每秒对附近妖鸡造成${times(2.5 + g)}伤害。`,
      result: 2.5 + g,
      buffs: [zone(3601, 100, 5)],
    }), { effectID: 36, zdDistance: 100, hitEffectID: 8 }),
  },
  {
    id: 46,
    text: '同一排相隔一格的左右武将，基础攻击+20%；3、5、7阶各再+5%。',
    talentText: '好，好，好：左右武将的暴击率也+10%。',
    attack: {
      result: 1.6,
      bSpineID: 10012,
      aura: [[might(14601, 20)], [might(14601, 20), keen(14602, 10)]],
    },
    big: big(['八卦奇门', 'hurt', 350, 30], (g) => ({
      text: `八卦亮起，对全场妖鸡造成${times(4 + 2 * g)}伤害，无视护甲。`,
      result: 4 + 2 * g,
    }), { TD: 1, hitEffectID: 10 }),
  },
  {
    id: 47,
    text: '苦药丸最多弹射5次，使目标每秒受到30%攻击的毒伤，持续4秒。',
    talentText: '麻沸散：目标减速25%，持续2秒。',
    attack: {
      result: 0.8,
      distance: 200,
      bSpineID: 10013,
      steps: [[0, poison(14701, 30, 4)], [slow(14702, 25, 2), poison(14701, 30, 4)]],
    },
    big: big(['济世名医', 'wfbuff', 1000, 15], (g) => ({
      text: `随机给${3 + g}名武将开药，攻速+40%，持续7秒；自己被控制时也能施放。`,
      buffs: [haste(4701 + g, 40, 7, { wjNum: 3 + g })],
    })),
  },
  {
    id: 48,
    text: '飞刀贯穿一条直线上的所有妖鸡。',
    talentText: '河北双雄：与文丑同时上阵时，暴击率+20%，暴击伤害+40%。',
    attack: { result: 1.1, bulletID: 'zd_048', hitEffectID: 8, jban: [48, 49], jbanBuff: 14901 },
    big: big(['护身利刃', 'hurt', 300, 25], (g) => ({
      text: `两柄利刃绕身${8 + 2 * g}秒，每次切割造成${times(0.6 + g / 5)}伤害并减速20%，无视护甲。`,
      result: 0.6 + g / 5,
      buffs: [slow(4801 + g, 20, 1, { dartTime: 8 + 2 * g })],
    }), { TD: 1, hitEffectID: 8 }),
  },
  {
    id: 52,
    text: '好谋无断：每次随机射向1至7只妖鸡，各一支金箭。',
    talentText: '四世三公：每有一名群雄上阵，攻击+10%，最多4名；有几名，每次就至少射几只妖鸡。',
    attack: { result: 1.25, bulletID: 'zd_052', hitEffectID: 10 },
    big: big(['盟主之威', 'buff', 200, 25], (g) => ({
      text: `场上每有一个阵营，攻击+${25 + 10 * g}%，持续10秒。`,
      buffs: [might(15201 + g, 25 + 10 * g, 10)],
    })),
  },
];

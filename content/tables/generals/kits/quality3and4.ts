/*
 * Describes what the generals of the two lowest lists do when they attack: a damage multiplier,
 * the columns for its look and reach, and the buffs it carries. The helpers from `kit.ts` turn
 * bare numbers into buff rows as the module loads, and `index.ts` merges both lists with the
 * others and sorts them by id, so the order of entries here is free. None of these generals has a
 * big skill. The texts are plain strings, so a changed buff value does not reach the words that
 * the player reads.
 */
import {
  buff,
  burn,
  chill,
  crack,
  daze,
  disarm,
  frail,
  keen,
  might,
  poison,
  root,
  slow,
  smite,
  sparesBosses,
  splash,
} from './kit.ts';
import type { Kit } from './kit.ts';

/**
 * Buff ids are 10000 + 100 × the general's id + a running number: general 21 gets 12101. General
 * 43 has a single step, `[0, poison(...)]`, whose 0 leaves the first place free and keeps the
 * poison second.
 */
export const quality3: Kit[] = [
  { id: 1, text: '抡起比人还高的大斧，重重劈向一只妖鸡。', attack: { result: 1.8, hitEffectID: 8 } },
  {
    id: 2,
    text: '白马义从，箭无虚发：从远处射出白羽箭。',
    attack: { result: 1.1, bulletID: 'zd_002', hitEffectID: 10 },
  },
  { id: 3, text: '扇出一股小旋风，把妖鸡卷上半空，让它寸步难行。', attack: { result: 1.2, bSpineID: 10001 } },
  {
    id: 14,
    text: '箭壶比人高，所以从不省箭：射得飞快。',
    attack: { result: 0.85, bulletID: 'zd_011', hitEffectID: 10 },
  },
  {
    id: 15,
    text: '撒出一把硬米，身边的妖鸡全都啄疼了嘴。',
    attack: { result: 0.7, distance: 180, hitEffectID: 10 },
  },
  {
    id: 21,
    text: '倒刺弩箭使目标护甲降低30%，持续4秒，队友同样受益。',
    attack: { result: 1.2, bulletID: 'zd_021', hitEffectID: 10, buffs: [crack(12101, 30, 4)] },
  },
  {
    id: 42,
    text: '每第3支雪箭炸开，伤害附近妖鸡并减速30%，持续2秒。',
    attack: { result: 0.85, bulletID: 'zd_042', hitEffectID: 2, steps: [[chill(14201, 30, 2)]] },
  },
  {
    id: 43,
    text: '臭箭使目标中毒，每秒受到40%攻击的伤害，持续4秒。',
    attack: { result: 0.8, bulletID: 'zd_043', hitEffectID: 10, steps: [[0, poison(14301, 40, 4)]] },
  },
];

/**
 * Mind the order of arguments, since swapped numbers still compile. `disarm(11801, 20, 3)` takes
 * the chance first: 20% for 3 seconds. `slow(12201, 30, 2, { glv: 40 })` takes the strength first
 * and its chance in the last object. A later step must keep the places of the earlier one: general
 * 17 goes from burn, 0, splash 40 to burn, slow, splash 60, so the splash stays third. General 8
 * carries his three buffs in `spare`, to be asked for by id, so those ids must not change.
 */
export const quality4: Kit[] = [
  {
    id: 4,
    text: '冰棱在妖鸡间弹射，最多命中5次，减速30%，持续2秒。',
    talentText: '冰棱有24%几率冰冻目标1秒。',
    attack: {
      effect_Type: 'hurtBuff',
      result: 0.7,
      distance: 200,
      bSpineID: 10008,
      hitEffectID: 2,
      buffs: [slow(10401, 30, 2)],
      talent: [buff(10403, '几率冰冻', 'glbd', { glv: 25, time: 1 })],
    },
  },
  {
    id: 5,
    text: `抡起酒坛横扫身边妖鸡，30%几率使其受到的伤害提高15%${sparesBosses}。`,
    talentText: '酒更烈了：几率提高到50%，受到的伤害提高25%。',
    attack: {
      result: [0.9, 0.95],
      distance: 170,
      hitEffectID: 10,
      steps: [[frail(10501, 15, 3, { glv: 30 })], [frail(10502, 25, 3, { glv: 50 })]],
    },
  },
  {
    id: 8,
    text: '双剑轮流飞出：雄剑使下一剑攻击+60%，雌剑使下一剑暴击率+40%。',
    talentText: '以德服鸡：每一剑有15%几率眩晕目标1秒。',
    attack: { result: 1.2, bulletID: 'zd_007_', hitEffectID: 8 },
    spare: [keen(10801, 40), might(10802, 60), daze(10803, 15, 1)],
  },
  {
    id: 11,
    text: '花瓣爱心有20%几率把目标迷得呆立1.5秒。',
    talentText: '闭月羞花：几率提高到35%。',
    attack: { result: 1.3, bSpineID: 10004, steps: [[daze(11101, 20, 1.5)], [daze(11102, 35, 1.5)]] },
  },
  {
    id: 12,
    text: '掷出燃烧的符纸，重创一只妖鸡。',
    talentText: '黄天当立：25%几率造成2.5倍伤害。',
    attack: { result: 1.5, bSpineID: 10003, hitEffectID: 5, talent: [smite(11201, 25, 250)] },
  },
  {
    id: 17,
    text: '火罐溅射周围40%伤害，目标每秒受到30%攻击的灼烧，持续3秒。',
    talentText: '火油黏脚：目标减速20%，溅射提高到60%。',
    attack: {
      result: 1.1,
      distance: 110,
      bulletID: 'zd_017',
      hitEffectID: 5,
      steps: [
        [burn(11701, 30, 3), 0, splash(11702, 40)],
        [burn(11701, 30, 3), slow(11703, 20, 3), splash(11704, 60)],
      ],
    },
  },
  {
    id: 18,
    text: '音符在妖鸡间跳跃，最多命中3次。',
    talentText: '胡笳十八拍：20%几率使目标3秒内无法施放技能。',
    attack: { result: [0.9, 1.1], distance: 200, bSpineID: 10005, talent: [disarm(11801, 20, 3)] },
  },
  {
    id: 22,
    text: '月刃飞出再飞回，沿途的妖鸡最多挨上两刀。',
    talentText: '威震逍遥津：40%几率使目标减速30%，持续2秒。',
    attack: {
      result: [0.6, 0.6],
      distance: 155,
      bulletID: 'zd_022',
      hitEffectID: 8,
      talent: [slow(12201, 30, 2, { glv: 40 })],
    },
  },
  {
    id: 29,
    text: '毒刺使目标每秒受到60%攻击的伤害，持续5秒。',
    talentText: '蛮荒剧毒：毒伤提高到90%，并减速20%。',
    attack: {
      result: 0.7,
      bulletID: 'zd_029',
      steps: [[0, poison(12901, 60, 5)], [slow(12902, 20, 3), poison(12903, 90, 5)]],
    },
  },
  {
    id: 30,
    text: '火药弩箭炸开，溅射周围50%伤害。',
    talentText: '连弩：19%几率同时射向3只妖鸡。',
    attack: { result: 1, bulletID: 'zd_030', hitEffectID: 4, buffs: [splash(13001, 50)] },
  },
  {
    id: 31,
    text: '玉玺盖向身边最多3只妖鸡，14%几率将其钉在原地1.5秒。',
    talentText: '受命于天：几率提高到24%。',
    attack: {
      result: 0.9,
      distance: 180,
      hitEffectID: 3,
      steps: [[root(13101, 15, 1.5)], [root(13102, 25, 1.5)]],
    },
  },
  {
    id: 41,
    text: '头也不回地放箭，约每十箭有一箭爆炸，伤害附近所有妖鸡。',
    talentText: '巧变：19%几率同时射向2只妖鸡。',
    attack: { result: 1.15, bulletID: 'zd_041', hitEffectID: 10, hitEffectID_2: 4 },
  },
  {
    id: 45,
    text: '重箭贯穿一条直线上的所有妖鸡。',
    talentText: '落凤：目标护甲降低25%，持续3秒。',
    attack: { result: [1.2, 1.3], bulletID: 'zd_045', hitEffectID: 10, talent: [crack(14501, 25, 3)] },
  },
];

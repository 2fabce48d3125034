/** What the lord's skins do in battle, as rows of the document "skill". */
import type { BuffKind, BuffRow, SkillRow } from '../generals/skillTypes.ts';

/**
 * Holds just what sets a skin apart. `lordSkinSkills` fills in the other fields and turns `buffs`
 * into the ids of `buffid`.
 */
interface Design extends Partial<SkillRow> {
  name: string;
  describe: string;
  /** A timed skill's own buff comes first. */
  buffs?: [type: BuffKind, value: number, time?: number][];
}

/**
 * Shared by the skins that strengthen both the generals and the lord's skills; its `pfskill`
 * replaces the default 0.
 */
const everyone = { job: [1, 2, 3], pfskill: -1 };

/**
 * The order matters: index n becomes skill 2001 + n, and `lordSkins` works out its `Skill` in the
 * same way. Moving a row here without moving its skin there gives skins the wrong effects.
 */
const designs: Design[] = [
  { name: '土豪的鼓舞', describe: '主公很有钱，大家很受鼓舞' },
  { name: '鼓舞', describe: '全体武将攻击力+5%', job: [1, 2, 3], buffs: [['attack', 5]] },
  { name: '战争血统', describe: '战士攻击力+15%', job: [1, 0, 0], buffs: [['attack', 15]] },
  {
    name: '强击光环',
    describe: '射手攻击力+10%，射程+15',
    job: [2, 0, 0],
    buffs: [['attack', 10], ['skillDistance', 15]],
  },
  { name: '雷霆万钧', describe: '每15秒对随机一只妖鸡施放雷电术', pfskill: 2 },
  {
    name: '智慧祝福',
    describe: '策士攻击力+20%，技能冷却-10%',
    job: [3, 0, 0],
    buffs: [['attack', 20], ['subCd', 10]],
  },
  {
    name: '战争光环',
    describe: '全体武将攻击力+15%，暴击伤害+20%',
    job: [1, 2, 3],
    buffs: [['attack', 15], ['critdmg', 20]],
  },
  { name: '冰霜新星', describe: '每20秒冻结随机一只妖鸡和它身边的同伙', effect_Type: 'hurt', CD: 35 },
  {
    name: '众神之心',
    describe: '全体武将攻击力+20%，射程+20；主公技能伤害+50%，范围+20%',
    ...everyone,
    buffs: [['attack', 20], ['skillAttack', 50], ['skillDistance', 20]],
  },
  {
    name: '极寒领域',
    describe: '每35秒冻结全场3秒，小妖鸡每秒损失5%生命；全体武将攻击力+20%，主公技能伤害+50%',
    ...everyone,
    buffs: [['bd', 0, 3], ['attack', 20], ['skillAttack', 50]],
  },
  {
    name: '众神之心',
    describe:
      '每35秒吹响号角，全场妖鸡8秒内受到武将的伤害+30%（武将首领除外）；全体武将攻击力+20%，主公技能伤害+50%',
    ...everyone,
    buffs: [['tfattack', 30, 8], ['attack', 20], ['skillAttack', 50]],
  },
  {
    name: '诛仙剑阵',
    describe: '每35秒眩晕全场2秒并斩去10%生命（首领战除外）；全体武将攻击力+30%，主公技能伤害+100%',
    ...everyone,
    buffs: [['xy', 0, 2], ['attack', 30], ['skillAttack', 100]],
  },
];

/**
 * Kept as one list for each skin, so that `lordSkinSkills` can find the ids by index. A skin has a
 * block of ten ids: index 9 gets 22101, 22102 and 22103. An eleventh buff would run into the next
 * block.
 */
const buffRows = designs.map(({ name, buffs = [] }, skin) =>
  buffs.map(([type, value, time = 0], index): BuffRow => ({
    id: 22_011 + 10 * skin + index,
    name,
    type,
    value,
    time,
  }))
);

export const lordSkinBuffs = buffRows.flat();

/**
 * `design` is spread last so that its own fields beat the defaults. A skin without buffs gets an
 * empty `buffid`.
 */
export const lordSkinSkills: SkillRow[] = designs.map(({ buffs: _, ...design }, skin) => ({
  id: 2001 + skin,
  effect_Type: 'nbuff',
  result: 1,
  distance: 3000,
  CD: 0,
  pfskill: 0,
  job: [0, 0, 0],
  buffid: buffRows[skin].map(({ id }) => id),
  ...design,
}));

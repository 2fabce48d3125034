/** What weapons, mounts and suits do in duels. The server fights by these rows, and their texts are made from them. */
import { type BuffName, BURN_PERCENT, DANGER_PERCENT } from '#rules/duels';
import { numbered } from '../rows.ts';

/** A buff or an affliction. It lasts for `turns` of its bearer's own turns. */
export interface DuelState {
  buff: Exclude<BuffName, 'missed'>;
  turns: number;
  percent?: number;
  /** The chance in percent; without one, the state is certain. */
  chance?: number;
}

/** The turns of a state that outlasts any fight. */
const TO_THE_END = 999;

const stateWords: Record<DuelState['buff'], (percent: number) => string> = {
  stunned: () => '眩晕',
  frozen: () => '冰冻',
  hastened: (percent) => `速度提高${percent}%`,
  openingHaste: (percent) => `速度提高${percent}%`,
  strengthened: (percent) => `攻击提高${percent}%`,
  openingStrength: (percent) => `攻击提高${percent}%`,
  chilled: (percent) => `速度降低${percent}%`,
  armourBroken: (percent) => `护甲降低${percent}%`,
  crushed: (percent) => `攻击和护甲降低${percent}%`,
  frostbitten: (percent) => `攻击和速度降低${percent}%`,
  burning: (percent) => `护甲降低${percent}%，每次出手灼烧${BURN_PERCENT}%生命`,
  cowed: (percent) => `攻击降低${percent}%`,
  immune: () => '免疫眩晕和冰冻',
  shielded: (percent) => `获得${percent}%生命的护盾`,
  warded: (percent) => `获得${percent}%生命的护盾`,
};

function statesText(who: string, states: readonly DuelState[] = []): string[] {
  return states.map(({ buff, turns, percent = 0, chance }) => {
    const lasting = turns === TO_THE_END ? '直到战斗结束' : `持续${turns}回合`;
    return `${chance ? `有${chance}%几率` : ''}${who}${stateWords[buff](percent)}，${lasting}`;
  });
}

// ---- Weapons

export interface WeaponSkill {
  /** The damage of each blow, in percent of the attack. */
  percent: number;
  blows?: number;
  /** The plain turns between two uses. The skill is ready as the fight begins. */
  round: number;
  alwaysCritical?: boolean;
  /** Percent of the damage that heals the wielder. */
  drain?: number;
  onFoe?: DuelState[];
  onSelf?: DuelState[];
}

/** The skills of the weapons' first ranks, in the order of the weapons. */
const firstRanks: [name: string, skill: WeaponSkill][] = [
  ['乌木驱邪', { percent: 150, round: 3, onSelf: [{ buff: 'strengthened', percent: 15, turns: 2 }] }],
  ['破阵一掷', { percent: 170, round: 3, onFoe: [{ buff: 'armourBroken', percent: 50, turns: 2 }] }],
  ['连珠金羽', { percent: 85, blows: 2, round: 3, onSelf: [{ buff: 'hastened', percent: 25, turns: 2 }] }],
  ['冰心刺骨', { percent: 175, round: 3, onFoe: [{ buff: 'chilled', percent: 40, turns: 2 }] }],
  ['圣光震击', { percent: 160, round: 3, onSelf: [{ buff: 'shielded', percent: 8, turns: 2 }] }],
  ['屠龙斩', { percent: 195, round: 3, onFoe: [{ buff: 'crushed', percent: 15, turns: 2 }] }],
  ['金枪贯日', { percent: 165, round: 3, alwaysCritical: true }],
  ['雷霆重拳', { percent: 180, round: 3, onFoe: [{ buff: 'stunned', chance: 50, turns: 1 }] }],
  ['天神下凡', {
    percent: 200,
    round: 3,
    onSelf: [{ buff: 'immune', turns: 2 }, { buff: 'strengthened', percent: 20, turns: 2 }],
  }],
  ['霜寒九州', {
    percent: 190,
    round: 3,
    onFoe: [{ buff: 'frozen', chance: 40, turns: 1 }, { buff: 'frostbitten', percent: 15, turns: 2 }],
  }],
  ['焚尽八荒', { percent: 205, round: 3, onFoe: [{ buff: 'burning', percent: 30, turns: 2 }] }],
  ['轩辕一剑', {
    percent: 230,
    round: 2,
    drain: 20,
    onFoe: [{ buff: 'cowed', percent: 10, turns: TO_THE_END }],
  }],
];

/** What each further rank adds, as a share of the first rank's damage. */
const GAIN_A_RANK = 0.04;

const weaponRanks = firstRanks.flatMap(([name, first], index) =>
  numbered(8, (rank) => ({
    id: 301100 + 100 * index + rank,
    name,
    skill: { ...first, percent: Math.round(first.percent * (1 + GAIN_A_RANK * (rank - 1))) },
  }))
);

/** The skill of each rank of a weapon, by the rank's id. */
export const weaponSkills: Record<number, WeaponSkill | undefined> = Object.fromEntries(
  weaponRanks.map(({ id, skill }) => [id, skill]),
);

export interface WeaponTextRow {
  id: number;
  /** The skill's name, what it does, and when. */
  strName: string;
  skill: string;
  entry: string;
  /** The skill's cooldown, in turns. */
  round: number;
}

export const godEquipstr = weaponRanks.map(({ id, name, skill }): WeaponTextRow => ({
  id,
  strName: name,
  skill: [
    `${skill.blows ? `连击${skill.blows}次，每次` : ''}造成${skill.percent}%攻击的伤害`,
    skill.alwaysCritical && '必定暴击',
    skill.drain && `伤害的${skill.drain}%转为生命`,
    ...statesText('使对手', skill.onFoe),
    ...statesText('自身', skill.onSelf),
  ].filter(Boolean).join('；') + '。',
  entry: `主公对战时首回合施展，冷却${skill.round}回合。`,
  round: skill.round,
}));

// ---- Mounts and suits

/** All numbers are percent. */
export interface DuelPassive {
  /** The states that the bearer gains with his first action. */
  opening?: DuelState[];
  /** The states that a plain attack lays on the foe. */
  onHit?: DuelState[];
  /** The states that the bearer gains once, when his health runs low. */
  inDanger?: DuelState[];
  /** The chance and the strength of a blow that strikes back after a plain attack. */
  counter?: { chance: number; percent: number };
  /** The share of the damage taken that is dealt back. */
  thorns?: number;
  /** The share of the damage dealt that heals the bearer. */
  drain?: number;
  /** The share of the full health that heals in each turn that isn't lost. */
  regain?: number;
  /** The chance of a second plain attack. */
  followUp?: number;
  dodge?: number;
  /** The share by which every blow on the bearer does less damage. */
  guard?: number;
}

/** What a suit adds to the lord's sheet: `atkpro`, `hppro` and `armorpro` in percent of the base, the others as they are. */
type SheetBonus = Partial<Record<keyof typeof bonusWords, number>>;

const bonusWords = {
  atkpro: '基础攻击+#%',
  hppro: '基础生命+#%',
  armorpro: '基础护甲+#%',
  aspd: '速度+#',
  critdmgpro: '暴击伤害+#%',
  critpro: '暴击率+#%',
};

/** What mounts and suits do, by the `uid` in `zqskill`: the mounts' own from 600001, then those of suits. */
export const duelPassives: Record<number, DuelPassive | undefined> = {
  600001: { regain: 1 },
  600002: { counter: { chance: 20, percent: 60 } },
  600003: { opening: [{ buff: 'openingStrength', percent: 15, turns: 3 }] },
  600004: { opening: [{ buff: 'openingHaste', percent: 50, turns: 3 }] },
  600005: { dodge: 8 },
  600006: { thorns: 10 },
  600007: { onHit: [{ buff: 'armourBroken', chance: 40, percent: 50, turns: 2 }] },
  600008: { followUp: 20 },
  600009: {
    opening: [
      { buff: 'openingStrength', percent: 15, turns: 3 },
      { buff: 'openingHaste', percent: 30, turns: 3 },
    ],
  },
  600010: { regain: 2 },
  600011: { inDanger: [{ buff: 'warded', percent: 15, turns: 3 }] },
  600012: { onHit: [{ buff: 'chilled', chance: 50, percent: 40, turns: 2 }] },
  600013: { guard: 14 },
  600014: { inDanger: [{ buff: 'immune', turns: 3 }, { buff: 'warded', percent: 18, turns: 3 }] },
  600015: { onHit: [{ buff: 'burning', chance: 40, percent: 30, turns: 2 }] },
  600016: { followUp: 20, drain: 10 },
  601401: { onHit: [{ buff: 'frozen', chance: 15, turns: 1 }] },
  601701: { onHit: [{ buff: 'stunned', chance: 15, turns: 1 }] },
  601801: { thorns: 15 },
  602301: { regain: 2 },
  602601: { inDanger: [{ buff: 'strengthened', percent: 30, turns: 3 }] },
  602701: { onHit: [{ buff: 'frostbitten', chance: 40, percent: 15, turns: 2 }] },
  602801: { drain: 15 },
  603201: { counter: { chance: 30, percent: 80 } },
};

const suitBonuses: Record<number, SheetBonus> = {
  601101: { atkpro: 10 },
  601201: { atkpro: 15 },
  601301: { aspd: 10 },
  601501: { hppro: 10 },
  601601: { aspd: 25 },
  601901: { armorpro: 10 },
  602001: { armorpro: 15 },
  602101: { armorpro: 15 },
  602201: { armorpro: 20 },
  602401: { critdmgpro: 30 },
  602501: { hppro: 20 },
  602901: { critpro: 15 },
  603001: { aspd: 30 },
  603101: { aspd: 40 },
};

function passiveText(
  { counter, thorns, drain, regain, followUp, dodge, guard, ...states }: DuelPassive,
): string {
  const when = (moment: string, texts: string[]) => texts.length > 0 && moment + texts.join('；');
  return [
    when('首次出手时', statesText('', states.opening)),
    when('普攻', statesText('使对手', states.onHit)),
    when(`生命首次低于${DANGER_PERCENT}%时`, statesText('', states.inDanger)),
    counter && `受到普攻时有${counter.chance}%几率反击，造成${counter.percent}%攻击的伤害`,
    thorns && `反弹所受伤害的${thorns}%`,
    followUp && `普攻后有${followUp}%几率追加一击`,
    drain && `造成伤害的${drain}%转为生命`,
    regain && `每回合出手时回复${regain}%生命`,
    dodge && `闪避提高${dodge}%`,
    guard && `受到的攻击伤害降低${guard}%`,
  ].filter(Boolean).join('；');
}

const bonusText = (bonus: SheetBonus) =>
  Object.entries(bonusWords).flatMap(([column, words]) => {
    const value = bonus[column as keyof SheetBonus];
    return value ? words.replace('#', String(value)) : [];
  }).join('，');

/** The skill of a mount, or the bonus of a suit. */
export type MountSkillRow = { uid: number; entry: string } & SheetBonus;

export const zqskill: MountSkillRow[] = [
  ...Object.entries(duelPassives).map(([uid, passive = {}]) => ({
    uid: Number(uid),
    entry: passiveText(passive),
  })),
  ...Object.entries(suitBonuses).map(([uid, bonus]) => ({
    uid: Number(uid),
    entry: bonusText(bonus),
    ...bonus,
  })),
];

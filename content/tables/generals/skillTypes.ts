/** Rows of the document "skill": what generals, enemies and the lord do, and the states they cause. */

/** Only "buff" (the caster takes the buffs itself) and "wfbuff" (its allies do) steer the battle. */
export type SkillKind =
  | 'buff'
  | 'wfbuff'
  | 'hurt'
  | 'hurtBuff'
  | 'dfbuff'
  | 'bdbuff'
  | 'zjbuff'
  | 'hdbuff'
  | 'cxbuff'
  | 'nbuff';

/** 0 for none, one list for all levels, or one list for each step of the skill level. */
export type BuffIds = 0 | number[] | number[][];

export interface SkillRow {
  id: number;
  /** "普攻" marks a normal attack. */
  name: string;
  describe: string;
  effect_Type: SkillKind;
  /** The hit as a multiple of the attack, for all levels or by step. */
  result: number | number[];
  /** The reach, and the radius of an area hit. */
  distance: number;
  /** Cooldown, seconds. */
  CD: number;
  buffid: BuffIds;
  /** Extra buffs of an area hit, by step. */
  fjbuffid?: number[][];
  /** What the generals two seats away gain, by step. */
  auraBuff?: number[][];
  /** While all these generals are seated, the owner gains `jbanBuff`. */
  jban?: number[];
  jbanBuff?: number;
  /** Rows of `g_effects`: on the struck unit (1 shows nothing), and for a special blow. */
  hitEffectID?: number;
  hitEffectID_2?: number;
  /** The kind of floating number. */
  hitPZType?: number;
  /** The shot's frame in the atlas of shots. */
  bulletID?: string;
  /** Rows of `g_heroEffectRes`: the shot's puppet, and the zone or mark that the skill leaves. */
  bSpineID?: number;
  effectID?: number;
  /** Pixels a step; 15 when absent. */
  bulletSpeed?: number;
  /** The radius of a shot's burst. */
  zdDistance?: number;
  /** The general whose costume the hit effect wears. */
  skinID?: number;
  /** 1: the hit ignores armour. */
  TD?: 1;
  /** Lord skins: the lord skill that they improve (-1 all, 0 none), and the jobs that gain the buffs. */
  pfskill?: number;
  job?: number[];
  /** The row of the skill's texts. */
  string?: number;
  icon?: number;
  wjid?: number;
}

/** Changes to the holder's stats, in percent or points. */
type StatBuff =
  | 'attack'
  | 'sattack'
  | 'crit'
  | 'critdmg'
  | 'attackspeed'
  | 'sattackspeed'
  | 'movespeed'
  | 'smovespeed'
  | 'defence'
  | 'bDefence'
  | 'pdefence'
  | 'jdefence'
  | 'jianbj'
  | 'tfattack'
  | 'skillcd'
  | 'subCd'
  | 'rang'
  | 'addDistance'
  | 'addSkillDistance'
  | 'skillDistance'
  | 'skillAttack'
  | 'Addattack'
  | 'Addattackspeed'
  | 'AddHP';

/** What a hit brings along. `glv` in a name says that it is a matter of chance. */
type HitBuff =
  | 'mz'
  | 'jsAttack'
  | 'vampire'
  | 'cx'
  | 'glvAttack'
  | 'glvAttackXy'
  | 'glvCombo'
  | 'djAtt'
  | 'subCD'
  | 'wd'
  | 'curHPpercent'
  | 'truthAttack'
  | 'percentHPAddAttack';

/** Stun (`xy`), disarm (`YX`, `jx`), freeze (`bd`), paralysis (`th`, `mb`), and what guards against them. */
type ControlBuff =
  | 'xy'
  | 'glvxy'
  | 'Attackxy'
  | 'fjxy'
  | 'glvYX'
  | 'jx'
  | 'bd'
  | 'th'
  | 'glvmb'
  | 'miany'
  | 'mianyiJs'
  | 'jsDef'
  | 'control';

/**
 * Mere labels, whose numbers a skill's own rules read: root, reverse march, knock-up and its stuns,
 * freeze by chance, burning, bleeding, poison, the attack mark.
 */
type LabelBuff =
  | 'ds'
  | 'qx'
  | 'jf'
  | 'jfxy'
  | 'qtjfglxy'
  | 'glbd'
  | 'cxbuff'
  | 'liuxue'
  | 'dliuxue'
  | 'glAttack';

export type BuffKind = StatBuff | HitBuff | ControlBuff | LabelBuff;

export interface BuffRow {
  id: number;
  name: string;
  type: BuffKind;
  /** Strength: a percentage, unless the kind says otherwise. */
  value: number;
  /** Seconds; 0 for a buff that acts only on the hit that carries it. */
  time: number;
  text?: string;
  /** On an extra buff: the area hit also slows. */
  type_1?: 'fjsmovespeed';
  /** Chance, percent; `gl` on a boss's self-heal. */
  glv?: number;
  gl?: number;
  /** Repeats of "glvCombo". */
  combonum?: number;
  /** "add" stacks; "Trueinjury" ignores armour. */
  attType?: 'add' | 'Trueinjury';
  /** 2: an armour break that counts only for an attacker who carries it too. */
  monomer?: 1 | 2;
  /** Most stacks, or the cap of a share of health in multiples of the attack. */
  max?: number;
  /** The cap of "djAtt", percent. */
  Max?: number;
  /** Seconds until a chance effect may fire again. */
  nCD?: number;
  /** The radius of a buff that works around its holder. */
  distance?: number;
  /** A second effect of "glvAttack", from the level step `Unlock` on. */
  Unlock?: number;
  typeA?: 'pdefence';
  valueA?: number;
  /** Seconds between the ticks of "AddHP". */
  interval?: number;
  /** "percentHPAddAttack": the band of health in percent, and the factor within it. */
  HPValue?: [low: number, high: number];
  attackValue?: number;
  /** Blade fences: the buffs of their cuts, and their extra speed. */
  buffId?: number[];
  num?: number;
  /** How many generals a skill reaches, how many enemies it moves. */
  wjNum?: number;
  csnum?: number;
  /** Seconds that circling blades last. */
  dartTime?: number;
  /** What a pair bond gives. */
  crit?: number;
  critdmg?: number;
  /** Counts only while the holder's `_skillBuffOpen` is on. */
  open?: boolean;
  /** Summons: which enemy, how many, and the share of health that the summoner gains when one falls. */
  zhID?: number;
  zhNum?: number;
  hxValue?: number;
  /** Summons of several kinds: the enemy of each, and the seconds that they live. */
  mid?: number[];
  cd?: number;
}

export interface TalentRow {
  id: number;
  name: string;
  effect_Type: 'skillbuff' | 'tfbuff';
  describe: string;
  buffid?: number[];
}

export interface SkillDocument {
  talents: TalentRow[];
  skills: SkillRow[];
  buffList: BuffRow[];
}

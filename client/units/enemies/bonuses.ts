/** What raises or lowers a hit between the damage formula and the number. */
import { g_DataMgr } from '#core/g_DataMgr';
import { lordSkillLevelRow, lordSkillRow } from '#shared/lord/lordSkills';
import { type Hit, HitFlag } from '../records.ts';
import { rollsBelow } from '../rolls.ts';
import { buffRow } from '../rows.ts';
import type { EnemyHit } from './rules.ts';
import { isPlain } from './stats.ts';

const LORD_TALENTS_FROM = 600;
/** The lord's skills 洞悉弱点 and 巨人杀手. */
const lordTalents = { againstChickens: 11, againstBosses: 12 };
const WEAK_TO_BIG_SKILLS = -1;

const raised = (damage: number, percent: number) => Math.floor(damage * (100 + percent) / 100);

export const isBigSkill = ({ skill }: Hit) => skill.id < 500;

/** The lord's talent replaces the attacker's own bonus: the two never add up. */
export function boostedDamage({ target, attacker, result, flag }: EnemyHit): number {
  const plain = isPlain(target._monsterId);
  const damage = target._isFS ? result.rattack * 2 : result.rattack;
  if (target.isBigBoss) return raised(damage, lordTalent(plain) ?? 0);
  if (flag === HitFlag.lord) return damage;
  const own = plain ? attacker._heroSxData.increaseApro : attacker._heroSxData.increaseBpro;
  const boosted = raised(damage, lordTalent(plain) ?? own ?? 0);
  for (const id of target._buffArr) {
    const buff = buffRow(id);
    if (buff?.type === 'tfattack') return raised(boosted, buff.value);
  }
  return boosted;
}

function lordTalent(plain: boolean): number | undefined {
  const { level, skillLvMap } = g_DataMgr.zhugData;
  if (level < LORD_TALENTS_FROM) return undefined;
  const row = lordSkillRow(plain ? lordTalents.againstChickens : lordTalents.againstBosses);
  return row && lordSkillLevelRow(row.sx + (skillLvMap[row.id] ?? 0))?.attack;
}

/** An invasion boss is weak against one nation, one job or big skills, and its skin may turn a hit away. */
export function meetInvader(hit: EnemyHit): void {
  const { zyys, ysBuff } = hit.target._curHero;
  const { nation, job } = hit.attacker._heroSxData;
  if (hit.flag !== HitFlag.lord) {
    if (zyys && zyys === nation) hit.damage = raised(hit.damage, 30);
    if (ysBuff && ysBuff === job) hit.damage = raised(hit.damage, 20);
    if (ysBuff === WEAK_TO_BIG_SKILLS && isBigSkill(hit)) hit.damage = raised(hit.damage, 20);
  }
  for (const { type, glv } of hit.target.buffs.talents) {
    if (type === 'wd' && rollsBelow(glv)) hit.damage = 0;
  }
}

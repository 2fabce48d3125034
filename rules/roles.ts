/** Where the puppets of generals (1 and up) and of enemy looks (2000 and up) lie in the bundle "roleBundle". */

/** Generals are numbered from 1 to this. */
export const GENERAL_COUNT = 63;

/** The files that don't bear their figure's number. */
const irregular: Record<number, string> = {
  1: 'general/role_011',
  2: 'general/role_009',
  9: 'general/role_001',
  11: 'general/role_002',
  63: 'general/role_065',
  2000: 'monster/role_024_1',
  2001: 'monster/monster_002',
  2002: 'monster/monster_001',
  2010: 'monster/monster_039',
  2046: 'boss/bboss_2',
  2047: 'boss/bboss_3',
  2048: 'boss/bboss_4',
  2049: 'boss/bboss_1',
  2050: 'monster/monster_010',
};

function regular(id: number): string {
  const digits = String(id % 1000).padStart(3, '0');
  if (id < 2000) return `general/role_${digits}`;
  return id >= 2039 && id <= 2045 ? `boss/boss_${id - 2038}` : `monster/monster_${digits}`;
}

export const rolePath = (id: number) => `textrue/${irregular[id] ?? regular(id)}`;

/** The skin in which a general's figure fights for the chickens. */
export const DEMON_SKIN = 'demon';

/** Hands the tables of this group to the files in which they ship. */
import { unionboss } from './boss.ts';
import { sanguoTables } from './campWar.ts';
import { unionlv, unionstore } from './membership.ts';
import { lmlv, lmskill } from './technology.ts';
import { unionking } from './war.ts';

export const allianceTables = {
  unionlv,
  unionstore,
  lmskill,
  lmlv,
  unionboss,
  unionking,
  ...sanguoTables,
};

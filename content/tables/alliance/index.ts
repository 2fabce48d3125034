/** Hands the tables of this group to the files in which they ship. */
import { unionboss, unionking } from './boss.ts';
import { sanguoTables } from './campWar.ts';
import { unionlv, unionstore } from './membership.ts';
import { lmlv, lmskill } from './technology.ts';

export const allianceTables = {
  unionlv,
  unionstore,
  lmskill,
  lmlv,
  unionboss,
  unionking,
  ...sanguoTables,
};

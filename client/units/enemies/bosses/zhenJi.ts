/** While 甄姬 wears her ice armour, whoever strikes her may be chilled. */
import { chance } from '#engine';
import { buffRow } from '../../rows.ts';
import { defineBigBoss } from '../rules.ts';

const ICE_ARMOUR = 500401;
const FROSTBITE = 500402;

defineBigBoss(503, {
  struck(boss, { attacker }) {
    if (!boss._buffArr.includes(ICE_ARMOUR)) return;
    if (chance.percent(buffRow(FROSTBITE)?.glv ?? 0)) attacker.general?.addBuff(FROSTBITE);
  },
});

/** 关羽: a dragon of lightning follows his cut. It turns gold while he carries more than two buffs. */
import { skillRules } from '../../registry.ts';

skillRules.define({
  509: {
    area: { splash: true },
    hit: {
      beforeFormula({ target, attacker, skill }) {
        target.showLDEffect(skill.id, attacker._heroSxData._buffArr.length > 2 ? 'a2' : 'a1');
      },
    },
  },
});

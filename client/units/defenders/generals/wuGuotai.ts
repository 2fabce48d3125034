/** 吴国太: ten drops of poison; her sweet dew strengthens all and readies the others' big skills. */
import { skillRules } from '../../registry.ts';
import { blessAllies, blessing, poisons } from '../habits.ts';
import { createBulletByNum } from '../shots/launchers.ts';

skillRules.define({
  561: { ...poisons, shoot: (cast) => createBulletByNum(cast, 10) },
  61: {
    start(cast) {
      blessAllies(cast, 'rose');
      for (const ally of cast.general.field._szwjArr) if (ally !== cast.general) ally.showWGTskill();
    },
    onGeneral: blessing,
  },
});

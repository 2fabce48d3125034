/** 陆逊: his ember goes on burning; his big skill sets his neighbours' weapons on fire. */
import { skillRules } from '../../registry.ts';
import { afflicts, blessAllies, blessing, stacksBuff } from '../habits.ts';

skillRules.define({
  516: { onEnemy: stacksBuff(1), hit: afflicts('fire') },
  16: { start: (cast) => blessAllies(cast, 'fire'), onGeneral: blessing },
});

/** 黄忠: while the aim mark hangs over him, every arrow is a heavy one. */
import { showMark } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { stature } from '../genneral.prefab.tsx';

skillRules.define({
  27: {
    reachesAsFarAsRange: true,
    start({ general, buff }) {
      if (!buff) return;
      const mark = showMark(general.node, 'aim', stature);
      general.scheduleOnce(() => mark.remove(), buff.time / general.field.speedRate);
    },
  },
});

/** 貂蝉 makes two copies of herself. */
import { skillRules } from '../../registry.ts';
import { showFS } from '../setUp.ts';

const CLONES = 2;

skillRules.define({
  5003: {
    enemy: {
      start({ caster }) {
        for (let made = 0; made < CLONES; made++) showFS(caster);
      },
    },
  },
});

/** 水镜先生: the eight signs light up and hit the whole field. His aura is part of his neighbours' stats. */
import { appearing, playOnce } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { areaBlow } from '../habits.ts';

const signs = { ...appearing, scale: 2.5, seconds: 1.5 };

skillRules.define({
  46: {
    start({ general: { field, node } }) {
      playOnce(field.groundNode, 'textrue/effect/eight_gates', { ...signs, x: node.x, y: node.y - 60 });
    },
    blow: areaBlow,
    area: { reach: 1000, wave: 'storm' },
  },
});

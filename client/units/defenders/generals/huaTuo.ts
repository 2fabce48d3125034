/** 华佗: his pill hops and poisons; his medicine goes to a few generals drawn by lot. */
import { chance } from '#engine';
import { showMark } from '../../effects/index.ts';
import { skillRules } from '../../registry.ts';
import { blessing, chain, poisons } from '../habits.ts';
import { generalRules } from '../moments.ts';

skillRules.define({
  547: { ...poisons, shot: { ...chain(5), upright: true } },
  47: {
    start({ general, skill, buff }) {
      const waiting = [...general.field._szwjArr];
      for (let doses = buff?.wjNum ?? 0; doses > 0 && waiting.length > 0; doses--) {
        const [patient] = waiting.splice(chance.int(0, waiting.length - 1), 1);
        patient.setSkillBuff(skill.id, general);
        showMark(patient.node, 'heal');
      }
    },
    onGeneral: blessing,
  },
});

generalRules.define({ 47: { castsWhileHeld: true } });

/*
 * Makes experience an item, so that granting it lists the amount in the award and raises the
 * lord's level at once.
 */
import { type ItemKind, itemType, listCounter } from '../../core/index.ts';
import { gainExperience } from './levels.ts';

const experience: ItemKind = {
  matches: (type) => type === itemType.expNum,
  grant(context, type, count, award) {
    listCounter(award, type, count);
    gainExperience(context, count);
  },
};

export const itemKinds = [experience];

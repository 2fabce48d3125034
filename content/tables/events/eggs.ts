/** The egg smash. */
import { type Milestone, noRows } from '../rows.ts';

export const starReward = noRows<Milestone>();

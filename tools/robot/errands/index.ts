/** Every errand, the most urgent first. A feature that a player would visit adds its own to `visits.ts`. */
import type { Errand } from '../errand.ts';
import { battleEnd } from './battleEnd.ts';
import { castSkill } from './castSkill.ts';
import { closeCall } from './closeCall.ts';
import { equip } from './equip.ts';
import { finger } from './finger.ts';
import { floors } from './floors.ts';
import { lordSkills } from './lordSkills.ts';
import { mail } from './mail.ts';
import { noviceTask } from './noviceTask.ts';
import { offer } from './offer.ts';
import { raise } from './raise.ts';
import { rearrange } from './rearrange.ts';
import { recruit } from './recruit.ts';
import { seat, substitute } from './seat.ts';
import { speed } from './speed.ts';
import { stars } from './stars.ts';
import { startStage } from './startStage.ts';
import { tasks } from './tasks.ts';
import { tray } from './tray.ts';
import * as visits from './visits.ts';

const answering = { finger, offer, battleEnd, castSkill, closeCall, speed, tray };
const claiming = { noviceTask, tasks, mail, floors, ...visits };
const growing = { recruit, stars, substitute, seat, raise, equip, lordSkills, rearrange };
const all = { ...answering, ...claiming, ...growing, startStage };

export const habits = {
  keen: Object.values(all),
  lazy: Object.values({ ...answering, ...claiming, startStage }),
} satisfies Record<string, Errand[]>;

export const nameOf = (errand: Errand): string =>
  Object.entries(all).find(([, one]) => one === errand)?.[0] ?? '';

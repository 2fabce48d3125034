/** Every errand, the most urgent first. A feature that a player would visit adds its own to `visits.ts`. */
import type { Errand } from '../errand.ts';
import { battleEnd } from './battleEnd.ts';
import { castSkill } from './castSkill.ts';
import { closeCall } from './closeCall.ts';
import { equip } from './equip.ts';
import { finger } from './finger.ts';
import { floors } from './floors.ts';
import { heed } from './heed.ts';
import { lordSkills } from './lordSkills.ts';
import { mail } from './mail.ts';
import { noviceTask } from './noviceTask.ts';
import { offer } from './offer.ts';
import { raise, raiseFavourite, raiseNewest } from './raise.ts';
import { rearrange } from './rearrange.ts';
import { recruit, recruitForTask } from './recruit.ts';
import { seat, substitute } from './seat.ts';
import { speed } from './speed.ts';
import { stars } from './stars.ts';
import { startStage } from './startStage.ts';
import { tasks } from './tasks.ts';
import { tray } from './tray.ts';
import * as visits from './visits.ts';

const answering = { finger, offer, battleEnd, castSkill, closeCall, speed, tray };
const chores = { noviceTask, tasks, mail, floors };
const { arenaLesson, assistLesson } = visits;
const growing = { recruit, stars, substitute, seat, raise, equip, lordSkills, rearrange };
const all = { ...answering, ...chores, ...visits, ...growing, startStage };

/** An errand that the robot thinks of only after every third defeat, as the end screen's three hints take turns. */
const asEveryThird = (turn: number, errand: Errand): Errand => ({
  ...errand,
  rest: Infinity,
  stirredBy: ['lost'],
  isDue: (robot) =>
    robot.diary.defeatsInARow > 0 && robot.diary.count('lost') % 3 === turn && errand.isDue(robot),
});

/** A player who takes no gifts, and grows only by these errands. */
const careless = (growth: Record<string, Errand>) => ({
  ...answering,
  arenaLesson,
  assistLesson,
  ...chores,
  lordSkills,
  ...growth,
  startStage,
});

/** The ways to play. Beside the keen and the lazy player stand those who miss something that a team needs. */
export const habits = {
  keen: all,
  lazy: { ...answering, ...chores, ...visits, startStage },
  /** Does all else well. */
  proud: careless(growing),
  /** Recruits nobody, and spends all on one general. */
  loyal: careless({ seat, raise: raiseFavourite }),
  /** Spends all on whoever came last. */
  fickle: careless({ recruit, seat, raise: raiseNewest }),
  /** Recruits only when the task board asks for it. */
  dutiful: careless({ recruit: recruitForTask, seat, raise }),
  /** Raises nobody. */
  collecting: careless({ recruit, seat }),
  /** Goes only where the end screen of a lost battle leads. */
  advised: careless({
    raise: asEveryThird(1, raise),
    lordSkills: asEveryThird(2, lordSkills),
    recruit: asEveryThird(0, recruit),
  }),
} satisfies Record<string, Record<string, Errand>>;

export type Habit = keyof typeof habits;

/** What a player of that habit does, who may also heed the remark after each defeat. */
export const errandsOf = (habit: Habit = 'keen', heeds = false): Errand[] => [
  ...(heeds ? [heed] : []),
  ...Object.values(habits[habit]),
];

export const nameOf = (errand: Errand): string =>
  [{ heed }, ...Object.values(habits)].flatMap((habit) => Object.entries(habit)).find(([, one]) =>
    one === errand
  )?.[0]
    ?? '';

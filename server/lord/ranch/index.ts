/** The horse ranch. The client says which horse a rope has met; all that follows from it is decided here. */
import {
  lassohorse,
  lassorope,
  mctask,
  MountLB,
  racetrack,
  type RanchDeed,
} from '#content/tables/lord/ranch';
import type { RanchHorse } from '#protocol/messages/lord/ranch';
import { FIRST_MOUNT } from '#rules/lord/mounts';
import { RANCH_PACK_GOODS } from '#rules/lord/ranch';
import { unlocks } from '#rules/unlocks';
import { type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { claimTask, countTasks } from '../../shared/activity/index.ts';
import { entryOf } from '../mounts/stable.ts';
import { packSeller, ropeQuotas, shopHandlers, shopRenewalsLeft } from './shop.ts';
import { drawHorse, freshDay, grantMount, levelOf, ranchOf, type RanchSlice } from './slice.ts';

const HORSES_A_FIELD = 10;
const FREE_ROPES = 5;
/** What a diligent player earns at the ranch while he clears one stage. */
const USUAL_EXPERIENCE_A_STAGE = 8;

/**
 * Repeats each reward under a lower-case name, the form in which the rows go to the shared task
 * functions.
 */
const tasks = mctask.map((row) => ({ ...row, reward: row.Reward }));
const breedOf = (id: number) => lassohorse.find((row) => row.id === id) ?? refuse('坐骑不存在');

const fieldOf = ({ field, experience, level }: RanchSlice) => ({
  racecourseBuyStata: field,
  racecourseExp: experience,
  racecourseLv: level,
});
/**
 * A task nobody has worked on has no stored progress and shows as 0 and unclaimed.
 */
const tasksOf = ({ tasks: progress }: RanchSlice) =>
  tasks.map(({ id }) => ({ id, num: progress[id]?.num ?? 0, finish: progress[id]?.hasTaken ?? false }));

/**
 * The level is looked up again on each round, as each has its own price, and one large gain can
 * raise several levels. At the last level the experience just accumulates.
 */
function gainExperience(ranch: RanchSlice, amount: number): void {
  ranch.experience += amount;
  while (ranch.level < racetrack.length && ranch.experience >= levelOf(ranch).ex) {
    ranch.experience -= levelOf(ranch).ex;
    ranch.level++;
  }
}

/** Whoever lacks the tutorial's mount finds it first in the field. */
function newField(context: Context): RanchHorse[] {
  const horses = Array.from({ length: HORSES_A_FIELD }, () => drawHorse(context));
  // Replaces the first drawn horse, so the field still holds ten. From here on num is the health
  // that is left, and 0 marks a caught horse.
  if (!entryOf(context.account, FIRST_MOUNT)) horses[0] = breedOf(FIRST_MOUNT);
  return horses.map(({ id, hp }) => ({ id, num: hp }));
}

function count(ranch: RanchSlice, ...deeds: RanchDeed[]): void {
  for (const deed of deeds) countTasks(ranch.tasks, tasks, deed, 1);
}

/**
 * One catch counts for three kinds of task: any catch, this very mount, and its quality. The
 * breed's experience comes on top of what the rope gave.
 */
function catchHorse(context: Context, id: number) {
  const { ranch } = context.account;
  const { ex, quality, brands } = breedOf(id);
  gainExperience(ranch, ex);
  count(ranch, 'catch', `mount ${id}`, `quality ${quality}`);
  context.bump('mountCaught');
  return grantMount(context, id, ...brands);
}

export const ranch: Feature = {
  start: () => ({ ranch: { level: 1, experience: 0, packsBought: 0, ...freshDay(1) } }),
  sells: { [RANCH_PACK_GOODS]: packSeller },

  prepare(context, stage) {
    const beyond = stage - unlocks.studfarm.gkNum;
    if (beyond < 0) return;
    const { ranch } = context.account;
    // A hundred stages past the opening bring 800 experience. That may raise the level, so the
    // renewals, first set for level 1, are set again afterwards.
    gainExperience(ranch, beyond * USUAL_EXPERIENCE_A_STAGE);
    ranch.fieldRenewalsLeft = levelOf(ranch).Refresh;
    context.grant([[itemType.ropeNum, 10], [itemType.leatherRopeNum, 3], [itemType.copperHorseBrand, 120]]);
  },

  login: (context) => ({
    saddleHorseData: {
      ...context.counters('ropeNum', 'leatherRopeNum', 'goldRopeNum'),
      ...context.counters('copperHorseBrand', 'silverHorseBrand', 'goldHorseBrand'),
      racecourseUpdateNum: context.account.ranch.fieldRenewalsLeft,
      horseShopUpdateNum: shopRenewalsLeft(context.account.ranch),
      horseTask: tasksOf(context.account.ranch),
    },
  }),

  // Overwrites only the daily part of the slice, with allowances for the level reached; level and
  // experience stay.
  newDay: ({ account: { ranch } }) => void Object.assign(ranch, freshDay(ranch.level)),

  handlers: {
    ...shopHandlers,

    RanchData(context) {
      const own = ranchOf(context);
      // The field is drawn on the first visit and then kept, so asking again shows the same
      // horses. Caught ones stay in it with no health, so a field that is caught out is not
      // mistaken for an undrawn one.
      if (own.field.length === 0) own.field = newField(context);
      // The flag makes the free ropes a gift of once a day, however often the client asks.
      if (!own.freeRopesTaken) context.grant([[itemType.ropeNum, FREE_ROPES]]);
      own.freeRopesTaken = true;
      return {
        ...fieldOf(own),
        ...ropeQuotas(own),
        ...context.counters('horseSoul'),
        maxUpdateNum: levelOf(own).Refresh,
        racecourseUpdateNum: own.fieldRenewalsLeft,
        horseBox: MountLB.map((_, index) => Number(index >= own.packsBought)),
        horseTask: tasksOf(own),
      };
    },

    RenewRanch(context) {
      const own = ranchOf(context);
      // Price and experience are those of the level before this renewal, which may itself raise
      // the level.
      const { consume, exp } = levelOf(own);
      if (own.fieldRenewalsLeft <= 0) refuse('今日刷新次数已用完');
      // Comes before any change, so a lord who can't pay loses no renewal.
      context.spend([consume]);
      own.fieldRenewalsLeft--;
      gainExperience(own, exp);
      own.field = newField(context);
      return fieldOf(own);
    },

    Lasso(context, { horseId, ropeId }) {
      const own = ranchOf(context);
      const rope = lassorope.find(({ id }) => id === ropeId) ?? refuse('请先选择绳索');
      // Even a deliberate miss is refused once no horse is left. An empty field counts as caught
      // out too, so the ranch has to be visited before a rope is thrown.
      if (own.field.every(({ num }) => num <= 0)) refuse('没有可供套取的坐骑');
      // The client counts places from 1 and sends 0 for a miss, so horse 2 is field[1].
      const horse = horseId === 0 ? undefined : own.field[horseId - 1] ?? refuse('坐骑不存在');
      if (horse && horse.num <= 0) refuse('该坐骑已被捕获');
      // The rope is used up whether it hits or not, and its experience is earned either way.
      context.spend([[ropeId, 1]]);
      context.bump('ropeThrown');
      count(own, `rope ${ropeId}`);
      gainExperience(own, rope.ex);
      // Stopping at 0 matters, because the catch below is recognised by a health of exactly 0. A
      // rope of damage 20 takes a horse from 60 to 40; one that does more than is left still
      // catches it.
      if (horse) horse.num = Math.max(0, horse.num - rope.damage);
      const award = horse?.num === 0 ? catchHorse(context, horse.id) : {};
      // After a miss the field is sent as an empty list, which replaces the one spread in just
      // before.
      return {
        ...fieldOf(own),
        racecourseBuyStata: horse ? own.field : [],
        horseId,
        ropeId,
        racecourseChangeStata: horse,
        horseTask: tasksOf(own),
        award,
      };
    },

    // Claiming marks the task in the stored progress, so the list in the reply is built
    // afterwards.
    ClaimRanchTask(context, { id }) {
      const own = ranchOf(context);
      const task = tasks.find((row) => row.id === id) ?? refuse('任务不存在');
      const award = claimTask(context, own.tasks, task);
      return { horseTask: tasksOf(own), award };
    },
  },
};

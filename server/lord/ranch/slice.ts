import { lassohorse, racetrack } from '#content/tables/lord/ranch';
import type { CommonAward } from '#protocol/messages/common';
import type { RanchHorse } from '#protocol/messages/lord/ranch';
import type { AwardPair } from '#rules/items';
import { MOUNT_STAGES, mountStageAt } from '#rules/lord/mounts';
import { checkUnlocked, type Context, itemType } from '../../core/index.ts';
import type { Bought, TaskProgress } from '../../shared/activity/index.ts';
import { entryOf, mountRowOf } from '../mounts/stable.ts';

/** What every day begins with. Field and shop are filled when they are first looked at. */
export const freshDay = (level: number) => ({
  field: [] as RanchHorse[],
  shop: [] as RanchHorse[],
  /** How often the field can still be renewed today. A level that is gained today adds its renewal tomorrow. */
  fieldRenewalsLeft: racetrack[level - 1].Refresh,
  shopRenewals: 0,
  freeRopesTaken: false,
  ropesBought: {} as Bought,
  tasks: {} as TaskProgress,
});

export interface RanchSlice extends ReturnType<typeof freshDay> {
  level: number;
  /** The experience gathered within the level. */
  experience: number;
  packsBought: number;
}

declare module '../../core/account.ts' {
  interface Account {
    ranch: RanchSlice;
  }
  interface Actions {
    ropeThrown: true;
    mountCaught: true;
  }
}

export function ranchOf({ account }: Context): RanchSlice {
  checkUnlocked(account, 'studfarm');
  return account.ranch;
}

export const levelOf = ({ level }: RanchSlice) => racetrack[level - 1];

/** One wild horse, by the odds of the ranch's level. */
export function drawHorse({ account, chance }: Context): (typeof lassohorse)[number] {
  const { probability } = levelOf(account.ranch);
  const quality = chance.weighted([...probability.keys()], (index) => probability[index]) + 1;
  return chance.pick(lassohorse.filter((horse) => horse.quality === quality));
}

/**
 * Gives a mount or a shard of it, or horse soul once it has no more use for shards. The client keeps the entry of a new
 * mount as it comes, so that names no shards.
 */
export function grantMount(context: Context, id: number, ...more: AwardPair[]): CommonAward {
  const isNew = !entryOf(context.account, id);
  const award = context.grant([...more, mountPrize(context, id)]);
  return isNew ? { ...award, horseData: [{ sID: id, sLv: 1, sNum: 0 }] } : award;
}

function mountPrize({ account }: Context, id: number): AwardPair {
  const isGrown = mountStageAt(entryOf(account, id)?.sLv ?? 1) === MOUNT_STAGES - 1;
  return isGrown ? [itemType.horseSoul, mountRowOf(id).spirit] : [id, 1];
}

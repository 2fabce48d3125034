/** The lord's mounts: raised with horse soul, advanced with their own shards. */
import { mount, mountAdv, mountup } from '#content/tables/lord/mounts';
import type { HorseData } from '#protocol/messages/common';
import {
  FIRST_MOUNT,
  LAST_MOUNT_LEVEL,
  MOUNT_STAGES,
  mountRefund,
  mountStageAt,
  mountStats,
  soulCostOf,
} from '#rules/lord/mounts';
import { unlocks } from '#rules/unlocks';
import { type Account, checkUnlocked, type Feature, itemType, refuse } from '../../core/index.ts';
import { lordGear, usualRows } from '../gear.ts';
import { entryOf, mountKind, mountRowOf } from './stable.ts';

/**
 * A mount's stage rows have consecutive ids that start at the mount's own id, so the ids of two
 * mounts must lie at least MOUNT_STAGES apart.
 */
const stagesOf = ({ sID }: HorseData) => mountAdv.filter(({ id }) => id >= sID && id < sID + MOUNT_STAGES);
const stageOf = (horse: HorseData) => stagesOf(horse)[mountStageAt(horse.sLv)];

/**
 * The handlers below go through here, so a locked stud farm is refused before a missing mount is.
 * What it returns is the stored entry itself, and changes to it change the account.
 */
function owned(account: Account, id: number): HorseData {
  checkUnlocked(account, 'studfarm');
  return entryOf(account, id) ?? refuse('尚未拥有该坐骑');
}

const opening = unlocks.studfarm.gkNum;
/**
 * A stage on a threshold already counts: 900 gives quality 3, while 899 still gives 2. Before the
 * opening no quality qualifies and the list is empty, so callers check for that first.
 */
const usualMounts = (stage: number) =>
  usualRows(mount, { 1: opening, 2: 450, 3: 900, 4: 1800, 5: 4000 }, stage);
/**
 * One level for each 40 stages past the opening. With an opening at 260, stage 460 gives 1 + 200 /
 * 40 = 6.
 */
const usualLevel = (stage: number) => Math.min(LAST_MOUNT_LEVEL, 1 + Math.floor((stage - opening) / 40));

export const mounts: Feature = {
  itemKinds: [mountKind],

  ...lordGear<HorseData | undefined>({
    name: 'mount',
    // No mount has the id 0, so a lord on foot gets undefined here, hence no bonus and a look of
    // 0.
    ofAccount: (account) => entryOf(account, account.lord.equipHorse),
    usual: (stage, taste) =>
      stage < opening
        ? undefined
        : { sID: taste.pick(usualMounts(stage)).id, sLv: usualLevel(stage), sNum: 0 },
    bonus: (horse) => horse && { stats: mountStats(stageOf(horse), horse.sLv) },
    show: (lord, horse) => void (lord.look.horseId = horse?.sID ?? 0),
  }),

  // The grant has to come first, because owned refuses a mount that is not there yet. At 200
  // stages past the opening it gives three of the first mount, which become the mount and two
  // shards. If the usual mount is that same one, its single copy adds another shard.
  prepare(context, stage) {
    if (stage < opening) return;
    const [{ id }] = usualMounts(stage);
    const beyond = stage - opening;
    context.grant([[FIRST_MOUNT, 1 + Math.floor(beyond / 100)], [id, 1], [itemType.horseSoul, beyond]]);
    owned(context.account, id).sLv = usualLevel(stage);
    context.account.lord.equipHorse = id;
  },

  login: (context) => ({
    horseData: context.account.lord.horses,
    saddleHorseData: { equipHorse: context.account.lord.equipHorse, ...context.counters('horseSoul') },
  }),

  handlers: {
    RideMount({ account }, { id }) {
      account.lord.equipHorse = owned(account, id).sID;
      return { id };
    },

    Dismount({ account }, { id }) {
      if (owned(account, id).sID !== account.lord.equipHorse) refuse('没有骑乘该坐骑');
      account.lord.equipHorse = 0;
      return {};
    },

    // Row sLv - 1 describes the step up from the present level. A soul cost of 0 means that soul
    // can't raise the mount from here: it must advance first, or it is at its last level. The
    // spending follows the refusals, and the level rises only once it has succeeded.
    LevelUpMount(context, { id, lv }) {
      const horse = owned(context.account, id);
      const level = mountup[horse.sLv - 1];
      const horseSoul = soulCostOf(level, mountRowOf(id).quality);
      if (lv !== 1) refuse('每次只能强化一级');
      if (horseSoul === 0) refuse(level.isup ? '坐骑需要先进阶' : '坐骑已满级');
      if (context.account.lord.level <= level.lock) refuse('坐骑等级不能超过主公等级');
      context.spend([[itemType.horseSoul, horseSoul]]);
      horse.sLv++;
      return { horseSoul, horseData: horse };
    },

    // The last stage has no shard cost, which is how a fully advanced mount is recognised.
    // Advancing also raises the level by one, from 40 to 41 for example, and so takes the mount
    // past the level at which soul no longer helps.
    AdvanceMount({ account }, { id }) {
      const horse = owned(account, id);
      const { lock, u_classcost } = stageOf(horse);
      const shards = u_classcost[1] ?? refuse('坐骑已满阶');
      if (!mountup[horse.sLv - 1].isup) refuse('坐骑等级不足');
      if (horse.sNum < shards) refuse('坐骑碎片不足');
      if (account.lord.level < lock) refuse(`主公等级需要达到${lock}`);
      horse.sNum -= shards;
      horse.sLv++;
      return { horseData: horse };
    },

    ResetMount(context, { id }) {
      const horse = owned(context.account, id);
      if (horse.sLv <= 1) refuse('已达到最低养成，无法重置');
      // Only the stages already passed are refunded, and likewise the rows of the levels below the
      // present one: at level 41 those are the first 40 rows. Both must be read before sLv is set
      // back to 1.
      const stages = stagesOf(horse).slice(0, mountStageAt(horse.sLv));
      const { soul, shards } = mountRefund(mountup.slice(0, horse.sLv - 1), stages, mountRowOf(id).quality);
      horse.sLv = 1;
      horse.sNum += shards;
      return { horseData: horse, horseSlice: shards, award: context.grant([[itemType.horseSoul, soul]]) };
    },

    // Shards are deducted entry by entry, so an id that is named twice is checked against what its
    // first entry left. A refusal halfway relies on the whole request being undone.
    DecomposeMounts(context, { horses }) {
      if (horses.length === 0) refuse('没有可选择的坐骑');
      let soul = 0;
      for (const [id, count] of horses) {
        const horse = owned(context.account, id);
        if (count < 1 || count > horse.sNum) refuse('坐骑碎片不足');
        horse.sNum -= count;
        soul += count * mountRowOf(id).spirit;
      }
      return { horses, award: context.grant([[itemType.horseSoul, soul]]) };
    },
  },
};

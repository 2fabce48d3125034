import { LAST_MOUNT_LEVEL, LEVELS_A_STAGE, MOUNT_STAGES, type MountStageRow } from '#rules/lord/mounts';
import { type Growth, type LevelCosts, numbered } from '../rows.ts';
import { zqskill } from './duelSkills.ts';

export interface MountRow {
  id: number;
  name: string;
  quality: number;
  /** The skin of the lord's figure while he rides it. */
  skinID: string;
  /** The mount's own skill in `zqskill`. */
  skillid: number;
  /** The horse soul that one shard gives when it is decomposed. */
  spirit: number;
}

const namesByQuality = [
  ['木马', '爪黄飞电', '踏雪乌骓'],
  ['绝影', '的卢', '斯巴达战马', '白光虎'],
  ['赤兔', '迅捷战羊', '圣光战马'],
  ['神圣独角兽', '蓝色雏龙'],
  ['黄金战马', '无敌', '烈焰战马'],
  ['上古龙驹'],
];

export const mount = namesByQuality
  .flatMap((names, index) => names.map((name) => ({ name, quality: index + 1 })))
  .map(({ name, quality }, index): MountRow => ({
    id: 501101 + 100 * index,
    name,
    quality,
    skinID: `horse${index + 1}`,
    skillid: 600001 + index,
    spirit: [50, 80, 160, 320, 640, 1280][quality - 1],
  }));

/** `isup` counts the advances; at those levels and at the last one nothing is to pay. */
export const mountup = numbered(LAST_MOUNT_LEVEL, (id): LevelCosts & { isup: number } => ({
  id,
  lock: id,
  isup: id % LEVELS_A_STAGE === 0 && id < LAST_MOUNT_LEVEL ? id / LEVELS_A_STAGE : 0,
  levelcost: numbered(
    6,
    (quality) => [26, id % LEVELS_A_STAGE === 0 ? 0 : 50 + (id - 1) * 5 * (quality + 1)],
  ),
}));

/** The mounts' values by quality. `lastBase` replaces the base health at the last stage. */
const builds: { hp: Growth; speed: number; shards: number; lastBase?: number }[] = [
  { hp: [500, 50], speed: 20, shards: 5 },
  { hp: [1000, 100], speed: 30, shards: 4 },
  { hp: [2000, 200], speed: 40, shards: 3 },
  { hp: [4000, 400], speed: 50, shards: 2 },
  { hp: [8000, 800], speed: 50, shards: 1, lastBase: 4000 },
  { hp: [15000, 800], speed: 80, shards: 1 },
];

const WOODEN_HORSE_SPEED = 10;

export const mountAdv = mount.flatMap(({ id, quality }, index) =>
  numbered(MOUNT_STAGES, (step): MountStageRow => {
    const { hp: [base, perLevel], speed, shards, lastBase = base } = builds[quality - 1];
    const stage = step - 1;
    const isLast = step === MOUNT_STAGES;
    return {
      id: id + stage,
      hp: [isLast ? lastBase : base, perLevel + 10 * stage],
      adv_hp: step / 20,
      aspd: index === 0 ? WOODEN_HORSE_SPEED : speed,
      adv_aspd: step,
      lock: isLast ? 0 : 50 * step,
      u_classcost: isLast ? [] : [id, shards * step],
    };
  })
);

export const mountTables = {
  mount,
  mountup,
  mountAdv,
  zqskill,
};

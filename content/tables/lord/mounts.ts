import type { AwardPair } from '#rules/items';
import { type Growth, type LevelCosts, noRows, numbered } from '../rows.ts';
import { zqskill } from './duelSkills.ts';

export interface MountRow {
  id: number;
  name: string;
  quality: number;
  /** The skin of the lord's figure while he rides it. */
  skinID: string;
  /** Its own skill in `zqskill`. */
  skillid: number;
  /** Horse soul that one shard gives when it is decomposed. */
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

const lastLevel = 320;

/** `isup` counts the advances; at those levels and at the last one nothing is to pay. */
const mountup = numbered(lastLevel, (id): LevelCosts & { isup: number } => ({
  id,
  lock: id,
  isup: id % 40 === 0 && id < lastLevel ? id / 40 : 0,
  levelcost: numbered(6, (quality) => [26, id % 40 === 0 ? 0 : 50 + (id - 1) * 5 * (quality + 1)]),
}));

/** One stage of a mount; its id is the mount's id plus the stage. */
export interface MountStageRow {
  id: number;
  hp: Growth;
  adv_hp: number;
  aspd: number;
  adv_aspd: number;
  lock: number;
  u_classcost: AwardPair | [];
}

export const mountTables = {
  mount,
  mountup,
  mountAdv: noRows<MountStageRow>(),
  zqskill,
};

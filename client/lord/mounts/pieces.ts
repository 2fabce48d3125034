import type { MountRow } from '#content/tables/lord/mounts';
import { g_skinAtlas } from '#core/resPath';
import { MOUNT_STAGES } from '#rules/lord/mounts';
import type { GearFacts } from '#shared/lord/index';

/** Mounts of this quality come from timed events, and never run wild. */
const EVENT_QUALITY = 6;

export const sourceOf = ({ quality }: MountRow) =>
  quality === EVENT_QUALITY ? '获取条件:限时活动' : '获取条件:马场捕获';

export const mountPicture = (id: number) => `${g_skinAtlas.wjequip}/mount_${id}`;

/** For a gear card, whose qualities count from 3. */
export const cardOf = ({ id, name, quality }: MountRow, stage: number): GearFacts => ({
  quality: quality + 2,
  picture: mountPicture(id),
  name,
  stars: [stage, MOUNT_STAGES - 1],
});

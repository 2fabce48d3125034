import type { MountRow } from '#content/tables/lord/mounts';
import { g_skinAtlas } from '#core/resPath';
import { MOUNT_STAGES, mountSource } from '#rules/lord/mounts';
import type { GearFacts } from '#shared/lord/index';

export const sourceOf = (mount: MountRow) => `获取条件:${mountSource(mount)}`;

export const mountPicture = (id: number) => `${g_skinAtlas.wjequip}/mount_${id}`;

/** What a gear card shows of a mount. The qualities of such cards count from 3. */
export const cardOf = ({ id, name, quality }: MountRow, stage: number): GearFacts => ({
  quality: quality + 2,
  picture: mountPicture(id),
  name,
  stars: [stage, MOUNT_STAGES - 1],
});

/** The steps of a mount's growth: each checks, asks the server, and celebrates. */
import type { MountRow } from '#content/tables/lord/mounts';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { showReset } from '#core/growth/TCchongz';
import { UI_UpdateSuccess } from '#core/growth/UI_UpdateSuccess';
import { g_skinAtlas } from '#core/resPath';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { request } from '#net/request';
import { type AwardPair, itemType } from '#rules/items';
import { mountRefund, mountStats } from '#rules/lord/mounts';
import { zuoqi } from './record.ts';
import { mountPicture } from './pieces.ts';

const ENHANCED = 2;

const tip = (words: string) => vv.configMgr.addTips(words);
const shardsIfAny = (id: number, count: number): AwardPair[] => count > 0 ? [[id, count]] : [];

export const isAdvanceDue = (id: number): boolean => G.gc.mountup[zuoqi.levelOf(id)].isup > 0;

export function levelUp(mount: MountRow): void {
  const { id } = mount;
  if (!Tool.isEnough([itemType.horseSoul, zuoqi.costOf(mount)], true)) return;
  if (g_DataMgr.zhugData.level <= G.gc.mountup[zuoqi.levelOf(id)].lock)
    return tip('坐骑等级不能超过主公等级');
  request('LevelUpMount', { id, lv: 1 }, ({ horseData: { sLv } }) => {
    const healthAt = (level: number) => Math.trunc(mountStats(zuoqi.stageRowOf(id), level).hp);
    UI_UpdateSuccess.show({
      type: ENHANCED,
      deltaArr: [
        { key: 'lv', old: sLv - 1, new: sLv },
        { key: 'hppro', old: healthAt(sLv - 1), new: healthAt(sLv) },
      ],
    });
  });
}

export function advance(id: number): void {
  const stage = zuoqi.getZuoqijj(id);
  const before = zuoqi.stageRowOf(id);
  if ((zuoqi.getzuoqi(id)?.sNum ?? 0) < (before.u_classcost[1] ?? 0)) return tip('坐骑碎片不足');
  if (g_DataMgr.zhugData.level < before.lock) return tip(`主公等级需要达到${before.lock}`);
  request('AdvanceMount', { id }, () => {
    const after = zuoqi.stageRowOf(id);
    const percent = (share: number) => Math.round(100 * share);
    UI_UpdateSuccess.show({
      type: ENHANCED,
      deltaArr: [
        { key: 'levelJJ', old: stage, new: stage + 1 },
        { key: 'hppro', old: percent(before.adv_hp), new: percent(after.adv_hp), showStr: '+{1}%' },
        { key: 'speed', old: before.adv_aspd, new: after.adv_aspd, showStr: '+{1}' },
      ],
    });
  });
}

export function askToReset({ id, name, quality }: MountRow): void {
  const level = zuoqi.levelOf(id);
  const stages = Array.from({ length: zuoqi.getZuoqijj(id) }, (_, stage) => G.gc.mountAdv[id + stage]);
  const { soul, shards } = mountRefund(Object.values(G.gc.mountup).slice(0, level - 1), stages, quality);
  showReset({
    question: '是否立即重置该坐骑，重置返还消耗材料的80%',
    name,
    frame: `${g_skinAtlas.pzk}/zb_${quality + 1}`,
    icon: mountPicture(id),
    facts: [`等级：${level}`],
    refund: [[itemType.horseSoul, soul], ...shardsIfAny(id, shards)],
    reset: (done) =>
      request('ResetMount', { id }, ({ horseSlice }, { gain }) => {
        Tool.showAward([...gain, ...shardsIfAny(id, horseSlice)]);
        done();
      }),
  });
}

/** The cards of the hub, in their order. Names and unlocking stages come from `G.remoteConf.zhengzhan`, by `slot`. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { X } from '#core/X';
import type { ExpeditionName } from '#shared/expedition/index';

export interface Card {
  mode: ExpeditionName;
  slot: number;
  /** The name of the card's node. */
  button: string;
  words: string;
  /** Who stands on the card: an enemy, a general, or the lord in skin, weapon and mount. */
  monster?: number;
  general?: number;
  lord?(): { skin: string; weapon?: string; mount?: string; wing?: number };
  /** What the card says while there is something to fight, and while there is not. */
  status?: [running: string, resting: string];
  /** The panel of `TCwf` with the mode's rules, and the button that opens it. */
  rules?: [panel: number, button: string];
}

// dprint-ignore
export const cards: Card[] = [
  { mode: 'trial', slot: 1, button: 'btn_sl', words: '一万二千层，没有电梯。', monster: 114, rules: [1, 'btn_introlsl'] },
  { mode: 'bossChallenge', slot: 2, button: 'btn_tzboss', words: '名将入了魔，专治不服。', monster: 529, rules: [0, 'btn_introlboss'] },
  { mode: 'caverns', slot: 3, button: 'btn_kd', words: '洞里有矿，矿里有鸡。', monster: 116, status: ['副本已刷新', '副本未刷新'], rules: [3, 'btn_introlkd'] },
  { mode: 'campWar', slot: 4, button: 'btn_three', words: '魏蜀吴，比谁杀的鸡多。', general: 9, status: ['活动开放中', '活动未开放'] },
  { mode: 'invasion', slot: 5, button: 'btn_yjrq', words: '好大一只，一锅炖不下。', monster: 128, status: ['BOSS已刷新', 'BOSS未刷新'] },
  {
    mode: 'arena', slot: 6, button: 'btn_pk', words: '主公对主公，亲自下场。', status: ['活动已开启', '通关200关解锁'],
    lord: () => ({ skin: 'body7', weapon: G.gc.heroEquip[g_DataMgr.zhugData.relicId] && 't8' }),
  },
  { mode: 'crossArena', slot: 7, button: 'btn_crosssuit', words: '打遍本服，再去隔壁。', lord: () => ({ skin: 'body11', weapon: 't11', mount: 'horse14' }) },
  { mode: 'dragon', slot: 8, button: 'btn_zlbz', words: '龙不在家，带上朋友。', general: 10 },
  { mode: 'gates', slot: 9, button: 'btn_ctg', words: '四方神兽，轮流看门。', general: 51 },
  { mode: 'kingRoad', slot: 10, button: 'btn_wzzl', words: '王座只有一把，还挺硌。', lord: () => ({ skin: 'body10', weapon: 't10', wing: 401201 }) },
];

const CROSS_ARENA_DAY = 4;

export const titleOf = ({ slot }: Card): string => G.remoteConf.zhengzhan[slot]?.name ?? '跨服竞技';

/** What a locked card says, and its answer to a tap; nothing for one that is open. */
export function lockOf({ mode, slot }: Card): { text: string; tip: string } | undefined {
  if (mode === 'crossArena') {
    const isEarly = X.getSeverDay() < CROSS_ARENA_DAY;
    return isEarly ? { text: `开服第${CROSS_ARENA_DAY}天开启`, tip: '未到开启时间' } : undefined;
  }
  const { name, unlockLimit } = G.remoteConf.zhengzhan[slot];
  if (g_DataMgr.pinfo.gkNum >= unlockLimit) return undefined;
  return { text: `通关第${unlockLimit}关解锁`, tip: `通关第${unlockLimit}关开启${name}玩法，快去闯关吧~` };
}

/** The remark after a lost stage. */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { isButtonAllowed } from '#core/mainEntries';
import { perRun } from '#engine';
import { hasIdleGenerals } from '../../../units/lord/reminders.ts';
import type { RunningBattle } from '../../RunningBattle.ts';
import { canRaiseAll, isLopsided } from '../upgradeMarks.ts';

const waits = (what: 'task' | 'tray' | 'gold') => () => controllers.g_UIControl?.waiting[what];

/** What makes a beaten player stronger at once, the most helpful first. */
const remedies: [isThere: (battle: RunningBattle) => boolean | undefined, words: string][] = [
  [() => g_DataMgr.pinfo.zmCoin > 0 && isButtonAllowed('btn_zm'), '招募令还没用，快去招募新武将！'],
  [({ _szwjArr }) => canRaiseAll(_szwjArr), '还有金币，给每位武将都升升级！'],
  [hasIdleGenerals, '场上还有空位，让闲着的武将上阵！'],
  [waits('task'), '任务奖励还没领，点一下任务牌！'],
  [waits('tray'), '点开“更多”，里面有奖励没领！'],
  [waits('gold'), '点金币旁的加号，还能免费点金！'],
  [({ _szwjArr }) => isLopsided(_szwjArr), '重置等级最高的武将，退回的金币分给大家！'],
];

const said = perRun(() => ({ last: '' }));

/**
 * Names the first thing that this player has, and after each further defeat the next one: something nearly always
 * waits in the tray, and he should hear of the others, too. If there is none, it names another seat.
 */
export function remedyFor(battle: RunningBattle): string {
  const there = remedies.filter(([isThere]) => isThere(battle)).map(([, words]) => words);
  const next = (there.indexOf(said.last) + 1) % there.length;
  return said.last = there[next] ?? '换个位置站，也许就挡住了。';
}

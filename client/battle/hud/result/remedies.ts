/** The remark after a lost stage. */
import { controllers } from '#core/controllers';
import type { RunningBattle } from '../../RunningBattle.ts';
import { canRaiseAll } from '../upgradeMarks.ts';

const waits = (what: 'task' | 'tray' | 'gold') => () => controllers.g_UIControl?.waiting[what];

/** What makes a beaten player stronger at once, the cheapest first. */
const remedies: [isThere: (battle: RunningBattle) => boolean | undefined, words: string][] = [
  [waits('task'), '任务奖励还没领，点一下任务牌！'],
  [waits('tray'), '点开“更多”，里面有奖励没领！'],
  [waits('gold'), '点金币旁的加号，还能免费点金！'],
  [({ _szwjArr }) => canRaiseAll(_szwjArr), '还有金币，给每位武将都升升级！'],
];

/** Names the first thing that this player has, and if there is none, another seat. */
export const remedyFor = (battle: RunningBattle): string =>
  remedies.find(([isThere]) => isThere(battle))?.[1] ?? '换个位置站，也许就挡住了。';

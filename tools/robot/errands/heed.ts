import type { Node } from '#engine';
import { type Errand, isFree } from '../errand.ts';
import { partOf } from '../sight.ts';
import { mail } from './mail.ts';
import { noviceTask } from './noviceTask.ts';
import { raise } from './raise.ts';
import { rearrange } from './rearrange.ts';
import { recruit } from './recruit.ts';
import { seat } from './seat.ts';
import { tasks } from './tasks.ts';
import { tray } from './tray.ts';
import { friends, goldExchange, market, road, signIn, store, wheel } from './visits.ts';

/** Takes back all that the highest general has cost, and shares it out. */
const shareAnew: Errand = {
  isDue: isFree,
  run(robot) {
    const levelOf = (general: Node) => robot.number(partOf(general, 'lv') ?? general);
    const [highest] = robot.findAll('genneral').sort((one, other) => levelOf(other) - levelOf(one));
    robot.open(highest).open('UIgeneral/btn_cz').tap('btn_reset').dismissAward().tap('UIgeneral/btn_back');
    robot.diary.note('chore', 'reset the highest general');
    raise.run(robot);
  },
};

/** What a word in the end screen's remark sends a beaten player to do. */
const counsels: [word: string, errands: Errand[]][] = [
  ['招募令', [recruit]],
  ['升升级', [raise]],
  ['空位', [seat]],
  ['任务牌', [noviceTask]],
  ['更多', [tasks, mail, signIn, store, market, wheel, road, friends]],
  ['点金', [goldExchange]],
  ['重置', [shareAnew]],
  ['换个位置', [rearrange]],
];

/** Does once what the remark after a defeat says, though the robot's habit may leave that out. */
export const heed: Errand = {
  rest: Infinity,
  stirredBy: ['lost'],
  isDue: (robot) => isFree(robot) && robot.diary.defeatsInARow > 0,
  run(robot) {
    const { words = '' } = robot.diary.entries.findLast(({ kind }) => kind === 'lost') ?? {};
    const counsel = counsels.find(([word]) => words.includes(word));
    if (!counsel) throw new Error(`Can't tell what to do after "${words}".`);
    for (const errand of counsel[1]) {
      if (errand.isDue(robot)) errand.run(robot);
      // An open tray shows no red dot, by which the next errand looks whether there is something for it.
      if (tray.isDue(robot)) tray.run(robot);
    }
  },
};

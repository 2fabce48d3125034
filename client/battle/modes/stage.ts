import type { LevelData } from '#content/tables/battle/types';
import type { Failed } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { reportResult, request, requestFight, signed } from '#net/request';
import type { Mode } from './Mode.ts';

const YARDS = 15;

export const mapNamed = (name: string | number) => `textrue/map/map_${name}`;

/** The ground of a chapter: the yards take turns. */
export const yardOf = (chapter: number | string = 1) => mapNamed(Number(chapter) % YARDS || YARDS);

/** The stage to play next. After a lost reply the list may be a stage off: its first one then stands in. */
export function nextStage(): LevelData | undefined {
  const { levelList } = vv.gameMgr;
  return levelList.find(({ id }) => id === g_DataMgr.pinfo.gkNum + 1) ?? levelList[0];
}

/** Asks the server to start the next stage. Its reply also says how many are cleared, and that holds. */
export function tryChapter(ready: () => void, failed?: Failed): void {
  requestFight('TryChapter', {}, (reply) => {
    vv.gameMgr.levelList = X.getLeveData(reply);
    g_DataMgr.setPinfoTo({ gkNum: reply.gkNum - 1 });
    ready();
  }, failed);
}

export const stage: Mode = {
  open() {
    const level = nextStage();
    return level
      && { level, curLevel: level.id, progress: g_DataMgr.pinfo.gkNum, background: yardOf(level.chapter) };
  },

  report(ending, failed) {
    const gkId = ending.setting.level.id;
    const { result } = ending;
    const { killNum, maxHarm } = result;
    const body = { again: false, gkId, killNum, maxHarm, check: signed(gkId, killNum, maxHarm) };
    reportResult(result, 'ChapterEnd', body, (won) => {
      ending.hold();
      g_DataMgr.setPinfoTo({ gkNum: won.gkNum });
      const show = () => ending.showResult(true, won);
      ending.attempt((lost) =>
        request('GetGkConfig', { gkNum: won.gkNum + 1 }, (next) => {
          vv.gameMgr.levelList = X.getLeveData(next);
          show();
          // The next stage's start brings its data once more, so the win is shown without them.
        }, (why) => why === 'lost' ? lost(why) : show())
      );
    }, failed);
  },
};

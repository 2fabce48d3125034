/** The modes that report only a win, and end on the battle's own end screen. */
import { type FightResult, modeFeatures } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { reportResult, signed } from '#net/request';
import { triesLeft } from '#rules/bossChallenge';
import { cavernKinds } from '#rules/caverns';
import type { Mode } from './Mode.ts';
import { mapNamed, yardOf } from './stage.ts';

/** Whether the login since the first report has brought the try that the win cost. */
const isCounted = ({ repeat }: { repeat?: boolean }, { isAgain = false }: FightResult) => repeat ?? isAgain;

/**
 * The level is cut down to the id and lvArr1 of the boss now chosen, and without a chosen boss
 * open yields no setting. The report reads the id back from that setting, so it names the boss
 * that was fought even if curBoss has changed since.
 */
export const bossChallenge: Mode = {
  open() {
    const boss = vv.gameMgr.curBoss;
    return boss
      && { level: { id: boss.id, lvArr1: boss.lvArr1 }, progress: boss.id, background: yardOf(boss.chapter) };
  },

  report(ending, failed) {
    const bossId = ending.setting.level.id;
    const { result } = ending;
    const { killNum, maxHarm } = result;
    // The signed values are the same three that the body carries, so they have to be changed
    // together.
    const body = { bossId, killNum, maxHarm, check: signed(bossId, killNum, maxHarm) };
    reportResult(result, 'BossResult', body, (reply) => {
      const { bossTZNum } = g_DataMgr.signData;
      // When the login has already brought the lowered count, taking one off here would charge the
      // try twice. Otherwise 3 tries become 2, and 0 stays 0.
      if (!isCounted(reply, result))
        bossTZNum[reply.bossId] = Math.max(0, triesLeft(bossTZNum, reply.bossId) - 1);
      modeFeatures.bossChallenge?.markDefeated(reply.bossId);
      ending.showResult(true, reply);
    }, failed);
  },
};

export const trial: Mode = {
  open() {
    const level = vv.gameMgr.slLevelList.find(({ id }) => id === vv.gameMgr.curSLid);
    return level && { level, progress: g_DataMgr.starSaverData.slID, background: mapNamed('sl') };
  },

  clock: 'trial',
  report(ending, failed) {
    const slId = ending.setting.level.id;
    const { result } = ending;
    const { killNum, maxHarm } = result;
    const body = { again: false, slId, killNum, maxHarm, check: signed(slId, killNum, maxHarm) };
    reportResult(result, 'TrialResult', body, (reply) => {
      // After a win on 7, curSLid is 8, so the next open looks up level 8. slID takes the larger
      // of the server's number and 8, so a lower number in the reply can't set the progress back.
      vv.gameMgr.curSLid = slId + 1;
      g_DataMgr.starSaverData.slID = Math.max(reply.slId, slId + 1);
      g_DataMgr.starSaverData.slBoxType = reply.slBoxType;
      ending.showResult(true, reply);
    }, failed);
  },
};

export const cavern: Mode = {
  open() {
    const row = g_DataMgr.starSaverData.fbkd;
    if (!row) return undefined;
    const { id, lvArr1, roadhp, chapter } = row;
    return { level: { id, lvArr1, roadhp, chapter }, background: mapNamed(chapter) };
  },

  report(ending, failed) {
    const { starSaverData } = g_DataMgr;
    // Three levels in a row share one kind: ids 1 to 3 give 1, 4 to 6 give 2. The cap keeps higher
    // ids on the last kind.
    const id = Math.min(cavernKinds.length, Math.ceil(ending.setting.level.id / 3));
    const lv = starSaverData.fbkd?.difficulty ?? 1;
    const { result } = ending;
    const { killNum, maxHarm } = result;
    const body = { id, lv, killNum, maxHarm, check: signed(lv, killNum, maxHarm) };
    reportResult(result, 'CavernResult', body, (reply) => {
      // Kinds are numbered from 1 in the reply, but the array starts at 0.
      const kind = cavernKinds[reply.id - 1];
      const opened = starSaverData[`${kind}Bar`];
      opened[reply.lv] = 1;
      // A win at difficulty 2 marks entry 2 alone, while one at 3 marks entries 3 and 2.
      if (reply.lv >= 3) opened[reply.lv - 1] = 1;
      if (!isCounted(reply, result)) starSaverData[`${kind}Data`][reply.lv - 1]--;
      ending.showResult(true, reply);
    }, failed);
  },
};

export const campGate: Mode = {
  open() {
    const gate = modeFeatures.campGate?.current();
    return gate && { level: gate.conf, progress: gate.level, background: mapNamed(14) };
  },

  report(ending, failed) {
    modeFeatures.campGate?.ctgGameOver(
      ending.result,
      (reply) => ending.showResult(true, reply),
      failed,
    );
  },
};

/** The main stages, which are tried, won and claimed in order. */
import type { CommonAward } from '#protocol/messages/common';
import { hasBox } from '#rules/stages';
import { type Context, type Feature, itemType, refuse } from '../core/index.ts';
import { bounded, MOST_KILLS } from '../shared/index.ts';
import { privilegesOf } from '../shop/store/privileges.ts';
import { rewardOf, stageConfig } from './stages/index.ts';

declare module '../core/account.ts' {
  interface Account {
    battle: {
      /** The stage that was started last. */
      tried: number;
      /**
       * How often stages were started of late. Since nobody reports a defeat, each start counts one and each win takes
       * two off, so that only a row of defeats adds up.
       */
      starts: number;
      /** What the last won stage paid, for a client that never heard the answer and reports again. */
      lastAward?: CommonAward;
      /** The stage whose box can still be opened, or 0. */
      box: number;
      highestHit: { harmType: number; harmIndex: number; value: number };
    };
  }
}

const MOST_STARTS = 10;
const STARTS_A_WIN = 2;

/** The highest id of a general or a skill that a hit may name as its source. */
const highestId = 1e6;
/** The highest hit that is believed: hundreds of times the health of a whole stage, at stage 8600. */
const mostHit = 1e13;

function payStage(context: Context, stage: number): CommonAward {
  const percent = 100 + privilegesOf(context.account).stageGold;
  return context.grant(
    rewardOf(stage).map((
      [type, count],
    ) => [type, type === itemType.coin ? Math.floor(count * percent / 100) : count]),
  );
}

function win(context: Context, stage: number, kills: number): CommonAward {
  const { account } = context;
  if (stage !== account.gkNum + 1 || stage !== account.battle.tried) refuse('关卡进度异常，请重新挑战');
  account.gkNum = stage;
  account.battle.starts = Math.max(0, account.battle.starts - STARTS_A_WIN);
  account.battle.box = hasBox(stage) ? stage : 0;
  account.battle.lastAward = payStage(context, stage);
  context.bump('stageCleared');
  context.bump('kill', Math.min(kills, MOST_KILLS));
  return account.battle.lastAward;
}

function openBox(context: Context, stage: number): CommonAward {
  const { battle } = context.account;
  if (!hasBox(stage) || stage !== battle.box) refuse('没有可领取的宝箱');
  battle.box = 0;
  return payStage(context, stage);
}

export const battle: Feature = {
  start: () => ({
    battle: { tried: 0, starts: 0, box: 0, highestHit: { harmType: 0, harmIndex: 0, value: 0 } },
  }),

  handlers: {
    GetGkConfig({ account }, { gkNum }) {
      if (gkNum < 1 || gkNum > account.gkNum + 1) refuse('该关卡尚未开启');
      return { gkConfig: stageConfig(gkNum) };
    },

    TryChapter({ account: { battle, gkNum } }) {
      const stage = battle.tried = gkNum + 1;
      battle.starts = Math.min(MOST_STARTS, battle.starts + 1);
      return { gkNum: stage, gkConfig: stageConfig(stage, battle.starts) };
    },

    ChapterEnd(context, { again, gkId, killNum, maxHarm, check }) {
      context.checkSignature(check, gkId, killNum, maxHarm);
      const { gkNum, battle: { lastAward } } = context.account;
      if (!again && gkId === gkNum && lastAward) return { gkNum, award: lastAward, repeat: true };
      const award = again ? openBox(context, gkId) : win(context, gkId, killNum);
      return { gkNum: context.account.gkNum, award, repeat: false };
    },

    HarmUpdate({ account: { battle } }, { harmType, harmIndex, HarmValue }) {
      const value = bounded(HarmValue, mostHit);
      const source = { harmType: bounded(harmType, highestId), harmIndex: bounded(harmIndex, highestId) };
      if (value > battle.highestHit.value) battle.highestHit = { ...source, value };
      return {};
    },
  },
};

/** Handles what no feature owns: identity, counters, the tutorial step. */
import { purse } from '#protocol/purse';
import { counterKeys } from '#rules/items';
import { chapterOf } from '#rules/stages';
import { itemType } from './awards.ts';
import { refuse } from './refusal.ts';
import type { Feature } from './feature.ts';

/** The tutorial's step once all lessons are over. */
const tutorialEnd = 405;

/**
 * `Object.keys` is typed as plain strings, so the cast keeps the names that `counters` accepts.
 */
const purseKeys = Object.keys(purse) as (keyof typeof purse)[];

export const basics: Feature = {
  // Stage 10 gives 4300 gold (4000 + 300) and one `zmCoin`. `totals` refuses fractions, hence the
  // rounding down, and drops counts of 0, so stage 0 grants nothing.
  prepare(context, stage) {
    if (stage > 0) context.account.guideNum = tutorialEnd;
    const { coin, yxCoin, jjCoin, zbCoin, ztCoin, mcCoin, zmCoin } = itemType;
    context.grant([
      // Gold grows with the square of the stage, since the later steps of the lord's elements cost millions.
      [coin, 400 * stage + 3 * stage ** 2],
      [yxCoin, 12 * stage],
      [jjCoin, 8 * stage],
      [zbCoin, 10 * stage],
      [ztCoin, 6 * stage],
      [mcCoin, 6 * stage],
      [zmCoin, Math.floor(stage / 10)],
    ]);
  },

  // `curjsChapeterId` belongs to the stage after the last one cleared, so it moves on as soon as a
  // chapter's final stage is done. Counters that the player never held are sent as 0.
  login(context) {
    const {
      id,
      serverIndex,
      createTime,
      loginTime,
      source,
      name,
      headIcon,
      power,
      zgPower,
      guideNum,
      gkNum,
    } = context.account;
    return {
      id,
      serverIndex,
      createTime,
      loginTime,
      source,
      nikeName: name,
      headIcon,
      power,
      zgPower,
      guideNum,
      gkNum,
      curjsChapeterId: chapterOf(gkNum + 1),
      timeNow: context.now,
      newServerTime: context.calendar.openingTime,
      ...context.counters(...purseKeys, 'starSoulCoin', 'astrologyCoin', 'voucher'),
    };
  },

  handlers: {
    GetCoin: (context) => context.counters(...Object.values(counterKeys)),

    // The range is checked before the step is stored. A step lower than the current one is
    // accepted too.
    NoviceGuide({ account }, { guideNum }) {
      if (guideNum < 0 || guideNum > tutorialEnd) refuse('引导步骤有误');
      account.guideNum = guideNum;
      return { guideNum };
    },

    // The first source that isn't empty stays: later calls change nothing, yet get the same empty
    // reply.
    SetSource({ account }, { source }) {
      account.source ||= source.slice(0, 64);
      return {};
    },
  },
};
